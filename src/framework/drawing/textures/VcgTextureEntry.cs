using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>A texture of the graphics card and how it is sampled. One of a file is made when somebody first draws it.</summary>
internal sealed class VcgTextureEntry(uint id, bool hasMipmaps, string? fname = null)
{
    private uint m_id = id;
    private VcgTextureFilter m_filter;
    private VcgTextureWrap m_wrapS;
    private VcgTextureWrap m_wrapT;

    /// <summary>The file that is still to be loaded; none afterwards.</summary>
    public string? PendingFile { get; private set; } = fname;

    /// <summary>The graphics card's own number. Throws a <see cref="HostException"/> when the file turns out to be damaged.</summary>
    public uint Id
    {
        get
        {
            if (PendingFile != null) Load(PendingFile);
            return m_id;
        }
    }

    public void SetFilter(VcgTextureFilter filter)
    {
        m_filter = filter;
        if (m_id != 0) ApplyFilter();
    }

    public void SetWrap(VcgTextureWrap s, VcgTextureWrap t)
    {
        (m_wrapS, m_wrapT) = (s, t);
        if (m_id != 0) ApplyWrap();
    }

    public void Delete()
    {
        if (m_id != 0) HostGraphics.DeleteTexture(m_id);
        PendingFile = null;
        m_id = 0;
    }

    private void Load(string file)
    {
        PendingFile = null;
        if (VcgTexture.ImageFromFile(file) is { } image)
            m_id = HostGraphics.CreateTexture(image.Width, image.Height, image.Pixels, hasMipmaps);
        if (m_id == 0) throw new HostException($"The game is not complete: {file}.png can't be loaded.");
        ApplyFilter();
        ApplyWrap();
    }

    private void ApplyFilter() => HostGraphics.SetTextureFilter(
        m_id, m_filter != VcgTextureFilter.kPoint, hasMipmaps, m_filter == VcgTextureFilter.kTrilinear);

    private void ApplyWrap() => HostGraphics.SetTextureWrap(m_id, HostWrap(m_wrapS), HostWrap(m_wrapT));

    private static HostTextureWrap HostWrap(VcgTextureWrap wrap) => wrap switch
    {
        VcgTextureWrap.kRepeat => HostTextureWrap.kRepeat,
        VcgTextureWrap.kMirror => HostTextureWrap.kMirror,
        _ => HostTextureWrap.kClamp,
    };
}
