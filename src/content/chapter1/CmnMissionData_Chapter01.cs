/*
 * The table lists, stage by stage, which missions the first chapter sets; it is plain data without
 * logic. Its outer order carries the meaning: only a trailing comment names the stage of an entry,
 * so the ten entries have to run parallel to the ten lines of Chapter1Levels.kStages.
 * StaticTables.Find picks the static fields of this namespace by their exact type and sorts them
 * by class name, ordinally. A table of this type can thus be found without being registered, and
 * the two digits in the class name keep 01 ahead of 10.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the first chapter.</summary>
internal static class CmnMissionData_Chapter01
{
    /// <summary>
    /// An entry's place is its stage, so 1-7 has to stay at index 6. Within a stage the list opens
    /// with kClear and grows from five missions in 1-1 to eight from 1-5 on. Kinds that count or
    /// measure take a goal, the others leave it out: kDestruction_BombN has 8 in 1-4,
    /// kDestruction_BombOne in 1-2 has none. A kind may return with rising goals, as kGeneral_Score
    /// does in 1-5 with 50,000, 100,000 and 200,000. The field is readonly but its elements are
    /// not, and readers share the one array.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // 1-1
            new(kClear, 30, 10),
            new(kGeneral_Item, 20, 10, goal: 3),
            new(kGeneral_BombOne, 30, 10),
            new(kClear_NoMiss_NoKill, 50, 50, is_secret: true),
            new(kGeneral_Score, 20, 10, goal: 3000)),

        new( // 1-2
            new(kClear, 30, 10),
            new(kGeneral_Item, 20, 10, goal: 20),
            new(kDestruction, 20, 10, goal: 10),
            new(kDestruction_BombOne, 20, 10),
            new(kGeneral_Score, 30, 10, goal: 5000)),

        new( // 1-3
            new(kClear, 30, 15),
            new(kClear_Destruction, 20, 10, goal: 50),
            new(kClear_Time, 30, 20, goal: 25),
            new(kGeneral_Item, 20, 10, goal: 40),
            new(kDestruction_BombN, 20, 10, goal: 3),
            new(kGeneral_Score, 20, 10, goal: 5000)),

        new( // 1-4
            new(kClear, 30, 20),
            new(kClear_Destruction, 20, 15, goal: 65),
            new(kClear_Time, 20, 15, goal: 30),
            new(kGeneral_Item, 20, 10, goal: 60),
            new(kGeneral_ScoreMulti, 30, 20, goal: 70),
            new(kDestruction_BombN, 20, 10, goal: 8),
            new(kGeneral_Score, 20, 10, goal: 8000)),

        new( // 1-5
            new(kClear, 100, 40),
            new(kClear_NoMiss, 10, 20),
            new(kClear_NoBomb, 10, 20),
            new(kClear_Destruction, 10, 10, goal: 80),
            new(kGeneral_Cancel, 10, 20, goal: 300),
            new(kGeneral_Score, 10, 10, goal: 50_000),
            new(kGeneral_Score, 10, 10, goal: 100_000),
            new(kGeneral_Score, 10, 20, goal: 200_000)),

        new( // 1-6
            new(kClear, 30, 20),
            new(kClear_NoMiss, 20, 15),
            new(kGeneral_ScoreMulti, 20, 20, goal: 150),
            new(kGeneral_BombN, 10, 10, goal: 2),
            new(kDestruction, 20, 10, goal: 150),
            new(kDestruction_BombN, 20, 20, goal: 20),
            new(kClear_DestroyAllGround, 50, 30, is_secret: true),
            new(kGeneral_Score, 20, 15, goal: 35_000)),

        new( // 1-7
            new(kClear, 30, 20),
            new(kClear_NoMiss, 20, 15),
            new(kGeneral_Item, 20, 10, goal: 300),
            new(kGeneral_ScoreMulti, 20, 20, goal: 170),
            new(kGeneral_BombN, 20, 10, goal: 3),
            new(kDestruction_BombN, 20, 20, goal: 15),
            new(kClear_DestroyAllGround, 50, 50, is_secret: true),
            new(kGeneral_Score, 20, 15, goal: 50_000)),

        new( // 1-8
            new(kClear, 30, 20),
            new(kClear_NoMiss, 20, 20),
            new(kClear_Time, 30, 15, goal: 40),
            new(kGeneral_Item, 20, 10, goal: 500),
            new(kGeneral_ScoreMulti, 30, 20, goal: 180),
            new(kGeneral_Cancel, 20, 20, goal: 250),
            new(kGeneral_Cancel, 30, 30, goal: 350),
            new(kGeneral_Score, 20, 20, goal: 80_000)),

        new( // 1-9
            new(kClear, 100, 20),
            new(kClear_NoMiss, 10, 20),
            new(kGeneral_ScoreMulti, 10, 30, goal: 2500),
            new(kGeneral_Cancel, 10, 30, goal: 1500),
            new(kGeneral_GetHiddenBombItem, 10, 10),
            new(kDestruction, 10, 30, goal: 700),
            new(kDestruction_BombN, 10, 30, goal: 250),
            new(kGeneral_Score, 10, 30, goal: 4_000_000)),

        new( // 1-10
            new(kClear, 1000, 50),
            new(kClear_NoMiss, 0, 30, is_secret: true),
            new(kGeneral_Cancel, 0, 30, goal: 4000, is_secret: true),
            new(kDestruction, 0, 30, goal: 200, is_secret: true),
            new(kBoss_Destruction_Bomb, 0, 20, is_secret: true),
            new(kBoss_AllParts, 0, 30, is_secret: true),
            new(kBoss_Suicide, 0, 20, is_secret: true),
            new(kBoss_Destruction_SparkBomb, 0, 30, is_secret: true)),
    ];
}
