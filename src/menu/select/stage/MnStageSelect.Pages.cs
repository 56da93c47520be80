/*
 * Fills the window with what is known about the selected stage. DrawPage picks one page by the
 * type of the menu and, in the chapters, by whether the stage is open and new. The pages read the
 * saved records afresh in each frame and leave the rows to m_record and the missions to
 * m_missions, which must already hold the selected stage. Most texts are only queued here and
 * appear when DrawTask flushes the fonts. The font sizes are shared, so each method sets the size
 * it needs before it writes.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// What the window tells about the selected stage.
public sealed partial class MnStageSelect
{
    private const float kTitleY = 81f;
    private const float kTextLine = 16f;
    /// <summary>
    /// The bar is full at this number of points.
    /// </summary>
    private const int kBossPoints = 1000;

    private const float kMissionX = 89f;

    private static readonly ApDifficulty[] kDifficulty =
        [ApDifficulty.kEasy, ApDifficulty.kNormal, ApDifficulty.kHard, ApDifficulty.kVeryHard];

    /// <summary>From right to left.</summary>
    private static readonly (ApStagePlayFlag Flag, string Icon)[] kFeats =
    [
        (ApStagePlayFlag.kNoContinue, "mn_nocontinue_icon.png"), (ApStagePlayFlag.kNoBomb, "mn_nobomb_icon.png"),
        (ApStagePlayFlag.kNoMiss, "mn_nomiss_icon.png"), (ApStagePlayFlag.kPerfect, "mn_perfect_icon.png"),
    ];

    /// <summary>
    /// The last two cases are left for the chapters. A chapter stage that is open but new gets no
    /// page, and only the sign from DrawUnknown shows.
    /// </summary>
    private void DrawPage()
    {
        if (m_menu_type == _StageSelectType.kTutorial) DrawTutorial();
        else if (m_menu_type == _StageSelectType.kChallenge) DrawChallenge();
        else if (m_menu_type == _StageSelectType.kExtra) DrawExtra();
        else if (!Selected.IsOpen) DrawChapterBossLocked();
        else if (!Selected.IsNew) DrawChapter();
    }

    private void DrawChapter()
    {
        const float kFirstRow = 75f;
        const float kRowDistance = 17f;
        // kNum stands in the place of a difficulty here; DrawChallengeBlock asks with a real one.
        SYS_SAVE_DATA_HIGH_SCORE record = ApMain.Instance.GetHighScore(Selected.Stage, ApDifficulty.kNum);
        m_record.DrawScore(kFirstRow, record);
        m_record.DrawScoreMulti(kFirstRow + kRowDistance, record);
        m_record.DrawDestruction(kFirstRow + 2f * kRowDistance, record);
        m_record.DrawTime(kFirstRow + 3f * kRowDistance, record);
        m_record.DrawItems(kFirstRow + 4f * kRowDistance, record, m_counter);
        // The sixth row, at 75 + 5 * 17 = 160, just above the missions at 175.
        m_record.DrawIcons(kFirstRow + 5f * kRowDistance, record);
        m_missions.Draw(new Vector2(kMissionX, 175f));
    }

    /// <summary>The mission points of the other stages open the last one.</summary>
    private void DrawChapterBossLocked()
    {
        var barPos = new Vector2(kInfoWinCenter.X, 149f);
        var barSize = new Vector2(210f, 2.5f);
        int points = ApMain.Instance.GetMissionPointInChapter(m_chapter, m_game_mode);
        // The cast keeps the division from dropping the fraction, and the minimum keeps the bar
        // inside its frame when there are more points than needed.
        float filled = barSize.X * MathF.Min(points / (float)kBossPoints, 1f);
        // Rectangles are placed by their centre, so the filled part is centred half its width from
        // the left end. With 250 points it is 52.5 wide, starts at 87 and has its centre at
        // 113.25.
        float left = barPos.X - barSize.X / 2f;
        VcgPrimitive.DrawRectangle2d(barPos, barSize, 0, new Color4f(1f, 0.69f));
        VcgPrimitive.DrawRectangle2d(
            new Vector2(left + filled / 2f, barPos.Y), barSize with { X = filled }, 0, CmnAppearance.kTerm2Color);

        m_str_work.Set(points).Append(" /").Append(kBossPoints).Append(" P");
        m_font_narrow.Size = kValueSize;
        CmnAppearance.DrawStringRight(
            m_font_narrow, new Vector2(290f, 159f), m_str_work, CmnAppearance.kFontColor, CmnAppearance.kFontColorShadow);
        // The text holds {0} where the name of the chapter goes.
        string text = CmnLocalization.GetStringMenu("StageSelect_LockedChapterBoss%0")
            .Replace("{0}", ApDefinition.GetChapterName(m_chapter, m_game_mode));
        m_unicode_font.SetHeight(kTextLine, 0);
        // The multi-line calls take no colour, so it is set on the font.
        m_unicode_font.Color = CmnAppearance.kFontColor;
        m_unicode_font.CatCenterMultiLines(new Vector2(kInfoWinCenter.X, 105f), text, kTextLine);
    }

    /// <summary>Only the second one is ever closed: what the others teach is there from the start.</summary>
    private void DrawTutorial()
    {
        // m_selected counts from 0 and the keys from 1. A closed tutorial still shows its own
        // title, but neither its text nor its missions.
        string text = Selected.IsOpen ? $"TutorialSelect_Info{m_selected + 1}_Text" : "TutorialSelect_Locked";
        DrawPageTitle(CmnLocalization.GetStringMenu($"TutorialSelect_Info{m_selected + 1}_Title"));
        // DrawPageTitle has left the font at the height of the title.
        m_unicode_font.SetHeight(kTextLine, 0);
        m_unicode_font.Color = CmnAppearance.kFontColor;
        m_unicode_font.CatMultiLines(new Vector2(97f, 111f), CmnLocalization.GetStringMenu(text), kTextLine);
        if (Selected.IsOpen) m_missions.Draw(new Vector2(kMissionX, 314f));
    }

    private void DrawPageTitle(string text)
    {
        m_unicode_font.SetHeight(CmnAppearance.kFontUnicodeTitleHeight, 0);
        CmnAppearance.DrawString(
            m_unicode_font, new Vector2(kInfoWinCenter.X, kTitleY), text, CmnAppearance.kTermColor, CmnAppearance.kTermColorShadow);
    }

    private void DrawExtra()
    {
        const float kFirstRow = 114f;
        const float kRowDistance = 18f;
        ApStage stage = Selected.Stage;
        bool isAccel = ApDefinition.GetGameModeFromStage(stage) == ApGameMode.kAccel;
        DrawPageTitle(CmnLocalization.GetStringMenu(isAccel ? "ExtraSelect_TitleAccel%0" : "ExtraSelect_TitleEndless%0")
            .Replace("{0}", ApDefinition.GetStageName(stage)));
        SYS_SAVE_DATA_HIGH_SCORE record = ApMain.Instance.GetHighScore(stage, ApDifficulty.kNum);
        m_record.DrawScore(kFirstRow, record);
        m_record.DrawScoreMulti(kFirstRow + kRowDistance, record);
        m_record.DrawTime(kFirstRow + 2f * kRowDistance, record);
        m_record.DrawItems(kFirstRow + 3f * kRowDistance, record, m_counter);
        // A new stage has no score to rank, so a dash stands in.
        string rank = Selected.IsNew
            ? "-"
            : ApDefinition.GetClearRankName(ApDefinition.GetExtraClearRank(record.m_score, stage));
        m_record.DrawRow(kFirstRow + 4f * kRowDistance, "Cmn_Rank", rank, CmnAppearance.kFontColor);
        m_record.DrawIcons(206f, record);

        // The two kinds of extra stages alternate in the index, and only the third rule differs
        // between them.
        bool isFromChapters = ApDefinition.GetExtraStageIndexFromStage(stage) % 2 == 0;
        DrawRule(0, "ExtraSelect_Regulation_OneLife");
        DrawRule(1, "ExtraSelect_Regulation_OneContinue");
        DrawRule(2, isFromChapters ? "ExtraSelect_Regulation_Endless1_3" : "ExtraSelect_Regulation_NoBombCarrier");
    }

    private void DrawRule(int line, string key)
    {
        m_unicode_font.SetHeight(kTextLine, 0);
        CmnAppearance.DrawStringLeft(
            m_unicode_font, new Vector2(97f, 273f + 20f * line), CmnLocalization.GetStringMenu(key), CmnAppearance.kFontColor,
            CmnAppearance.kFontColorShadow);
    }

    // Challenges keep a record for each difficulty.

    private void DrawChallenge()
    {
        // The blocks start at 57, 162, 267 and 372. The last row of the last one is at 462, still
        // above the lower edge of the window at 483.
        const float kFirstBlock = 57f;
        const float kBlockDistance = 105f;
        for (int i = 0; i < kDifficulty.Length; i++) DrawChallengeBlock(kFirstBlock + i * kBlockDistance, kDifficulty[i]);
    }

    private void DrawChallengeBlock(float top, ApDifficulty difficulty)
    {
        ApStage stage = Selected.Stage;
        SYS_SAVE_DATA_HIGH_SCORE record = ApMain.Instance.GetHighScore(stage, difficulty);
        m_font.Size = kCaptionSize;
        CmnAppearance.DrawStringLeft(
            m_font, new Vector2(87f, top + 12f), ApMain.GetDifficultyStr(difficulty), CmnAppearance.kTermColor,
            CmnAppearance.kTermColorShadow);

        m_record.DrawScore(top + 30f, record);
        // Only this stage tells how far the run came. For the others the row stays empty and the
        // rows below don't move up.
        if (stage == ApStage.kAllChallenge) DrawReachedStage(top + 45f, record, difficulty);
        m_record.DrawScoreMulti(top + 60f, record);
        m_record.DrawItems(top + 75f, record, m_counter);
        // Also computed without a valid record, because the rank picks the colour of the row even
        // when a dash is shown.
        int rank = ApDefinition.GetStageClearRank(record.m_score, stage, difficulty);
        m_record.DrawRow(
            top + 90f, "Cmn_Rank", record.IsValid() ? ApDefinition.GetClearRankName(rank) : "-", CmnAppearance.kRankColor[rank]);
        // DrawIcons runs first and returns the next free place, where the feats go on to the left.
        // After four icons that is 196.75 + 2 = 198.75.
        DrawFeats(new Vector2(m_record.DrawIcons(top + 17f, record) + 2f, top + 15f), stage, difficulty);
    }

    /// <summary>A run that used a continue keeps no record.</summary>
    private void DrawReachedStage(float y, in SYS_SAVE_DATA_HIGH_SCORE record, ApDifficulty difficulty)
    {
        bool isPlayed = ApMain.Instance.GetPlayCount(ApStage.kAllChallenge, difficulty) > 0;
        // Plays are counted apart from the record, so a play without a valid record means that a
        // continue was used.
        bool isContinued = isPlayed && !record.IsValid();
        // A continued run has no record to tell that it was cleared, so the clear count decides.
        // It then reads "CONTINUED" in the emphasis colour.
        bool isCleared = record.m_stage == SYS_SAVE_DATA_HIGH_SCORE.kCleared ||
            isContinued && ApMain.Instance.GetClearCount(ApStage.kAllChallenge, difficulty) > 0;
        // kCleared is a mark and not a stage, so a cleared run takes the name of kAllChallenge
        // instead of casting m_stage.
        string reached = !isPlayed ? "-"
            : isContinued ? "CONTINUED"
            : ApDefinition.GetStageName(isCleared ? ApStage.kAllChallenge : (ApStage)record.m_stage);
        m_record.DrawRow(y, "Cmn_Stage", reached, isCleared ? CmnAppearance.kFontEmphasisColor : CmnAppearance.kFontColor);
    }

    private static void DrawFeats(Vector2 pos, ApStage stage, ApDifficulty difficulty)
    {
        const float kScale = 0.22f;
        const float kDistance = 15f;
        ApStagePlayFlag done = ApMain.Instance.GetStagePlayFlag(stage, difficulty);
        foreach ((ApStagePlayFlag flag, string icon) in kFeats)
        {
            // A feat that wasn't done leaves no gap. One whose icon is missing does, because the
            // step to the left doesn't depend on the image.
            if ((done & flag) == 0) continue;
            CmnAppearance.GetImage(icon)?.Draw(pos, kScale, 0, CmnAppearance.kTermColor);
            pos.X -= kDistance;
        }
    }
}
