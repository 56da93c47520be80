namespace Quorvane.Game.Enemy;

/// <summary>An enemy shot that only flies.</summary>
public sealed class GmEmyBltSimple : VclObjectPoolItem;
