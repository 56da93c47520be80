/*
 * Builds a static table once, when the type is initialised, with one spec per level and each spec
 * a list of missions.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the first pre-chapter.</summary>
internal static class CmnMissionData_PreChapter01
{
    /// <summary>
    /// No entry names its level, only its place does: index 0 is P1-1, index 2 is P1-3, so keep the
    /// order. The array is readonly, its elements are not.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // P1-1
            new(kClear, 500, 5),
            new(kDestruction, 100, 5, goal: 3)),

        new( // P1-2
            new(kClear, 400, 5),
            new(kGeneral_Item, 100, 5, goal: 3)),

        new( // P1-3
            new(kClear, 1000, 10),
            new(kGeneral_Item, 0, 5, goal: 15),
            new(kGeneral_BombOne, 0, 5),
            new(kDestruction, 0, 5, goal: 5)),
    ];
}
