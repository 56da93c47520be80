namespace Quorvane.Game;

/// <summary>The two balls of the first boss, named after the sides from which they enter.</summary>
public enum GmBoss01PartsType
{
    /// <summary>Left.</summary>
    kBall00 = 0,

    /// <summary>Right.</summary>
    kBall01 = 1,

    kNum = 2,
}
