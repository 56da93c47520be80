using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// The cruisers. They sink into the field, turn a little after the ship while they fire, and leave upward. Some are
/// followed by a necklace of satellites (A09), and all enemy shots end with them.
/// </summary>
public static class GmEmySpec_D
{
    private const int kFacingDown = VclMath.kAngle180;
    private const float kGlow = 0.85f;
    private const int kGlowSpin = 99;
    private const int kTurnStep = 1536;
    private const int kTurnRange = 5120; // to each side
    private const float kSatelliteTurn = 600f; // angle per frame

    private static readonly Vector2 kNose = new(0f, -35f);

    private static readonly Color4f kBaseColor = new(1f, 0.1f, 0.6f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.7075472f, 0f, 0.4245286f, 1f);
    private static readonly Color4f kYellow = new(1f, 1f, 0f, 0.3f);
    private static readonly Color4f kYellowSpread = new(0.5754717f, 0.5754717f, 0f, 1f);
    private static readonly Color4f kViolet = new(1f, 0f, 1f, 1f);
    private static readonly Color4f kVioletSpread = new(0.5754717f, 0f, 0.5754717f, 1f);

    private static void SetupLook(GmEnemy enemy) => SetupLook(enemy, kBaseColor, kSpreadColor);

    private static void SetupLook(GmEnemy enemy, Color4f color, Color4f spreadColor)
    {
        enemy.Color = color;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = spreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAlpha = kGlow;
        enemy.BackGlowAngle = 0;
        enemy.BackGlowAngleVel = kGlowSpin;
    }

