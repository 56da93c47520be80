namespace Quorvane.Game;

/// <summary>A straight enemy laser.</summary>
public sealed class GmEmyLaser : VclObjectPoolItem;
