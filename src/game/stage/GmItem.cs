namespace Quorvane.Game.Stage;

/// <summary>Something to collect.</summary>
public sealed class GmItem : VclObjectPoolItem;
