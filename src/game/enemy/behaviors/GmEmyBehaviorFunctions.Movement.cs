using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

public static partial class GmEmyBehaviorFunctions
{
    private const int kHomingStep = 256;

    /// <summary>
    /// Straight ahead, or weaving about that line. The order gives the heading in degrees, the speed, how far the enemy
    /// weaves, and how fast.
    /// </summary>
    public static void SetupSinMove(GmEnemy enemy)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        Vector2 vel = StgObject.RotationToVec(VclMath.Deg2Ang(order.m_work0), order.m_work1);
        if (order.m_work2 == 0f)
        {
            enemy.Vel = vel;
            return;
        }
        enemy.GetWork().m_data_p2f_0 = enemy.GetGlobalPos2f();
        enemy.GetWork().m_data_p2f_1 = vel;
    }

    /// <summary>Every frame.</summary>
    public static void UpdateSinMove(GmEnemy enemy, float elapsed)
    {
        ref GMS_ENEMY_CREATE_SPEC order = ref enemy.m_create_spec;
        if (order.m_work2 == 0f) return;
        ref GmEnemyWork work = ref enemy.GetWork();
        work.m_data_p2f_0 += work.m_data_p2f_1 * elapsed;
        Vector2 side = Vec2f.GetOrthogonal(work.m_data_p2f_1.X, work.m_data_p2f_1.Y);
        Vec2f.Normalize(ref side);
        float sin = VclMath.Sin((int)(enemy.Behavior!.TotalTime * order.m_work3));
        enemy.Vel = work.m_data_p2f_0 + side * (order.m_work2 * sin) - enemy.GetGlobalPos2f();
    }

    /// <summary>The rotation that is nearer to the target by one step.</summary>
    public static int RotateToPlayer(GmEnemy enemy, float elapsed, int max_step)
    {
        int target = StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f());
        int turn = VclMath.AngleToWithin180(target - enemy.Rotation);
        float limit = max_step * elapsed;
        if (turn > limit) return (int)(enemy.Rotation + limit);
        return turn < -limit ? (int)(enemy.Rotation - limit) : enemy.Rotation + turn;
    }

    /// <summary>Turns smoothly after the target, but not past two rotations. Up the screen the count begins anew.</summary>
    public static void AimBetween(GmEnemy enemy, float elapsed, int max_step, int from, int to, float rate)
    {
        int target = VclMath.AngleNormalize(RotateToPlayer(enemy, elapsed, max_step));
        enemy.Rotation = (int)GeUtility.InterpolationRateInFrameFloat(
            enemy.Rotation, VclMath.Clamp(target, from, to), rate, elapsed);
    }

    /// <summary>Of one that faces down: as it turns to a side, by <paramref name="range"/> at most, it is seen a little narrower.</summary>
    public static void NarrowWhenTurned(GmEnemy enemy, int range)
    {
        float turned = MathF.Min((float)VclMath.Abs(VclMath.kAngle180 - enemy.Rotation) / range, 1f);
        enemy.Scale = enemy.ScaleOrigin - new Vector2(0.03f * turned, 0f);
    }

    /// <summary>Like <see cref="RotateToPlayer"/>, without leaving the arc that runs clockwise between two rotations.</summary>
    public static int RotateToPlayerWithinRange(GmEnemy enemy, int from, int to, float elapsed, int max_step)
    {
        if (from == to) return RotateToPlayer(enemy, elapsed, max_step);
        from = VclMath.AngleNormalize(from);
        to = VclMath.AngleNormalize(to);
        int center = (from + to) / 2 + (from > to ? VclMath.kAngle180 : 0);
        int half = VclMath.Abs(VclMath.AngleToWithin180(from - center));
        int current = VclMath.AngleToWithin180(enemy.Rotation - center);
        int target = VclMath.AngleToWithin180(StgKit.CalcToEnemyTargetAngle(enemy.GetGlobalPos2f()) - center);
        int step = (int)(max_step * elapsed);
        int turn = VclMath.Clamp(VclMath.AngleToWithin180(target - current), -step, step);
        // Beyond the arc it waits at the end that is nearer to the target, also when the short way leads outside.
        if (VclMath.Abs(target) > half) turn = target > 0 ? VclMath.Abs(turn) : -VclMath.Abs(turn);
        return center + VclMath.Clamp(VclMath.AngleToWithin180(current + turn), -half, half);
    }

    /// <summary>Bends the flight toward the target, a little in each frame.</summary>
    /// <param name="max_step">An angle.</param>
    public static void Home(GmEnemy enemy, float elapsed, float speed, int max_step = kHomingStep)
    {
        Vector2 dir = StgKit.CalcToEnemyTargetDir(enemy.GetGlobalPos2f());
        if (dir.IsZero()) dir = Vec2f.Up;
        int angle = enemy.Vel.CalcAngle();
        int limit = (int)(max_step * elapsed);
        int turn = VclMath.Clamp(VclMath.AngleToWithin180(dir.CalcAngle() - angle), -limit, limit);
        enemy.Vel = Vec2f.MakeVector(angle + turn, speed);
    }

    /// <summary>A wreck falls and spins to the side on which it was shot.</summary>
    public static void FallAside(GmEnemy enemy, int rotation_vel, float acc_x, float acc_y)
    {
        bool isLeft = enemy.GetGlobalPos2f().X < StgEnvironment.WorldCenterX;
        enemy.RotationVel = isLeft ? -rotation_vel : rotation_vel;
        enemy.Acc = new Vector2(isLeft ? -acc_x : acc_x, acc_y);
    }

    /// <summary>From where it stands, toward the middle line.</summary>
    public static void FallInward(GmEnemy enemy, int rotation_vel, float acc_x, float acc_y)
    {
        int side = (int)EnemyWords.Side(enemy);
        enemy.SetVelAndAcc(0f, 0f, acc_x * side, acc_y);
        enemy.RotationVel = rotation_vel * side;
    }

    // Two blows on the beat of the music

    public static void PlayQuantizedDestroyedMSe() => PlayQuantized(CmnSeType.kEnemyDestroyedS2, CmnSeType.kEnemyDestroyedM1);

    public static void PlayQuantizedDestroyedLSe() => PlayQuantized(CmnSeType.kEnemyDestroyedM2, CmnSeType.kEnemyDestroyedL);

    /// <summary>The ship is so near that the enemy must not fire.</summary>
    /// <param name="radius">Of the enemy; not above 0: of its shape.</param>
    public static bool IsSealBullet(GmEnemy enemy, float radius)
    {
        if (radius <= 0f)
        {
            Vector2 size = enemy.UnhittingCol!.rect!.size;
            radius = MathF.Max(size.X, size.Y) / 2f;
        }
        GmPlayer player = GmWorld.Instance.Player;
        return GeCollision.IsHitCircle(player.GetGlobalPos2f(), player.SealBulletRadius, enemy.GetUnhittingCenter(), radius);
    }

    private static void PlayQuantized(CmnSeType first, CmnSeType second)
    {
        CmnSound.PlaySe(first, VcgSEPlayType.kQuantize, 0);
        CmnSound.PlaySe(second, VcgSEPlayType.kQuantize, 1);
    }
}
