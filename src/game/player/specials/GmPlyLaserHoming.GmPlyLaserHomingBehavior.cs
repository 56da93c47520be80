/*
 * Flies a homing laser along a quadratic curve and lands its strike. SetupAppear fixes the start
 * and the control point; UpdateNormal counts m_laser_time up to m_hit_time and steers by the
 * quotient, while the end point follows the enemy. On arrival the head only rests there, and the
 * hit is left to ContactProc, which then ends the laser. If the enemy is lost, one search for
 * another may begin a new curve; failing that, the laser goes on to the last known place.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

public sealed partial class GmPlyLaserHoming
{
    /// <summary>Leads the head along a curve that begins in the direction of its launch and ends at the enemy.</summary>
    private sealed class GmPlyLaserHomingBehavior : BulletObjectLaserCurveBehavior
    {
        private const float kHitTime = 25f;
        private const float kControlFrames = 30f; // how far the launch direction bends the curve
        private const int kHistory = 30;

        private static readonly Color4f kSetupDeadColor = new(0f, 0.61f, 0.78f, 1f);
        private static readonly Vector2 kParticleSize = new(90f, 20f);

        private readonly VclBuffer<Vector2> m_pos_history = new(kHistory); // for the sparks that it leaves
        private GmPlyLaserHoming m_owner = null!;
        private bool m_is_hyper;
        private Vector2 m_bezier_v1;
        private Vector2 m_bezier_v2;
        private float m_hit_time;
        private float m_laser_time;
        private bool m_has_target;
        private Vector2 m_target_pos;
        private float m_progress; // 1: has arrived
        private bool m_has_researched;
        private float m_default_at;
        private Color4f m_default_color;
        private bool m_is_create_particle;

        private Color4f DeadColor => m_is_hyper ? GmPlyBlt.kBulletBGHyperColor : kSetupDeadColor;

        public override StgObjBehavior Create(StgObject obj)
        {
            base.Create(obj);
            m_owner = (GmPlyLaserHoming)obj;
            // The laser keeps this one behavior through its uses, so what the last flight left
            // must be reset here.
            m_hit_time = kHitTime;
            m_laser_time = 0f;
            m_progress = 0f;
            m_has_researched = false;
            return this;
        }

        public void ContactProc()
        {
            const float scatter = 7f;
            if (m_progress < 1f || m_state != StgObjBehaviorStateType.kNormal) return;
            if (m_is_create_particle) CreateParticle();
            float x = VclRandom.RandfBound(-scatter, scatter);
            Vector2 pos = m_target_pos + new Vector2(x, VclRandom.RandfBound(-scatter, scatter));
            if (VclRandom.Randf() < 0.15f) GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseS, pos);
            else GmVfxHelper.CreateHitHexVfx(pos);
            // An enemy that is gone or not in its normal state takes no damage, yet the laser is
            // spent with its effects.
            if (m_owner.m_target is { IsAlive: true, Behavior.State: StgObjBehaviorStateType.kNormal } enemy)
                enemy.ContactedWithHomingLaser(m_owner);
            // Must follow the hit: it gives back the reserved damage and drops the enemy.
            m_owner.SetTarget(null);
            StgKit.SetCameraEffect(GeCameraEffectType.kRandomShakeM, 4f, isHudShake: false);
            CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
            m_owner.Suicide();
        }

        protected override void SetupAppear()
        {
            m_is_hyper = GmWorld.Instance.Player.IsSpHyper();
            m_bezier_v1 = m_owner.m_pos;
            // At the launch speed of 12 the control point lies 360 ahead. After a new search it is
            // taken from the velocity of that moment, so the new curve goes on in the direction of
            // flight.
            m_bezier_v2 = m_bezier_v1 + m_owner.m_vel * kControlFrames;
            m_owner.m_attr |= Attribute.kNotOutOfRange;
            m_has_target = m_owner.m_target != null;
        }

        protected override void SetupNormal()
        {
            // WaitForTarget reckons from these, so that its growth doesn't compound from frame to
            // frame.
            m_default_at = m_owner.m_attack;
            m_default_color = m_owner.m_color;
            m_pos_history.Clear();
            m_is_create_particle = ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh;
        }

        protected override bool UpdateNormal(float elapsed)
        {
            // A laser fired at nobody keeps a progress of 0, so ContactProc never strikes for it,
            // and it doesn't look for a target later.
            if (!m_has_target)
            {
                FlyStraight();
                return false;
            }
            if (m_owner.m_target is { IsRemoving: true }) m_owner.SetTarget(null);
            if (m_owner.m_target == null && !m_has_researched && FindAnotherTarget()) return false;

            float before = m_laser_time;
            if (m_owner.m_target is { Behavior.State: StgObjBehaviorStateType.kAppear }) WaitForTarget(elapsed);
            else Advance(elapsed, speed: 1f);
            m_progress = m_laser_time / m_hit_time;
            if (m_owner.m_target != null) m_target_pos = m_owner.m_target.GetCollisionBasePos();
            // With no time elapsed Steer would divide by zero.
            if (m_progress >= 1f) RestOnTarget();
            else if (elapsed > 0f) Steer(elapsed, isNewFrame: (int)before != (int)m_laser_time);
            return false;
        }

        protected override void SetupDead()
        {
            const float flashWidth = 50f;
            m_owner.Color = DeadColor;
            m_owner.m_size.X += flashWidth;
            RunAction(m_owner.ActionSizeWTo(0f, 6f));
        }

        protected override bool UpdateDead(float elapsed)
        {
            if (!IsEndAction()) return false;
            RemoveAction();
            return true;
        }

        /// <summary>Nobody was there when it was fired, so it leaves the field.</summary>
        private void FlyStraight()
        {
            m_owner.m_attr &= ~Attribute.kNotOutOfRange;
            if (m_owner.m_vel.Length() < kDefaultSpeed) m_owner.Vel = RotationToVec(m_owner.m_rotation, kDefaultSpeed);
        }

        /// <summary>Once a flight. A new curve begins where the laser is.</summary>
        private bool FindAnotherTarget()
        {
            m_has_researched = true;
            GmEnemy? found = GmWorld.Instance.FindNearestEnemyForHomingLaser(m_owner.m_pos, null, m_owner.IsBomb);
            if (found == null) return false;
            m_owner.SetTarget(found);
            // The time left carries over, but at least half of the full time: lost after 10
            // frames, 15 remain; lost after 20, it gets 12.5 rather than 5, so the head needn't
            // leap.
            m_hit_time = MathF.Max(m_hit_time - m_laser_time, kHitTime * 0.5f);
            m_laser_time = 0f;
            ChangeState(StgObjBehaviorStateType.kAppear);
            return true;
        }

        /// <summary>An enemy that still appears can't be hurt: the laser slows down, and grows red and strong.</summary>
        private void WaitForTarget(float elapsed)
        {
            // With a hit time of 25, the steps add up to 10 + 40 + 40 = 90 frames if the enemy
            // appears all the while.
            Advance(elapsed, m_laser_time switch { < 10f => 1f, < 20f => 0.25f, _ => 0.125f });
            // Nothing for 10 frames, then growth for 30: at 25 the rate is 0.5 and the attack 1.5
            // times, from 40 on double.
            float rate = (m_state_time - 10f) / 30f;
            if (rate <= 0f) return;
            rate = MathF.Min(rate, 1f);
            m_owner.m_attack = (1f + rate) * m_default_at;
            m_owner.Color = Color4f.Lerp(m_default_color, Color4f.Red, rate);
        }

        private void Advance(float elapsed, float speed)
        {
            m_laser_time += elapsed * speed;
            m_owner.NodeUpdateSpeed = speed;
        }

        private void RestOnTarget()
        {
            m_owner.SetVelAndAcc(Vec2f.Zero, Vec2f.Zero);
            m_owner.SetLocalPos2f(m_target_pos);
        }

        /// <summary>The movement of this frame brings the head onto the curve.</summary>
        private void Steer(float elapsed, bool isNewFrame)
        {
            Vector2 pos = m_owner.m_pos;
            Vector2 way = GeBezier.Quadratic(m_progress, m_bezier_v1, m_bezier_v2, m_target_pos) - pos;
            if (!way.IsZero()) m_owner.Vel = way / elapsed;
            // Counted in laser time, so a slow wait adds no more points: a flight of 25 gives at
            // most 24, which fit in kHistory.
            if (m_is_create_particle && isNewFrame) m_pos_history.Add(pos);
        }

        private void CreateParticle()
        {
            // Each spark points back at the place before it, so the first place gives none. The
            // first spark lives 10.5 frames and each next one 0.5 longer, so the trail goes out
            // from the launch toward the enemy.
            for (int i = 1; i < m_pos_history.Count; i++)
            {
                GmParticle spark = GmWorld.Instance.CreateParticleAdd(GmParticleType.kSphere, m_pos_history[i]);
                spark.Size = kParticleSize;
                spark.Color = DeadColor;
                spark.LifeTime = 10f + 0.5f * i;
                spark.Rotation = (m_pos_history[i - 1] - m_pos_history[i]).CalcAngle();
                spark.SetAlpha(0.6f, 0f);
            }
        }
    }
}
