/*
 * Draws the HUD in passes: behind the world's picture, inside the world, and over it. Draw is the
 * main pass and fixes the order of shapes, pictures, buttons and texts, with the game-over display
 * on top. Texts are collected in m_text during the pass and come out together at its end. A
 * missing m_play means a preview without a play, so whatever needs a running play is skipped or
 * replaced there. The meter methods at the end are separate passes around the ship.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Menu;
using Quorvane.Stg;

namespace Quorvane.Game;

// Untextured parts first, then pictures, then all texts, so that few changes of state are needed.
public sealed partial class GmHud
{
    private const float kShakeForMosaic = 10;

    private bool IsPausedOrPreview => m_play == null || GmMain.Instance.IsPaused();

    /// <summary>A banner or warning runs, for which the world is drawn even while it stands still.</summary>
    public bool IsDrawWorld() => m_play is { StageStart.IsActive: true } or { Warning.IsActive: true };

    /// <summary>Around the world's picture, before it.</summary>
    public void DrawBackground()
    {
        if (ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kMedium) m_play?.Frame.DrawWallpaper();
    }

    public void DrawInWorldBack(VcgRenderTexture world)
    {
        if (!IsNotDraw) m_play?.Warning.DrawInWorldBack(world);
    }

    public void DrawInWorldFront()
    {
        if (!IsNotDraw) m_play?.Warning.DrawInWorldFront();
    }

    /// <summary>Over the world's picture, with a viewport of the whole screen.</summary>
    public void Draw(bool isShowPauseButton)
    {
        if (IsNotDraw || !m_enable_draw_front) return;
        // Without a play there is no camera to ask, so the preview stands still.
        Vector2 shake = m_play == null ? Vector2.Zero : StgKit.GetHudCameraShakeVal();
        // The layout follows the world and the camera takes the shake before anything is drawn,
        // since all later steps rely on both.
        m_layout.FollowWorld();
        m_layout.Camera.ViewPos = shake;
        m_layout.Camera.UpdateAndApply();
        m_play?.StageStart.Draw(m_layout);
        // Settings are read again only while paused or in the preview; a running play keeps the
        // positions set last. This must come before DrawButtons.
        if (IsPausedOrPreview) UpdateVirtualButtons();

        DrawShapes();
        SetPictureProgram(shake);
        DrawPictures();
        // Hidden once the game-over display exists, just as IsPushPauseButton refuses the push
        // then.
        DrawButtons(shake, isShowPauseButton && m_game_over == null);
        DrawTexts();
        // Everything queued in m_text appears here, so a text added after this call would wait for
        // the next flush.
        m_text.DrawAndClear();
        m_game_over?.Draw(m_layout);
    }

    private void DrawShapes()
    {
        m_play?.Frame.DrawOutFrame(m_layout);
        m_sp_bars.DrawPrimitive(m_layout);
        // The preview shows the gauge in any case, and the null test comes first so that GmWorld
        // is not asked without a play.
        if (m_play == null || GmWorld.Instance.IsBombCarrier) DrawBombCarrierGauge();
        m_enemy_life.Draw(m_layout);
        if (m_missions != null) DrawDestructionRate();
    }

    /// <summary>Heavy shakes break the pictures into a mosaic.</summary>
    private static void SetPictureProgram(Vector2 shake)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHighest) return;
        // Squares are compared to spare a root: only a shake longer than 10 counts.
        if (shake.LengthSquared() <= kShakeForMosaic * kShakeForMosaic) return;
        // The number of cells runs from 20 to 39 and starts over every 20 frames, so the mosaic
        // flickers; frame 45 gives 25.
        uint cells = GmStats.Instance.GetFrame() % 20 + 20;
        VcgShaderHelper.SetMosaic(cells, cells);
    }

    private void DrawPictures()
    {
        DrawInfoBase();
        m_sp_bars.DrawTexture(m_layout);
        DrawRest();
        DrawBombGauge();
    }

    private void DrawButtons(Vector2 shake, bool isShowPauseButton)
    {
        // The shake goes into the drawing offset alone. Pos stays as it was set, so the button
        // itself does not wander.
        m_switch_button.Draw(-shake, kButtonColor);
        m_bomb_button.Draw(-shake, kButtonColor);
        m_sp0_button.Draw(-shake, kButtonColor);
        m_sp1_button.Draw(-shake, kButtonColor);
        if (!isShowPauseButton) return;
        // The base and outline know nothing of the button's offset, so the shaken position is
        // worked out for them. The base goes under the picture and the outline over it.
        Vector2 pos = m_pause_button.Pos - shake;
        if (IsPausedOrPreview) MnCommon.DrawVirtualButtonBase(pos, m_pause_button.CollisionSize, adjust_aspect: false);
        m_pause_button.Draw(-shake, GmHudText.kFront);
        if (IsPausedOrPreview) MnCommon.DrawVirtualButtonLine(pos, m_pause_button.CollisionSize, adjust_aspect: false);
    }

    private void DrawTexts()
    {
        DrawScore();
        m_score_multi.Draw(m_text, m_layout);
        if (m_game_mode == ApGameMode.kAccel) DrawFastForward();
        m_info.DrawStageName(m_text, m_layout);
        // Without missions, the scores take the time along as text; with them, the time is drawn
        // by itself.
        if (m_missions == null)
        {
            m_info.DrawScores(m_text, m_layout, m_time.Text);
            return;
        }
        m_missions.Draw(m_text, m_layout);
        DrawTime();
    }

    // Around the ship, inside the world

    public void DrawSpLevelMeterBase()
    {
        if (IsShipNormal && !GmMain.Instance.IsDrawOnlyShadow()) m_play?.SpLvMeter.DrawBase();
    }

    /// <summary>
    /// Unlike the base and the added part, the meter is drawn in the shadow-only pass too; only the
    /// marker is left out there.
    /// </summary>
    public void DrawSpLevelMeter()
    {
        if (!IsShipNormal) return;
        m_play?.SpLvMeter.DrawMeter();
        if (!GmMain.Instance.IsDrawOnlyShadow()) DrawSpMarker();
    }

    public void DrawSpLevelMeterAdd()
    {
        if (IsShipNormal && !GmMain.Instance.IsDrawOnlyShadow()) m_play?.SpLvMeter.DrawMeterAdd();
    }

    public void DrawSpMaxFont() =>
        m_sp_labels.Draw(m_text.Latin, StgKit.GetPlayerPos2f(), GmWorld.Instance.Player.IsSpHyper());

    /// <summary>
    /// Also false when the ship has no behaviour of this type, as the pattern does not match null.
    /// </summary>
    private static bool IsShipNormal =>
        GmWorld.Instance.Player.GetBehavior<StgObjBehavior>() is { State: StgObjBehaviorStateType.kNormal };

    /// <summary>A glow on every dot of the ship.</summary>
    private static void DrawSpMarker()
    {
        const float kScale = 1.5f;
        const uint kColor = 0xFFC984FF;
        const uint kColorHyper = 0xFFFFFF40;
        GmPlayer player = GmWorld.Instance.Player;
        if (player.DrawEntity?.m_poly_sprite is not { } dots) return;
        StgDrawEntity glow = CmnDrawEntityBuf.GetDrawEntity(CmnParticleResourceType.kSphere);
        uint color = player.IsSpHyper() ? kColorHyper : kColor;
        // All dots share one texture and blend mode, so these are set once before the loop.
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = glow.m_texture_index;
        VcgDraw.ForceAppend = false;
        GePolySpritePixelRuntime[] data = dots.GetRuntimeData();
        for (int i = 0; i < dots.GetPixelCnt(); i++)
        {
            // Dots with an alpha rate of 0 are not visible and get no glow.
            if (data[i].m_alpha_rate > 0f) glow.Draw2dTex1(data[i].m_draw_pos, 0, kScale, 0, color);
        }
    }
}
