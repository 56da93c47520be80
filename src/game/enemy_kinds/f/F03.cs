using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_F;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Throws large slow shots that burst into rings. As it leaves it clears the field, and from normal on begins anew.
/// </summary>
internal static class F03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kF03] = Mothership(Look.kF, life: 1350, trueLife: 1950),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F03 = new(
        BeginEntry, GrowIn, SetupNormal, FaceShip, SinkAsWreck, ExplodeLate);

    private static void SetupNormal(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        Enter(enemy)
            .Fire(GmBlaType.kF03_00, kEndless)
            .Wait(60f).Fire(GmBlaType.kF03_02, kEndless, kTopR)
            .Wait(20f).Fire(GmBlaType.kF03_02, kEndless, kTopL)
            .Wait(120f).FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kF03_03, kEndless)
            .Wait(180f).Fire(GmBlaType.kF03_01, kEndless, kSideL)
            .Wait(180f).Fire(GmBlaType.kF03_01, kEndless, kSideR)
            .Wait(700f).Do(Escape).Do(ClearField)
            .FireIf(isNormal, GmBlaType.kF03_02, kEndless, kTopR)
            .FireIf(isNormal, GmBlaType.kF03_02, kEndless, kTopL)
            .FireIf(isNormal, GmBlaType.kF03_01, kEndless, new Vector2(0f, -220f))
            .FireIf(isNormal, GmBlaType.kF03_01, kEndless, kSideL)
            .FireIf(isNormal, GmBlaType.kF03_01, kEndless, kSideR)
            .Run();
    }

    private static void ClearField(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0f, -0.1f);
        StgKit.VanishEnemyBulletAll(isForce: true);
        enemy.RemoveBltEmitterAll();
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Large and slow: each bursts half way into a ring. Stand where the last one has burst.
        [GmBlaType.kF03_00] = s => s
            .Look(kBigCircleF, kMagenta)
            .Fire(Aim(), speed: By(1.1f, 1.2f, 1.4f, 1.6f, 1.9f), Shatter(after: By(110f, 105f, 95f, 85f, 72f), By(6, 8, 12, 17, 24), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.8f)))
            .Wait(By(190f, 160f, 130f, 100f, 68f)),

        // The sides throw theirs down along the edges.
        [GmBlaType.kF03_01] = s => s
            .Look(kBigCircleF, kPurple)
            .Wait(By(100f, 90f, 70f, 60f, 40f))
            .Fire(At(kDown), speed: By(0.8f, 0.9f, 1f, 1.2f, 1.5f), Shatter(after: By(110f, 100f, 90f, 75f, 60f), By(5, 6, 9, 12, 16), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.8f)))
            .Wait(By(160f, 140f, 110f, 90f, 70f)),

        // Sparks that ask the ship to leave the place it likes.
        [GmBlaType.kF03_02] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(130f, 110f, 90f, 70f, 50f))
            .Burst(By(1, 2, 2, 3, 4), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f), wait: 7f),

        // Rings without a burst, in the gaps.
        [GmBlaType.kF03_03] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 10, 14, 18, 26), gap: By(80f, 70f, 60f, 50f, 40f), speed: By(1f, 1.1f, 1.2f, 1.4f, 1.8f))
            .Wait(By(140f, 130f, 120f, 110f, 80f)),
    };

    /// <summary>A large shot becomes a ring of small ones.</summary>
    private static Action<BulletScript> Shatter(float after, int shots, float speed) =>
        shot => Flights.Split(after, shots, speed)(shot.Look(kCircle, kPurple));
}
