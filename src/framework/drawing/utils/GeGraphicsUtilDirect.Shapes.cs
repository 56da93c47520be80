/*
 * Builds filled circles, rings, ripples and distortion rings by stepping around a centre, the end
 * of each step serving as the start of the next. All but DrawDonutTexture append loose triangles
 * to the Buffer of a flip array, which DrawAll can read as BackBuffer only after Flip has run.
 * Circles, donuts and ripples go to the layer selected at the time of the call, and Flip puts that
 * selection back to 0. DrawDonutTexture writes indexed vertices into the recorded Tex1 stream
 * instead.
 */
namespace Quorvane.Framework;

public static partial class GeGraphicsUtilDirect
{
    private const float kSimpleDistortion = 0.03f; // in texture widths, for rings of this width and more:
    private const float kSimpleDistortionWidth = 60f;

    private static int[] s_ringIndices = [];

    public static void DrawCircleFill(int segments, Point3f pos, float radius, uint color, int startAngle)
    {
        if (radius <= 0f) return;
        VclBuffer<VcgDirectVertex> list = s_circles[s_circleLayer].Buffer;
        VcgDirectVertex center = MakeCorner(pos, Vec2f.Zero, color);
        VcgDirectVertex from = MakeCorner(pos, CalcDirection(segments, 0, startAngle) * radius, color);
        for (int i = 1; i <= segments; i++)
        {
            VcgDirectVertex to = MakeCorner(pos, CalcDirection(segments, i, startAngle) * radius, color);
            AddTriangle(list, center, from, to);
            from = to;
        }
    }

    /// <summary>
    /// An inner radius of 0 still works: both inner corners fall on the centre, so the second
    /// triangle of each quad has no area and the first fills the wedge.
    /// </summary>
    public static void DrawDonutFill(
        int segments, Point3f pos, float innerRadius, float outerRadius, uint color, int startAngle)
    {
        if (!CutRadii(ref innerRadius, outerRadius)) return;
        VclBuffer<VcgDirectVertex> list = s_donuts[s_donutLayer].Buffer;
        Vector2 from = CalcDirection(segments, 0, startAngle);
        for (int i = 1; i <= segments; i++)
        {
            Vector2 to = CalcDirection(segments, i, startAngle);
            AddQuad(
                list,
                MakeCorner(pos, from * innerRadius, color), MakeCorner(pos, from * outerRadius, color),
                MakeCorner(pos, to * outerRadius, color), MakeCorner(pos, to * innerRadius, color));
            from = to;
        }
    }

    /// <summary>
    /// A patch whose picture runs outward in rings. The picture is the part between two corners of the texture
    /// and would fill <paramref name="targetSize"/>.
    /// </summary>
    public static void DrawRipple(
        int segments, Point3f pos, float radiusX, float radiusY, uint color, int startAngle,
        Vector2 targetSize, Vector2 uv1, Vector2 uv2, float time, float phase, float amp)
    {
        if (radiusX <= 0f || radiusY <= 0f) return;
        VclBuffer<VcgDirectVertex> list = s_ripples[s_rippleLayer].Buffer;
        var radii = new Vector2(radiusX, radiusY);
        // Divides by both sides of targetSize, and the next line by the picture's width in u, so
        // none of these may be 0. A picture 0.5 wide and 0.25 high on a 100 by 100 target gives
        // (0.005, 0.0025) and a roundness of 0.5.
        Vector2 uvPerUnit = (uv2 - uv1) / targetSize;
        float roundness = uvPerUnit.Y / uvPerUnit.X; // keeps the rings round in the texture
        VcgDirectVertex center = MakeRippleCorner(Vec2f.Zero);
        VcgDirectVertex from = MakeRippleCorner(CalcDirection(segments, 0, startAngle));
        for (int i = 1; i <= segments; i++)
        {
            VcgDirectVertex to = MakeRippleCorner(CalcDirection(segments, i, startAngle));
            AddTriangle(list, center, from, to);
            from = to;
        }

        VcgDirectVertex MakeRippleCorner(Vector2 direction)
        {
            Vector2 offset = direction * radii;
            VcgDirectVertex corner = MakeCorner(pos, offset, color);
            // The patch's centre samples the middle of the picture, whatever pos is.
            corner.UV = FlipV((uv1 + uv2) * 0.5f + offset * uvPerUnit);
            // Y is negated because FlipV turns v over, so the direction must turn with it. At the
            // centre it is zero.
            corner.Tex1 = new Vector4(direction.X, -direction.Y, amp, 0f);
            corner.Tex2 = new Vector4(phase, time, roundness, 0f);
            return corner;
        }
    }

    /// <summary>A ring that pushes the picture behind it outward. The texture covers <paramref name="target"/>.</summary>
    public static void DrawCircleDistortion(
        int segments, Point3f pos, float innerRadius, float outerRadius, uint color, int startAngle,
        Rect4f target, float phase, float amp)
    {
        if (!CutRadii(ref innerRadius, outerRadius)) return;
        VclBuffer<VcgDirectVertex> list = s_distortions[0].Buffer;
        var parameters = new Vector4(phase, 0f, target.w / target.h, 0f);
        Vector2 from = CalcDirection(segments, 0, startAngle);
        for (int i = 1; i <= segments; i++)
        {
            Vector2 to = CalcDirection(segments, i, startAngle);
            // Rate 0 marks the inner rim and 1 the outer; it sets the corner's radius and is also
            // passed on in Tex1.
            AddQuad(
                list,
                MakeDistortionCorner(from, 0f), MakeDistortionCorner(from, 1f),
                MakeDistortionCorner(to, 1f), MakeDistortionCorner(to, 0f));
            from = to;
        }

        VcgDirectVertex MakeDistortionCorner(Vector2 direction, float rate)
        {
            VcgDirectVertex corner = MakeCorner(pos, direction * VclMath.Lerpf(innerRadius, outerRadius, rate), color);
            // Taken from the corner's own position, so that the ring samples the picture lying
            // right behind it.
            corner.UV = FlipV(CalcUv(new Vector2(corner.Pos.X, corner.Pos.Y), target));
            corner.Tex1 = new Vector4(direction.X, -direction.Y, amp, rate);
            corner.Tex2 = parameters;
            return corner;
        }
    }

