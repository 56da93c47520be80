namespace Quorvane.Playtest;

/// <summary>The pages in the order in which they are shown. Who adds something new to draw adds a page for it.</summary>
public static class GalleryPages
{
    public static readonly GalleryPage[] All =
    [
        new TextPage(),
        new GridFontsPage(),
        new ShapesPage(),
        new BlendsPage(),
        new ProgramsPage(),
        new TargetsPage(),
        new SolidsPage(),
    ];
}
