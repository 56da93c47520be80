namespace Quorvane.Game;

/// <summary>A colour that replaces another for a while, blending in and out.</summary>
internal sealed class GmStageTempColor(GmStageTweens tweens)
{
    private readonly VclActionFloat m_rate = new();
    private bool m_is_on;
    private Color4f m_color;

    /// <summary>Does nothing while one is on, so that it may be called every frame.</summary>
    public void Set(Color4f color, float duration)
    {
        if (m_is_on) return;
        m_is_on = true;
        m_color = color;
        m_rate.F = 0f;
        tweens.Set(m_rate, 1f, duration);
    }

    public void Clear(float duration)
    {
        if (!m_is_on) return;
        m_is_on = false;
        tweens.Set(m_rate, 0f, duration);
    }

    public Color4f Blend(Color4f color) => color.GetLerp(m_color, m_rate.F);
}
