using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A lit landscape that comes toward the viewer, repeated along its depth, with a floor of glass. Its faces are of metal, or
/// show the play. Above some hangs a sphere.
/// </summary>
public sealed class GmStageCubeArt
{
    private const string kCubeAssetPath = "Model/GmCubeData";
    private const float kFloorNearEdge = -30f;
    private const float kFloorSwell = 3.9f;
    private const int kFloorSwellSpeed = 33;
    private const float kIcosphereTurn = 0.95f;
    private const float kIcosphereShine = 1.25f;
    private const float kIcosphereRadius = 12f;
    private const float kIcosphereHaze = 0.1f;
    private const float kSkyScale = 0.135f;
    private const float kHazeStrength = 0.85f;
    private const float kGlideRate = 0.03f; // of the way that is left, in a frame
    private const float kGlideMin = 0.05f;
    private const float kGlideMax = 0.6f;
    private const float kWholeHalfWidth = 70f;
    private const int kWholeGridWidth = 16;

    private static readonly Vector3 s_sky = new(0f, 5f, 115f); // where the sphere is while nobody has moved it

    private static readonly Landscape[] s_landscapes =
    [
        /* kCube */ new(null, 3, 140f, 70f, 200f, 16, default, 0f),
        /* kHexBelt */ new("Model/hex_belt", 2, 140f, 70f, 200f, 16, new Point3f(20f, -27.5f, 0f), 45f), // aslant, unless a stage has its own
        /* kPlane */ new("Model/plane", 2, 187.878769f, 70f, 200f, 16, default, 0f),
        /* kStairs */ new("Model/stairs", 2, 200f, 12f, 200f, 6, new Point3f(0f, -5f, 0f), 0f), // glass on the way alone, unless a stage has its own
    ];

    private readonly Landscape m_landscape;
    private readonly GmStageSolid m_model;
    private readonly GmStageSolid? m_icosphere;
    private readonly StgDrawEntity?[] m_draw_entity = new StgDrawEntity[2];
    private readonly VcgMesh? m_mesh;
    private readonly VcgMesh? m_mesh_world; // the same solid, each face with the whole world on it
    private readonly VcgMesh? m_icosphere_mesh;
    private readonly uint m_texture_world;
    private readonly float[] m_pos_z;
    private readonly bool m_is_own; // the stage's, not its chapter's
    private bool m_is_world;
    private float m_cube_fade;
    private float m_time;
    private float m_icosphere_turn;
    private Vector3 m_sky_place;
    private Vector2 m_sky_light;
    private Vector3 m_view_right;
    private Vector3 m_view_up;

    /// <summary>Make it on the main thread. The ray is the direction in which the camera looks.</summary>
    public GmStageCubeArt(GmStage3DModelType type, ApStage stage, Vector3 ray, bool isDrawIcosphere)
    {
        ModelType = type;
        m_landscape = s_landscapes[(int)type];
        m_texture_world = GmMain.Instance?.GetWorldFocusRenderTexture().Texture ?? 0;
        m_draw_entity[0] = CmnResource.Instance.GetStageDrawEntity(CmnStageResourceType.kCube0, isFromPool: true);
        m_draw_entity[1] = CmnResource.Instance.GetStageDrawEntity(CmnStageResourceType.kCube1, isFromPool: true);
        string? own = GmStageGround.FindOwn(m_landscape.Model ?? kCubeAssetPath, stage);
        m_is_own = own != null;
        if ((own ?? m_landscape.Model) is { } solid) m_mesh = m_mesh_world = VcgMeshFile.Load(solid);
        else
        {
            GmStageCubeData[] cubes = GmStageCubeData.Load(kCubeAssetPath);
            m_mesh = GmStageCubeMesh.Build(cubes, ray, m_draw_entity!, isWholeTexture: false);
            m_mesh_world = GmStageCubeMesh.Build(cubes, ray, m_draw_entity!, isWholeTexture: true);
        }
        if (m_is_own) m_landscape = m_landscape with { FloorHalfWidth = kWholeHalfWidth, GridWidth = kWholeGridWidth };
        else (ModelTranslate, ModelRotateZ) = (m_landscape.Translate, m_landscape.RotateZ);
        m_model = new GmStageSolid(m_mesh, m_landscape.Copies);
        m_pos_z = new float[m_landscape.Copies];
        for (int i = 0; i < m_pos_z.Length; i++) m_pos_z[i] = i * m_landscape.Interval;
        ChangeTexture(isWorld: false);
        Floor = new GmStageFloor(m_landscape.FloorHalfWidth, m_landscape.FloorLength, kFloorNearEdge, m_landscape.GridWidth)
        {
            Color = LightColor with { a = 0.75f }, GridColor = LightColor,
        };
        if (!isDrawIcosphere) return;
        m_icosphere_mesh = VcgMeshFile.Load("Model/icosphere");
        m_icosphere = new GmStageSolid(m_icosphere_mesh, copies: 1);
    }

