/*
 * Takes the changes that scripts ask for and keeps them until the next frame. Most setters only
 * give a tween its target. Update in the other half of the class moves the tweens and copies their
 * values into the arts, so a value written straight into an art would be overwritten there.
 * Temporary values lie over the lasting ones and leave them untouched, so clearing one brings back
 * whatever the lasting value has become by then. The sphere, the line colours and the textures
 * bypass the tweens and change at once.
 */
using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// What level scripts, bosses and the play change. Durations are in frames; without one a change comes at once. What a stage
/// doesn't have can't change.
/// </summary>
public sealed partial class GmStage3D
{
    /// <summary>
    /// The constructor fills only the slots of the landscape and the rings; for the grid and the
    /// tube the entry is null.
    /// </summary>
    public void SetLightColor(GmStage3dDrawType type, Color4f color, float duration) =>
        m_tweens.Set(m_light_color[(int)type], color, duration);

    /// <summary>In degrees: down and around.</summary>
    public void SetLightDir(GmStage3dDrawType type, Vector2 dir, float duration) =>
        m_tweens.Set(m_light_dir[(int)type], dir, duration);

    public void SetCameraEye(GmStage3dDrawType type, Point3f eye, float duration) =>
        m_tweens.Set(m_eye_base[(int)type], eye, duration);

    public void SetCameraLookAt(GmStage3dDrawType type, Point3f lookAt, float duration) =>
        m_tweens.Set(m_lookat_base[(int)type], lookAt, duration);

    /// <summary>In degrees.</summary>
    public void SetCameraRoll(GmStage3dDrawType type, float roll, float duration) =>
        m_tweens.Set(m_roll[(int)type], roll, duration);

    /// <summary>For the arts made of lines.</summary>
    public void SetColor(GmStage3dDrawType type, Color4f color)
    {
        // The solid arts are passed over here; their floors get colours through
        // SetCubeArtSurfaceColor and SetCubeArtGridColor.
        if (type == GmStage3dDrawType.kTubeArt) m_tube_art.Color = color;
        else if (type == GmStage3dDrawType.kGridArt) m_grid_art.Color = color;
    }

    // The landscape

    /// <summary>Its faces show the play, or are of metal.</summary>
    public void ChangeCubeArtTexture(bool isWorld)
    {
        // Remembered as the lasting choice, to which ClearTempCubeArtTexture returns.
        m_pre_change_texture = isWorld;
        SetTempCubeArtTexture(isWorld);
    }

    /// <summary>One of <see cref="GmStageTexture"/>.</summary>
    public void SetCubeArtSurfaceTexture(int texture)
    {
        CmnStageResourceType type = CmnStageResourceType.kLoopHead + texture;
        // A negative number means no texture: slot 0 is used and the stage is not asked for an
        // entity.
        uint slot = texture < 0 ? 0 : m_stage.GetDrawEntity(type).m_texture_index;
        bool isScattered = type is CmnStageResourceType.kRectMosaicLoop or CmnStageResourceType.kRectMosaicMonoLoop;
        if (m_cube_art != null)
        {
            m_cube_art.Floor.Texture = slot;
            Vector2 size = isScattered ? s_scattered_uv : Vec2f.One;
            // Only the width is replaced, so a scattered texture keeps its height: (1, 2) becomes
            // (0.5, 2), and a plain one (0.5, 1).
            if (m_cube_art.ModelType == GmStage3DModelType.kStairs) size.X = kNarrowUv; // the floor beside them is narrow
            m_cube_art.Floor.TextureSize = size;
        }
        if (m_hex_ring_art != null) m_hex_ring_art.Floor.Texture = slot;
    }

    /// <summary>
    /// The rings read this tween too, as their ModelFade.
    /// </summary>
    public void SetCubeArtFadeCube(float fade, float duration) =>
        m_tweens.Set(m_cube_art_fade_cube, VclMath.Clamp(fade, 0f, 1f), duration);

    public void SetCubeArtFadeSurface(float fade, float duration) =>
        m_tweens.Set(m_cube_art_fade_surface, VclMath.Clamp(fade, 0f, 1f), duration);

    public void SetCubeArtSurfaceColor(Color4f color, float duration) =>
        m_tweens.Set(m_cube_art_surface_color, color, duration);

