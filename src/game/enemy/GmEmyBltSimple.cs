namespace Quorvane.Game;

/// <summary>An enemy shot that only flies.</summary>
public sealed class GmEmyBltSimple : VclObjectPoolItem;