    public GmStage3DModelType ModelType { get; }

    public GmStageFloor Floor { get; }

    internal GmStageGroundLights Lights { get; } = new();

    /// <summary>In units a frame.</summary>
    public float Speed { get; set; }

    /// <summary>
    /// The stage stands still. A ground of its own then glides on to where it was built, so that what erupts does so out of
    /// its shape.
    /// </summary>
    public bool IsStopped { get; set; }

    /// <summary>1 shows the light alone, without a texture.</summary>
    public float CubeFade
    {
        get => m_cube_fade;
        set => m_cube_fade = VclMath.Clamp(value, 0f, 1f);
    }

    /// <summary>In degrees: down and around.</summary>
    public Vector2 LightDir { get; set; } = new(51.4f, 105.8f);

    public Color4f LightColor { get; set; } = new(0.043f, 0.522f, 0.604f, 1f);

    /// <summary>What the distance fades into.</summary>
    public Color4f Haze { get; set; }

    public float ModelScale { get; set; } = 1f;

    public Point3f ModelTranslate { get; set; }

    public float ModelRotateZ { get; set; }

    public Vector3 IcosphereTranslate { get; set; } = s_sky;

    public float IcosphereScale { get; set; } = 1f;

    /// <summary>It shines by itself, so black puts it out.</summary>
    public Color4f IcosphereColor { get; set; } = Color4f.White;

    public void ChangeTexture(bool isWorld)
    {
        m_is_world = isWorld;
        m_model.Texture = isWorld ? m_texture_world : m_draw_entity[0]!.m_texture_index;
        m_model.Mesh = isWorld ? m_mesh_world : m_mesh;
    }

    public void Update(float elapsed)
    {
        if (m_is_world && m_cube_fade < 1f && GmMain.Instance != null) GmMain.Instance.ReqRenderFocusRT = true;
        m_time += elapsed;
        float way = IsStopped && m_is_own ? GlideToRest(elapsed) : Speed * elapsed;
        float length = m_landscape.Interval * m_pos_z.Length;
        for (int i = 0; i < m_pos_z.Length; i++)
        {
            m_pos_z[i] -= way;
            if (m_pos_z[i] < -m_landscape.Interval) m_pos_z[i] += length;
            PlaceModel(i);
        }
        if (ModelType != GmStage3DModelType.kStairs) Floor.Y = kFloorSwell * VclMath.Sin((int)(kFloorSwellSpeed * m_time));
        Floor.Update(elapsed, way);
        Lights.Update(elapsed, way);
        UpdateIcosphereOnly(elapsed);
    }

    public void UpdateIcosphereOnly(float elapsed)
    {
        m_icosphere_turn = (m_icosphere_turn + elapsed * kIcosphereTurn) % 360f;
        bool isInSky = IcosphereTranslate == s_sky;
        m_icosphere?.Place(
            0, new Vector3(0f, m_icosphere_turn, 0f), isInSky ? kSkyScale * IcosphereScale : IcosphereScale,
            isInSky ? m_sky_place : IcosphereTranslate, GetIcosphereLight());
    }

    /// <summary>Like a sun it stays high in the view, wherever the camera goes, and beside the score.</summary>
    public void HangIcosphere(Vector3 eye, Vector3 lookAt)
    {
        const float distance = 20f; // nearer than all that stands there
        const float height = 7.2f;
        const float aside = 3.2f;
        Vector3 ahead = Vector3.Normalize(lookAt - eye);
        m_view_right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        m_view_up = Vector3.Cross(ahead, m_view_right);
        m_sky_place = eye + distance * ahead + height * m_view_up - aside * m_view_right;
        m_sky_light = new Vector2(MathF.Asin(-ahead.Y), MathF.Atan2(ahead.X, ahead.Z)) * (180f / MathF.PI);
    }

