namespace Quorvane.Stg;

/// <summary>
/// Shots that hurt in every other frame only: of two that follow each other, one begins with a frame that hurts and one
/// without.
/// </summary>
public struct BulletHitTurns
{
    private bool m_is_next_harmless;

    public void Begin(StgObject shot)
    {
        if (m_is_next_harmless) shot.IsHarmless = true;
        m_is_next_harmless = !m_is_next_harmless;
    }
}
