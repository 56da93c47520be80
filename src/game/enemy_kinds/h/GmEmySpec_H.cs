using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>The turning stations. They come in slowly, fill their surroundings with wheels of shots, and take all with them.</summary>
public static class GmEmySpec_H
{
    private const int kFacingDown = VclMath.kAngle180;
    private const int kSpin = 99;
    private const float kGlow = 0.85f;
    private const int kGlowAngle = VclMath.kAngle360 / 12;
    private const float kFaintGlow = 0.1f;

    private const StgObject.Attribute kCageBonds = StgObject.Attribute.kParentSyncDead |
        StgObject.Attribute.kParentSyncDisappear | StgObject.Attribute.kParentSyncRemoveDisappear;

    private static readonly Color4f H_kBaseColor = new(1f, 0.7613379f, 0.2971698f, 0.3f);
    private static readonly Color4f H_kSpreadColor = new(0.6226415f, 0.4104564f, 0f, 1f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = H_kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = H_kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.RotationVel = kSpin;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = kGlowAngle;
    }

    // H00 comes down, turns its arms for a while and leaves to the side on which it is.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H00 = new(
        SetupAppear_H00, GrowIn, SetupNormal_H00, null, SetupDead, Explode);

    private static void SetupAppear_H00(GmEnemy enemy)
    {
        SetupLook(enemy);
        ComeDown(enemy, 250f).Run();
    }

    private static void SetupNormal_H00(GmEnemy enemy) =>
        Timeline.Of(enemy).Fire(GmBlaType.kH00_00, BulletEmitterBLA.kEndless).Wait(350f).Do(Escape_H00).Run();

    private static void Escape_H00(GmEnemy enemy) => enemy.Acc = new Vector2(-0.1f * Side(enemy), 0.03f);

    // H01 drifts to the middle, slows down and climbs back.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H01 = new(
        SetupAppear_H01, GrowIn, SetupNormal_H01, null, SetupDead, Explode);

    private static void SetupAppear_H01(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.SetVelAndAcc(1.25f * Side(enemy), 2.5f, 0f, -0.015f);
        ComeDown(enemy, 120f).Run();
    }

    private static void SetupNormal_H01(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kH01_00, BulletEmitterBLA.kEndless)
        .Wait(60f)
        .Fire(GmBlaType.kH01_01)
        .Run();

    // H02 opens a cage of orbiters. It holds its fire before it floats up and ends itself, and its end blurs the world.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H02 = new(
        SetupAppear_H02, GrowIn, SetupNormal_H02, null, SetupDead_H02, Explode);

    private static void SetupAppear_H02(GmEnemy enemy)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        SetupLook(enemy);
        ComeDown(enemy, 250f).Meanwhile.Then(Timeline.Of(enemy).Wait(30f).Do(OpenCage_H02)).Run();
    }

    private static void OpenCage_H02(GmEnemy enemy)
    {
        ReleaseOrbiters(enemy, By(0, 0, 3, 6, 6));
        enemy.RunBltEmitterBLA(GmBlaType.kH02_01, repeat: By(1, 1, 1, 4, 4));
    }

    private static void SetupNormal_H02(GmEnemy enemy)
    {
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        Timeline.Of(enemy)
            .Fire(GmBlaType.kH02_00, BulletEmitterBLA.kEndless)
            .Wait(600f)
            .Do(FloatUp_H02)
            .Wait(45f)
            .Die()
            .Run();
    }

    private static void FloatUp_H02(GmEnemy enemy)
    {
        enemy.PauseBltEmitter = true;
        enemy.Acc = new Vector2(0f, -0.01f);
    }

    private static void SetupDead_H02(GmEnemy enemy)
    {
        SetupDead(enemy);
        StgKit.VanishEnemyBulletAll(isForce: true);
        if (ScreenBursts.BeginBlur(SysRadialBlurController.LayerType.kWholeWorld, enemy.GetGlobalPos2f(), 1.2f, 0.01f))
            ScreenBursts.RunBlur(ScreenBursts.BlurTo(1.5f, 0.03f, 3f), ScreenBursts.BlurTo(1.05f, 0.002f, 30f));
    }

    // H03 comes down folded up. As it grows, its three barrels begin in turn.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H03 = new(
        SetupAppear_H03, GrowIn, SetupNormal_H03, null, SetupDead, Explode);

    private const float kBarrelLength = 90f;
    private static readonly Vector2 kBarrel0 = VclMath.CosSin(VclMath.kAngle360 / 6) * kBarrelLength;
    private static readonly Vector2 kBarrel1 = VclMath.CosSin(VclMath.kAngle360 * 5 / 6) * kBarrelLength;
    private static readonly Vector2 kBarrel2 = VclMath.CosSin(VclMath.kAngle180) * kBarrelLength;
    private static readonly Color4f kSubColor_H03 = new(0.5f, 0.5f, 0.5f, 1f);

    private static void SetupAppear_H03(GmEnemy enemy)
    {
        const float unfoldFrames = 90f;
        const float size = 0.65f;
        const float foldedSize = 0.4f;
        SetupLook(enemy);
        enemy.SubColor = kSubColor_H03;
        enemy.BackGlowAlpha = kFaintGlow;
        enemy.Rotation = By(36864, 36864, kFacingDown, 23040, 23040);
        enemy.RotationVel = By(19, 19, 74, kSpin, kSpin);
        enemy.ScaleOrigin = Vec2f.New(size);
        enemy.Scale = Vec2f.New(foldedSize);
        GmEmyBehaviorFunctions.ScalePolySprite(enemy, foldedSize);

        VclAction unfold = enemy.ActionScaleToXY(size, unfoldFrames);
        unfold.TimingMode = VclActionTimingMode.kEaseInEaseOut;
        Timeline barrels = Timeline.Of(enemy)
            .Fire(GmBlaType.kH03_00_0, muzzle: kBarrel0)
            .Wait(20f)
            .Fire(GmBlaType.kH03_00_1, muzzle: kBarrel1)
            .Wait(10f)
            .Fire(GmBlaType.kH03_00_2, muzzle: kBarrel2);
        Timeline.Of(enemy)
            .MoveBy(0f, 300f, 90f, VclActionTimingMode.kEaseOut)
            .Then(unfold)
            .Meanwhile.Then(enemy.ActionSubColorTo(GmEmySpecDef.kGmEmySubColor, unfoldFrames))
            .Meanwhile.Then(barrels)
            .Run();
    }

    private static void SetupNormal_H03(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = kGlow;
        Timeline.Of(enemy).Wait(700f).Do(Escape_H03).Run();
    }

    private static void Escape_H03(GmEnemy enemy) => enemy.Acc = new Vector2(0f, -0.05f);

    // H04 passes with the background and lets go small ones to both sides until it is low.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H04 = new(
        SetupAppear_H04, GrowIn, null, UpdateNormal_H04, SetupDead, Explode);

    private static void SetupAppear_H04(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.RotationVel = 48;
        enemy.Attr |= StgObject.Attribute.kBackGround;
        Timeline.Of(enemy).FadeIn(0.5f, 0.5f, 15f).Run();
    }

    private static bool UpdateNormal_H04(GmEnemy enemy, float elapsed)
    {
        const float lowest = 480f;
        const int pause = 21;
        if (enemy.GetGlobalPos2f().Y >= lowest || !enemy.Behavior!.IsBetweenMultipleTime(pause)) return false;
        LetGo_H04(enemy, 1f);
        LetGo_H04(enemy, -1f);
        return false;
    }

    private static void LetGo_H04(GmEnemy enemy, float side)
    {
        GmEnemyType kind = Difficulty >= ApDifficulty.kHard ? GmEnemyType.kG01 : GmEnemyType.kG00;
        GmEnemy drone = Spawn(kind, enemy.GetGlobalPos2f() + new Vector2(30f * side, 0f));
        drone.Vel = new Vector2(2f * side, 0f);
        drone.Attr |= StgObject.Attribute.kBackGround;
    }

    // H05 stands still in a ring of light and ends itself after twenty seconds.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_H05 = new(
        SetupAppear_H05, UpdateAppear_H05, SetupNormal_H05, UpdateNormal_H05, SetupDead_H05, Explode);

    private static readonly Color4f H05_kBaseColor = new(1f, 0f, 1f, 1f);
    private static readonly Color4f H05_kSpreadColor = new(0.5754717f, 0f, 0.5754717f, 1f);

    private static void SetupAppear_H05(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = H05_kBaseColor;
        enemy.SpreadColor = H05_kSpreadColor;
        enemy.SetWhiteFade(true);
        WhiteGiants.BurstIn(enemy, CmnSeType.kEnemyAppear);
        Timeline.Of(enemy).FadeIn(1f, 0.8f, 90f).Run();
    }

    private static bool UpdateAppear_H05(GmEnemy enemy, float elapsed)
    {
        UpdateNormal_H05(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal_H05(GmEnemy enemy)
    {
        WhiteGiants.BurstIn(enemy, CmnSeType.kEnemyAppear2_2);
        enemy.RunBltEmitterBLA(GmBlaType.kH05_00, repeat: 1);

        Timeline timeline = Timeline.Of(enemy).Wait(60f);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kH05_01);
        timeline
            .Wait(60f)
            .Fire(GmBlaType.kH05_03, BulletEmitterBLA.kEndless)
            .Wait(240f)
            .DoIf(Difficulty >= ApDifficulty.kHard, ReleaseOrbiters_H05)
            .Wait(240f)
            .Fire(GmBlaType.kH05_02)
            .Wait(600f)
            .Die()
            .Run();
    }

    private static bool UpdateNormal_H05(GmEnemy enemy, float elapsed)
    {
        WhiteGiants.DrawRing(enemy);
        return false;
    }

    private static void ReleaseOrbiters_H05(GmEnemy enemy) => ReleaseOrbiters(enemy, 6);

    private static void SetupDead_H05(GmEnemy enemy)
    {
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake: true);
    }

    // What several of them do

    private static Timeline ComeDown(GmEnemy enemy, float way) => Timeline.Of(enemy)
        .FadeIn(1.2f, 0.65f, 60f).Meanwhile.MoveBy(0f, way, 60f, VclActionTimingMode.kEaseInEaseOut);

    /// <summary>Evenly along their loops (G03).</summary>
    private static void ReleaseOrbiters(GmEnemy enemy, int count)
    {
        const float loopFrames = 49f;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        for (int i = 0; i < count; i++)
        {
            var along = new GmEnemyCreateSpecWork((float)i / count * loopFrames);
            SpawnOn(enemy, GmEnemyType.kG03, Vec2f.Zero, kCageBonds, along);
        }
    }

    private static void SetupDead(GmEnemy enemy)
    {
        GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
    }
}
