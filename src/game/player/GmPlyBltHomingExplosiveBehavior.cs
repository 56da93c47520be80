namespace Quorvane.Game.Player;

/// <summary>A missile that seeks and explodes.</summary>
public sealed class GmPlyBltHomingExplosiveBehavior : VclObjectPoolItem;
