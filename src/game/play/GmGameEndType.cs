/*
 * Ways a play can end; replays store the value as a byte, so the numbers must stay.
 */
namespace Quorvane.Game;

public enum GmGameEndType
{
    kNone = 0,
    kClear = 1,
    kGameOver = 2,
    kQuit = 3,
    kRestart = 4,
    kReport = 5,
    kNum = 6,
}
