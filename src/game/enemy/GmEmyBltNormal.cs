namespace Quorvane.Game;

/// <summary>An enemy shot that runs a script.</summary>
public sealed class GmEmyBltNormal : VclObjectPoolItem;
