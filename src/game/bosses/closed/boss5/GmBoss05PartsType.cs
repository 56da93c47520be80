namespace Quorvane.Game;

/// <summary>Places for balls. Which of them are taken, and by what, differs from grade to grade.</summary>
public enum GmBoss05PartsType
{
    kBall00 = 0,
    kBall01 = 1,
    kBall02 = 2,
    kBall03 = 3,
    kBall04 = 4,
    kNum = 5,
}
