/*
 * Builds up to 128 textured wedges around a centre and draws them. Setting the texture writes the
 * texture coordinates once, and each update then rewrites only positions and colours in the same
 * arrays, so both calls have to come before a useful draw. An update splits the wedges into two
 * interleaved rings, shapes each one at random and, if no outer radius is given, measures how far
 * it must reach to leave the view. Drawing repeats the last shapes unchanged until the next
 * update.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Ui;

/// <summary>The shapes of focus lines: wedges with their tip toward a centre, scattered by chance.</summary>
internal sealed class SysFocusLines
{
    private const int kMaxNum = 128;
    private const int kCorners = 5;
    private const float kBeyondEdge = 10f;
    private const float kGapRate = 0.1f;
    private const int kInnerAlphaLoss = 48;
    private const int kOuterAlphaLoss = 16;

    /// <summary>
    /// Two triangles that share corner 4, the middle of the outer end: 0-1-4 and 4-2-3. Corners 0
    /// and 3 both lie at the tip, because it needs the texture coordinates of both long edges.
    /// </summary>
    private static readonly int[] kIndices = [0, 1, 4, 4, 2, 3];

    private readonly VcgVertex2dTex1[][] m_lines = new VcgVertex2dTex1[kMaxNum][];
    private uint m_texture;
    private int m_num;
    private VcgBlendMode m_blend;

    // Of the present update
    private Vector2 m_center;
    private Vector2 m_view;
    private Vector2 m_aspect;
    private float m_radius_in;
    private float m_radius_out;
    private int m_range;

    public SysFocusLines()
    {
        for (int i = 0; i < kMaxNum; i++) m_lines[i] = new VcgVertex2dTex1[kCorners];
    }

    /// <summary>The first corner of the texture lies at the outer end, the second at the tip.</summary>
    public void SetTexture(StgDrawEntity entity)
    {
        m_texture = entity.m_texture_index;
        Vector2 outer = entity.m_uv1;
        Vector2 tip = entity.m_uv2;
        foreach (VcgVertex2dTex1[] line in m_lines)
        {
            SetUv(ref line[0], new Vector2(outer.X, tip.Y));
            SetUv(ref line[1], outer);
            SetUv(ref line[2], new Vector2(tip.X, outer.Y));
            SetUv(ref line[3], tip);
            SetUv(ref line[4], new Vector2((outer.X + tip.X) / 2f, outer.Y));
        }
    }

    /// <summary>Colours are packed. The aspect keeps the tips on a circle on a stretched screen.</summary>
    public void Update(
        int num, Vector2 center, float radiusIn, float radiusOut, int angleStart, int range, uint colorIn, uint colorOut,
        VcgBlendMode blend, Vector2 view, Vector2 aspect)
    {
        (m_center, m_view, m_aspect, m_radius_in, m_radius_out, m_range) =
            (center, view, aspect, radiusIn, radiusOut, range);
        m_blend = blend;
        // Zero or less still gives one wedge, and more than the arrays hold is cut to 128.
        m_num = VclMath.Clamp(num, 1, kMaxNum);
        int half = m_num / 2;
        Scatter(0, half, angleStart, colorIn, colorOut);
        // Starts half a step of the first ring further on, so its lines tend to fall into the
        // gaps. With 9 lines, the first ring has 4 at 90 degrees apart and this one has 5,
        // starting 45 degrees later. With 1 line, half is 0: the first ring is skipped, and Max
        // prevents a division by zero.
        Scatter(half, m_num - half, angleStart + VclMath.kAngle180 / Math.Max(half, 1), colorIn, colorOut);
    }

    public void Draw()
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = m_blend;
        VcgDraw.Texture = m_texture;
        VcgDraw.ForceAppend = false;
        for (int i = 0; i < m_num; i++)
        {
            VcgDraw.Draw2dTexture(m_lines[i], kCorners, kIndices, kIndices.Length);
            // Set only after the first wedge and cleared after the loop, so the first wedge and
            // whatever is drawn next don't inherit it.
            VcgDraw.ForceAppend = true;
        }
        VcgDraw.ForceAppend = false;
    }

    private void Scatter(int first, int count, int angle, uint colorIn, uint colorOut)
    {
        if (count < 1) return;
        int step = VclMath.kAngle360 / count;
        int jitter = (int)(step * 0.2f);
        for (int i = first; i < first + count; i++)
        {
            // About one line in ten is pushed on by half a step. The shift stays in angle, so all
            // later lines of the ring move too, and the ring may run past its full turn.
            if (VclRandom.Randf() < kGapRate) angle += step / 2;
            Shape(m_lines[i], angle, colorIn, colorOut);
            angle += step + VclRandom.RandiBound(-jitter, jitter);
        }
    }

    private void Shape(VcgVertex2dTex1[] line, int angle, uint colorIn, uint colorOut)
    {
        // Takes off up to three quarters, so a range of 100 gives half-widths from about 25 to
        // 100.
        int width = m_range - VclRandom.RandiBound(0, (int)(m_range * 0.75f));
        float inner = m_radius_in;
        float outer = m_radius_out;
        // Without an outer radius the wedge ends 10 units beyond the edge, and its tip moves in or
        // out by up to a quarter. With one, both radii are used exactly.
        if (outer <= 0f)
        {
            inner += VclRandom.RandfBound(-m_radius_in * 0.25f, m_radius_in * 0.25f);
            outer = CalcEdgeDistance(angle - width, angle + width) + kBeyondEdge;
        }
        uint innerColor = LoseAlpha(colorIn, kInnerAlphaLoss);
        uint outerColor = LoseAlpha(colorOut, kOuterAlphaLoss);
        // Only the tip is scaled by the aspect; the outer corners use the plain distance.
        Vector2 tip = m_center + VclMath.CosSin(angle) * inner * m_aspect;
        Place(ref line[0], tip, innerColor);
        Place(ref line[1], m_center + VclMath.CosSin(angle - width) * outer, outerColor);
        Place(ref line[2], m_center + VclMath.CosSin(angle + width) * outer, outerColor);
        Place(ref line[3], tip, innerColor);
        Place(ref line[4], m_center + VclMath.CosSin(angle) * outer, outerColor);
    }

    private static void SetUv(ref VcgVertex2dTex1 vertex, Vector2 uv) => (vertex.u1, vertex.v1) = (uv.X, uv.Y);

    private static void Place(ref VcgVertex2dTex1 vertex, Vector2 pos, uint color)
    {
        vertex.x = pos.X;
        vertex.y = pos.Y;
        vertex.c = color;
    }

    private static uint LoseAlpha(uint color, int most)
    {
        // Held at 0 since the cast to byte would wrap: 30 - 48 = -18 would come out as 238, nearly
        // opaque.
        int alpha = Math.Max(ColorU32.AlphaU8(color) - VclRandom.RandiBound(0, most), 0);
        return ColorU32.SetAlpha(color, (byte)alpha);
    }

    /// <summary>How far a wedge reaches to the edges of the view. Where it covers a corner, that is the farthest.</summary>
    private float CalcEdgeDistance(int left, int right)
    {
        Edge a = FindEdge(VclMath.CosSin(left));
        Edge b = FindEdge(VclMath.CosSin(right));
        if (a.IsSide == b.IsSide) return MathF.Max(a.Distance, b.Distance);
        // One ray hits a side and the other an end, so the corner takes its x from the first and
        // its y from the second. In a view of 640 by 480 with the centre in the middle, rays to
        // the right and the bottom give (640, 480), at distance 400.
        var corner = new Vector2(a.IsSide ? a.Position : b.Position, a.IsSide ? b.Position : a.Position);
        return Vec2f.CalcDist(m_center, corner);
    }

    private Edge FindEdge(Vector2 direction)
    {
        float x = direction.X > 0f ? m_view.X : 0f;
        float y = direction.Y > 0f ? m_view.Y : 0f;
        // A ray parallel to the sides never reaches them; the largest float lets the other axis
        // win and avoids 0 / 0 when the centre lies on the edge.
        float toSide = direction.X == 0f ? float.MaxValue : MathF.Abs((x - m_center.X) / direction.X);
        float toEnd = direction.Y == 0f ? float.MaxValue : MathF.Abs((y - m_center.Y) / direction.Y);
        return toSide < toEnd ? new Edge(true, x, toSide) : new Edge(false, y, toEnd);
    }

    /// <summary>Left and right are sides at an x, top and bottom ends at a y.</summary>
    private readonly record struct Edge(bool IsSide, float Position, float Distance);
}
