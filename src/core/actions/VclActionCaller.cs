namespace Quorvane.Core;

/// <summary>An action that runs code of others, which may release it meanwhile.</summary>
public abstract class VclActionCaller<T> : VclActionPooled<T> where T : VclActionCaller<T>, new()
{
    public sealed override bool Update(float elapsed)
    {
        HoldSelf();
        return ReleaseSelf(Run(elapsed));
    }

    /// <summary>The update itself. After every call of others it stops when <see cref="VclAction.IsAbandoned"/>.</summary>
    protected abstract bool Run(float elapsed);
}
