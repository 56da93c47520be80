using Quorvane.Framework;
using Quorvane.Host;

namespace Quorvane.App;

/// <summary>The component through which the host runs the program; everything else is reached from here.</summary>
public sealed class SysMain : VclSingletonScriptel<SysMain>, IHostComponent
{
    private const int kFramesPerSecond = 60;

    public void OnCreate()
    {
        VcgMain.SetupSystem(kFramesPerSecond, lines: 10240, prims: 14336, textured: 4096, rects: 9216, commands: 4096);
    }

    public void OnStart()
    {
    }

    public void OnRender()
    {
        VcgMain.WaitForUpdate();
        GeCoroutine.RunPreMainLoop();
        VcgMain.MainLoop();
        GeCoroutine.RunPostMainLoop();
    }

    public void OnPause(bool isPaused) => VcgEvent.Clear();

    public void OnFocus(bool isFocused) => VcgEvent.Clear();

    public void OnOpenURL(string url)
    {
    }

    public override void OnDestroy()
    {
        VcgSceneMng.TearDownSystem();
        VcgMain.TearDownSystem();
        base.OnDestroy();
    }
}
