namespace Quorvane.Game.Player;

/// <summary>A laser that bends toward its target.</summary>
public sealed class GmPlyLaserHoming : VclObjectPoolItem;
