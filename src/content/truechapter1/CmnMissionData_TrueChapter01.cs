/*
 * Holds the mission sets of ten stages as plain data, one entry a stage. The first eight share one
 * pattern of five missions, with the same first numbers in each (90, 50, 30, 50, 10) and second
 * numbers that stay or grow from stage to stage. The last two drop kClear_Destruction100 and take
 * two score goals in its place.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the first true chapter.</summary>
internal static class CmnMissionData_TrueChapter01
{
    /// <summary>
    /// An entry doesn't name its stage, so its place in the array is the only link: a new one in
    /// the middle would move those behind it. A kind may stand twice, as kGeneral_Score does in the
    /// ninth with 7 and 10 million, so it can't serve as a key for a mission. In the tenth only
    /// kClear has a first number above 0, its 1000; in the first eight they add up to 230.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // T1-1
            new(kClear, 90, 40),
            new(kClear_NoMiss, 50, 30),
            new(kClear_NoBomb, 30, 30),
            new(kClear_NoMissNoBomb, 50, 40),
            new(kClear_Destruction100, 10, 30)),

        new( // T1-2
            new(kClear, 90, 40),
            new(kClear_NoMiss, 50, 30),
            new(kClear_NoBomb, 30, 30),
            new(kClear_NoMissNoBomb, 50, 40),
            new(kClear_Destruction100, 10, 30)),

        new( // T1-3
            new(kClear, 90, 50),
            new(kClear_NoMiss, 50, 30),
            new(kClear_NoBomb, 30, 30),
            new(kClear_NoMissNoBomb, 50, 50),
            new(kClear_Destruction100, 10, 50)),

        new( // T1-4
            new(kClear, 90, 50),
            new(kClear_NoMiss, 50, 30),
            new(kClear_NoBomb, 30, 30),
            new(kClear_NoMissNoBomb, 50, 70),
            new(kClear_Destruction100, 10, 50)),

        new( // T1-5
            new(kClear, 90, 60),
            new(kClear_NoMiss, 50, 40),
            new(kClear_NoBomb, 30, 40),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T1-6
            new(kClear, 90, 60),
            new(kClear_NoMiss, 50, 40),
            new(kClear_NoBomb, 30, 40),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T1-7
            new(kClear, 90, 60),
            new(kClear_NoMiss, 50, 40),
            new(kClear_NoBomb, 30, 40),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T1-8
            new(kClear, 90, 60),
            new(kClear_NoMiss, 50, 40),
            new(kClear_NoBomb, 30, 40),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T1-9
            new(kClear, 90, 60),
            new(kClear_NoMiss, 50, 40),
            new(kClear_NoBomb, 30, 40),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kGeneral_Score, 20, 60, goal: 7_000_000),
            new(kGeneral_Score, 20, 70, goal: 10_000_000)),

        new( // T1-10
            new(kClear, 1000, 150),
            new(kClear_NoMiss, 0, 50),
            new(kClear_NoBomb, 0, 50),
            new(kClear_NoMissNoBomb, 0, 100),
            new(kGeneral_Score, 0, 60, goal: 15_000_000),
            new(kGeneral_Score, 0, 70, goal: 20_000_000)),
    ];
}
