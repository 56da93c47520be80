/*
 * Raises an int cell by the difference between the amount due and the amount already added.
 */
namespace Quorvane.Core;

/// <summary>Adds an amount to a whole number, whatever else moves it.</summary>
public sealed class VclActionByInt : VclActionTween<VclActionByInt>
{
    private int m_by;
    private int m_done;

    public VclActionByInt Setup(IVclActionCells cells, int cell, int by, float duration)
    {
        Setup(cells, cell, duration);
        m_by = by;
        return this;
    }

    protected override void Begin() => m_done = 0;

    /// <summary>
    /// The cast cuts off the fraction of the total, not of each step, so no error builds up: 5 at
    /// rate 0.5 gives 2, and Finish adds the other 3.
    /// </summary>
    protected override void Move(double rate) => AddUpTo((int)(m_by * rate));

    protected override void Finish() => AddUpTo(m_by);

    private void AddUpTo(int amount)
    {
        m_cells.IntCell(m_firstCell) += amount - m_done;
        m_done = amount;
    }
}
