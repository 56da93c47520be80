using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The entrance. At its end only shadows are left of the world.</summary>
public sealed class GmBoss03ReBehavior_0(StgObject obj) : GmBoss03ReBehavior(obj)
{
    protected override void SetupAppear()
    {
        base.SetupAppear();
        ShowCore(withReverseBlend: m_boss.Grade == 0);
        m_boss.RunBltEmitterBLA(GmBlaType.kBoss03Re_00_00, 1);
        Timeline.Of(m_boss).Wait(150f).Do(_ => SetOnlyShadow(true)).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        IsEndGrade = true;
    }
}
