namespace Quorvane.Host;

/// <summary>The program as the host sees it. All calls come from the main thread.</summary>
public interface IHostComponent
{
    /// <summary>The window is open.</summary>
    void OnCreate();

    void OnStart();

    /// <summary>One step of a sixtieth of a second; what it draws is shown afterwards.</summary>
    void OnRender();

    void OnPause(bool isPaused);

    void OnFocus(bool isFocused);

    /// <summary>A file was handed over, at the start or by dropping it on the window.</summary>
    void OnOpenURL(string url);

    void OnDestroy();
}
