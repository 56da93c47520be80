/*
 * Supplies a boss that gets through its fight unaided: grade 0 brings it in, and later grades fire
 * at random until they end themselves. CreateBehavior chooses by Grade, so Entrance gives way to
 * Volleys by setting IsEndGrade.
 */
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Tests.Game;

/// <summary>A small boss with an entrance and two grades, which end by themselves after some seconds.</summary>
internal sealed class PracticeBoss : GmBoss
{
    protected override StgObjBehavior CreateBehavior() => Grade == 0 ? new Entrance(this) : new Volleys(this);

    private sealed class Entrance(StgObject obj) : GmBossBehavior(obj)
    {
        protected override void SetupAppear()
        {
            base.SetupAppear();
            RunAction(m_boss.ActionMoveTo(new Vector2(160f, 100f), 60f, VclActionTimingMode.kEaseOut));
        }

        /// <summary>
        /// Nothing is fought in grade 0, so reaching the normal state already ends it.
        /// </summary>
        protected override void SetupNormal() => IsEndGrade = true;
    }

    private sealed class Volleys(StgObject obj) : GmBossBehavior(obj)
    {
        private const float kLifeTime = 600f;
        private const float kShotFrames = 10f;

        protected override void SetupNormal()
        {
            base.SetupNormal();
            m_boss.SetInvincibleAll(false);
            m_boss.IsHarmless = false;
        }

        protected override bool UpdateNormal(float elapsed)
        {
            // True once in ten frames also with smaller time steps: at elapsed 0.5 the remainder
            // is 0 at time 20, but 0.5 at 20.5.
            if (m_state_time % kShotFrames < elapsed) Fire();
            if (m_state_time > kLifeTime) m_boss.Suicide();
            return false;
        }

        /// <summary>
        /// The angles run from a quarter to three quarters of a turn, the half circle round
        /// straight down.
        /// </summary>
        private void Fire() => GmWorld.Instance.CreateEnemyBullet(
            m_boss, m_boss.GetGlobalPos2f(), 2f, GmRandom.RandiBound(16384, 49152), canDestroyed: false, 0, 0, isSimple: true);
    }
}
