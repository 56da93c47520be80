/*
 * Lists the missions of the ten stages of the second true chapter as plain data, one
 * CmnMissionLevelSpec a stage. Every stage has the same four clear missions, with and without
 * misses and bombs, and what follows them depends on the stage: full destruction up to T2-8, two
 * score goals in T2-9 and T2-10.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the second true chapter.</summary>
internal static class CmnMissionData_TrueChapter02
{
    /// <summary>
    /// The stage is told only by position: T2-1 is at index 0 and T2-10 at index 9, so an entry put
    /// in or moved shifts the ones behind it. The lengths differ, five missions up to T2-8 and six
    /// in the last two, where kGeneral_Score stands twice and only its goal and numbers tell the
    /// two apart, 7 and 10 million in T2-9, 15 and 20 million in T2-10. T2-10 also breaks the
    /// pattern of the first numbers: 1000 for kClear and 0 for the rest. The field is readonly, but
    /// its elements can still be overwritten.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // T2-1
            new(kClear, 90, 70),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T2-2
            new(kClear, 90, 70),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T2-3
            new(kClear, 90, 70),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T2-4
            new(kClear, 90, 70),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T2-5
            new(kClear, 90, 70),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T2-6
            new(kClear, 90, 70),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T2-7
            new(kClear, 90, 80),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T2-8
            new(kClear, 90, 80),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T2-9
            new(kClear, 90, 80),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kGeneral_Score, 20, 70, goal: 7_000_000),
            new(kGeneral_Score, 20, 80, goal: 10_000_000)),

        new( // T2-10
            new(kClear, 1000, 150),
            new(kClear_NoMiss, 0, 50),
            new(kClear_NoBomb, 0, 50),
            new(kClear_NoMissNoBomb, 0, 100),
            new(kGeneral_Score, 0, 70, goal: 15_000_000),
            new(kGeneral_Score, 0, 80, goal: 20_000_000)),
    ];
}
