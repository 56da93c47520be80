namespace Quorvane.Framework;

/// <summary>
/// A view of the flat world (y down the screen) or of a 3D scene (left-handed: y up, z away from the viewer).
/// Matrices act on column vectors: the translation stands in the last column.
/// </summary>
public sealed class VcgCamera
{
    // Everything that is drawn flat lies between these depths; a larger z is farther away.
    private const float kNearestDepth = -1000f;
    private const float kFarthestDepth = 70000f;

    private const float kParallel = 0.99999f;

    private Matrix4x4 m_projection = Matrix4x4.Identity;
    private Matrix4x4 m_view = Matrix4x4.Identity;
    private Matrix4x4 m_viewProjection = Matrix4x4.Identity;
    private bool m_isChanged = true;
    private bool m_isOrtho2D;

    private Vector2 m_origin;
    private Vector2 m_size;
    private Vector2 m_viewPos;
    private Vector2 m_scale = Vec2f.One;
    private Vector2 m_pivot;

    public VcgCamera()
    {
    }

    public VcgCamera(Vector2 origin, Vector2 size) => Ortho2D(origin, size);

    /// <summary>Subtracted from the positions of everything drawn flat.</summary>
    public Vector2 ViewPos
    {
        get => m_viewPos;
        set => Change(ref m_viewPos, value);
    }

    /// <summary>Enlarges the flat view about <see cref="Pivot"/>.</summary>
    public Vector2 Scale
    {
        get => m_scale;
        set => Change(ref m_scale, value);
    }

    public Vector2 Pivot
    {
        get => m_pivot;
        set => Change(ref m_pivot, value);
    }

    /// <summary>From drawn positions to the clip space of the graphics card.</summary>
    public Matrix4x4 ViewProjection
    {
        get
        {
            if (m_isChanged) Recalculate();
            return m_viewProjection;
        }
    }

    /// <summary>Shows the rectangle from the origin over the whole viewport, unshifted and unscaled.</summary>
    public void Ortho2D(Vector2 origin, Vector2 size)
    {
        m_isOrtho2D = true;
        m_origin = origin;
        m_size = size;
        m_viewPos = m_pivot = Vec2f.Zero;
        m_scale = Vec2f.One;
        m_isChanged = true;
    }

    /// <summary>The field of view is vertical and in degrees; the aspect is width over height.</summary>
    public void Perspective(float fieldOfView, float aspect, float near, float far)
    {
        float zoom = 1f / MathF.Tan(fieldOfView * MathF.PI / 360f);
        m_isOrtho2D = false;
        m_projection = new Matrix4x4(
            zoom / aspect, 0f, 0f, 0f,
            0f, zoom, 0f, 0f,
            0f, 0f, (far + near) / (far - near), -2f * far * near / (far - near),
            0f, 0f, 1f, 0f);
        m_isChanged = true;
    }

    /// <summary>Replaces earlier turns and moves. Without a direction to look in the view stays as it is.</summary>
    public void SetLookAt(Vector3 eye, Vector3 at, Vector3 up)
    {
        Vector3 forward = at - eye;
        if (forward.LengthSquared() == 0f) return;
        forward = Vector3.Normalize(forward);
        Vector3 right = Vector3.Normalize(Vector3.Cross(ChooseUp(forward, up), forward));
        Vector3 top = Vector3.Cross(forward, right);
        m_view = new Matrix4x4(
            right.X, right.Y, right.Z, -Vector3.Dot(right, eye),
            top.X, top.Y, top.Z, -Vector3.Dot(top, eye),
            forward.X, forward.Y, forward.Z, -Vector3.Dot(forward, eye),
            0f, 0f, 0f, 1f);
        m_isChanged = true;
    }

    /// <summary>Turns the camera about its own viewing, right and up axes, in this order; in degrees.</summary>
    public void Rotate(float x, float y, float z)
    {
        if (x == 0f && y == 0f && z == 0f) return;
        m_view = Matrix4x4.Transpose(MakeRotation(x, y, z)) * m_view; // a rotation's inverse is its transpose
        m_isChanged = true;
    }

    /// <summary>Moves the camera along its own axes.</summary>
    public void Translate(float x, float y, float z)
    {
        m_view.M14 -= x;
        m_view.M24 -= y;
        m_view.M34 -= z;
        m_isChanged = true;
    }

    /// <summary>Makes this the camera of the draws that follow.</summary>
    public void UpdateAndApply()
    {
        if (m_isChanged) Recalculate();
        VcgDraw.SetProjection(m_viewProjection);
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        m_isChanged = true;
    }

    private void Recalculate()
    {
        m_viewProjection = m_isOrtho2D ? MakeOrtho2D() : m_projection * m_view;
        m_isChanged = false;
    }

    private Matrix4x4 MakeOrtho2D()
    {
        Vector2 zoom = 2f * m_scale / m_size;
        Vector2 shift = 2f * (m_pivot - (m_viewPos + m_pivot) * m_scale - m_origin) / m_size;
        const float depth = kFarthestDepth - kNearestDepth;
        return new Matrix4x4(
            zoom.X, 0f, 0f, shift.X - 1f,
            0f, -zoom.Y, 0f, 1f - shift.Y,
            0f, 0f, 2f / depth, -2f * kNearestDepth / depth - 1f,
            0f, 0f, 0f, 1f);
    }

    /// <summary>An upward direction along the line of sight says nothing; the next best axis then decides.</summary>
    private static Vector3 ChooseUp(Vector3 forward, Vector3 up)
    {
        if (IsAcross(forward, up)) return up;
        return IsAcross(forward, Vec3f.Forward) ? Vec3f.Forward : Vec3f.Up;
    }

    private static bool IsAcross(Vector3 forward, Vector3 up) =>
        up.LengthSquared() > 0f && MathF.Abs(Vector3.Dot(forward, Vector3.Normalize(up))) < kParallel;

    /// <summary>First about z, then about x, then about y; in degrees.</summary>
    public static Matrix4x4 MakeRotation(float x, float y, float z)
    {
        (float sinX, float cosX) = MathF.SinCos(x * MathF.PI / 180f);
        (float sinY, float cosY) = MathF.SinCos(y * MathF.PI / 180f);
        (float sinZ, float cosZ) = MathF.SinCos(z * MathF.PI / 180f);
        var aboutX = new Matrix4x4(1f, 0f, 0f, 0f, 0f, cosX, -sinX, 0f, 0f, sinX, cosX, 0f, 0f, 0f, 0f, 1f);
        var aboutY = new Matrix4x4(cosY, 0f, sinY, 0f, 0f, 1f, 0f, 0f, -sinY, 0f, cosY, 0f, 0f, 0f, 0f, 1f);
        var aboutZ = new Matrix4x4(cosZ, -sinZ, 0f, 0f, sinZ, cosZ, 0f, 0f, 0f, 0f, 1f, 0f, 0f, 0f, 0f, 1f);
        return aboutY * aboutX * aboutZ;
    }
}
