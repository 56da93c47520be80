using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_D;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A yellow one that encloses the ship between two beams. It turns only while none burns.</summary>
internal static class D04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kD04] = Large(Look.kD, life: 560, trueLife: 820),
    };

    /// <summary>It searches so many times more than usual before it gives up.</summary>
    public static EnemyOrders Persist(int times) => EnemyOrders.Values(times);

    /// <summary>Without satellites, so that its beams can be seen from their beginning.</summary>
    public static EnemyOrders Alone() => EnemyOrders.Values(0f, 1f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D04 = new(
        D01.SetupAppear, GrowIn, SetupNormal, UpdateNormal, FallWithAllShots, Explode);

    private static void SetupNormal(GmEnemy enemy)
    {
        const float searchFrames = 270f;
        Timeline timeline = Timeline.Of(enemy).Wait(30f);
        for (int left = (int)enemy.m_create_spec.m_work0; left > 0; left--) timeline = FireBeams(timeline).Wait(searchFrames);
        if (Difficulty < ApDifficulty.kNormal)
        {
            FireBeams(timeline.Wait(180f)).Wait(240f).Do(Escape).Run();
            return;
        }
        timeline = FireBeams(timeline);
        timeline = Difficulty == ApDifficulty.kNormal
            ? FireBeams(timeline.Wait(searchFrames)).Wait(150f)
            : FireBeams(FireBeams(timeline.Wait(180f)).Wait(180f)).Wait(60f);
        timeline.Fire(GmBlaType.kD04_01, muzzle: kNose).Wait(60f).Do(Escape).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        if (enemy.m_create_spec.m_work1 == 0f) ReleaseSatellites(enemy, every: 6, until: 140f);
        if (enemy.BeamCount == 0) TurnAfterShip(enemy, elapsed);
        return false;
    }

    private static Timeline FireBeams(Timeline timeline) => FireBoth(timeline, GmBlaType.kD04_00, 58f, -30f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A beam from each gun: a lane that follows the ship until it shuts, and then holds.
        [GmBlaType.kD04_00] = s => s
            .Look(kEllipse, kPurple)
            .With(GmBlaAttrFlag.kBeamParentSyncVanish)
            .Beam(Turned(0f), width: 60f, length: 700f, ready: 30f, warning: By(50f, 45f, 40f, 40f, 40f), life: By(60f, 60f, 70f, 60f, 60f))
            .With(0)
            .Look(kEllipseThin, kMagenta)
            .Wait(70f)
            .Repeat(By(0, 0, 1, 2, 3), shot => shot.Fire(Aim(), speed: "1.8 + 1.2 * $rank").Wait(26f)),

        // A farewell to the lane: rings with a door.
        [GmBlaType.kD04_01] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 3, 3), ring => ring
                .OpenRing(By(8, 12, 18, 26, 34), gap: By(100f, 80f, 60f, 48f, 40f), speed: "1.4 + 0.9 * $rank").Wait(18f)),
    };
}
