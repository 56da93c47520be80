using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_B;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The great gunship. It comes down with two rakes of shots that open to the sides, sends out darts twice, and slow open
/// rings behind them.
/// </summary>
internal static class B00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB00] = Large(Look.kB, life: 620, trueLife: 560), // it leaves earlier there
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B00 = new(
        SetupAppear, GrowIn, SetupNormal, FaceShip, FallApart, Explode);

    private static readonly float[] kFourDarts = [190f, 170f, 210f, 150f];

    public static void SetupAppear(GmEnemy enemy)
    {
        enemy.SetupLifeInChapter();
        enemy.RunBltEmitterBLA(GmBlaType.kB00_0_L, 1, new Vector2(-50f, 0f));
        enemy.RunBltEmitterBLA(GmBlaType.kB00_0_R, 1, new Vector2(50f, 0f));
        SetupLook(enemy);
        Timeline.Of(enemy)
            .FadeIn(1f, 0.6f, 60f).Meanwhile.MoveBy(0f, 300f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        (int fans, float pause) = (2, kChapterPause);
        if (IsTrueChapterOrChallenge) (fans, pause) = (By(4, 4, 4, 4, 6), 60f);
        else if (IsExtraMode) (fans, pause) = (By(2, 2, 2, 4, 6), kChapterPause - 120f * Rank);

        Timeline.Of(enemy)
            .Wait(20f)
            .Fire(GmBlaType.kB00_1)
            .Repeat(fans, Timeline.Of(enemy).Do(ReleaseDarts).Wait(5f))
            .Wait(pause)
            .Do(SinkOn)
            .Fire(GmBlaType.kB00_1)
            .Repeat(fans, Timeline.Of(enemy).Do(ReleaseDarts).Wait(5f))
            .Wait(150f)
            .Do(SpeedDown)
            .Run();
    }

    private static void ReleaseDarts(GmEnemy enemy) =>
        GmEmySpec_B.ReleaseDarts(enemy, Difficulty > ApDifficulty.kNormal ? kNarrowFan : kFourDarts);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Two rakes that open from the middle to the sides while it comes down: the way is between them.
        [GmBlaType.kB00_0_L] = s => WingRake(s, side: -1f),
        [GmBlaType.kB00_0_R] = s => WingRake(s, side: 1f),

        // Slow rings behind the darts. Their doors follow the ship, so whoever slips through one meets the next.
        [GmBlaType.kB00_1] = s => s
            .Look(kCircle, kPurple)
            .Wait(10f)
            .Repeat(By(1, 2, 3, 4, 5), ring => ring
                .OpenRing(By(8, 12, 18, 24, 30), gap: By(100f, 80f, 60f, 50f, 44f), speed: "1.1 + 0.7 * $rank")
                .Wait(By(60f, 50f, 40f, 32f, 26f))),
    };

    /// <param name="side">Clockwise or against it: both rakes turn away from the body.</param>
    private static BulletScript WingRake(BulletScript script, float side)
    {
        float step = By(0f, 12f, 9f, 7f, 6f) * side;
        return script
            .Look(kMini, kMagenta)
            .Wait(20f)
            .Point(Turned(0f))
            .Repeat(By(0, 3, 6, 9, 12), shot => shot.Fire(Then(step), speed: "1.5 + $rank").Wait(By(12f, 12f, 6f, 4f, 3f)));
    }
}
