/*
 * Ranks enemies for drawing, as named by m_drawing_priority of their spec; kNum is the count, not
 * a rank.
 */
namespace Quorvane.Game;

public enum GmEmyDrawingPriority
{
    kLowest = 0,
    kLow = 1,
    kMiddle = 2,
    kHigh = 3,
    kHighest = 4,
    kOverPlayer1 = 5,
    kOverPlayer2 = 6,
    kOverPlayer3 = 7,
    kNum = 8,
}
