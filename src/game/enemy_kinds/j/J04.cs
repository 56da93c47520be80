using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_J;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Begins like J03 and then stays for long, behind triangles and a curtain whose door wanders.</summary>
internal static class J04
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kJ04] = Large(Look.kJ, life: 1100, trueLife: 1600),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_J04 = new(
        J03.SetupAppear, GrowIn, SetupNormal, null, FallApartWithAllShots, Explode);

    private static void SetupNormal(GmEnemy enemy) => J03.FireWalls(enemy)
        .Wait(180f).Fire(GmBlaType.kJ04_02)
        .Wait(180f).Fire(GmBlaType.kJ04_00, BulletEmitterBLA.kEndless)
        .Wait(120f).FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kJ04_01, BulletEmitterBLA.kEndless)
        .Wait(800f).Do(Rise)
        .Run();

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A curtain whose door wanders.
        [GmBlaType.kJ04_00] = s => s
            .Look(kCircle, kPurple)
            .Curtain(rows: By(12, 14, 18, 20, 24), shots: By(7, 9, 12, 13, 15), gap: By(48f, 38f, 28f, 26f, 22f), doorWidth: By(1, 2, 3, 3, 3),
                speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), wait: By(84f, 66f, 44f, 34f, 27f)),

        // What comes through the door with the ship.
        [GmBlaType.kJ04_01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(120f, 110f, 90f, 66f, 46f))
            .Burst(By(1, 1, 2, 3, 4), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f), wait: 7f),

        // Triangles, each turned against the last. Their corners are quick, their sides slow.
        [GmBlaType.kJ04_02] = s => s
            .Look(kTriangle, kBlackRed)
            .Repeat(By(2, 2, 3, 4, 5), figure => figure
                .Polygon(3, By(5, 6, 8, 10, 12), speed: By(1.6f, 1.8f, 2.2f, 2.5f, 3.2f), At("180 + 60 * $repeat"))
                .Wait(By(80f, 70f, 50f, 40f, 32f))),
    };
}
