using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Playtest;

/// <summary>All effects of a play, each in several pictures.</summary>
public sealed class EffectSubject : PlaytestSubject
{
    private readonly EffectScene m_scene = new();

    public override int DefaultFrames => int.MaxValue;

    public override bool IsShotDue => m_scene.IsShotDue;

    public override string? End => m_scene.IsEnd ? "shown" : null;

    public override void Start()
    {
        ApMain.Instance.StartStage = ApDefinition.GetFirstStage(ApGameMode.kChapter);
        ApMain.Instance.GameMode = ApGameMode.kChapter;
        VcgSceneMng.SetupSystem([new VcgSceneInfo("effects", () => m_scene, [0])], 0);
    }
}
