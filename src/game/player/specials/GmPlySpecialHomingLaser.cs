using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>A fan of homing lasers that opens backward from where it was used, two by two.</summary>
public sealed class GmPlySpecialHomingLaser(GmPlayer owner) : GmPlySpecial(owner, GmPlySpecialType.kHomingLaser)
{
    private const int kNumInWeak = 4;
    private const int kInterval = 2;
    private const float kStartDistance = 15f;

    // Half as far to either side as the lasers of a pair, and then wider with each laser
    private const int kToLeft = 30037;
    private const int kToRight = 35498;
    private const int kSpread = 1024;

    private int m_fire_count;

    protected override float RecoveryRate => Param.m_sp_homing_laser_gauge_speed;

    protected override float CancelRadius => 35f;

    /// <summary>The last laser ends it sooner.</summary>
    protected override float NormalLifeTime => 60f;

    private int Num => IsWeakened ? kNumInWeak : Param.m_sp_homing_laser_num;

    public override void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        base.OnUse(resetCoolTime, isAutoBomb);
        m_fire_count = 0;
        AddScreenShotGauge(longestDelay: 25f);
        CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        Shake(8f);
        if (IsHighQuality)
            GmVfxHelper.CreateCircleReverseAndDistortion(
                m_pos, 60f, 60f, 300f, 20f, 300f, 0, withHexMask: false, isPrior: false);
    }

    public override void Update(float elapsed)
    {
        float before = m_time;
        base.Update(elapsed);
        if (IsEnd) return;
        if (HasPassedMultiple(before, kInterval)) FireNext();
        if (m_fire_count >= Num) IsEnd = true;
    }

    /// <summary>An odd number begins with a single one straight back.</summary>
    private void FireNext()
    {
        if (m_fire_count == 0 && Num % 2 != 0)
        {
            Fire(VclMath.kAngle180);
            return;
        }
        int spread = m_fire_count * kSpread;
        Fire(kToLeft - spread);
        if (m_fire_count < Num) Fire(kToRight + spread);
    }

    private void Fire(int angle)
    {
        float attack = Param.m_sp_homing_laser_attack;
        if (Ship.IsSpHyper() && !m_is_auto_bomb) attack *= Param.m_sp_spark_attack;
        Vector2 pos = m_pos + Stg.StgObject.RotationToVec(angle, kStartDistance);
        GmWorld.Instance.CreatePlyHomingLaser(
            Ship, new Point3f(pos, Ship.GetLocalPos().z), angle, withVfx: false, isBomb: false, attack);
        m_fire_count++;
    }
}
