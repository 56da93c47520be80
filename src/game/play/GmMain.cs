namespace Quorvane.Game;

/// <summary>One play of one stage.</summary>
public sealed class GmMain : VclSimpleSingleton<GmMain>
{
    private GmSpec? m_spec;

    public static void CreateInstanceWithSpec(GmSpec spec)
    {
        CreateInstance();
        Instance.m_spec = spec;
    }

    public GmSpec GetSpec() => m_spec!;

    /// <summary>Opens the pause menu at the next game update. Main thread.</summary>
    public void RequestPause()
    {
    }
}
