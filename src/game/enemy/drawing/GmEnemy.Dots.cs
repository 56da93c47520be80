using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The dots of an enemy. Stage objects show them while they live, in the colour of their kind; the pictures of all others
/// have dots painted in, and let them fly only as they burst.
/// </summary>
public partial class GmEnemy
{
    private const float kAliveSwell = 0.1f;
    private const float kAirSwell = 0.4f;
    private const float kGroundDeadSwell = 0.2f;
    private const float kAirDeadSwell = 0.3f;

    // Angles per frame
    private const float kCalmPulse = 561f;
    private const float kAirPulse = 1329f;
    private const float kGroundDeadPulse = 929f;
    private const float kAirDeadPulse = 1841f;

    public void DisablePolySprite()
    {
        Alpha = 0f;
        m_is_update_poly_sprite_dot = false;
    }

    private GePolySprite? Dots => m_draw_entity?.m_poly_sprite;

    private void ChooseDots() => m_is_update_poly_sprite_dot = IsStageObj && Dots != null;

    /// <summary>So that a death can scatter them.</summary>
    private void WakeDots()
    {
        if (m_is_update_poly_sprite_dot || Dots == null) return;
        m_is_update_poly_sprite_dot = true;
        Dots.ResetWithPos(m_pos);
    }

    private void PulseDots() => Dots?.SetRectSize(m_poly_sprite_rect_size * (1f + CalcSwell()));

    private float CalcSwell()
    {
        if (IsGround)
        {
            if (IsDead) return kGroundDeadSwell * Wave(kGroundDeadPulse);
            return s_enable_music_beat ? s_beat_timer_rate : kAliveSwell * Wave(kCalmPulse);
        }
        if (m_behavior is { State: StgObjBehaviorStateType.kAppear }) return kAliveSwell * Wave(kCalmPulse);
        if (IsDead) return kAirDeadSwell * Wave(kAirDeadPulse);
        if (s_enable_music_beat) return s_beat_timer_rate;
        float wave = Wave(kAirPulse);
        return (wave >= 0f ? kAirSwell : kAliveSwell) * wave;
    }

    private float Wave(float speed) => VclMath.Sin((int)(speed * m_time));
}
