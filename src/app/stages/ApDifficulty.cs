/*
 * Numbers the difficulties from easiest to hardest; kNum is their count.
 */
namespace Quorvane.App;

public enum ApDifficulty
{
    kNovice = 0,
    kEasy = 1,
    kNormal = 2,
    kHard = 3,
    kVeryHard = 4,
    kNum = 5,
}
