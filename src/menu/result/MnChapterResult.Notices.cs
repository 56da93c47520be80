/*
 * Turns the gains of a play into a queue of notices and opens them one at a time. CollectNotices
 * has to run before the first OpenNotice; it compares the state before and after the play, and the
 * order of its calls is the order the player reads. It also decides whether the credits follow and
 * reports a cleared chapter to analytics, so a second run would queue and report everything again.
 * OpenNotice keeps the current notice and its dialog in fields, which the update phases poll until
 * the dialog closes.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Host;
using Quorvane.Ui;

namespace Quorvane.Menu;

// What the play completed and opened, told one after another.
public sealed partial class MnChapterResult
{
    private const int kTutorialNotices = 3;
    private const ApStage kTutorial2 = ApStage.kTutorial_1 + 1;

    private readonly Queue<MnNotice> m_notices = [];

    /// <summary>The one in the open window.</summary>
    private MnNotice? m_notice;

    /// <summary>The way leads to the credits.</summary>
    private bool m_is_cleared_last_chapter;

    /// <summary>
    /// Shared by the notices and the rating question, so only one of them can be open. UpdateDialog
    /// lets go of it after closing, and null means that no such dialog is open.
    /// </summary>
    private SysUIDialog? m_dialog;

    private void CollectNotices()
    {
        if (Gain.IsMissionCompleted) AddMissionsCompleted();
        // A tutorial stops here: it gets no chapter notices or tips, and m_is_cleared_last_chapter
        // stays as it was.
        if (m_is_tutorial)
        {
            if (m_is_tutorial_1 && m_result.m_is_clear) AddTutorialNotices();
            return;
        }
        if (Gain.IsPointPassed) AddLastStageUnlocked();
        CollectChapterNotices();
        // A tip is told only while the play count of the stage is exactly 1. A negative index
        // means that the stage has none.
        if (ApMain.Instance.GetPlayCount(m_stage) == 1 && ApMain.Instance.GetTipsIndex(m_stage) is >= 0 and int tip)
            m_notices.Enqueue(new MnNotice(MnCommon.GetTipsTitle(tip), MnCommon.GetTipsText(tip)));
        // Told only by the play that changes the state from locked to unlocked.
        if (!Gain.m_before.IsTutorial2Unlocked && Gain.m_after.IsTutorial2Unlocked)
            m_notices.Enqueue(new MnNotice("", GetText("Result_Tutorial2_Text")) { Accept = PushTutorialPlayButtonEvent });
    }

    private void CollectChapterNotices()
    {
        const int kLastChapterWithItems = 3;
        bool isChapterMode = m_game_mode == ApGameMode.kChapter;
        int chapter = ApDefinition.GetChapterFromStage(m_stage);
        // Chapters count from 0, so in a mode of five chapters the last one is 4.
        bool isModeCleared = Gain.IsChapterCleared && chapter == ApDefinition.GetChapterNum(m_game_mode) - 1;
        bool isEndOfTrueChapters = m_result.m_is_clear && m_stage == ApDefinition.GetLastStage(ApGameMode.kTrueChapter);
        // The main chapters need a chapter clear in this play. The true chapters need only a clear
        // of their last stage, and this repeats until the flag for the shown credits is set.
        m_is_cleared_last_chapter = (isModeCleared && isChapterMode)
            || (isEndOfTrueChapters && !ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kShowedTrueChapterCredit));
        if (Gain.IsChapterCleared) AddClearedChapter(chapter);

        bool hasNewItems = Gain.m_has_new_lvup_items;
        int playable = Gain.m_after.PlayableChapter;
        if (Gain.m_before.PlayableChapter < playable)
        {
            m_notices.Enqueue(new MnNotice("", GetText("Result_UnlockChapter%0", GetChapterName(playable)))
                { Se = CmnSeType.kSysUnlock, RaisedSe = CmnSeType.kBombAppear });
            // In the main chapters, reaching chapter index 3 or lower counts as new items too,
            // while going from 3 to 4 does not. Merging both reasons into one flag keeps it to a
            // single notice.
            hasNewItems |= isChapterMode && playable <= kLastChapterWithItems;
        }
        if (hasNewItems) m_notices.Enqueue(new MnNotice("", GetText("Result_UnlockLvUp")));
        if (isModeCleared && !isChapterMode) AddClearedMode();
    }

    private void AddMissionsCompleted()
    {
        // The same amount goes into the text and into the notice; GoOnAfterNotice reads it from
        // there to start the counting once the window has closed.
        int ap = Gain.m_missions_completed_ap;
        m_notices.Enqueue(new MnNotice(GetText("Result_MissionCompleted_Title"), GetText("Result_MissionCompleted%0", ap))
            { Ap = ap, Se = CmnSeType.kBombAppear });
    }

    private void AddTutorialNotices()
    {
        // The number is part of the text keys, so titles and texts 0 to 2 have to exist.
        for (int i = 0; i < kTutorialNotices; i++)
        {
            m_notices.Enqueue(new MnNotice(
                CmnLocalization.GetStringTutorial($"Result_Title{i}"), CmnLocalization.GetStringTutorial($"Result_Text{i}")));
        }
    }

    private void AddLastStageUnlocked()
    {
        ApStage last = ApDefinition.GetLastStageInChapter(ApDefinition.GetChapterFromStage(m_stage), m_game_mode);
        m_notices.Enqueue(new MnNotice("", GetText("Result_UnlockLastStage%0", ApDefinition.GetStageName(last)))
            { RaisedSe = CmnSeType.kBombAppear });
    }

    private void AddClearedChapter(int chapter)
    {
        // Sent before the mode is checked, so a true chapter is reported although it gets no
        // notice of its own.
        if (GetLevelNumber(chapter) is { } level) HostAnalytics.SendEvent("LevelComplete", "level", $"{level}");
        if (m_game_mode == ApGameMode.kTrueChapter) return;
        int ap = Gain.m_chapter_cleared_ap;
        m_notices.Enqueue(new MnNotice(
            GetText("Result_ClearedChapter_Title%0", GetChapterName(chapter)), GetText("Result_ClearedChapter%0", ap))
            { Ap = ap, Se = CmnSeType.kBombCarrierAppear });
    }

    private void AddClearedMode()
    {
        string key = m_game_mode == ApGameMode.kPreChapter ? "Result_ClearedPreChapterMode" : "Result_ClearedTrueChapterMode";
        m_notices.Enqueue(new MnNotice(GetText(key + "_Title"), GetText(key + "_Text"))
            { Se = CmnSeType.kSysUnlock, RaisedSe = CmnSeType.kBombCarrierAppear });
    }

    /// <summary>
    /// The offsets keep the modes apart in one series: the first chapter is 1, 11 or 101. This
    /// holds as long as there are no more than ten pre-chapters. Other modes give null, and nothing
    /// is sent.
    /// </summary>
    private int? GetLevelNumber(int chapter) => m_game_mode switch
    {
        ApGameMode.kPreChapter => chapter + 1,
        ApGameMode.kChapter => chapter + 1 + 10,
        ApGameMode.kTrueChapter => chapter + 1 + 100,
        _ => null,
    };

    /// <summary>
    /// Without a value the placeholder is replaced by nothing.
    /// </summary>
    private static string GetText(string key, object? value = null) =>
        CmnLocalization.GetStringMenu(key).Replace("{0}", $"{value}");

    /// <summary>The true chapters are 1' to 5', the pre-chapters '1 to '3.</summary>
    private string GetChapterName(int chapter) => ApDefinition.GetChapterName(chapter, m_game_mode);

    /// <summary>Opens the next notice, or returns false when all were told.</summary>
    private bool OpenNotice()
    {
        // On an empty queue this also sets m_notice to null.
        if (!m_notices.TryDequeue(out m_notice)) return false;
        m_dialog = m_notice.Open(m_unicode_font);
        // Needed because the caller may be in another phase, such as the counting of AP, which
        // doesn't poll the dialog for its closing.
        m_update_task.SetMethod(UpdateTaskWait);
        return true;
    }
}
