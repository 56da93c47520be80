using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Game;
using Quorvane.Host;
using Quorvane.Ui;

namespace Quorvane.Menu;

// What the play completed and opened, told one after another.
public sealed partial class MnChapterResult
{
    private const int kNone = -1;
    private const int kTutorialNotices = 3;
    private const ApStage kTutorial2 = ApStage.kTutorial_1 + 1;

    private bool m_is_mission_completed;
    private int m_tutorial_notice;
    private bool m_notice_unlock_last_stage;
    private int m_notice_cleared_chapter = kNone;
    private int m_unlock_chapter = kNone;
    private bool m_unlock_lvup_item;
    private bool m_notice_cleared_chapter_mode;
    private int m_notice_tips_index = kNone;
    private bool m_is_unlocked_tutorial2;

    /// <summary>The points opened the last stage with this play.</summary>
    private bool m_is_mission_point_passed;

    /// <summary>The way leads to the credits.</summary>
    private bool m_is_cleared_last_chapter;

    private SysUIDialog? m_dialog;

    /// <summary>What the open notice pays when it closes.</summary>
    private int m_notice_ap;

    /// <summary>Without effects the dialog sounds like any other.</summary>
    private readonly record struct _Notice(string Title, string Text)
    {
        public int Ap { get; init; }
        public CmnSeType? Se { get; init; }
        public CmnSeType? RaisedSe { get; init; }
        public bool IsProposal { get; init; }
    }

    private void CompareProgress(in MnStageProgress before, in MnStageProgress after)
    {
        m_is_mission_completed = !before.IsMissionCompleted && after.IsMissionCompleted;
        m_is_mission_point_passed = m_is_disp_mission_pt && !before.IsMissionPointPassed && after.IsMissionPointPassed;
        if (m_is_tutorial) return;

        m_notice_unlock_last_stage = m_is_mission_point_passed;
        m_is_unlocked_tutorial2 = !before.IsTutorial2Unlocked && after.IsTutorial2Unlocked;
        if (ApMain.Instance.GetPlayCount(m_stage) == 1) m_notice_tips_index = ApMain.Instance.GetTipsIndex(m_stage);
        CompareChapters(before, after);
    }

