using Quorvane.Framework;

namespace Quorvane.App;

/// <summary>The first scene: hands over to the title at once.</summary>
public sealed class SysBootScene : IVcgScene
{
    public void Setup()
    {
    }

    public void TearDown()
    {
    }

    public void Update()
    {
        VcgSceneMng.SelectNextScene(0);
        VcgSceneMng.DecideNextScene();
    }
}
