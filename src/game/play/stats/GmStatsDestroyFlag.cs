/*
 * Bits that can be combined to tell how something was destroyed.
 */
namespace Quorvane.Game;

[Flags]
public enum GmStatsDestroyFlag : uint
{
    kBomb = 1,
    kAutoBomb = 2,
    kSpark = 4,
    kBlade = 8,
    kHomingLaser = 0x10,
    kTime = 0x20,
}
