using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Game;

/// <summary>A ball that can be hit as soon as it is there. Its wreck bursts into shots, unless the core has lost its life by then.</summary>
public sealed class GmBoss05BehaviorBallExplosion(StgObject obj) : GmBoss05BehaviorBall01(obj)
{
    private const float kLeastDistance = 80f;

    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_enemy!.IsInvincible = false;
        m_enemy.IsHarmless = false;
    }

    protected override void SetupDead()
    {
        base.SetupDead();
        if (Difficulty < ApDifficulty.kNormal) return;
        m_enemy!.RunAction(Timeline.Of(m_enemy).Wait(DeadExplosionTime2).Do(BurstIntoShots));
    }

    /// <summary>Not beside the ship, to which it may have fallen.</summary>
    private static void BurstIntoShots(GmEnemy ball)
    {
        if (ball.PauseBltEmitter || EnemyWords.IsShipWithin(ball, kLeastDistance)) return;
        EnemyWords.FireAtOnce(
            ball, Difficulty == ApDifficulty.kNormal ? GmBlaType.kBoss05_04_01 : GmBlaType.kBoss05_04_01_H, frames: 1f);
    }
}
