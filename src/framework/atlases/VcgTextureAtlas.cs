/*
 * Reads the property list in the constructor, loads one texture for each entry under "images" and
 * turns the entries under its "subimages" into pictures bound to that page. Values are looked up
 * by key through Find, and whatever is missing or malformed leaves the constructor as an
 * InvalidDataException. Dispose disposes the pages, which the pictures still refer to, so the
 * atlas must outlive their use.
 */
using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace Quorvane.Framework;

/// <summary>
/// Many pictures on few pages, found by their file names. An atlas "Image/Menu/tutorial" is the folder
/// "Image/Menu/tutorial.atlasc" with its pages and the property list "tutorial.plist".
/// </summary>
public sealed class VcgTextureAtlas : IDisposable
{
    private readonly VcgTexture[] m_pages;
    private readonly Dictionary<string, VcgSubImage> m_images = [];

    /// <summary>Throws an <see cref="InvalidDataException"/> when the atlas or one of its pages is missing or damaged.</summary>
    public VcgTextureAtlas(string fname, bool mipmap)
    {
        string folder = fname + ".atlasc/";
        string listName = folder + Path.GetFileName(fname) + ".plist";
        byte[] list = VclFile.ReadPackagedFile(listName) ?? throw new InvalidDataException($"{listName} is missing.");
        try
        {
            XElement[] pages = [.. Items(Parse(list), "images")];
            // Loads all pages at once and in list order, so m_pages[i] belongs to pages[i] in the
            // loop below.
            m_pages = [.. pages.Select(page => LoadPage(folder + Value(page, "path"), mipmap))];
            for (int i = 0; i < pages.Length; i++)
                foreach (XElement image in Items(pages[i], "subimages")) AddImage(image, m_pages[i]);
        }
        catch (Exception e) when (e is XmlException or FormatException or ArgumentException)
        {
            // Adds the list's path to the message. A page that fails to load throws an
            // InvalidDataException itself, which the filter lets pass unchanged.
            throw new InvalidDataException($"{listName}: {e.Message}", e);
        }
    }

    public IReadOnlyCollection<string> ImageNames => m_images.Keys;

    /// <summary>None when the atlas has no such picture.</summary>
    public VcgSubImage? GetSubImageFromFname(string name) => m_images.GetValueOrDefault(name);

    public void Dispose()
    {
        foreach (VcgTexture page in m_pages) page.Dispose();
    }

    private void AddImage(XElement image, VcgTexture page)
    {
        float[] rect = Numbers(Value(image, "textureRect"), 4);
        float[] margin = Numbers(Value(image, "spriteOffset"), 2);
        float[] size = Numbers(Value(image, "spriteSourceSize"), 2);
        // Given in pixels but kept as a share of the source size: 48 by 30 in a picture of 64 by
        // 60 becomes 0.75 by 0.5.
        float[] ink = Numbers(Value(image, "ink"), 2);
        // Names must be unique across all pages: Add throws an ArgumentException on a duplicate,
        // which the constructor converts.
        m_images.Add(Value(image, "name"), new VcgSubImage(
            page,
            new Rect4f(rect[0], rect[1], rect[2], rect[3]),
            new Vector2(margin[0], margin[1]),
            new Vector2(size[0], size[1]),
            new Vector2(ink[0], ink[1]) / new Vector2(size[0], size[1])));
    }

    private static VcgTexture LoadPage(string path, bool mipmap) =>
        VcgTexture.TextureOnDemand(Path.ChangeExtension(path, null), mipmap)
        ?? throw new InvalidDataException($"{path} can't be loaded.");

    private static XElement Parse(byte[] list)
    {
        // Ignore skips a document type declaration, which the reader's default would reject;
        // without a resolver nothing external is fetched.
        var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null };
        using var reader = XmlReader.Create(new MemoryStream(list), settings);
        return XElement.Load(reader).Element("dict") ?? throw new FormatException("no dictionary");
    }

    /// <summary>In a property list the value of a key is the element behind it.</summary>
    private static XElement Find(XElement dictionary, string key) =>
        dictionary.Elements("key").FirstOrDefault(e => e.Value == key)?.ElementsAfterSelf().FirstOrDefault()
        ?? throw new FormatException($"no {key}");

    private static string Value(XElement dictionary, string key) => Find(dictionary, key).Value;

    /// <summary>
    /// A value without dictionaries gives an empty sequence, so a page may have no pictures, but a
    /// missing key throws.
    /// </summary>
    private static IEnumerable<XElement> Items(XElement dictionary, string key) => Find(dictionary, key).Elements("dict");

    /// <summary>The numbers of "{{2, 2}, {64, 32}}".</summary>
    private static float[] Numbers(string text, int count)
    {
        // Braces only separate, so the nesting is lost and order alone counts: the example gives
        // 2, 2, 64, 32.
        float[] numbers = [.. text.Split(['{', '}', ',', ' '], StringSplitOptions.RemoveEmptyEntries)
            .Select(part => float.Parse(part, CultureInfo.InvariantCulture))];
        // AddImage indexes the result unchecked and relies on this exact count.
        return numbers.Length == count ? numbers : throw new FormatException($"{count} numbers expected in {text}");
    }
}
