/*
 * Turns one running shake effect into an offset that moves a flat view, and passes shake and zoom
 * on to a camera it owns. SetEffect and SetSpringShake start an effect, Update works out the
 * offset for the time left, and ApplyCamera hands that offset over as the view position and
 * records the projection for the draws that follow. Update therefore has to run before ApplyCamera
 * for a new offset to show. Zoom, Ortho2D and Reset change the owned camera too, but reach the
 * drawing only with the next apply.
 */
namespace Quorvane.Framework;

/// <summary>
/// A flat camera that can shake and zoom. A shake fades over its time; while it is strong a weaker one can't replace it.
/// </summary>
public sealed class GeCamera
{
    private const float kRandomShakeTime = 15f;
    private const float kSpringAnglePerFrame = 13107f; // five frames to a swing

    /// <summary>In units of the view, by <see cref="GeCameraEffectType"/>.</summary>
    private static readonly float[] kStrengths = [0f, 10f, 5f, 2f, 20f, 12f, 7f, 4f];

    private readonly VcgCamera m_camera;
    private Vector2 m_size;

    private GeCameraEffectType m_type;
    private Vector2 m_shake;
    /// <summary>
    /// Used as given, not normalized: a direction of length 2 doubles the swing.
    /// </summary>
    private Vector2 m_direction;
    private float m_time;
    private float m_timeMax;

    public GeCamera(Vector2 size)
    {
        m_size = size;
        m_camera = new VcgCamera(Vec2f.Zero, size);
    }

    public void ApplyCamera() => Apply(m_shake);

    public void ApplyCameraWithoutShake() => Apply(Vec2f.Zero);

    /// <summary>
    /// Turns false in the update that uses up the time, while the last offset stays until the next
    /// update clears it.
    /// </summary>
    public bool IsShaking() => GetStrength(m_type) > 0f && m_time > 0f;

    public Vector2 GetShakeVal() => m_shake;

    /// <summary>Shows another part of the world; shake and zoom go on when the view is kept.</summary>
    public void Ortho2D(Vector2 origin, Vector2 size, bool isKeepView)
    {
        (Vector2 viewPos, Vector2 scale, Vector2 pivot) = (m_camera.ViewPos, m_camera.Scale, m_camera.Pivot);
        m_size = size;
        // This call sets view position, scale and pivot back to their defaults, hence the copies
        // taken above.
        m_camera.Ortho2D(origin, size);
        if (isKeepView) (m_camera.ViewPos, m_camera.Scale, m_camera.Pivot) = (viewPos, scale, pivot);
    }

    public void Reset()
    {
        ClearEffect();
        m_camera.ViewPos = m_camera.Pivot = Vec2f.Zero;
        m_camera.Scale = Vec2f.One;
    }

    public bool SetEffect(GeCameraEffectType type) => SetEffect(type, IsRandomShake(type) ? kRandomShakeTime : 0f);

    /// <summary>False when a stronger shake still has at least a quarter of its time.</summary>
    public bool SetEffect(GeCameraEffectType type, float time)
    {
        if (IsRandomShake(type) && IsRefused(type, time)) return false;
        Start(type, time);
        return true;
    }

    /// <summary>Swings along a direction; without one the shake is random. False as in <see cref="SetEffect(GeCameraEffectType, float)"/>.</summary>
    public bool SetSpringShake(GeCameraEffectType type, float time, Vector2 dir)
    {
        if (dir.IsZero())
        {
            // Mapped before the refusal test, so the random strength is what counts:
            // kSpringShakeLL competes with 10, not 20. A type that is already random maps to kNone
            // and yields false.
            type = ToRandomShake(type);
            if (type == GeCameraEffectType.kNone) return false;
        }
        if (IsRefused(type, time)) return false;
        Start(type, time);
        m_direction = dir;
        return true;
    }

    public void Update(float elapsed)
    {
        if (m_type == GeCameraEffectType.kNone) return;
        // Tested before the zero elapsed time, so a spent shake is cleared even while time stands
        // still. Past this point m_timeMax is above zero, which the division needs.
        if (m_time <= 0f)
        {
            ClearEffect();
            return;
        }
        if (elapsed == 0f) return;
        // Fades in a straight line: kRandomShakeL over 15 starts at 10 and has 14 / 15 * 10 = 9.3
        // after an elapsed 1. A spring starts at sine 0, so its first offset is zero.
        float strength = m_time / m_timeMax * GetStrength(m_type);
        m_shake = IsRandomShake(m_type)
            ? new Vector2(VclRandom.RandfBound(-strength, strength), VclRandom.RandfBound(-strength, strength))
            : m_direction * strength * VclMath.Sin((int)((m_timeMax - m_time) * kSpringAnglePerFrame));
        m_time -= elapsed;
    }

    public void Zoom(Vector2 scale, Vector2 pivot)
    {
        m_camera.Pivot = new Vector2(VclMath.Clamp(pivot.X, 0f, m_size.X), VclMath.Clamp(pivot.Y, 0f, m_size.Y));
        m_camera.Scale = scale;
    }

    private void Apply(Vector2 viewPos)
    {
        m_camera.ViewPos = viewPos;
        m_camera.UpdateAndApply();
    }

    private void Start(GeCameraEffectType type, float time)
    {
        m_type = type;
        m_time = m_timeMax = time;
    }

    private void ClearEffect()
    {
        Start(GeCameraEffectType.kNone, 0f);
        m_shake = Vec2f.Zero;
    }

    private bool IsRefused(GeCameraEffectType type, float time)
    {
        // A shake of 15 resists while at least 3.75 is left; below that even a weaker one replaces
        // it.
        if (!IsShaking() || m_time < m_timeMax / 4f) return false;
        float strength = GetStrength(type);
        float current = GetStrength(m_type);
        // At equal strength the longer one wins: with 10 left, a new time of 8 is refused and 10
        // is accepted.
        return strength < current || (strength == current && time < m_time);
    }

    private static float GetStrength(GeCameraEffectType type) => kStrengths[(int)type];

    private static bool IsRandomShake(GeCameraEffectType type) =>
        type is GeCameraEffectType.kRandomShakeL or GeCameraEffectType.kRandomShakeM or GeCameraEffectType.kRandomShakeS;

    private static GeCameraEffectType ToRandomShake(GeCameraEffectType spring) => spring switch
    {
        GeCameraEffectType.kSpringShakeLL or GeCameraEffectType.kSpringShakeL => GeCameraEffectType.kRandomShakeL,
        GeCameraEffectType.kSpringShakeM => GeCameraEffectType.kRandomShakeM,
        GeCameraEffectType.kSpringShakeS => GeCameraEffectType.kRandomShakeS,
        _ => GeCameraEffectType.kNone,
    };
}
