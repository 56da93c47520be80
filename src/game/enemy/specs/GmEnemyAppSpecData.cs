namespace Quorvane.Game;

/// <summary>The looks of enemies, by <see cref="GmEmyAppearanceType"/>. Loaded with the application.</summary>
public static class GmEnemyAppSpecData
{
    public static GMS_ENEMY_APPEARANCE_SPEC[] Data { get; set; } = [];
}
