using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>A short one that hurts nobody and leaves the ship with a shield.</summary>
public sealed class GmPlyBombShield : GmPlyBomb
{
    private const float kShieldWait = 5f;

    private readonly Action m_shield_func;

    public GmPlyBombShield() => m_shield_func = () => Ship.Shield(se: true);

    protected override CmnSeType? EndSound => CmnSeType.kPlyHomingLaserHit;

    protected override void BeginEndBomb()
    {
        if (Ending) return;
        base.BeginEndBomb();
        RunAction(VclAction.Sequence(VclAction.Wait(kShieldWait), VclAction.ActionBlock(m_shield_func)));
    }
}
