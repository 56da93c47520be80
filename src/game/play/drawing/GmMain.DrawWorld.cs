using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// The world's picture. Without a shadow, as always at low quality, everything is drawn into it in one go. With one, the
/// objects get a picture of their own, which is laid over the stage twice: as a shadow beside them, then as they are. Enemy
/// shots come after that: a shadow of a shot looks like one more shot.
/// </summary>
public sealed partial class GmMain
{
    private static readonly Color4f kClearColorInTheWorld = new(0.06f, 0.06f, 0.06f, 1f);
    private static readonly Color4f kShadowClearColor = new(1f, 0.7339252f, 0f, 1f);
    private static readonly Color4f kShadowClearColorInBoss = new(0f, 0.2660748f, 1f, 1f);
    private static readonly Color4f kShadowClearColorInTrueChapter = new(0.1058824f, 0.3687345f, 0.5019608f, 1f);
    private const uint kShadowColor = 0x11000000; // a soft shadow is collected from eight places
    private const float kSoftness = 2.4f;
    private const uint kShadowColorInTrueChapter = 0xA0000000;
    private const uint kShadowColorInBoss = 0xA0FFFFFF;

    private void DrawWorldWithoutShadow()
    {
        GmWorld world = GmWorld.Instance;
        (bool isShadow, Vector2 offset) = SuspendShadow(world);
        bool isCoarse = !IsHighQuality && !IsLowestQuality && !world.IsTheWorldEffect && world.Stage.Stage3D.IsNeedDrawOpaque();
        if (isCoarse) DrawCoarseStage(world);
        BeginPlainWorld(world);
        if (isCoarse) LayCoarseStage();
        else DrawShownStage(world, GetWorldRenderTexture());
        DrawObjects(world);
        TintSlowWorld();
        world.DrawThreats();
        world.DrawTop();
        world.ApplyShadow(isShadow, offset);
    }

    private void BeginPlainWorld(GmWorld world)
    {
        if (!m_is_world_on_screen)
        {
            SetWorldRenderTarget(world.IsTheWorldEffect ? kClearColorInTheWorld : Color4f.Black);
            return;
        }
        BeginScreen();
        VcgDraw.ClearBuffer(isColor: true, isDepth: true, Color4f.Black);
    }

    private void DrawCoarseStage(GmWorld world)
    {
        m_stage_rt.SetRenderTarget(isClear: true, Color4f.Black);
        DrawShownStage(world, m_stage_rt);
    }

    /// <summary>At low quality nobody sees what lies under the lower panel.</summary>
    private static void DrawShownStage(GmWorld world, VcgRenderTexture target)
    {
        if (IsWorldShownWhole)
        {
            world.DrawStage();
            return;
        }
        Vector2 shown = target.UsedSize * SysScreen.kGameWorldMainSize / SysScreen.kGameWorldSize;
        VcgDraw.SetScissor(new Rect4f(0f, target.UsedSize.Y - shown.Y, shown.X, shown.Y)); // counts from the bottom
        world.DrawStage();
        VcgDraw.SetScissor(false);
    }

    private void LayCoarseStage()
    {
        m_camera.UpdateAndApply();
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.ForceAppend = false;
        DrawOverField(m_stage_rt, Color4f.White, Vec2f.Zero, Vec2f.One);
    }

    private void DrawWorldWithShadow()
    {
        GmWorld world = GmWorld.Instance;
        SetWorldRenderTarget(Color4f.BlackA0);
        DrawObjects(world);
        VcgRenderTexture objects = GetWorldRenderTexture(); // some effects change the targets

        ChooseShadowColors(world);
        if (IsSoftShadow(world) && HasShadows) SoftenShadow(objects);
        FlipWorldRenderTexture();
        DrawStage(world, objects, world.IsTheWorldEffect ? kClearColorInTheWorld : world.ShadowClearColor);
        LayOverStage(world, objects);
        TintSlowWorld();

        (bool isShadow, Vector2 offset) = SuspendShadow(world);
        if (!IsDrawOnlyShadow()) world.DrawThreats();
        world.ApplyCameraNoShake();
        world.DrawTop();
        world.ApplyShadow(isShadow, offset);
    }

    /// <summary>
    /// The stage and the shadows on it. Lit landscapes cost more than all else, and lower quality draws them at half the
    /// resolution.
    /// </summary>
    private void DrawStage(GmWorld world, VcgRenderTexture objects, Color4f ground)
    {
        if (IsHighQuality)
        {
            SetWorldRenderTarget(ground);
            world.DrawStage();
            DrawShadows(world, objects);
            return;
        }
        m_stage_rt.SetRenderTarget(isClear: true, ground);
        world.DrawStage();
        if (!IsDrawOnlyShadow()) DrawShadows(world, objects);
        if (m_is_world_on_screen) BeginScreen();
        else SetWorldRenderTarget();
    }

