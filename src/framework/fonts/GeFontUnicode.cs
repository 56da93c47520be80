namespace Quorvane.Framework;

/// <summary>
/// Draws texts of any language with a soft shadow. Texts are queued with the size and colours of the moment and drawn
/// together. A position is the vertical middle of the line. Parts of a text can have a colour of their own:
/// "&lt;color=0xFFFFFF40&gt;3&lt;/color&gt;", alpha first, leading zeros left out.
/// </summary>
public sealed partial class GeFontUnicode
{
    private const int kTypicalLength = 16;

    private readonly GeFontData m_data;
    private readonly uint m_texture;
    private readonly uint m_shadowTexture;
    private readonly VclBuffer<Letter> m_letters;
    private readonly VclBuffer<Text> m_texts;
    private float m_spacing;

    /// <summary>The shadow texture holds the same letters, blurred, at the same places. The capacity counts texts.</summary>
    public GeFontUnicode(GeFontData data, uint texture, uint shadowTexture, int capacity)
    {
        m_data = data;
        m_texture = texture;
        m_shadowTexture = shadowTexture;
        m_letters = new VclBuffer<Letter>(capacity * kTypicalLength);
        m_texts = new VclBuffer<Text>(capacity);
        Height = data.LineHeight;
    }

    public float Height;

    /// <summary>From native width to the width drawn.</summary>
    public float ScaleX = 1f;

    /// <summary>Enlarges both ways, spacing included.</summary>
    public float FontScale = 1f;

    public bool IsDrawShadow = true;

    public bool EnableColorTag;

    /// <summary>Turns the line about its position.</summary>
    public int Angle;

    public GeFontOrientation Orientation;

    public float Z;

    /// <summary>Packed, red in the lowest byte.</summary>
    public uint ColorU32 = uint.MaxValue;

    public uint ColorShadowU32 = Color4f.Black.ToU32();

    public Color4f Color
    {
        get => Color4f.FromU32(ColorU32);
        set => ColorU32 = value.ToU32();
    }

    public Color4f ColorShadow
    {
        get => Color4f.FromU32(ColorShadowU32);
        set => ColorShadowU32 = value.ToU32();
    }

    /// <summary>The height at which a texel is a unit.</summary>
    public float OriginalHeight => m_data.LineHeight;

    /// <summary>Letters keep their proportions; the spacing follows each of them.</summary>
    public void SetHeight(float height, float spacing)
    {
        Height = height;
        ScaleX = height / OriginalHeight;
        m_spacing = spacing;
    }

    /// <summary>The width that a text without tags would take now.</summary>
    public float CalcWidth(ReadOnlySpan<char> text)
    {
        float width = 0f;
        foreach (char letter in text) width += m_data.GetGlyph(m_data.FindGlyph(letter)).Advance;
        return (width * ScaleX + Math.Max(text.Length - 1, 0) * m_spacing) * FontScale;
    }

    /// <summary>The line begins at the position.</summary>
    public void Cat(Vector2 pos, ReadOnlySpan<char> text) => Queue(pos, text, GeFontAlignment.kLeft);

    public void Cat(Vector2 pos, RawString text) => Queue(pos, text, GeFontAlignment.kLeft);

    public void CatCenter(Vector2 pos, ReadOnlySpan<char> text, int length = -1, int start = 0) =>
        Queue(pos, Cut(text, length, start), GeFontAlignment.kCenter);

    /// <summary>The line ends at the position.</summary>
    public void CatRight(Vector2 pos, ReadOnlySpan<char> text, int length = -1, int start = 0) =>
        Queue(pos, Cut(text, length, start), GeFontAlignment.kRight);

    /// <summary>The position is that of the first line.</summary>
    public void CatMultiLines(Vector2 pos, ReadOnlySpan<char> text, float lineSpacing) =>
        QueueLines(pos, text, lineSpacing, GeFontAlignment.kLeft);

    public void CatCenterMultiLines(Vector2 pos, ReadOnlySpan<char> text, float lineSpacing) =>
        QueueLines(pos, text, lineSpacing, GeFontAlignment.kCenter);

    public void Clear()
    {
        m_letters.Clear();
        m_texts.Clear();
    }

    public void DrawAndClear()
    {
        if (m_texts.Count == 0) return;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.ForceAppend = false;
        VcgDraw.Texture = m_shadowTexture;
        for (int i = 0; i < m_texts.Count; i++)
            if (m_texts.Array[i].IsDrawShadow) Draw(in m_texts.Array[i], isShadow: true);
        VcgDraw.Texture = m_texture;
        for (int i = 0; i < m_texts.Count; i++) Draw(in m_texts.Array[i], isShadow: false);
        Clear();
    }

    private static ReadOnlySpan<char> Cut(ReadOnlySpan<char> text, int length, int start) =>
        length < 0 ? text[start..] : text.Slice(start, length);

