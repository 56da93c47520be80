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

/// <summary>A yellow one that comes alone and fights with scissors: blades of shots that close in front of its nose.</summary>
internal static class D02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kD02] = Large(Look.kD, life: 560, trueLife: 820),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D02 = new(
        D01.SetupAppear, GrowIn, SetupNormal, UpdateNormal, FallWithAllShots, Explode);

    private static void SetupNormal(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kD02_02, muzzle: kNose).Wait(110f);
        if (Difficulty >= ApDifficulty.kNormal)
        {
            timeline = timeline
                .Fire(GmBlaType.kD02_00, muzzle: new Vector2(-43f, -25f))
                .Fire(GmBlaType.kD02_01, muzzle: new Vector2(43f, -25f));
        }
        FireBoth(timeline.Wait(180f), GmBlaType.kD02_03, 43f, -25f).Wait(120f).Do(Escape).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        TurnAfterShip(enemy, elapsed);
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Scissors close in front of its nose and leave the hinge open.
        [GmBlaType.kD02_02] = s => s
            .Look(kEllipse, kPurple)
            .Together(
                left => left.From(-43f, 0f).Blade(side: 1f, closed: By(12f, 10f, 6f, 4f, 2f)),
                right => right.From(43f, 0f).Blade(side: -1f, closed: By(12f, 10f, 6f, 4f, 2f))),

        // They close once more, and this time the blades cross: through the hinge, then out along the edge.
        [GmBlaType.kD02_00] = s => s.Look(kEllipse, kPurple).Repeat(2, cut => cut.Blade(side: 1f, closed: -26f)),
        [GmBlaType.kD02_01] = s => s.Look(kEllipse, kPurple).Repeat(2, cut => cut.Blade(side: -1f, closed: -26f)),

        // Each gun ends with short walls. Between the two a lane stays free.
        [GmBlaType.kD02_03] = s => s
            .Look(kRectangle, kPurple)
            .With(GmBlaAttrFlag.kNotFireVfx) // ten flashes at once would hide the gun
            .Repeat(By(1, 2, 2, 3, 3), wall => wall
                .Wall(By(3, 3, 4, 4, 5), gap: By(18f, 18f, 16f, 16f, 13f), speed: "1.7 + 1.1 * $rank", Turned(0f))
                .Wait(By(40f, 36f, 30f, 26f, 20f))),
    };

    /// <summary>From far outside to <paramref name="closed"/> degrees before the middle.</summary>
    private static BulletScript Blade(this BulletScript script, float side, float closed)
    {
        const float opened = 64f;
        return script.Sweep(
            By(7, 9, 13, 17, 16), side * (opened - closed), speed: "1.5 + $rank", wait: By(12f, 10f, 6f, 5f, 5.4f),
            Turned(-side * (opened + closed) / 2f));
    }
}
