/*
 * Keeps the numbers of the AP count, which goes in rounds: where a round starts, what it adds, and
 * what earlier rounds added. PreparePlayAp sets the first round; CountAdditionalAp closes the one
 * before and animates the next. DrawMarks shows them by m_ap_add_rate.
 */
using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Menu;

// Counts up what the player got: first for the play itself, later for what it completed.
public sealed partial class MnChapterResult
{
    /// <summary>
    /// One frame per AP up to this limit: 25 AP take 25 frames, 500 take 60.
    /// </summary>
    private const float kLongestApCount = 60;

    private int m_ap_from;
    private int m_ap_add;
    private int m_ap_add_old;

    private ApPlayGain Gain => m_result.m_gain;

    private void PreparePlayAp()
    {
        m_ap_from = Gain.m_ap_from;
        m_ap_add = Gain.PlayAp + Gain.m_bonus_ap;
    }

    /// <summary>What is given as <paramref name="first"/> happens before.</summary>
    private void CountAdditionalAp(int ap, VclAction? first, Action updateMethod)
    {
        // The last round is booked before m_ap_add is overwritten: from 100 with 30 added, the
        // next one starts at 130, or at the maximum if that is lower.
        m_ap_from = Math.Min(m_ap_from + m_ap_add, CmnLvUp.kCmnLvUpApMax);
        m_ap_add_old += m_ap_add;
        m_ap_add = ap;
        m_is_draw_mask = true;
        m_ap_add_rate.F = 0;
        VclAction.SafeAssign(ref m_action, VclAction.Sequence(
            VclAction.Wait(1), GetAdditionalPointAction(MathF.Min(ap, kLongestApCount), first)));
        m_update_task.SetMethod(updateMethod);
    }

    private VclAction GetAdditionalPointAction(float duration, VclAction? first)
    {
        const float kMaskFrames = 15;
        return VclAction.Sequence(
            first,
            VclAction.Wait(3),
            VclAction.ActionToFloat(m_mask_rate, 1, kMaskFrames),
            VclAction.Wait(30),
            VclAction.ActionToFloat(m_ap_add_rate, 1, duration),
            VclAction.Wait(20),
            VclAction.ActionToFloat(m_mask_rate, 0, kMaskFrames));
    }
}
