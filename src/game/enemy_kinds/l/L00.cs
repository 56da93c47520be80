using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_L;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A small pinwheel. It fires from normal on, and answers unless the ship is near.</summary>
internal static class L00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kL00] = Small(Look.kL, life: 40, trueLife: 60).Drops(3, 1),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_L00 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, kSinkSpeed);
        Timeline.Of(enemy).FlashIn(0.02f, 0.4f, 15f).Run();
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kNormal) Timeline.Of(enemy).Wait(10f).Fire(GmBlaType.kL00_01).Run();
    }

    private static void SetupDead(GmEnemy enemy)
    {
        const float lowestToAnswer = 280f;
        if (enemy.GetGlobalPos2f().Y <= lowestToAnswer && !IsShipWithin(enemy, 160f)) FireAtOnce(enemy, GmBlaType.kL00_00, frames: 1f);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // A small pinwheel. It stops before the wheel is low.
        [GmBlaType.kL00_01] = s => s
            .Look(kTriangle, kPurple)
            .Repeat(By(8, 8, 9, 13, 18), turn => turn.Ring(3, speed: "1.2 + 0.9 * $rank", Turned(0f)).Wait(By(20f, 20f, 16f, 11f, 8f))),

        // For those who shoot it from afar.
        [GmBlaType.kL00_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(1, 2, 3, 5, 7), spread: By(0f, 24f, 36f, 50f, 60f), speed: "1.8 + 1.6 * $rank"),
    };
}
