namespace Quorvane.Game.Stage;

/// <summary>A piece of scenery on the map grid.</summary>
public sealed class GmStageMapChip : VclObjectPoolItem;
