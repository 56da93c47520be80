using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_H;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Drifts to the middle, slows down and climbs back, in a wheel of light that grows out of it.</summary>
internal static class H01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kH01] = Large(Look.kH, life: 400, trueLife: 420),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H01 = new(
        SetupAppear, GrowIn, SetupNormal, null, FallApartWithAllShots, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SetVelAndAcc(1.25f * Side(enemy), 2.5f, 0f, -0.015f);
        ComeDown(enemy, 120f).Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kH01_00, BulletEmitterBLA.kEndless)
        .Wait(60f)
        .Fire(GmBlaType.kH01_01)
        .Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Spokes that grow out of the middle and turn as one, like a wheel of light.
        [GmBlaType.kH01_00] = s => s
            .Look(kEllipse, kPurple)
            .TurningWheel(spokes: By(5, 6, 7, 8, 10), shots: By(3, 4, 5, 6, 7), slowest: By(0.7f, 0.7f, 0.8f, 0.9f, 1f),
                fastest: By(1.5f, 1.7f, 2.2f, 2.7f, 3.2f))
            .Wait(By(120f, 100f, 76f, 60f, 44f)),

        // Through the wheel, once, at the ship.
        [GmBlaType.kH01_01] = s => s
            .Look(kTriangle, kMagenta)
            .Volley(By(1, 2, 3, 4, 5), shots: 3, spread: By(40f, 36f, 30f, 26f, 22f), slowest: By(1.8f, 1.9f, 2f, 2.4f, 2.6f),
                fastest: By(1.8f, 2.2f, 2.8f, 3.6f, 4.2f), widening: 4f),
    };

    /// <summary>All leave at once. The inner shots bend more, so the spokes are bows.</summary>
    private static BulletScript TurningWheel(this BulletScript script, int spokes, int shots, float slowest, float fastest)
    {
        for (int i = 0; i < shots; i++)
        {
            float outward = (float)i / (shots - 1);
            script.Ring(spokes, slowest + (fastest - slowest) * outward, Turned(0f),
                Flights.Bend(after: 20f, degrees: 110f - 40f * outward, frames: 100f));
        }
        return script;
    }
}