    public void SetCubeArtGridColor(Color4f color, float duration) =>
        m_tweens.Set(m_cube_art_grid_color, color, duration);

    /// <summary>
    /// Moves the landscape alone; the rings share its rotation but not its position.
    /// </summary>
    public void SetCubeArtTranslate(Point3f pos, float duration) => m_tweens.Set(m_cube_art_pos, pos, duration);

    /// <summary>
    /// Reads what the last update copied into the art, so during a tween this is the present
    /// position, not the target.
    /// </summary>
    public Point3f GetCubeArtTranslate() => m_cube_art?.ModelTranslate ?? Point3f.Zero;

    /// <summary>In degrees.</summary>
    public void SetCubeArtRotateZ(float degrees, float duration) => m_tweens.Set(m_cube_art_rot_z, degrees, duration);

    /// <summary>
    /// Lights up what lies under a place of the screen, so high over the glass, and passes with it. The radius is that of the
    /// landscape.
    /// </summary>
    public void LightGround(Vector2 pos, float height, float radius, Color4f color, float growFrames, float fadeFrames)
    {
        // The art must be switched on at the moment of the call; otherwise the light is dropped,
        // not kept for later.
        if (m_cube_art != null && IsOn(GmStage3dDrawTypeFlag.kCubeArt))
            m_cube_art.Lights.Add(FindOnGround(pos, height), radius, color, growFrames, fadeFrames);
    }

    // The sphere

    public void SetCubeArtIcosphereTranslate(float x, float y, float z)
    {
        // The art compares this with its starting place, (0, 5, 115). While they are equal the
        // sphere hangs in the view at a reduced scale; any other value puts it at that point in
        // the scene at full scale.
        if (m_cube_art != null) m_cube_art.IcosphereTranslate = new Vector3(x, y, z);
    }

    public Point3f GetCubeArtIcosphereTranslate()
    {
        // For a sphere nobody has moved this is the starting value, not the place in the view
        // where it is drawn.
        Vector3 pos = m_cube_art?.IcosphereTranslate ?? Vec3f.Zero;
        return new Point3f(pos.X, pos.Y, pos.Z);
    }

    public void SetCubeArtIcosphereScale(float scale)
    {
        // At 0 or less neither the sphere nor its halo is drawn; the same holds for a colour with
        // alpha 0.
        if (m_cube_art != null) m_cube_art.IcosphereScale = scale;
    }

    public float GetCubeArtIcosphereScale() => m_cube_art?.IcosphereScale ?? 0f;

    public void SetCubeArtIcosphereColor(Color4f color)
    {
        if (m_cube_art != null) m_cube_art.IcosphereColor = color;
    }

    public Color4f GetCubeArtIcosphereColor() => m_cube_art?.IcosphereColor ?? Color4f.BlackA0;

    // For a while

    public void SetTempLightColor(Color4f color, float duration) => m_temp_light.Set(color, duration);

    public void ClearTempLight(float duration) => m_temp_light.Clear(duration);

    public void SetTempCubeArtSurfaceColor(Color4f color, float duration) => m_temp_surface.Set(color, duration);

    public void ClearTempCubeArtSurfaceColor(float duration) => m_temp_surface.Clear(duration);

    public void SetTempCubeArtGridColor(Color4f color, float duration) => m_temp_grid.Set(color, duration);

    public void ClearTempCubeArtGridColor(float duration) => m_temp_grid.Clear(duration);

    /// <summary>
    /// Not clamped here, as GetFade does that. A negative value counts as none and so acts like
    /// clearing.
    /// </summary>
    public void SetTempCubeArtFadeCube(float fade) => m_temp_fade_cube = fade;

    public void ClearTempCubeArtFadeCube() => m_temp_fade_cube = kNoFade;

    public void SetTempCubeArtFadeSurface(float fade) => m_temp_fade_surface = fade;

    public void ClearTempCubeArtFadeSurface() => m_temp_fade_surface = kNoFade;

    /// <summary>
    /// Leaves m_pre_change_texture alone, which is what lets the change be undone.
    /// </summary>
    public void SetTempCubeArtTexture(bool isWorld)
    {
        m_cube_art?.ChangeTexture(isWorld);
        m_hex_ring_art?.ChangeTexture(isWorld);
    }

    public void ClearTempCubeArtTexture() => SetTempCubeArtTexture(m_pre_change_texture);
}
