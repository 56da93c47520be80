using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The large one. It hovers, and wheels of spokes turn about it without end.</summary>
internal static class C09
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC09] = Large(Look.kC09, life: 700, trueLife: 1000),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C09 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApart, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy)
            .FadeIn(0.75f, 0.75f, 15f).Meanwhile.MoveBy(0f, 300f, 15f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        const int endless = BulletEmitterBLA.kEndless;
        Timeline timeline = Timeline.Of(enemy).Wait(10f).Fire(GmBlaType.kC09_00, endless).Wait(120f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kC09_00, endless);
        if (Difficulty >= ApDifficulty.kHard) timeline = timeline.Fire(GmBlaType.kC09_01, endless);
        timeline.Wait(480f).Do(Leave).Run();
    }

    private static void Leave(GmEnemy enemy) => enemy.SetVelAndAcc(0f, -4f, 0f, -0.2f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A turning wheel of winding spokes. The second copy turns in the gaps of the first.
        [GmBlaType.kC09_00] = s => s
            .Look(kCircle, kMagenta)
            .Spiral(By(2, 3, 4, 5, 6), shots: By(12, 12, 12, 9, 9), turn: 11f, speed: "1.2 + 0.8 * $rank", wait: By(16f, 13f, 10f, 10f, 10f), flight: Flights.Snake(60f, 70f))
            .Wait(By(60f, 40f, 24f, 20f, 16f)),

        // A quick word to the ship itself, so that nobody rests between two spokes.
        [GmBlaType.kC09_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(70f)
            .Burst(By(0, 0, 0, 3, 5), speed: "2.2 + 1.4 * $rank", wait: 7f),
    };
}
