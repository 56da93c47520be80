using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball: it condenses on its way out of the core, and can be hit from then on.</summary>
public class GmBoss03BehaviorBall(StgObject obj) : GmBossFallingPartsBehavior(obj)
{
    private const int kFallSpin = 1848;
    private const float kFallAcc = 0.005f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Condense(scaleBefore: 1f, frames: 30f);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        m_enemy!.IsInvincible = false;
        m_enemy.IsHarmless = false;
    }

    protected override void SetupFall() => Fall(kFallSpin, 0f, kFallAcc);
}
