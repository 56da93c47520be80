namespace Quorvane.Core;

/// <summary>A component that outlives scene changes and that everybody can find.</summary>
public abstract class VclSingletonScriptel<T> where T : VclSingletonScriptel<T>
{
    protected VclSingletonScriptel() => Instance = (T)this;

    /// <summary>None before the component was made and after it was destroyed.</summary>
    public static T Instance { get; private set; } = null!;

    public virtual void OnDestroy() => Instance = null!;
}