    /// <summary>With the art's camera applied.</summary>
    public void Draw(bool onlyGrid)
    {
        if (!onlyGrid)
        {
            VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kLEqual);
            VcgDraw.SetDepthWrite(true);
            Color4f haze = Haze with { a = kHazeStrength };
            m_model.Draw(IsPlain && !m_is_world ? 1f : m_cube_fade, LightColor, LightDir, haze);
            DrawIcosphere();
            VcgDraw.SetDepthWrite(false);
            if (!IsPlain) Floor.DrawSheet(haze);
        }
        else
        {
            VcgDraw.SetDepthFunc(VcgGraphicsFuncType.kDisabled);
            VcgDraw.SetDepthWrite(false);
        }
        Floor.DrawGrid();
        if (onlyGrid) return;
        Lights.Draw();
        DrawHalo();
    }

    /// <summary>The lowest quality leaves out what lies on the surfaces: it is hardly seen there.</summary>
    private static bool IsPlain => ApMain.Instance.GraphicsQuality == ApGraphicsQuality.kLowest;

    /// <summary>As bright as with the texture.</summary>
    private Color4f GetMeanLight()
    {
        const float textureLight = 0.6f; // on average
        float light = VclMath.Lerp(textureLight, 1f, m_cube_fade);
        return new Color4f(light * LightColor.r, light * LightColor.g, light * LightColor.b, LightColor.a);
    }

    public void DrawIcosphereOnly(bool onlyGrid)
    {
        if (onlyGrid) return;
        DrawIcosphere();
        DrawHalo();
    }

    private bool HasIcosphere => m_icosphere != null && IcosphereScale > 0f && IcosphereColor.a > 0f;

    private void DrawIcosphere()
    {
        const float leastLight = 0.62f; // it shines by itself
        if (!HasIcosphere) return;
        VcgDraw.SetDepthWrite(true); // or its far side would cover the near one
        m_icosphere!.Draw(fade: 1f, GetIcosphereLight(), m_sky_light, Haze with { a = kIcosphereHaze }, leastLight);
        VcgDraw.SetDepthWrite(false);
    }

    /// <summary>What the sphere lights up around it.</summary>
    private void DrawHalo()
    {
        const float reach = 2.9f; // of its radius
        const float strength = 0.36f;
        if (!HasIcosphere) return;
        Color4f light = IcosphereColor;
        bool isInSky = IcosphereTranslate == s_sky;
        float radius = kIcosphereRadius * IcosphereScale * (isInSky ? kSkyScale : 1f);
        GmStageGlow.Begin();
        GmStageGlow.Draw(
            isInSky ? m_sky_place : IcosphereTranslate, m_view_right, m_view_up, radius, reach * radius,
            light with { a = strength * light.a }, core: 0.2f);
    }

    private Color4f GetIcosphereLight()
    {
        Color4f own = IcosphereColor;
        return new Color4f(kIcosphereShine * own.r, kIcosphereShine * own.g, kIcosphereShine * own.b, own.a);
    }

    public void TearDown()
    {
        m_model.TearDown();
        m_icosphere?.TearDown();
        m_mesh?.Dispose();
        if (!ReferenceEquals(m_mesh, m_mesh_world)) m_mesh_world?.Dispose();
        m_icosphere_mesh?.Dispose();
        for (int i = 0; i < m_draw_entity.Length; i++) StgDrawEntity.SafeTearDown(ref m_draw_entity[i]);
    }

    private float GlideToRest(float elapsed)
    {
        float left = (m_pos_z[0] + m_landscape.Interval) % m_landscape.Interval;
        return MathF.Min(left, VclMath.Clamp(left * kGlideRate, kGlideMin, kGlideMax) * elapsed);
    }

    private void PlaceModel(int copy)
    {
        Vector3 pos = new Vector3(ModelTranslate.x, ModelTranslate.y, ModelTranslate.z) * ModelScale;
        pos.Z += m_pos_z[copy];
        Color4f light = m_is_world ? GmStageSolid.Mirror(LightColor) : IsPlain ? GetMeanLight() : LightColor;
        m_model.Place(copy, new Vector3(0f, 0f, ModelRotateZ), ModelScale, pos, light with { a = m_cube_fade });
    }

    /// <summary>The copies follow each other at the interval. Without a model the common landscape is built of cubes.</summary>
    private sealed record Landscape(
        string? Model, int Copies, float Interval, float FloorHalfWidth, float FloorLength, int GridWidth,
        Point3f Translate, float RotateZ);
}
