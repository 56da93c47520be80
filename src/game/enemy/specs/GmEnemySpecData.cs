namespace Quorvane.Game;

/// <summary>What the kinds of enemies are like, by <see cref="GmEnemyType"/>. Loaded with the application.</summary>
public static class GmEnemySpecData
{
    public static GMS_ENEMY_SPEC_TABLE[] Data { get; set; } = [];
}
