/*
 * Holds the arts of a stage's background and drives them frame by frame. The constructor builds
 * the arts and starts a tween from each of their looks. Update first moves all tweens, then for
 * each art switched on in DrawTypeFlag aims its camera, copies the current values into it and lets
 * it advance. The rings lean on the landscape: they take its fades, floor colours, rotation and
 * sphere, so they need one to exist.
 */
using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// The part of the background that has depth: a floor of lines, a tube of wire, a landscape, and a stack of rings. Each has
/// a camera of its own; the solid ones have a light.
/// </summary>
public sealed partial class GmStage3D
{
    /// <summary>
    /// One slot for each kind of art; the tween arrays are indexed by GmStage3dDrawType.
    /// </summary>
    private const int kArtNum = (int)GmStage3dDrawType.kNum;
    private const int kCubeArt = (int)GmStage3dDrawType.kCubeArt;
    private const int kHexRingArt = (int)GmStage3dDrawType.kHexRingArt;
    private const float kSpeedMin = 0.5f; // the scenery never stands still
    /// <summary>
    /// Any negative value means that no temporary fade is set; 0 can't, since it is a real fade.
    /// </summary>
    private const float kNoFade = -1f;
    private const float kNarrowUv = 0.5f;

    private static readonly Vector2 s_scattered_uv = new(1f, 2f);

    private readonly GmStage m_stage;
    private readonly GmStageGridArt m_grid_art = new();
    private readonly GmStageTubeArt m_tube_art;
    private readonly GmStageCubeArt? m_cube_art;
    private readonly GmStageHexRingArt? m_hex_ring_art;
    private readonly GmStageTweens m_tweens = new();
    /// <summary>
    /// The slots of the grid and the tube stay null here, as those arts have no light.
    /// </summary>
    private readonly VclActionColor4f?[] m_light_color = new VclActionColor4f[kArtNum];
    private readonly VclActionVec2f?[] m_light_dir = new VclActionVec2f[kArtNum];

    // Of the landscape; the rings share them.
    private readonly VclActionFloat? m_cube_art_fade_cube;
    private readonly VclActionFloat? m_cube_art_fade_surface;
    private readonly VclActionColor4f? m_cube_art_surface_color;
    private readonly VclActionColor4f? m_cube_art_grid_color;
    private readonly VclActionPoint3f? m_cube_art_pos;
    private readonly VclActionFloat? m_cube_art_rot_z;

    private readonly GmStageTempColor m_temp_light;
    private readonly GmStageTempColor m_temp_surface;
    private readonly GmStageTempColor m_temp_grid;
    private float m_temp_fade_cube = kNoFade;
    private float m_temp_fade_surface = kNoFade;
    /// <summary>
    /// Starts as false, like the metal faces that GmStageCubeArt chooses for itself when built.
    /// </summary>
    private bool m_pre_change_texture;
    private float m_time;

    public GmStage3D(GmStage stage, GmStage3DModelType modelType, ApStage number, bool isDrawIcosphere, bool isHexRing, bool isMenu)
    {
        m_stage = stage;
        m_temp_light = new GmStageTempColor(m_tweens);
        m_temp_surface = new GmStageTempColor(m_tweens);
        m_temp_grid = new GmStageTempColor(m_tweens);
        m_tube_art = new GmStageTubeArt(isMenu);
        if (isHexRing)
        {
            m_hex_ring_art = new GmStageHexRingArt();
            m_light_color[kHexRingArt] = new VclActionColor4f(m_hex_ring_art.LightColor);
            m_light_dir[kHexRingArt] = new VclActionVec2f(m_hex_ring_art.LightDir);
        }
        // Must come before the landscape is built, because kNone is -1 and would index its table
        // out of range. The landscape's tweens then stay null.
        if (modelType == GmStage3DModelType.kNone) return;
        m_cube_art = new GmStageCubeArt(modelType, number, kCubeArtCameraLookat - kCubeArtCameraEye, isDrawIcosphere);
        // Needs m_cube_art to be set, and the rings too if there are any, since it skips an art
        // that is null.
        SetCubeArtSurfaceTexture(GmStageTexture.kClouds);
        // Each tween starts from the art's own value, so the first Update changes nothing. A
        // common hex belt, for instance, keeps its offset of (20, -27.5, 0) and its 45 degrees.
        m_light_color[kCubeArt] = new VclActionColor4f(m_cube_art.LightColor);
        m_light_dir[kCubeArt] = new VclActionVec2f(m_cube_art.LightDir);
        m_cube_art_fade_cube = new VclActionFloat(m_cube_art.CubeFade);
        m_cube_art_fade_surface = new VclActionFloat(m_cube_art.Floor.Fade);
        m_cube_art_surface_color = new VclActionColor4f(m_cube_art.Floor.Color);
        m_cube_art_grid_color = new VclActionColor4f(m_cube_art.Floor.GridColor);
        m_cube_art_pos = new VclActionPoint3f();
        m_cube_art_pos.P3f = m_cube_art.ModelTranslate;
        m_cube_art_rot_z = new VclActionFloat(m_cube_art.ModelRotateZ);
    }

    /// <summary>Which arts there are in this frame.</summary>
    public GmStage3dDrawTypeFlag DrawTypeFlag { get; set; }

    public bool IsNeedDrawTransparent() => IsOn(GmStage3dDrawTypeFlag.kGridArt | GmStage3dDrawTypeFlag.kTubeArt);

