/*
 * Fires a full ring of homing lasers on use and another when the bomb begins to end, and between
 * them a mirrored pair at each interval. CreateWithOwner has to run before the rest, because it
 * sets the laser count and the interval that OnUse, Update and BeginEndBomb read.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>A ring of homing lasers at either end, and a sweeping pair of them between.</summary>
public sealed class GmPlyBombSearch : GmPlyBomb
{
    private const float kHomingLaserAttack = 1.75f;
    private const int kSweepSpeed = 1792;

    private int m_homing_num;
    private int m_homing_interval;

    public override void OnUse()
    {
        base.OnUse();
        CreateHomingLaser(m_homing_num);
    }

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        if (!IsTick(elapsed, m_homing_interval)) return true;
        // At sweep 0 the pair leaves 45 degrees either side of kAngle180; at 45 degrees both shots
        // coincide there, and beyond that they cross.
        int sweep = VclMath.AngleNormalize((int)(m_time * kSweepSpeed)) / 4;
        if (m_time > 10f) CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        FireLaser(VclMath.kAngle180 + VclMath.kAngle90 / 2 - sweep);
        FireLaser(VclMath.kAngle180 - VclMath.kAngle90 / 2 + sweep);
        Shake(GeCameraEffectType.kRandomShakeM, 2f);
        return true;
    }

    protected override void CreateWithOwner(GmPlayer owner)
    {
        base.CreateWithOwner(owner);
        m_homing_num = (int)owner.PlyParam.m_bomb_attack[(int)ApPlayerType.kSearch];
        // 18 lasers give (1 - 0.5) * 5 + 3 = 5.5, cut to 5; 36 or more give 3.
        m_homing_interval = Conv2HomingLaserInterval(m_homing_num);
    }

    protected override void BeginEndBomb()
    {
        // Keeps a repeated call from firing another ring.
        if (Ending) return;
        base.BeginEndBomb();
        CreateHomingLaser(m_homing_num);
    }

    /// <summary>The more lasers a ring has, the denser they come between: every 8 to 3 frames.</summary>
    private static int Conv2HomingLaserInterval(int num) => (int)((1f - VclMath.Clamp(num / 36f, 0f, 1f)) * 5f + 3f);

    private void CreateHomingLaser(int num)
    {
        // A count of 0 skips the loop, and with it the division.
        for (int i = 0; i < num; i++) FireLaser(VclMath.kAngle180 + i * (VclMath.kAngle360 / num));
    }

    private void FireLaser(int angle) => GmWorld.Instance.CreatePlyHomingLaser(
        Ship, Ship.GetGlobalPos(), angle, withVfx: false, isBomb: true, kHomingLaserAttack);
}
