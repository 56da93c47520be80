/*
 * Single bits to be combined in the m_flag of an enemy's look, so a new one takes the next power
 * of two, 16.
 */
namespace Quorvane.Game;

[Flags]
public enum GmEmyAppFlag : uint
{
    kNone = 0,
    kGround = 1,
    kStageObj = 2,
    kObstacle = 4,
    kAlwaysDrawBackGlow = 8,
}
