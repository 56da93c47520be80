using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.EnemyWords;
using static Quorvane.Game.GmEmyBehaviorFunctions;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;
using static Quorvane.Game.GmEmySpec_Boss05ReBall;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// A ball of the last boss that bounces off the edges. Shot, it splits in four, and so do those: one becomes 21.
/// </summary>
internal static class Boss05ReBall00
{
    private static readonly EnemyKindTable s_kind = new()
    {
        [GmEnemyType.kBoss05ReBall00] = Small(Look.kBoss01Ball, life: 30, trueLife: 44).Drops(2),
    };

    // What it does. Its order gives the velocity and the generation.

    public static readonly GMS_ENEMY_FUNCTIONS kEnemyBehavior_Boss05ReBall00 = new(
        SetupAppear, GrowIn, SetupNormal, UpdateNormal, SetupDead, Burst, update_disappear: UpdateDeadPatternAlpha);

    private const int kLastGeneration = 2;
    private const float kLeastDistance = 110f; // they come near by chance, so they hold their fire there

    private static readonly Rect4f kBounds = new(15f, 15f, 290f, 450f);

    private static readonly int[] kSplitRotations =
    [
        VclMath.kAngle360 / 12, VclMath.kAngle360 / 6, -VclMath.kAngle360 / 12, -VclMath.kAngle360 / 6,
    ];

    private static void SetupAppear(GmEnemy enemy)
    {
        bool isFirst = IsFirst(enemy);
        float scale = isFirst ? 1f : 0.75f;
        enemy.Rotation = VclMath.kAngle180;
        enemy.RotationVel = 1331;
        enemy.IsHarmless = !isFirst;
        enemy.Vel = new Vector2(enemy.m_create_spec.m_work0, enemy.m_create_spec.m_work1);
        SpareShipBeside(enemy);
        Condense(enemy, 1.5f * scale, scale, isFirst ? 60f : 10f);
    }

    private static void SetupNormal(GmEnemy enemy)
    {
        if (IsFirst(enemy))
        {
            StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 10f, isHudShake: false);
            CmnSound.PlaySe(CmnSeType.kEnemyAppear2_2);
        }
        Timeline.Of(enemy)
            .Wait(20f).Do(static ball => ball.IsHarmless = false) // who broke one from near by flies through its pieces
            .Wait(By(70f, 70f, 10f, 10f, 10f))
            .Fire(GmBlaType.kBoss05Re_00_01, BulletEmitterBLA.kEndless)
            .Run();
    }

    private static bool UpdateNormal(GmEnemy enemy, float elapsed)
    {
        EndSparing(enemy);
        enemy.PauseBltEmitter = IsShipWithin(enemy, kLeastDistance);
        Vector2 pos = enemy.GetLocalPos2f();
        Vector2 inside = Confine(pos, kBounds);
        Vector2 vel = enemy.Vel;
        if (inside.X != pos.X) vel.X = -vel.X;
        if (inside.Y != pos.Y) vel.Y = -vel.Y;
        enemy.SetLocalPos2f(inside);
        enemy.Vel = vel;
        return false;
    }

    private static void SetupDead(GmEnemy enemy)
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

    private static bool IsFirst(GmEnemy enemy) => enemy.m_create_spec.m_work2 == 0f;

    // What it fires

    private static readonly BulletScriptTable s_shots = new()
    {
        // One slow shot now and then. Many balls make a loose net of them, and for the best players two close its meshes.
        [GmBlaType.kBoss05Re_00_01] = s => s
            .Look(kCircle, kMagenta)
            .Fan(By(1, 1, 1, 1, 3), spread: 76f, speed: "1 + 0.8 * $rank")
            .Wait(By(170f, 140f, 70f, 85f, 74f)),

        // A small ring with the ship in a gap.
        [GmBlaType.kBoss05Re_00_02] = s => s
            .Look(kMini, kPurple)
            .Ring(By(3, 4, 5, 6, 8), speed: "1.2 + 0.8 * $rank", Aim(By(60f, 45f, 36f, 30f, 22.5f))),
    };
}
