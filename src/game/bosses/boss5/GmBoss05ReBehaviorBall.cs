using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball at the side of the core.</summary>
public sealed class GmBoss05ReBehaviorBall(StgObject obj) : GmBossBallBehavior(obj);
