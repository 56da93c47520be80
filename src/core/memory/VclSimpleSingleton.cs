namespace Quorvane.Core;

/// <summary>A single object whose life its owner begins and ends, such as the parts of one play.</summary>
public abstract class VclSimpleSingleton<T> where T : VclSimpleSingleton<T>, new()
{
    private static T? s_instance;

    /// <summary>None before <see cref="CreateInstance"/> has returned and after <see cref="ReleaseInstance"/>.</summary>
    public static T Instance => s_instance!;

    public static void CreateInstance() => s_instance ??= new T();

    public static void ReleaseInstance()
    {
        s_instance?.TearDownSingleton();
        s_instance = null;
    }

    protected virtual void TearDownSingleton()
    {
    }
}
