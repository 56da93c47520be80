/*
 * Lists the missions of the second pre-chapter, one entry a stage. No entry holds its stage
 * number, so its place in the array has to follow the order of play; only missions that count
 * something name a goal.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the second pre-chapter.</summary>
internal static class CmnMissionData_PreChapter02
{
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // P2-1
            new(kClear, 500, 5),
            new(kGeneral_BombOne, 100, 5)),

        new( // P2-2
            new(kClear, 400, 5),
            new(kDestruction, 100, 5, goal: 35)),

        new( // P2-3
            new(kClear, 1000, 10),
            new(kGeneral_Item, 0, 5, goal: 50),
            new(kGeneral_BombOne, 0, 5),
            new(kDestruction, 0, 5, goal: 50)),
    ];
}
