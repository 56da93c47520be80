/*
 * Runs a callback once as a step of a timeline, and lets go of it with the last reference, so that
 * the pooled action keeps no closure alive.
 */
namespace Quorvane.Core;

public sealed class VclActionBlock : VclActionBlockBase<VclActionBlock>
{
    private Action? m_callback;

    public VclActionBlock Setup(Action callback)
    {
        Setup(0f);
        m_callback = callback;
        return this;
    }

    public override bool TearDown()
    {
        if (!base.TearDown()) return false;
        m_callback = null;
        return true;
    }

    protected override void Call() => m_callback!();
}
