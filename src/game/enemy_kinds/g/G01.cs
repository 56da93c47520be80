/*
 * Runs a variant of G00 that can fire one aimed shot as it dies. Flight orders and both updates
 * are G00's, so a change there alters this enemy too; only the setup and the start of death are
 * its own.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_G;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A red G00, with the same orders. From normal on it answers when it is shot high on the screen.</summary>
internal static class G01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kG01] = Small(Look.kG, life: 4, trueLife: 6).Usually(G00.Fly()),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G01 = new(
        SetupAppear, G00.UpdateAppear, null, G00.UpdateNormal, SetupDead, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupSinMove(enemy);
        SetupRedLook(enemy);
        SpareShipBeside(enemy);
        Timeline.Of(enemy).FlashIn(0.55f, 0.45f, 5f).Run();
        if (GmMain.Instance.GetSpec().m_stage is ApStage.kFirst_Chapter05 + 7 or ApStage.kFirst_TrueChapter05 + 7)
            enemy.DrawingPriority = GmEmyDrawingPriority.kOverPlayer3;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        // Y grows downward, so a higher Rank lets it answer from lower down: at Rank 0.5 the limit
        // is 280.
        float lowestToAnswer = 240f + 80f * Rank;
        if (Difficulty < ApDifficulty.kNormal || pos.Y > lowestToAnswer || pos.X < 0f || pos.X > StgEnvironment.WorldSizeW) return;
        // With the ship within 160 it dies without a shot.
        if (IsShipWithin(enemy, 160f)) return;
        float speed = 2f + 2f * Rank;
        // At Rank 0.5 the base speed is 3; challenge mode makes it 4.5, extra mode 3.75. Challenge
        // is tested first, so the two never add up.
        if (GmMain.Instance.GetSpec().GameMode == ApGameMode.kChallenge) speed += 1.5f;
        else if (IsExtraMode) speed += 1.5f * Rank;
        FireAimed(enemy, speed, kKome, kPurple);
    }
}
