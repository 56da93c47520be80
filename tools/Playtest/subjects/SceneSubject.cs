using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>One screen of the application, by its id in the scene table.</summary>
public sealed class SceneSubject(int id) : PlaytestSubject
{
    public override void Start() => VcgSceneMng.JumpTo(id);
}
