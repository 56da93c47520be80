using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.App;

// What all screens use and that is loaded once.
public partial class ApMain
{
    private GeFontData? m_fontData;
    private VcgTexture? m_fontTexture;
    private VcgTexture? m_fontShadowTexture;

    /// <summary>A font for both languages with room for so many texts between two drawings.</summary>
    public GeFontUnicode CreateFont(int capacity) =>
        new(m_fontData!, m_fontTexture!.Index, m_fontShadowTexture!.Index, capacity);

    private void LoadCommon()
    {
        const string kFont = "Font/unicode";
        m_fontData = VclFile.ReadPackagedFile(kFont + ".fnt") is { } bytes ? GeFontData.Read(bytes) : null;
        m_fontTexture = VcgTexture.TextureFromFile(kFont, mipmap: true);
        m_fontShadowTexture = VcgTexture.TextureFromFile(kFont + "_shadow", mipmap: true);
        if (m_fontData == null || m_fontTexture == null || m_fontShadowTexture == null)
            throw new HostException($"The game is not complete: {kFont} is missing in {VclFile.GetPackagedPath()}.");
        m_font = CreateFont(kFontCapacity);
        CmnSound.LoadSe();
    }

    private void ReleaseCommon()
    {
        m_font = null;
        m_fontTexture?.Dispose();
        m_fontShadowTexture?.Dispose();
    }
}
