namespace Quorvane.Framework;

public static partial class GeGraphicsUtil
{
    /// <summary>
    /// A band between two radii. Colour and picture run from the start to the end angle, the picture's upper edge
    /// along the outer rim. <paramref name="imageUv1"/> and <paramref name="imageUv2"/> are the picture's place in its texture.
    /// Lets the bands that follow join this one.
    /// </summary>
    public static bool DrawArcTextureAfterForceAppendAs(
        int segments, Point3f pos, float innerRadius, float outerRadius, Color4f startColor, Color4f endColor,
        int startAngle, int endAngle, Vector2 imageUv1, Vector2 imageUv2)
    {
        if (outerRadius <= 0f || startAngle == endAngle || segments <= 0) return false;
        if (s_bandIndices.Length < segments * 6) s_bandIndices = MakeBandIndices(segments);
        int vertexCount = (segments + 1) * 2;
        VcgVertexStream stream = VcgDraw.Recording.Tex1;
        stream.Reserve(vertexCount);
        for (int i = 0, to = stream.Count; i <= segments; i++, to += 2)
        {
            float rate = (float)i / segments;
            int angle = (int)VclMath.Lerpf(startAngle, endAngle, rate);
            float u = VclMath.Lerpf(imageUv1.X, imageUv2.X, rate);
            stream.Pos[to] = CalcCirclePoint(pos, outerRadius, angle);
            stream.Pos[to + 1] = CalcCirclePoint(pos, innerRadius, angle);
            stream.UV[to] = new Vector2(u, 1f - imageUv1.Y);
            stream.UV[to + 1] = new Vector2(u, 1f - imageUv2.Y);
            stream.Color[to] = stream.Color[to + 1] = Color4f.Lerp(startColor, endColor, rate).ToU32();
        }
        VcgDraw.Draw2dTexture(vertexCount, s_bandIndices, segments * 6);
        VcgDraw.ForceAppend = true;
        return true;
    }

    /// <summary>
    /// A quad along which one picture of a texture repeats without end. <paramref name="uv1"/> and <paramref name="uv2"/>
    /// are 0 to 1 within the picture and v may run on beyond it: the quad is cut wherever the picture begins anew,
    /// since its neighbours in the texture must not show.
    /// </summary>
    public static void DrawTextureAltUVScrollAs(
        Vector2[] vec, float z, uint color, Vector2 uv1, Vector2 uv2, Vector2 imageUv1, Vector2 imageUv2)
    {
        (Vector2 upperLeft, Vector2 upperRight, Vector2 lowerRight, Vector2 lowerLeft) = (vec[0], vec[1], vec[2], vec[3]);
        if (uv2.Y < uv1.Y)
        {
            (upperLeft, upperRight, lowerRight, lowerLeft) = (lowerLeft, lowerRight, upperRight, upperLeft);
            (uv1.Y, uv2.Y) = (uv2.Y, uv1.Y);
        }
        float start = uv1.Y - MathF.Floor(uv1.Y);
        float length = uv2.Y - uv1.Y;
        float end = start + length;
        float left = VclMath.Lerpf(imageUv1.X, imageUv2.X, uv1.X);
        float right = VclMath.Lerpf(imageUv1.X, imageUv2.X, uv2.X);
        Vector2[] piece = VclVec2fWork.Array4_2;
        for (float from = start; from < end;)
        {
            float whole = MathF.Floor(from);
            float to = MathF.Min(whole + 1f, end);
            float startRate = (from - start) / length;
            float endRate = (to - start) / length;
            piece[0] = Vec2f.Lerp(upperLeft, lowerLeft, startRate);
            piece[1] = Vec2f.Lerp(upperRight, lowerRight, startRate);
            piece[2] = Vec2f.Lerp(upperRight, lowerRight, endRate);
            piece[3] = Vec2f.Lerp(upperLeft, lowerLeft, endRate);
            VcgDrawUtil.DrawRectVertex2dRectTex1(piece, z, color,
                new Vector2(left, VclMath.Lerpf(imageUv1.Y, imageUv2.Y, from - whole)),
                new Vector2(right, VclMath.Lerpf(imageUv1.Y, imageUv2.Y, to - whole)));
            from = to;
        }
    }

    private static int[] MakeBandIndices(int segments)
    {
        var indices = new int[VclMath.NextPowerOfTwo(segments) * 6];
        for (int i = 0; i < indices.Length; i += 6)
        {
            int outer = i / 3;
            (indices[i], indices[i + 1], indices[i + 2]) = (outer, outer + 2, outer + 3);
            (indices[i + 3], indices[i + 4], indices[i + 5]) = (outer + 3, outer + 1, outer);
        }
        return indices;
    }
}
