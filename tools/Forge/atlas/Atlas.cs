/*
 * Turns a set of pictures into page images and one property list. Save lets Pack give each picture
 * a page and a place, draws page by page, has Describe add an entry for each page, and writes the
 * list last. Nothing is kept between calls.
 */
using System.Security;
using System.Text;
using SkiaSharp;

namespace Quorvane.Forge;

/// <summary>
/// Packs pictures onto pages and writes the property list that names them, into the folder "name.atlasc".
/// Pictures go into rows by falling height, in the order given where heights agree; clear margins are not cut off.
/// </summary>
internal static class Atlas
{
    /// <summary>
    /// The whole gap lies between neighbours and half of it along the page's edge: with 4, the
    /// first picture starts at 2.
    /// </summary>
    private const int kGap = 4;

    private readonly record struct Place(Picture Picture, int Page, int X, int Y);

    public static void Save(string path, IReadOnlyCollection<Picture> pictures, int pageWidth = 2048, int pageHeight = 4096, int gap = kGap)
    {
        // The list finds pictures by name, so a name may occur only once. This is checked before
        // the old folder is deleted.
        if (pictures.GroupBy(p => p.Name).FirstOrDefault(g => g.Count() > 1) is { } twice) throw new InvalidOperationException($"{path} holds {twice.Key} twice.");
        string name = Path.GetFileName(path), folder = path + ".atlasc";
        // Files of an earlier run must go: an atlas that shrinks to one page would otherwise keep
        // its numbered pages.
        if (Directory.Exists(folder)) Directory.Delete(folder, true);
        // Pack runs lazily; the list runs it once and gives the page count that the file names
        // depend on.
        var pages = Pack(pictures, pageWidth, pageHeight, gap).GroupBy(p => p.Page).OrderBy(p => p.Key).ToList();
        var list = new StringBuilder("""
            <?xml version="1.0" encoding="UTF-8"?>
            <!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
            <plist version="1.0">
            <dict>
            <key>images</key>
            <array>

            """);
        foreach (var page in pages)
        {
            // A page is cut to what it holds: a single picture 100 wide at x 2, with a gap of 4,
            // makes it 104 wide.
            int width = page.Max(p => p.X + p.Picture.Width) + gap / 2, height = page.Max(p => p.Y + p.Picture.Height) + gap / 2;
            string file = pages.Count == 1 ? name + ".png" : $"{name}_{page.Key}.png";
            PictureFile.Save(Path.Combine(folder, file), width, height, c =>
            {
                foreach (var p in page) p.Picture.DrawAt(c, p.X, p.Y);
            });
            Describe(list, file, width, height, page);
        }
        list.Append("</array>\n</dict>\n</plist>\n");
        File.WriteAllText(Path.Combine(folder, name + ".plist"), list.ToString());
    }

    private static IEnumerable<Place> Pack(IEnumerable<Picture> pictures, int pageWidth, int pageHeight, int gap)
    {
        int page = 0, x = gap / 2, y = gap / 2, rowHeight = 0;
        // The tallest picture comes first, so it sets the height of its row. The sort is stable,
        // which keeps the given order where height and width agree.
        foreach (var picture in pictures.OrderByDescending(p => p.Height).ThenByDescending(p => p.Width))
        {
            // On a page 2048 wide, two pictures of 1000 start at 2 and 1006; a third would start
            // at 2010 and opens a new row.
            if (x + picture.Width + gap / 2 > pageWidth) (x, y, rowHeight) = (gap / 2, y + rowHeight + gap, 0);
            // Checked after the row, because only the new row's y shows whether the page is full.
            if (y + picture.Height + gap / 2 > pageHeight) (page, x, y, rowHeight) = (page + 1, gap / 2, gap / 2, 0);
            yield return new Place(picture, page, x, y);
            x += picture.Width + gap;
            rowHeight = Math.Max(rowHeight, picture.Height);
        }
    }

    private static void Describe(StringBuilder list, string file, int width, int height, IEnumerable<Place> places)
    {
        // Doubled braces print as one, so the size reads like {104, 54}.
        list.Append($"<dict><key>path</key><string>{file}</string><key>size</key><string>{{{width}, {height}}}</string><key>subimages</key><array>\n");
        // Sorted by ordinal name, so the order depends neither on the packing nor on the machine's
        // language.
        foreach (var (picture, _, x, y) in places.OrderBy(p => p.Picture.Name, StringComparer.Ordinal))
        {
            // This draws the picture once more to measure what can be seen. The rectangle in the
            // list still covers the whole picture.
            SKSizeI ink = picture.MeasureInk();
            list.Append($"<dict><key>name</key><string>{SecurityElement.Escape(picture.Name)}</string>")
                .Append($"<key>textureRect</key><string>{{{{{x}, {y}}}, {{{picture.Width}, {picture.Height}}}}}</string>")
                .Append("<key>spriteOffset</key><string>{0, 0}</string>")
                .Append($"<key>spriteSourceSize</key><string>{{{picture.Width}, {picture.Height}}}</string>")
                .Append($"<key>ink</key><string>{{{ink.Width}, {ink.Height}}}</string></dict>\n");
        }
        list.Append("</array></dict>\n");
    }
}
