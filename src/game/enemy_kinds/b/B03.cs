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
/// The street lamp. It comes down like the great gunship, and throws lamps that burst half way. Then it sinks on, or it crosses
/// the field all the while.
/// </summary>
internal static class B03
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kB03] = Large(Look.kB, life: 520, trueLife: 580),
    };

    /// <summary>To the right at this speed, mirrored to the left, until it is out of the field.</summary>
    public static EnemyOrders Cross(float speed) => EnemyOrders.Velocity(speed, 0f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_B03 = new(
        B00.SetupAppear, GrowIn, SetupNormal, FaceShip, FallApart, Explode);

    private static void SetupNormal(GmEnemy enemy)
    {
        float crossing = enemy.m_create_spec.m_work0;
        bool isSinking = crossing == 0f;
        enemy.Vel = new Vector2(crossing, 0f);
        Timeline timeline = FireWings(Timeline.Of(enemy).Wait(20f)).Wait(220f - 120f * Rank).DoIf(isSinking, SinkOn);
        if (Difficulty >= ApDifficulty.kNormal) timeline = FireWings(timeline);
        timeline.Wait(150f).DoIf(isSinking, SpeedDown).Run();
    }

    private static Timeline FireWings(Timeline timeline)
    {
        timeline = timeline
            .Fire(GmBlaType.kB03_00, kCircle, kMagenta, muzzle: new Vector2(60f, 10f))
            .Fire(GmBlaType.kB03_00, kCircle, kMagenta, muzzle: new Vector2(-60f, 10f));
        return Difficulty >= ApDifficulty.kNormal ? timeline.Fire(GmBlaType.kB03_00, kTriangle, kMagenta) : timeline;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Large lamps side by side that burst half way to the ship. Where the first ones have burst, nothing comes any more.
        [GmBlaType.kB03_00] = s => s
            .Repeat(2, lamp => lamp
                .Look(kBigCircle, kMagenta)
                .Fire(Turned(0f), speed: By(1.5f, 1.6f, 1.8f, 2f, 2.3f), shot => shot
                    .Wait(By(84f, 78f, 70f, 63f, 55f))
                    .Look(kCircle, kPurple)
                    .Ring(By(6, 8, 11, 14, 17), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.6f), Ahead(0f))
                    .Vanish())
                .Wait(By(80f, 70f, 56f, 46f, 38f))),
    };
}
