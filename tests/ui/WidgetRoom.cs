/*
 * Sets up the screen, the widgets' delegates and a player's input for tests derived from it. A
 * test calls Touch, Press or LetGo to sample input, then updates its widget itself. Most of this
 * state is static, so derived classes join the shared collection, which keeps xUnit from running
 * them side by side.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Menu;
using Quorvane.Tests.Stg;
using Quorvane.Ui;

namespace Quorvane.Tests.Ui;

/// <summary>A screen of one pixel a unit, on which a test touches widgets.</summary>
public abstract class WidgetRoom : IDisposable
{
    private readonly PlayerHands m_hands = new();

    protected WidgetRoom()
    {
        // The instance must exist and have its size before the viewport is taken from it.
        ApScreen.CreateInstance();
        ApScreen.Instance.SetScreenSize(SysScreen.kAppViewSize);
        SysUIDelegate.DefaultViewport = ApScreen.Instance.GetAppViewViewport();
        SysUIDelegate.DefaultCameraSize = SysScreen.kAppViewSize;
        SysUIDelegate.PlayOnSE = SysUIDelegate.OpenSE = static () => { };
        SysGameControllerUtil.ConnectWidgets();
        SysUIDelegate.DialogOKButton = static _ => new SysUIButton("");
        SysUIDelegate.DialogGetWindowOpenAction = MnCommon.GetWindowOpenAction;
        SysUIDelegate.DialogGetWindowCloseAction = MnCommon.GetWindowCloseAction;
    }

    public void Dispose()
    {
        VcgEvent.Clear();
        VcgGameController.Clear();
        ApScreen.ReleaseInstance();
        GC.SuppressFinalize(this);
    }

    /// <summary>A frame with the finger there, or with none.</summary>
    protected void Touch(float? x, float y = 100)
    {
        // Without a finger the pointer stays at its last place.
        m_hands.Left = x != null;
        if (x != null) m_hands.Pointer = new Vector2(x.Value, y);
        m_hands.Sample();
    }

    /// <summary>A frame in which the key goes down.</summary>
    protected void Press(VcgGameControllerInput.Button key)
    {
        // An empty sample comes first, so the key is seen going down even if it was held before.
        m_hands.Buttons.Clear();
        m_hands.Sample();
        m_hands.Buttons.Add(key);
        m_hands.Sample();
    }

    protected void LetGo()
    {
        m_hands.Buttons.Clear();
        m_hands.Sample();
    }
}
