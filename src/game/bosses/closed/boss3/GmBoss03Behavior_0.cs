using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The entrance: the core stands there, and nobody can be hurt.</summary>
public sealed class GmBoss03Behavior_0(StgObject obj) : GmBoss03Behavior(obj)
{
    protected override void SetupAppear()
    {
        base.SetupAppear();
        ShowCore(withReverseBlend: true);
        Timeline.Of(m_boss).Wait(180f).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        IsEndGrade = true;
    }
}
