/*
 * Runs a rocket that rushes down, halts and then falls away, and that fires only when it is
 * destroyed. SetupAppear and SetupNormal set the motion, with no update step between; SetupDead
 * decides whether the wreck shoots back.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_I;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Drops in, stops and falls away. From normal on its wreck answers from afar.</summary>
internal static class I03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kI03] = Small(Look.kI, life: 30, trueLife: 44).Drops(2, 1).Sounds(CmnSeType.kNone),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_I03 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, ExplodeSoon);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, 12f);
        Timeline.Of(enemy).FlashIn(0.4f, 0.25f, 10f).Run();
    }

    /// <summary>
    /// Clears the entry speed of 12 and leaves a downward pull of 0.2, so it stops dead and then
    /// gathers speed.
    /// </summary>
    private static void SetupNormal(GmEnemy enemy) => enemy.SetVelAndAcc(0f, 0f, 0f, 0.2f);

    private static void SetupDead(GmEnemy enemy)
    {
        const float lowestToAnswer = 280f;
        const int fans = 4;
        FallAside(enemy, 8, 0.005f, 0.007f);
        Vector2 pos = enemy.GetGlobalPos2f();
        // The fall above has begun already, so these checks hold back the shots alone. A wreck at
        // exactly y = 280 still answers.
        if (Difficulty < ApDifficulty.kNormal || pos.Y > lowestToAnswer || pos.X < 0f || pos.X > StgEnvironment.WorldSizeW) return;
        if (IsShipWithin(enemy, 160f)) return;
        float speed = 4f * Rank + 2.4f;
        for (int i = 0; i < fans; i++)
        {
            // All the fans leave in the same call and are told apart by speed alone: at Rank 0.5
            // they fly at 4.4, 4.6, 4.8 and 5.
            FireAimedFan(enemy, 3, 1536, speed, kTriangle, kMagenta);
            speed += 0.2f;
        }
    }
}
