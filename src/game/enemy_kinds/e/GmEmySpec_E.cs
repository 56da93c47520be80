using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// The bombers. They come along a heading or from a side, fire for some seconds from nose and wings, and drift away. One
/// of them (E05) returns from its own wreck.
/// </summary>
public static class GmEmySpec_E
{
    private const int kFacingDown = VclMath.kAngle180;
    private const float kGlow = 0.85f;
    private const float kPreChapterLife = 20f;
    private const float kLowestToFire = 280f;

    private static readonly Vector2 kNose = new(0f, -110f);
    private static readonly Vector2 kBow = new(0f, -40f);

    private static readonly Color4f kBaseColor = new(0.1f, 1f, 0.25f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.014f, 0.4339623f, 0.014f, 1f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = 0;
    }

    // E00 begins to fire as it comes, and later turns a little away from the nearer side. All shots end with it.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E00 = new(
        SetupAppear_E00, GrowIn, SetupNormal_E00, null, SetupDead_E00, UpdateDead_E00);

    private static void SetupAppear_E00(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.RunBltEmitterBLA(GmBlaType.kE00_00, 1, kNose);
        MoveAhead(Timeline.Of(enemy).FlashIn(1f, 0.65f, 60f), enemy, 220f).Run();
    }

    private static void SetupNormal_E00(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty >= ApDifficulty.kHard) timeline = FireWings(timeline, GmBlaType.kE00_01);
        timeline.Wait(120f).Then(TurnInward(enemy)).Wait(120f).Do(RiseAway_E00).Run();
    }

    private static VclAction TurnInward(GmEnemy enemy)
    {
        const int turn = 2731; // 15 degrees
        const float frames = 300f;
        float side = enemy.GetGlobalPos2f().X - StgEnvironment.WorldCenterX;
        if (side == 0f) return VclAction.Wait(frames);
        VclAction action = enemy.ActionRotateTo(side > 0f ? kFacingDown + turn : kFacingDown - turn, frames);
        action.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        return action;
    }

    private static void RiseAway_E00(GmEnemy enemy)
    {
        enemy.SetVelAndAcc(0f, 0f, 0f, -0.05f);
        FireFarewell(enemy);
    }

    private static void SetupDead_E00(GmEnemy enemy)
    {
        FallInward(enemy);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }

    /// <summary>A wreck that has fallen out of sight is gone.</summary>
    private static bool UpdateDead_E00(GmEnemy enemy, float elapsed)
    {
        const float lowest = 768f;
        return enemy.GetGlobalPos2f().Y > lowest || Explode(enemy, elapsed);
    }

    // E01 slides in from a side and fires two volleys from nose and wings.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E01 = new(
        SetupAppear_E01, GrowIn, SetupNormal_E01, null, SetupDead_E00, UpdateDead_E00);

    private static void SetupAppear_E01(GmEnemy enemy)
    {
        SlideIn(enemy, 220f, 70f);
        enemy.Vel = new Vector2(0.1f * Side(enemy), 0.1f);
    }

    private static void SetupNormal_E01(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(By(60f, 60f, 60f, 10f, 10f));
        FireVolley_E01(FireVolley_E01(timeline).Wait(120f)).Wait(120f).Do(Leave_E01).Run();
    }

    private static Timeline FireVolley_E01(Timeline timeline) =>
        FireWings(timeline.Fire(GmBlaType.kE01_00, muzzle: new Vector2(0f, -80f)), GmBlaType.kE01_00_1);

    private static void Leave_E01(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(-0.1f * Side(enemy), -0.075f);
        FireFarewell(enemy);
    }

    // E02 slides further in and turns after the ship.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E02 = new(
        SetupAppear_E02, GrowIn, SetupNormal_E02, UpdateNormal_E02, SetupDead_E00, UpdateDead_E00);

    private static void SetupAppear_E02(GmEnemy enemy)
    {
        SlideIn(enemy, 200f, 200f);
        enemy.Acc = new Vector2(0.025f * Side(enemy), 0.005f);
    }

    private static void SetupNormal_E02(GmEnemy enemy) => Timeline.Of(enemy)
        .Do(DriftOut_E02)
        .Wait(10f)
        .Fire(GmBlaType.kE02_00, repeat: By(2, 2, 4, 5, 5), muzzle: kBow)
        .Run();

    private static bool UpdateNormal_E02(GmEnemy enemy, float elapsed)
    {
        const int turn = 6144;
        AimBetween(enemy, elapsed, 1536, kFacingDown - turn, kFacingDown + turn, rate: 0.1f);
        return false;
    }

    private static void DriftOut_E02(GmEnemy enemy) => DriftOut(enemy, 0.01f, 0.001f);

    // E03 is an E02 that comes out of something else. It holds its fire when it is low on the screen.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E03 = new(
        SetupAppear_E03, GrowIn, SetupNormal_E03, UpdateNormal_E02, SetupDead_E00, UpdateDead_E00);

    private static void SetupAppear_E03(GmEnemy enemy)
    {
        SetupLook(enemy);
        DriftOut(enemy, 0.005f, 0.004f);
        Timeline.Of(enemy).FlashIn(0.2f, 0.75f, 5f).Run();
    }

    private static void SetupNormal_E03(GmEnemy enemy) =>
        Timeline.Of(enemy).Wait(60f).Do(Fire_E03).Wait(100f).Do(Leave_E03).Run();

    private static void Fire_E03(GmEnemy enemy)
    {
        if (enemy.GetGlobalPos2f().Y <= kLowestToFire) enemy.RunBltEmitterBLA(GmBlaType.kE02_00, By(1, 1, 2, 3, 4), kBow);
    }

    private static void Leave_E03(GmEnemy enemy) => DriftOut(enemy, 0.01f, -0.025f);

    // E04 flies over in formations. Its order gives headings and speed, and can give much more.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E04 = new(
        SetupAppear_E04, GrowIn, SetupNormal_E04, UpdateNormal_E04, FallInward, UpdateDead_E00);

    private static void SetupAppear_E04(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        SetupLook(enemy);
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        if (order.m_work3 != 0f) enemy.Attr |= StgObject.Attribute.kBackGround;
        if (order.m_work5 > 0f) enemy.ReviveWithLife(order.m_work5, order.m_work5);
        enemy.Rotation = VclMath.Deg2Ang(order.m_work0);
        enemy.RunBltEmitterBLA(order.m_work6 != 0f ? GmBlaType.kE04_00_1 : GmBlaType.kE04_00_0, 1, kNose);
        float way = order.m_work7 > 0f ? order.m_work7 : 100f;
        MoveAhead(Timeline.Of(enemy).FlashIn(0.5f, 0.5f, 60f), enemy, way).Run();
    }

    private static void SetupNormal_E04(GmEnemy enemy)
    {
        float stay = enemy.m_create_spec.m_work4;
        Timeline.Of(enemy).Wait(stay > 0f ? stay : 60f).Do(FlyOff_E04).Run();
    }

    private static bool UpdateNormal_E04(GmEnemy enemy, float elapsed)
    {
        const float longestOutside = 60f;
        if (enemy.Behavior!.StateTime > longestOutside) enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
        return false;
    }

    private static void FlyOff_E04(GmEnemy enemy) => enemy.Vel = StgObject.RotationToVec(
        VclMath.Deg2Ang(enemy.m_create_spec.m_work1), enemy.m_create_spec.m_work2);

    // E05 returns twice from its own wreck, and takes a bomb that it carries with it. A bomb, a special or the third blow
    // ends it for good.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E05 = new(
        SetupAppear_E05, GrowIn, SetupNormal_E05, UpdateNormal_E05, SetupDead_E05, UpdateDead_E05);

    private const float kLastReturn = 2f;

    private static ref float Returns(GmEnemy enemy) => ref enemy.m_create_spec.m_work.m_f0;

    private static ref float CarriesBomb(GmEnemy enemy) => ref enemy.m_create_spec.m_work.m_f1;

    private static void SetupAppear_E05(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0.1f;
        enemy.SetVelAndAcc(0f, 1f, 0f, 0.005f);
        if ((enemy.m_create_spec.m_flag & GmEmyCreateSpecFlag.kCreateBombItem) != 0)
        {
            enemy.m_create_spec.m_flag &= ~GmEmyCreateSpecFlag.kCreateBombItem; // else it would drop one each time
            CarriesBomb(enemy) = 1f;
        }
        bool isBack = Returns(enemy) > 0f;
        Timeline.Of(enemy).FadeIn(isBack ? 0.3f : 0.1f, 0.45f, isBack ? 15f : 60f).Run();
    }

    private static void SetupNormal_E05(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = kGlow;
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty < ApDifficulty.kNormal) timeline = timeline.Wait(30f);
        timeline.Fire(GmBlaType.kE05_00, BulletEmitterBLA.kEndless, kBow).Run();
    }

    private static bool UpdateNormal_E05(GmEnemy enemy, float elapsed)
    {
        if (!enemy.PauseBltEmitter && enemy.GetGlobalPos2f().Y > kLowestToFire)
        {
            enemy.PauseBltEmitter = true;
            enemy.RemoveBltEmitterAll();
            enemy.Acc = new Vector2(0f, 0.1f);
        }
        if (CarriesBomb(enemy) != 0f) ParticleForBombEnemy(enemy, new Vector2(200f, 200f), flag: true);
        return false;
    }

    private static void SetupDead_E05(GmEnemy enemy)
    {
        if (IsEndedForGood(enemy))
        {
            SetupDead_E00(enemy);
            if (CarriesBomb(enemy) != 0f) enemy.CreateBombItem();
            return;
        }
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedH);
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
        float returns = Returns(enemy) + 1f;
        var order = new GmEnemyCreateSpecWork(returns, CarriesBomb(enemy), 0f, 0f, 0f, 0f, 0f, 0f);
        Spawn(GmEnemyType.kE05, enemy.GetGlobalPos2f(), order).ScoreRankRate = returns < kLastReturn ? 1.5f : 5f;
    }

    private static bool UpdateDead_E05(GmEnemy enemy, float elapsed) =>
        Returns(enemy) >= kLastReturn ? UpdateDead_E00(enemy, elapsed) : Burst(enemy, elapsed);

    private static bool IsEndedForGood(GmEnemy enemy) =>
        Returns(enemy) >= kLastReturn || enemy.IsKilledByBomb || enemy.IsAttackedByBonus() ||
        GmWorld.Instance.Player.IsSpHyper() || GmWorld.Instance.IsTheWorld();

    // E06 stays long and backs away. E07 is the same, for the wings of a boss.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_E06 = new(
        SetupAppear_E06, GrowIn, SetupNormal_E06, null, SetupDead_E06, UpdateDead_E00);

    private static void SetupAppear_E06(GmEnemy enemy)
    {
        SetupLook(enemy);
        float life = enemy.m_create_spec.m_work1;
        if (life > 0f) enemy.ReviveWithLife(life, life);
        enemy.Rotation = VclMath.Deg2Ang(enemy.m_create_spec.m_work0);
        enemy.RunBltEmitterBLA(GmBlaType.kE06_00, 1, kNose);
        MoveAhead(Timeline.Of(enemy).FadeIn(0.5f, 0.5f, 60f), enemy, 100f).Run();
    }

    private static void SetupNormal_E06(GmEnemy enemy) => Timeline.Of(enemy).Wait(400f).Do(BackAway_E06).Run();

    private static void BackAway_E06(GmEnemy enemy)
    {
        enemy.SetVelAndAcc(Vec2f.Zero, StgObject.RotationToVec(enemy.Rotation, -0.03f));
        if (Difficulty >= ApDifficulty.kHard) enemy.RunBltEmitterBLA(GmBlaType.kE06_01, 1);
    }

    private static void SetupDead_E06(GmEnemy enemy)
    {
        FallInward(enemy);
        TurnShotsIntoItems(enemy, isAll: false, withFlash: false);
    }

    // What several of them do

    private static void SlideIn(GmEnemy enemy, float x, float y)
    {
        if (IsPreChapter) enemy.ReviveWithLife(kPreChapterLife, kPreChapterLife);
        SetupLook(enemy);
        Timeline.Of(enemy)
            .FlashIn(1f, 0.65f, 60f)
            .Meanwhile.MoveBy(x * Side(enemy), y, 60f, VclActionTimingMode.kEaseInEaseOut)
            .Run();
    }

    private static Timeline MoveAhead(Timeline timeline, GmEnemy enemy, float distance)
    {
        Vector2 way = StgObject.RotationToVec(enemy.Rotation, distance);
        return timeline.Meanwhile.MoveBy(way.X, way.Y, 60f, VclActionTimingMode.kEaseOut);
    }

    private static Timeline FireWings(Timeline timeline, GmBlaType script) => timeline
        .Fire(script, muzzle: new Vector2(62.5f, -60f))
        .Fire(script, muzzle: new Vector2(-62.5f, -60f));

    private static void FireFarewell(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kNormal) enemy.RunBltEmitterBLA(GmBlaType.kE00_02, 1);
    }

    /// <summary>Faster and faster to the nearer side.</summary>
    private static void DriftOut(GmEnemy enemy, float accX, float accY)
    {
        bool isLeft = enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX;
        enemy.Acc = new Vector2(isLeft ? -accX : accX, accY);
    }

    /// <summary>The wrecks cross the field as they fall.</summary>
    private static void FallInward(GmEnemy enemy)
    {
        const int spin = 8;
        enemy.Attr &= ~StgObject.Attribute.kRotateDir;
        enemy.RotationVel = (int)(spin * Side(enemy));
        enemy.Acc = new Vector2(0.005f * Side(enemy), 0.007f);
    }
}
