namespace Quorvane.Game;

/// <summary>The two balls of the last grade, left and right.</summary>
public enum GmBoss05RePartsType
{
    kBall00 = 0,
    kBall01 = 1,
    kNum = 2,
}
