/*
 * Save writes the letters BMF and the version, then four blocks in a fixed order: general info,
 * line and page measures, the page's file name, and the letters. It hands the body of each block
 * to Block, which puts the type and the length before it. Callers pass glyphs that already have
 * their places on a page.
 */
using System.Text;

namespace Quorvane.Forge;

/// <summary>Writes the binary font description that the game reads (BMFont, version 3).</summary>
internal static class BitmapFontFile
{
    private const byte kVersion = 3, kInfo = 1, kCommon = 2, kPages = 3, kLetters = 4, kAllChannels = 15;

    public static void Save(string path, string face, int lineHeight, int baseline, int pageWidth, int pageHeight, IEnumerable<Glyph> glyphs)
    {
        using var file = new BinaryWriter(File.Create(path));
        file.Write("BMF"u8);
        file.Write(kVersion);
        Block(file, kInfo, w =>
        {
            w.Write((short)lineHeight);
            w.Write((byte)2); // Unicode
            w.Write((byte)0);
            w.Write((ushort)100);
            w.Write((byte)1);
            w.Write(new byte[7]);
            w.Write(Encoding.UTF8.GetBytes(face + "\0"));
        });
        Block(file, kCommon, w =>
        {
            foreach (int value in new[] { lineHeight, baseline, pageWidth, pageHeight, 1 }) w.Write((ushort)value);
            w.Write(new byte[5]);
        });
        // The name is taken from the path: "unicode.fnt" points to "unicode.png", so the page must
        // be saved under that name.
        Block(file, kPages, w => w.Write(Encoding.UTF8.GetBytes(Path.GetFileNameWithoutExtension(path) + ".png\0")));
        Block(file, kLetters, w =>
        {
            // A letter takes 20 bytes (4 + 8 + 6 + 2). No count is written; it follows from the
            // block's length.
            foreach (var g in glyphs.OrderBy(g => g.Letter))
            {
                w.Write((uint)g.Letter);
                foreach (int value in new[] { g.X, g.Y, g.Width, g.Height }) w.Write((ushort)value);
                foreach (int value in new[] { g.OffsetX, g.OffsetY, g.Advance }) w.Write((short)value);
                w.Write((byte)0);
                w.Write(kAllChannels);
            }
        });
    }

    /// <summary>
    /// The body goes to memory first, because its length must be written before it.
    /// </summary>
    private static void Block(BinaryWriter file, byte type, Action<BinaryWriter> write)
    {
        using var content = new MemoryStream();
        write(new BinaryWriter(content));
        file.Write(type);
        file.Write((int)content.Length);
        file.Write(content.ToArray());
    }
}
