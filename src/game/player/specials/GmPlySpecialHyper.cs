/*
 * Runs a special that strengthens the ship for a limited time. OnUse starts the base class's
 * clock, switches the ship over with StartSpHyper and plays the opening effects; Update keeps a
 * ring of particles around the ship while the special lasts. OnEnd undoes this with EndSpHyper,
 * stops the looping sound and clears shots if the ship is still alive. Each start needs its one
 * end, so OnDead calls OnEnd itself when death comes in the middle of a run.
 */
using Quorvane.Audio;

namespace Quorvane.Game;

/// <summary>Everything that the ship fires is stronger for a while, and enemies can't ram it.</summary>
public sealed class GmPlySpecialHyper(GmPlayer owner) : GmPlySpecial(owner, GmPlySpecialType.kHyper)
{
    /// <summary>
    /// In frames. Serves both the weakened form and an automatic bomb, so a change here shortens or
    /// lengthens both.
    /// </summary>
    private const float kShortLifeTime = 60f;

    private static readonly Color4f kCircleParticleColor = new(0.6132076f, 0.4864089f, 0.1937967f, 1f);
    private static readonly Color4f kParticleColor = new(0.4f, 0.5f, 0.5f, 1f);

    /// <summary>
    /// Kept between uses; only pos is filled in anew, just before the burst is created.
    /// </summary>
    private GmParticleHelper.RepulsionParam m_repulsion_param = new()
    {
        radius = 90f, size = new Vector2(120f, 2f), dir_num = 3, sequence_num = 2, speed_min = 5.5f, speed_max = 10.5f,
        life_time_min = 12f, life_time_max = 15f, color = kParticleColor, alpha_from = 0.5f,
    };

    private GmParticleHelper.AttractionParam m_attraction_param = new()
    {
        radius_min = 200f, radius_max = 250f, size = new Vector2(30f, 6f), dir_num = 7, sequence_num = 3,
        life_time_min = 6f, life_time_max = 8f, color = kParticleColor, alpha_from = 0.7f,
    };

    protected override float RecoveryRate => Param.m_sp_spark_gauge_speed;

    protected override float CancelRadius => Param.m_sp_spark_cancel_range;

    protected override float NormalLifeTime => Param.m_sp_spark_duration;

    protected override float WeakenedLifeTime => kShortLifeTime;

    public override void OnUse(bool resetCoolTime, bool isAutoBomb)
    {
        base.OnUse(resetCoolTime, isAutoBomb);
        // An automatic bomb gets the short time even when the special is not weakened.
        if (isAutoBomb) m_custom_life_time = kShortLifeTime;
        AddScreenShotGauge(longestDelay: 25f);
        Shake(14f);
        Ship.StartSpHyper();
        CreateBeginVfx();
    }

    public override void Update(float elapsed)
    {
        const float ringWidth = 50f;
        base.Update(elapsed);
        // The base update may have ended the special in this very frame, so the check has to come
        // after it.
        if (IsEnd) return;
        // The ring follows the glow behind the ship: a glow 200 wide gives an inner radius of 74
        // and an outer one of 124.
        float radius = Ship.GetBackGlowSize(out _).X * 0.37f;
        GmEmyBehaviorFunctions.CircleParticle(Ship, m_time, kCircleParticleColor, 10, radius, radius + ringWidth, 25f);
    }

    public override void DrawFront()
    {
        if (!IsEnd) DrawRestTime(Ship.GetGlobalPos2f());
    }

    public override void OnDead()
    {
        // A special that has already ended must not call EndSpHyper a second time.
        if (!IsEnd) OnEnd(isDead: true);
        base.OnDead();
    }

    protected override void OnEnd(bool isDead)
    {
        Shake(14f);
        Ship.EndSpHyper();
        Vector2 pos = Ship.GetGlobalPos2f();
        CreateEndVfx(pos);
        if (isDead) return;
        // The ship has moved since the use began, so the centre is brought to it before shots are
        // cancelled. The radius is half of the usual one: a range of 200 clears 100.
        m_pos = pos;
        CancelShots(CancelRadius * 0.5f);
    }

    private void CreateBeginVfx()
    {
        CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        // The loop runs until CreateEndVfx stops it. It is not started once the boss is destroyed,
        // while the stop is sent in either case.
        if (!GmMain.Instance.IsBossDestroyed()) CmnSound.PlaySe(CmnSeType.kPlySpHyperLoop);
        if (IsHighQuality)
        {
            GmVfxHelper.CreateCircleReverseAndDistortion(
                m_pos, 12f, 80f, CancelRadius, 0f, CancelRadius, 0, withHexMask: true, isPrior: false);
            m_repulsion_param.pos = m_pos;
            GmParticleHelper.CreateRepulsion(m_repulsion_param);
        }
        GmPlyWeaponVfx.SweepRing(m_pos, CancelRadius);
        GmPlyWeaponVfx.PulseBlur(m_pos, 0.5f, backFrames: 10f);
        GmPlyWeaponVfx.RushOut(Ship);
    }

    private void CreateEndVfx(Vector2 pos)
    {
        CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        CmnSound.StopSe(CmnSeType.kPlySpHyperLoop);
        GmPlyWeaponVfx.FlashHex(Ship, 300f, 50f, 10f);
        if (IsHighQuality)
        {
            GmVfxHelper.CreateCircleReverseAndDistortion(
                pos, 10f, 220f, 0f, 180f, 0f, 0, withHexMask: false, isPrior: false);
            m_attraction_param.pos = pos;
            GmParticleHelper.CreateAttraction(m_attraction_param);
        }
        GmPlyWeaponVfx.PulseBlur(pos, 0.5f, backFrames: 12f);
        GmPlyWeaponVfx.RushIn(Ship);
    }
}
