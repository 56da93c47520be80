/*
 * Runs a mine through its life by way of kEnemyBehavior_G02: it fades in, waits, then dies by its
 * own timeline, and its death fires the answer. A ship too near at the start calls the mine off.
 * Whether and how fast it answers hangs on height, difficulty and game mode.
 */
using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_G;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A mine that glows up, goes off by itself and answers. It doesn't come out beside the ship.</summary>
internal static class G02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kG02] = Small(Look.kG, life: 8, trueLife: 12)
            .With(GmEmySpecFlag.kNotCountDestructionRate), // it may go off first
    };

    /// <summary>In so many frames.</summary>
    public static EnemyOrders Glow(float frames = 60f) => EnemyOrders.Values(frames);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G02 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        // Leaves before a look or a fade is set, so a mine taken back starts no timeline.
        if (IsShipWithin(enemy, 50f))
        {
            enemy.RequestRemove();
            GmMain.Instance.NotifyTakeBackEnemy(enemy);
            return;
        }
        SetupRedLook(enemy);
        // Must follow SetupRedLook, which sets this to 1.
        enemy.BackGlowAlpha = 0f;
        float frames = enemy.m_create_spec.m_work0;
        Timeline.Of(enemy).FadeIn(1f, 0.4f, frames > 0f ? frames : 60f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).Wait(90f).Die().Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        // Y grows downward: with the limit at 280, a mine that dies at Y 300 stays silent. From
        // hard on, float.MaxValue lifts the limit.
        float lowestToAnswer = By(100f, 100f, 280f, float.MaxValue, float.MaxValue);
        if (enemy.GetGlobalPos2f().Y > lowestToAnswer || !MayAnswer(enemy)) return;
        // Rank 0.5 gives 4.5, or 3.5 in chapter mode.
        float speed = 3f + 3f * Rank;
        if (GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter) speed -= 1f;
        FireAimed(enemy, speed, kEllipse, kPurple);
        if (Difficulty >= ApDifficulty.kVeryHard) FireAimed(enemy, speed + 0.5f, kEllipse, kPurple);
    }
}
