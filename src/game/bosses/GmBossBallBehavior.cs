using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball: it condenses out of the air, and when it breaks it falls straight down, spinning fast.</summary>
public class GmBossBallBehavior(StgObject obj) : GmBossFallingPartsBehavior(obj)
{
    private const int kFallSpin = 1848;
    private const float kFallAcc = 0.005f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        SetupGrowth();
    }

    protected virtual void SetupGrowth() => Condense(scaleBefore: 1f, frames: 30f);

    protected override void SetupFall() => Fall(kFallSpin, 0f, kFallAcc);
}
