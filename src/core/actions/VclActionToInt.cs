namespace Quorvane.Core;

/// <summary>Moves a whole number from where it is at its first update to a given value.</summary>
public sealed class VclActionToInt : VclActionTween<VclActionToInt>
{
    private int m_from;
    private int m_to;

    public VclActionToInt Setup(IVclActionCells cells, int cell, int to, float duration)
    {
        Setup(cells, cell, duration);
        m_to = to;
        return this;
    }

    protected override void Begin() => m_from = m_cells.IntCell(m_firstCell);

    protected override void Move(double rate) =>
        m_cells.IntCell(m_firstCell) = m_from + (int)(rate * (m_to - m_from));

    protected override void Finish() => m_cells.IntCell(m_firstCell) = m_to;
}
