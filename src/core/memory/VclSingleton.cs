namespace Quorvane.Core;

/// <summary>A single object made at its first use, from whichever thread, and never released.</summary>
public abstract class VclSingleton<T> where T : class, new()
{
    public static T Instance { get; } = new();
}
