using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_A;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// Glows red. It drops in, fires rings whose gaps form a turning lane, and rushes off. When it is destroyed, all shots
/// become items.
/// </summary>
internal static class A10
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kA10] = Small(Look.kA, life: 80, trueLife: 110).Drops(3, 1).Sounds(CmnSeType.kNone),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_A10 = new(
        SetupAppear, GrowIn, SetupNormal, null, SetupDead, Burst);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 1f;
        enemy.SubColor = Color4f.Red;
        enemy.DamageColor = Color4f.Black;
        enemy.DamageSubColor = kDarkRed;
        Timeline.Of(enemy)
            .FadeIn(0.56f, 0.24f, 40f).Meanwhile.MoveBy(0f, 200f, 40f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static void SetupNormal(GmEnemy enemy) => Timeline.Of(enemy).Fire(GmBlaType.kA10_00).Wait(240f).Do(RushUp).Run();

    private static void SetupDead(GmEnemy enemy)
    {
        PlayQuantizedDestroyedMSe();
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static void RushUp(GmEnemy enemy) => Leave(enemy, 0f, -0.2f);

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Ring after ring, each a little further round: the doors form a lane that turns.
        [GmBlaType.kA10_00] = s => s
            .Look(kCircle, kMagenta)
            .Spiral(By(5, 7, 10, 13, 16), shots: By(4, 5, 8, 11, 14), turn: 7f, speed: "1.1 + 0.9 * $rank", wait: By(48f, 40f, 26f, 19f, 15f), Aim(By(36f, 26f, 0f, 0f, 0f))),
    };
}
