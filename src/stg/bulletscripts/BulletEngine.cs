namespace Quorvane.Stg;

/// <summary>Runs the steps of a bullet script.</summary>
public sealed partial class BulletEngine : VclObjectPoolItem;
