using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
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

/// <summary>
/// The white flower. It stands still in a ring of light, while shots come to rest around it and open petal by petal. After
/// twenty seconds it ends itself.
/// </summary>
internal static class H05
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kH05] = Large(Look.kH, life: 1900, trueLife: 2800),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H05 = new(
        SetupAppear, UpdateAppear, SetupNormal, UpdateNormal, SetupDead, Explode);

    private static readonly Color4f kBaseColor = new(1f, 0f, 1f, 1f);
    private static readonly Color4f kSpreadColor = new(0.5754717f, 0f, 0.5754717f, 1f);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = kBaseColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.SetWhiteFade(true);
        WhiteGiants.BurstIn(enemy, CmnSeType.kEnemyAppear);
        Timeline.Of(enemy).FadeIn(1f, 0.8f, 90f).Run();
    }

    private static bool UpdateAppear(GmEnemy enemy, float elapsed)
    {
        UpdateNormal(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        WhiteGiants.BurstIn(enemy, CmnSeType.kEnemyAppear2_2);
        enemy.RunBltEmitterBLA(GmBlaType.kH05_00, repeat: 1);

        Timeline timeline = Timeline.Of(enemy).Wait(60f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kH05_01);
        timeline
            .Wait(60f)
            .Fire(GmBlaType.kH05_03, BulletEmitterBLA.kEndless)
            .Wait(240f)
            .DoIf(Difficulty >= ApDifficulty.kHard, ReleaseSixOrbiters)
            .Wait(240f)
            .Fire(GmBlaType.kH05_02)
            .Wait(600f)
            .Die()
            .Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        WhiteGiants.DrawRing(enemy);
        return false;
    }

    private static void ReleaseSixOrbiters(GmEnemy enemy) => ReleaseOrbiters(enemy, 6);

    private static void SetupDead(GmEnemy enemy)
    {
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake: true);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // The bud.
        [GmBlaType.kH05_00] = s => s
            .Look(kCircle2, kPurple)
            .Rings(By(1, 1, 2, 2, 3), By(10, 14, 16, 22, 26), slowest: 1f, fastest: By(1f, 1.1f, 1.5f, 1.8f, 2.1f), Aim()),

        // Thorns.
        [GmBlaType.kH05_01] = s => s
            .Look(kTriangle, kMagenta)
            .Repeat(By(1, 1, 2, 3, 4), thorn => thorn
                .Fan(By(3, 3, 3, 5, 5), spread: By(40f, 40f, 40f, 60f, 56f), speed: "2 + 1.4 * $rank")
                .Wait(16f)),

        // Shots come to rest as a flower around it. After a breath each petal opens to both sides: wait before its tip.
        [GmBlaType.kH05_03] = s => s
            .Look(kEllipse, kPurple)
            .Flower(shotsPerPetal: By(4, 5, 6, 8, 10), speed: "1.1 + $rank")
            .Wait(By(230f, 190f, 150f, 124f, 100f)),

        // Petal after petal, all round: the whole flower opens as it was laid.
        [GmBlaType.kH05_02] = s => s
            .Look(kTriangle, kMagenta)
            .Repeat(By(3, 4, 4, 5, 5), flower => flower
                .Spiral(By(2, 2, 3, 3, 5), shots: By(8, 10, 12, 16, 16), turn: By(22.5f, 18f, 10f, 7.5f, 4.5f), speed: 5.2f, wait: 4f, Aim(),
                    Open(40f, speed: "1.1 + $rank"))
                .Wait(By(120f, 90f, 80f, 50f, 50f))),
    };

    private static BulletScript Flower(this BulletScript script, int shotsPerPetal, Expression speed)
    {
        const int petals = 5;
        const float toEdge = 4.2f; // of the station; a shot that brakes comes as far as its speed lets it
        const float petalLength = 2.2f;
        float step = 360f / (petals * shotsPerPetal);
        script.Point(Turned(step / 2f));
        for (int i = 0; i < petals * shotsPerPetal; i++)
        {
            float acrossPetal = (i % shotsPerPetal + 0.5f) / shotsPerPetal;
            float first = toEdge + petalLength * MathF.Sin(acrossPetal * MathF.PI);
            script.Fire(Then(step), first, Open(acrossPetal < 0.5f ? -35f : 35f, speed));
        }
        return script;
    }

    /// <summary>Comes to rest, waits, and goes on in a bow.</summary>
    private static Action<BulletScript> Open(float degrees, Expression speed) => shot => shot
        .Speed(0f, 55f)
        .Wait(30f)
        .Speed(speed, 30f)
        .Turn(degrees, 60f);
}