    private void DrawObjects(GmWorld world)
    {
        world.DrawLayer0();
        world.ApplyCamera();
        m_hud.DrawInWorldBack(GetWorldRenderTexture());
        world.DrawLayer1();
    }

    private void ChooseShadowColors(GmWorld world)
    {
        bool isReverse = GmDemo.Instance.IsReverseBlend();
        if (IsDrawOnlyShadow())
            (world.ShadowClearColor, world.ShadowColor) = (OnlyShadowClearColor, OnlyShadowColor);
        else if (isReverse)
            (world.ShadowClearColor, world.ShadowColor) = (kShadowClearColorInBoss, kShadowColorInBoss);
        else if (m_spec.GameMode == ApGameMode.kTrueChapter)
            (world.ShadowClearColor, world.ShadowColor) = (kShadowClearColorInTrueChapter, kShadowColorInTrueChapter);
        else
            (world.ShadowClearColor, world.ShadowColor) = (kShadowClearColor, kShadowColor);
    }

    private void DrawShadows(GmWorld world, VcgRenderTexture objects)
    {
        if (!HasShadows) return;
        GmShadowWindows windows = new(world.ShadowOffset);
        m_camera.UpdateAndApply();
        VcgDraw.ForceAppend = false;
        PrepareShadow(world.ShadowColor);
        bool isSoft = IsSoftShadow(world);
        DrawOverField(
            isSoft ? m_shadow_rt : objects, isSoft ? Color4f.White : Color4f.FromU32(world.ShadowColor),
            windows.ShadowUV1, windows.ShadowUV2);
    }

    /// <summary>
    /// The coarse stage and the objects are laid into the picture together. Where shadows are all that is seen of the objects,
    /// these are drawn as finely as objects.
    /// </summary>
    private void LayOverStage(GmWorld world, VcgRenderTexture objects)
    {
        if (IsDrawOnlyShadow())
        {
            if (IsHighQuality) return;
            LayCoarseStage();
            DrawShadows(world, objects);
            return;
        }
        m_camera.UpdateAndApply();
        VcgDraw.ForceAppend = false;
        VcgDraw.Blend = VcgBlendMode.kNone;
        GmShadowWindows windows = new(world.ShadowOffset);
        if (IsHighQuality)
        {
            VcgDraw.Program = VcgShaderProgram.kTexture0;
            VcgDraw.Blend = VcgBlendMode.kPremultipliedAlpha;
        }
        else
        {
            VcgShaderHelper.SetOver(m_stage_rt, objects, windows.ImageUV1, windows.ImageUV2);
        }
        DrawOverField(objects, Color4f.White, windows.ImageUV1, windows.ImageUV2);
    }

    private bool HasShadows => IsDrawOnlyShadow() || ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kMedium;

    private static bool IsSoftShadow(GmWorld world) => world.ShadowColor == kShadowColor;

    /// <summary>A blurred shadow needs no fine picture, and over the whole screen it would cost more than all else.</summary>
    private void SoftenShadow(VcgRenderTexture objects)
    {
        m_shadow_rt.SetRenderTarget(isClear: true);
        m_camera.UpdateAndApply();
        VcgDraw.ForceAppend = false;
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgShaderHelper.SetSoftShadow(new Vector2(kSoftness) / SysScreen.kGameWorldSize, Color4f.FromU32(kShadowColor).a);
        DrawOverField(objects, Color4f.White, Vec2f.Zero, Vec2f.One);
    }

    /// <summary>Tinting can only darken, so a light shadow is made by fading the objects to its colour.</summary>
    private static void PrepareShadow(uint color)
    {
        if (!GmDemo.Instance.IsReverseBlend())
        {
            VcgDraw.Program = VcgShaderProgram.kTexture0;
            VcgDraw.Blend = VcgBlendMode.kPremultipliedAlpha;
            return;
        }
        VcgShaderHelper.SetFade(Color4f.FromU32(color) with { a = 1f });
        VcgDraw.Blend = VcgBlendMode.kNormal;
    }

    private static void DrawOverField(VcgRenderTexture picture, Color4f color, Vector2 uv1, Vector2 uv2) =>
        picture.DrawAs(SysScreen.kGameWorldCenter, SysScreen.kGameWorldSize, color, uv1: uv1, uv2: uv2);

    private static (bool IsShadow, Vector2 Offset) SuspendShadow(GmWorld world)
    {
        (bool, Vector2) before = (world.IsShadow, world.ShadowOffset);
        world.ApplyShadow(false, Vec2f.Zero);
        return before;
    }
}