    public bool IsNeedDrawOpaque() => IsOn(GmStage3dDrawTypeFlag.kCubeArt | GmStage3dDrawTypeFlag.kHexRingArt);

    public void Update(float elapsed, float scrollSpeed)
    {
        m_time += elapsed;
        // At scroll speed 0 the arts still move with 0.5.
        float speed = MathF.Max(scrollSpeed, kSpeedMin);
        // Before the arts, which read the tweens in this same frame.
        m_tweens.Update(elapsed);
        if (IsOn(GmStage3dDrawTypeFlag.kGridArt)) UpdateGridArt(elapsed, speed);
        if (IsOn(GmStage3dDrawTypeFlag.kTubeArt)) UpdateTubeArt(elapsed, speed);
        // Whether the stage stands still is judged by the raw scroll speed, since the raised one
        // is never 0. A ground of the stage's own then glides to rest.
        if (IsOn(GmStage3dDrawTypeFlag.kCubeArt) && m_cube_art != null)
            UpdateCubeArt(m_cube_art, elapsed, speed, isStopped: scrollSpeed == 0f);
        if (IsOn(GmStage3dDrawTypeFlag.kHexRingArt) && m_hex_ring_art != null) UpdateHexRingArt(m_hex_ring_art, elapsed);
    }

    /// <summary>
    /// Disposes the meshes of the landscape, so it must not be updated or drawn afterwards.
    /// </summary>
    public void TearDown()
    {
        m_tweens.Clear();
        m_cube_art?.TearDown();
        m_hex_ring_art?.TearDown();
    }

    /// <summary>
    /// True if at least one of the given bits is set: with only the tube on, 2 &amp; (1 | 2) is 2.
    /// </summary>
    private bool IsOn(GmStage3dDrawTypeFlag arts) => (DrawTypeFlag & arts) != 0;

    private void UpdateGridArt(float elapsed, float speed)
    {
        AimAtGrid();
        m_grid_art.Speed = speed;
        m_grid_art.Update(elapsed);
    }

    private void UpdateTubeArt(float elapsed, float speed)
    {
        AimAtTube();
        m_tube_art.End = new Vector2(300f * Cos(48f), 300f * Sin(64f));
        m_tube_art.Speed = VclMath.Clamp(3f * speed, 1f, 100f);
        // Negative, so a faster scroll turns it further the other way: speed 1 gives -48, the
        // least speed 0.5 gives -24, and from 2 on it stays at -96.
        m_tube_art.AngleSpeed = VclMath.Clamp((int)(-48f * speed), -96, -8);
        m_tube_art.Update(elapsed);
    }

    private void UpdateCubeArt(GmStageCubeArt art, float elapsed, float speed, bool isStopped)
    {
        // The camera comes first, because the depth it returns places the centre of the floor's
        // grid.
        float lookZ = AimAtCubes(art);
        // The tweens can't be null here: the constructor makes them together with the landscape.
        art.LightColor = m_temp_light.Blend(m_light_color[kCubeArt]!.C);
        art.LightDir = m_light_dir[kCubeArt]!.V;
        art.CubeFade = GetFade(m_temp_fade_cube, m_cube_art_fade_cube!);
        art.ModelTranslate = m_cube_art_pos!.P3f;
        art.ModelRotateZ = m_cube_art_rot_z!.F;
        // The least speed 0.5 gives 0.075 units a frame; the limit of 3 is reached at 20.
        art.Speed = VclMath.Clamp(0.15f * speed, 0f, 3f);
        art.IsStopped = isStopped;
        art.Haze = m_stage.BgColorTop;
        ApplyFloor(art.Floor, lookZ + 18f);
        // Last, since the art places its models from the values set above.
        art.Update(elapsed);
    }

    private void UpdateHexRingArt(GmStageHexRingArt art, float elapsed)
    {
        float lookZ = AimAtRings(m_cube_art!);
        // Turns and places the sphere without moving the landscape.
        m_cube_art!.UpdateIcosphereOnly(elapsed);
        art.LightColor = m_temp_light.Blend(m_light_color[kHexRingArt]!.C);
        art.LightDir = m_light_dir[kHexRingArt]!.V;
        art.ModelFade = GetFade(m_temp_fade_cube, m_cube_art_fade_cube!);
        art.ModelRotateZ = m_cube_art_rot_z!.F;
        art.Haze = m_stage.BgColorBottom;
        ApplyFloor(art.Floor, lookZ);
        art.Update(elapsed);
    }

    private void ApplyFloor(GmStageFloor floor, float gridCenterZ)
    {
        floor.Color = m_temp_surface.Blend(m_cube_art_surface_color!.C);
        // The temporary colour is blended in first, so the stage's own calculation applies to it
        // as well.
        floor.GridColor = m_stage.CalcGridColor(m_temp_grid.Blend(m_cube_art_grid_color!.C));
        floor.Fade = GetFade(m_temp_fade_surface, m_cube_art_fade_surface!);
        floor.GridCenter = new Point3f(0f, 0f, gridCenterZ);
    }

    /// <summary>
    /// A temporary fade of 0 or more wins over the tween: with 0.3 in the tween, -1 gives 0.3, 0
    /// gives 0 and 1.5 gives 1.
    /// </summary>
    private static float GetFade(float temporary, VclActionFloat own) =>
        VclMath.Clamp(temporary >= 0f ? temporary : own.F, 0f, 1f);
}
