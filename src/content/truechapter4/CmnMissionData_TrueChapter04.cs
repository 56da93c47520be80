/*
 * Holds a fixed table of missions for the ten stages of a chapter, one CmnMissionLevelSpec a
 * stage, each built from five or six missions. It only holds data and runs no logic of its own.
 * The bare mission names come from the static import of CmnMissionType.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the fourth true chapter.</summary>
internal static class CmnMissionData_TrueChapter04
{
    /// <summary>
    /// The entries stand in stage order, T4-1 first, so a new one belongs at its stage's place.
    /// Each begins with the same four missions for clearing. Stages 1 to 8 add
    /// kClear_Destruction100, whose last number is 100 for the first three, 250 for the fourth and
    /// 200 for the rest. Stages 9 and 10 have two kGeneral_Score missions instead, told apart by
    /// their goal, the lower one first: 7 and 12 million, then 15 and 25 million. In the last stage
    /// only kClear has a first number other than 0. The field is readonly, but that guards the
    /// reference alone, not the elements of the array.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // T4-1
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T4-2
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T4-3
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 100)),

        new( // T4-4
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 250)),

        new( // T4-5
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 200)),

        new( // T4-6
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 200)),

        new( // T4-7
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 200)),

        new( // T4-8
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kClear_Destruction100, 10, 200)),

        new( // T4-9
            new(kClear, 90, 100),
            new(kClear_NoMiss, 50, 50),
            new(kClear_NoBomb, 30, 50),
            new(kClear_NoMissNoBomb, 50, 100),
            new(kGeneral_Score, 20, 70, goal: 7_000_000),
            new(kGeneral_Score, 20, 100, goal: 12_000_000)),

        new( // T4-10
            new(kClear, 1000, 150),
            new(kClear_NoMiss, 0, 50),
            new(kClear_NoBomb, 0, 50),
            new(kClear_NoMissNoBomb, 0, 100),
            new(kGeneral_Score, 0, 70, goal: 15_000_000),
            new(kGeneral_Score, 0, 80, goal: 25_000_000)),
    ];
}
