/*
 * Shows the atlas images that match a prefix in a grid, each with a short name below. Setup picks
 * and sorts the names, and Draw fits the cells to their number.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>Pictures of the common atlas whose names begin alike.</summary>
public sealed class AtlasPage(string prefix, int columns, string? without = null) : GalleryPage
{
    private const float kTop = 34f;
    private const float kLabelHeight = 10f;

    private string[] m_names = [];

    public override string Title => $"Common atlas: {prefix}";

    public override void Setup() => m_names =
    [
        .. CmnResource.Instance.GetTextureAtlas().ImageNames
            .Where(name => name.StartsWith(prefix) && (without == null || !name.StartsWith(without)))
            .Order(),
    ];

    public override void Draw(GalleryLabels labels, int frame)
    {
        VcgTextureAtlas atlas = CmnResource.Instance.GetTextureAtlas();
        // Rows are rounded up: 7 names in 4 columns give (7 + 3) / 4 = 2 rows.
        var cell = new Vector2(320f / columns, (568f - kTop) / ((m_names.Length + columns - 1) / columns));
        for (int i = 0; i < m_names.Length; i++)
        {
            VcgSubImage image = atlas.GetSubImageFromFname(m_names[i])!;
            Vector2 at = new Vector2(i % columns + 0.5f, i / columns + 0.5f) * cell + new Vector2(0f, kTop - kLabelHeight / 2f);
            // The largest scale at which the image fits beside its label; the next line takes the
            // tighter side and caps it at 0.5.
            Vector2 room = (cell - new Vector2(4f, kLabelHeight + 4f)) / image.SourceSize;
            image.Draw(at, MathF.Min(0.5f, MathF.Min(room.X, room.Y)), 0, Color4f.White);
            // Cuts off the prefix and four characters for the ending, so names must be at least
            // that long.
            labels.AddSmall(at.X, at.Y + cell.Y / 2f, m_names[i][prefix.Length..^".png".Length], cell.X - 2f);
        }
    }
}
