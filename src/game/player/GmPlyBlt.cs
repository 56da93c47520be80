namespace Quorvane.Game.Player;

/// <summary>A shot of the player.</summary>
public sealed class GmPlyBlt : VclObjectPoolItem;
