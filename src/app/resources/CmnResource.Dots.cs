using Quorvane.Stg;

namespace Quorvane.App;

public sealed partial class CmnResource
{
    private readonly GePolySpriteData?[] m_dotLayouts = new GePolySpriteData?[CmnDotLayouts.Count];
    private bool m_hasDotLayouts;
    private bool m_isReducedDots;

    /// <summary>
    /// Loads the dot layouts that suit the battery setting. Main thread, before each play, when no dot sprite is alive:
    /// a living one would go on showing the old layout.
    /// </summary>
    public void LoadPolySpriteData() => LoadPolySpriteData(ApMain.Instance.IsConserveBattery);

    internal void LoadPolySpriteData(bool isReduced)
    {
        if (m_hasDotLayouts && m_isReducedDots == isReduced) return;
        ReleasePolySpriteData();
        for (int i = 0; i < m_dotLayouts.Length; i++)
            m_dotLayouts[i] = GePolySprite.PolySpriteWithFname(
                CmnDotLayouts.GetFileName(i, isReduced), CmnDotLayouts.GetGridSize(i, isReduced));
        m_isReducedDots = isReduced;
        m_hasDotLayouts = true;
    }

    private void ReleasePolySpriteData()
    {
        Array.Clear(m_dotLayouts);
        m_hasDotLayouts = false;
    }

    private void AddDots(StgDrawEntity entity, int layout)
    {
        if (m_dotLayouts[layout] is not { } dots) return;
        float size = CmnDotLayouts.GetDotSize(layout, m_isReducedDots);
        (float slowest, float fastest) = CmnDotLayouts.GetFollowRates(layout);
        GePolySprite sprite = m_dotSpritePool.GetObj();
        sprite.Create(dots, size, slowest, fastest);
        entity.m_poly_sprite = sprite;
        entity.m_poly_sprite_rect_size = size;
        if (disablePolySpriteTexture || entity.m_texture == null) return;
        sprite.SetTexture(entity.m_texture);
        sprite.SetUV(entity.m_uv1, entity.m_uv2);
        sprite.TextureSize = entity.m_size; // setting the texture chose the size of its whole page
    }
}