    private void CompareChapters(in MnStageProgress before, in MnStageProgress after)
    {
        const int kLastChapterWithItems = 3;
        bool isChapterMode = m_game_mode == ApGameMode.kChapter;
        if (isChapterMode)
            m_unlock_lvup_item = CmnLvUp.Instance.UpdateItemLock(after.PlayableChapter, ApMain.Instance.GetLvUpExUnlockFlag());
        if (before.PlayableChapter < after.PlayableChapter)
        {
            m_unlock_chapter = after.PlayableChapter;
            m_unlock_lvup_item |= isChapterMode && m_unlock_chapter <= kLastChapterWithItems;
        }
        if (!before.IsChapterCleared && after.IsChapterCleared) NoteClearedChapter(ApDefinition.GetChapterFromStage(m_stage));

        bool isEndOfTrueChapters = m_result.m_is_clear && m_stage == ApDefinition.GetLastStage(ApGameMode.kTrueChapter);
        m_is_cleared_last_chapter |=
            isEndOfTrueChapters && !ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kShowedTrueChapterCredit);
    }

    private void NoteClearedChapter(int chapter)
    {
        if (GetLevelNumber(chapter) is { } level) HostAnalytics.SendEvent("LevelComplete", "level", $"{level}");
        if (chapter == ApDefinition.GetChapterNum(m_game_mode) - 1)
        {
            m_is_cleared_last_chapter = m_game_mode == ApGameMode.kChapter;
            m_notice_cleared_chapter_mode = !m_is_cleared_last_chapter;
        }
        if (m_game_mode != ApGameMode.kTrueChapter) m_notice_cleared_chapter = chapter;
    }

    private int? GetLevelNumber(int chapter) => m_game_mode switch
    {
        ApGameMode.kPreChapter => chapter + 1,
        ApGameMode.kChapter => chapter + 1 + 10,
        ApGameMode.kTrueChapter => chapter + 1 + 100,
        _ => null,
    };

    /// <summary>Opens the next notice, or returns false when all were told.</summary>
    private bool CreateNoticeDialog()
    {
        if (TakeNotice() is not { } notice) return false;
        m_notice_ap = notice.Ap;
        m_dialog = MakeNoticeDialog(notice);
        m_dialog.Open(is_se: notice is { Se: null, RaisedSe: null });
        if (notice.Se is { } se) CmnSound.PlaySe(se);
        if (notice.RaisedSe is { } raised) CmnSound.PlayTransposeSe(raised, 1);
        m_update_task.SetMethod(UpdateTaskWait);
        return true;
    }

    private _Notice? TakeNotice()
    {
        if (Take(ref m_is_mission_completed, false))
        {
            int ap = CalcMissionCompletedAp();
            return new _Notice(GetText("Result_MissionCompleted_Title"), GetText("Result_MissionCompleted%0", ap))
                { Ap = ap, Se = CmnSeType.kBombAppear };
        }
        if (m_tutorial_notice != kNone) return TakeTutorialNotice();
        if (Take(ref m_notice_unlock_last_stage, false))
        {
            ApStage last = ApDefinition.GetLastStageInChapter(ApDefinition.GetChapterFromStage(m_stage), m_game_mode);
            return new _Notice("", GetText("Result_UnlockLastStage%0", ApDefinition.GetStageName(last)))
                { RaisedSe = CmnSeType.kBombAppear };
        }
        if (TakeIndex(ref m_notice_cleared_chapter) is { } cleared)
        {
            int ap = GetChapterClearedBonusAp(cleared);
            return new _Notice(
                GetText("Result_ClearedChapter_Title%0", GetChapterName(cleared)), GetText("Result_ClearedChapter%0", ap))
                { Ap = ap, Se = CmnSeType.kBombCarrierAppear };
        }
        if (TakeIndex(ref m_unlock_chapter) is { } chapter)
        {
            return new _Notice("", GetText("Result_UnlockChapter%0", GetChapterName(chapter)))
                { Se = CmnSeType.kSysUnlock, RaisedSe = CmnSeType.kBombAppear };
        }
        if (Take(ref m_unlock_lvup_item, false)) return new _Notice("", GetText("Result_UnlockLvUp"));
        if (Take(ref m_notice_cleared_chapter_mode, false))
        {
            string key = m_game_mode == ApGameMode.kPreChapter ? "Result_ClearedPreChapterMode" : "Result_ClearedTrueChapterMode";
            return new _Notice(GetText(key + "_Title"), GetText(key + "_Text"))
                { Se = CmnSeType.kSysUnlock, RaisedSe = CmnSeType.kBombCarrierAppear };
        }
        if (TakeIndex(ref m_notice_tips_index) is { } tip) return new _Notice(MnCommon.GetTipsTitle(tip), MnCommon.GetTipsText(tip));
        if (Take(ref m_is_unlocked_tutorial2, false)) return new _Notice("", GetText("Result_Tutorial2_Text")) { IsProposal = true };
        return null;
    }

    private _Notice TakeTutorialNotice()
    {
        int index = Take(ref m_tutorial_notice, m_tutorial_notice + 1);
        if (m_tutorial_notice == kTutorialNotices) m_tutorial_notice = kNone;
        return new _Notice(
            CmnLocalization.GetStringTutorial($"Result_Title{index}"), CmnLocalization.GetStringTutorial($"Result_Text{index}"));
    }

    private static T Take<T>(ref T field, T next)
    {
        T value = field;
        field = next;
        return value;
    }

    private static int? TakeIndex(ref int field) => Take(ref field, kNone) is not kNone and int index ? index : null;

    private static string GetText(string key, object? value = null) =>
        CmnLocalization.GetStringMenu(key).Replace("{0}", $"{value}");

    /// <summary>The true chapters are 1' to 5', the pre-chapters '1 to '3.</summary>
    private string GetChapterName(int chapter) => m_game_mode switch
    {
        ApGameMode.kTrueChapter => $"{chapter + 1}'",
        ApGameMode.kPreChapter => $"'{chapter + 1}",
        _ => $"{chapter + 1}",
    };

    private SysUIDialog MakeNoticeDialog(in _Notice notice)
    {
        const float kOneLineLower = 5;
        SysUIDialog dialog = MakeDialog(notice.Title, notice.Text);
        dialog.BaseColor = CmnAppearance.kWindow3BaseColor;
        dialog.FrameColor0 = CmnAppearance.kWindow3FrameColor0;
        dialog.FrameColor1 = CmnAppearance.kWindow3FrameColor1;
        dialog.TitleFontColor = CmnAppearance.kMaxLvColor;
        dialog.TitleFontColorShadow = CmnAppearance.kMaxLvColorShadow;
        if (notice.Title.Length == 0 && notice.Text.GetLineCount() == 1) dialog.TextOffsetY = kOneLineLower;
        if (!notice.IsProposal) return dialog;

        MnCommon.AddYes(dialog, PushTutorialPlayButtonEvent).SetLabel(CmnLocalization.GetStringMenu("Cmn_Yes"));
        dialog.GetButton(0).SetLabel(CmnLocalization.GetStringMenu("Cmn_No"));
        return dialog;
    }

    private SysUIDialog MakeDialog(string title, string text)
    {
        SysUIDialog dialog = MnCommon.MakeDialog(m_unicode_font, title, text);
        dialog.IsDrawBackground = true;
        return dialog;
    }
}
