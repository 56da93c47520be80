namespace Quorvane.Menu;

/// <summary>The backdrop of all menu screens, with the AP counter.</summary>
public sealed class MnBackground : VclSimpleSingleton<MnBackground>
{
    public bool IsLogo;
    public bool IsDrawLayer1 = true;
    public bool IsSimpleDraw;

    public void Start(bool is_front)
    {
    }

    public void Stop()
    {
    }

    /// <summary>Counts the shown AP up.</summary>
    public void ActionAP(int ap, int frames)
    {
    }

    /// <summary>The particles alone, for windows that let them shine through.</summary>
    public void DrawStage(bool on_white = false)
    {
    }
}
