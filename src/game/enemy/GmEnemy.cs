namespace Quorvane.Game;

/// <summary>An enemy of any kind.</summary>
public sealed class GmEnemy : VclObjectPoolItem;
