/*
 * Shows a complete GmHud over a plain field, so that one GmHudSpec can be judged with long numbers
 * and enabled buttons. Setup changes the language and world scale held by the shared ApMain and
 * ApScreen, fills the cooldown arrays and then builds the HUD from m_data. Draw advances and draws
 * that HUD once per call. TearDown must follow Setup, because later users of those shared objects
 * would otherwise inherit this page's settings.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>The HUD in one of the arrangements that the settings allow, with long values and every button.</summary>
public sealed class HudPage(string title, GmHudSpec spec, float gameScale = 100, bool isJapanese = false, ApStage stage = ApStage.kFirst_Chapter01)
    : GalleryPage
{
    private static readonly Color4f s_field = new(0.12f, 0.1f, 0.3f);

    private readonly GmHudData m_data = new()
    {
        m_score = 123_456_789_012, m_score_multi = 1234.5f, m_high_score = 123_456_789_012, m_item = 12_345, m_stage_score = 88_888_888,
        m_next_extend = 123_476_789_012, m_time_sec = 754.32f, m_dest_rate = 0.875f, m_ply_rest = 4, m_bomb_stock = 3,
        m_bomb_carrier_rate = 0.6f,
    };

    private ApLanguageType m_language;
    private GmHud m_hud = null!;

    /// <summary>Everything where it stands at first.</summary>
    public static GmHudSpec Usual => new()
    {
        m_pause_scale = 100, m_switch_scale = 100, m_bomb_scale = 100, m_sp0_scale = 100, m_sp1_scale = 100,
    };

    public override string Title => "";

    public override void Setup()
    {
        // Read before SetLanguage overwrites it, since TearDown needs the earlier value.
        m_language = ApMain.Instance.LanguageType;
        SetLanguage(isJapanese ? ApLanguageType.kJapanese : ApLanguageType.kEnglish);
        ApScreen.Instance.GameWorldScale = new Vector2(gameScale);
        ApScreen.Instance.ApplyGameWorld();
        // Slot i gets 25 * i out of 100, so slot 2 stands at 50. Only slot 3 is marked as
        // weakened.
        for (int i = 0; i < m_data.m_sp_cool_time.Length; i++)
        {
            m_data.m_sp_cool_time[i] = 25 * i;
            m_data.m_sp_cool_time_max[i] = 100;
            m_data.m_sp_is_weakened[i] = i == 3;
        }
        m_hud = new GmHud(stage, spec, m_data);
        m_hud.SwitchButtonEnable(true);
        m_hud.BombButtonEnable(true);
        m_hud.SPButtonEnable(true, true);
    }

    public override void TearDown()
    {
        m_hud.TearDown();
        SetLanguage(m_language);
        // Unlike the language, the earlier scale is not remembered: 100 is written whatever stood
        // there before Setup.
        ApScreen.Instance.GameWorldScale = new Vector2(100);
        ApScreen.Instance.ApplyGameWorld();
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        // The field fills just the game world's viewport, which makes gameScale visible. The HUD
        // then gets the whole screen, and the title the app view.
        VcgDraw.SetViewport(ApScreen.Instance.GetGameWorldViewport());
        VcgPrimitive.DrawRectangle2d(SysScreen.kAppViewCenter, SysScreen.kAppViewSize, 0, s_field);
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        m_hud.Update(1);
        m_hud.Draw(isShowPauseButton: true);
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
        labels.AddCentered(160, 250, title);
    }

    private static void SetLanguage(ApLanguageType language)
    {
        ApMain.Instance.SetLanguageAndSystemLanguage(language);
        CmnLocalization.SetupSystem();
    }
}
