/*
 * Takes a laser through its states: it blinks while appearing, counts its life span in the normal
 * state, and fades out when it disappears or dies. Each Setup method prepares what the matching
 * Update method reads, and an Update method returns true when its state is over. Blink colours and
 * hit turns are static and shared by the lasers, so StgEngine has to call UpdateSystem every step
 * and OnStartGame for every play.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>A laser blinks as a warning, hurts for a while, and fades quickly.</summary>
public class BulletObjectLaserBehavior : StgObjBehavior
{
    private const float kDisappearTime = 4f;
    private const float kSignDisappearTime = 16f;
    private const float kDeadTime = 8f;
    private const float kSignAlpha = 0.5f;

    private static readonly Color4f kSignBlinkColor0 = new(1f, 0.5f, 0.5f, 0.3f);
    private static readonly Color4f kSignBlinkColor1 = new(1f, 1f, 1f, 0.65f);
    private static readonly Color4f kBlinkColor0 = new(0.25f, 0.25f, 0.25f, 1f);
    private static readonly Color4f kBlinkColor1 = new(0.2f, 0.2f, 0.2f, 0.5f);

    /// <summary>
    /// Must not become readonly: Begin changes the struct, and would then change only a copy.
    /// </summary>
    private static BulletHitTurns s_hit_turns;
    private static Color4f s_sign_blink_color = kSignBlinkColor0;
    private static Color4f s_blink_color = kBlinkColor0;

    /// <summary>Hurts in every other frame only.</summary>
    public bool IsFlipHitting;

    public float Delay;
    public float LifeSpan;

    /// <summary>Blinks and goes without ever hurting.</summary>
    public bool IsSign;

    private BulletObjectLaser m_owner = null!;
    private float m_appear_wait;
    private float m_disappear_duration;

    public static void OnStartGame() => s_hit_turns = default;

    public static void UpdateSystem()
    {
        // Signs change colour every two steps, other lasers every step.
        s_sign_blink_color = (StgEngine.Counter & 2) != 0 ? kSignBlinkColor1 : kSignBlinkColor0;
        s_blink_color = (StgEngine.Counter & 1) != 0 ? kBlinkColor1 : kBlinkColor0;
    }

    public override StgObjBehavior Create(StgObject obj)
    {
        IsSign = false;
        m_owner = (BulletObjectLaser)obj;
        return base.Create(obj);
    }

    /// <summary>
    /// -1 skips the warning. A wait of 0 still blinks for one update, which a sign without delay
    /// gets; a delay of 3 with steps of 1 blinks at 3, 2, 1 and 0, so four times.
    /// </summary>
    protected override void SetupAppear() => m_appear_wait = IsSign || Delay > 0f ? Delay : -1f;

    protected override bool UpdateAppear(float elapsed)
    {
        if (m_appear_wait >= 0f)
        {
            m_owner.Color = IsSign ? s_sign_blink_color : s_blink_color;
            m_appear_wait -= elapsed;
            return false;
        }
        m_owner.Color = Color4f.White;
        if (!IsSign) return true;
        // The fade starts from the alpha it finds, so this goes before the change of state. The
        // longer duration goes after it, since SetupDisappear writes kDisappearTime into the same
        // field.
        m_owner.Alpha = kSignAlpha;
        ChangeState(StgObjBehaviorStateType.kDisappear);
        m_disappear_duration = kSignDisappearTime;
        return false;
    }

    protected override void SetupNormal()
    {
        if (IsFlipHitting) s_hit_turns.Begin(m_owner);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        // Two lasers that began in turn swap here in each update, so one hurts while the other
        // does not.
        if (IsFlipHitting) m_owner.IsHarmless = !m_owner.IsHarmless;
        return LifeSpan > 0f && LifeSpan < m_state_time;
    }

    protected override void SetupDisappear()
    {
        m_disappear_duration = kDisappearTime;
        SetupFade();
    }

    protected override bool UpdateDisappear(float elapsed) => UpdateFade(m_disappear_duration);

    protected override void SetupDead() => SetupFade();

    protected override bool UpdateDead(float elapsed) => UpdateFade(kDeadTime);

    private void SetupFade()
    {
        m_fadeout_from = m_owner.Alpha;
        m_owner.IsHarmless = true;
        m_owner.Blend = VcgBlendMode.kNormal;
    }

    private bool UpdateFade(float duration)
    {
        // Repeated in every update, because the end of growth or a script's step can give the
        // laser speed again during the fade.
        m_owner.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
        bool isEnd = m_state_time >= duration;
        // From alpha 0.5 over 16 frames, frame 4 shows 0.75 * 0.5 = 0.375.
        m_owner.Alpha = isEnd ? 0f : (1f - m_state_time / duration) * m_fadeout_from;
        return isEnd;
    }
}
