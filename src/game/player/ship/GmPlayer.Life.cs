/*
 * Reacts to the stages of the ship's life and passes orders from the play on to m_gm_behavior.
 * OnDead sends the options away and sets VanishOnAppear; OnAppear puts the options back, and
 * OnNormal clears the flag once the ship is in play again. Replays come in here too, one frame at
 * a time, with input and control types in the same flags.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// The steps from one life to the next, and how the play sends the ship away and back.
public sealed partial class GmPlayer
{
    /// <summary>Leaves the play-field; the camera may follow.</summary>
    public void GoToDisappear(bool withCamera)
    {
        // Specials end before the behavior takes the ship away, here and in GoToDefaultPos.
        CancelSpAll();
        m_gm_behavior.GoToDisappear(withCamera);
    }

    public void GoToDefaultPos()
    {
        CancelSpAll();
        m_gm_behavior.GoToDefaultPos();
    }

    public void ResetInput() => m_gm_behavior.ResetInput();

    public void SetReplay(bool isReplay) => Input.SetReplay(isReplay);

    /// <summary>One frame of a replay, with the kinds of control that were in force.</summary>
    public void SetReplayFrame(uint flag, int moveX, int moveY)
    {
        Input.SetReplayFrame(moveX, moveY, flag);
        var bits = (RPL_FRAME_FLAG)flag;
        // With the bit missing, the frame counts as played with the second tap.
        m_gm_behavior.BombControlType = (bits & RPL_FRAME_FLAG.kBombControlType_Button) != 0
            ? ApBombControlType.kButton
            : ApBombControlType.kSecondTap;
        m_gm_behavior.SPControlType = GetSpControlType(bits);
    }

    public Vector2 GetMove() => Input.GetMove();

    public override void OnAppear()
    {
        base.OnAppear();
        // The type or the number of options may differ from when they were last placed, so the
        // mode is set before the positions.
        ChangeOptionMode();
        ResetOptionPos();
    }

    public override void OnNormal()
    {
        base.OnNormal();
        VanishOnAppear = false;
    }

    public override void OnDead()
    {
        base.OnDead();
        bool isLesson = GmMain.Instance.GetSpec().GameMode == ApGameMode.kTutorial;
        // Refilled before NotifyPlyDead below, so that whoever hears of it finds lives left.
        if (isLesson && m_rest < 1) ResetRest(m_spec.m_rest_default); // nobody fails there
        // Otherwise the charge would stay on until the next UpdateNoControl.
        IsCharge = false;
        SetupPolySpriteSpread(StgPolySpriteSpreadType.kOut);
        CmnSound.PlaySe(CmnSeType.kPlyDestroyed);
        foreach (GmPlyOption option in m_options) option.Behavior!.ChangeState(StgObjBehaviorStateType.kDisappear);
        foreach (GmPlySpecial special in m_specials) special.OnDead();
        GmMain.Instance.NotifyPlyDead();
        VanishOnAppear = true;
    }

    /// <summary>The play goes on with the ship type that was lost.</summary>
    public override void OnContinue()
    {
        int previous = m_initial_ply_type_index;
        // The index is lent to the base call and put back after it, so the player's first choice
        // survives. It is a place in m_switch_order, not a type number: the third type in that
        // order gives 2.
        m_initial_ply_type_index = Array.IndexOf(PlyParam.m_switch_order, PlyType);
        base.OnContinue();
        m_initial_ply_type_index = previous;
        CmnSound.StopSe(CmnSeType.kPlyDestroyed);
        ResetCoolTimeAll();
    }

    public override void StartInvincibleInDemo()
    {
        base.StartInvincibleInDemo();
        // Cleared after the base call, so that whatever it sets doesn't last.
        m_invincible_in_demo_vfx = false;
    }

    protected override void OnExtend(int count, int added)
    {
        // Only the sound depends on the setting; the bomb carrier comes either way.
        if (IsPlayExtendSE) CmnSound.PlaySe(CmnSeType.kSysExtend);
        GmBombCarrier.CreateBombCarrier(count);
    }

    private static ApSpControlType GetSpControlType(RPL_FRAME_FLAG bits)
    {
        // The button bit wins if both are set, and with neither the second hold applies.
        if ((bits & RPL_FRAME_FLAG.kSPControlType_Button) != 0) return ApSpControlType.kButton;
        return (bits & RPL_FRAME_FLAG.kSPControlType_BombButton) != 0
            ? ApSpControlType.kBombButton
            : ApSpControlType.kSecondHold;
    }
}
