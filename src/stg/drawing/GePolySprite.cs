namespace Quorvane.Stg;

/// <summary>
/// A picture made of glowing dots. Each dot chases its place at its own pace, so the picture trails behind a moving
/// object, and it bursts when the dots are given velocities: those that get far from home fade and are gone.
/// </summary>
public sealed partial class GePolySprite : VclObjectPoolItem
{
    private const int kDots = 432; // the largest body has about as many
    private const float kFadeDistance = 10f; // in dot sizes

    private GePolySpriteData? m_data;
    private GePolySpritePixelRuntime[] m_runtimes = new GePolySpritePixelRuntime[kDots]; // grows for what is larger
    private Vector2 m_rectSize;
    private Vector2 m_drawPos;
    private float m_fadeDistance2Inv;
    private float m_gridScale = 1f;
    private bool m_isFadeDue = true;

    public Point3f Pos { get; set; }

    /// <summary>Binds a layout and puts every dot in its place there.</summary>
    public void Create(GePolySpriteData data, float rectSize, float lerpMin, float lerpMax)
    {
        m_data = data;
        SetRectSize(rectSize);
        Pos = Point3f.Zero;
        m_drawPos = Vector2.Zero;
        m_gridScale = 1f;
        m_isFadeDue = true;
        ResetLook();

        Vector2[] homes = data.Homes;
        if (m_runtimes.Length < homes.Length) m_runtimes = new GePolySpritePixelRuntime[homes.Length];
        for (int i = 0; i < homes.Length; i++)
        {
            m_runtimes[i] = new GePolySpritePixelRuntime
            {
                m_pos = homes[i],
                m_draw_pos = homes[i],
                m_lerp = VclRandom.RandfBound(lerpMin, lerpMax),
                m_alpha_rate = 1f,
            };
        }
    }

    /// <summary>Forgets the layout and the dot image, so that the next user of this sprite inherits neither.</summary>
    public void TearDown()
    {
        m_data = null;
        m_texture = null;
        SetDrawEntity(null);
    }

    public override void ObjectPoolItemOnDestroy()
    {
        TearDown();
        m_runtimes = [];
    }

    /// <summary>The dots; only the first <see cref="GetPixelCnt"/> are in use.</summary>
    public GePolySpritePixelRuntime[] GetRuntimeData() => m_runtimes;

    public int GetPixelCnt() => m_data?.Homes.Length ?? 0;

    public void SetRectSize(float size)
    {
        m_rectSize = new Vector2(size);
        float fadeDistance = size * kFadeDistance;
        m_fadeDistance2Inv = 1f / (fadeDistance * fadeDistance);
    }

    /// <summary>Puts every dot at home about a new position. Dots that are gone stay gone.</summary>
    public void ResetWithPos(float x, float y, float z) => ResetWithPos(new Point3f(x, y, z));

    public void ResetWithPos(Point3f pos)
    {
        Pos = pos;
        for (int i = 0; i < GetPixelCnt(); i++)
        {
            ref GePolySpritePixelRuntime dot = ref m_runtimes[i];
            dot.m_pos = m_data!.Homes[i] * m_gridScale;
            dot.m_vel = Vector2.Zero;
            dot.m_draw_pos = dot.m_pos + pos;
        }
    }

    /// <summary>Spreads the grid; the dots then wander to their new places.</summary>
    public void ScaleGrid(float scale)
    {
        m_gridScale = scale;
        for (int i = 0; i < GetPixelCnt(); i++) m_runtimes[i].m_pos = m_data!.Homes[i] * scale;
    }

    public void Update(float elapsed, bool isUpdateDot)
    {
        m_drawPos = Pos;
        if (!isUpdateDot)
        {
            m_isFadeDue = true;
            return;
        }
        MoveDots(elapsed);
        if (m_isFadeDue) FadeDots();
        m_isFadeDue = !m_isFadeDue; // every second update is often enough for the eye
    }

    private void MoveDots(float elapsed)
    {
        Span<GePolySpritePixelRuntime> dots = m_runtimes.AsSpan(0, GetPixelCnt());
        Vector2 center = m_drawPos;
        for (int i = 0; i < dots.Length; i++)
        {
            ref GePolySpritePixelRuntime dot = ref dots[i];
            if (dot.m_alpha_rate <= 0f) continue;
            dot.m_pos += dot.m_vel * elapsed;
            dot.m_draw_pos += (center + dot.m_pos - dot.m_draw_pos) * dot.m_lerp;
        }
    }

    private void FadeDots()
    {
        Span<GePolySpritePixelRuntime> dots = m_runtimes.AsSpan(0, GetPixelCnt());
        for (int i = 0; i < dots.Length; i++)
        {
            ref GePolySpritePixelRuntime dot = ref dots[i];
            if (dot.m_alpha_rate <= 0f) continue;
            Vector2 home = m_data!.Homes[i] * m_gridScale + m_drawPos;
            float rest = 1f - MathF.Min(Vec2f.CalcDist2(dot.m_draw_pos, home) * m_fadeDistance2Inv, 1f);
            dot.m_alpha_rate = rest * rest;
        }
    }
}
