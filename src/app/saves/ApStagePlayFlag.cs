/*
 * Four bits, 1 + 2 + 4 + 8 = kMask_All; stage repair zeroes larger values.
 */
namespace Quorvane.App;

[Flags]
public enum ApStagePlayFlag : uint
{
    kNoMiss = 1,
    kNoBomb = 2,
    kPerfect = 4,
    kNoContinue = 8,
    kMask_All = 0xf,
}
