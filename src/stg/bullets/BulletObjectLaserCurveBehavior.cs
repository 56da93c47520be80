namespace Quorvane.Stg;

/// <summary>A curved laser hurts from its first frame until something ends it.</summary>
public class BulletObjectLaserCurveBehavior : StgObjBehavior
{
    private static BulletHitTurns s_hit_turns;

    /// <summary>Hurts in every other frame only.</summary>
    public bool IsFlipHitting;

    public static void OnStartGame() => s_hit_turns = default;

    protected override void SetupAppear()
    {
    }

    protected override bool UpdateAppear(float elapsed) => true;

    protected override void SetupNormal()
    {
        if (IsFlipHitting) s_hit_turns.Begin(m_obj);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        if (IsFlipHitting) m_obj.IsHarmless = !m_obj.IsHarmless;
        return false;
    }
}
