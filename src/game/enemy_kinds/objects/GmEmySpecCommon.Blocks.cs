using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

// Harder blocks. Those that slide take the orders of OF00.
public static partial class GmEmySpecCommon
{
    private const float kBreakFrames = 5f;

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG00 = new(
        SetupAppear_OG00, null, SetupNormal_OF00, UpdateNormal_OF00, SetupDead_OG00);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG04 = kEnemyBehavior_OG00;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG05 = kEnemyBehavior_OG00;

    private static void SetupAppear_OG00(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        SetSize(enemy, 0.51f);
        PutOnGround(enemy);
        enemy.SetupLifeInChapter();
        SoftenForBeginners(enemy);
    }

    private static void SetupDead_OG00(GmEnemy enemy)
    {
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseS);
        GmVfxHelper.CreateHitHexVfx(enemy.GetGlobalPos2f());
        Timeline.Of(enemy).Wait(kBreakFrames).Run();
    }

    // OG01 lets out what it holds, unless that would come out beside the ship.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG01 = new(
        SetupAppear_OG00, update_normal: UpdateNormal_OF00, setup_dead: SetupDead_OG01);

    private static void SetupDead_OG01(GmEnemy enemy)
    {
        const float lowestToOpen = 400f;
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseM);
        Vector2 pos = enemy.GetGlobalPos2f();
        if (pos.Y < lowestToOpen) Spawn(GmEnemyType.kE03, pos, flag: GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3);
    }

    // OG02 stops time for a moment, takes all shots, and answers from normal on.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG02 = new(
        SetupAppear_OG00, update_normal: UpdateNormal_OF00, setup_dead: SetupDead_OG02);

    private static void SetupDead_OG02(GmEnemy enemy)
    {
        const float lowestToAnswer = 330f;
        bool isAnswering = Difficulty >= ApDifficulty.kNormal && enemy.GetGlobalPos2f().Y < lowestToAnswer;
        Timeline.Of(enemy).Wait(kBreakFrames).Do(_ => HoldTime()).DoIf(isAnswering, Answer_OG02).Run();
        Shatter(enemy, shakeFrames: 20f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    private static void Answer_OG02(GmEnemy enemy) => FireAtOnce(enemy, GmBlaType.kOG02_00, frames: 1f);

    // OG06 is small, stands on a corner, and answers, but not under the ship.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OG06 = new(
        SetupAppear_OG06, update_normal: UpdateNormal_OF00, setup_dead: SetupDead_OG06);

    private static void SetupAppear_OG06(GmEnemy enemy)
    {
        SetupAppear_OG00(enemy);
        SetSize(enemy, 0.28f);
        enemy.Rotation = VclMath.kAngle45;
    }

    private static void SetupDead_OG06(GmEnemy enemy)
    {
        Timeline.Of(enemy).Wait(kBreakFrames).Do(BlurAround).Do(Answer_OG06).Run();
        Shatter(enemy, shakeFrames: 10f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: false);
    }

    private static void BlurAround(GmEnemy enemy)
    {
        if (ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kPartialWorld, enemy.GetGlobalPos2f(), 0.25f, 0.01f))
            ScreenBursts.RunBlur(ScreenBursts.BlurTo(0.5f, 0.1f, 3f), ScreenBursts.BlurTo(0f, 0f, 10f));
    }

    /// <summary>The ship flies over blocks. What leaves one just below it would hit before it can be seen.</summary>
    private static void Answer_OG06(GmEnemy enemy)
    {
        const float leastDistance = 48f;
        float distance = Vector2.Distance(enemy.GetGlobalPos2f(), StgKit.GetPlayerPos2f());
        if (distance >= leastDistance) FireAtOnce(enemy, GmBlaType.kOG06_00, frames: 1f);
    }

    private static void Shatter(GmEnemy enemy, float shakeFrames)
    {
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseL);
        CreateVfxOnGround(enemy, GmVfxType.kCircleReverseM);
        GmVfxHelper.CreateHitHexVfx(enemy.GetGlobalPos2f());
        GmEmyBehaviorFunctions.PlayQuantizedDestroyedLSe();
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, shakeFrames, isHudShake: false);
    }

    // OK00 is a piece of a great ring. OK03, a block on a belt, does what OF00 does.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_OK00 = new(SetupAppear_OK00, update_normal: UpdateNormal_OK00);

    private static void SetupAppear_OK00(GmEnemy enemy)
    {
        PaintAsGround(enemy);
        SetSize(enemy, 0.53f);
        PutOnGround(enemy);
    }

    private static bool UpdateNormal_OK00(GmEnemy enemy, float elapsed)
    {
        ReleaseFromGround(enemy);
        return false;
    }
}
