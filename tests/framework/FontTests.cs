/*
 * Tests the queued text of GeFont and GeFontUnicode with a tiny font that MakeFont builds in
 * memory. Cat and its relatives only queue; the draw call writes textured rects, which Recorded
 * reads back as centres, widths and colours. The recording buffers are static, so the class shares
 * a collection with the other users of them, and a test clears them before it draws.
 */
using System.Text;
using Quorvane.Framework;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Framework;

[Collection(SharedState.kName)]
public class FontTests
{
    private const string kLetters = "iAあ";

    /// <summary>Cells of 10 x 20; "i" takes 4 of them, the others all 10.</summary>
    private static readonly GeFontData s_data = GeFontData.Read(MakeFont())!;

    [Fact]
    public void TextsStandWhereTheirAlignmentSays()
    {
        var font = new GeFont(s_data, 1, 4);
        font.Cat(new Vector2(100, 0), "AA");
        font.CatCenter(new Vector2(100, 0), "AA");
        font.CatRight(new Vector2(100, 0), "AA");
        font.Cat(new Vector2(100, 0), 'A');
        font.IsProportional = true;
        font.Cat(new Vector2(100, 0), "iA");
        Assert.Equal(14f, font.CalcSize("iA").X, 0.001f);
        // Fixed cells are 10 wide, so "AA" covers 20 and is shifted by 0, 10 or 20. A single char
        // is centred on its position. In the proportional "iA" the i takes 100 to 104 with its
        // middle at 102, and A follows with 109. The earlier texts keep their fixed spacing
        // although the flag has changed since.
        AssertCenters(() => font.DrawAndClear(VcgBlendMode.kNormal), 105, 115, 95, 105, 85, 95, 100, 102, 109);
    }

    [Fact]
    public void AQueuedTextKeepsTheLookOfItsMoment()
    {
        var font = new GeFont(s_data, 1, 4) { Size = new Vector2(8, 8), ColorU32 = 1 };
        font.Cat(Vector2.Zero, "A");
        font.Size = new Vector2(16, 16);
        font.ColorU32 = 2;
        font.Cat(Vector2.Zero, "A");
        Recorded.Clear();
        font.DrawAndClear(VcgBlendMode.kNormal);
        Assert.Equal([1u, 2u], Recorded.RectColors());
        Assert.Equal([8f, 16f], Recorded.RectWidths());
    }

    [Fact]
    public void FastDrawingTakesThePresentSpacingForAll()
    {
        var font = new GeFont(s_data, 1, 4);
        font.Cat(Vector2.Zero, "iA");
        font.IsProportional = true;
        // The text was queued with fixed cells, which would give 5 and 15. The fast way reads the
        // flag only while drawing, so the centres are 2 and 4 + 5 = 9.
        AssertCenters(() => font.FastDrawAndClear(VcgBlendMode.kNormal), 2, 9);
    }

    /// <summary>
    /// A tag keeps its top byte as alpha, and the other three bytes are recorded in reverse order:
    /// 0x80FFFF00 becomes 0x8000FFFF. The zeros in the last case stand for the ten characters of
    /// the broken tag and are filtered out before comparing.
    /// </summary>
    [Theory]
    [InlineData("A<color=0xFF0000FF>i</color>A", new[] { 0xFFFFFFFF, 0xFFFF0000, 0xFFFFFFFF })]
    [InlineData("<color=0x80FFFF00>i\nA</color>i", new[] { 0x8000FFFF, 0x8000FFFF, 0xFFFFFFFF })] // across lines
    [InlineData("<color=0x>A", new[] { 0u, 0u, 0u, 0u, 0u, 0u, 0u, 0u, 0u, 0u, 0xFFFFFFFF })] // no tag: shows as it stands
    public void TagsColourAPartOfAText(string text, uint[] expected)
    {
        GeFontUnicode font = MakeUnicodeFont();
        font.CatMultiLines(Vector2.Zero, text, 20f);
        Recorded.Clear();
        font.DrawAndClear();
        Assert.Equal(expected.Where(c => c != 0), Recorded.RectColors()); // "<color=0x>" has no glyphs here
    }

