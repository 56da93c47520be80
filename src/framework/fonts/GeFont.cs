namespace Quorvane.Framework;

/// <summary>
/// Draws short texts in the letters of a fixed grid. Texts are queued with the size, colour and angle of the moment
/// and drawn together. A position is the vertical middle of the line.
/// </summary>
public sealed class GeFont
{
    private const int kTypicalLength = 16;

    private readonly GeFontData m_data;
    private readonly uint m_texture;
    private readonly float m_spacing;
    private readonly VclBuffer<char> m_letters;
    private readonly VclBuffer<Text> m_texts;

    /// <summary>The capacity counts texts; it is only the first size of the queue.</summary>
    public GeFont(GeFontData data, uint texture, int capacity, float spacing = 1f)
    {
        m_data = data;
        m_texture = texture;
        m_spacing = spacing;
        m_letters = new VclBuffer<char>(capacity * kTypicalLength);
        m_texts = new VclBuffer<Text>(capacity);
        Size = data.CellSize;
    }

    /// <summary>Width and height of a letter's cell.</summary>
    public Vector2 Size;

    /// <summary>Whether letters take their own width or that of their cell.</summary>
    public bool IsProportional;

    /// <summary>Turns the line about its position.</summary>
    public int Angle;

    public GeFontOrientation Orientation;

    public float Z;

    /// <summary>Packed, red in the lowest byte.</summary>
    public uint ColorU32 = uint.MaxValue;

    public Color4f Color
    {
        get => Color4f.FromU32(ColorU32);
        set => ColorU32 = value.ToU32();
    }

    public int StringCount => m_texts.Count;

    /// <summary>The line begins at the position.</summary>
    public void Cat(Vector2 pos, ReadOnlySpan<char> text) => Queue(pos, text, GeFontAlignment.kLeft);

    /// <summary>A single letter stands in the middle of its position, ready to be set on circles and waves.</summary>
    public void Cat(Vector2 pos, char letter) => Queue(pos, new ReadOnlySpan<char>(in letter), GeFontAlignment.kCenter);

    public void CatCenter(Vector2 pos, ReadOnlySpan<char> text) => Queue(pos, text, GeFontAlignment.kCenter);

    /// <summary>The line ends at the position.</summary>
    public void CatRight(Vector2 pos, ReadOnlySpan<char> text) => Queue(pos, text, GeFontAlignment.kRight);

    /// <summary>The room that a text would take now.</summary>
    public Vector2 CalcSize(ReadOnlySpan<char> text) => new(CalcWidth(text, Size.X, IsProportional), Size.Y);

    public void Clear()
    {
        m_letters.Clear();
        m_texts.Clear();
    }

    public void DrawAndClear(VcgBlendMode blend)
    {
        if (m_texts.Count == 0) return;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = blend;
        DrawAsAndClear();
    }

    /// <summary>Draws with the caller's program and blend.</summary>
    public void DrawAsAndClear()
    {
        if (m_texts.Count == 0) return;
        VcgDraw.Texture = m_texture;
        VcgDraw.ForceAppend = false;
        for (int i = 0; i < m_texts.Count; i++) Draw(in m_texts.Array[i]);
        Clear();
    }

    /// <summary>As <see cref="DrawAndClear"/>, but the present spacing and orientation hold for all queued texts.</summary>
    public void FastDrawAndClear(VcgBlendMode blend)
    {
        for (int i = 0; i < m_texts.Count; i++)
        {
            m_texts.Array[i].IsProportional = IsProportional;
            m_texts.Array[i].Orientation = Orientation;
        }
        DrawAndClear(blend);
    }

    private void Queue(Vector2 pos, ReadOnlySpan<char> text, GeFontAlignment alignment)
    {
        if (text.IsEmpty) return;
        m_texts.Add(new Text
        {
            Pos = pos, Size = Size, Z = Z, Color = ColorU32, Angle = Angle, Orientation = Orientation,
            IsProportional = IsProportional, Alignment = alignment, Start = m_letters.Count, Length = text.Length,
        });
        foreach (char letter in text) m_letters.Add(letter);
        if (GeTextWatch.Seen != null) GeTextWatch.Report(text, pos, CalcSize(text), alignment, ColorU32);
    }

    private void Draw(ref readonly Text text)
    {
        ReadOnlySpan<char> letters = m_letters.Array.AsSpan(text.Start, text.Length);
        int angle = text.Angle + text.Orientation.ToAngle();
        Vector2 direction = VclMath.CosSin(angle);
        Vector2[] corners = VclVec2fWork.Array4;
        float x = text.Alignment == GeFontAlignment.kLeft ? 0f : -CalcWidth(letters, text.Size.X, text.IsProportional);
        if (text.Alignment == GeFontAlignment.kCenter) x *= 0.5f;
        foreach (char letter in letters)
        {
            ref readonly GeFontData.Glyph glyph = ref m_data.GetGlyph(m_data.FindGlyph(letter));
            float advance = CalcAdvance(in glyph, text.Size.X, text.IsProportional);
            if (letter != ' ' && glyph.Size.X > 0f)
            {
                VcgVertexUtil.CalcRectVerticesA(text.Pos + direction * (x + advance * 0.5f), text.Size, angle, corners);
                VcgDrawUtil.DrawRectVertex2dRectTex1(corners, text.Z, text.Color, glyph.Uv1, glyph.Uv2);
            }
            x += advance;
        }
    }

    private float CalcWidth(ReadOnlySpan<char> text, float cellWidth, bool isProportional)
    {
        float width = 0f;
        foreach (char letter in text) width += CalcAdvance(in m_data.GetGlyph(m_data.FindGlyph(letter)), cellWidth, isProportional);
        return width;
    }

    private float CalcAdvance(ref readonly GeFontData.Glyph glyph, float cellWidth, bool isProportional) =>
        cellWidth * m_spacing * (isProportional ? glyph.Advance / m_data.CellSize.X : 1f);

    private struct Text
    {
        public Vector2 Pos;
        public Vector2 Size;
        public float Z;
        public uint Color;
        public int Angle;
        public GeFontOrientation Orientation;
        public bool IsProportional;
        public GeFontAlignment Alignment;
        public int Start;
        public int Length;
    }
}
