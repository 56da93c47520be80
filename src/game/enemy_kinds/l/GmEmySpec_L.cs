using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The wheels. They sink evenly and spin, and most answer when they die high on the screen.</summary>
public static class GmEmySpec_L
{
    private const int kSpin = -147;
    private const float kSpeed = 2f;
    private const float kFallFrames = 90f;
    private const float kBurstFrames = 110f;

    private static readonly Vector2 kGlowSize = new(180f, 180f);
    private static readonly Color4f L_kBaseColor = new(0f, 1f, 1f, 0.3f);
    private static readonly Color4f L_kSpreadColor = new(0.01201495f, 0.5f, 0.5f, 1f);
    private static readonly Color4f kRed = new(1f, 0f, 0f, 0.3f);

    private static void SetupLook(GmEnemy enemy)
    {
        enemy.Color = L_kBaseColor;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = L_kSpreadColor;
        enemy.Rotation = GmRandom.RandiBound(0, VclMath.kAngle360 - 1);
        enemy.RotationVel = kSpin;
        SetSize(enemy, 0.5f);
        enemy.BackGlowAlpha = 0.85f;
        enemy.BackGlowSize = kGlowSize;
    }

    // L00 fires from normal on, and answers unless the ship is near.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_L00 = new(
        SetupAppear_L00, GrowIn, SetupNormal_L00, null, SetupDead_L00, Burst);

    private static void SetupAppear_L00(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, kSpeed);
        Timeline.Of(enemy).FlashIn(0.02f, 0.4f, 15f).Run();
    }

    private static void SetupNormal_L00(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kNormal) Timeline.Of(enemy).Wait(10f).Fire(GmBlaType.kL00_01).Run();
    }

    private static void SetupDead_L00(GmEnemy enemy)
    {
        const float lowestToAnswer = 280f;
        if (enemy.GetGlobalPos2f().Y <= lowestToAnswer && !IsShipWithin(enemy, 160f)) FireAtOnce(enemy, GmBlaType.kL00_00, frames: 1f);
    }

    // L01 fires on for a while as it falls.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_L01 = new(
        SetupAppear_L01, GrowIn, SetupNormal_L01, null, SetupDead_L01, UpdateDead_L01);

    private const float kLowestToAnswer_L01 = 230f;

    private static void SetupAppear_L01(GmEnemy enemy)
    {
        SetupLook(enemy);
        enemy.Vel = new Vector2(0f, kSpeed);
        enemy.Color = kRed;
        enemy.Rotation = 0;
        enemy.BackGlowAlpha = 1f;
        Timeline.Of(enemy).FlashIn(0.02f, 0.6f, 5f).Run();
    }

    private static void SetupNormal_L01(GmEnemy enemy) => Timeline.Of(enemy).Wait(30f).Fire(GmBlaType.kL01_01).Run();

    private static void SetupDead_L01(GmEnemy enemy)
    {
        Fall(enemy);
        if (enemy.GetGlobalPos2f().Y > kLowestToAnswer_L01) return;
        enemy.UserData = enemy.RunBltEmitterBLA(GmBlaType.kL01_00, repeat: 1);
        enemy.OnTearDown += GmEnemy.SimpleOnTearDown;
    }

    private static bool UpdateDead_L01(GmEnemy enemy, float elapsed)
    {
        StgObjBehavior behavior = enemy.Behavior!;
        if (behavior.StateTime < kFallFrames) (enemy.UserData as BulletEmitterBLA)?.Update(elapsed);
        if (Difficulty >= ApDifficulty.kNormal && enemy.GetGlobalPos2f().Y <= kLowestToAnswer_L01
            && (behavior.IsBetweenTime(kFallFrames) || behavior.IsBetweenTime(kBurstFrames)))
            FireAtOnce(enemy, GmBlaType.kL01_02, frames: 1f);
        return Explode(enemy, elapsed);
    }

    // L02 turns its sails and speeds down.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_L02 = new(
        SetupAppear_L01, GrowIn, SetupNormal_L02, null, SetupDead_L02, Explode);

    private static void SetupNormal_L02(GmEnemy enemy) => Timeline.Of(enemy)
        .Fire(GmBlaType.kL02_01, repeat: By(2, 2, 2, 2, BulletEmitterBLA.kEndless))
        .Wait(120f)
        .Do(SpeedDown_L02)
        .Run();

    private static void SpeedDown_L02(GmEnemy enemy) => enemy.Acc = new Vector2(0f, 0.1f);

    private static void SetupDead_L02(GmEnemy enemy)
    {
        Fall(enemy);
        if (enemy.GetGlobalPos2f().Y <= 280f + 140f * Rank) FireAtOnce(enemy, GmBlaType.kL02_00, frames: 0f);
    }

    // L03 draws bars across the whole sky. Its order says where their door is, may give it another life, and may tie it to
    // the ground that passes.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_L03 = new(
        SetupAppear_L03, GrowIn, SetupNormal_L03, null, null, Burst);

    private const int kRotationVel_L03 = 128;
    private const float kSpeed_L03 = 2f;
    private static readonly Color4f kBaseColor_L03 = new(1f, 0.2f, 0f, 0.9f);

    private static void SetupAppear_L03(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        SetupLook(enemy);
        enemy.Color = kBaseColor_L03;
        enemy.BackGlowAlpha = 1f;
        enemy.RotationVel = kRotationVel_L03;
        if (order.m_work0 != 0f) enemy.Attr |= StgObject.Attribute.kBackGround;
        else enemy.Vel = new Vector2(0f, kSpeed_L03);
        if (order.m_work2 > 0f) enemy.ReviveWithLife(order.m_work2, order.m_work2);
        Timeline.Of(enemy).FlashIn(0.02f, 0.4f, 5f).Run();
    }

    /// <summary>The script must know how far it is to both edges of the field, and a little more.</summary>
    private static void SetupNormal_L03(GmEnemy enemy)
    {
        const float beyondEdge = 25f;
        GmBlaType script = enemy.m_create_spec.m_work1 switch
        {
            1f => GmBlaType.kL03_01_0,
            2f => GmBlaType.kL03_01_1,
            _ => GmBlaType.kL03_01_2,
        };
        bool isTrueChapter = GmMain.Instance.GetSpec().GameMode == ApGameMode.kTrueChapter;
        int look = GmEmyBlt.MakeAppearance(kRectangle, isTrueChapter ? kBlackRed : kMagenta);
        if (enemy.RunBltEmitterBLA(script, repeat: 1, look)?.Engine is not { } engine) return;
        float x = enemy.GetGlobalPos2f().X;
        engine.SetVariable(0, StgEnvironment.WorldSizeW - x + beyondEdge);
        engine.SetVariable(1, x + beyondEdge);
        LayBars(engine, isOnGround: enemy.HasAttr(StgObject.Attribute.kBackGround));
    }

    /// <summary>
    /// Bars fall together, one after the other. On the ground they stay where they were drawn, each a slat further up the
    /// way, and it is the ground that brings them.
    /// </summary>
    private static void LayBars(BulletEngine engine, bool isOnGround)
    {
        const float slat = 44f;
        const float slowestGround = 0.6f; // else they would stay for ever
        engine.SetVariable(2, isOnGround ? MathF.Max(StgObject.Scroll.Y, slowestGround) : 1.1f + 0.9f * Rank);
        engine.SetVariable(3, isOnGround ? slat : 0f);
    }

    // What several of them do

    private static void Fall(GmEnemy enemy) => GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
}
