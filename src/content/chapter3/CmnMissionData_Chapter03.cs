/*
 * Lists the missions of stages 3-1 to 3-10 as plain data, eight to a stage, in one array that is
 * built once. An entry doesn't hold the number of its stage: only its place says it, so index 0 is
 * 3-1 and index 4 is 3-5, and an entry put in between would shift those behind it. The goals
 * belong to what the level scripts of the same stage send in, so a change to the waves there can
 * put a goal out of reach or make it trivial.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the third chapter.</summary>
internal static class CmnMissionData_Chapter03
{
    /// <summary>
    /// Each stage opens with kClear. A kind may come twice in one stage with different goals, as
    /// kGeneral_Cancel does in 3-3 with 1000 and 1500, so stage and kind together don't single out
    /// a mission. Where goal or is_secret is left out, the constructor's default holds. Some goals
    /// go together: 2 battleships and 16 parts in 3-7, 4 and 32 in 3-8, which is eight parts to a
    /// ship both times, so change them as a pair. In 3-10 the first number is 1000 for kClear and 0
    /// for the seven others, which are all secret. The field is readonly, but its elements can
    /// still be replaced.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // 3-1
            new(kClear, 25, 25),
            new(kClear_NoMiss, 25, 20),
            new(kClear_NoBomb, 15, 20),
            new(kClear_Destruction, 20, 20, goal: 80),
            new(kGeneral_Item, 20, 25, goal: 1000),
            new(kGeneral_ScoreMulti, 20, 25, goal: 250),
            new(kDestruction_BombN, 15, 20, goal: 30),
            new(kGeneral_Score, 15, 20, goal: 100_000)),

        new( // 3-2
            new(kClear, 25, 25),
            new(kClear_NoMiss, 25, 20),
            new(kClear_NoBomb, 15, 20),
            new(kClear_Destruction, 20, 30, goal: 80),
            new(kClear_BombStock, 20, 20, goal: 5),
            new(kGeneral_ScoreMulti, 20, 25, goal: 300),
            new(kSp_Spark_DestructionN, 15, 25, goal: 15),
            new(kGeneral_Score, 20, 20, goal: 100_000)),

        new( // 3-3
            new(kClear, 25, 25),
            new(kClear_NoMiss, 25, 20),
            new(kClear_Destruction, 20, 20, goal: 60),
            new(kGeneral_Cancel, 15, 25, goal: 1000),
            new(kGeneral_Cancel, 15, 35, goal: 1500),
            new(kSp_Spark_BombDestruction, 20, 20, goal: 15),
            new(kSp_Barrier_Cancel, 20, 20, goal: 30),
            new(kGeneral_Score, 20, 20, goal: 200_000)),

        new( // 3-4
            new(kClear, 25, 25),
            new(kClear_NoMiss, 25, 20),
            new(kGeneral_GetHiddenBombItem, 20, 25),
            new(kDestruction, 20, 30, goal: 150),
            new(kDestruction_Obstacle, 20, 20, goal: 50),
            new(kDestruction_Obstacle, 20, 25, goal: 80),
            new(kUnique_DestructionAll_OJ01, 20, 30, goal: 10, is_secret: true),
            new(kGeneral_Score, 20, 20, goal: 800_000)),

        new( // 3-5
            new(kClear, 100, 55),
            new(kClear_NoMiss, 10, 30),
            new(kClear_NoMissNoBomb, 10, 30),
            new(kClear_Destruction100, 10, 40),
            new(kDestruction_Obstacle, 10, 20, goal: 10),
            new(kDestruction_OG04, 10, 25, goal: 8, is_secret: true),
            new(kDestruction_OG05, 10, 25, goal: 5, is_secret: true),
            new(kDestruction_LargeEnemy, 10, 20, is_secret: true)),

        new( // 3-6
            new(kClear, 25, 30),
            new(kClear_NoMiss, 25, 20),
            new(kClear_NoBomb, 20, 25),
            new(kDestruction_Obstacle, 20, 30, goal: 9),
            new(kDestruction_OG04, 20, 25, goal: 3, is_secret: true),
            new(kDestruction_OG05, 20, 25, goal: 2, is_secret: true),
            new(kSp_HLaser_Destruction, 20, 20, goal: 3),
            new(kGeneral_Score, 25, 30, goal: 500_000)),

        new( // 3-7
            new(kClear, 25, 30),
            new(kClear_NoMiss, 25, 20),
            new(kDestruction, 20, 30, goal: 350),
            new(kDestruction_BattleshipOne, 20, 15),
            new(kDestruction_BattleshipN, 20, 25, goal: 2),
            new(kDestruction_BattleshipPartsAll, 20, 40, goal: 16, is_secret: true),
            new(kSp_Barrier_Cancel, 20, 30, goal: 100),
            new(kSp_HLaser_Destruction, 20, 25, goal: 5)),

        new( // 3-8
            new(kClear, 25, 30),
            new(kClear_NoMiss, 25, 20),
            new(kGeneral_ScoreMulti, 20, 30, goal: 900),
            new(kDestruction_BattleshipN, 20, 30, goal: 4),
            new(kDestruction_BattleshipPartsAll, 20, 80, goal: 32, is_secret: true),
            new(kSp_Barrier_Cancel, 20, 30, goal: 150),
            new(kSp_Spark_BombDestruction, 20, 30, goal: 60),
            new(kSp_HLaser_Destruction, 20, 25, goal: 5)),

        new( // 3-9
            new(kClear, 100, 30),
            new(kClear_DestructionNumLEqual, 10, 80, goal: 2),
            new(kGeneral_ScoreMulti, 10, 40, goal: 1500),
            new(kGeneral_GetHiddenBombItem, 10, 50),
            new(kDestruction, 10, 20, goal: 100),
            new(kDestruction_BombN, 10, 30, goal: 70),
            new(kDestruction_LargeEnemy, 10, 40, is_secret: true),
            new(kSp_Spark_Extra_Destruction, 10, 40, goal: 50)),

        new( // 3-10
            new(kClear, 1000, 60),
            new(kClear_NoMiss, 0, 35, is_secret: true),
            new(kGeneral_ScoreMulti, 0, 35, goal: 1300, is_secret: true),
            new(kGeneral_Cancel, 0, 45, goal: 5000, is_secret: true),
            new(kDestruction_Obstacle, 0, 40, goal: 55, is_secret: true),
            new(kSp_Spark_BombDestruction, 0, 40, goal: 100, is_secret: true),
            new(kSp_Barrier_Cancel, 0, 35, goal: 700, is_secret: true),
            new(kBoss_AllParts, 0, 45, is_secret: true)),
    ];
}
