/*
 * Holds a table and no logic: one spec a stage, built from its missions, whose kinds are named
 * bare through the static using. Each spec opens with the same four kinds, from a plain clear to
 * one without miss or bomb. What follows is fitted to the stage: destruction in the first eight,
 * two scores in the last two.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the third true chapter.</summary>
internal static class CmnMissionData_TrueChapter03
{
    /// <summary>
    /// An entry carries no stage number: T3-1 to T3-10 stand only in the comments, so a spec put in
    /// between shifts all that follow. A goal is given where the kind needs a figure, as 220 for
    /// kDestruction in T3-4; the two score missions of T3-9 share a kind and are told apart by
    /// their goals. The last stage has 1000 as the first number of its plain clear and 0 for its
    /// other five missions, where T3-1 spreads 90, 50, 30, 50 and 10.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // T3-1
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T3-2
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T3-3
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T3-4
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kDestruction, 10, 150, goal: 220)),

        new( // T3-5
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T3-6
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 300)),

        new( // T3-7
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100Parts, 10, 300)),

        new( // T3-8
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100Parts, 10, 300)),

        new( // T3-9
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kGeneral_Score, 20, 70, goal: 7_000_000),
            new(kGeneral_Score, 20, 200, goal: 10_000_000)),

        new( // T3-10
            new(kClear, 1000, 150),
            new(kClear_NoMiss, 0, 50),
            new(kClear_NoBomb, 0, 50),
            new(kClear_NoMissNoBomb, 0, 100),
            new(kGeneral_Score, 0, 70, goal: 20_000_000),
            new(kGeneral_Score, 0, 80, goal: 30_000_000)),
    ];
}
