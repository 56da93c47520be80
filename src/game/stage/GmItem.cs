namespace Quorvane.Game;

/// <summary>Something to collect.</summary>
public sealed class GmItem : VclObjectPoolItem;
