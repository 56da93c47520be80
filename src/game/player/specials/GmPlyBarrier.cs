/*
 * Runs a barrier from opening to closing. Start places it and sets off the growth, and Update then
 * turns it, cancels shots in its radius and moves it through opening, normal, warning and end. The
 * count of cancelled shots is shared: it shortens the time left and shrinks the radius. Opening
 * and closing are driven by a radius action that advances only inside HasActionEnded. IsActive
 * stays true until the closing action is over.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// A field before the ship that cancels shots. Each of them takes a little of its time and of its size, so that a heavy
/// barrage wears it down.
/// </summary>
public sealed partial class GmPlyBarrier
{
    private const float kPreDisappearTime = 30f;
    private const float kDecTimeByCancel = 0.4f;
    /// <summary>
    /// At this many cancelled shots the radius reaches its minimum; by then they have cost 450 *
    /// 0.4 = 180 of time.
    /// </summary>
    private const float kWornOutCount = 450f;
    private const float kGap = 20f; // to the ship's centre
    private const int kMostSparks = 25;

    private static readonly Color4f kParticleColor = new(0.75f, 0.25f, 0.2f, 1f);

    private readonly VclActionFloat m_radius = new();
    private _State m_state;
    private float m_radius_min;
    private float m_radius_max;
    private Point3f m_pos;
    private float m_time; // of the phase
    /// <summary>
    /// Leaves out the closing warning at first, and becomes the length of the warning once that
    /// begins.
    /// </summary>
    private float m_duration;
    private int m_cancel_count;
    private VclAction? m_action;
    private GmVfx? m_vfx; // bends the picture under the field

    /// <summary>
    /// The place and the radius are filled in just before use.
    /// </summary>
    private GmParticleHelper.RepulsionParam m_repulsion_param = new()
    {
        size = new Vector2(30f, 3f), dir_num = 7, sequence_num = 7, speed_min = 2f, speed_max = 5f, life_time_min = 30f,
        life_time_max = 40f, color = kParticleColor, alpha_from = 0.7f,
    };

    private GmParticleHelper.AttractionParam m_attraction_param = new()
    {
        radius_min = 270f, radius_max = 300f, size = new Vector2(30f, 3f), dir_num = 7, sequence_num = 7,
        life_time_min = 8f, life_time_max = 14f, color = kParticleColor, alpha_from = 0.7f,
    };

    private enum _State
    {
        kBegin = 0,
        kNormal = 1,
        kPreDisappear = 2,
        kEnd = 3,
    }

    public bool IsActive { get; private set; }

    public Vector2 Pos => m_pos.P2f;

    private static bool IsHighQuality => ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh;

    /// <summary>Of the whole run, with what the shots have cost it.</summary>
    public float GetTimeLeft()
    {
        if (!IsActive) return 0f;
        float left = m_duration - m_time;
        // Before the warning, its 30 is added back. A run of 300 at time 100 with 50 shots
        // cancelled gives 270 - 100 - 20 + 30 = 180.
        return m_state >= _State.kPreDisappear ? left : left - kDecTimeByCancel * m_cancel_count + kPreDisappearTime;
    }

    public void Start(Point3f pos, float duration, float radiusMin, float radiusMax)
    {
        m_state = _State.kBegin;
        IsActive = true;
        (m_radius_min, m_radius_max) = (radiusMin, radiusMax);
        // Set here and not moved afterwards, so the field stays where it opened. Near the upper
        // edge Y stops at 0.
        m_pos = new Point3f(pos.x, MathF.Max(0f, pos.y - radiusMax - kGap), pos.z);
        m_radius.F = 0f;
        m_duration = duration - kPreDisappearTime;
        m_time = 0f;
        m_angle = 0;
        m_cancel_count = 0;
        // A restart may find the ripple of the run before; it has to go before a new one is made.
        ReleaseVfx();
        CreateBurst();
        if (IsHighQuality)
        {
            m_attraction_param.pos = Pos;
            GmParticleHelper.CreateAttraction(m_attraction_param);
        }
        CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        // Overshoots to 1.2 times the full radius, then settles.
        VclAction.SafeAssign(ref m_action, RadiusOver(m_radius_max * 1.2f, 8f, m_radius_max, 2f));
        if (IsHighQuality) CreateRipple(duration);
    }

    public void Update(float elapsed)
    {
        m_angle += (int)(elapsed * kSpin);
        m_time += elapsed;
        // Comes before the state is updated, so that shots cancelled in this frame already count
        // towards the time left.
        if (m_radius.F > 0f) CancelShots();
        UpdateState(elapsed);
        m_angle = VclMath.AngleNormalize(m_angle);
    }

    /// <summary>Lets it close, if it isn't closing yet.</summary>
    public void Cancel()
    {
        // A second call while closing would repeat the burst and the sounds and start the closing
        // action anew.
        if (IsActive && m_state != _State.kEnd) BeginEnd();
    }

    public void TearDown()
    {
        VclAction.SafeClear(ref m_action);
        ReleaseVfx();
        m_draw_entity0.TearDown();
        m_draw_entity1.TearDown();
    }

    private void UpdateState(float elapsed)
    {
        switch (m_state)
        {
            // The guard itself advances the action, so it must run just once an update.
            case _State.kBegin when HasActionEnded(elapsed):
                m_state = _State.kNormal;
                break;
            case _State.kNormal when GetTimeLeft() <= kPreDisappearTime:
                // The warning gets its full 30 even if a barrage pushed the time left well below
                // that: 31 less 50 shots is 11, and it goes back to 30.
                m_time = 0f;
                m_duration = kPreDisappearTime;
                GmPlyWeaponVfx.WarnOfEnd(Pos);
                m_state = _State.kPreDisappear;
                break;
            case _State.kPreDisappear:
                m_angle += (int)(elapsed * kFastSpin);
                if (m_time >= kPreDisappearTime) BeginEnd();
                break;
            case _State.kEnd when HasActionEnded(elapsed):
                IsActive = false;
                break;
        }
    }

    private void CancelShots()
    {
        int count = StgKit.VanishEnemyBulletByBomb(Pos, m_radius.F, (int)GmStatsBulletCancelType.kBarrier);
        // With nothing cancelled the radius is left alone, so it doesn't disturb the opening or
        // closing action.
        if (count < 1) return;
        m_cancel_count += count;
        if (IsHighQuality) ThrowSparks(Math.Min(count, kMostSparks));
        float rate = VclMath.Clamp(1f - m_cancel_count / kWornOutCount, 0f, 1f);
        // Between 60 and 120, 225 cancelled shots give a rate of 0.5 and a radius of 90. Past 450
        // the clamp holds it at the minimum.
        m_radius.F = VclMath.Lerpf(m_radius_min, m_radius_max, rate);
        if (m_vfx != null) m_vfx.Scale = Vec2f.New(2f * m_radius.F);
    }

    private void BeginEnd()
    {
        m_state = _State.kEnd;
        CreateBurst();
        if (IsHighQuality)
        {
            m_repulsion_param.pos = Pos;
            m_repulsion_param.radius = m_radius.F * 0.25f;
            GmParticleHelper.CreateRepulsion(m_repulsion_param);
        }
        CmnSound.PlaySe(CmnSeType.kRevCymbalShort);
        CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        // Replaces whatever action is running, so the field can also be closed while it is still
        // opening.
        VclAction.SafeAssign(ref m_action, RadiusOver(m_radius_max * 1.2f, 2f, 0f, 8f));
        ReleaseVfx();
    }

    private VclAction RadiusOver(float first, float firstFrames, float then, float thenFrames) => VclAction.Sequence(
        VclAction.ActionToFloat(m_radius, first, firstFrames), VclAction.ActionToFloat(m_radius, then, thenFrames));

    private bool HasActionEnded(float elapsed)
    {
        // Having no action counts as ended, so a state can't wait forever for one.
        if (m_action != null && !m_action.Update(elapsed)) return false;
        VclAction.SafeClear(ref m_action);
        return true;
    }
}
