using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball that falls as a wreck.</summary>
public class GmBoss05BehaviorBall01(StgObject obj) : GmBossBallBehavior(obj)
{
    protected override void SetupDead()
    {
        base.SetupDead();
        if (GmBoss05.IsChallenge) CmnSound.PlaySe(CmnSeType.kTone);
    }
}
