using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmySpecDef;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// What the motherships share. Most drop in from above under a long rumble, during which nothing harms them, then hang over
/// the field, fire a long sequence from four barrels, and drift away. None takes orders.
/// </summary>
internal static class GmEmySpec_F
{
    public const int kFacingDown = VclMath.kAngle180;
    public const int kEndless = BulletEmitterBLA.kEndless;
    public const float kDown = 180f; // for scripts, which count in degrees

    private const float kEntryFrames = 240f;

    private const StgObject.Attribute kWhileEntering =
        StgObject.Attribute.kThroughDamage | StgObject.Attribute.kNotOutOfRange;

    // The barrels, as the ship itself sees them: two on its sides, two beside its nose
    public static readonly Vector2 kSideR = new(100f, -80f);
    public static readonly Vector2 kSideL = new(-100f, -80f);
    public static readonly Vector2 kTopR = new(62f, -124f);
    public static readonly Vector2 kTopL = new(-62f, -124f);

    private static readonly Color4f kBaseColor = new(0.1f, 1f, 0.5f, 0.3f);
    private static readonly Color4f kSpreadColor = new(0.9811321f, 0.6421474f, 0.03f, 1f);

    public static EnemyKind Mothership(Look look, int life, int trueLife) => Large(look, life, trueLife)
        .Scores(kScoreEarlyBossDefault)
        .Awards(kScoreRankMinHighObjDefault, kScoreRankMaxHighObjDefault, fullFor: 600f, fallsOver: 900f)
        .Drops(kItemDropEarlyBossDefault);

    public static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = kBaseColor;
        enemy.SubColor = kGmEmySubColor;
        enemy.SpreadColor = kSpreadColor;
        enemy.Rotation = kFacingDown;
        enemy.BackGlowAngleVel = 131;
    }

    // The way in

    /// <summary>It can't be shot before it has arrived.</summary>
    public static void BeginEntry(GmEnemy enemy)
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

    public static Timeline Enter(GmEnemy enemy) => Enter(Timeline.Of(enemy), 0.75f, 0.5f, EndEntry);

    /// <summary>Down past its place and up to it again: 350 below where a stage puts it.</summary>
    public static Timeline Enter(Timeline timeline, float scaleFrom, float scaleTo, VclActionBlockType<GmEnemy> end) => timeline
        .Then(Timeline.Of(timeline.Enemy)
            .MoveBy(0f, 500f, kEntryFrames / 2f, VclActionTimingMode.kEaseOut)
            .MoveBy(0f, -150f, kEntryFrames / 2f, VclActionTimingMode.kEaseInEaseOut))
        .Meanwhile.FlashIn(scaleFrom, scaleTo, kEntryFrames)
        .Do(end);

    public static void EndEntry(GmEnemy enemy)
    {
        Arrive(enemy, isHudShake: true);
        ScalePolySprite(enemy, enemy.Scale.X);
    }

    /// <summary>From now on it can be shot, and is worth less and less.</summary>
    public static void Arrive(GmEnemy enemy, bool isHudShake)
    {
        enemy.Attr &= ~kWhileEntering;
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        enemy.BackGlowAngleVel = 529;
        enemy.ResetScoreRankFrame();
    }

    // In the field

    /// <summary>It turns a little toward the player, and is seen narrower then.</summary>
    public static bool FaceShip(GmEnemy enemy, float elapsed)
    {
        const int turn = 768;
        ScalePolySprite(enemy, enemy.Scale.X);
        AimBetween(enemy, elapsed, turn, kFacingDown - turn, kFacingDown + turn, rate: 0.025f);
        if (enemy.HasAttr(StgObject.Attribute.kNotOutOfRange)) return false;
        float turned = MathF.Min((float)VclMath.Abs(kFacingDown - enemy.Rotation) / turn, 1f);
        enemy.Scale = enemy.ScaleOrigin - new Vector2(0.025f * turned, 0f);
        return false;
    }

    /// <summary>Up and down, slowly.</summary>
    public static bool Bob(GmEnemy enemy, float elapsed)
    {
        float wave = VclMath.Sin((int)(enemy.Behavior!.StateTime * 230f));
        enemy.SetLocalPos2f(enemy.GetLocalPos2f() + new Vector2(0f, 0.05f * elapsed * wave));
        return false;
    }

    public static void Escape(GmEnemy enemy) => enemy.SetVelAndAcc(0f, 0f, 0f, -0.05f);

    // The end

    /// <summary>A wreck that sinks slowly toward the middle, under an empty sky.</summary>
    public static void SinkAsWreck(GmEnemy enemy)
    {
        bool isRight = enemy.GetGlobalPos2f().X > StgEnvironment.WorldCenterX;
        enemy.Attr &= ~StgObject.Attribute.kRotateDir;
        enemy.BackGlowAngleVel = 51;
        enemy.RotationVel = isRight ? -10 : 10;
        enemy.Acc = new Vector2(isRight ? -0.0004f : 0.0004f, 0.0005f);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
    }
}
