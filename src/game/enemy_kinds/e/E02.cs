using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_E;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Slides far in from a side, turns after the ship, and fires feathers that drop their barbs.</summary>
internal static class E02
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kE02] = Middle(Look.kE, life: 220, trueLife: 320).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E02 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, FallWithAllShots, ExplodeInSight);

    private static void SetupAppear(GmEnemy enemy)
    {
        SlideIn(enemy, 200f, 200f);
        enemy.Acc = new Vector2(0.025f * Side(enemy), 0.005f);
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Do(DriftOff)
        .Wait(10f)
        .Fire(GmBlaType.kE02_00, repeat: By(2, 2, 4, 5, 5), muzzle: kBow)
        .Run();

    public static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const int turn = 6144;
        AimBetween(enemy, elapsed, 1536, kFacingDown - turn, kFacingDown + turn, rate: 0.1f);
        return false;
    }

    private static void DriftOff(GmEnemy enemy) => DriftOut(enemy, 0.01f, 0.001f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A feather: one quick quill drops slow barbs to both sides. Follow it, don't cross behind it.
        [GmBlaType.kE02_00] = s => s
            .Look(kTriangle, kMagenta)
            .Fire(Aim(), speed: "2.2 + 1.4 * $rank", flight: quill => Flights.Shed(
                By(4, 5, 6, 7, 9), every: By(12f, 10f, 7f, 6f, 4f), speed: "0.6 + 0.6 * $rank", degrees: 50f)(quill.Look(kMini, kPurple)))
            .Wait(By(50f, 46f, 30f, 26f, 22f)),
    };
}
