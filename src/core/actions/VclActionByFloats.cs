/*
 * Moves cells by differences, remembering what it has already added, so that several actions can
 * share a cell.
 */
namespace Quorvane.Core;

/// <summary>Adds amounts to one to four cells, whatever else moves them.</summary>
public sealed class VclActionByFloats : VclActionTween<VclActionByFloats>
{
    private int m_count;
    private Vector4 m_by;
    private Vector4 m_done;

    public VclActionByFloats Setup(IVclActionCells cells, int firstCell, int count, Vector4 by, float duration)
    {
        Setup(cells, firstCell, duration);
        m_count = count;
        m_by = by;
        return this;
    }

    protected override void Begin() => m_done = Vector4.Zero;

    protected override void Move(double rate)
    {
        for (int i = 0; i < m_count; i++) AddUpTo(i, (float)(m_by[i] * rate));
    }

    protected override void Finish()
    {
        for (int i = 0; i < m_count; i++) AddUpTo(i, m_by[i]);
    }

    /// <summary>
    /// Adds only what is missing from the amount due by now: for 10 in all, rates of 0.25 and 0.5
    /// add 2.5 each, and Finish the remaining 5. A repeated Finish adds nothing.
    /// </summary>
    private void AddUpTo(int i, float amount)
    {
        m_cells.FloatCell(m_firstCell + i) += amount - m_done[i];
        m_done[i] = amount;
    }
}
