namespace Quorvane.Game.Player;

/// <summary>The band behind a missile or a blade's impact.</summary>
public sealed class GmPlyBltTrail : VclObjectPoolItem;
