using Quorvane.App;
using Quorvane.Content;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_C;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A red one that takes shape and charges at the ship. At high difficulties its head flies on as a last volley.
/// </summary>
internal static class C08
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kC08] = Small(Look.kC, life: 8, trueLife: 12),
    };

    /// <summary>Its place may count from the ship.</summary>
    public static EnemyOrders Charge(bool hasTrail = false, bool isBesideShip = false) =>
        EnemyOrders.Values(isBesideShip ? 1f : 0f, hasTrail ? 1f : 0f);

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_C08 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        if (enemy.m_create_spec.m_work0 != 0f)
        {
            Vector2 pos = StgKit.GetEnemyTargetUnhittingPos2f() + enemy.GetGlobalPos2f();
            PlaceAt(enemy, new Vector2(VclMath.Clamp(pos.X, 10f, 310f), VclMath.Clamp(pos.Y, 10f, 470f)));
        }
        SetupRedLook(enemy);
        enemy.BackGlowAlpha = 1f;
        FaceTarget(enemy);
        TakeShape(enemy, new Vector2(0.375f, 0.525f));
        enemy.ScaleOrigin = Vec2f.New(0.75f); // it bursts larger than it was
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Wait(By(20f, 0f, 0f, 0f, 0f)).Do(Rush).Run();

    private static void Rush(GmEnemy enemy) => ChargeAhead(enemy, 0.25f, GmBlaType.kC08_00);

    /// <summary>Emitters of the dead stand still, so only what the script fires at once is seen.</summary>
    private static void SetupDead(GmEnemy enemy)
    {
        if (Difficulty < ApDifficulty.kHard || enemy.RunBltEmitterBLA(GmBlaType.kC08_01, repeat: 1) is not { } volley) return;
        float heading = VclMath.Ang2Deg(enemy.Rotation);
        volley.SetDirection(heading, heading);
        volley.Update(0f);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Sparks thrown back, where the ship has just been.
        [GmBlaType.kC08_00] = s => s
            .Look(kMini, kBlackRed)
            .Repeat(By(0, 0, 3, 5, 7), spark => spark
                .Wait(By(0f, 0f, 9f, 7f, 5f))
                .Fan(2, spread: 70f, speed: "0.8 + 0.7 * $rank", Ahead(180f))),

        // Its head flies on as a narrow fan.
        [GmBlaType.kC08_01] = s => s
            .Look(kEllipse, kPurple)
            .Fan(By(0, 0, 0, 3, 5), spread: By(0f, 0f, 0f, 24f, 40f), speed: "2 + 1.5 * $rank", Turned(0f)),
    };
}
