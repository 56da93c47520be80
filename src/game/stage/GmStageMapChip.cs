namespace Quorvane.Game;

/// <summary>A piece of scenery on the map grid.</summary>
public sealed class GmStageMapChip : VclObjectPoolItem;
