using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>Small spinning things that come in streams, lie in wait or circle. Their order can tie them to the background.</summary>
public static class GmEmySpec_G
{
    private const int kSpin = 1425;
    private const int kFastSpin = 1937;

    private static readonly Color4f G_kBaseColor = new(0f, 0.7f, 0.25f, 0.3f);
    private static readonly Color4f G_kSpreadColor = new(0f, 0.407f, 0f, 1f);
    private static readonly Color4f G01_kBaseColor = new(1f, 0f, 0.2f, 0.6f);
    private static readonly Color4f G01_kSpreadColor = new(0.734f, 0f, 0.042f, 1f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.RotationVel = kSpin;
        enemy.Color = G_kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = G_kSpreadColor;
        enemy.BackGlowAlpha = 1f;
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        if (enemy.m_create_spec.m_work4 != 0f) enemy.Attr |= StgObject.Attribute.kBackGround;
    }

    private static void SetupRedLook(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = G01_kBaseColor;
        enemy.SpreadColor = G01_kSpreadColor;
    }

    // G00 flies straight or weaves, as its order says.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G00 = new(
        SetupAppear_G00, UpdateAppear_G00, null, UpdateNormal_G00, update_dead: Burst);

    private static void SetupAppear_G00(GmEnemy enemy)
    {
        GmEmyBehaviorFunctions.SetupSinMove(enemy);
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.55f, 0.4f, 5f).Run();
    }

    private static bool UpdateAppear_G00(GmEnemy enemy, float elapsed)
    {
        if (enemy.Behavior!.StateTime > 0f && IsSeen(enemy)) LetGo(enemy);
        if (GrowIn(enemy, elapsed)) return true;
        GmEmyBehaviorFunctions.UpdateSinMove(enemy, elapsed);
        return false;
    }

    private static bool UpdateNormal_G00(GmEnemy enemy, float elapsed)
    {
        const float longestWay = 180f;
        GmEmyBehaviorFunctions.UpdateSinMove(enemy, elapsed);
        if (enemy.Behavior!.StateTime >= longestWay || IsSeen(enemy)) LetGo(enemy);
        return false;
    }

    // G01 is red and, from normal on, answers high on the screen.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G01 = new(
        SetupAppear_G01, UpdateAppear_G00, null, UpdateNormal_G00, SetupDead_G01, Burst);

    private static void SetupAppear_G01(GmEnemy enemy)
    {
        GmEmyBehaviorFunctions.SetupSinMove(enemy);
        SetupRedLook(enemy);
        Timeline.Of(enemy).FlashIn(0.55f, 0.45f, 5f).Run();
        if (GmMain.Instance.GetSpec().m_stage is ApStage.kFirst_Chapter05 + 7 or ApStage.kFirst_TrueChapter05 + 7)
            enemy.DrawingPriority = GmEmyDrawingPriority.kOverPlayer3;
    }

    private static void SetupDead_G01(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        float lowestToAnswer = 240f + 80f * Rank;
        if (Difficulty < ApDifficulty.kNormal || pos.Y > lowestToAnswer || pos.X < 0f || pos.X > StgEnvironment.WorldSizeW) return;
        if (IsShipWithin(enemy, 160f)) return;
        float speed = 2f + 2f * Rank;
        if (GmMain.Instance.GetSpec().GameMode == ApGameMode.kChallenge) speed += 1.5f;
        else if (IsExtraMode) speed += 1.5f * Rank;
        FireAimed(enemy, speed, kKome, kPurple);
    }

    // G02 is a mine that fades in, goes off by itself and answers. It doesn't come out beside the ship.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G02 = new(
        SetupAppear_G02, GrowIn, SetupNormal_G02, null, SetupDead_G02, Burst);

    private static void SetupAppear_G02(GmEnemy enemy)
    {
        if (IsShipWithin(enemy, 50f))
        {
            enemy.RequestRemove();
            GmMain.Instance.NotifyTakeBackEnemy(enemy);
            return;
        }
        SetupRedLook(enemy);
        enemy.BackGlowAlpha = 0f;
        float frames = enemy.m_create_spec.m_work0;
        Timeline.Of(enemy).FadeIn(1f, 0.4f, frames > 0f ? frames : 60f).Run();
    }

    private static void SetupNormal_G02(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).Wait(90f).Die().Run();
    }

    private static void SetupDead_G02(GmEnemy enemy)
    {
        float lowestToAnswer = By(100f, 100f, 280f, float.MaxValue, float.MaxValue);
        if (enemy.GetGlobalPos2f().Y > lowestToAnswer || !MayAnswer(enemy)) return;
        float speed = 3f + 3f * Rank;
        if (GmMain.Instance.GetSpec().GameMode == ApGameMode.kChapter) speed -= 1f;
        FireAimed(enemy, speed, kEllipse, kPurple);
        if (Difficulty >= ApDifficulty.kVeryHard) FireAimed(enemy, speed + 0.5f, kEllipse, kPurple);
    }

    // G03 winds about the place where it came out, in loops that narrow at first. Its order says how far along it begins,
    // and after how many frames it fires.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G03 = new(
        SetupAppear_G03, UpdateAppear_G03, SetupNormal_G03, UpdateNormal_G03, update_dead: Burst);

    private static void SetupAppear_G03(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.BackGlowAlpha = 0.1f;
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f(); // still zero for a child, which so circles its carrier
        Timeline.Of(enemy).FadeIn(1f, 0.5f, 60f).Run();
    }

    private static bool UpdateAppear_G03(GmEnemy enemy, float elapsed)
    {
        UpdateNormal_G03(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static void SetupNormal_G03(GmEnemy enemy)
    {
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).Wait(enemy.m_create_spec.m_work0).Fire(GmBlaType.kG03_00, BulletEmitterBLA.kEndless).Run();
    }

    private static bool UpdateNormal_G03(GmEnemy enemy, float elapsed)
    {
        const float settleFrames = 120f;
        float total = enemy.Behavior!.TotalTime;
        float time = total + enemy.m_create_spec.m_work0;
        float radius = 120f + 20f * VclMath.Sin((int)(256f * time));
        int angle = (int)(1331f * time);
        float swing = 1f + 4f * (1f - MathF.Min(total / settleFrames, 1f));
        float x = radius * VclMath.Cos(angle + VclMath.kAngle90);
        float y = swing * (0.5f * radius * VclMath.Sin((int)(1.25f * angle)));
        enemy.SetLocalPos2f(enemy.GetWork().m_data_p2f_0 + new Vector2(x, y));
        return false;
    }

    // G04 bursts out of nothing, spins and sprays for long.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_G04 = new(
        SetupAppear_G04, GrowIn, SetupNormal_G04, update_dead: Burst);

    private static void SetupAppear_G04(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Color = Color4f.Red;
        enemy.RotationVel = kFastSpin;
        LetGo(enemy);
        GmVfxHelper.CreateCircleReverseAndDistortion(
            enemy.GetGlobalPos2f(), 45f, 40f, 200f, 20f, 200f, 0, withHexMask: false, isPrior: false);
        Timeline.Of(enemy).FadeIn(1f, 0.55f, 10f).Run();
    }

    private static void SetupNormal_G04(GmEnemy enemy) => Timeline.Of(enemy)
        .Wait(enemy.m_create_spec.m_work0)
        .Fire(GmBlaType.kG04_00, BulletEmitterBLA.kEndless)
        .Wait(1200f)
        .Do(Escape_G04)
        .Run();

    private static void Escape_G04(GmEnemy enemy) => enemy.SetVelAndAcc(0f, 0f, 0f, -0.1f);

    // What several of them do

    private static bool IsSeen(GmEnemy enemy) => !GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, enemy.Rect);

    /// <summary>From now on it goes when it leaves the field.</summary>
    private static void LetGo(GmEnemy enemy) => enemy.Attr &= ~StgObject.Attribute.kNotOutOfRange;
}
