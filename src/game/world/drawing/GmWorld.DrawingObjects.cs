/*
 * Puts the objects of the world on the picture in a fixed order. DrawLayer1 draws the lower
 * objects, may replace the result with a grey copy, then adds the player's side and the upper
 * enemies, and may end with a radial blur. DrawThreats is a call of its own for enemy shots, the
 * bomb and the topmost items; DrawTop makes it when only shadows are drawn. The steps hand on
 * camera, render target and blend mode, so moving one can change how the next is drawn. They read
 * the sorted buckets, which must be filled beforehand.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// The objects from the lowest up. Two things change the picture half way: what lies below them turns grey or is blurred,
/// what lies above keeps its colours, so that shots can always be read.
/// </summary>
public sealed partial class GmWorld
{
    /// <summary>
    /// These index m_item_drawing_array and so have to agree with the numbers of the items'
    /// DrawingPriority, by which SortItems files them.
    /// </summary>
    private const int kGroundItems = 0;
    private const int kSkyItems = 1;
    private const int kTopItems = 2;

    /// <summary>Some effects need the picture of what is drawn so far.</summary>
    public bool IsBentWhileDrawn =>
        IsTheWorldEffect || m_vfx_post_effect_lv0_array.Count > 0 || IsAnyDistortionInView() ||
        SysMonochromeController.Instance.IsEnable(SysMonochromeController.LayerType.kPartialWorld) ||
        SysRadialBlurController.Instance.IsEnable(SysRadialBlurController.LayerType.kPartialWorld);

    public void DrawLayer1()
    {
        m_camera_main.ApplyCamera();
        DrawLowerObjects();
        // Comes before the player and the upper enemies, so that the ripples bend only what lies
        // below them.
        if (IsDrawn(GmWorldDrawFlag.kVfx)) DrawPostEffectsLevel0();
        ApplyCameraNoShake();
        bool isGrey = DrawMonochrome();
        // Set on every call, false included, so that grey from an earlier frame doesn't stick. The
        // upper enemies are drawn after it.
        GmEnemy.IsMono = isGrey;
        DrawPlayerSide();
        DrawUpperEnemies();
        if (IsDrawn(GmWorldDrawFlag.kVfx)) DrawPostEffectsLevel1();
        // Grey and blur never meet in one frame: a grey picture rules the blur out.
        if (!isGrey) DrawRadialBlur();
    }

    private void DrawLowerObjects()
    {
        DrawEnemies((int)GmEmyDrawingPriority.kLowest, (int)GmEmyDrawingPriority.kLow);
        DrawItems(kGroundItems, offsetZ: 0f, hasCubes: false);
        DrawEnemies((int)GmEmyDrawingPriority.kMiddle, (int)GmEmyDrawingPriority.kMiddle);
        // While time stands still the shots wait for DrawPlayerSide, which puts them above the
        // greyed picture.
        if (IsDrawn(GmWorldDrawFlag.kPlyBlt) && !IsTheWorldEffect) DrawPlayerShots();
        // The number of top items goes in as the depth offset, 12 items giving 12; DrawThreats
        // draws those items itself with offset 0.
        DrawItems(kSkyItems, m_item_drawing_array[kTopItems].Count, hasCubes: true);
        DrawEnemies((int)GmEmyDrawingPriority.kHigh, (int)GmEmyDrawingPriority.kHighest);
        if (IsDrawn(GmWorldDrawFlag.kPlyBlt) && !IsTheWorld()) DrawHomingLasers();
        if (!IsDrawn(GmWorldDrawFlag.kVfx)) return;
        BeginCamera(m_camera_sub);
        DrawVfx();
        EndCamera();
    }

    private void DrawItems(int bucket, float offsetZ, bool hasCubes)
    {
        VclBuffer<GmItem> items = m_item_drawing_array[bucket];
        if (items.Count == 0 || !IsDrawn(GmWorldDrawFlag.kItem)) return;
        BeginCamera(m_camera_sub);
        // Cubes are left out when only shadows are drawn, whatever the caller asks for.
        GmItemRenderer.Draw(items, bucket, offsetZ, hasCubes && !GmMain.Instance.IsDrawOnlyShadow());
        EndCamera();
    }

    private void DrawPlayerShots()
    {
        DrawPlayerShots(m_ply_blt_array.Buffer);
        DrawPlayerShots(m_ply_blt_exp_array.Buffer);
        m_player.DrawFiringBase();
        m_player.DrawOptionsLaser();
        m_player.DrawBombBack();
    }

    private void DrawPlayerShots(VclBuffer<GmPlyBlt> shots)
    {
        GmPlyBlt.JoinLayers(shots);
        // The glow of the whole list goes below the first shot, so no shot is covered by its
        // neighbour's glow.
        DrawBackGlow(shots, DrawingAreaTL, DrawingAreaBR);
        DrawMain(shots, DrawingAreaTL, DrawingAreaBR);
    }

    private void DrawHomingLasers()
    {
        VclBuffer<GmPlyLaserHoming> lasers = m_ply_h_laser_array.Buffer;
        for (int i = 0; i < lasers.Count; i++)
        {
            GmPlyLaserHoming laser = lasers[i];
            // Tested against the plain world, not against the drawing area that a shadow widens.
            if (!laser.IsRemoving && !GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, laser.Rect)) laser.Draw();
        }
    }

    /// <summary>Draws what there is so far anew, without its colours.</summary>
    private bool DrawMonochrome()
    {
        SysMonochromeController mono = SysMonochromeController.Instance;
        if (GmMain.Instance.IsSlowEffect()) return false;
        if (!mono.IsEnable(SysMonochromeController.LayerType.kPartialWorld)) return false;
        // Taken before the flip, so that the finished picture is the source and the target set
        // below is another texture.
        VcgRenderTexture picture = GmMain.Instance.GetWorldRenderTexture();
        GmMain.Instance.FlipWorldRenderTexture();
        // BeginCamera isn't used because the target has to be set between the push and the camera;
        // EndCamera pops this push.
        VcgDraw.PushProjectionMatrix();
        GmMain.Instance.SetWorldRenderTarget(Color4f.Black);
        m_camera_simple.ApplyCamera();
        mono.Apply();
        // The copy replaces what is in the target and doesn't mix with it.
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.ForceAppend = false;
        // The tint darkens the copy: Black at 0 leaves it as it is, 0.25 keeps three quarters of
        // its brightness, 1 makes it black.
        picture.DrawAs(
            StgEnvironment.WorldCenter, StgEnvironment.WorldSize, Color4f.Lerp(Color4f.White, Color4f.Black, mono.Black));
        EndCamera();
        return true;
    }

    private void DrawPlayerSide()
    {
        // The counterpart of the test in DrawLowerObjects, so the shots are drawn in one of the
        // two places and not in both.
        if (IsDrawn(GmWorldDrawFlag.kPlyBlt) && IsTheWorldEffect)
        {
            BeginCamera(m_camera_main);
            DrawPlayerShots();
            DrawHomingLasers();
            EndCamera();
        }
        if (IsDrawn(GmWorldDrawFlag.kParticle)) GmParticleRenderer.Draw(m_particle_array_add.Buffer, VcgBlendMode.kAdd);
        FontLayer1.IsProportional = true;
        // Drawn here, the texts gathered so far lie below the ship.
        FontLayer1.FastDrawAndClear(GmPlyBlt.FireBlend);
        if (IsDrawn(GmWorldDrawFlag.kPlayer)) DrawPlayer();
    }

    private void DrawPlayer()
    {
        m_player.DrawOptions();
        m_player.DrawBlade();
        GmMain.Instance.DrawSpLevelMeter();
        m_player.PresetDrawBackGlow(); // first: over the ship it would wash out its plates
        m_player.DrawBackGlow();
        m_player.PresetDraw();
        m_player.Draw();
        GmMain.Instance.DrawSpLevelMeterAdd();
        m_player.PresetDrawLayer1();
        m_player.DrawLayer1();
        // The two front glows belong to charging and to the decoy; otherwise the blade follows
        // directly.
        if (m_player.IsCharge || m_player.IsDecoy)
        {
            m_player.PresetDrawFrontGlow();
            m_player.DrawFrontGlow();
            m_player.PresetDrawFrontGlowLayer1();
            m_player.DrawFrontGlowLayer1();
        }
        m_player.DrawBladeFront();
        m_player.DrawShield();
        m_player.DrawInvincible();
        GmMain.Instance.GetHud().DrawSpMaxFont();
        m_player.DrawSpFront();
        // Takes the texts queued since the flush in DrawPlayerSide, which would otherwise wait for
        // a later one.
        FontLayer1.FastDrawAndClear(GmPlyBlt.FireBlend);
    }

    private void DrawUpperEnemies()
    {
        // DrawLayer1 may have set the steady view; the upper enemies go back to the shaking one.
        m_camera_main.ApplyCamera();
        DrawEnemies((int)GmEmyDrawingPriority.kOverPlayer1, (int)GmEmyDrawingPriority.kOverPlayer3);
        if (IsDrawn(GmWorldDrawFlag.kPlayer)) m_player.DrawSpFront2();
        if (GraphicsQuality > (int)ApGraphicsQuality.kMedium && IsDrawn(GmWorldDrawFlag.kEnemy)) DrawEnemyMarks();
    }

    /// <summary>Adds a blurred copy as light.</summary>
    private void DrawRadialBlur()
    {
        SysRadialBlurController blur = SysRadialBlurController.Instance;
        if (GmMain.Instance.IsSlowEffect()) return;
        if (!blur.IsEnable(SysRadialBlurController.LayerType.kPartialWorld)) return;
        blur.ViewSize = DrawingAreaBR - DrawingAreaTL;
        // The part of the offset by which ApplyShadow moves the view's origin: (20, -10) gives
        // (20, 0).
        blur.OffsetPos = Vector2.Max(ShadowOffset, Vec2f.Zero);
        blur.Apply();
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.ForceAppend = false;
        // The capture has to come before the world is made the target again, since the picture so
        // far is the source of the light added below.
        GmMain.Instance.CaptureWorldRenderTextureAs(Vec2f.Zero, Vec2f.One, isAffectedShadowEffect: false);
        // Applied without a push, so this view remains after the method; DrawThreats sets its own
        // camera.
        m_camera_simple.ApplyCamera();
        GmMain.Instance.SetWorldRenderTarget();
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        // Set only after the capture, which needs a plain copy; here the copy is added to the
        // picture.
        VcgDraw.Blend = VcgBlendMode.kAdd;
        VcgDraw.ForceAppend = false;
        GmMain.Instance.GetCaptureRenderTexture().DrawAs(StgEnvironment.WorldCenter, StgEnvironment.WorldSize, Color4f.White);
    }

    /// <summary>Enemy shots, and what lies above even them.</summary>
    public void DrawThreats()
    {
        ApplyCameraNoShake();
        if (IsDrawn(GmWorldDrawFlag.kEmyBlt)) DrawEnemyShots();
        // With an alpha of 0 the marks wouldn't show, so the whole pass is dropped.
        if (IsDrawn(GmWorldDrawFlag.kEmyHit) && EnemyUnhitColor.a > 0f) DrawUnhitCollisions();
        if (IsDrawn(GmWorldDrawFlag.kPlyBlt))
        {
            m_player.DrawBomb();
            m_player.DrawSpTopMost();
        }
        // Depth left by the landscape could hide the top items. Colour stays, and without such
        // items nothing is cleared.
        if (m_item_drawing_array[kTopItems].Count > 0) VcgDraw.ClearBuffer(isColor: false, isDepth: true); // the landscape's
        DrawItems(kTopItems, offsetZ: 0f, hasCubes: true);
        if (IsDrawn(GmWorldDrawFlag.kVfx)) SysGraphicsController.DrawFocusLines(SysFocusLinesController.LayerType.kWorld);
        if (IsDrawn(GmWorldDrawFlag.kStage)) m_stage.DrawFront();
    }

    private void DrawUnhitCollisions()
    {
        // The draw type is static and shared, so it is put back for whoever draws collisions next.
        GeCollisionDrawType drawType = GeCollision.DrawType;
        GeCollision.DrawType = GeCollisionDrawType.kLineCross;
        GmHit.DrawUnhitCollision(m_enemy_array.Buffer, EnemyUnhitColor);
        GeCollision.DrawType = drawType;
    }
}
