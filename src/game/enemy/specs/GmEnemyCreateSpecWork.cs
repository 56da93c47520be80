namespace Quorvane.Game;

/// <summary>What the eight numbers mean is up to the kind of enemy.</summary>
public struct GmEnemyCreateSpecWork(
    float f0, float f1 = 0f, float f2 = 0f, float f3 = 0f, float f4 = 0f, float f5 = 0f, float f6 = 0f, float f7 = 0f)
{
    public float m_f0 = f0, m_f1 = f1, m_f2 = f2, m_f3 = f3, m_f4 = f4, m_f5 = f5, m_f6 = f6, m_f7 = f7;
}
