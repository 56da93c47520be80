/*
 * Adds a series of homing missiles to the common bomb. OnUse fires the first, Update fires one
 * more at each interval while enough time is left, and the running count picks the side.
 */
using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>Launches heavy missiles, to the left and to the right in turn.</summary>
public sealed class GmPlyBombHoming : GmPlyBomb
{
    private const int kInterval = 20;
    private const float kLeastRest = kInterval + 10f; // a later missile would find no time
    private const float kSpeed = 10f;
    private const int kToLeft = 54613;
    private const int kToRight = 10922;

    private int m_bomb_fired_count;

    public override void OnUse()
    {
        base.OnUse();
        // Must be zero before Fire, so that each use begins with kToRight; odd counts take
        // kToLeft.
        m_bomb_fired_count = 0;
        // The first tick comes only after a full interval, so the opening missile is fired by
        // hand.
        Fire();
    }

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        // With a duration of 180, ticks at 20 to 140 fire, and the one at 160 has only 20 of the
        // needed 30 frames left: 8 missiles with the first.
        if (m_bomb_end_time - m_time >= kLeastRest && IsTick(elapsed, kInterval)) Fire();
        return true;
    }

    private void Fire()
    {
        int angle = m_bomb_fired_count % 2 != 0 ? kToLeft : kToRight;
        GmWorld.Instance.CreatePlayerBullet(Ship, Pos, kSpeed, angle, GmPlyBltType.kHomingBomb, ApPlayerType.kHoming);
        Shake(GeCameraEffectType.kRandomShakeL, 2f);
        m_bomb_fired_count++;
    }
}
