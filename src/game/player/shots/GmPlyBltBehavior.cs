namespace Quorvane.Game;

/// <summary>How a player's shot flies.</summary>
public sealed class GmPlyBltBehavior : VclObjectPoolItem;
