using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// Cameras sway a little, lean the way the ship flies, and shake with the play.
public sealed partial class GmStage3D
{
    private const float kFieldOfView = 60f;
    private const float kAspect = 320f / 568f;
    private const float kNear = 1f; // nothing comes closer, and the depth of far surfaces stays exact
    private const float kFar = 5000f;
    private const float kPlayAreaHeight = 480f;

    private static readonly Vector3 kCubeArtCameraEye = new(0f, 69f, -20f);
    private static readonly Vector3 kCubeArtCameraLookat = new(0f, 0f, 30f);
    private static readonly Vector3 kHexRingArtCameraEye = new(0f, 95.4f, -9.6f);
    private static readonly Vector3 kHexRingArtCameraLookat = new(0f, 0f, 32.7f);

    // By art: grid, tube, landscape, rings
    private readonly VcgCamera[] m_camera = [MakeCamera(), MakeCamera(), MakeCamera(), MakeCamera()];
    private readonly VclActionFloat[] m_roll = [new(), new(), new(), new()];

    private readonly VclActionPoint3f[] m_eye_base =
        [new(), new(), MakeHolder(kCubeArtCameraEye), MakeHolder(kHexRingArtCameraEye)];

    private readonly VclActionPoint3f[] m_lookat_base =
        [new(0f, 220f), new(), MakeHolder(kCubeArtCameraLookat), MakeHolder(kHexRingArtCameraLookat)];

    private readonly Vector2[] m_eye_pos = new Vector2[kArtNum]; // the ship's place, followed softly
    private Vector2 m_shake_val;
    private Vector3 m_ground_eye; // from where the landscape is seen
    private Vector3 m_ground_ahead;

    public void SetCameraShake(Vector2 shake) => m_shake_val = shake;

