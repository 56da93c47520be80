namespace Quorvane.Game.Enemy;

/// <summary>A straight enemy laser.</summary>
public sealed class GmEmyLaser : VclObjectPoolItem;
