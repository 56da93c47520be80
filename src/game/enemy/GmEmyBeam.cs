namespace Quorvane.Game;

/// <summary>An enemy beam that grows from a muzzle.</summary>
public sealed class GmEmyBeam : VclObjectPoolItem;
