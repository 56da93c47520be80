/*
 * Numbers the game modes; ApDefinition's mode names are indexed by them.
 */
namespace Quorvane.App;

public enum ApGameMode
{
    kTutorial = 0,
    kTestFlight = 1,
    kChapter = 2,
    kTrueChapter = 3,
    kPreChapter = 4,
    kEndless = 5,
    kAccel = 6,
    kChallenge = 7,
}