    public void DrawTransparent()
    {
        VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kDisabled);
        VcgDraw.SetDepthWrite(false);
        if (IsOn(GmStage3dDrawTypeFlag.kGridArt))
        {
            Apply(GmStage3dDrawType.kGridArt);
            m_grid_art.Draw();
        }
        if (IsOn(GmStage3dDrawTypeFlag.kTubeArt))
        {
            Apply(GmStage3dDrawType.kTubeArt);
            m_tube_art.Draw();
        }
    }

    public void DrawOpaque(bool onlyGrid)
    {
        if (IsOn(GmStage3dDrawTypeFlag.kCubeArt) && m_cube_art != null)
        {
            Apply(GmStage3dDrawType.kCubeArt);
            m_cube_art.Draw(onlyGrid);
        }
        if (!IsOn(GmStage3dDrawTypeFlag.kHexRingArt) || m_hex_ring_art == null) return;
        Apply(GmStage3dDrawType.kHexRingArt);
        m_hex_ring_art.Draw(onlyGrid);
        m_cube_art!.DrawIcosphereOnly(onlyGrid);
    }

    private void Apply(GmStage3dDrawType type) => m_camera[(int)type].UpdateAndApply();

    private void AimAtGrid()
    {
        const GmStage3dDrawType type = GmStage3dDrawType.kGridArt;
        (Vector3 eye, Vector3 look) = GetBase(type);
        if (Follow(type, 0.005f, 0.01f, out Vector2 ship))
        {
            eye = new Vector3(50f * ship.X, -50f * ship.Y, 100f * Sin(23f) * Cos(15f) - 200f);
            look.X = -50f * ship.X;
        }
        var shake = new Vector3(m_shake_val.X, 0f, m_shake_val.Y);
        Aim(type, eye + shake, look + shake, 0.35f * Sin(23f) * Cos(41f));
    }

    private void AimAtTube()
    {
        const GmStage3dDrawType type = GmStage3dDrawType.kTubeArt;
        Vector3 eye = GetBase(type).Eye;
        var look = new Vector3(0f, VclMath.Lerp(-2500f, -1500f, 0.5f * Sin(19f) + 0.5f), m_tube_art.Length);
        if (Follow(type, 0.02f, 0.02f, out Vector2 ship))
        {
            eye.X = 70f * ship.X;
            eye.Y = 50f * ship.Y - 80f;
            look.X = -300f * ship.X;
        }
        var shake = new Vector3(m_shake_val * 2f, 0f);
        Aim(type, eye + shake, look + shake, 0.5f * Sin(33f));
    }

    /// <summary>Returns the depth at which the camera looks, where the floor's lines have their middle.</summary>
    private float AimAtCubes(GmStageCubeArt art)
    {
        float tilt = art.ModelType == GmStage3DModelType.kStairs ? 0.015f : 0.075f;
        return AimAtSolids(GmStage3dDrawType.kCubeArt, art, 5f * Sin(35f), tilt * Sin(23f));
    }

    private float AimAtRings(GmStageCubeArt art) => AimAtSolids(GmStage3dDrawType.kHexRingArt, art, 0f, 0f);

    private float AimAtSolids(GmStage3dDrawType type, GmStageCubeArt art, float rise, float tilt)
    {
        const float usualHeight = 50f;
        (Vector3 eye, Vector3 look) = GetBase(type);
        float sway = MathF.Min(eye.Y / usualHeight, 1f); // close to the ground the same step is a larger one
        eye.Y += sway * rise;
        if (Follow(type, 0.05f, 0.025f, out Vector2 ship))
        {
            ship *= sway;
            eye += new Vector3(2f * ship.X, 5f * ship.Y, 0f);
            look += new Vector3(2f * ship.X, 0f, 2f * ship.Y);
        }
        var shake = new Vector3(m_shake_val * 0.15f, 0f);
        Aim(type, eye + shake, look + shake, tilt * GetLevelness(look - eye));
        art.HangIcosphere(eye, look);
        (m_ground_eye, m_ground_ahead) = (eye, Vector3.Normalize(look - eye));
        return look.Z;
    }

    /// <summary>Seen from straight above, the least lean would turn the whole landscape round.</summary>
    private static float GetLevelness(Vector3 ray)
    {
        const float level = 0.5f; // forward by half of what it goes down
        float slope = MathF.Min(MathF.Abs(ray.Z) / (level * MathF.Abs(ray.Y)), 1f);
        return slope * slope;
    }

    private (Vector3 Eye, Vector3 Look) GetBase(GmStage3dDrawType type) =>
        (ToVector(m_eye_base[(int)type]), ToVector(m_lookat_base[(int)type]));

    private void Aim(GmStage3dDrawType type, Vector3 eye, Vector3 look, float tilt)
    {
        VcgCamera camera = m_camera[(int)type];
        camera.SetLookAt(eye, look, Vector3.Normalize(new Vector3(tilt, 1f, 0f)));
        camera.Rotate(0f, 0f, m_roll[(int)type].F);
    }

    /// <summary>
    /// The ship from left to right as -1 to 1, and from the middle of the field to its bottom. Nobody flies behind the menus.
    /// </summary>
    private bool Follow(GmStage3dDrawType type, float rateX, float rateY, out Vector2 ship)
    {
        ref Vector2 followed = ref m_eye_pos[(int)type];
        if (StgKit.IsAvailable)
        {
            Vector2 pos = StgKit.GetPlayerPos2f();
            float x = pos.X / StgEnvironment.WorldSizeW * 2f - 1f;
            float y = VclMath.Clamp(pos.Y / kPlayAreaHeight, 0.5f, 1f) * 4f - 3f;
            followed += (new Vector2(x, y) - followed) * new Vector2(rateX, rateY);
        }
        ship = followed;
        return StgKit.IsAvailable;
    }

    /// <summary>What of the landscape lies under a place of the screen, at this height. Far away where there is only sky.</summary>
    private Vector3 FindOnGround(Vector2 pos, float height)
    {
        const float unit = 492f; // of the screen, for what is as wide as it is far away
        const float flattest = -0.05f;
        Vector3 right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, m_ground_ahead)), up = Vector3.Cross(m_ground_ahead, right);
        Vector2 offset = (pos - StgEnvironment.WorldCenter) / unit;
        Vector3 ray = m_ground_ahead + offset.X * right - offset.Y * up;
        return m_ground_eye + ray * ((height - m_ground_eye.Y) / MathF.Min(ray.Y, flattest));
    }

    private float Sin(float speed) => VclMath.Sin((int)(speed * m_time));

    private float Cos(float speed) => VclMath.Cos((int)(speed * m_time));

    private static VcgCamera MakeCamera()
    {
        var camera = new VcgCamera();
        camera.Perspective(kFieldOfView, kAspect, kNear, kFar);
        camera.SetLookAt(new Vector3(0f, 20f, -30f), Vec3f.Zero, Vec3f.Up);
        return camera;
    }

    private static VclActionPoint3f MakeHolder(Vector3 v) => new(v.X, v.Y, v.Z);

    private static Vector3 ToVector(VclActionPoint3f p) => new(p.X, p.Y, p.Z);
}
