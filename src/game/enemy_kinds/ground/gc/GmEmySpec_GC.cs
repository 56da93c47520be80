using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>
/// Reactors that lie hidden in the ground. Rings close on their place, they break out in two blows, and turn while they
/// fire. With any order they come out at once and throw no debris.
/// </summary>
public static partial class GmEmySpec_GC
{
    private const int kEndless = BulletEmitterBLA.kEndless;

    private const StgObject.Attribute kBoundToReactor =
        StgObject.Attribute.kParentSyncMove | StgObject.Attribute.kParentSyncDead | StgObject.Attribute.kParentSyncDisappear;

    private static readonly Color4f GC_kBaseColor = new(0.8f, 0.2f, 0.8f, 0.7f);
    private static readonly Color4f GC_kSpreadColor = new(0.7075472f, 0f, 0.7075472f, 1f);
    private static readonly Color4f kGC10_ParticleColor = new(0.98f, 0.4f, 0.75f, 0.75f);
    private static readonly Color4f kLineColor = new(1f, 0.63f, 1f, 1f);
    private static readonly Color4f kLineEndColor = new(0.96f, 0.18f, 1f, 0f);

    private static readonly GMS_ENEMY_FUNCTIONS s_reactor = new(
        SetupAppear_GC00, UpdateAppear_GC00, SetupNormal_GC00, UpdateNormal_GC00, SetupDead_GC00, UpdateDead_GC00);

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC00 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC01 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC02 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC03 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC04 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC05 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC06 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC07 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC08 = s_reactor;
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC09 = s_reactor;

    /// <summary>White, and in a ring of sparks.</summary>
    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_GC10 = new(
        SetupAppear_GC10, UpdateAppear_GC00, SetupNormal_GC00, UpdateNormal_GC10, SetupDead_GC00, UpdateDead_GC00);

    // Hidden

    private static void SetupAppear_GC00(GmEnemy enemy)
    {
        const float weakerLife = 0.75f;
        float scale = enemy.GetEnemyType() == kGC08 ? 0.5f : 0.75f;
        enemy.Color = GC_kBaseColor;
        enemy.SubColor = Color4f.White;
        enemy.SpreadColor = GC_kSpreadColor;
        ScalePolySprite(enemy, scale);
        enemy.Scale = enemy.ScaleOrigin = Vec2f.New(scale);
        enemy.BackGlowAngleVel = -33;
        enemy.Attr |= StgObject.Attribute.kInvincible | StgObject.Attribute.kNotDraw;
        if (Difficulty <= ApDifficulty.kEasy) enemy.ReviveWithLife(enemy.LifeMax * weakerLife, enemy.LifeMax * weakerLife);
    }

    private static void SetupAppear_GC10(GmEnemy enemy)
    {
        SetupAppear_GC00(enemy);
        enemy.SetWhiteFade(true);
        enemy.SubColor = new Color4f(0.1f, 0f, 0.1f, 1f);
    }

    private static bool UpdateAppear_GC00(GmEnemy enemy, float elapsed)
    {
        const float hiddenFrames = 240f;
        if (IsHasty(enemy)) return true;
        StgObjBehavior behavior = enemy.Behavior!;
        if (behavior.IsBetweenTime(1f) || behavior.IsBetweenTime(120f)) CreateRing(enemy, 350f, 0f, 290f, 0f);
        return behavior.StateTime >= hiddenFrames;
    }

    private static bool IsHasty(GmEnemy enemy) => enemy.m_create_spec.m_work0 != 0f;

    private static void CreateRing(GmEnemy enemy, float outFrom, float outTo, float inFrom, float inTo) =>
        GmVfxHelper.CreateCircleReverseAndDistortion(
            Vec2f.Zero, enemy, 60f, outFrom, outTo, inFrom, inTo, kBoundToReactor, withHexMask: false, isPrior: false);

    // Out of the ground

    private static void SetupNormal_GC00(GmEnemy enemy)
    {
        enemy.Attr &= ~StgObject.Attribute.kNotDraw;
        enemy.RotationVel = enemy.GetEnemyType() == kGC06 ? By(20, 20, 24, 28, 28) : 16;
        ClearAround(enemy, enemy.GetEnemyType() switch
        {
            kGC02 or kGC03 => 80f,
            kGC04 or kGC05 => 10f,
            _ => 0f,
        });
        Timeline timeline = FireAtOnce(Timeline.Of(enemy).Do(BreakGround), enemy.GetEnemyType());
        timeline = timeline.Wait(60f).Do(BreakOut).Wait(1f).Wait(20f);
        FireAfterwards(timeline, enemy.GetEnemyType()).Run();
        if (enemy.GetEnemyType() == kGC05 && Mode is not (ApGameMode.kChapter or ApGameMode.kTrueChapter))
            TurnStageRed();
    }

