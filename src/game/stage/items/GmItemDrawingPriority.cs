/*
 * Numbers three places in a drawing order; kNum is their count.
 */
namespace Quorvane.Game;

public enum GmItemDrawingPriority
{
    kGround = 0,
    kSky = 1,
    kTop = 2,
    kNum = 3,
}
