using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A bullet pops out of a thin streak, and neighbours hurt in turns.</summary>
public sealed class GmEmyBltBehavior : BulletObjectNormalBehavior
{
    private const float kStartFrames = 5f;
    private const float kStreakWidth = 0.01f;
    private const float kStreakHeight = 5f;

    private static BulletHitTurns s_hit_turns;

    /// <summary>Has its full size at once.</summary>
    public bool IsSkipAction;

    /// <summary>Hurts in every other frame only.</summary>
    public bool IsFlipHitting;

    private bool m_is_end_action;

    public static void OnStartGame() => s_hit_turns = default;

    protected override void SetupNormal()
    {
        m_is_end_action = IsSkipAction;
        if (IsFlipHitting) s_hit_turns.Begin(m_obj);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        if (!m_is_end_action) Grow();
        if (IsFlipHitting) m_obj.Attr ^= StgObject.Attribute.kHarmless;
        return false;
    }

    private void Grow()
    {
        Vector2 full = m_obj.ScaleOrigin;
        m_is_end_action = m_state_time >= kStartFrames;
        float rate = m_state_time / kStartFrames;
        m_obj.Scale = m_is_end_action
            ? full
            : new Vector2(VclMath.Lerp(kStreakWidth, full.X, rate), VclMath.Lerp(kStreakHeight, full.Y, rate));
    }
}