    private static Timeline FireAtOnce(Timeline timeline, GmEnemyType type) => type switch
    {
        kGC06 => timeline
            .Fire(GmBlaType.kGC06_00, kEndless)
            .Fire(GmBlaType.kGC06_01, kEndless, new Vector2(0f, -150f))
            .Fire(GmBlaType.kGC06_02, kEndless, new Vector2(0f, 150f))
            .Fire(GmBlaType.kGC06_03, kEndless, new Vector2(130f, -75f))
            .Fire(GmBlaType.kGC06_04, kEndless, new Vector2(130f, 75f))
            .Fire(GmBlaType.kGC06_05, kEndless, new Vector2(-130f, -75f))
            .Fire(GmBlaType.kGC06_06, kEndless, new Vector2(-130f, 75f)),
        kGC07 => timeline.Fire(GmBlaType.kGC07_00, kEndless).Fire(GmBlaType.kGC07_01, kEndless),
        kGC08 => timeline
            .Fire(GmBlaType.kGC08_00, kEndless).Fire(GmBlaType.kGC08_01, kEndless).Fire(GmBlaType.kGC08_02, kEndless),
        _ => timeline,
    };

    private static Timeline FireAfterwards(Timeline timeline, GmEnemyType type) => type switch
    {
        kGC00 => Fire_GC00(timeline),
        kGC01 => timeline.Fire(IsFirstChapter ? GmBlaType.kGC01_01 : GmBlaType.kGC01_00, kEndless),
        kGC02 => timeline
            .Fire(GmBlaType.kGC02_00, kEndless).Fire(GmBlaType.kGC02_01, kEndless)
            .FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kGC02_02),
        kGC03 => timeline
            .Fire(GmBlaType.kGC03_00, kEndless).Fire(GmBlaType.kGC03_01, kEndless).Fire(GmBlaType.kGC03_02, kEndless),
        kGC04 => timeline.Fire(GmBlaType.kGC04_00, kEndless).Fire(GmBlaType.kGC04_01, kEndless),
        kGC05 => timeline
            .Fire(GmBlaType.kGC05_00, kEndless)
            .FireIf(Difficulty >= ApDifficulty.kNormal && Mode != ApGameMode.kChapter, GmBlaType.kGC05_01, kEndless),
        kGC09 => timeline
            .FireIf(Difficulty >= ApDifficulty.kNormal, GmBlaType.kGC09_02, kEndless)
            .Fire(GmBlaType.kGC09_00, kEndless).Fire(GmBlaType.kGC09_01, kEndless),
        kGC10 => timeline
            .Fire(GmBlaType.kGC10_00, kEndless)
            .FireIf(Difficulty >= ApDifficulty.kHard, GmBlaType.kGC10_01, kEndless),
        _ => timeline,
    };

    private static Timeline Fire_GC00(Timeline timeline)
    {
        bool isStrong = Mode == ApGameMode.kChallenge || (IsExtraMode && Difficulty >= ApDifficulty.kNormal);
        return timeline
            .FireIf(isStrong && Difficulty >= ApDifficulty.kHard, GmBlaType.kGC00_01, kEndless)
            .Fire(isStrong ? GmBlaType.kGC00_02 : GmBlaType.kGC00_00, kEndless);
    }

    private static ApGameMode Mode => GmMain.Instance.GetSpec().GameMode;

    private static bool IsFirstChapter =>
        Mode == ApGameMode.kChapter && ApDefinition.GetChapterFromStage(GmMain.Instance.GetSpec().m_stage) == 0;

    private static void BreakGround(GmEnemy enemy) => Erupt(enemy, shakeFrames: 20f, speed: 1.5f + 2f * Rank);

    private static void BreakOut(GmEnemy enemy) => Erupt(enemy, shakeFrames: 60f, speed: 1.5f + 3f * Rank);

    /// <param name="speed">Of the ring that some kinds send out.</param>
    private static void Erupt(GmEnemy enemy, float shakeFrames, float speed)
    {
        CreateRing(enemy, 50f, 400f, 1f, 400f);
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, shakeFrames, isHudShake: true);
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM1);
        RushLinesOut(enemy, num: 64, frames: 24f, radiusOut: 60f, toRadiusIn: 540f, alpha: 0.75f);
        if (!IsHasty(enemy)) ThrowDebris(enemy);
        if (Difficulty >= ApDifficulty.kHard && enemy.GetEnemyType() is >= kGC05 and <= kGC08)
        {
            FireRing(enemy, 18 + (int)(20f * Rank), GmRandom.RandAngle(), speed,
                GmEmyBltAppearanceType.kCircle, GmEmyBltColorType.kBlackRed);
        }
    }

    private static void ThrowDebris(GmEnemy enemy)
    {
        const int count = 20;
        const float margin = 60f;
        const float above = 50f;
        Vector2 pos = enemy.GetGlobalPos2f();
        Vector2 half = (enemy.Size - Vec2f.New(margin)) * enemy.ScaleOrigin / 2f;
        var piece = new GMS_ENEMY_CREATE_SPEC
        {
            m_type = Mode == ApGameMode.kTrueChapter ? kOB01 : kOB00,
            m_flag = GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3,
        };
        for (int i = 0; i < count; i++)
        {
            float x = GmRandom.RandfBound(pos.X - half.X, pos.X + half.X);
            float y = GmRandom.RandfBound(pos.Y - half.Y, pos.Y + half.Y);
            piece.m_pos = new Vector2(x, y - above);
            GmWorld.Instance.CreateEnemy(piece).Update(0f);
        }
    }

    private static void RushLinesOut(
        GmEnemy enemy, int num, float frames, float radiusOut, float toRadiusIn, float alpha)
    {
        SysFocusLinesController lines = SysGraphicsController.FocusLines0;
        if (!lines.Start(frames, SysFocusLinesController.LayerType.kWorld, isLock: false)) return;
        lines.Set(
            num, enemy.GetGlobalPos2f(), 1f, radiusOut, 3500, new Color4f(kLineColor, alpha), kLineEndColor, VcgBlendMode.kAdd);
        VclAction inner = VclAction.ActionToFloat(lines.VarRadiusIn, toRadiusIn, frames);
        inner.TimingMode = VclActionTimingMode.kEaseIn;
        lines.RunAction(VclAction.Group(inner, VclAction.ActionToFloat(lines.VarRadiusOut, 600f, frames)));
    }

    private static bool UpdateNormal_GC00(GmEnemy enemy, float elapsed)
    {
        const float lowestToFire = 368f;
        const float breath = 0.0005f;
        if (enemy.Behavior!.StateCount == 1) enemy.IsInvincible = false;
        int angle = (int)(enemy.Behavior.StateTime * 384f);
        enemy.Scale += new Vector2(VclMath.Sin(angle), VclMath.Cos(angle)) * (breath * elapsed);
        ScalePolySprite(enemy, (enemy.Scale.X + enemy.Scale.Y) / 2f);
        if (enemy.GetGlobalPos2f().Y > lowestToFire) enemy.RemoveBltEmitterAll();
        return false;
    }

    private static bool UpdateNormal_GC10(GmEnemy enemy, float elapsed)
    {
        const float safeFrames = 80f;
        UpdateNormal_GC00(enemy, elapsed);
        enemy.IsInvincible = enemy.Behavior!.StateTime <= safeFrames;
        CircleParticle(enemy, enemy.Behavior.TotalTime, kGC10_ParticleColor, 24, 140f, 270f, 60f);
        return false;
    }

    // Its end

    private static void SetupDead_GC00(GmEnemy enemy)
    {
        enemy.RotationVel = enemy.GetEnemyType() == kGC06 ? 0 : 512;
        StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeL, 30f, isHudShake: true);
        TurnShotsIntoItems(enemy, isAll: true, withFlash: true);
        StgKit.VanishEnemyBulletAll(isForce: true);
        RushLinesOut(enemy, num: 32, frames: 24f, radiusOut: 60f, toRadiusIn: 540f, alpha: 0.85f);
    }

    private static bool UpdateDead_GC00(GmEnemy enemy, float elapsed)
    {
        const float breakTime = 90f;
        const float burstTime = 110f;
        if (enemy.Behavior!.IsBetweenTime(burstTime))
        {
            ClearAround(enemy, enemy.GetEnemyType() switch
            {
                kGC02 or kGC03 or kGC04 => 120f,
                kGC09 => 180f,
                _ => 0f,
            });
            RushLinesOut(enemy, num: 64, frames: 18f, radiusOut: 100f, toRadiusIn: 590f, alpha: 0.85f);
            if (enemy.GetEnemyType() == kGC09) CalmStage();
        }
        return UpdateDeadExplosion(enemy, elapsed, breakTime, burstTime);
    }

    private static void ClearAround(GmEnemy enemy, float radius)
    {
        if (radius > 0f) StgKit.DestroyEnemyAllInCircle(enemy.GetGlobalPos2f(), radius);
    }
}