    private void QueueLines(Vector2 pos, ReadOnlySpan<char> text, float lineSpacing, GeFontAlignment alignment)
    {
        var style = new Letter();
        foreach (Range line in text.Split('\n'))
        {
            int start = m_letters.Count;
            AddLetters(text[line], EnableColorTag, ref style, m_data, m_letters);
            QueueSince(start, pos, alignment, text[line]);
            pos.Y += lineSpacing;
        }
    }

    private void Queue(Vector2 pos, ReadOnlySpan<char> text, GeFontAlignment alignment)
    {
        int start = m_letters.Count;
        var style = new Letter();
        AddLetters(text, EnableColorTag, ref style, m_data, m_letters);
        QueueSince(start, pos, alignment, text);
    }

    private void Queue(Vector2 pos, RawString text, GeFontAlignment alignment)
    {
        int start = m_letters.Count;
        foreach (Letter letter in text.Letters) m_letters.Add(letter);
        QueueSince(start, pos, alignment, text.Text);
    }

    private void QueueSince(int start, Vector2 pos, GeFontAlignment alignment, ReadOnlySpan<char> source)
    {
        if (m_letters.Count == start) return;
        m_texts.Add(new Text
        {
            Pos = pos, Z = Z, Angle = Angle + Orientation.ToAngle(),
            Scale = new Vector2(ScaleX, Height / OriginalHeight) * FontScale, Spacing = m_spacing * FontScale,
            Color = ColorU32, ShadowColor = ColorShadowU32, IsDrawShadow = IsDrawShadow,
            Alignment = alignment, Start = start, Length = m_letters.Count - start,
        });
        if (GeTextWatch.Seen != null) Report(in m_texts.Array[m_texts.Count - 1], source);
    }

    private void Report(ref readonly Text text, ReadOnlySpan<char> source)
    {
        float width = CalcWidth(m_letters.Array.AsSpan(text.Start, text.Length), in text);
        GeTextWatch.Report(source, text.Pos, new Vector2(width, OriginalHeight * text.Scale.Y), text.Alignment, text.Color);
    }

    private void Draw(ref readonly Text text, bool isShadow)
    {
        ReadOnlySpan<Letter> letters = m_letters.Array.AsSpan(text.Start, text.Length);
        Vector2 along = VclMath.CosSin(text.Angle);
        var down = new Vector2(-along.Y, along.X);
        Vector2[] corners = VclVec2fWork.Array4;
        float x = text.Alignment == GeFontAlignment.kLeft ? 0f : -CalcWidth(letters, in text);
        if (text.Alignment == GeFontAlignment.kCenter) x *= 0.5f;
        float top = -0.5f * OriginalHeight * text.Scale.Y;
        foreach (Letter letter in letters)
        {
            ref readonly GeFontData.Glyph glyph = ref m_data.GetGlyph(letter.Glyph);
            if (glyph.Size.X > 0f)
            {
                Vector2 size = glyph.Size * text.Scale;
                Vector2 center = glyph.Offset * text.Scale + size * 0.5f;
                Vector2 pos = text.Pos + along * (x + center.X) + down * (top + center.Y);
                VcgVertexUtil.CalcRectVerticesA(pos, size, text.Angle, corners);
                uint color = letter.GetColor(text.Color);
                if (isShadow) color = MulAlpha(text.ShadowColor, color);
                VcgDrawUtil.DrawRectVertex2dRectTex1(corners, text.Z, color, glyph.Uv1, glyph.Uv2);
            }
            x += glyph.Advance * text.Scale.X + text.Spacing;
        }
    }

    private float CalcWidth(ReadOnlySpan<Letter> letters, ref readonly Text text)
    {
        float width = 0f;
        foreach (Letter letter in letters) width += m_data.GetGlyph(letter.Glyph).Advance;
        return width * text.Scale.X + (letters.Length - 1) * text.Spacing;
    }

    private static uint MulAlpha(uint color, uint other) =>
        Core.ColorU32.SetAlpha(color, (byte)(Core.ColorU32.AlphaU8(color) * Core.ColorU32.AlphaU8(other) / 255));

    /// <summary>A letter of a queued text; its own colour counts only when it has one.</summary>
    internal struct Letter
    {
        public ushort Glyph;
        public bool IsTinted;
        public uint Tint;

        /// <summary>The text's alpha holds for its coloured parts too, so that texts fade as a whole.</summary>
        public readonly uint GetColor(uint textColor) => IsTinted ? MulAlpha(Tint, textColor) : textColor;
    }

    private struct Text
    {
        public Vector2 Pos;
        public Vector2 Scale;
        public float Spacing;
        public float Z;
        public int Angle;
        public uint Color;
        public uint ShadowColor;
        public bool IsDrawShadow;
        public GeFontAlignment Alignment;
        public int Start;
        public int Length;
    }
}
