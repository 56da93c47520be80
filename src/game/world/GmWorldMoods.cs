/*
 * Holds the scroll speed, the effect volume and the mask colour, each in a holder that an action
 * moves towards a target. The Change methods drop the running action of their value and start
 * another, or set the value at once when there is no duration. Each value has its own update call,
 * which steps the action and lets go of it when it is done, so a value stands still unless that
 * call is made.
 */
using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>What levels and scenes change over time: the speed of the ground, a colour over everything, the loudness of effects.</summary>
public sealed class GmWorldMoods
{
    private readonly VclActionFloat m_scroll_speed = new();
    private readonly VclActionFloat m_se_vol = new();
    private readonly VclActionColor4f m_mask_color = new(Color4f.WhiteA0);
    private VclAction? m_scroll_speed_action;
    private VclAction? m_se_vol_action;
    private VclAction? m_mask_color_action;

    /// <summary>Effects are as loud as <see cref="ChangeRestrictiveSeVolTo"/> says.</summary>
    public bool RestrictiveSe { get; set; }

    public bool SilentSe { get; set; }

    /// <summary>Covers the play-field while its drawing is on.</summary>
    public Color4f MaskColor
    {
        get => m_mask_color.C;
        set => m_mask_color.C = value;
    }

    public float ScrollSpeed
    {
        get => m_scroll_speed.F;
        // Only the start value can be given this way; later changes go through ChangeScrollSpeed.
        init => m_scroll_speed.F = value;
    }

    public void ChangeScrollSpeed(float speed, float duration) =>
        ChangeTo(m_scroll_speed, ref m_scroll_speed_action, speed, duration, VclActionTimingMode.kEaseInEaseOut);

    public void ChangeRestrictiveSeVolTo(float vol, float duration) =>
        ChangeTo(m_se_vol, ref m_se_vol_action, vol, duration, VclActionTimingMode.kLinear);

    public void ChangeMaskColor(Color4f color, float duration)
    {
        // Must come before the early return, or an older fade would go on at the next update and
        // overwrite the colour set at once.
        VclAction.SafeClear(ref m_mask_color_action);
        if (duration <= 0f)
        {
            MaskColor = color;
            return;
        }
        m_mask_color_action = VclAction.ActionToColor4f(m_mask_color, color, duration);
        m_mask_color_action.TimingMode = VclActionTimingMode.kEaseInEaseOut;
    }

    public void TearDown()
    {
        VclAction.SafeClear(ref m_scroll_speed_action);
        VclAction.SafeClear(ref m_mask_color_action);
        VclAction.SafeClear(ref m_se_vol_action);
    }

    public void UpdateSound(float elapsed)
    {
        Advance(ref m_se_vol_action, elapsed);
        // Written at every call, so SilentSe takes effect here and not when it is set, and a value
        // given to EnableSe elsewhere lasts only until the next call.
        CmnSound.EnableSe = !SilentSe;
    }

    public void ApplySeVol()
    {
        // The cast cuts off the fraction: 0.256 becomes 25. While RestrictiveSe is off, the volume
        // is left as it stands.
        if (RestrictiveSe) CmnSound.SetGameSeVol((int)(m_se_vol.F * 100f));
    }

    public void UpdateMaskColor(float elapsed) => Advance(ref m_mask_color_action, elapsed);

    public void UpdateScrollSpeed(float elapsed) => Advance(ref m_scroll_speed_action, elapsed);

    private static void ChangeTo(
        VclActionFloat holder, ref VclAction? running, float to, float duration, VclActionTimingMode timing)
    {
        VclAction.SafeClear(ref running);
        if (duration == 0f)
        {
            holder.F = to;
            return;
        }
        running = VclAction.ActionToFloat(holder, to, duration);
        running.TimingMode = timing;
    }

    private static void Advance(ref VclAction? action, float elapsed)
    {
        // Update returns true when the action has finished. Clearing through the ref empties the
        // caller's field, so later calls do nothing until a new change begins.
        if (action != null && action.Update(elapsed)) VclAction.SafeClear(ref action);
    }
}
