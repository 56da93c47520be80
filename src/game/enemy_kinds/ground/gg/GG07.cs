using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GG;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A large gun like GG05 with a thick ray, under which it can hardly turn.</summary>
internal static class GG07
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGG07] = Gun(Look.kBoss02BatteryCenter, life: 260, trueLife: 390).Drops(4, 3),
    };

    /// <summary>From the carrier to its place. It fires its first fan a while later.</summary>
    public static EnemyOrders SlideBy(float x, float y, float scale = 0.5f, float wait = 0f) =>
        EnemyOrders.Velocity(x, y, scale, wait);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GG07 = new(
        GG05.SetupAppear, GrowIn, SetupNormal, UpdateNormal,
        GG05.SetupDead, GG05.UpdateDead, GG05.FallOff, GG05.UpdateDisappear);

    private static readonly Vector2 kBeamMuzzle = new(0f, -110f);

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(enemy.m_create_spec.m_work3)
        .Fire(GmBlaType.kGG07_01, muzzle: kLargeMuzzle)
        .Wait(120f)
        .Fire(GmBlaType.kGG07_01, muzzle: kLargeMuzzle)
        .Wait(240f)
        .Fire(GmBlaType.kGG07_00, muzzle: kBeamMuzzle)
        .Wait(300f)
        .Fire(GmBlaType.kGG07_01, kEndless, kLargeMuzzle)
        .Wait(300f)
        .Fire(GmBlaType.kGG07_00, kEndless, kBeamMuzzle)
        .Run();

    private static bool UpdateNormal(GmEnemy enemy, float elapsed) =>
        GG05.SwayAndAim(enemy, elapsed, enemy.BeamCount != 0 ? 128 : 6144);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A thick ray that the gun can hardly turn: leave its line while it draws in light.
        [GmBlaType.kGG07_00] = s => s
            .With(GmBlaAttrFlag.kBeamParentSyncRotation | GmBlaAttrFlag.kBeamParentSyncVanish)
            .Beam(At(0f), width: By(14f, 16f, 18f, 20f, 22f), length: 700f, ready: By(80f, 70f, 60f, 50f, 45f), warning: 30f,
                life: By(30f, 40f, 50f, 60f, 70f))
            .Wait(By(420f, 390f, 360f, 330f, 300f)),

        // At the ship, with a free middle from easy on: stand still.
        [GmBlaType.kGG07_01] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(1, 2, 2, 4, 4), spread: By(0f, 26f, 24f, 60f, 54f), speed: "1.6 + 1.2 * $rank")
            .Wait(By(130f, 115f, 100f, 84f, 70f)),
    };
}
