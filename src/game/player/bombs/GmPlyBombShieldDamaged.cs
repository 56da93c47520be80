using Quorvane.App;
using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>What a breaking shield leaves behind. It is in nobody's way.</summary>
public sealed class GmPlyBombShieldDamaged : GmPlyBomb
{
    private const float kLeastRadius = 40f;
    private const float kLongEnoughForSound = 30f;

    private static readonly Action s_se_func = static () => CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);

    public override void OnUse()
    {
        base.OnUse();
        RemoveActionAll(); // the circle of the ship's own bomb
        float duration = Param.m_bomb_shield_broken_invincible_frame * 0.25f;
        BeginCircle(MathF.Max(Param.m_bomb_shield_broken_cancel_radius * 0.5f, kLeastRadius), duration);
        if (duration >= kLongEnoughForSound)
            RunAction(VclAction.Sequence(VclAction.Wait(10f), VclAction.ActionBlock(s_se_func)));
        CreateAttachedVfx(GmVfxType.kCircleCloseReverseS);
        GmPlyWeaponVfx.FlashHex(Ship, 100f, 10f, 10f);
    }

    public override bool CanFireBomb() => true;

    public override bool CanChangePlyType() => true;

    /// <summary>Gives way at once.</summary>
    public override void OnFireAnotherBomb(ApPlayerType type)
    {
        if (Ending || !IsBeforeEnd) return;
        m_time = m_bomb_end_time;
        RemoveActionAll(); // a circle that still grows would fight the one that closes
        BeginEndBomb();
    }

    protected override void BeginEndBomb()
    {
        if (Ending) return;
        base.BeginEndBomb();
        CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
    }
}
