using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball that the core brings back again and again.</summary>
public class GmBoss05BehaviorBall01(StgObject obj) : GmBossBallBehavior(obj);
