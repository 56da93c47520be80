/*
 * Owns the parts of the HUD, feeds them the current values and passes the play's events on to
 * them. The constructor takes a missing GmMain.Instance as a preview: it then makes up a spec and
 * leaves m_play null, and code that needs a running play is skipped. Update first advances the
 * animated parts, then copies values from the shared GmHudData into the texts, and ends with the
 * special bars, which depend on the labels. TearDown releases the parts that hold something.
 */
using Quorvane.App;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// What stands over and around the play-field: score, lives, gauges, missions, banners and buttons. The play updates it once
/// a game step. The settings make one without a play, to show how it will look.
/// </summary>
public sealed partial class GmHud
{
    /// <summary>
    /// Used when the caller of BeginStageStart gives zero or a negative time.
    /// </summary>
    private const float kStayTimeDefault = 120;

    private readonly GmHudData m_hud_data;
    private readonly ApGameMode m_game_mode;
    private readonly GmHudLayout m_layout = new();
    private readonly GmHudText m_text = new();
    private readonly GmHudNumber m_score = new();
    private readonly GmHudScoreMulti m_score_multi = new();
    private readonly GmHudEnemyLife m_enemy_life = new();
    /// <summary>
    /// A measure is given the function that turns its number into text, so Update only has to set
    /// the number.
    /// </summary>
    private readonly GmHudMeasure m_time = new(CmnAppearance.GetElapsedGameTimeStringWithMinutes);
    private readonly GmHudShade m_clock_shade = new();
    private readonly GmHudMeasure m_destruction_rate = new(CmnAppearance.GetDestructionRateString);
    private readonly GmHudMeasure m_fast_forward = new(GetSpeedString);
    private readonly GmHudInfo m_info;
    private readonly GmHudMissions? m_missions;
    private readonly GmHudSpBars m_sp_bars;
    private readonly GmHudSpLabels m_sp_labels;
    /// <summary>
    /// Null in a preview; check it before touching GmWorld or GmEndlessMode too, as Update does.
    /// </summary>
    private readonly PlayParts? m_play;
    /// <summary>
    /// Null until the play is lost.
    /// </summary>
    private GmHudGameOver? m_game_over;
    private bool m_enable_draw_front = true;

    /// <summary>The play hides the HUD.</summary>
    public bool IsNotDraw;

    public GmHud(ApStage stage, GmHudSpec layout, GmHudData data)
    {
        bool isPreview = GmMain.Instance == null;
        // A preview must not ask GmMain for its spec, as there is no instance to ask.
        GmSpec spec = isPreview ? MakePreviewSpec() : GmMain.Instance!.GetSpec();
        m_hud_data = data;
        m_game_mode = ApDefinition.GetGameModeFromStage(stage);
        m_info = new GmHudInfo(stage, spec.m_difficulty);
        m_sp_bars = new GmHudSpBars(spec.m_sp_type);
        m_sp_labels = new GmHudSpLabels(spec.m_sp_type);
        m_missions = MakeMissions(stage, spec, isPreview);
        if (!isPreview) m_play = new PlayParts(m_text);
        // Comes last, so that the parts made above are in place when the layout is applied.
        SetHudSpec(layout);
    }

    public void TearDown()
    {
        m_enemy_life.TearDown();
        m_play?.TearDown();
        m_game_over?.TearDown();
        m_score_multi.TearDown();
        m_sp_bars.TearDown();
    }

    public void Update(float elapsed)
    {
        m_enemy_life.Update(elapsed);
        m_score_multi.Update(elapsed, m_hud_data.m_score_multi);
        m_play?.Update(elapsed);
        m_game_over?.Update(elapsed);
        UpdateVirtualButtons();
        m_score.Set(m_hud_data.m_score);
        m_info.Update(m_hud_data);
        // Only this mode shows a speed, and a preview has no endless mode to ask.
        if (m_game_mode == ApGameMode.kAccel && m_play != null) m_fast_forward.Set(GmEndlessMode.Instance.getGameSpeed());
        m_missions?.Update();
        m_time.Set(m_hud_data.m_time_sec);
        // Turns 0 to 1 into per cent for the text; DrawDestructionRate divides it again for its
        // bar.
        m_destruction_rate.Set(m_hud_data.m_dest_rate * 100);
        // Tests whether there is a mission object, not whether it holds missions, so the shade
        // also works in a stage whose list is still empty.
        if (m_missions != null && m_play != null) m_clock_shade.Update(CalcClockArea());
        // The state is null in a preview, and also when the player has no such behavior.
        m_sp_labels.Update(elapsed, m_play == null ? null : GmWorld.Instance.Player.GetBehavior<StgObjBehavior>()?.State);
        // Takes the labels as an argument, so they are updated first; otherwise the bars would
        // work with those of the step before.
        m_sp_bars.Update(elapsed, m_hud_data, m_sp_labels);
    }

