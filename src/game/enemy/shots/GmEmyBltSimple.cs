namespace Quorvane.Game;

/// <summary>An enemy bullet that only flies.</summary>
public sealed class GmEmyBltSimple : GmEmyBlt;
