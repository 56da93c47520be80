namespace Quorvane.Game;

/// <summary>A shot that is an explosion.</summary>
public sealed class GmPlyBltExplosionBehavior : VclObjectPoolItem;
