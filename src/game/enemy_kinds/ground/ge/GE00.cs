using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_GE;

namespace Quorvane.Game;

/// <summary>A tank that stands and fires a shot at the ship; two or three from normal on.</summary>
internal static class GE00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kGE00] = Tank(life: 24, trueLife: 36),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GE00 = new(
        SetupAppear, null, SetupNormal, UpdateNormal, update_dead: Burst);

    public static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Rotation = VclMath.kAngle180;
        Timeline.Of(enemy).Wait(20f).Run();
    }

    private static void SetupNormal(GmEnemy enemy) =>
        Timeline.Of(enemy).Fire(GmBlaType.kGE00, By(1, 1, 2, 3, 3), kMuzzle).Run();

    public static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        const float lowestToFire = 280f;
        HoldFire(enemy, isForGood: enemy.GetGlobalPos2f().Y > lowestToFire);
        return false;
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One shot. The tank repeats it once or twice at higher difficulties.
        [GmBlaType.kGE00] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(30f)
            .Fire(Aim(), speed: "1.4 + 1.4 * $rank")
            .Wait(By(60f, 50f, 40f, 30f, 24f)),
    };
}
