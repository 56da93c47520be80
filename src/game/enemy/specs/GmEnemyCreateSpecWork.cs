namespace Quorvane.Game;

/// <summary>What the eight numbers mean is up to the kind of enemy.</summary>
public struct GmEnemyCreateSpecWork(
    float f0, float f1, float f2, float f3, float f4, float f5, float f6, float f7)
{
    public float m_f0 = f0, m_f1 = f1, m_f2 = f2, m_f3 = f3, m_f4 = f4, m_f5 = f5, m_f6 = f6, m_f7 = f7;
}
