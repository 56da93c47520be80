namespace Quorvane.Game.Enemy;

/// <summary>An enemy of any kind.</summary>
public sealed class GmEnemy : VclObjectPoolItem;
