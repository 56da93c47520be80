using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>Where a part of the battleship sits, and how it looks while it sleeps. In pixels of the picture, twice as large.</summary>
internal sealed record BattleshipSeat(GmEnemyType Kind, Vector2 OffsetPos, Vector2 BackGlowSize, Vector2 BackGlowOffsetPos, Color4f Color)
{
    private static readonly Color4f s_red = new(1f, 0.5f, 0.5f, 0.5f);
    private static readonly Color4f s_white = new(1f, 1f, 1f, 0.35f);

    /// <summary>By <see cref="GmBoss02PartsType"/>, from the body to the last rocket.</summary>
    public static readonly BattleshipSeat[] All =
    [
        new(kBoss02Body, new(0f, 20f), new(740f, 740f), new(0f, 20f), new Color4f(1f, 0.25f, 0.25f, 0.5f)),
        new(kBoss02BatteryTop, new(0f, -600f), new(120f, 300f), new(0f, 20f), s_red),
        new(kBoss02BatteryCenter, new(0f, -100f), new(160f, 240f), new(0f, 20f), s_white),
        Side(-256f, 28f),
        Side(256f, 28f),
        Small(-240f, -320f),
        Small(-440f, -170f),
        Small(-640f, -30f),
        Small(240f, -320f),
        Small(440f, -170f),
        Small(640f, -30f),
        Rocket(-256f, 524f),
        Rocket(-542f, 410f),
        Rocket(256f, 524f),
        Rocket(542f, 410f),
    ];

    private static BattleshipSeat Side(float x, float y) =>
        new(kBoss02BatterySide, new(x, y), new(120f, 120f), Vec2f.Zero, s_white);

    private static BattleshipSeat Small(float x, float y) =>
        new(kBoss02BatterySmall, new(x, y), new(88f, 124f), new(0f, 20f), s_red);

    private static BattleshipSeat Rocket(float x, float y) =>
        new(kBoss02Rocket, new(x, y), new(120f, 120f), Vec2f.Zero, s_red);
}
