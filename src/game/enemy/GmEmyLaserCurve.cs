namespace Quorvane.Game;

/// <summary>An enemy laser that follows its head.</summary>
public sealed class GmEmyLaserCurve : VclObjectPoolItem;
