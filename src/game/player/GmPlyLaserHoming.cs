namespace Quorvane.Game;

/// <summary>A laser that bends toward its target.</summary>
public sealed class GmPlyLaserHoming : VclObjectPoolItem;
