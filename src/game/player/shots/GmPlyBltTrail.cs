namespace Quorvane.Game;

/// <summary>The band behind a missile or a blade's impact.</summary>
public sealed class GmPlyBltTrail : VclObjectPoolItem;
