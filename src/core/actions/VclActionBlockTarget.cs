/*
 * Passes a target to a delegate once, so that one delegate can serve many targets without a
 * closure for each.
 */
namespace Quorvane.Core;

/// <summary>Calls a shared block with a target of its own.</summary>
public sealed class VclActionBlockTarget<T> : VclActionBlockBase<VclActionBlockTarget<T>> where T : class
{
    private VclActionBlockType<T>? m_block;
    private T? m_target;

    public VclActionBlockTarget<T> Setup(VclActionBlockType<T> block, T target)
    {
        Setup(0f);
        m_block = block;
        m_target = target;
        return this;
    }

    /// <summary>
    /// Block and target are dropped only with the last reference, so a block that releases its own
    /// action can still finish.
    /// </summary>
    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        m_block = null;
        m_target = null;
        return true;
    }

    protected override void Call() => m_block!(m_target!);
}
