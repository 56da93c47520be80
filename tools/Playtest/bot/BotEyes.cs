/*
 * Fills a DangerMap with the places that enemies, shots, lasers and beams will cover in the coming
 * frames, each widened by half the size of the ship so that the ship can be treated as a point.
 * Look is the only way in: it sets the map, ship size and game speed that the helpers share, then
 * passes every object to the one that fits its shape. Bullets and curved lasers are carried on by
 * their own velocity; enemies, straight lasers and beams by what Follow finds between two looks.
 * Skill limits how soon, how many and how exactly shots are seen, and the seed makes the
 * misjudgements repeatable.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>Sees enemies and their shots, and marks where each will be if it goes on as it does.</summary>
public sealed class BotEyes(BotSkill skill, uint seed)
{
    private const float kNearWeight = 0.05f; // of passing closely
    private const float kEnemyMargin = 6f; // they turn when they like
    private const float kRayStep = 4f;
    private const float kRayWidth = 3f;
    private const float kChargingWeight = 0.3f; // of rays that only warn: time enough to go, no reason for a bomb
    private const float kBeamLength = 600f; // while it charges
    private const int kMostObjects = 4096; // so that measuring a play finds nothing of the tool
    private const float kJump = 60f; // a place that belongs to another object of the pool

    /// <summary>
    /// Where each followed object was at its last look. The time tells whether that was the look
    /// just before this one.
    /// </summary>
    private readonly Dictionary<StgObject, (Vector2 Pos, int Angle, int Time)> m_seen = new(kMostObjects);
    private readonly Dictionary<GmEmyBlt, Vector2> m_errors = new(kMostObjects);
    private readonly List<(float Distance, GmEmyBlt Shot)> m_inView = new(kMostObjects);
    private readonly Random m_judgement = new((int)seed);
    private DangerMap m_map = null!;
    private Vector2 m_ship; // half its size
    private float m_rate;
    private int m_frames;
    private int m_time;

    /// <summary>
    /// The frames since the last look must be above zero, as Follow divides by them.
    /// </summary>
    public void Look(DangerMap map, Vector2 ship, Vector2 shipHalfSize, int framesSinceLast)
    {
        GmWorld world = GmWorld.Instance;
        m_map = map;
        m_ship = shipHalfSize;
        m_rate = StgKit.GetGameSpeed();
        m_frames = framesSinceLast;
        // Has to go up before anything is followed, because Follow takes an entry as current only
        // if it is exactly one look old.
        m_time++;
        LookAtBullets(world.EnemyBullets, ship);
        for (int i = 0; i < world.Enemies.Count; i++) LookAtEnemy(world.Enemies[i]);
        for (int i = 0; i < world.EnemyCurvedLasers.Count; i++) LookAtCurve(world.EnemyCurvedLasers[i]);
        for (int i = 0; i < world.EnemyLasers.Count; i++)
        {
            GmEmyLaser laser = world.EnemyLasers[i];
            if (IsDangerous(laser))
                LookAtRay(laser, laser.HittingCol!.rect!.angle, laser.Size.Y, kRayWidth, GetWeight(laser));
        }
        for (int i = 0; i < world.EnemyBeams.Count; i++)
        {
            if (IsDangerous(world.EnemyBeams[i])) LookAtBeam(world.EnemyBeams[i]);
        }
    }

    /// <summary>Shots hurt in every other frame, so that being harmless now says nothing.</summary>
    private bool IsDangerous(BulletObjectBase shot) =>
        shot.Time >= skill.NoticeFrames && !shot.IsDead && !shot.WaitChangeItem
        && shot.Behavior is not { State: StgObjBehaviorStateType.kDisappear };

    private void LookAtBullets(VclBuffer<GmEmyBlt> bullets, Vector2 ship)
    {
        m_inView.Clear();
        for (int i = 0; i < bullets.Count; i++)
        {
            if (IsDangerous(bullets[i])) m_inView.Add(((bullets[i].GetCollisionBasePos() - ship).Length(), bullets[i]));
        }
        // Distance matters only when there are more shots than the skill takes in; then the
        // nearest are marked and the others are left out of this look.
        if (m_inView.Count > skill.ShotsInView) m_inView.Sort(static (one, other) => one.Distance.CompareTo(other.Distance));
        for (int i = 0; i < Math.Min(m_inView.Count, skill.ShotsInView); i++) LookAtBullet(m_inView[i].Shot);
    }

    private void LookAtBullet(GmEmyBlt bullet)
    {
        Vector2 pos = bullet.GetCollisionBasePos() + bullet.HittingCol!.offset + GetError(bullet);
        MarkWay(pos, bullet.Vel * m_rate, bullet.HittingCol.rect!.size / 2f, skill.Distance);
    }

    /// <summary>The same as long as the shot flies, since the eye follows it.</summary>
    private Vector2 GetError(GmEmyBlt bullet)
    {
        if (!m_errors.TryGetValue(bullet, out Vector2 error))
        {
            // Maps two numbers from 0 to 1 onto -1 to 1 and scales them: with a misjudgement of 4,
            // a draw of 0.75 puts the shot 2 off on that axis. Draws are made when a shot is first
            // looked at, so equal plays with equal seeds give equal errors.
            error = skill.Misjudgement * (2f * new Vector2(m_judgement.NextSingle(), m_judgement.NextSingle()) - Vector2.One);
            m_errors[bullet] = error;
        }
        return error;
    }

    private void LookAtEnemy(GmEnemy enemy)
    {
        if (enemy.IsDead || enemy.IsHarmless || enemy.HittingCol?.rect == null) return;
        // The velocity comes from the movement seen and is already per frame, so it isn't
        // multiplied by the game speed as that of a bullet is. At the first look it is zero, and
        // the enemy is taken to stand still.
        Vector2 pos = enemy.GetCollisionBasePos() + enemy.HittingCol.offset;
        (Vector2 vel, _) = Follow(enemy, pos, enemy.Rotation);
        MarkWay(pos, vel, enemy.HittingCol.rect.size / 2f, kEnemyMargin);
    }

    private void MarkWay(Vector2 pos, Vector2 vel, Vector2 half, float margin)
    {
        half += m_ship;
        // The wider zone grows with speed, on both sides of each axis: a half size of 5, a margin
        // of 10, a speed of 3 and 2 early frames make 21.
        Vector2 near = half + new Vector2(margin) + Vector2.Abs(vel) * skill.EarlyFrames;
        for (int frame = 0; frame < DangerMap.kFrames; frame++)
        {
            // Moved before it is marked, so frame 0 of the map is the next frame, not the present
            // one.
            pos += vel;
            m_map.Mark(frame, pos, near, kNearWeight);
            m_map.Mark(frame, pos, half);
        }
    }

    /// <summary>Only its middle hurts, and that follows the head.</summary>
    private void LookAtCurve(GmEmyLaserCurve laser)
    {
        if (!IsDangerous(laser)) return;
        int middle = (int)laser.GetNodeCount() / 2;
        Vector2 half = m_ship + new Vector2(kRayWidth + laser.Vel.Length());
        for (int frame = 0; frame < DangerMap.kFrames; frame++)
        {
            // Each frame the middle takes the place of the node ahead of it. With 20 nodes it is
            // node 10: frame 0 marks node 9 and frame 9 the head, node 0. From frame 10 on the
            // index is negative, and minus a negative number carries the head forward along its
            // velocity, by one step for node -1.
            int node = middle - frame - 1;
            Vector2 pos = node >= 0 ? laser.GetNodePos((uint)node) : laser.GetGlobalPos2f() - laser.Vel * (node * m_rate);
            m_map.Mark(frame, pos, half);
        }
    }

    private void LookAtBeam(GmEmyBeam beam)
    {
        // A charging beam is marked at its assumed full length, since its present size doesn't yet
        // say how far it will reach.
        bool isCharging = IsWarning(beam);
        LookAtRay(
            beam, beam.GetActualRotation(), isCharging ? kBeamLength : beam.Size.Y,
            kRayWidth + beam.Size.X * GmEmyBeam.kHitWidth / 2f, GetWeight(beam));
    }

    /// <summary>
    /// Every state but the normal one counts as warning; rays that disappear were already sorted
    /// out by IsDangerous.
    /// </summary>
    private static bool IsWarning(StgObject ray) => ray.Behavior!.State != StgObjBehaviorStateType.kNormal;

    private static float GetWeight(StgObject ray) => IsWarning(ray) ? kChargingWeight : 1f;

    private void LookAtRay(StgObject ray, int angle, float length, float halfWidth, float weight = 1f)
    {
        Vector2 root = ray.GetGlobalPos2f();
        (Vector2 vel, int turn) = Follow(ray, root, angle);
        Vector2 half = m_ship + new Vector2(halfWidth);
        for (int frame = 0; frame < DangerMap.kFrames; frame++)
        {
            root += vel;
            angle += turn;
            Vector2 step = StgObject.RotationToVec(angle, kRayStep);
            // Covers the ray with a row of boxes from its root outwards, one every 4 units. The
            // step already has that length, so it is multiplied by the number of steps, not by the
            // way.
            for (float way = 0f; way < length; way += kRayStep) m_map.Mark(frame, root + step * (way / kRayStep), half, weight);
        }
    }

    /// <summary>How far something moves and turns in a frame, whoever moves it.</summary>
    private (Vector2 Vel, int Turn) Follow(StgObject obj, Vector2 pos, int angle)
    {
        bool isKnown = m_seen.TryGetValue(obj, out var last) && last.Time == m_time - 1;
        // Stored only after the old entry has been read; last is a copy and keeps the earlier
        // values for the lines below.
        m_seen[obj] = (pos, angle, m_time);
        // New objects, those not followed in the look before and those that jumped count as still
        // for this look, rather than getting a wild speed.
        if (!isKnown || (pos - last.Pos).Length() > kJump) return default;
        // The cast to short takes the turn the short way round where the angle wraps at 16 bits:
        // from 65000 to 200 the difference is -64800, which becomes 736. The division is in whole
        // numbers, so a turn smaller than the number of frames becomes 0.
        return ((pos - last.Pos) / m_frames, (short)(angle - last.Angle) / m_frames);
    }
}
