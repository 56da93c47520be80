namespace Quorvane.Game;

/// <summary>The seats on the battleship, from the bow to the tail, and the three balls that its core brings out.</summary>
public enum GmBoss02PartsType
{
    kBody = 0,
    kBatteryTop = 1,
    kBatteryCenter = 2,
    kBatterySideL = 3,
    kBatterySideR = 4,
    kBatterySmallL0 = 5,
    kBatterySmallL1 = 6,
    kBatterySmallL2 = 7,
    kBatterySmallR0 = 8,
    kBatterySmallR1 = 9,
    kBatterySmallR2 = 10,
    kRocketL0 = 11,
    kRocketL1 = 12,
    kRocketR0 = 13,
    kRocketR1 = 14,
    kBall00 = 15,
    kBall01 = 16,
    kBall02 = 17,
    kNum = 18,
}
