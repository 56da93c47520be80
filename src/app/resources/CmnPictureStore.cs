/*
 * Turns the entries of the picture tables into textures with coordinates and sizes. Load hands
 * each picture to Place, which finds it in an atlas, in a texture of its own or, without a source,
 * nowhere. Atlases and textures are cached by name, so pictures share them. Find and GetAtlas only
 * look things up, so Load has to come first.
 */
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.App;

/// <summary>Loads all pictures that the tables name, each atlas and texture once.</summary>
internal sealed class CmnPictureStore : IDisposable
{
    /// <summary>
    /// Has no texture and no size, so an entity made from it gets texture index 0 and only the size
    /// that its picture states.
    /// </summary>
    private static readonly CmnStoredPicture kNowhere = new(null, Vec2f.Zero, Vec2f.One, Vec2f.Zero, Vec2f.One);

    private readonly Dictionary<string, VcgTextureAtlas> m_atlases = [];
    private readonly Dictionary<string, VcgTexture> m_textures = [];
    /// <summary>
    /// Records compare by value, but here the object itself is the key: a look-up needs the very
    /// picture that was loaded, not an equal copy.
    /// </summary>
    private readonly Dictionary<CmnPicture, CmnStoredPicture> m_places = new(ReferenceEqualityComparer.Instance);

    /// <summary>
    /// Knows only atlases that a loaded picture has named; another name throws.
    /// </summary>
    public VcgTextureAtlas GetAtlas(string name) => m_atlases[name];

    public CmnStoredPicture Find(CmnPicture picture) => m_places[picture];

    /// <summary>Throws with the names of all pictures that are missing: an invisible enemy must not pass for a success.</summary>
    public void Load(IEnumerable<CmnPicture> pictures)
    {
        var missing = new SortedSet<string>();
        foreach (CmnPicture picture in pictures)
        {
            try
            {
                m_places[picture] = Place(picture);
            }
            catch (InvalidDataException e)
            {
                // Goes on, so that one run reports everything that is missing. The set drops
                // repeats, as when several pictures need the same texture. Exceptions of other
                // types end the loading at once.
                missing.Add(e.Message);
            }
        }
        if (missing.Count > 0) throw new HostException("The game is not complete: " + string.Join(' ', missing));
    }

    public void Dispose()
    {
        foreach (VcgTextureAtlas atlas in m_atlases.Values) atlas.Dispose();
        foreach (VcgTexture texture in m_textures.Values) texture.Dispose();
    }

    private CmnStoredPicture Place(CmnPicture picture)
    {
        if (picture.Source == null) return kNowhere;
        if (picture.Name == null)
        {
            VcgTexture texture = LoadTexture(picture.Source, picture.IsRepeated);
            return new CmnStoredPicture(texture, Vec2f.Zero, Vec2f.One, texture.Size, Vec2f.One);
        }
        VcgSubImage image = LoadAtlas(picture.Source).GetSubImageFromFname(picture.Name)
            ?? throw new InvalidDataException($"{picture.Source} has no picture {picture.Name}.");
        return new CmnStoredPicture(image.Texture, image.Uv1, image.Uv2, image.SourceSize, image.Ink);
    }

    private VcgTextureAtlas LoadAtlas(string name)
    {
        if (!m_atlases.TryGetValue(name, out VcgTextureAtlas? atlas))
            m_atlases[name] = atlas = new VcgTextureAtlas(name, mipmap: !CmnPictures.IsSoft(name));
        return atlas;
    }

    private VcgTexture LoadTexture(string name, bool isRepeated)
    {
        // The wrap mode is set only on first loading, so all pictures that share a texture must
        // agree on IsRepeated.
        if (m_textures.TryGetValue(name, out VcgTexture? texture)) return texture;
        texture = VcgTexture.TextureOnDemand(name) ?? throw new InvalidDataException($"{name}.png can't be loaded.");
        texture.SetWrap(isRepeated ? VcgTextureWrap.kRepeat : VcgTextureWrap.kClamp);
        return m_textures[name] = texture;
    }
}
