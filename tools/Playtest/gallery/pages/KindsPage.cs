/*
 * Lays out portraits of the given families in rows, each with its name beneath. Setup loads the
 * pictures and then calls Arrange at smaller and smaller zooms until the rows fit the page.
 * Arrange and Draw both take their measures from GetSize, so places and labels agree with the zoom
 * that was settled on. The three arrays run in parallel: one index means the same kind in each.
 */
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>All kinds of some families side by side, as large as in a play or all smaller by the same factor.</summary>
public sealed class KindsPage(string title, params string[] families) : GalleryPage
{
    private const float kWidth = 320f;
    private const float kTop = 34f;
    private const float kBottom = 566f;
    private const float kLabelHeight = 9f;
    private const float kGap = 5f;
    private const float kLeastWidth = 24f; // for the name
    private const float kZoomStep = 0.05f;

    private KindPortrait[] m_kinds = [];
    private StgDrawEntity[] m_pictures = [];
    private Vector2[] m_places = [];
    private float m_zoom = 1f;
    private CraftPainter m_painter = null!;

    public override string Title => m_zoom < 1f ? $"{title}, x {m_zoom:0.##}" : title;

    public override void Setup()
    {
        m_painter = new CraftPainter();
        m_kinds = KindPortraits.Of(families);
        m_pictures = [.. m_kinds.Select(kind => CraftPainter.GetPicture(kind.Look))];
        m_places = new Vector2[m_kinds.Length];
        // Arrange runs before the limit is tested, so the last attempt uses the zoom that Draw
        // will use. The limit stops the shrinking at about 0.1, even if the rows still don't fit.
        for (m_zoom = 1f; !Arrange() && m_zoom > 2f * kZoomStep;) m_zoom -= kZoomStep;
    }

    public override void TearDown()
    {
        foreach (StgDrawEntity picture in m_pictures) picture.TearDown();
        m_painter.Dispose();
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        for (int i = 0; i < m_kinds.Length; i++)
        {
            KindPortrait kind = m_kinds[i];
            m_painter.Draw(m_pictures[i], m_places[i], kind.Scale * m_zoom, kind.Dots);
            Vector2 size = GetSize(i);
            // The label's middle lies half a label below the picture's edge: a picture 40 high
            // puts it 24.5 below the centre. The range drops the first character of the enum name.
            labels.AddSmall(m_places[i].X, m_places[i].Y + (size.Y + kLabelHeight) / 2f, kind.Kind.ToString()[1..], size.X + kGap);
        }
    }

    private Vector2 GetSize(int index)
    {
        Vector2 size = m_pictures[index].m_size * m_kinds[index].Scale * m_zoom;
        // The minimum is applied after the zoom, so a tiny picture still takes 24 units of its
        // row.
        return size with { X = MathF.Max(size.X, kLeastWidth) };
    }

    /// <summary>In rows, like words. False when the page is too small.</summary>
    private bool Arrange()
    {
        float x = kGap;
        float top = kTop;
        float height = 0f;
        for (int i = 0; i < m_kinds.Length; i++)
        {
            Vector2 size = GetSize(i);
            if (x + size.X + kGap > kWidth)
            {
                if (x == kGap) return false;
                x = kGap;
                // A row whose tallest kind is 40 high moves the next one down by 40 + 9 + 5 = 54.
                top += height + kLabelHeight + kGap;
                height = 0f;
            }
            m_places[i] = new Vector2(x + size.X / 2f, top + size.Y / 2f);
            x += size.X + kGap;
            height = MathF.Max(height, size.Y);
        }
        return x <= kWidth && top + height + kLabelHeight <= kBottom;
    }
}
