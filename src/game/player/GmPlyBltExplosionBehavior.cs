namespace Quorvane.Game.Player;

/// <summary>A shot that is an explosion.</summary>
public sealed class GmPlyBltExplosionBehavior : VclObjectPoolItem;
