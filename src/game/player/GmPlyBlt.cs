namespace Quorvane.Game;

/// <summary>A shot of the player.</summary>
public sealed class GmPlyBlt : VclObjectPoolItem;
