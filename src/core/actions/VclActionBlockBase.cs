namespace Quorvane.Core;

/// <summary>Calls something once, in its first update, and takes no time.</summary>
public abstract class VclActionBlockBase<T> : VclActionCaller<T> where T : VclActionBlockBase<T>, new()
{
    private const float kCalled = 1f;

    public sealed override bool IsEnd() => m_time != 0f;

    protected abstract void Call();

    protected sealed override bool Run(float elapsed)
    {
        if (IsEnd()) return true;
        m_time = kCalled;
        Call();
        return true;
    }
}