    // D00, the first of them, opens with fans.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D00 = new(
        SetupAppear_D00, GrowIn, SetupNormal_D00, UpdateNormal_D00, SetupDead, Explode);

    private static void SetupAppear_D00(GmEnemy enemy)
    {
        if (IsPreChapter) enemy.ReviveWithLife(enemy.LifeMax * 0.5f, enemy.LifeMax * 0.5f);
        SetupLook(enemy);
        SinkIn(enemy, 0.6f, 120f);
    }

    private static void SetupNormal_D00(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy)
            .Wait(30f)
            .Fire(Difficulty >= ApDifficulty.kNormal ? GmBlaType.kD00_00 : GmBlaType.kD00_02, muzzle: kNose)
            .Wait(90f);
        if (Difficulty >= ApDifficulty.kHard) timeline = FireBoth(timeline, GmBlaType.kD00_01, 35f, -15f, repeat: 3);
        timeline.Wait(210f).Do(Escape).Run();
    }

    private static bool UpdateNormal_D00(GmEnemy enemy, float elapsed)
    {
        const int range = 6656;
        ReleaseSatellites(enemy, every: 12, until: 110f, otherRadius: 60f, otherTurn: kSatelliteTurn);
        Aim(enemy, elapsed, range);
        NarrowWhenTurned(enemy, range);
        return false;
    }

    // D01 stands longer, and its satellites circle against each other.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D01 = new(
        SetupAppear_D01, GrowIn, SetupNormal_D01, UpdateNormal_D01, SetupDead, Explode);

    private static void SetupAppear_D01(GmEnemy enemy)
    {
        SetupLook(enemy, kYellow, kYellowSpread);
        SinkIn(enemy, 0.75f, 120f);
    }

    private static void SetupNormal_D01(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kD01_00, muzzle: kNose).Wait(110f);
        if (Difficulty >= ApDifficulty.kHard) timeline = FireBoth(timeline, GmBlaType.kD01_01, 35f, -15f, repeat: 3);
        timeline.Wait(240f).Do(Escape).Run();
    }

    private static bool UpdateNormal_D01(GmEnemy enemy, float elapsed)
    {
        ReleaseSatellites(enemy, every: 6, until: 110f);
        Aim(enemy, elapsed);
        NarrowWhenTurned(enemy, kTurnRange);
        return false;
    }

    // D02 comes alone and fights with both guns.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D02 = new(
        SetupAppear_D01, GrowIn, SetupNormal_D02, UpdateNormal_D02, SetupDead, Explode);

    private static void SetupNormal_D02(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kD02_02, muzzle: kNose).Wait(110f);
        if (Difficulty >= ApDifficulty.kNormal)
        {
            timeline = timeline
                .Fire(GmBlaType.kD02_00, muzzle: new Vector2(-43f, -25f))
                .Fire(GmBlaType.kD02_01, muzzle: new Vector2(43f, -25f));
        }
        FireBoth(timeline.Wait(180f), GmBlaType.kD02_03, 43f, -25f).Wait(120f).Do(Escape).Run();
    }

    private static bool UpdateNormal_D02(GmEnemy enemy, float elapsed)
    {
        Aim(enemy, elapsed);
        return false;
    }

    // D03 is quick to come and never turns.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D03 = new(
        SetupAppear_D03, GrowIn, SetupNormal_D03, null, SetupDead, Explode);

    private static void SetupAppear_D03(GmEnemy enemy)
    {
        SetupLook(enemy);
        SinkIn(enemy, 0.6f, 60f);
    }

    private static void SetupNormal_D03(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy);
        if (Difficulty < ApDifficulty.kNormal) timeline = timeline.Wait(30f);
        timeline = Difficulty >= ApDifficulty.kHard
            ? FireBoth(timeline, GmBlaType.kD03_00, 35f, -22f)
            : timeline.Fire(GmBlaType.kD03_00, muzzle: kNose);
        timeline.Wait(240f).Do(Escape).Run();
    }

    // D04 encloses the ship between two beams. It turns only while none burns.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D04 = new(
        SetupAppear_D01, GrowIn, SetupNormal_D04, UpdateNormal_D04, SetupDead, Explode);

    private static void SetupNormal_D04(GmEnemy enemy)
    {
        Timeline timeline = Timeline.Of(enemy).Wait(30f);
        if (Difficulty < ApDifficulty.kNormal)
        {
            FireBeams(timeline.Wait(180f)).Wait(240f).Do(Escape).Run();
            return;
        }
        timeline = FireBeams(timeline);
        timeline = Difficulty == ApDifficulty.kNormal
            ? FireBeams(timeline.Wait(270f)).Wait(150f)
            : FireBeams(FireBeams(timeline.Wait(180f)).Wait(180f)).Wait(60f);
        timeline.Fire(GmBlaType.kD04_01, muzzle: kNose).Wait(60f).Do(Escape).Run();
    }

    private static bool UpdateNormal_D04(GmEnemy enemy, float elapsed)
    {
        ReleaseSatellites(enemy, every: 6, until: 140f);
        if (enemy.BeamCount == 0) Aim(enemy, elapsed);
        return false;
    }

    private static Timeline FireBeams(Timeline timeline) => FireBoth(timeline, GmBlaType.kD04_00, 58f, -30f);

    // D05 is the heavy one: the camera shakes as it comes.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D05 = new(
        SetupAppear_D05, GrowIn, SetupNormal_D05, UpdateNormal_D05, SetupDead, Explode);

    private static readonly Vector2 kNose_D05 = new(0f, -75f);

    private static void SetupAppear_D05(GmEnemy enemy)
    {
        SetupLook(enemy, kViolet, kVioletSpread);
        SinkIn(enemy, 0.8f, 120f);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 60f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
    }

    private static void SetupNormal_D05(GmEnemy enemy)
    {
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        Timeline timeline = Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kD05_00, muzzle: kNose_D05).Wait(180f);
        if (Difficulty >= ApDifficulty.kHard)
            timeline = FireBoth(timeline, GmBlaType.kD05_01, 46f, -25f, BulletEmitterBLA.kEndless);
        timeline.Wait(60f).Fire(GmBlaType.kD05_02, muzzle: kNose_D05).Wait(360f).Do(Escape).HoldFire().Run();
    }

    private static bool UpdateNormal_D05(GmEnemy enemy, float elapsed)
    {
        ReleaseSatellites(enemy, every: 12, until: 240f);
        AimBetween(enemy, elapsed, 48, kFacingDown - 512, kFacingDown + 512, rate: 0.1f);
        return false;
    }

    // D06 bursts into the field where its stage places it, and never leaves: after 20 seconds it destroys itself.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_D06 = new(
        SetupAppear_D06, UpdateAppear_D06, SetupNormal_D06, UpdateNormal_D06, SetupDead_D06, Explode);

    private static void SetupAppear_D06(GmEnemy enemy)
    {
        SetupLook(enemy, kViolet, kVioletSpread);
        enemy.SetWhiteFade(true);
        WhiteGiants.BurstIn(enemy, CmnSeType.kEnemyAppear);
        Timeline.Of(enemy).FadeIn(1f, 0.8f, 90f).Run();
    }

    private static bool UpdateAppear_D06(GmEnemy enemy, float elapsed)
    {
        WhiteGiants.DrawRing(enemy);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal_D06(GmEnemy enemy)
    {
        WhiteGiants.BurstIn(enemy, CmnSeType.kEnemyAppear2_2);
        Timeline timeline = Timeline.Of(enemy).Fire(GmBlaType.kD06_00, BulletEmitterBLA.kEndless);
        if (Difficulty >= ApDifficulty.kNormal) timeline = timeline.Fire(GmBlaType.kD06_02, BulletEmitterBLA.kEndless);
        timeline.Wait(250f).Fire(GmBlaType.kD06_01, BulletEmitterBLA.kEndless).Wait(950f).Die().Run();
    }

    private static bool UpdateNormal_D06(GmEnemy enemy, float elapsed)
    {
        WhiteGiants.DrawRing(enemy);
        AimBetween(enemy, elapsed, 1024, kFacingDown - kTurnRange, kFacingDown + kTurnRange, rate: 0.05f);
        return false;
    }

    private static void SetupDead_D06(GmEnemy enemy)
    {
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(enemy, isForce: true);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake: true);
    }

    // What several of them do

    private static void SinkIn(GmEnemy enemy, float scale, float frames) => Timeline.Of(enemy)
        .FadeIn(1f, scale, frames).Meanwhile.MoveBy(0f, 200f, frames, VclActionTimingMode.kEaseInEaseOut)
        .Run();

    private static Timeline FireBoth(Timeline timeline, GmBlaType script, float x, float y, int repeat = 1) => timeline
        .Fire(script, repeat, new Vector2(x, y))
        .Fire(script, repeat, new Vector2(-x, y));

    /// <summary>Every frame: two at a time, on opposite sides.</summary>
    private static void ReleaseSatellites(
        GmEnemy enemy, int every, float until, float otherRadius = 90f, float otherTurn = -kSatelliteTurn)
    {
        const float angle = 26624f;
        StgObjBehavior behavior = enemy.Behavior!;
        if (behavior.StateTime >= until || !behavior.IsBetweenMultipleTime(every)) return;
        Vector2 pos = enemy.GetGlobalPos2f();
        Spawn(GmEnemyType.kA09, pos, new GmEnemyCreateSpecWork(60f, angle, kSatelliteTurn, 0f, 0f, 0f, 0f, 0f));
        Spawn(
            GmEnemyType.kA09, pos,
            new GmEnemyCreateSpecWork(otherRadius, angle - VclMath.kAngle180, otherTurn, 0f, 0f, 0f, 0f, 0f));
    }

    private static void Aim(GmEnemy enemy, float elapsed, int range = kTurnRange) =>
        AimBetween(enemy, elapsed, kTurnStep, kFacingDown - range, kFacingDown + range, rate: 0.1f);

    private static void Escape(GmEnemy enemy) => Leave(enemy, 0f, -0.1f);

    private static void SetupDead(GmEnemy enemy)
    {
        enemy.Attr &= ~StgObject.Attribute.kRotateDir; // a wreck spins
        FallAside(enemy, 8, 0.005f, 0.007f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: false);
    }
}
