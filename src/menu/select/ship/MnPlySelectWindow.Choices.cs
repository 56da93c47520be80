/*
 * Keeps the player's choices for a run in the m_selected_ fields, which the drawing code reads to
 * mark the chosen buttons. RestoreChoices fills them from ApMain, and the push handlers change
 * them and, with an exception for some modes' difficulty, write them back at once. StartGame
 * finally copies them all into the settings of the run and raises IsStart.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Ui;

namespace Quorvane.Menu;

// What the player chose, and where it is kept.
public sealed partial class MnPlySelectWindow
{
    private MnSlotPair m_selected_ply_type = null!;
    private MnSlotPair m_selected_sp_type = null!;
    private bool m_selected_auto_bomb;
    private ApDifficulty m_selected_difficulty;
    private int m_selected_initial_rank;

    private void RestoreChoices()
    {
        ApMain app = ApMain.Instance;
        m_selected_ply_type = RestorePair((int)app.GetSelectedPlayerType(0), (int)app.GetSelectedPlayerType(1));
        // There is always a ship to begin with, whereas the specials may stay empty.
        if (m_selected_ply_type.IsEmpty) m_selected_ply_type.Choose((int)ApPlayerType.kLaser);
        m_selected_sp_type = RestorePair((int)app.GetSelectedSpType(0), (int)app.GetSelectedSpType(1));
        m_selected_auto_bomb = app.IsAutoBombInSave;
        m_selected_initial_rank = app.InitialRankInSave;
        // Only kChapter reads its own difficulty; all other modes begin with that of the
        // challenges.
        m_selected_difficulty = m_game_mode == ApGameMode.kChapter ? app.ChapterDifficultyInSave : app.ChallengeDifficultyInSave;
    }

    /// <summary>
    /// Equal numbers can't be two different choices, so they are read as none: (2, 2) gives an
    /// empty pair, while (0, 2) is kept in that order.
    /// </summary>
    private static MnSlotPair RestorePair(int first, int second) =>
        first == second ? new MnSlotPair(MnSlotPair.kEmpty, MnSlotPair.kEmpty) : new MnSlotPair(first, second);

    private void PushPlyType(SysUIButton button)
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_selected_ply_type.Choose((int)button.UserData);
        // Both slots are written each time, even if one is still empty, because the order of the
        // pair matters as well as its members.
        ApMain.Instance.SetPlayerType((ApPlayerType)m_selected_ply_type[0], (ApPlayerType)m_selected_ply_type[1]);
        // One choice is not enough; the hint goes on blinking until both slots are filled.
        if (m_selected_ply_type.IsFull) StopHint(ApOthersSaveFlag.kSelectedPlyTypeOnGameSettings);
    }

    private void PushSpType(SysUIButton button)
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_selected_sp_type.Choose((int)button.UserData);
        ApMain.Instance.SetSpType((ApSpSelectableType)m_selected_sp_type[0], (ApSpSelectableType)m_selected_sp_type[1]);
        if (m_selected_sp_type.IsFull) StopHint(ApOthersSaveFlag.kSelectedSpTypeOnGameSettings);
    }

    private void PushAutoBomb(bool isOn)
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_selected_auto_bomb = ApMain.Instance.IsAutoBombInSave = isOn;
        StopHint(ApOthersSaveFlag.kSelectedAutoBombOnGameSettings);
    }

    private void PushDifficulty(SysUIButton button)
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        m_selected_difficulty = (ApDifficulty)button.UserData;
        // kChapter saves its own difficulty and explains it in a notice. The other modes of the
        // chapter series change only the field, so the choice reaches the run through StartGame
        // but is not saved. The remaining modes share the challenge difficulty.
        if (m_game_mode == ApGameMode.kChapter)
        {
            ApMain.Instance.ChapterDifficultyInSave = m_selected_difficulty;
            // The field holds one notice at a time, so the old one is torn down before it is
            // replaced.
            SysUIDialog.SafeTearDown(ref m_info_dialog);
            m_info_dialog = Explain(ApInfoDialogType.kDifficulty);
            button.Update(0f); // or it would go on shining behind the notice
        }
        else if (!ApDefinition.IsChapterModeSeries(m_game_mode))
        {
            ApMain.Instance.ChallengeDifficultyInSave = m_selected_difficulty;
        }
    }

    private void ReleaseRank(SysUISlider slider) =>
        m_selected_initial_rank = ApMain.Instance.InitialRankInSave = (int)slider.Value;

    /// <summary>What the player has found needs no more blinking.</summary>
    private static void StopHint(ApOthersSaveFlag hint) => ApMain.Instance.SetOthersSaveFlag(hint, isOn: true);

    /// <summary>
    /// The values kept in the save and those of the run are separate properties, so auto bomb,
    /// difficulty and rank have to be copied here. IsStart comes last, when everything is in place.
    /// </summary>
    private void StartGame()
    {
        ApMain app = ApMain.Instance;
        app.SetPlayerType((ApPlayerType)m_selected_ply_type[0], (ApPlayerType)m_selected_ply_type[1]);
        app.SetSpType((ApSpSelectableType)m_selected_sp_type[0], (ApSpSelectableType)m_selected_sp_type[1]);
        app.IsUseAutoBomb = m_selected_auto_bomb;
        app.Difficulty = m_selected_difficulty;
        app.InitialRank = m_selected_initial_rank;
        app.ReplayMode = StgReplayMode.kRecording;
        IsStart = true;
    }
}
