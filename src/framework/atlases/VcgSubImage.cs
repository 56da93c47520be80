namespace Quorvane.Framework;

/// <summary>
/// One picture of an atlas. It may be stored without its clear margins and still is drawn as if they were there.
/// </summary>
public sealed class VcgSubImage
{
    private static readonly VcgSubImageDrawInfo s_work = new();

    private readonly Rect4f m_textureRect;
    private readonly Vector2 m_margin;
    private readonly VcgSubImageDrawInfo m_whole = new();

    /// <summary>The rectangle is in pixels from the page's upper left; the margin was cut off left of it and above.</summary>
    public VcgSubImage(VcgTexture texture, Rect4f textureRect, Vector2 margin, Vector2 sourceSize, Vector2 ink)
    {
        Texture = texture;
        SourceSize = sourceSize;
        Ink = ink;
        m_textureRect = textureRect;
        m_margin = margin;
        GetDrawInfo(m_whole, Vec2f.Zero, Vec2f.One);
    }

    /// <summary>The page that holds the picture.</summary>
    public VcgTexture Texture { get; }

    /// <summary>In pixels, margins included.</summary>
    public Vector2 SourceSize { get; }

    /// <summary>The share of both sides, around the middle, outside which the picture is clear.</summary>
    public Vector2 Ink { get; }

    /// <summary>The stored part's place in the page, counted from its top: all of the picture when it has no margins.</summary>
    public Vector2 Uv1 => m_whole.UV[0];

    public Vector2 Uv2 => m_whole.UV[2];

    public void Draw(Point3f pos, float scale, int angle, uint color, Vector2? uv1 = null, Vector2? uv2 = null) =>
        Draw(pos, new Vector2(scale, scale), angle, color, uv1, uv2);

    /// <summary>Centred on the position, with normal blending. Two corners choose a part, 0 to 1, that fills the whole size.</summary>
    public void Draw(Point3f pos, Vector2 scale, int angle, uint color, Vector2? uv1 = null, Vector2? uv2 = null) =>
        Draw(Prepare(uv1, uv2), pos, scale, angle, color);

    public void Draw(VcgSubImageDrawInfo info, Point3f pos, Vector2 scale, int angle, uint color)
    {
        if (SourceSize.IsZero()) return;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.ForceAppend = false;
        VcgDraw.Texture = Texture.Index;
        DrawAs(info, pos, scale, angle, color);
    }

    /// <summary>Draws with the caller's state, the texture included.</summary>
    public void DrawAs(Point3f pos, Vector2 scale, int angle, uint color, Vector2? uv1 = null, Vector2? uv2 = null) =>
        DrawAs(Prepare(uv1, uv2), pos, scale, angle, color);

    public void DrawAs(VcgSubImageDrawInfo info, Point3f pos, Vector2 scale, int angle, uint color)
    {
        VclMath.CosSin(angle, out float cos, out float sin);
        VcgVertexStream stream = VcgDraw.Recording.RectTex1;
        stream.Reserve(1);
        int to = stream.Count * 4;
        for (int i = 0; i < 4; i++)
        {
            Vector2 corner = info.Corners[i] * scale;
            Vector2 uv = info.UV[i];
            stream.Pos[to + i] = new Vector3(
                pos.x + corner.X * cos - corner.Y * sin, pos.y + corner.X * sin + corner.Y * cos, pos.z);
            stream.UV[to + i] = new Vector2(uv.X, 1f - uv.Y);
        }
        stream.Color[stream.Count] = color;
        VcgDraw.Draw2dRectTexture(1);
    }

    /// <summary>Prepares the part between two corners, 0 to 1 of the whole picture, to fill the picture's size.</summary>
    public void GetDrawInfo(VcgSubImageDrawInfo info, Vector2 uv1, Vector2 uv2)
    {
        Vector2 storedFrom = m_margin / SourceSize;
        Vector2 storedTo = (m_margin + new Vector2(m_textureRect.w, m_textureRect.h)) / SourceSize;
        Vector2 from = Clamp(uv1, storedFrom, storedTo);
        Vector2 to = Clamp(uv2, storedFrom, storedTo);
        Vector2 cornerFrom = ((from - uv1) / (uv2 - uv1) - Vec2f.Half) * SourceSize;
        Vector2 cornerTo = ((to - uv1) / (uv2 - uv1) - Vec2f.Half) * SourceSize;
        SetCorners(info.Corners, cornerFrom, cornerTo);
        SetCorners(info.UV, ToPage(from), ToPage(to));
    }

    private VcgSubImageDrawInfo Prepare(Vector2? uv1, Vector2? uv2)
    {
        if (uv1 == null && uv2 == null) return m_whole;
        GetDrawInfo(s_work, uv1 ?? Vec2f.Zero, uv2 ?? Vec2f.One);
        return s_work;
    }

    private Vector2 ToPage(Vector2 uv) =>
        (new Vector2(m_textureRect.x, m_textureRect.y) + uv * SourceSize - m_margin) / Texture.Size;

    private static Vector2 Clamp(Vector2 value, Vector2 min, Vector2 max) =>
        new(VclMath.Clamp(value.X, min.X, max.X), VclMath.Clamp(value.Y, min.Y, max.Y));

    private static void SetCorners(Vector2[] corners, Vector2 from, Vector2 to)
    {
        corners[0] = from;
        corners[1] = new Vector2(to.X, from.Y);
        corners[2] = to;
        corners[3] = new Vector2(from.X, to.Y);
    }
}
