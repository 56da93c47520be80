using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_D;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A yellow one. It wipes the field with a pendulum of shots, and its satellites circle against each other.</summary>
internal static class D01
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kD01] = Large(Look.kD, life: 520, trueLife: 760),
    };

    /// <summary>It wipes with whole arms instead of single shots.</summary>
    public static EnemyOrders WithArms() => EnemyOrders.Values(1f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D01 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, FallWithAllShots, Explode);

    private static readonly Color4f kYellow = new(1f, 1f, 0f, 0.3f);
    private static readonly Color4f kYellowSpread = new(0.5754717f, 0.5754717f, 0f, 1f);

    public static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy, kYellow, kYellowSpread);
        SinkIn(enemy, 0.75f, 120f);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        GmBlaType wiper = enemy.m_create_spec.m_work0 > 0f ? GmBlaType.kD01_02 : GmBlaType.kD01_00;
        Timeline timeline = Timeline.Of(enemy).Wait(30f).Fire(wiper, muzzle: kNose).Wait(110f);
        if (Difficulty >= ApDifficulty.kHard) timeline = FireBoth(timeline, GmBlaType.kD01_01, 35f, -15f, repeat: 3);
        timeline.Wait(240f).Do(Escape).Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        ReleaseSatellites(enemy, every: 6, until: 110f);
        TurnAfterShip(enemy, elapsed);
        NarrowWhenTurned(enemy, kTurnRange);
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A wiper, wide below and narrow above: walk under it.
        [GmBlaType.kD01_00] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(2, wipe => wipe.Together(
                blade => blade.Pendulum(By(9, 11, 14, 18, 17), spread: By(70f, 80f, 90f, 96f, 104f), speed: "1.4 + 0.9 * $rank", wait: By(9f, 8f, 6.5f, 5f, 5.6f), Turned(0f)),
                shadow => shadow.Pendulum(By(0, 0, 0, 18, 12), spread: By(70f, 80f, 90f, 96f, 104f), speed: "0.9 + 0.6 * $rank", wait: By(9f, 8f, 6.5f, 5f, 8f), Turned(0f)))),

        // Short bursts at whoever waits beside the wiper.
        [GmBlaType.kD01_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .From(0f, kBarrel)
            .Burst(By(1, 2, 2, 3, 4), speed: "2.2 + 1.2 * $rank", wait: 7f)
            .Wait(By(60f, 55f, 55f, 50f, 46f)),

        // An arm of square shots goes to and fro, and grows longer as it falls: let it pass, and follow it.
        [GmBlaType.kD01_02] = s => s
            .Look(kRectangle2, kMagenta)
            .Repeat(2, wipe => wipe
                .Repeat(ArmPlaces, arm => arm.Arm($"{ArmStep} * $repeat - {ArmSpread / 2}"))
                .Repeat(ArmPlaces, arm => arm.Arm($"{ArmSpread / 2} - {ArmStep} * $repeat"))),
    };

    private static int ArmPlaces => By(5, 5, 6, 7, 8);

    private static int ArmStep => By(18, 18, 17, 15, 14);

    private static int ArmSpread => ArmStep * (ArmPlaces - 1);

    private static void Arm(this BulletScript script, string degrees) => script
        .Column(By(2, 3, 4, 5, 5), slowest: By(0.9f, 1f, 1.1f, 1.2f, 1.2f), fastest: By(1.4f, 1.7f, 2.2f, 2.6f, 2.8f), Turned(degrees))
        .Wait(By(22f, 20f, 17f, 14f, 13f));
}