    [Fact]
    public void AFadingTextTakesItsTagsAndShadowAlong()
    {
        GeFontUnicode font = MakeUnicodeFont();
        font.IsDrawShadow = true;
        font.ColorU32 = 0x80FFFFFF;
        font.Cat(Vector2.Zero, font.GetRawStringData("<color=0xFF0000FF>A</color>"));
        Recorded.Clear();
        font.DrawAndClear();
        // The shadow comes first so that the letter covers it. Both take the alpha 0x80 of the
        // font, even though the tag itself asks for 0xFF.
        Assert.Equal([0x80000000, 0x80FF0000], Recorded.RectColors());
    }

    [Fact]
    public void LettersOfAUnicodeFontKeepTheirProportions()
    {
        GeFontUnicode font = MakeUnicodeFont();
        font.SetHeight(10f, 1f); // half of the native height
        font.CatCenter(new Vector2(100, 50), "Aあ");
        // Letters are 5 wide at half height with a gap of 1 between them, 11 in all. The text
        // starts at 94.5, which puts the middles at 97 and 100.5 + 2.5 = 103.
        AssertCenters(font.DrawAndClear, 97, 103);
    }

    /// <summary>HUD and effects write every frame of a play.</summary>
    [Fact]
    public void WritingAgainAndAgainMakesNoGarbage()
    {
        var font = new GeFont(s_data, 1, 4);
        GeFontUnicode unicode = MakeUnicodeFont();
        GeFontUnicode.RawString prepared = unicode.GetRawStringData("A<color=0xFF0000FF>i</color>");
        var number = new VclString(8);
        long before = 0;
        for (int frame = 0; frame < 200; frame++)
        {
            // The first 100 frames are a warm-up, in which buffers may grow and one-time set-up
            // may allocate. From then on not a single byte may be allocated on this thread, so
            // everything the loop needs is made before it.
            if (frame == 100) before = GC.GetAllocatedBytesForCurrentThread();
            font.CatCenter(Vector2.Zero, number.Set(frame));
            unicode.Cat(Vector2.Zero, prepared);
            unicode.CatMultiLines(Vector2.Zero, "A\nあ", 10f);
            Recorded.Clear();
            font.DrawAndClear(VcgBlendMode.kNormal);
            unicode.DrawAndClear();
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void ADamagedFontIsRefused()
    {
        byte[] font = MakeFont();
        Assert.Null(GeFontData.Read(font.AsSpan(0, font.Length - 1)));
        Assert.Null(GeFontData.Read([]));
        // Byte 3 follows the letters "BMF" and must be 3. The other two cases are a file one byte
        // short and an empty one.
        font[3] = 2;
        Assert.Null(GeFontData.Read(font));
    }

    /// <summary>
    /// The shadow is off because it would add a rect for each letter and upset the expected counts;
    /// a test that wants it turns it on.
    /// </summary>
    private static GeFontUnicode MakeUnicodeFont() => new(s_data, 1, 2, 4) { EnableColorTag = true, IsDrawShadow = false };

    private static void AssertCenters(Action draw, params float[] expected)
    {
        Recorded.Clear();
        draw();
        float[] actual = [.. Recorded.RectCenters().Select(c => c.X)];
        Assert.Equal(expected.Length, actual.Length);
        for (int i = 0; i < expected.Length; i++) Assert.Equal(expected[i], actual[i], 0.001f);
    }

    /// <summary>
    /// Writes a header and two blocks, each led by a type byte and its length. The length must
    /// match what follows: 5 * 2 + 5 = 15 for the first block, and 4 + 8 * 2 = 20 for each letter
    /// in the second.
    /// </summary>
    private static byte[] MakeFont()
    {
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        writer.Write(Encoding.ASCII.GetBytes("BMF"));
        writer.Write((byte)3);
        writer.Write((byte)2);
        writer.Write(15);
        foreach (int value in new[] { 20, 15, 64, 64, 1 }) writer.Write((ushort)value);
        writer.Write(new byte[5]);
        writer.Write((byte)4);
        writer.Write(20 * kLetters.Length);
        for (int i = 0; i < kLetters.Length; i++)
        {
            writer.Write((uint)kLetters[i]);
            foreach (int value in new[] { i * 10, 0, 10, 20, 0, 0, kLetters[i] == 'i' ? 4 : 10, 0 }) writer.Write((ushort)value);
        }
        return file.ToArray();
    }
}
