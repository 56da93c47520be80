using System.Globalization;

namespace Quorvane.Framework;

public sealed partial class GeFontUnicode
{
    private const string kTagStart = "<color=0x";
    private const string kTagEnd = "</color>";
    private const int kMostTagDigits = 8;

    /// <summary>Prepares a text once for drawing it often, at any size and in any font of the same letters.</summary>
    public RawString GetRawStringData(string? text)
    {
        var letters = new VclBuffer<Letter>(text?.Length ?? 0);
        var style = new Letter();
        AddLetters(text, isTagged: true, ref style, m_data, letters);
        float width = 0f;
        for (int i = 0; i < letters.Count; i++) width += m_data.GetGlyph(letters[i].Glyph).Advance;
        return new RawString(text ?? "", letters.Array.AsSpan(0, letters.Count).ToArray(), width);
    }

    /// <summary>Appends a text's letters. The style carries an open colour from one line to the next.</summary>
    private static void AddLetters(
        ReadOnlySpan<char> text, bool isTagged, ref Letter style, GeFontData data, VclBuffer<Letter> letters)
    {
        for (int i = 0; i < text.Length; i++)
        {
            if (isTagged && text[i] == '<' && ReadTag(text[i..], ref style) is var length and > 0)
            {
                i += length - 1;
                continue;
            }
            style.Glyph = data.FindGlyph(text[i]);
            letters.Add(style);
        }
    }

    /// <summary>The length of the tag at the start of a text; 0 when it is none and shows as it stands.</summary>
    private static int ReadTag(ReadOnlySpan<char> text, ref Letter style)
    {
        if (style.IsTinted)
        {
            if (!text.StartsWith(kTagEnd)) return 0;
            style.IsTinted = false;
            return kTagEnd.Length;
        }
        if (!text.StartsWith(kTagStart)) return 0;
        ReadOnlySpan<char> digits = text[kTagStart.Length..];
        int count = digits.IndexOf('>');
        if (count is < 1 or > kMostTagDigits) return 0;
        if (!uint.TryParse(digits[..count], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint argb)) return 0;
        style.IsTinted = true;
        style.Tint = (argb & 0xFF00FF00) | ((argb & 0xFF) << 16) | ((argb >> 16) & 0xFF);
        return kTagStart.Length + count + 1;
    }

    /// <summary>A prepared text.</summary>
    public sealed class RawString
    {
        internal RawString(string text, Letter[] letters, float width) => (Text, Letters, Width) = (text, letters, width);

        internal string Text { get; }

        internal Letter[] Letters { get; }

        public int Length => Letters.Length;

        /// <summary>At the font's native height, without spacing.</summary>
        public float Width { get; }
    }
}
