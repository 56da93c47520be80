using Quorvane.Content;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_M;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>Glides in, holds the ship between the rails of its guns, and floats away upward.</summary>
internal static class M00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kM00] = Middle(Look.kM, life: 450, trueLife: 650).Drops(4, 3),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_M00 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, FallApartWithAllShots, Explode);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        MountPair(enemy, GmEnemyType.kGG02);
        Timeline.Of(enemy)
            .FlashIn(1f, 0.65f, 60f).Meanwhile.MoveBy(0f, 300f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(60f)
        .Fire(GmBlaType.kM00_00, muzzle: new Vector2(0f, -50f))
        .Wait(180f)
        .Do(Rise)
        .Run();

    /// <summary>As it turns to a side it is seen a little narrower.</summary>
    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const int turn = 2048;
        AimWithin(enemy, elapsed, 1536, turn, rate: 0.1f);
        float turned = MathF.Min((float)VclMath.Abs(kFacingDown - enemy.Rotation) / turn, 1f);
        enemy.Scale = enemy.ScaleOrigin - new Vector2(0.02f * turned, 0f);
        return false;
    }

    private static void Rise(GmEnemy enemy) => enemy.Vel = new Vector2(0f, -1.25f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // The nose follows the ship with a stream: move between the rails of the guns, in small steps.
        [GmBlaType.kM00_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 3, 3, 4, 4), stream => stream
                .Stream(By(2, 2, 4, 5, 8), speed: "1.7 + 1.5 * $rank", wait: By(16f, 13f, 9f, 7f, 5f))
                .Wait(By(40f, 26f, 20f, 12f, 6f))),
    };
}
