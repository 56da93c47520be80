using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The remix's name for the same ball; a table may give either.</summary>
public sealed class GmBoss03ReBehaviorBall(StgObject obj) : GmBoss03BehaviorBall(obj);
