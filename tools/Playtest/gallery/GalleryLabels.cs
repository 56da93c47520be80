using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Small text for the pages.</summary>
public sealed class GalleryLabels
{
    private const float kHeight = 11f;
    private const float kSmallHeight = 7.5f;
    private const float kTypicalLetterWidth = 0.48f; // of the height
    private const float kTitleHeight = 16f;

    private readonly GeFontUnicode m_font = CmnResource.Instance.CreateSysFontUnicode(64);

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

    /// <summary>Squeezed when it would reach into the neighbour's room.</summary>
    public void AddSmall(float x, float y, string text, float room)
    {
        m_font.SetHeight(kSmallHeight, 0f);
        m_font.ScaleX *= MathF.Min(1f, room / (text.Length * kSmallHeight * kTypicalLetterWidth));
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
}
