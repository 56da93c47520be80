namespace Quorvane.Game;

/// <summary>An enemy bullet that can run steps of its own.</summary>
public sealed class GmEmyBltNormal : GmEmyBlt;
