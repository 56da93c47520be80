using static Quorvane.Game.GmEmyDrawingPriority;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>
/// Where a part of the land fortress sits, and how it looks. All in pixels of the picture, which is twice as large, with the
/// bow up.
/// </summary>
/// <param name="Muzzle">How far ahead of its middle the barrel ends.</param>
/// <param name="Priority">Once it is awake.</param>
public sealed record FortressSeat(
    GmEnemyType Kind, Vector2 OffsetPos, Vector2 BackGlowSize, float Muzzle, GmEmyDrawingPriority Priority)
{
    public Vector2 BackGlowOffsetPos { get; init; }

    /// <summary>By <see cref="GmBoss04PartsType"/>, from the body to the last tank.</summary>
    public static readonly FortressSeat[] Hull =
    [
        new(kBoss04Body, new(0f, 48f), new(550f, 1200f), 0f, kHigh),
        new(kBoss04BatteryMain, new(0f, -1160f), new(150f, 320f), 124f, kHigh),
        new(kBoss04BatteryTop, new(0f, -660f), new(100f, 130f), 70f, kHighest),
        SmallBattery(-185f, -700f),
        SmallBattery(-148f, -606f),
        SmallBattery(-222f, -606f),
        SmallBattery(185f, -700f),
        SmallBattery(148f, -606f),
        SmallBattery(222f, -606f),
        new(kBoss04BatteryBack, new(-100f, 434f), new(80f, 150f), 70f, kHigh),
        new(kBoss04BatteryBack, new(100f, 434f), new(80f, 150f), 70f, kHigh),
        new(kBoss04BatteryCockpit, new(0f, 328f), new(220f, 220f), 60f, kHigh) { BackGlowOffsetPos = new(0f, 50f) },
        new(kBoss04Ship, new(0f, 0f), new(400f, 400f), 0f, kMiddle),
        new(kBoss04ShipBatteryMain, new(0f, -260f), new(90f, 230f), 94f, kHigh),
        new(kBoss04ShipBatteryTop, new(0f, 0f), new(150f, 150f), 64f, kHigh),
        new(kBoss04ShipBatteryWing, new(-165f, -68f), new(50f, 70f), 28f, kHigh),
        new(kBoss04ShipBatteryWing, new(165f, -68f), new(50f, 70f), 28f, kHigh),
        BackTank(-230f),
        BackTank(230f),
        new(kBoss04TankFrontSmall, new(-170f, -930f), new(190f, 190f), 70f, kLowest),
        new(kBoss04TankFrontSmall, new(170f, -930f), new(190f, 190f), 70f, kLowest),
        new(kBoss04TankFrontLarge, new(-350f, -820f), new(160f, 210f), 80f, kLowest),
        new(kBoss04TankFrontLarge, new(350f, -820f), new(160f, 210f), 80f, kLowest),
    ];

    private static FortressSeat SmallBattery(float x, float y) =>
        new(kBoss04BatterySmall, new(x, y), new(50f, 50f), 26f, kHigh) { BackGlowOffsetPos = new(0f, 13f) };

    private static FortressSeat BackTank(float x) =>
        new(kBoss04TankBack, new(x, 650f), new(180f, 180f), 76f, kHigh) { BackGlowOffsetPos = new(0f, 18f) };
}
