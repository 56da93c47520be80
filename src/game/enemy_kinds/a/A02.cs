using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A larger one that stays where it appears, fires fans, and says farewell with a ring. At high difficulties all shots
/// vanish with it.
/// </summary>
internal static class A02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA02] = Middle(Look.kA, life: 180, trueLife: 260),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A02 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, UpdateDead);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0.75f;
        Timeline.Of(enemy).FadeIn(1.2f, 0.48f, 60f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        bool isHard = Difficulty >= ApDifficulty.kHard;
        float delay = isHard ? 5f : 80f - 40f * Rank;
        if (IsTrueChapterOrChallenge) delay *= 0.5f;
        else if (IsExtraMode) delay *= 1f - 0.5f * Rank;

        Timeline timeline = Timeline.Of(enemy).Wait(delay);
        timeline = isHard ? timeline.Fire(GmBlaType.kA02_2).Wait(120f) : timeline.Fire(GmBlaType.kA02_0);
        timeline = timeline.Wait(120f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kA02_1);
        timeline.LeaveUp().Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        FallAside(enemy, 8, 0.003f, 0.005f);
        if (Difficulty < ApDifficulty.kHard) return;
        TurnShotsIntoItems(enemy, isAll: true, withFlash: false);
        StgKit.VanishEnemyBulletAll(enemy, isForce: true);
    }

    public static bool UpdateDead(GmEnemy enemy, float elapsed) => UpdateDeadExplosionSmall(enemy, elapsed, 30f, 50f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A narrow fan, then a wider one: step aside once, then back into the gap.
        [GmBlaType.kA02_0] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 5, 5, 5), spread: 30f, speed: "1.6 + 1.2 * $rank").Wait(24f)
            .Fan(By(0, 4, 6, 6, 6), spread: 45f, speed: "1.6 + 1.2 * $rank"),

        // Fans that chase the ship while it moves, each tighter than the last.
        [GmBlaType.kA02_2] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(0, 0, 0, 4, 6), volley => volley
                .Fan(5, spread: 36f, speed: "2 + 1.2 * $rank").Wait(10f)
                .Fan(4, spread: 27f, speed: "2 + 1.2 * $rank").Wait(16f)),

        // A farewell: an open ring whose door is where the ship is.
        [GmBlaType.kA02_1] = s => s
            .Look(kMini, kPurple)
            .OpenRing(By(0, 0, 14, 20, 26), gap: 50f, speed: "1.4 + 0.8 * $rank"),
    };
}
