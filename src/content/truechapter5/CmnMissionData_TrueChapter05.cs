/*
 * Holds the table of missions for the ten stages of the fifth true chapter, one
 * CmnMissionLevelSpec a stage, in stage order. It is plain data without logic: each inner entry
 * names a mission type, two numbers and, for score missions, a goal.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the fifth true chapter.</summary>
internal static class CmnMissionData_TrueChapter05
{
    /// <summary>
    /// T5-n stands at index n - 1, so T5-7 is at 6, and an entry put in between shifts all that
    /// follow for whoever reads by position. The lists differ in length, from four missions at T5-5
    /// to six at T5-3. A type may occur twice in one list: T5-3 has kGeneral_Score for 10,000,000
    /// and again for 15,000,000, so the type alone does not identify a mission. Readonly guards
    /// just the reference; the array's elements can still be overwritten, and every reader shares
    /// them.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // T5-1
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 200)),

        new( // T5-2
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T5-3
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kGeneral_Score, 10, 70, goal: 10_000_000),
            new(kGeneral_Score, 10, 100, goal: 15_000_000)),

        new( // T5-4
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T5-5
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100)),

        new( // T5-6
            new(kClear, 50, 70),
            new(kUnique_DefeatBoss, 70, 100),
            new(kUnique_DefeatBoss_NoMiss, 90, 170),
            new(kGeneral_Score, 10, 100, goal: 35_000_000),
            new(kGeneral_Score, 10, 100, goal: 50_000_000)),

        new( // T5-7
            new(kClear, 50, 70),
            new(kUnique_DefeatBoss, 70, 100),
            new(kUnique_DefeatBoss_NoMiss, 90, 170),
            new(kGeneral_Score, 10, 100, goal: 20_000_000),
            new(kGeneral_Score, 20, 100, goal: 30_000_000)),

        new( // T5-8
            new(kClear, 50, 70),
            new(kUnique_DefeatBoss, 70, 100),
            new(kUnique_DefeatBoss_NoMiss, 90, 170),
            new(kGeneral_Score, 10, 100, goal: 15_000_000),
            new(kGeneral_Score, 20, 100, goal: 25_000_000)),

        new( // T5-9
            new(kClear, 50, 70),
            new(kUnique_DefeatBoss, 70, 100),
            new(kUnique_DefeatBoss_NoMiss, 90, 170),
            new(kGeneral_Score, 10, 100, goal: 15_000_000),
            new(kGeneral_Score, 20, 100, goal: 25_000_000)),

        new( // T5-10
            new(kClear, 1000, 200),
            new(kClear_NoMiss, 0, 100),
            new(kClear_NoBomb, 0, 100),
            new(kClear_NoMissNoBomb, 0, 100)),
    ];
}
