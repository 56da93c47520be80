namespace Quorvane.Game;

/// <summary>A missile that seeks and explodes.</summary>
public sealed class GmPlyBltHomingExplosiveBehavior : VclObjectPoolItem;
