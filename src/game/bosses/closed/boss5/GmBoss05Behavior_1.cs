/*
 * Places the core, gives a sign at 360 and makes the ball at 480; the normal state then activates
 * that ball and lets it fire. The fight follows the ball and not the core: UpdateNormal ends the
 * state once the ball is dead.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A long silence, and then a single ball.</summary>
public sealed class GmBoss05Behavior_1(StgObject obj) : GmBoss05FirstBehavior(obj)
{
    private const float kLifeTime = 600f;

    private GmEnemy Ball => GetBall(kBall04);

    protected override void SetupAppear()
    {
        base.SetupAppear();
        EnemyWords.PlaceAt(m_boss, new Vector2(CenterX, 150f));
        Timeline.Of(m_boss)
            .Wait(360f).Do(Sign)
            .Wait(120f).Do(MakeBall)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        ActivateBall(kBall04);
        Timeline.Of(m_boss).Wait(60f).FireFrom(Ball, GmBlaType.kBoss05_01_00, kEndless).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        // Death is checked first, so Suicide only reaches a living ball. After 600 it is called,
        // and a later update sees the death and returns true.
        if (Ball.IsDead) return true;
        if (m_state_time > kLifeTime) Ball.Suicide();
        return false;
    }

    /// <summary>The next balls come at once.</summary>
    protected override void SetupDisappear() => Timeline.Of(m_boss).Wait(0f).Run();

    private static void Sign(GmEnemy core)
    {
        RingMiddle(core.GetGlobalPos2f());
        SoundInChallenge();
    }

    private void MakeBall(GmEnemy core) =>
        RevivalParts(kBall04, GmEnemyType.kBoss05Ball01, 1f, core.GetGlobalPos2f());
}
