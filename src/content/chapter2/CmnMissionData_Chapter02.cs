/*
 * Lists what can be achieved in each of the chapter's ten stages, as one table of eight missions a
 * stage. A mission is a kind from CmnMissionType, two numbers, and by name a goal and a secret
 * mark where the kind or the mission needs them; what is left out falls back to the default of the
 * parameter. Nothing is computed here: the table is built once, when the class is first used, and
 * read from then on.
 */
using Quorvane.Game;
using static Quorvane.Game.CmnMissionType;

namespace Quorvane.Content;

/// <summary>The missions of the second chapter.</summary>
internal static class CmnMissionData_Chapter02
{
    /// <summary>
    /// The place in the array is what ties an entry to its stage: index 0 is 2-1, index 9 is 2-10,
    /// and the entries carry no number of their own, so inserting or sorting would shift missions
    /// to other stages. Each entry opens with a plain kClear. A kind may return with a higher goal
    /// as a mission of its own, as kDestruction_BombN does in 2-3 with 20, 30 and 50. Goals are on
    /// the scale of their kind: 80 to 95 for kClear_Destruction, 40,000 to 800,000 for
    /// kGeneral_Score. In 2-10 all but the first are secret. The array is shared, and readonly
    /// doesn't protect its elements.
    /// </summary>
    public static readonly CmnMissionLevelSpec[] kMissionLevelSpecs =
    [
        new( // 2-1
            new(kClear, 30, 20),
            new(kClear_Destruction, 20, 20, goal: 80),
            new(kClear_Time, 20, 15, goal: 45),
            new(kGeneral_Item, 20, 15, goal: 200),
            new(kGeneral_CancelByBomb, 20, 20, goal: 100),
            new(kGeneral_CancelByBomb, 15, 30, goal: 200),
            new(kDestruction_BombN, 20, 20, goal: 15),
            new(kGeneral_Score, 15, 20, goal: 40_000)),

        new( // 2-2
            new(kClear, 30, 25),
            new(kClear_NoBomb, 25, 20),
            new(kClear_Destruction, 20, 20, goal: 85),
            new(kClear_Time, 20, 20, goal: 35),
            new(kGeneral_BombN, 25, 10, goal: 5),
            new(kDestruction_BombN, 20, 30, goal: 30),
            new(kClear_NoMiss_NoKill, 10, 50, is_secret: true),
            new(kGeneral_Score, 20, 15, goal: 200_000)),

        new( // 2-3
            new(kClear, 30, 25),
            new(kClear_NoMiss, 25, 20),
            new(kClear_Destruction, 20, 20, goal: 80),
            new(kClear_Destruction, 20, 30, goal: 95),
            new(kDestruction_BombN, 20, 10, goal: 20),
            new(kDestruction_BombN, 20, 20, goal: 30),
            new(kDestruction_BombN, 15, 30, goal: 50),
            new(kGeneral_Score, 20, 15, goal: 350_000)),

        new( // 2-4
            new(kClear, 30, 25),
            new(kClear_NoMiss, 25, 20),
            new(kClear_Destruction, 20, 20, goal: 85),
            new(kGeneral_Item, 20, 20, goal: 900),
            new(kGeneral_Cancel, 10, 20, goal: 400),
            new(kGeneral_Cancel, 15, 35, goal: 700),
            new(kDestruction_BombN, 20, 20, goal: 80),
            new(kGeneral_Score, 20, 20, goal: 200_000)),

        new( // 2-5
            new(kClear, 100, 50),
            new(kClear_NoMiss, 10, 20),
            new(kClear_NoBomb, 10, 20),
            new(kClear_NoMissNoBomb, 10, 30),
            new(kGeneral_Cancel, 10, 20, goal: 1500),
            new(kGeneral_Cancel, 10, 30, goal: 3000),
            new(kDestruction_LargeEnemy, 10, 20, is_secret: true),
            new(kGeneral_Score, 10, 20, goal: 800_000)),

        new( // 2-6
            new(kClear, 30, 30),
            new(kClear_NoMiss, 25, 20),
            new(kDestruction, 20, 15, goal: 150),
            new(kDestruction, 20, 25, goal: 300),
            new(kDestruction_BombN, 20, 20, goal: 70),
            new(kDestruction_BombN, 15, 30, goal: 100),
            new(kSp_Spark_DestructionOne, 20, 30),
            new(kGeneral_Score, 20, 20, goal: 700_000)),

        new( // 2-7
            new(kClear, 30, 30),
            new(kClear_NoMiss, 25, 20),
            new(kGeneral_Item, 20, 20, goal: 1500),
            new(kGeneral_ScoreMulti, 20, 30, goal: 600),
            new(kDestruction_BombN, 15, 20, goal: 70),
            new(kSp_Spark_DestructionN, 20, 20, goal: 10),
            new(kSp_Spark_BombDestruction, 20, 30, goal: 5),
            new(kGeneral_Score, 15, 20, goal: 600_000)),

        new( // 2-8
            new(kClear, 30, 30),
            new(kClear_NoMiss, 25, 30),
            new(kClear_Time, 20, 20, goal: 50),
            new(kGeneral_Cancel, 20, 20, goal: 1000),
            new(kSp_Spark_Use, 15, 20, goal: 2),
            new(kSp_Spark_DestructionN, 20, 20, goal: 50),
            new(kSp_Spark_BombDestruction, 20, 35, goal: 30),
            new(kGeneral_Score, 15, 25, goal: 700_000)),

        new( // 2-9
            new(kClear, 100, 30),
            new(kGeneral_ScoreMulti, 10, 30, goal: 1700),
            new(kGeneral_GetHiddenBombItem, 10, 20),
            new(kDestruction, 10, 30, goal: 220),
            new(kDestruction_LargeEnemy, 10, 30, is_secret: true),
            new(kSp_Spark_Use, 10, 30, goal: 5),
            new(kSp_Spark_BombDestruction, 10, 40, goal: 70),
            new(kClear_NoMiss_NoKill, 10, 90, is_secret: true)),

        new( // 2-10
            new(kClear, 1000, 60),
            new(kClear_NoMiss, 0, 30, is_secret: true),
            new(kClear_NoMissNoBomb, 0, 30, is_secret: true),
            new(kGeneral_Cancel, 0, 20, goal: 1500, is_secret: true),
            new(kDestruction, 0, 50, goal: 65, is_secret: true),
            new(kBoss_Boss02Re_NoRespawnIn1, 0, 40, is_secret: true),
            new(kBoss_Boss02Re_DefeatTriangleAttackOne, 0, 20, is_secret: true),
            new(kBoss_Boss02Re_DefeatTriangleAttackN, 0, 50, goal: 3, is_secret: true)),
    ];
}
