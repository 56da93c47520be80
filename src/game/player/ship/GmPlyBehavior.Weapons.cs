/*
 * Decides in each update what the keys fire: a change of ship type, an automatic bomb, a special
 * or a bomb. UpdateByInput runs these in order, and FireBombOrSP looks for a fired special before
 * a bomb and moves the hold on last. The hold is a small state machine in m_sp_hold, whose meter,
 * sounds and particles UpdateSpHolding drives until EndHold clears them. m_wait_hold_key_up joins
 * the steps: after a special, the hold key does nothing more until it is let go.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// The main shot, the change of the ship's type, bombs, and specials by holding and choosing.
public sealed partial class GmPlyBehavior
{
    /// <summary>
    /// Names the key that owns the running hold. One hold runs at a time, as CanHold lets another
    /// in only from kNone.
    /// </summary>
    private enum _HoldType
    {
        kNone = 0,
        kGeneral = 1,
        kSP0 = 2,
        kSP1 = 3,
    }

    private const float kPlyTypeSwitchWait = 10f;
    private const float kHoldToBombCount = 20f; // a shorter hold is a bomb
    /// <summary>
    /// Has to stay above the voice time of 20 in UpdateSpHolding, or the meter would stop before
    /// the voice and the loop are due.
    /// </summary>
    private const float kSpLevelTime_Max = 21f;
    private const float kBombCost = GmPlayer.kPlayerBombGaugeUnit;

    // The first main shot of each ship type; how far it is levelled counts on from there.
    private static readonly GmBlaType[] kBlaType =
    [
        GmBlaType.kPlyLaser00, GmBlaType.kPlyWide00, GmBlaType.kPlyShield00, GmBlaType.kPlyLockOn00,
        GmBlaType.kPlyHoming00, GmBlaType.kPlySearch00,
    ];

    /// <summary>
    /// A negative value means that the place is empty; it has to be checked before UseSpecial,
    /// which takes the value as an index.
    /// </summary>
    private GmPlySpecialType m_sp0;
    private GmPlySpecialType m_sp1;
    private GmPlySpecialType m_sp2;
    private GmPlySpecialType m_sp3;

    private _HoldType m_sp_hold;
    /// <summary>
    /// Counts updates of the running hold from 0 up to kSpLevelTime_Max.
    /// </summary>
    private float m_sp_lvup_time;
    private bool m_is_sp_hyper;
    private bool m_is_play_sp_voice;
    private bool m_wait_hold_key_up;
    private float m_hold_key_press_count;
    private float m_ply_type_switch_wait;

    private GmParticleHelper.AttractionParam m_attraction_param_holding = new()
    {
        radius_min = 80f, radius_max = 120f, dir_num = 1, sequence_num = 2, alpha_from = 0.2f, alpha_to = 0f,
    };

    public float SpLvUpTime => m_sp_lvup_time;

    public bool IsSpHyper() => m_is_sp_hyper;

    public void StartSpHyper() => m_is_sp_hyper = true;

    public void EndSpHyper() => m_is_sp_hyper = false;

    /// <summary>The first two go with the ship types, the others have buttons of their own.</summary>
    public void DidRegisterParam()
    {
        // The list needs at least four entries, with negative ones for empty places; a shorter one
        // fails here.
        GmPlySpecialType[] types = m_player.PlyParam.m_sp_type;
        (m_sp0, m_sp1, m_sp2, m_sp3) = (types[0], types[1], types[2], types[3]);
    }

    public void ResetInput()
    {
        m_input.Reset();
        EndHold();
        m_is_sp_hyper = false;
        // Buttons forget their touches, so a finger still resting on one has to be seen as a push
        // again.
        m_holding_index_by_bomb_btn = m_holding_index_by_sp0_btn = m_holding_index_by_sp1_btn = kNotHolding;
        m_wait_hold_key_up = false;
        m_hold_key_press_count = 0f;
        m_ply_type_switch_wait = 0f;
    }

    protected override void UpdateByInput(float elapsed)
    {
        if (!GmMain.Instance.IsPlayable())
        {
            if (m_player.IsAutoBombMoment()) m_player.OnUseAutoBomb(); // the ship's own doing, and its only chance
            return;
        }
        base.UpdateByInput(elapsed);
        PlayerTypeSwitchProc();
        FireBombOrSP(elapsed);
        // Last in the update. When a swipe has fired a special, letting go of the same finger
        // would pass as a short hold; in that frame the flag is still set and keeps the bomb back.
        if (!m_input.IsGameKeyPress(kGameKey_Hold)) m_wait_hold_key_up = false;
    }

    private void ResetPlyBullet()
    {
        // The old emitters go first, or the shots of both ship types would run side by side.
        m_player.RemoveBltEmitterAll();
        GmPlyParam param = m_player.PlyParam;
        int ship = (int)m_player.PlyType;
        // The shot level is added to the type's first script: level 2 on kPlyWide00 is the third
        // Wide script. The scripts of a type must therefore follow one another in the enum.
        BLA_HEAD? script = GmBlaCollection.GetBLA(kBlaType[ship] + param.m_shot_num[ship]);
        if (m_player.RunBltEmitterBLA(script)?.Engine is not { } engine) return;
        engine.SetVariable(GmPlyBlt.kBLAVariableId_Wait, param.m_shot_rapid[ship]);
        engine.SetVariable(GmPlyBlt.kBLAVariableId_Wait2, param.m_shot_rapid2[ship]);
    }

    /// <summary>Nobody sees it: it is the heat of the Laser ship, which burns what comes too close.</summary>
    private void FireLaserAura()
    {
        // Made standing still at the ship's place once per whole frame. With a TimeMax of 2 the
        // next aura is there before the last one is due to end.
        GmPlyBlt aura = GmWorld.Instance.CreatePlayerBullet(
            m_player, m_player.GetGlobalPos2f(), speed: 0f, angle: 0, GmPlyBltType.kLaserAura, ApPlayerType.kLaser);
        aura.Alpha = 0f;
        aura.TimeMax = 2f;
    }

    /// <summary>
    /// Compares whole parts of the state time. With elapsed 0.5 the step from 3.0 to 3.5 gives
    /// false and 3.5 to 4.0 true, so slow motion doesn't make more auras.
    /// </summary>
    private bool IsWholeFrame() => (int)m_pre_state_time != (int)m_state_time;

    /// <summary>The other type comes with its special, if that is ready.</summary>
    private void PlayerTypeSwitchProc()
    {
        // The key must go down in this very update; a press during the wait is lost, not kept for
        // later.
        if (m_ply_type_switch_wait > 0f || !m_input.IsGameKeyDown(kGameKey_Switch) || !m_player.CanChangePlyType()) return;
        ApPlayerType[] order = m_player.PlyParam.m_switch_order;
        // From the first type to the second, and from any other back to the first. With no second
        // ship the method leaves before the wait is set.
        int slot = m_player.PlyType == order[0] ? 1 : 0;
        if (order[slot] == ApPlayerType.kNone || order[slot] == m_player.PlyType) return;
        m_player.ChangePlyType(order[slot]);
        // After ChangePlyType, because the script is chosen by the new type.
        ResetPlyBullet();
        m_ply_type_switch_wait = kPlyTypeSwitchWait;
        GmPlySpecialType special = slot == 0 ? m_sp0 : m_sp1;
        // UseSpecial checks the gauge itself, so the change of ship goes through even if the
        // special can't be used.
        if (special >= 0) m_player.UseSpecial(special);
    }

    private void FireBombOrSP(float elapsed)
    {
        if (m_player.IsAutoBombMoment())
        {
            // An automatic bomb takes the whole update: no special or bomb follows, and a running
            // hold is neither moved on nor ended.
            m_player.OnUseAutoBomb();
            return;
        }
        // Reads the hold as the last update left it, so UpdateHold must come after. Run earlier,
        // it would end the hold in the frame a special's button is let go, and that special would
        // not fire.
        if (FindFiredSpecial() is { } special) FireSpecial(special);
        else if (!m_wait_hold_key_up && IsBombFired() && m_player.CanUseBomb()) m_player.OnUseBomb(kBombCost);
        UpdateHold(elapsed);
    }

    /// <summary>Chosen by a swipe out of a hold, or by letting its own button go.</summary>
    private GmPlySpecialType? FindFiredSpecial()
    {
        bool isGeneral = m_sp_hold == _HoldType.kGeneral;
        // An empty place gives a negative value here, not null. FireSpecial then fires nothing but
        // still uses up the hold, and no bomb follows in that update.
        if (isGeneral && m_input.IsGameKeyDown(kGameKey_SP0)) return m_sp2;
        if (m_sp_hold == _HoldType.kSP0 && m_input.IsGameKeyUp(kGameKey_SP0)) return m_sp2;
        if (isGeneral && m_input.IsGameKeyDown(kGameKey_SP1)) return m_sp3;
        if (m_sp_hold == _HoldType.kSP1 && m_input.IsGameKeyUp(kGameKey_SP1)) return m_sp3;
        return null;
    }

    private void FireSpecial(GmPlySpecialType special)
    {
        if (special >= 0) m_player.UseSpecial(special);
        // With the flag set, UpdateHold can't go on with a general hold and ends it in the same
        // update, though the finger is still down.
        m_wait_hold_key_up = true;
        m_sp_lvup_time = 0f;
    }

    /// <summary>Where bomb and hold share a finger or a button, a short hold is a bomb.</summary>
    private bool IsBombFired()
    {
        if (m_input.IsGameKeyDown(kGameKey_Bomb)) return true;
        bool isShared = (SPControlType, BombControlType) is
            (ApSpControlType.kBombButton, ApBombControlType.kButton) or
            (ApSpControlType.kSecondHold, ApBombControlType.kSecondTap);
        // A count of 20 at release is still a bomb, 21 is not. The count is the one
        // UpdateUserInput noted while the key was down.
        return isShared && m_input.IsGameKeyUp(kGameKey_Hold) && m_hold_key_press_count <= kHoldToBombCount;
    }

    private void UpdateHold(float elapsed)
    {
        // A running hold goes on while its own key is down. If SP0 is let go while SP1 is pressed,
        // this update ends the first hold and the next one starts the second.
        if (CanHold(_HoldType.kSP0) && m_input.IsGameKeyPress(kGameKey_SP0)) m_sp_hold = _HoldType.kSP0;
        else if (CanHold(_HoldType.kSP1) && m_input.IsGameKeyPress(kGameKey_SP1)) m_sp_hold = _HoldType.kSP1;
        else if (CanHold(_HoldType.kGeneral) && !m_wait_hold_key_up && m_input.IsGameKeyPress(kGameKey_Hold))
            m_sp_hold = _HoldType.kGeneral;
        else
        {
            EndHold();
            return;
        }
        UpdateSpHolding(elapsed);
    }

    private bool CanHold(_HoldType hold) => m_sp_hold == _HoldType.kNone || m_sp_hold == hold;

    private void EndHold()
    {
        m_sp_hold = _HoldType.kNone;
        m_sp_lvup_time = 0f;
        m_is_play_sp_voice = false;
        CmnSound.StopSe(CmnSeType.kPlySpHoldLoop);
    }

    /// <summary>The meter fills with the updates, not with the world's time.</summary>
    private void UpdateSpHolding(float elapsed)
    {
        const float voiceTime = 20f;
        const float particleTime = 5f;
        const int particleInterval = 6;
        // Without the check of elapsed the sound would start again in each update while time
        // stands still, as the meter would stay at 0.
        if (m_sp_lvup_time == 0f && elapsed > 0f) CmnSound.PlaySe(CmnSeType.kPlySpLvUp1);
        // The meter rises by one per update, so this comes at 21, when it is full. The flag keeps
        // voice and loop to one start per hold.
        if (!m_is_play_sp_voice && m_sp_lvup_time > voiceTime)
        {
            CmnSound.PlaySe((CmnSeType)VclRandom.RandiBound(
                (int)CmnSeType.kPlySpHoldVoice0, (int)CmnSeType.kPlySpHoldVoice4));
            CmnSound.PlaySe(CmnSeType.kPlySpHoldLoop);
            m_is_play_sp_voice = true;
        }
        if (m_sp_lvup_time >= particleTime && IsBetweenMultipleTime(particleInterval)) AttractParticles();
        if (elapsed > 0f) m_sp_lvup_time = MathF.Min(m_sp_lvup_time + 1f, kSpLevelTime_Max);
    }

    private void AttractParticles()
    {
        // At a full meter the rate is 1: the size is 22 by 12 and the life 15 to 20. At 5, where
        // the particles begin, the life is about 49 to 54, so they grow shorter-lived as the hold
        // goes on.
        float rate = m_sp_lvup_time / kSpLevelTime_Max;
        m_attraction_param_holding.pos = m_player.GetGlobalPos2f();
        m_attraction_param_holding.size = new Vector2(22f, 22f - 10f * rate);
        m_attraction_param_holding.life_time_min = 60f - 45f * rate;
        m_attraction_param_holding.life_time_max = 65f - 45f * rate;
        m_attraction_param_holding.color = m_is_sp_hyper ? GmPlyBlt.kBulletBGHyperColor : GmPlyBlt.kBulletColor;
        GmParticleHelper.CreateAttraction(m_attraction_param_holding);
    }
}
