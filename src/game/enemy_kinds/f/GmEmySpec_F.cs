using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>
/// The motherships. Most drop in from above under a long rumble, during which nothing harms them, then hang over the
/// field, fire a long sequence from four barrels, and drift away.
/// </summary>
public static partial class GmEmySpec_F
{
    private const int kFacingDown = VclMath.kAngle180;
    private const int kEndless = BulletEmitterBLA.kEndless;
    private const float kEntryFrames = 240f;

    private const StgObject.Attribute kWhileEntering =
        StgObject.Attribute.kThroughDamage | StgObject.Attribute.kNotOutOfRange;

    // The barrels, as the ship itself sees them: two on its sides, two beside its nose
    private static readonly Vector2 kSideR = new(100f, -80f);
    private static readonly Vector2 kSideL = new(-100f, -80f);
    private static readonly Vector2 kTopR = new(62f, -124f);
    private static readonly Vector2 kTopL = new(-62f, -124f);

    private static readonly Color4f F_kBaseColor = new(0.1f, 1f, 0.5f, 0.3f);
    private static readonly Color4f F_kSpreadColor = new(0.9811321f, 0.6421474f, 0.03f, 1f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = F_kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = F_kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAngleVel = 131;
    }

    // F00 is a fountain: short bursts from muzzles that move along its body and round it. It flies over the ship.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F00 = new(
        SetupAppear_F00, GrowIn, SetupNormal_F00, Aim, SetupDead, ExplodeLate);

    private static void SetupAppear_F00(GmEnemy enemy)
    {
        SetupEntry(enemy);
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(0.4f);
        enemy.DrawingPriority = GmEmyDrawingPriority.kOverPlayer3;
    }

    private static void SetupNormal_F00(GmEnemy enemy)
    {
        const float scale = 0.8f; // it is smaller than its sisters
        const GmBlaType three = GmBlaType.kF00_01_3Way;
        const GmBlaType four = GmBlaType.kF00_01_4Way;
        bool isNormal = Difficulty >= ApDifficulty.kNormal;

        Timeline timeline = Enter(Timeline.OfMany(enemy), 0.65f, 0.4f, EndEntry).Fire(GmBlaType.kF00_00).Wait(80f);
        timeline = FireAlong(timeline, from: 50f, step: -10f).Wait(80f);
        timeline = FireAlong(timeline, from: -50f, step: 10f)
            .Wait(90f).Fire(three, muzzle: scale * kSideL)
            .Wait(40f).Fire(four, muzzle: scale * kTopR)
            .Wait(80f).FireIf(isNormal, four, muzzle: scale * kTopR).FireIf(isNormal, four, muzzle: scale * kTopL)
            .Wait(40f).Fire(three, muzzle: scale * kSideR).Fire(three, muzzle: scale * kSideL)
            .Wait(40f).Fire(three, muzzle: scale * kSideL)
            .Wait(30f).Fire(four, muzzle: scale * kTopR)
            .Wait(30f).Fire(GmBlaType.kF00_02)
            .Wait(90f).FireIf(Difficulty >= ApDifficulty.kHard, three, muzzle: scale * kSideL)
            .Wait(30f);
        timeline = FireRound(timeline, four, points: 20);
        FireRound(timeline, three, points: 10).Wait(100f).Do(Escape).Run();
    }

    private static Timeline FireAlong(Timeline timeline, float from, float step)
    {
        for (int i = 0; i < 10; i++)
            timeline = timeline.Fire(GmBlaType.kF00_01_3Way, muzzle: new Vector2(from + step * i, 50f)).Wait(7f);
        return timeline;
    }

    private static Timeline FireRound(Timeline timeline, GmBlaType script, int points)
    {
        for (int i = 0; i < points; i++)
            timeline = timeline.Fire(script, muzzle: 50f * VclMath.CosSin(i * VclMath.kAngle360 / points)).Wait(5f);
        return timeline;
    }

    // F01 weaves a net from its heart, and one barrel after the other joins in.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F01 = new(
        SetupEntry, GrowIn, SetupNormal_F01, Aim, SetupDead, ExplodeLate);

    private static void SetupNormal_F01(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        GmBlaType side = Difficulty >= ApDifficulty.kHard ? GmBlaType.kF01_03 : GmBlaType.kF01_01;
        Enter(enemy)
            .Wait(20f).Fire(GmBlaType.kF01_00, kEndless)
            .Wait(300f).Fire(side, kEndless, kSideR)
            .Wait(120f).FireIf(isNormal, side, kEndless, kSideL)
            .Wait(120f).FireIf(isNormal, GmBlaType.kF01_02, kEndless, kTopL)
            .Wait(120f).FireIf(isNormal, GmBlaType.kF01_02, kEndless, kTopR)
            .Wait(1200f).Do(Escape)
            .Run();
    }

    // F02 lets curtains fall.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F02 = new(
        SetupEntry, GrowIn, SetupNormal_F02, Aim, SetupDead, ExplodeLate);

    private static void SetupNormal_F02(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        GmBlaType nose = isHard ? GmBlaType.kF02_04 : GmBlaType.kF02_02;
        Enter(enemy)
            .Wait(20f).Fire(GmBlaType.kF02_01)
            .Wait(140f).Fire(GmBlaType.kF02_00)
            .Wait(140f).Fire(isHard ? GmBlaType.kF02_03 : GmBlaType.kF02_01, kEndless)
            .Wait(140f).Fire(GmBlaType.kF02_00, kEndless).FireIf(isNormal, nose, kEndless, kTopL)
            .Wait(30f).FireIf(isNormal, nose, kEndless, kTopR)
            .Wait(isHard ? 1200f : 700f).Do(Escape)
            .Run();
    }

    // F03 throws large shots that burst. As it leaves it clears the field, and from normal on begins anew.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F03 = new(
        SetupEntry, GrowIn, SetupNormal_F03, Aim, SetupDead, ExplodeLate);

    private static void SetupNormal_F03(GmEnemy enemy)
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        Enter(enemy)
            .Fire(GmBlaType.kF03_00, kEndless)
            .Wait(60f).Fire(GmBlaType.kF03_02, kEndless, kTopR)
            .Wait(20f).Fire(GmBlaType.kF03_02, kEndless, kTopL)
            .Wait(120f).FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kF03_03, kEndless)
            .Wait(180f).Fire(GmBlaType.kF03_01, kEndless, kSideL)
            .Wait(180f).Fire(GmBlaType.kF03_01, kEndless, kSideR)
            .Wait(700f).Do(Escape).Do(ClearField_F03)
            .FireIf(isNormal, GmBlaType.kF03_02, kEndless, kTopR)
            .FireIf(isNormal, GmBlaType.kF03_02, kEndless, kTopL)
            .FireIf(isNormal, GmBlaType.kF03_01, kEndless, new Vector2(0f, -220f))
            .FireIf(isNormal, GmBlaType.kF03_01, kEndless, kSideL)
            .FireIf(isNormal, GmBlaType.kF03_01, kEndless, kSideR)
            .Run();
    }

    private static void ClearField_F03(GmEnemy enemy)
    {
        enemy.Acc = new Vector2(0f, -0.1f);
        StgKit.VanishEnemyBulletAll(isForce: true);
        enemy.RemoveBltEmitterAll();
    }

    // F04 sweeps lasers beside the ship while its nose lets out swarms.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F04 = new(
        SetupEntry, GrowIn, SetupNormal_F04, Aim, SetupDead, ExplodeLate);

    private static void SetupNormal_F04(GmEnemy enemy)
    {
        var nose = new Vector2(0f, -150f);
        bool isHard = Difficulty >= ApDifficulty.kHard;
        Enter(enemy)
            .FireIf(isHard, GmBlaType.kF04_01_0)
            .Wait(30f).Fire(GmBlaType.kF04_02, muzzle: nose).Fire(GmBlaType.kF04_03, kEndless, kSideL)
            .Wait(45f).Fire(GmBlaType.kF04_03, kEndless, kSideR)
            .Wait(180f).Fire(GmBlaType.kF04_00, muzzle: kTopR)
            .Wait(60f).Fire(GmBlaType.kF04_00, muzzle: kTopL)
            .Wait(120f).FireIf(isHard, GmBlaType.kF04_01_1).Fire(GmBlaType.kF04_02, muzzle: nose)
            .Wait(150f).Fire(GmBlaType.kF04_00, muzzle: kTopR)
            .Wait(60f).Fire(GmBlaType.kF04_00, muzzle: kTopL)
            .Wait(120f).Fire(GmBlaType.kF04_04, kEndless, new Vector2(0f, -100f))
            .Wait(600f).Do(Escape)
            .Run();
    }

    // F05 closes ribs about the ship.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_F05 = new(
        SetupEntry, GrowIn, SetupNormal_F05, Aim, SetupDead, ExplodeLate);

    private static void SetupNormal_F05(GmEnemy enemy)
    {
        const GmBlaType ribs = GmBlaType.kF05_00;
        const GmBlaType nose = GmBlaType.kF05_03;
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        bool isHard = Difficulty >= ApDifficulty.kHard;
        Enter(enemy)
            .Wait(20f).Fire(GmBlaType.kF05_01_0, muzzle: kSideR)
            .Wait(60f).Fire(GmBlaType.kF05_01_1, muzzle: kSideL)
            .Wait(30f).Fire(ribs, muzzle: kSideR)
            .Wait(30f).Fire(GmBlaType.kF05_02, kEndless)
            .Wait(30f).Fire(ribs, muzzle: kSideL)
            .Wait(30f).FireIf(isNormal, ribs, muzzle: kSideR).FireIf(isNormal, ribs, muzzle: kSideL)
            .Wait(30f).FireIf(isHard, nose, muzzle: kTopR).FireIf(isHard, nose, muzzle: kTopL)
            .Wait(210f).FireIf(isHard, nose, kEndless, kTopR).FireIf(isHard, nose, kEndless, kTopL)
            .Wait(30f).Fire(ribs, kEndless, kSideR)
            .Wait(30f).Fire(ribs, kEndless, kSideL)
            .Wait(900f).Do(Escape)
            .Run();
    }

    // What most of them do

    /// <summary>It can't be shot before it has arrived.</summary>
    private static void SetupEntry(GmEnemy enemy)
    {
        enemy.Attr |= kWhileEntering;
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeS, kEntryFrames, isHudShake: false);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        if (Difficulty <= ApDifficulty.kEasy)
        {
            float life = 0.75f * enemy.LifeMax;
            enemy.ReviveWithLife(life, life);
        }
        SetupLook(enemy);
    }

    private static Timeline Enter(GmEnemy enemy) => Enter(Timeline.Of(enemy), 0.75f, 0.5f, EndEntry);

    /// <summary>Down past its place and up to it again.</summary>
    private static Timeline Enter(Timeline timeline, float scaleFrom, float scaleTo, VclActionBlockType<GmEnemy> end) => timeline
        .Then(Timeline.Of(timeline.Enemy)
            .MoveBy(0f, 500f, kEntryFrames / 2f, VclActionTimingMode.kEaseOut)
            .MoveBy(0f, -150f, kEntryFrames / 2f, VclActionTimingMode.kEaseInEaseOut))
        .Meanwhile.FlashIn(scaleFrom, scaleTo, kEntryFrames)
        .Do(end);

    private static void EndEntry(GmEnemy enemy)
    {
        Arrive(enemy, isHudShake: true);
        ScalePolySprite(enemy, enemy.Scale.X);
    }

    /// <summary>From now on it can be shot, and is worth less and less.</summary>
    private static void Arrive(GmEnemy enemy, bool isHudShake)
    {
        enemy.Attr &= ~kWhileEntering;
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        enemy.BackGlowAngleVel = 529;
        enemy.ResetScoreRankFrame();
    }

    /// <summary>It turns a little toward the ship, and is seen narrower then.</summary>
    private static bool Aim(GmEnemy enemy, float elapsed)
    {
        const int turn = 768;
        ScalePolySprite(enemy, enemy.Scale.X);
        AimBetween(enemy, elapsed, turn, kFacingDown - turn, kFacingDown + turn, rate: 0.025f);
        if (enemy.HasAttr(StgObject.Attribute.kNotOutOfRange)) return false;
        float turned = MathF.Min((float)VclMath.Abs(kFacingDown - enemy.Rotation) / turn, 1f);
        enemy.Scale = enemy.ScaleOrigin - new Vector2(0.025f * turned, 0f);
        return false;
    }

    private static void Escape(GmEnemy enemy) => enemy.SetVelAndAcc(0f, 0f, 0f, -0.05f);

    /// <summary>A wreck that sinks slowly toward the middle, under an empty sky.</summary>
    private static void SetupDead(GmEnemy enemy)
    {
        bool isRight = enemy.GetGlobalPos2f().X > StgEnvironment.WorldCenterX;
        enemy.Attr &= ~StgObject.Attribute.kRotateDir;
        enemy.BackGlowAngleVel = 51;
        enemy.RotationVel = isRight ? -10 : 10;
        enemy.Acc = new Vector2(isRight ? -0.0004f : 0.0004f, 0.0005f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
        if (enemy.GetEnemyType() == GmEnemyType.kF00) enemy.DrawingPriority = GmEmyDrawingPriority.kMiddle;
    }

    private static bool ExplodeLate(GmEnemy enemy, float elapsed) => UpdateDeadExplosion(enemy, elapsed, 210f, 230f);
}
