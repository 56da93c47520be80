using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.EnemyWords;

namespace Quorvane.Game;

/// <summary>Balls of the last boss: one kind splits and bounces, the other is carried about by the boss itself.</summary>
public static class GmEmySpec_Boss05ReBall
{
    private const int kLastGeneration = 2;

    private static readonly Color4f kBaseColor = new(1f, 1f, 0.8f, 0.8f);
    private static readonly Rect4f kBounds_Ball00 = new(15f, 15f, 290f, 450f);
    private static readonly Rect4f kBounds_Ball01 = new(10f, 10f, 300f, 460f);

    private static readonly int[] kSplitRotations =
    [
        VclMath.kAngle360 / 12, VclMath.kAngle360 / 6, -VclMath.kAngle360 / 12, -VclMath.kAngle360 / 6,
    ];

    // Ball00 bounces off the edges. Its order gives the velocity and the generation; all but the last one split in four.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Boss05ReBall00 = new(
        SetupAppear_Ball00, GrowIn, SetupNormal_Ball00, UpdateNormal_Ball00, SetupDead_Ball00, Burst,
        update_disappear: GmEmyBehaviorFunctions.UpdateDeadPatternAlpha);

    private static void SetupAppear_Ball00(GmEnemy enemy)
    {
        bool isFirst = IsFirst(enemy);
        float scale = isFirst ? 1f : 0.75f;
        enemy.Rotation = VclMath.kAngle180;
        enemy.RotationVel = 1331;
        enemy.Vel = new Vector2(enemy.m_create_spec.m_work0, enemy.m_create_spec.m_work1);
        Condense(enemy, 1.5f * scale, scale, isFirst ? 60f : 10f);
    }

    private static void SetupNormal_Ball00(GmEnemy enemy)
    {
        if (IsFirst(enemy))
        {
            StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
            CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        }
        Timeline.Of(enemy)
            .Wait(By(60f, 60f, 0f, 0f, 0f))
            .Wait(30f)
            .Fire(GmBlaType.kBoss05Re_00_01, BulletEmitterBLA.kEndless)
            .Run();
    }

    private static bool UpdateNormal_Ball00(GmEnemy enemy, float elapsed)
    {
        Vector2 pos = enemy.GetLocalPos2f();
        Vector2 inside = Confine(pos, kBounds_Ball00);
        Vector2 vel = enemy.Vel;
        if (inside.X != pos.X) vel.X = -vel.X;
        if (inside.Y != pos.Y) vel.Y = -vel.Y;
        enemy.SetLocalPos2f(inside);
        enemy.Vel = vel;
        return false;
    }

    private static void SetupDead_Ball00(GmEnemy enemy)
    {
        Vector2 pos = enemy.GetGlobalPos2f();
        Fall(enemy);
        if (GmMain.Instance.GetSpec().GameMode != ApGameMode.kChapter && pos.Y < 280f + 80f * Rank)
            FireAtOnce(enemy, GmBlaType.kBoss05Re_00_02, frames: 0f);
        float generation = enemy.m_create_spec.m_work2;
        if (generation >= kLastGeneration) return;
        foreach (int rotation in kSplitRotations)
        {
            Vector2 vel = StgObject.RotationToVec(rotation, 4f - generation);
            Spawn(GmEnemyType.kBoss05ReBall00, pos, new GmEnemyCreateSpecWork(vel.X, vel.Y, generation + 1f));
        }
    }

    // Ball01 goes where the boss puts it, but never out of the field.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Boss05ReBall01 = new(
        SetupAppear_Ball01, UpdateAppear_Ball01, null, UpdateNormal_Ball01, Fall, Explode, Fall, Explode);

    private static void SetupAppear_Ball01(GmEnemy enemy)
    {
        enemy.BackGlowAngleVel = 307;
        Condense(enemy, 1.5f, 0.6f, 90f);
    }

    private static bool UpdateAppear_Ball01(GmEnemy enemy, float elapsed)
    {
        UpdateNormal_Ball01(enemy, elapsed);
        return GrowIn(enemy, elapsed);
    }

    private static bool UpdateNormal_Ball01(GmEnemy enemy, float elapsed)
    {
        enemy.SetLocalPos2f(Confine(enemy.GetLocalPos2f(), kBounds_Ball01));
        return false;
    }

    // What both do

    /// <summary>Fades in while it shrinks to its size.</summary>
    private static void Condense(GmEnemy enemy, float scaleFrom, float scaleTo, float frames)
    {
        enemy.SpreadColor = Color4f.Red;
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        Timeline.Of(enemy)
            .Then(GmEmyBehaviorFunctions.GetScaleAndColorActionInAppear(
                enemy, scaleFrom, scaleTo, new Color4f(kBaseColor, 0f), kBaseColor, Color4f.WhiteA0, Color4f.White, frames))
            .Run();
    }

    private static void Fall(GmEnemy enemy)
    {
        enemy.PauseBltEmitter = true;
        GmEmyBehaviorFunctions.FallAside(enemy, 8, 0.005f, 0.007f);
    }

    private static bool IsFirst(GmEnemy enemy) => enemy.m_create_spec.m_work2 == 0f;

    private static Vector2 Confine(Vector2 pos, in Rect4f bounds) => new(
        VclMath.Clamp(pos.X, bounds.x, bounds.x + bounds.w), VclMath.Clamp(pos.Y, bounds.y, bounds.y + bounds.h));
}
