using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The land fortress as it first came: it fights from bow to stern, then the core fights alone.</summary>
public sealed class GmBoss04 : Fortress
{
    private static readonly Color4f s_sleeping = new(0f, 0.4f, 0.4f, 1f);
    private static readonly Color4f s_awake = new(0f, 1f, 1f, 1f);

    public override FortressSeat[] Seats => FortressSeat.Hull;

    public override Color4f AwakeSubColor => s_awake;

    protected override Color4f SleepingSubColor => s_sleeping;

    public override int GetPartsCount() => (int)GmBoss04PartsType.kNum;

    protected override StgObjBehavior CreateBehavior() => Grade switch
    {
        0 => new GmBoss04Behavior_0(this),
        1 => new GmBoss04Behavior_1(this),
        2 => new GmBoss04Behavior_2(this),
        3 => new GmBoss04Behavior_3(this),
        4 => new GmBoss04Behavior_4(this),
        _ => new GmBoss04Behavior(this),
    };
}
