namespace Quorvane.Game;

/// <summary>
/// The sizes of enemies, by <see cref="GmEmyAppearanceType"/>. Many kinds share a look. Loaded with the application.
/// </summary>
public static class GmEnemyAppSpecData
{
    public static GMS_ENEMY_APPEARANCE_SPEC[] Data { get; set; } = [];
}
