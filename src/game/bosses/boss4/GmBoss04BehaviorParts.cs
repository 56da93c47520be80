using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A large part of the land fortress: it burns in its seat.</summary>
public class GmBoss04BehaviorParts(StgObject obj) : GmBossFallingPartsBehavior(obj)
{
    protected override void SetupFall()
    {
    }
}
