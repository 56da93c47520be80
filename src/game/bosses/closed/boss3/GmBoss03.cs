using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The core with four balls as it first came: one attack, and nobody with it.</summary>
public sealed class GmBoss03 : GmBoss03Core
{
    protected override StgObjBehavior CreateBehavior() => Grade switch
    {
        0 => new GmBoss03Behavior_0(this),
        1 => new GmBoss03Behavior_1(this),
        _ => new GmBoss03Behavior(this),
    };
}
