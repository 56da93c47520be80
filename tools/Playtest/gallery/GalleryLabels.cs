using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Small text for the pages.</summary>
public sealed class GalleryLabels : IDisposable
{
    private const float kHeight = 11f;
    private const float kTitleHeight = 16f;

    private readonly VcgTexture m_letters = Load("Font/unicode");
    private readonly VcgTexture m_shadows = Load("Font/unicode_shadow");
    private readonly GeFontUnicode m_font;

    public GalleryLabels()
    {
        GeFontData data = GeFontData.Read(VclFile.ReadPackagedFile("Font/unicode.fnt"))
            ?? throw new InvalidDataException("The font is damaged.");
        m_font = new GeFontUnicode(data, m_letters.Index, m_shadows.Index, 64);
    }

    /// <summary>The font itself, for pages that show it.</summary>
    public GeFontUnicode Font => m_font;

    /// <summary>Writes with the middle of the line at y.</summary>
    public void Add(float x, float y, string text)
    {
        SetHeight(kHeight);
        m_font.Cat(new Vector2(x, y), text);
    }

    public void AddCentered(float x, float y, string text)
    {
        SetHeight(kHeight);
        m_font.CatCenter(new Vector2(x, y), text);
    }

    public void AddTitle(string text)
    {
        SetHeight(kTitleHeight);
        m_font.CatCenter(new Vector2(160, 16), text);
    }

    /// <summary>Letters of this height in their natural width.</summary>
    public void SetHeight(float height)
    {
        m_font.Height = height;
        m_font.ScaleX = height / m_font.OriginalHeight;
    }

    public void DrawAndClear() => m_font.DrawAndClear();

    public void Dispose()
    {
        m_letters.Dispose();
        m_shadows.Dispose();
    }

    private static VcgTexture Load(string name) =>
        VcgTexture.TextureFromFile(name, mipmap: true) ?? throw new FileNotFoundException($"Missing picture: {name}");
}
