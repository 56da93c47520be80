using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A large part of the battleship.</summary>
public class GmBoss02BehaviorParts(StgObject obj) : GmBossFallingPartsBehavior(obj);
