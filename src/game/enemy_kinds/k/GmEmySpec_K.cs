using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>The flying bombs. They come close and burst into shots.</summary>
public static class GmEmySpec_K
{
    private const int kTurnStep = 512;

    private static readonly Vector2 kGlowSize = new(90f, 120f);
    private static readonly Color4f K_kBaseColor = new(1f, 0.15f, 0f, 0.9f);
    private static readonly Color4f K_kSpreadColor = new(1f, 0.07f, 0f, 1f);

    private static void SetupLook(GmEnemy enemy) => SetupLook(enemy, K_kBaseColor, K_kSpreadColor, glow: 0.85f);

    internal static void SetupLook(GmEnemy enemy, Color4f color, Color4f spreadColor, float glow)
    {
        enemy.Color = color;
        enemy.SubColor = GmEmySpecDef.kGmEmySubColor;
        enemy.SpreadColor = spreadColor;
        enemy.Rotation = VclMath.kAngle180;
        SetSize(enemy, 0.5f);
        enemy.BackGlowAlpha = glow;
        enemy.BackGlowSize = kGlowSize;
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
    }

    // K00 homes in on the ship and bursts a second and a half later.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_K00 = new(
        SetupAppear_K00, GrowInAhead, SetupNormal_K00, UpdateNormal_K00);

    private static readonly Color4f kWakeColor = new(1f, 0f, 0f, 0.5f);

    private static void SetupAppear_K00(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.02f, 0.5f, 15f).Run();
    }

    private static void SetupNormal_K00(GmEnemy enemy) => Timeline.Of(enemy).Wait(90f + 20f * Rank).Do(Burst_K00).Run();

    private static bool UpdateNormal_K00(GmEnemy enemy, float elapsed)
    {
        TurnAfterShip(enemy, elapsed, 2.5f);
        if (enemy.Behavior!.IsBetweenMultipleTime(6)) DrawWake(enemy);
        return false;
    }

    private static void Burst_K00(GmEnemy enemy) => BurstInto(enemy, GmBlaType.kK00_00);

    private static void DrawWake(GmEnemy enemy)
    {
        const float frames = 15f;
        GmVfx ring = GmWorld.Instance.CreateVfx(GmVfxType.kLineCircle, enemy.GetGlobalPos2f() - 10f * enemy.Vel);
        ring.SetLifeTime(frames);
        ring.SetScale(15f, 20f, frames);
        ring.SetColor(kWakeColor, kWakeColor, frames);
    }

    // K01 speeds on as it was thrown, or hangs where it was placed, and bursts.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_K01 = new(
        SetupAppear_K01, GrowIn, SetupNormal_K01, null, null, Burst);

    private static void SetupAppear_K01(GmEnemy enemy)
    {
        SetupLook(enemy);
        Timeline.Of(enemy).FlashIn(0.02f, 0.4f, 15f).Run();
    }

    private static void SetupNormal_K01(GmEnemy enemy)
    {
        enemy.Acc = 0.1f * enemy.Vel;
        Timeline.Of(enemy).Wait(50f).Do(Burst_K01).Run();
    }

    private static void Burst_K01(GmEnemy enemy) => BurstInto(enemy, GmBlaType.kK01_00);

    // K02 hunts the ship for three seconds. Fire holds it up.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_K02 = new(
        SetupAppear_K02, GrowInAhead, SetupNormal_K02, UpdateNormal_K02, null, Burst);

    private static void SetupAppear_K02(GmEnemy enemy)
    {
        SetupAppear_K00(enemy);
        enemy.SetupLifeInChapter();
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        if (order.m_work0 == 0f) return;
        enemy.Rotation = VclMath.Deg2Ang(order.m_work1);
        enemy.Vel = StgObject.RotationToVec(enemy.Rotation, order.m_work0);
    }

    private static void SetupNormal_K02(GmEnemy enemy)
    {
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        Timeline.Of(enemy).Wait(180f).Do(Burst_K02).Run();
    }

    private static bool UpdateNormal_K02(GmEnemy enemy, float elapsed)
    {
        float ordered = enemy.m_create_spec.m_work0;
        float speed = ordered == 0f ? 3f : ordered;
        return Hunt(enemy, elapsed, speed, speedUnderFire: 0.35f * speed, Color4f.Red);
    }

    private static void Burst_K02(GmEnemy enemy)
    {
        if (Difficulty >= ApDifficulty.kHard) enemy.RunBltEmitterBLA(GmBlaType.kK02_01, repeat: 1);
        BurstInto(enemy, GmBlaType.kK02_00);
    }

    // What several of them do

    /// <summary>Facing the way that it flies.</summary>
    internal static bool GrowInAhead(GmEnemy enemy, float elapsed)
    {
        if (GrowIn(enemy, elapsed)) return true;
        enemy.Rotation = StgObject.DirToRotation(enemy.Vel);
        return false;
    }

    /// <summary>After the ship, then straight on. Under fire it shakes and is slower.</summary>
    internal static bool Hunt(GmEnemy enemy, float elapsed, float speed, float speedUnderFire, Color4f trail)
    {
        const float shake = 3f;
        DrawTrail(enemy, trail);
        enemy.OffsetPos = Vec2f.Zero;
        if (enemy.HasAttr(StgObject.Attribute.kAttacked))
        {
            speed = speedUnderFire;
            enemy.OffsetPos = new Vector2(GmRandom.RandfBound(-shake, shake), GmRandom.RandfBound(-shake, shake));
        }
        if (enemy.Behavior!.StateTime > 80f + 200f * Rank) enemy.Vel = StgObject.RotationToVec(enemy.Rotation, speed);
        else TurnAfterShip(enemy, elapsed, speed);
        return false;
    }

    private static void TurnAfterShip(GmEnemy enemy, float elapsed, float speed)
    {
        GmEmyBehaviorFunctions.Home(enemy, elapsed, speed, kTurnStep);
        enemy.Rotation = StgObject.DirToRotation(enemy.Vel);
    }

    private static void DrawTrail(GmEnemy enemy, Color4f color)
    {
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh || !enemy.Behavior!.IsBetweenMultipleTime(10)) return;
        GmParticle glow = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, enemy.GetGlobalPos2f());
        glow.Color = color;
        glow.LifeTime = 30f;
        glow.SetAlpha(1f, 0f);
        glow.Size = new Vector2(75f);
    }

    private static void BurstInto(GmEnemy enemy, GmBlaType shots)
    {
        enemy.RunBltEmitterBLA(shots, repeat: 1);
        enemy.Suicide();
        CmnSound.PlaySe(CmnSeType.kEnemyDestroyedM2);
    }
}