    // Events of the play

    /// <summary>Off while a message of the tutorial holds the play.</summary>
    public void EnableDrawFront(bool isEnabled) => m_enable_draw_front = isEnabled;

    /// <summary>The enemy whose life is shown; none hides it.</summary>
    public void SetTargetObject(StgObject? obj) => m_enemy_life.SetTarget(obj);

    public void NotifyAddScoreMulti() => m_score_multi.NotifyAdd();

    /// <summary>Counts the gain up instead of showing it at once.</summary>
    public void NotifyScoreMultiAnimation(float add, float from) => m_score_multi.NotifyAnimation(add, from);

    /// <summary>
    /// Does nothing in a preview, which has no m_play.
    /// </summary>
    public void BeginStageStart(ApStage stage, float stayTime) =>
        m_play?.StageStart.Begin(stage, stayTime > 0 ? stayTime : kStayTimeDefault);

    public void BeginWarning(bool isSimple) => m_play?.Warning.Begin(isSimple);

    public void BeginGameOver(bool isNoWait)
    {
        // A second call replaces the first screen, whose title has to be torn down before the
        // reference is lost.
        m_game_over?.TearDown();
        // The music fades out only in challenge mode; in other modes this screen leaves it alone.
        m_game_over = new GmHudGameOver(isNoWait, isFadeMusic: m_game_mode == ApGameMode.kChallenge);
    }

    public void SetDrawSpBar(bool isShow) => m_sp_bars.SetDraw(isShow);

    /// <summary>Modes without missions have none; a stage that was never played shows none yet.</summary>
    private static GmHudMissions? MakeMissions(ApStage stage, GmSpec spec, bool isPreview)
    {
        ApGameMode mode = ApDefinition.GetGameModeFromStage(stage);
        // Null is returned for modes without missions, which also keeps the clock's shade from
        // being updated.
        bool hasMissions = mode is ApGameMode.kTutorial or ApGameMode.kTestFlight || ApDefinition.IsChapterModeSeries(mode);
        if (!hasMissions) return null;
        // Returns before the play count is looked up, so a preview shows missions even for a stage
        // that was never played.
        if (isPreview) return GmHudMissions.MakePreview();
        var missions = new GmHudMissions();
        // A test flight and a first play get an object with an empty list instead of null, so the
        // parts that go with missions still run.
        if (mode != ApGameMode.kTestFlight && ApMain.Instance.GetPlayCount(stage) != 0) missions.AddAll(spec);
        return missions;
    }

    private static GmSpec MakePreviewSpec()
    {
        // The slots below this one keep what SetSpType gives them; the loop fills only those from
        // here on.
        const int kFirstSelectable = 2;
        var spec = new GmSpec { m_difficulty = ApDifficulty.kNormal, m_stage = ApStage.kFirst_Chapter01, m_game_mode = ApGameMode.kChapter };
        ApMain.Instance.SetSpType(spec);
        int slot = kFirstSelectable;
        // Goes through the specials in the order of the enum and skips locked ones. With four
        // slots and three unlocked specials, the first two take slots 2 and 3 and the third is
        // left out. If fewer are unlocked, the remaining slots stay as SetSpType left them.
        for (var special = ApSpSelectableType.kHyper; special <= ApSpSelectableType.kBarrier && slot < spec.m_sp_type.Length; special++)
            if (CmnLvUp.Instance.IsUnlockedSp(special)) spec.m_sp_type[slot++] = ApDefinition.GetSpType(special);
        return spec;
    }

    /// <summary>"1.05"</summary>
    private static VclString GetSpeedString(float speed, VclString text)
    {
        CmnAppearance.GetElapsedGameTimeDecimal(speed, out int whole, out int hundredths);
        text.Set(whole).Append('.');
        // Pads to two digits: 1 and 5 must read "1.05", as "1.5" would be another speed.
        if (hundredths < 10) text.Append('0');
        return text.Append(hundredths);
    }

    /// <summary>What only exists in a play.</summary>
    private sealed class PlayParts(GmHudText text)
    {
        public readonly GmHudStageStart StageStart = new(text);
        public readonly GmHudWarning Warning = new();
        public readonly GmHudFrame Frame = new();
        public readonly GmHudSpLvMeter SpLvMeter = new();

        public void Update(float elapsed)
        {
            StageStart.Update(elapsed);
            Warning.Update(elapsed);
            Frame.Update(elapsed);
            SpLvMeter.Update();
        }

        public void TearDown()
        {
            Warning.TearDown();
            Frame.TearDown();
            SpLvMeter.TearDown();
        }
    }
}
