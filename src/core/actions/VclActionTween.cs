/*
 * Drives a tween over borrowed cells: Update calls Begin at the start, then Move with the current
 * timing, or Finish instead once the base reports the end.
 */
namespace Quorvane.Core;

/// <summary>Moves cells of somebody else over its duration.</summary>
public abstract class VclActionTween<T> : VclActionPooled<T> where T : VclActionTween<T>, new()
{
    protected IVclActionCells m_cells = null!;
    protected int m_firstCell;

    public sealed override bool Update(float elapsed)
    {
        // Runs before this tween writes anything, so Begin reads the untouched starting values.
        if (IsStarting) Begin();
        bool isEnd = base.Update(elapsed);
        if (isEnd) Finish();
        else Move(CalcTiming());
        return isEnd;
    }

    public sealed override bool TearDown()
    {
        if (!base.TearDown()) return false;
        m_cells = null!;
        return true;
    }

    protected void Setup(IVclActionCells cells, int firstCell, float duration)
    {
        // A negative duration counts as 0.
        Setup(MathF.Max(duration, 0f));
        m_cells = cells;
        m_firstCell = firstCell;
    }

    protected abstract void Begin();

    protected abstract void Move(double rate);

    protected abstract void Finish();
}
