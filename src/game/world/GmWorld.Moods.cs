using Quorvane.Audio;

namespace Quorvane.Game;

// What levels and scenes change over time: scroll speed, colours, the loudness of effects, and signs on the background.
public sealed partial class GmWorld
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

    /// <summary>Of the marks that show where enemies can be hit.</summary>
    public Color4f EnemyUnhitColor { get; set; } = Color4f.White;

    /// <summary>Covers the play-field while its drawing is on.</summary>
    public Color4f MaskColor
    {
        get => m_mask_color.C;
        set => m_mask_color.C = value;
    }

    public void ChangeScrollSpeed(float speed, float duration) =>
        ChangeTo(m_scroll_speed, ref m_scroll_speed_action, speed, duration, VclActionTimingMode.kEaseInEaseOut);

    public void ChangeRestrictiveSeVolTo(float vol, float duration) =>
        ChangeTo(m_se_vol, ref m_se_vol_action, vol, duration, VclActionTimingMode.kLinear);

    public void ChangeMaskColor(Color4f color, float duration)
    {
        VclAction.SafeClear(ref m_mask_color_action);
        if (duration <= 0f)
        {
            MaskColor = color;
            return;
        }
        m_mask_color_action = VclAction.ActionToColor4f(m_mask_color, color, duration);
        m_mask_color_action.TimingMode = VclActionTimingMode.kEaseInEaseOut;
    }

    public void NotifyStartDispRepeatTime(float repeatFrame, bool isCountDown) =>
        m_game_info.StartDispRepeatTime(repeatFrame, isCountDown);

    public void NotifyEndDispRepeatTime() => m_game_info.EndDispRepeatTime();

    public void NotifyStartCountDown() => m_game_info.StartCountDown();

    public void NotifyStopCountDown() => m_game_info.StopCountDown();

    public void NotifyExtend(int extend)
    {
        m_player.Extend(extend);
        m_game_info.StartDispExtend();
    }

    public void NotifyBonus(bool isCreateBombCarrier)
    {
        m_game_info.StartDispBonus();
        if (isCreateBombCarrier && GmBombCarrier.CreateBombCarrier(1)) CmnSound.PlaySe(CmnSeType.kBombCarrierAppear);
    }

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
        if (action != null && action.Update(elapsed)) VclAction.SafeClear(ref action);
    }

    private void TearDownMoods()
    {
        VclAction.SafeClear(ref m_scroll_speed_action);
        VclAction.SafeClear(ref m_mask_color_action);
        VclAction.SafeClear(ref m_se_vol_action);
    }
}
