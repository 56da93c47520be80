/*
 * Tweens consecutive float cells: Begin stores their values in m_from, Move writes blends of
 * m_from and m_to, and Finish writes m_to.
 */
namespace Quorvane.Core;

/// <summary>Moves one to four cells from where they are at its first update to given values.</summary>
public sealed class VclActionToFloats : VclActionTween<VclActionToFloats>
{
    private int m_count;
    private Vector4 m_from;
    private Vector4 m_to;

    public VclActionToFloats Setup(IVclActionCells cells, int firstCell, int count, Vector4 to, float duration)
    {
        Setup(cells, firstCell, duration);
        // At most 4, since Vector4's indexer throws beyond index 3.
        m_count = count;
        m_to = to;
        return this;
    }

    protected override void Begin()
    {
        Vector4 from = Vector4.Zero;
        for (int i = 0; i < m_count; i++) from[i] = m_cells.FloatCell(m_firstCell + i);
        m_from = from;
    }

    protected override void Move(double rate)
    {
        for (int i = 0; i < m_count; i++)
        {
            double from = m_from[i];
            // Blends from the stored start, not the current cell, so frames don't compound: 2 to
            // 10 at rate 0.25 gives 4.
            m_cells.FloatCell(m_firstCell + i) = (float)(from + (m_to[i] - from) * rate);
        }
    }

    protected override void Finish()
    {
        for (int i = 0; i < m_count; i++) m_cells.FloatCell(m_firstCell + i) = m_to[i];
    }
}
