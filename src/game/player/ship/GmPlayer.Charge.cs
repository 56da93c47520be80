/*
 * Turns time without control into rewards. UpdateNoControl compares m_no_control_time before and
 * after the base update; from it come IsCharge, the collecting of items and a growing share for
 * the specials. That share is summed in m_add_sp_gauge, to which picked-up items and the disappear
 * state add as well. UpdateNoMove keeps a second timer, for a ship that stays near one spot, and
 * reports it to the statistics.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// A player who lets go is rewarded: items come, and specials recover faster.
public sealed partial class GmPlayer
{
    private const float kStill = 0.001f;
    private const float kStillRange = 4f;
    private const int kChargePulse = 60;
    private const float kSpRecoveryInDisappear = 5f; // a frame
    private const float kSpRecoveryBegin = 30f;
    private const float kSpRecoveryRise = 300f;
    private const float kSpRecoveryMax = 10f;

    private float m_no_move_time;
    private Vector2 m_pre_pos_for_no_move;
    private Vector2 m_pivot_for_no_move;
    private float m_add_sp_gauge; // collected in this frame, for every special

    /// <summary>Nobody has steered the ship for a while, and all items fly to it.</summary>
    public bool IsCharge { get; private set; }

    public bool ContactedWithItem(GmItem item)
    {
        GmStats.Instance.NotifyGetItem(item.ItemType);
        // A negative gauge value counts as 0, so an item can't take anything away.
        m_add_sp_gauge += MathF.Max(item.GetSpGauge(), 0f);
        switch (item.ItemType)
        {
            case GmItemType.kSpMax:
                ResetCoolTimeAll();
                CmnSound.PlaySe(CmnSeType.kItemSpMax);
                break;
            case GmItemType.kBomb:
                AddBombGauge(kPlayerBombGaugeUnit);
                CmnSound.PlaySe(CmnSeType.kItemBomb);
                break;
            default:
                CmnSound.PlaySe(CmnSeType.kItemScore);
                break;
        }
        return true;
    }

    protected override void UpdateNoControl(float elapsed)
    {
        if (elapsed <= 0f) return;
        bool wasCharge = IsCharge;
        // Kept from before the base update, so that Charge can see whether a pulse falls within
        // this step.
        float previous = m_no_control_time;
        // Cleared in each step and set again by Charge, so the charge ends in the first step that
        // doesn't reach it.
        IsCharge = false;
        base.UpdateNoControl(elapsed);
        if (m_behavior!.State == StgObjBehaviorStateType.kDisappear) m_add_sp_gauge += kSpRecoveryInDisappear;
        UpdateNoMove(elapsed);
        if (m_no_control_time == 0f) return;

        GmStats.Instance.NotifyNoControlFrame(m_no_control_time);
        float begin = PlyParam.m_item_auto_collect_begin_frame[Ship];
        // A negative begin frame in the parameters turns automatic collection off for that ship
        // type.
        if (begin >= 0f && m_no_control_time >= begin) Charge(wasCharge, previous - begin, m_no_control_time - begin);
        if (m_no_control_time < kSpRecoveryBegin) return;
        // The square makes the gain start gently: at 180 frames rise is 0.5 and adds 2.5, and from
        // 330 frames on the full 10 is added.
        float rise = MathF.Min((m_no_control_time - kSpRecoveryBegin) / kSpRecoveryRise, 1f);
        m_add_sp_gauge += kSpRecoveryMax * rise * rise;
    }

    private void UpdateNoMove(float elapsed)
    {
        Vector2 pos = GetGlobalPos2f();
        // At 0 the ship must first stand still between two calls. That starts the timer and fixes
        // the pivot, which then stays, so slow drift adds up until it leaves the range.
        if (m_no_move_time == 0f)
        {
            if (IsNear(pos, m_pre_pos_for_no_move, kStill))
            {
                m_no_move_time += elapsed;
                m_pivot_for_no_move = pos;
            }
            m_pre_pos_for_no_move = pos;
        }
        else if (IsNear(pos, m_pivot_for_no_move, kStillRange))
        {
            m_no_move_time += elapsed;
            GmStats.Instance.NotifyNoMoveFrame(m_no_move_time);
        }
        else
        {
            m_no_move_time = 0f;
        }
    }

    private void Charge(bool wasCharge, float previous, float time)
    {
        IsCharge = true;
        // The last multiple of 60 up to now. From 59.5 to 60.5 it is 60, which lies between the
        // two, so the pulse shows once.
        int pulse = (int)(time / kChargePulse) * kChargePulse;
        if (!wasCharge)
        {
            CreateChargeBeginVfx();
            CmnSound.PlaySe(CmnSeType.kPlyChargeBegin);
            GmStats.Instance.NotifyAutoCollectItem();
        }
        else if (previous < pulse && time >= pulse)
        {
            CreateChargePulseVfx();
        }
        GmWorld.Instance.AutoCollectItemAll();
    }

    /// <summary>
    /// Compares each axis by itself, so the range is a square and its edge is outside.
    /// </summary>
    private static bool IsNear(Vector2 a, Vector2 b, float range) =>
        MathF.Abs(a.X - b.X) < range && MathF.Abs(a.Y - b.Y) < range;
}
