namespace Quorvane.Game;

/// <summary>
/// What the kinds of enemies are like, by <see cref="GmEnemyType"/>: life, score, items. Loaded with the application.
/// How they look stands in <see cref="GmEnemyAppSpecData"/>, what they do in <see cref="GmEmySpecData"/>.
/// </summary>
public static class GmEnemySpecData
{
    public static GMS_ENEMY_SPEC_TABLE[] Data { get; set; } = [];
}
