using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball of the remix lives and falls like those of the first boss.</summary>
public sealed class GmBoss01ReBehaviorParts(StgObject obj) : GmBoss01BehaviorParts(obj);
