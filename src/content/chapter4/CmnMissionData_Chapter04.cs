/*
 * Holds the mission table of a chapter as plain data: a row for each of its ten stages, and eight
 * missions in each row. A mission is its kind, two numbers given by position, and, where the kind
 * needs one, a goal to reach. Nothing is computed here, so a change of balance is a change of
 * these literals. The rows stand in the same order as the lines of Chapter4Levels.kStages, and a
 * stage that is added or moved there needs its row to follow.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the fourth chapter.</summary>
internal static class CmnMissionData_Chapter04
{
    /// <summary>
    /// A row carries no stage number, only a remark, so its place tells whose it is: index 0 is 4-1
    /// and index 8 is 4-9. Each row opens with kClear and then kClear_NoMiss. Where a kind comes
    /// twice or more in a row, the goal rises and the second number rises with it: in 4-8 the
    /// obstacles go 27, 40, 51 against 20, 25, 35. Kinds that say all by themselves, such as
    /// kClear_NoBomb, leave the goal out. In 4-10 all but kClear are secret and have 0 as their
    /// first number. The field is readonly, but the array's elements can still be replaced.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // 4-1
            new(kClear, 25, 30),
            new(kClear_NoMiss, 20, 30),
            new(kClear_Destruction, 20, 20, goal: 75),
            new(kGeneral_Item, 20, 25, goal: 2000),
            new(kGeneral_Cancel, 20, 25, goal: 1000),
            new(kGeneral_Cancel, 20, 30, goal: 1300),
            new(kSp_Blade_Cancel, 20, 30, goal: 5),
            new(kGeneral_Score, 20, 30, goal: 250_000)),

        new( // 4-2
            new(kClear, 25, 30),
            new(kClear_NoMiss, 20, 30),
            new(kClear_Destruction, 20, 35, goal: 85),
            new(kSp_Spark_BombDestruction, 20, 15, goal: 45),
            new(kSp_Spark_BombDestruction, 20, 25, goal: 90),
            new(kSp_Barrier_Cancel, 20, 40, goal: 200),
            new(kSp_Blade_Cancel, 20, 25, goal: 30),
            new(kGeneral_Score, 20, 30, goal: 1_800_000)),

        new( // 4-3
            new(kClear, 25, 30),
            new(kClear_NoMiss, 20, 30),
            new(kGeneral_CancelByBomb, 20, 15, goal: 500),
            new(kGeneral_CancelByBomb, 20, 25, goal: 800),
            new(kDestruction_OG05, 20, 30, goal: 10, is_secret: true),
            new(kSp_Barrier_Cancel, 20, 30, goal: 200),
            new(kSp_Blade_Cancel, 20, 30, goal: 200),
            new(kSp_Spark_HLaser_Destruction, 20, 35, goal: 5)),

        new( // 4-4
            new(kClear, 30, 30),
            new(kClear_NoMiss, 20, 25),
            new(kClear_NoBomb, 20, 25),
            new(kClear_NoSp, 20, 30),
            new(kClear_NoMissNoBomb, 20, 40),
            new(kClear_NoMissNoSp, 20, 40),
            new(kClear_NoMissNoBombNoSp, 20, 40),
            new(kGeneral_Cancel, 20, 30, goal: 3000)),

        new( // 4-5
            new(kClear, 100, 60),
            new(kClear_NoMiss, 10, 30),
            new(kClear_NoMissNoBomb, 10, 40),
            new(kClear_Destruction100, 10, 40),
            new(kDestruction_LargeEnemy, 10, 30, is_secret: true),
            new(kSp_Use, 10, 35, goal: 15),
            new(kSp_Spark_BombDestruction, 10, 30, goal: 50),
            new(kSp_Spark_Extra_Destruction, 10, 35, goal: 75)),

        new( // 4-6
            new(kClear, 30, 35),
            new(kClear_NoMiss, 20, 35),
            new(kClear_NoBomb, 20, 20),
            new(kGeneral_Cancel, 20, 30, goal: 2000),
            new(kDestruction, 20, 30, goal: 120),
            new(kSp_Time_Destruction, 20, 15, goal: 5),
            new(kSp_Time_Destruction, 15, 30, goal: 40),
            new(kGeneral_Score, 20, 40, goal: 700_000)),

        new( // 4-7
            new(kClear, 30, 35),
            new(kClear_NoMiss, 25, 35),
            new(kClear_NoBomb, 20, 30),
            new(kClear_Destruction, 20, 15, goal: 70),
            new(kClear_Destruction, 20, 25, goal: 90),
            new(kGeneral_Cancel, 20, 25, goal: 1000),
            new(kGeneral_Cancel, 20, 35, goal: 2000),
            new(kSp_Spark_Time_Destruction, 15, 40, goal: 20)),

        new( // 4-8
            new(kClear, 30, 35),
            new(kClear_NoMiss, 25, 35),
            new(kClear_NoBomb, 20, 30),
            new(kClear_NoMissNoBomb, 20, 40),
            new(kGeneral_ScoreMulti, 20, 40, goal: 850),
            new(kDestruction_Obstacle, 20, 20, goal: 27),
            new(kDestruction_Obstacle, 15, 25, goal: 40),
            new(kDestruction_Obstacle, 10, 35, goal: 51)),

        new( // 4-9
            new(kClear, 100, 35),
            new(kClear_NoMiss, 10, 20),
            new(kGeneral_ScoreMulti, 10, 40, goal: 2500),
            new(kGeneral_GetHiddenBombItem, 10, 35),
            new(kDestruction_BombN, 10, 40, goal: 120),
            new(kDestruction_Obstacle, 10, 50, goal: 110),
            new(kDestruction_LargeEnemy, 10, 40, is_secret: true),
            new(kSp_Spark_Time_Destruction, 10, 50, goal: 70)),

        new( // 4-10
            new(kClear, 1000, 70),
            new(kClear_NoMiss, 0, 40, is_secret: true),
            new(kClear_NoMissNoBomb, 0, 50, is_secret: true),
            new(kGeneral_Item, 0, 55, goal: 12_000, is_secret: true),
            new(kDestruction_AutoBomb, 0, 45, goal: 8, is_secret: true),
            new(kBoss_AllParts, 0, 50, is_secret: true),
            new(kBoss_Boss04Re_NoControl, 0, 50, goal: 15, is_secret: true),
            new(kGeneral_Score, 0, 50, goal: 5_000_000, is_secret: true)),
    ];
}
