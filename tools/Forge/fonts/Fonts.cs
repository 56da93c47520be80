using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>Makes the game's font textures: three grids of ASCII letters or figures, and the font for texts of both languages.</summary>
internal static class Fonts
{
    private const string kFigures = "0123456789.%";

    private static readonly string s_ascii = new([.. Enumerable.Range(' ', '~' - ' ' + 1).Select(i => (char)i)]);

    public static void Run(string assets)
    {
        string folder = Directory.CreateDirectory(Path.Combine(assets, "Font")).FullName;
        foreach (string license in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "fonts"), "OFL-*.txt"))
            File.Copy(license, Path.Combine(folder, Path.GetFileName(license)), true);

        new GridFont("sys_font", 60, 90, 92, 0.94f).Add(s_ascii, s_ascii, Plain).Save(folder);
        new GridFont("sys_font1", 52, 66, 67, 1).Add(s_ascii, s_ascii, Plain).Save(folder);
        new GridFont("sys_font_number", 70, 84, 87, 1.08f)
            .Add(kFigures + "'\" ", kFigures + "'\" ", Plain)
            .Add("abcdefghijkl", kFigures, Sliced)
            .Add("ABCDEFGHIJKL", kFigures, Hollow)
            .Save(folder);
        TextFont.Save(folder, assets);
    }

    private static void Plain(SKCanvas c, SKPath letter) => c.Fill(letter, Ink.White);

    /// <summary>The figures while a bomb burns: heavy, cut by fine level gaps.</summary>
    private static void Sliced(SKCanvas c, SKPath letter)
    {
        c.SaveLayer();
        c.Fill(letter, Ink.White);
        c.Stroke(letter, 5, Ink.White);
        for (float y = -40; y < 42; y += 8) c.Box(-40, y, 80, 1.8f, Ink.Black, SKBlendMode.DstOut);
        c.Restore();
    }

    /// <summary>The figures under SPARK: tubes of light.</summary>
    private static void Hollow(SKCanvas c, SKPath letter)
    {
        c.SaveLayer();
        c.Stroke(letter, 8, Ink.White);
        using (var cut = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true }) c.DrawPath(letter, cut);
        c.Stroke(letter, 2, Ink.White.Fade(0.35f));
        c.Restore();
    }
}
