/*
 * Lays out a fixed table of mission sets, one entry for each stage of the chapter, with no logic
 * of its own.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the third pre-chapter.</summary>
internal static class CmnMissionData_PreChapter03
{
    /// <summary>
    /// Nothing inside an entry names its stage, so only the order ties the two together.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // P3-1
            new(kClear, 400, 5),
            new(kGeneral_Item, 100, 5, goal: 150),
            new(kGeneral_BombOne, 100, 5)),

        new( // P3-2
            new(kClear, 400, 5),
            new(kGeneral_Item, 100, 5, goal: 40),
            new(kDestruction, 100, 5, goal: 25)),

        new( // P3-3
            new(kClear, 1000, 10),
            new(kGeneral_Item, 0, 5, goal: 500),
            new(kGeneral_BombOne, 0, 5),
            new(kDestruction, 0, 5, goal: 10)),
    ];
}
