/*
 * Shows the AP counter, slides it in and out, and animates a gain. BeginFront and EndFront flip
 * m_is_front and can start a slide of m_ap_pos; ActionAP starts a count in m_ap. The class's
 * UpdateTask advances both actions and clears them when they finish, and DrawFront calls DrawAp
 * while the counter is visible. A null action thus means at rest, which the drawing relies on.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The counter of AP in the lower right corner.
public sealed partial class MnBackground
{
    private const int kApFontCapacity = 4;
    private const int kApTextCapacity = 16;
    private const int kApMax = 99999;
    private const int kCountFramesMax = 90;
    private const int kTickFrames = 2;
    private const float kCountingHeight = 1.35f;

    private static readonly Vector2 kApPos = new(308f, 540f);
    private static readonly Vector2 kApFontSize = new(7.878788f, 10f);

    private GeFont? m_font;
    private readonly VclString m_ap_str = new(kApTextCapacity);
    private readonly VclActionVec2f m_ap_pos = new(kApPos);
    private readonly VclActionInt m_ap = new(0);
    private VclAction? m_front_action;
    private VclAction? m_ap_action;
    private bool m_is_front;

    /// <summary>
    /// Still true during the slide out, when m_is_front is already off, so the counter doesn't
    /// vanish before it has left.
    /// </summary>
    private bool IsFrontVisible => m_is_front || m_front_action != null;

    public void BeginFront(bool is_animation)
    {
        if (m_is_front) return;
        m_is_front = true;
        // An earlier slide may have left the counter elsewhere, so it starts from its resting
        // place.
        m_ap_pos.V = kApPos;
        VclAction.SafeClear(ref m_front_action);
        if (is_animation) m_front_action = CmnAppearance.ActionItemFromRight(m_ap_pos);
    }

    public void EndFront(bool is_animation)
    {
        if (!m_is_front) return;
        m_is_front = false;
        VclAction.SafeClear(ref m_front_action);
        if (is_animation) m_front_action = CmnAppearance.ActionItemToRight(m_ap_pos);
    }

    /// <summary>Counts up from what the player has now. The caller adds the AP itself, right after this.</summary>
    public void ActionAP(int add, float wait)
    {
        if (add < 1) return;
        m_ap.I = CmnLvUp.Instance.GetAp();
        // One frame per AP up to 90, and a sound for each 2 frames: 30 AP take 30 frames and 15
        // sounds, 500 AP take 90 frames and 45 sounds.
        int frames = Math.Min(add, kCountFramesMax);
        VclAction tick = VclAction.Sequence(
            VclAction.ActionBlock(static () => CmnSound.PlaySe(CmnSeType.kSysCountUp)), VclAction.Wait(kTickFrames));
        // The display stops at 99999: from 99990, a gain of 50 adds 9, still over 50 frames.
        // SafeAssign puts the new count in place of one still running.
        VclAction.SafeAssign(ref m_ap_action, VclAction.Sequence(
            VclAction.Wait(wait),
            VclAction.Group(
                VclAction.Repeat(tick, frames / kTickFrames),
                VclAction.ActionByInt(m_ap, Math.Min(add, kApMax - m_ap.I), frames))));
    }

    private void DrawAp()
    {
        bool isCounting = m_ap_action != null;
        // During the count the display follows m_ap, since the real amount already includes the
        // gain.
        m_ap_str.Set(isCounting ? m_ap.I : CmnLvUp.Instance.GetAp()).Append("  AP");
        m_font ??= MakeApFont();
        m_font.Size = isCounting ? kApFontSize with { Y = kApFontSize.Y * kCountingHeight } : kApFontSize;
        CmnAppearance.DrawStringRight(
            m_font, m_ap_pos.V, m_ap_str,
            isCounting ? CmnAppearance.kFontGlowColor : CmnAppearance.kFontColor,
            isCounting ? CmnAppearance.kFontGlowColorShadow : CmnAppearance.kFontColorShadow);
        m_font.DrawAndClear(VcgBlendMode.kNormal);
    }

    private static GeFont MakeApFont()
    {
        GeFont font = CmnResource.Instance.CreateSysFont1(kApFontCapacity, isNarrowSpace: true);
        font.IsProportional = true;
        return font;
    }
}
