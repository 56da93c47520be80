/*
 * Shows a run of enemy looks in the grid of PicturesPage. Cell 0 holds the look numbered first,
 * and DrawPicture adds the dots and an outline, if the look has one.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>The looks of enemies, each as large as it can be, under the outline that marks them in some effects.</summary>
public sealed class CraftPage(string title, int columns, int first, int count) : PicturesPage(
    title, columns, [.. Enumerable.Range(first, count).Select(Name<GmEmyAppearanceType>)],
    i => CraftPainter.GetPicture((GmEmyAppearanceType)(first + i)))
{
    private static readonly Color4f s_air = new(0.97f, 0.15f, 0.05f);

    private CraftPainter m_painter = null!;

    /// <summary>
    /// The painter is made before the base page is set up and disposed of after it, so it outlasts
    /// the pictures' use.
    /// </summary>
    public override void Setup()
    {
        m_painter = new CraftPainter();
        base.Setup();
    }

    public override void TearDown()
    {
        base.TearDown();
        m_painter.Dispose();
    }

    protected override void DrawPicture(int index, StgDrawEntity picture, Vector2 at, float scale)
    {
        m_painter.Draw(picture, at, scale, s_air);
        // Gives the outline the width of the picture: an outline half as wide is drawn at twice
        // the scale.
        if (CmnDrawEntityBuf.GetEmyOutlineDrawEntity((GmEmyAppearanceType)(first + index)) is { } outline)
            DrawPlain(outline, at, scale * picture.m_size.X / outline.m_size.X, Color4f.White);
    }
}
