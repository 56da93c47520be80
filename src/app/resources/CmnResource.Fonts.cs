using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.App;

// Each call makes a font of the caller's own; the number is how many texts it queues without growing.
public sealed partial class CmnResource
{
    private const float kNarrowSpacing = 0.88f;

    private readonly Font m_sysFont = Font.Load("Font/sys_font");
    private readonly Font m_sysFont1 = Font.Load("Font/sys_font1");
    private readonly Font m_sysFontNumber = Font.Load("Font/sys_font_number");
    private readonly Font m_sysFontUnicode = Font.Load("Font/unicode");
    private readonly VcgTexture m_unicodeShadow = Font.LoadTexture("Font/unicode_shadow");

    public GeFont CreateSysFont(int size) => new(m_sysFont.Data, m_sysFont.Texture.Index, size);

    /// <summary>Figures, point and per cent, in three looks: plain, a to l, and A to L.</summary>
    public GeFont CreateSysFontNumber(int size) => new(m_sysFontNumber.Data, m_sysFontNumber.Texture.Index, size);

    public GeFont CreateSysFont1(int size, bool isNarrowSpace = false) =>
        new(m_sysFont1.Data, m_sysFont1.Texture.Index, size, isNarrowSpace ? kNarrowSpacing : 1f);

    public GeFontUnicode CreateSysFontUnicode(int size) =>
        new(m_sysFontUnicode.Data, m_sysFontUnicode.Texture.Index, m_unicodeShadow.Index, size);

    private void DisposeFonts()
    {
        foreach (Font font in new[] { m_sysFont, m_sysFont1, m_sysFontNumber, m_sysFontUnicode }) font.Texture.Dispose();
        m_unicodeShadow.Dispose();
    }

    private sealed record Font(GeFontData Data, VcgTexture Texture)
    {
        public static Font Load(string name)
        {
            byte[]? description = VclFile.ReadPackagedFile(name + ".fnt");
            GeFontData data = GeFontData.Read(description) ?? throw new HostException($"The game is not complete: {name}.fnt can\'t be loaded.");
            return new Font(data, LoadTexture(name));
        }

        /// <summary>With mipmaps, since letters are stored much larger than they are mostly drawn.</summary>
        public static VcgTexture LoadTexture(string name) =>
            VcgTexture.TextureOnDemand(name, mipmap: true) ?? throw new HostException($"The game is not complete: {name}.png can\'t be loaded.");
    }
}
