/*
 * Lists what can be achieved in stages 5-1 to 5-10, as data with no logic of its own. The outer
 * array has one entry per stage and each entry has eight missions, so a mission is found by the
 * place of its stage and its own place within the entry. A mission is a CmnMissionType, two plain
 * numbers and, where the type counts towards something, a goal; is_secret marks some of them.
 * Nothing here tests whether a goal is met or whether the table is complete, so a type and its
 * goal have to be matched by hand.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the fifth chapter.</summary>
internal static class CmnMissionData_Chapter05
{
    /// <summary>
    /// The stage numbers stand only in comments. The place in the array ties an entry to its stage:
    /// index 0 is 5-1 and index 9 is 5-10, and an entry put in between would shift those after it.
    /// A type may come back within a stage with another goal, as kClear_Destruction does in 5-1
    /// with 70, 80 and 98, so the type alone does not tell two missions apart. A goal or is_secret
    /// left out takes the constructor's default. readonly protects the reference, not the elements,
    /// so readers must not write to them.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // 5-1
            new(kClear, 30, 35),
            new(kClear_NoMiss, 35, 40),
            new(kClear_NoMissNoBomb, 40, 50),
            new(kClear_Destruction, 20, 15, goal: 70),
            new(kClear_Destruction, 20, 25, goal: 80),
            new(kClear_Destruction, 20, 25, goal: 98),
            new(kSp_Blade_Destruction, 20, 30, goal: 10),
            new(kGeneral_Score, 20, 40, goal: 300_000)),

        new( // 5-2
            new(kClear, 35, 35),
            new(kClear_NoMiss, 35, 30),
            new(kGeneral_Item, 25, 30, goal: 4000),
            new(kGeneral_ScoreMulti, 20, 35, goal: 600),
            new(kGeneral_NoControl, 20, 30, goal: 10, is_secret: true),
            new(kGeneral_NoMove, 20, 40, goal: 30, is_secret: true),
            new(kSp_Spark_HLaser_Destruction, 35, 35, goal: 10),
            new(kSp_Spark_Blade_Destruction, 35, 35, goal: 24)),

        new( // 5-3
            new(kClear, 30, 35),
            new(kClear_NoMiss, 35, 30),
            new(kClear_NoBomb, 40, 30),
            new(kClear_NoMissNoBomb, 20, 40),
            new(kGeneral_ScoreMulti, 20, 45, goal: 1500),
            new(kGeneral_BombN, 30, 30, goal: 15),
            new(kDestruction, 20, 35, goal: 45),
            new(kSp_Use, 30, 35, goal: 20)),

        new( // 5-4
            new(kClear, 30, 40),
            new(kClear_NoMiss, 35, 30),
            new(kClear_NoMissNoBomb, 40, 40),
            new(kClear_Time, 35, 35, goal: 40),
            new(kGeneral_Cancel, 30, 35, goal: 4000),
            new(kDestruction, 25, 35, goal: 250),
            new(kSp_Spark_Extra_Destruction, 30, 40, goal: 100),
            new(kSp_Spark_Time_Destruction, 30, 40, goal: 60)),

        new( // 5-5
            new(kClear, 40, 65),
            new(kClear_NoMiss, 40, 40),
            new(kClear_NoMissNoBomb_Laser, 20, 80),
            new(kClear_NoMissNoBomb_Wide, 20, 80),
            new(kDestruction, 10, 40, goal: 100),
            new(kUnique_NoMissNoBombStayAgainstM03, 15, 30, goal: 30, is_secret: true),
            new(kUnique_NoMissNoBombStayAgainstM03, 15, 40, goal: 45, is_secret: true),
            new(kUnique_NoMissNoBombStayAgainstM03, 10, 60, goal: 60, is_secret: true)),

        new( // 5-6
            new(kClear, 30, 40),
            new(kGeneral_ScoreMulti, 10, 40, goal: 700),
            new(kGeneral_ScoreMulti, 10, 70, goal: 3200),
            new(kDestruction, 10, 50, goal: 700),
            new(kUnique_DefeatBoss, 30, 60),
            new(kGeneral_Score, 5, 50, goal: 1_000_000),
            new(kGeneral_Score, 5, 60, goal: 10_000_000),
            new(kGeneral_Score, 5, 70, goal: 20_000_000)),

        new( // 5-7
            new(kClear, 30, 40),
            new(kGeneral_ScoreMulti, 10, 40, goal: 700),
            new(kGeneral_ScoreMulti, 10, 70, goal: 2700),
            new(kUnique_DefeatBoss, 30, 60),
            new(kBoss_Boss02Re_DefeatMiniAtTheSameTime, 10, 50, is_secret: true),
            new(kGeneral_Score, 5, 50, goal: 1_000_000),
            new(kGeneral_Score, 5, 60, goal: 10_000_000),
            new(kGeneral_Score, 5, 70, goal: 20_000_000)),

        new( // 5-8
            new(kClear, 30, 40),
            new(kGeneral_ScoreMulti, 10, 40, goal: 700),
            new(kGeneral_ScoreMulti, 10, 70, goal: 3000),
            new(kDestruction_Obstacle, 10, 50, goal: 35),
            new(kUnique_DefeatBoss, 30, 60),
            new(kGeneral_Score, 5, 50, goal: 1_000_000),
            new(kGeneral_Score, 5, 60, goal: 10_000_000),
            new(kGeneral_Score, 5, 70, goal: 20_000_000)),

        new( // 5-9
            new(kClear, 30, 40),
            new(kGeneral_Item, 10, 50, goal: 20_000),
            new(kGeneral_ScoreMulti, 10, 40, goal: 700),
            new(kGeneral_ScoreMulti, 10, 70, goal: 4000),
            new(kUnique_DefeatBoss, 30, 60),
            new(kGeneral_Score, 5, 50, goal: 1_000_000),
            new(kGeneral_Score, 5, 60, goal: 10_000_000),
            new(kGeneral_Score, 5, 70, goal: 25_000_000)),

        new( // 5-10
            new(kClear, 1000, 80),
            new(kClear_NoMiss, 0, 50, is_secret: true),
            new(kClear_NoBomb, 0, 50, is_secret: true),
            new(kClear_NoSp, 0, 50, is_secret: true),
            new(kClear_NoMissNoBomb, 0, 60, is_secret: true),
            new(kClear_NoMissNoSp, 0, 50, is_secret: true),
            new(kClear_NoBombNoSp, 0, 60, is_secret: true),
            new(kClear_NoMissNoBombNoSp, 0, 80, is_secret: true)),
    ];
}
