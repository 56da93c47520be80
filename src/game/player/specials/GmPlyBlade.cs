/*
 * Turns a blade about the ship a set number of times, then fades it out. Start resets the run and
 * picks its duration and turns; each Update then takes the angle from the time already run, adds
 * the elapsed time, feeds the trail, and strikes or, once the time is used up, fades. Start must
 * come before an enabled Update, because Swing divides by the duration that it sets.
 */
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The blade that swings round the ship, several times in a second. It cuts shots near its tip into items, and strikes
/// enemies with unseen shots along its length.
/// </summary>
public sealed partial class GmPlyBlade
{
    private const float kBladeTime = 55f;
    private const float kBladeTimeInHyper = 80f;
    private const int kOvershoot = 5461; // it begins a little to the side that it turns away from

    private readonly GmPlayer m_owner;
    private readonly float m_blt_speed;
    private readonly float m_hitting_radius;
    private readonly float m_blade_length;
    private Point3f m_pos; // where the ship is drawn
    private Point3f m_pre_pos;
    private int m_blade_angle;
    private float m_blade_time;
    private float m_duration;
    private float m_turns;
    private bool m_blade_turn_dir_cw;
    private bool m_enable_hitting;
    private bool m_is_auto_bomb;

    public GmPlyBlade(GmPlayer owner)
    {
        m_owner = owner;
        float range = owner.PlyParam.m_sp_blade_range;
        m_blt_speed = VclMath.Lerpf(20f, 38f, range);
        m_hitting_radius = VclMath.Lerpf(30f, 52f, range);
        m_blade_length = VclMath.Lerpf(70f, 100f, range);
        m_trail_radius = VclMath.Lerpf(43f, 74f, range);
        CreateDrawing(range);
    }

    public bool Enable { get; set; }

    /// <summary>
    /// The centre lies just past the middle of the blade. With a range of 0 the blade is 70 long,
    /// so the centre is 37 from the ship, and the radius of 30 covers 7 to 67.
    /// </summary>
    public Vector2 GetHittingCenter() => m_pos.P2f + Stretch(m_blade_angle, m_blade_length * 0.5f + 2f);

    public void Start(bool isWeakened, bool isAutoBomb)
    {
        const float impactSpeed = 20f;
        CmnSound.PlaySe(CmnSeType.kPlyBlade);
        GmWorld.Instance.CreatePlayerBullet(m_owner, m_pos, impactSpeed, 0, GmPlyBltType.kBladeImpact).IsBlade = true;
        m_is_auto_bomb = isAutoBomb;
        m_trail.VanishNodeAll();
        m_trail.Alpha = 1f;
        m_blade_time = 0f;
        m_blade_width_rate = 1f;
        m_enable_hitting = true;
        m_blade_turn_dir_cw = !m_blade_turn_dir_cw;
        (m_duration, m_turns) = m_owner.IsSpHyper()
            ? (kBladeTimeInHyper, isWeakened ? 3.5f : 6.5f)
            : (kBladeTime, isWeakened ? 2.5f : 4.5f);
        // With 2.5 turns in 27.5 frames instead of 4.5 in 55, a weakened swing is shorter but
        // about as fast.
        if (isWeakened) m_duration *= 0.5f;
        CreateBeginVfx();
    }

    /// <summary>The position is the one that the ship is drawn at.</summary>
    public void Update(float elapsed, Point3f pos)
    {
        m_pre_pos = m_pos;
        m_pos = pos;
        if (!Enable || m_owner.IsDead) return;
        int before = Swing();
        float timeBefore = m_blade_time;
        if (m_blade_time >= m_duration) m_enable_hitting = false;
        else m_blade_time += elapsed;
        UpdateTrail(elapsed, before);
        if (m_enable_hitting) Strike(timeBefore);
        else Fade(elapsed);
    }

    public void OnDead()
    {
        m_trail.VanishNodeAll();
        m_trail.Alpha = 0f;
        m_blade_width_rate = 0f;
        Enable = false;
        m_enable_hitting = false;
    }

    private static Vector2 Stretch(int rotation, float length) => StgObject.RotationToVec(rotation, length);

    /// <summary>Returns the angle before.</summary>
    private int Swing()
    {
        // Clockwise, 4.5 turns run from -kOvershoot to 4.5 full circles; the other way mirrors
        // this, from +kOvershoot to -4.5.
        float sweep = VclMath.Clamp(m_blade_time / m_duration, 0f, 1f) * (m_turns * VclMath.kAngle360 + kOvershoot);
        int angle = (int)(m_blade_turn_dir_cw ? sweep - kOvershoot : kOvershoot - sweep);
        // The first update has no earlier angle of this swing; the stored one would hand the trail
        // the place where the last swing ended.
        int before = m_blade_time == 0f ? angle : m_blade_angle;
        m_blade_angle = angle;
        // Start has played the first sound, so passing the top at 0 is silent; a swing of 4.5
        // turns adds sounds at turns 1, 2, 3 and 4.
        if (HasPassedTop(before, angle)) CmnSound.PlaySe(CmnSeType.kPlyBlade);
        return before;
    }

    /// <summary>From the second time on.</summary>
    private bool HasPassedTop(int before, int angle) => m_blade_turn_dir_cw
        ? angle >= VclMath.kAngle360 && before / VclMath.kAngle360 != angle / VclMath.kAngle360
        : angle <= -VclMath.kAngle360 && before / VclMath.kAngle360 != angle / VclMath.kAngle360;

    private void Strike(float timeBefore)
    {
        GmWorld.Instance.ShotRemover.RemoveByBlade(GetHittingCenter(), m_hitting_radius, isAutoCollect: true);
        // One shot for each whole frame of blade time, however finely it is divided: with steps of
        // 0.25 only every fourth update fires. The removal of shots above runs in every striking
        // update.
        if ((int)timeBefore == (int)m_blade_time) return;
        GmPlyBlt shot = GmWorld.Instance.CreatePlayerBullet(
            m_owner, m_pos, m_blt_speed, m_blade_angle, GmPlyBltType.kBladeInvisible);
        shot.Attr |= StgObject.Attribute.kNotDraw;
        shot.Alpha = 0f;
        shot.IsBlade = true;
        if (m_is_auto_bomb) shot.GetBehavior<GmPlyBltBehavior>()!.ScaleAttack(0.25f);
        shot.RunAction(VclAction.Sequence(VclAction.Wait(1f), shot.ActionSuicide()));
    }

    private void Fade(float elapsed)
    {
        // From 1 the width is gone in about five frames, and that ends the run; the trail fades at
        // half the rate.
        m_blade_width_rate = MathF.Max(m_blade_width_rate - 0.2f * elapsed, 0f);
        m_trail.Alpha = MathF.Max(m_trail.Alpha - 0.1f * elapsed, 0f);
        if (m_blade_width_rate == 0f) Enable = false;
    }
}
