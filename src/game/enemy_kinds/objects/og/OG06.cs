using Quorvane.Content;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.Blocks;
using static Quorvane.Game.GmEmySpec_OG;
using static Quorvane.Game.GroundObjects;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>A small crate that stands on a corner. It takes all shots with it and answers, but not under the ship.</summary>
internal static class OG06
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kOG06] = Scenery(Look.kOG06, life: 60, trueLife: 90),
    };

    // What it does

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG06 = new(
        SetupAppear, update_normal: LieOnGround, setup_dead: SetupDead);

    private static void SetupAppear(GmEnemy enemy)
    {
        SetupCrate(enemy);
        SetSize(enemy, 0.28f);
        enemy.Rotation = VclMath.kAngle45;
    }

    private static void SetupDead(GmEnemy enemy)
    {
        Timeline.Of(enemy).Wait(kBreakFrames).Do(BlurAround).Do(Answer).Run();
        Shatter(enemy, shakeFrames: 10f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: false);
    }

    private static void BlurAround(GmEnemy enemy)
    {
        if (ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kPartialWorld, enemy.GetGlobalPos2f(), 0.25f, 0.01f))
            ScreenBursts.RunBlur(ScreenBursts.BlurTo(0.5f, 0.1f, 3f), ScreenBursts.BlurTo(0f, 0f, 10f));
    }

    /// <summary>The ship flies over blocks. What leaves one just below it would hit before it can be seen.</summary>
    private static void Answer(GmEnemy enemy)
    {
        const float leastDistance = 48f;
        float distance = Vector2.Distance(enemy.GetGlobalPos2f(), StgKit.GetPlayerPos2f());
        if (distance >= leastDistance) FireAtOnce(enemy, GmBlaType.kOG06_00, frames: 1f);
    }

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // Four of them stand together, so each has only a few. They fly away from the ship, which may be just above.
        [GmBlaType.kOG06_00] = s => s
            .Look(kMini, kPurple)
            .Fan(By(3, 4, 5, 7, 9), spread: 220f, speed: "1 + 0.8 * $rank", Aim(180f)),
    };
}
