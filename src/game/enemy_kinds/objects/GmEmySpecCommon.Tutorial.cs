/*
 * Callback tables for three practice targets: one step colours a target and fades it in, the next
 * builds a Timeline that waits, fires and ends its stay. The first and third share
 * SetupAppear_Tutorial00 and Leave_Tutorial00, so a change to either touches both. The second has
 * an entry of its own and ends with Die() instead of flying off.
 */
using Quorvane.Stg;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

// Targets to practise on. They wait long, and then leave by themselves.
public static partial class GmEmySpecCommon
{
    private const float kPatience = 600f;
    private const int kTutorialGlowAngle = VclMath.kAngle360 / 12;

    private static readonly Color4f kBaseColor_Tutorial01 = new(0.1f, 0.8f, 0.6f, 0.3f);
    private static readonly Vector2 kMuzzle_Tutorial01 = new(0f, -25f);

    // Tutorial00 stands still. Its order can make it fire once.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Tutorial00 = new(
        SetupAppear_Tutorial00, GrowIn, SetupNormal_Tutorial00, update_dead: Burst);

    private static void SetupAppear_Tutorial00(GmEnemy enemy)
    {
        enemy.RotationVel = 801;
        Paint(enemy, Color4f.Red, Color4f.White, Color4f.Red);
        enemy.BackGlowAlpha = 1f;
        enemy.BackGlowAngle = kTutorialGlowAngle;
        Timeline.Of(enemy).FadeIn(0.5f, 0.18f, 20f).Run();
    }

    private static void SetupNormal_Tutorial00(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        // With m_work0 at 0 it never fires and stays 600 frames; with the 1 from ShootOnce() it
        // fires after 5 and leaves after 5 + 600 = 605.
        if (enemy.m_create_spec.m_work0 != 0f) timeline = timeline.Wait(5f).Do(Fire_Tutorial00);
        timeline.Wait(kPatience).Do(Leave_Tutorial00).Run();
    }

    private static void Fire_Tutorial00(GmEnemy enemy) => FireAimed(enemy, Rank * 3f + 2f, kKome, kMagenta);

    /// <summary>
    /// Y grows downward, so the negative acceleration takes it up and away, gathering speed. Its
    /// emitters go too, so that nothing is fired on the way out.
    /// </summary>
    private static void Leave_Tutorial00(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0f, -0.25f);
        enemy.RemoveBltEmitterAll();
    }

    // Tutorial01 is large and fires in two ways.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Tutorial01 = new(
        SetupAppear_Tutorial01, GrowIn, SetupNormal_Tutorial01, null, FallApart, Explode);

    private static void SetupAppear_Tutorial01(GmEnemy enemy)
    {
        Paint(enemy, kBaseColor_Tutorial01, Color4f.White, kBaseColor_Tutorial01);
        enemy.Rotation = VclMath.kAngle180;
        enemy.BackGlowAlpha = 0.85f;
        enemy.BackGlowAngle = kTutorialGlowAngle;
        Timeline.Of(enemy)
            .FadeIn(1f, 0.5f, 60f).Meanwhile.MoveBy(0f, 300f, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    /// <summary>
    /// Fire does not hold the timeline up, so each wait must outlast its script: 3 runs x 3 rings x
    /// 30 = 270 of the 400 frames, then 5 fans x 60 = 300 of the 800.
    /// </summary>
    private static void SetupNormal_Tutorial01(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(20f)
        .Fire(GmBlaType.kTutorial01_00, repeat: 3, kMuzzle_Tutorial01)
        .Wait(400f)
        .Fire(GmBlaType.kTutorial01_01, repeat: 1, kMuzzle_Tutorial01)
        .Wait(800f)
        .Die()
        .Run();

    // Tutorial02 looks like the first, but keeps firing.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Tutorial02 = new(
        SetupAppear_Tutorial00, GrowIn, SetupNormal_Tutorial02, update_dead: Burst);

    /// <summary>
    /// Six runs of 80 frames make 480, so the firing ends within kPatience.
    /// </summary>
    private static void SetupNormal_Tutorial02(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(30f)
        .Fire(GmBlaType.kTutorial02_00, repeat: 6)
        .Wait(kPatience)
        .Do(Leave_Tutorial00)
        .Run();
}