    /// <summary>
    /// The distortion for weaker graphics cards, recorded at once with the caller's state: the picture is only pulled
    /// along a circle in the middle of the ring.
    /// </summary>
    public static void DrawDonutTexture(
        int segments, Point3f pos, float innerRadius, float outerRadius, uint color, int startAngle, Rect4f target)
    {
        if (!CutRadii(ref innerRadius, outerRadius)) return;
        float width = outerRadius - innerRadius;
        // Narrow rings pull less: a width of 30 gives 0.03 * 30 / 60 = 0.015, a width of 60 or
        // more the full 0.03.
        float pull = kSimpleDistortion * MathF.Min(width, kSimpleDistortionWidth) / kSimpleDistortionWidth;
        // Makes the pull equally long both ways. On an 800 by 400 target, 0.03 in u is 24 units,
        // and so is 0.06 in v.
        Vector2 pullUv = new Vector2(1f, target.w / target.h) * pull;
        // The first angle is stored again at the end, so the last segment needs no indices that
        // wrap around.
        int vertexCount = (segments + 1) * 3;
        VcgVertexStream stream = VcgDraw.Recording.Tex1;
        stream.Reserve(vertexCount);
        for (int i = 0, to = stream.Count; i <= segments; i++)
        {
            Vector2 direction = CalcDirection(segments, i, startAngle);
            for (int ring = 0; ring < 3; ring++, to++)
            {
                Vector2 at = pos + direction * (innerRadius + width * 0.5f * ring);
                // Only the middle circle is shifted, so both rims still match the picture around
                // them. Sampling nearer the centre makes the picture seem pushed outward.
                Vector2 uv = CalcUv(at, target) - (ring == 1 ? direction * pullUv : Vec2f.Zero);
                stream.Pos[to] = new Vector3(at, pos.z);
                stream.UV[to] = FlipV(uv);
                stream.Color[to] = color;
            }
        }
        // Grows only. The indices of a segment do not depend on how many follow, so a longer array
        // also serves smaller rings.
        if (s_ringIndices.Length < segments * 12) s_ringIndices = MakeRingIndices(segments);
        VcgDraw.Draw2dTexture(vertexCount, s_ringIndices, segments * 12);
    }

    /// <summary>False when the ring has no area.</summary>
    private static bool CutRadii(ref float innerRadius, float outerRadius)
    {
        // An inner radius of 50 with an outer one of 40 becomes 40, a ring without width. The Max
        // keeps the upper limit from falling below 0.
        innerRadius = VclMath.Clamp(innerRadius, 0f, MathF.Max(outerRadius, 0f));
        return outerRadius > 0f;
    }

    /// <summary>
    /// Index equal to segments lies a full turn past the start, which closes the shape.
    /// </summary>
    private static Vector2 CalcDirection(int segments, int index, int startAngle) =>
        VclMath.CosSin(GeGraphicsUtil.CalcCircleAngle(segments, index, startAngle));

    private static VcgDirectVertex MakeCorner(Point3f pos, Vector2 offset, uint color) =>
        new() { Pos = new Vector3(pos.x + offset.X, pos.y + offset.Y, pos.z), Color = color };

    private static Vector2 CalcUv(Vector2 at, Rect4f target) =>
        new((at.X - target.x) / target.w, (at.Y - target.y) / target.h);

    private static Vector2 FlipV(Vector2 uv) => new(uv.X, 1f - uv.Y);

    private static void AddTriangle(VclBuffer<VcgDirectVertex> list, VcgDirectVertex a, VcgDirectVertex b, VcgDirectVertex c)
    {
        list.Add(a);
        list.Add(b);
        list.Add(c);
    }

    /// <summary>
    /// Corners must come in order around the quad, since the two triangles share the diagonal from
    /// a to c.
    /// </summary>
    private static void AddQuad(
        VclBuffer<VcgDirectVertex> list, VcgDirectVertex a, VcgDirectVertex b, VcgDirectVertex c, VcgDirectVertex d)
    {
        AddTriangle(list, a, b, c);
        AddTriangle(list, c, d, a);
    }

    /// <summary>Each angle has three vertices, from the inner to the outer rim.</summary>
    private static int[] MakeRingIndices(int segments)
    {
        // Two quads of six indices for each segment. Segment 0 gives 0, 1, 4, 4, 3, 0 for the
        // inner half and 1, 2, 5, 5, 4, 1 for the outer.
        var indices = new List<int>(segments * 12);
        for (int i = 0; i < segments; i++)
            for (int inner = i * 3; inner < i * 3 + 2; inner++)
                indices.AddRange([inner, inner + 1, inner + 4, inner + 4, inner + 3, inner]);
        return [.. indices];
    }
}
