/*
 * Turns the touch of a player's weapon into damage and into marks of what hit the enemy. Each
 * contact method first leaves if the spec rules that weapon out, and deals damage only if
 * BeginContact allows it. OnDead later reads the marks to choose the bonus and the cause of death.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What the player's weapons do to an enemy. While it appears they touch it without hurting.</summary>
public partial class GmEnemy
{
    /// <summary>Hit by the blade or by a homing laser of the specials in this frame.</summary>
    public bool IsAttackedByBonus() => (m_emy_attr & EmyAttr.kAttackedByBonus) != 0;

    public void ContactedWithBullet(GmPlyBlt blt)
    {
        if (HasFlag(blt.IsBlade ? GmEmySpecFlag.kNotDamageByBlade : GmEmySpecFlag.kNotDamageByShot)) return;
        if (!BeginContact()) return;
        // Set only after BeginContact agrees, so a blade that touches an appearing enemy leaves no
        // blade mark.
        if (blt.IsBlade) m_emy_attr |= EmyAttr.kAttackedBySpBlade;
        StgObject? damaged = Damage(blt.Attack);
        if (blt.IsPenetration) Penetrate(damaged);
    }

    public void ContactedWithLaser(GmPlyLaser laser)
    {
        if (HasFlag(GmEmySpecFlag.kNotDamageByLaser) || !BeginContact()) return;
        StgObject? damaged = Damage(laser.Attack);
        if (laser.CanPenetrate) Penetrate(damaged);
    }

    public void ContactedWithHomingLaser(GmPlyLaserHoming laser)
    {
        if (HasFlag(GmEmySpecFlag.kNotDamageByHomingLaser)) return;
        // Marked before BeginContact is asked, so even a touch during the appearance leaves its
        // mark. A bomb's laser counts as a bomb, not as a special.
        if (laser.IsBomb) m_attr |= Attribute.kAttackedByBomb;
        else m_emy_attr |= EmyAttr.kAttackedBySpHomingLaser;
        if (BeginContact()) Damage(laser.Attack);
    }

    public void ContactedWithBomb(StgObject bomb)
    {
        if (HasFlag(GmEmySpecFlag.kNotDamageByBomb)) return;
        m_attr |= Attribute.kAttackedByBomb;
        if (BeginContact()) Damage(bomb.Attack);
    }

    /// <summary>
    /// Marks the enemy as attacked even when the answer is no. An enemy without a behaviour can be
    /// hurt, since null doesn't match the pattern.
    /// </summary>
    private bool BeginContact()
    {
        m_attr |= Attribute.kAttacked;
        return m_behavior is not { State: StgObjBehaviorStateType.kAppear };
    }

    /// <summary>
    /// Works on the object that Damage returned, and does nothing for null or for one that isn't an
    /// enemy. One that lasers penetrate takes a second hit as large as its full life.
    /// </summary>
    private static void Penetrate(StgObject? damaged)
    {
        if (damaged is GmEnemy enemy && enemy.IsPenetratedLaser()) enemy.Damage(enemy.LifeMax);
    }
}
