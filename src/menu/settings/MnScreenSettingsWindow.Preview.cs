/*
 * Draws what stands behind the settings window and manages its resources. Outside a pause,
 * SetupPreview makes a HUD with sample data and queues MakeSample on the main thread; a pause uses
 * the render texture and HUD of the running play instead. DrawGameScreen draws picture, HUD and
 * masks, called from Draw while no window is in front, and otherwise by that window through
 * ExDraw. HighlightRate, fed by m_dragged and m_fade_timer, decides how strongly the play stands
 * out. TearDownPreview has to follow, since it disposes the textures and stops a MakeSample still
 * waiting.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.Menu;

// What the play will look like, behind the window: in the menus a picture of a play and a HUD with sample values, during a
// pause the play itself.
public sealed partial class MnScreenSettingsWindow
{
    private const float kFadeTime = 60;
    private const float kFadeTimeLong = 120;
    private const float kMaskAlpha = 0.4f;
    private const float kWindowAlpha = 0.6f;
    private const string kSamplePicture = "Image/Menu/mn_dummy_game_screen";

    private static readonly Color4f kFrameColor = new(1, 0.73f, 0);

    /// <summary>
    /// Read in the constructor before SetBaseColor first overwrites BaseColor, so repeated fades
    /// start from the same colour and do not add up.
    /// </summary>
    private readonly Color4f m_base_color;
    private VcgRenderTexture? m_rt; // the sample, as sharp as the play will be
    private VcgTexture? m_texture;
    private bool m_request_draw_rt;
    private GmHud? m_hud;
    private bool m_is_torn_down;
    /// <summary>
    /// Counts down in UpdateOpen. The rate stays at 1 for the first half and falls in the second:
    /// with a maximum of 60, a timer of 45 gives 1, and 15 gives 15 / 30 = 0.5.
    /// </summary>
    private float m_fade_timer;
    private float m_fade_timer_max = kFadeTime;

    /// <summary>1 while a change should be seen, falling to 0.</summary>
    private float HighlightRate => m_dragged != null ? 1 : Math.Min(m_fade_timer / (m_fade_timer_max / 2), 1);

    private GmHud Hud => m_hud ?? GmMain.Instance.GetHud();

    public override void Draw()
    {
        // The sample goes to its own target first, so that DrawGameScreen already shows the new
        // sharpness in this frame.
        if (m_request_draw_rt && m_rt != null) RenderSample(m_rt);
        if (!IsWindowOpen) DrawGameScreen();
        if (m_dragged == null)
        {
            base.Draw();
            return;
        }
        m_dragged.DrawWhole(m_unicode_font); // nothing else may hide what it does
        m_unicode_font.DrawAndClear();
    }

    private static GmHudData MakeSampleData()
    {
        const ulong kScore = 123456789012;
        var data = new GmHudData
        {
            m_score = kScore, m_score_multi = 1234.5f, m_high_score = kScore, m_item = 123456, m_stage_score = kScore,
            m_next_extend = kScore + ApDefinition.kExtendScoreEvery[(int)ApDifficulty.kNormal], m_time_sec = 83.455f,
            m_dest_rate = 0.75f, m_ply_rest = 3, m_bomb_stock = 3, m_bomb_carrier_rate = 0.5f,
        };
        Array.Fill(data.m_sp_cool_time_max, 100);
        return data;
    }

    private void SetupPreview()
    {
        if (m_is_pause_menu) return;
        m_app.GetHudSpec(out GmHudSpec spec);
        m_hud = new GmHud(ApStage.kFirst_Chapter01, spec, MakeSampleData());
        m_hud.Update(0);
        GeCoroutine.RunOnMainThread(MakeSample);
    }

    private void MakeSample()
    {
        // TearDown can run while this still waits in the queue; textures made after it would stay
        // undisposed.
        if (m_is_torn_down) return; // closed before it came to this
        m_rt = new VcgRenderTexture(ApScreen.Instance.GetGameWorldRenderTextureSize(ApResolutionType.kFull));
        m_texture = VcgTexture.TextureFromFile(kSamplePicture);
        ApplyResolution();
    }

    private void TearDownPreview()
    {
        m_is_torn_down = true;
        m_hud?.TearDown();
        // A pause makes no sample, and its picture belongs to GmMain, so nothing is disposed here.
        if (m_is_pause_menu) return;
        if (VcgSceneMng.IsDestroying) DisposeSample();
        else GeCoroutine.RunOnMainThread(DisposeSample);
    }

    private void DisposeSample()
    {
        m_rt?.Dispose();
        m_texture?.Dispose();
    }

    private void ApplyResolution()
    {
        // A resolution chosen before MakeSample has run is not lost: MakeSample calls this again
        // once the target exists.
        if (m_rt == null) return;
        m_rt.ResolutionFactor = ApScreen.kResolutionRate[(int)ApScreen.Instance.ResolutionType];
        m_request_draw_rt = true;
    }

    private void ApplyToHud()
    {
        m_app.GetHudSpec(out GmHudSpec spec);
        Hud.SetHudSpec(spec);
        // Only the sample HUD is updated here; in a pause m_hud is null and the HUD of the play
        // just takes the new spec.
        m_hud?.Update(0);
    }

    private void Highlight(float frames) => m_fade_timer = m_fade_timer_max = frames;

    /// <summary>For a window in front, which takes over the colour of this one.</summary>
    private void BeginPreview()
    {
        SetBaseColor(0);
        Highlight(kFadeTime);
    }

    private void SetBaseColor(float rate) => BaseColor = new Color4f(m_base_color, kWindowAlpha * (1 - rate));

    private void RenderSample(VcgRenderTexture target)
    {
        target.SetRenderTarget(isClear: true, Color4f.Black);
        if (m_texture != null)
        {
            VcgDraw.Program = VcgShaderProgram.kTexture0;
            VcgDraw.Blend = VcgBlendMode.kNone;
            VcgDraw.Texture = m_texture.Index;
            VcgDraw.ForceAppend = false;
            VcgVertexUtil.CalcRectVertices(SysScreen.kGameWorldCenter, SysScreen.kGameWorldSize, VclVec2fWork.Array4);
            VcgDrawUtil.DrawRectVertex2dRectTex1(VclVec2fWork.Array4, 0, uint.MaxValue, Vec2f.Zero, Vec2f.One);
        }
        m_app.RestoreRenderTarget();
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
        // Cleared so that the sample is drawn once per change of resolution and not in every
        // frame.
        m_request_draw_rt = false;
    }

    private void DrawGameScreen()
    {
        float rate = HighlightRate;
        bool isPlain = m_rect_window != null || m_xyz_window != null; // which show places, not brightness
        Rect4f screen = SysScreen.ScreenToFullScreenAppViewRect(ApScreen.Instance.GetGameWorldViewport());
        // Turns the upper edge into a centre measured from the bottom: in a view 100 high, y = 10
        // and h = 40 give 100 - 10 - 20 = 70.
        var center = new Vector2(screen.x + screen.w / 2, SysScreen.kAppViewSize.Y - screen.y - screen.h / 2);
        var size = new Vector2(screen.w, screen.h);
        SetBaseColor(rate);

        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        // This mask lies under the play and darkens what is around it; the one after the HUD
        // darkens the play too. Their alphas add up to kMaskAlpha: a rate of 0.25 gives 0.1 below
        // and 0.3 above, so the light moves over without a jump.
        if (rate > 0 && !isPlain) DrawMask(rate * kMaskAlpha);
        DrawPlay(center, size);
        VcgDraw.PushProjectionMatrix();
        Hud.Draw(isShowPauseButton: true);
        VcgDraw.PopProjectionMatrix();
        if (rate > 0) DrawFrame(center, size, new Color4f(kFrameColor, rate));
        if (rate < 1 && !isPlain) DrawMask((1 - rate) * kMaskAlpha);
        MnCommon.DrawVirtualButtons(); // which ends with the viewport of the menus
    }

    private void DrawPlay(Vector2 center, Vector2 size)
    {
        // Until MakeSample has run there is no picture, and the HUD and masks are drawn without
        // it.
        if ((m_is_pause_menu ? GmMain.Instance.GetWorldRenderTexture() : m_rt) is not { } picture) return;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNone;
        VcgDraw.ForceAppend = false;
        picture.DrawAs(center, size, Color4f.White);
    }

    private static void DrawFrame(Vector2 center, Vector2 size, Color4f color)
    {
        VcgPrimitive.SetState();
        VcgVertexUtil.CalcRectVertices(center, size, VclVec2fWork.Array4);
        GeGraphicsUtil.DrawRectLineWithCrossAs(VclVec2fWork.Array4, color);
    }

    private static void DrawMask(float alpha) => VcgPrimitive.DrawRectangle2d(
        SysScreen.kAppViewCenter, SysScreen.kAppViewSize + new Vector2(2), 0, new Color4f(0f, alpha));
}
