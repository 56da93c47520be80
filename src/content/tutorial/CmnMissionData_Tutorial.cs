/*
 * Holds one entry for each of the ten tutorials, and each entry lists the missions of that lesson.
 * Nothing in an entry names its tutorial, so its position does: index 0 is tutorial 1, and an
 * entry put in between would shift those behind it. The waves in the lesson classes have to offer
 * enough for the goals set here.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>What the tutorial asks for: each lesson its own skill.</summary>
internal static class CmnMissionData_Tutorial
{
    /// <summary>
    /// Each entry opens with kTutorial_End, the only row with 1000 where the others have 0. Check a
    /// goal against its lesson before raising it: tutorial 2 wants 3 enemies by bomb, and
    /// Lesson02.Enemies places 9.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // tutorial 1
            new(kTutorial_End, 1000, 4),
            new(kDestruction, 0, 3, goal: 8),
            new(kGeneral_BombOne, 0, 3)),

        new( // tutorial 2
            new(kTutorial_End, 1000, 10),
            new(kGeneral_CancelByBomb, 0, 5, goal: 50),
            new(kDestruction_BombN, 0, 5, goal: 3)),

        new( // tutorial 3
            new(kTutorial_End, 1000, 20),
            new(kTutorial_AutoCollect, 0, 20)),

        new( // tutorial 4
            new(kTutorial_End, 1000, 20),
            new(kTutorial_SwitchPlyType, 0, 20)),

        new( // tutorial 5
            new(kTutorial_End, 1000, 25),
            new(kTutorial_Use_Spark, 0, 25),
            new(kSp_Spark_Use, 0, 25, goal: 2),
            new(kSp_Spark_DestructionN, 0, 25, goal: 5)),

        new( // tutorial 6
            new(kTutorial_End, 1000, 50),
            new(kTutorial_Use_Barrier, 0, 25),
            new(kSp_Barrier_Cancel, 0, 25, goal: 10)),

        new( // tutorial 7
            new(kTutorial_End, 1000, 50),
            new(kTutorial_Use_HomingLaser, 0, 25),
            new(kSp_HLaser_Destruction, 0, 25, goal: 3)),

        new( // tutorial 8
            new(kTutorial_End, 1000, 50),
            new(kTutorial_Use_Blade, 0, 25),
            new(kSp_Blade_Cancel, 0, 25, goal: 10)),

        new( // tutorial 9
            new(kTutorial_End, 1000, 50),
            new(kTutorial_Use_Time, 0, 25),
            new(kSp_Time_Destruction, 0, 25, goal: 3)),

        new( // tutorial 10
            new(kTutorial_End, 1000, 50),
            new(kTutorial_Use_Decoy, 0, 50)),
    ];
}
