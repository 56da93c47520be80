using Quorvane.Stg;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>The entrance of the first form, with a salvo from the bow as it rolls over the field.</summary>
public sealed class GmBoss04ReBehavior_0(StgObject obj) : GmBoss04Behavior_0(obj)
{
    protected override float Sinking => 50f;

    protected override VclAction Greet()
    {
        Timeline salute = Fire(Timeline.Of(m_boss).Wait(240f), GmBoss04PartsType.kBatteryMain, kBoss04Re_01_00);
        return FireSmallBatteries(salute, kBoss04Re_01_01, wait: 0f);
    }
}
