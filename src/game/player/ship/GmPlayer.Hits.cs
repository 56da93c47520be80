using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

// What a hit does: it breaks the shield, or a bomb saves the ship, or a life is lost.
public sealed partial class GmPlayer
{
    private const float kBrokenShieldBombFrames = 100f; // a protection this long comes as a bomb

    public int m_shield_count;

    /// <summary>Whether nothing can touch the ship at all, so that nobody needs to look.</summary>
    public bool IsInvalidUnhitPlayer() =>
        IsDead || IsInvincible || m_behavior is not { State: StgObjBehaviorStateType.kNormal };

    public override bool IsPlayerInvincible() => m_invincible_sp_timer > 0f || base.IsPlayerInvincible();

    public bool IsShield() => m_shield_count > 0;

    /// <summary>There is never more than one.</summary>
    public void Shield(bool se)
    {
        if (se) CmnSound.PlaySe(CmnSeType.kPlyShield);
        if (m_shield_count < 1) m_shield_count++;
    }

    // Contacts; true when the hit counted.

    public bool ContactedWithEnemy(GmEnemy enemy) => ContactedWithAttacker(enemy);

    public bool ContactedWithEmyBlt(GmEmyBlt blt) => ContactedWithAttacker(blt);

    public bool ContactedWithEmyLaser(GmEmyLaser laser) => ContactedWithAttacker(laser);

    public bool ContactedWithEmyLaserCurve(GmEmyLaserCurve laser) => ContactedWithAttacker(laser);

    public bool ContactedWithEmyBeam(GmEmyBeam beam) => ContactedWithAttacker(beam);

    private bool ContactedWithAttacker(StgObject attacker)
    {
        if (m_life <= 0f || IsPlayerInvincible()) return false;
        GmMain.Instance.OnPlayerHitProc?.Invoke(attacker);
        if (IsShield())
        {
            BreakShield();
            return false;
        }
        if (HasAutoBomb())
        {
            SetAttr(PlayerAttr.kAutoBombRequest, true);
            GmDemo.Instance.PlayerDead();
            VcgSound cymbal = CmnSound.GetSound(CmnSeType.kRevCymbal);
            cymbal.ApplyTime(0.1);
            cymbal.Play();
            return true;
        }
        Damage(attacker.Attack);
        GmDemo.Instance.PlayerDead();
        GmMain.Instance.NotifyPlyDamaged();
        return true;
    }

    private bool HasAutoBomb()
    {
        int needed = PlyParam.m_bomb_count_in_auto_bomb * kPlayerBombGaugeUnit;
        return needed > 0 && (m_bomb_gauge >= needed || m_ex_bomb_gauge > 0f);
    }

    private void BreakShield()
    {
        m_shield_count--;
        GmMain.Instance.NotifyBrokenShield();
        float radius = PlyParam.m_bomb_shield_broken_cancel_radius;
        if (radius > 0f) StgKit.VanishEnemyBulletByBomb(GetGlobalPos2f(), radius, (int)GmStatsBulletCancelType.kBomb);
        CmnSound.PlaySe(CmnSeType.kPlyShieldBroken);
        m_invincible_in_bomb = PlyParam.m_bomb_shield_broken_invincible_frame;
        if (m_invincible_in_bomb >= kBrokenShieldBombFrames) UseBomb(GmPlyBombType.kShieldDamaged);
    }
}
