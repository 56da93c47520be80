using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The entrance: the whole machine rolls up over the field, from its bow to its stern, and stops with its guns above the ship.</summary>
public class GmBoss04Behavior_0(StgObject obj) : GmBoss04Behavior(obj)
{
    private const float kSideX = 70f;

    /// <summary>How far it comes down again on its way to the middle.</summary>
    protected virtual float Sinking => 0f;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        m_boss.SetLocalPos2f(-100f, 984f);
        Timeline toTheMiddle = Timeline.Of(m_boss).Wait(220f).MoveBy(CenterX - kSideX, Sinking, 120f, kSmooth);
        Timeline.Of(m_boss)
            .MoveBy(kSideX + 100f, -1214f, 300f, VclActionTimingMode.kEaseOut)
            .Meanwhile.Then(toTheMiddle)
            .Meanwhile.Then(Greet())
            .Do(Announce)
            .Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        IsEndGrade = true;
    }

    protected override bool UpdateNormal(float elapsed) => false;

    /// <summary>What it does for the ship while it comes.</summary>
    protected virtual VclAction Greet() => VclAction.Wait(0f);
}
