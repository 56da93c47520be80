/*
 * Runs the battle with the four rockets on top of the base class, which decides when it is over.
 * Each update first counts the time since each rocket's death and rebuilds it once when its wait
 * is over, then asks the base class, and pays the bonus if no rocket had to be rebuilt. How the
 * ship leaves depends on the grade that follows, read into m_next at construction: it swings away,
 * shoots off, or breaks up and leaves the core.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>The rockets. Each comes back once, after a while: who destroys all four before that gets a bonus.</summary>
public sealed class GmBoss02ReBehavior_2(StgObject obj) : GmBoss02BehaviorRockets(obj, descentFrames: 105f)
{
    private const float kRevivalWait = 180f;
    private const float kBurnFrames = 170f;

    private readonly float[] m_rocket_revival_wait = new float[kRocketNum];
    private readonly bool[] m_is_rocket_revived = new bool[kRocketNum];
    private readonly int m_next = ((GmBoss02Re)obj).NextGrade;

    protected override GmBlaType FirstAnswer => kBoss02Re_02_04;

    protected override GmBlaType SecondAnswer => kBoss02Re_02_05;

    private GmBoss02Re Remix => (GmBoss02Re)m_boss;

    /// <summary>The ship breaks up here, and the core stays.</summary>
    private bool IsLastOfShip => m_next == GmBoss02Re.kCoreGrade;

    protected override void SetupNormal()
    {
        base.SetupNormal();
        for (GmBoss02PartsType rocket = kRocketL0; rocket <= kRocketR1; rocket++) Ship.GetParts(rocket)!.SetupLifeInChapter();
    }

    /// <summary>With a fleet, which has more to come, the rockets share what each does otherwise.</summary>
    protected override void Ignite(GmBoss02PartsType rocket)
    {
        GmEnemy parts = Ship.GetParts(rocket)!;
        parts.RunBltEmitterBLA(kBoss02Re_02_00, kEndless);
        // With a fleet the outer pair adds only kBoss02Re_02_01 and the inner pair only
        // kBoss02Re_02_03; without one each rocket runs both besides the shared script.
        // UpdateRevival comes through here too, so a rebuilt rocket gets the same set.
        bool isOuter = rocket is kRocketL0 or kRocketR0;
        if (isOuter || !Remix.IsFleet) parts.RunBltEmitterBLA(kBoss02Re_02_01, kEndless);
        if (!isOuter || !Remix.IsFleet) parts.RunBltEmitterBLA(kBoss02Re_02_03, kEndless);
    }

    protected override bool UpdateNormal(float elapsed)
    {
        // Comes before the base check, so a rocket rebuilt in this very update has its flag set
        // before the bonus is decided.
        for (int i = 0; i < kRocketNum; i++) UpdateRevival(i, elapsed);
        if (!base.UpdateNormal(elapsed)) return false;
        if (m_state_time <= kLifeTime && !m_is_rocket_revived.AsSpan().Contains(true)) Reward();
        return true;
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        if (m_next == GmBoss02Re.kBowGrade)
        {
            m_boss.ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: true);
            SwingAway();
            return;
        }
        if (!IsLastOfShip)
        {
            ShootOff(sinkFrames: 120f, leanAfter: 30f, leanFrames: 90f, braceAfter: 60f).Wait(60f).Run();
            return;
        }
        Body.Suicide();
        SendAway(kBatteryTop);
        m_boss.ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: true);
        Ship.SetFree();
        Timeline.Of(m_boss).MoveBy(0f, 170f, 120f, kSmooth).Do(Launch).Wait(120f).Run();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        if (m_next == GmBoss02Re.kBowGrade) BurnAway(elapsed);
        else if (m_state_time < kBurnFrames) Rumble(elapsed, kBurnFrames);
        return base.UpdateDisappear(elapsed);
    }

    /// <summary>The wrecks of the rockets stay behind.</summary>
    protected override void Launch(GmEnemy core)
    {
        if (IsLastOfShip)
        {
            Ring(core);
            core.CreateBombItem();
        }
        else
        {
            base.Launch(core);
        }
        for (GmBoss02PartsType rocket = kRocketL0; rocket <= kRocketR1; rocket++) EnemyWords.LeaveCarrier(Ship.GetParts(rocket)!);
    }

    private void UpdateRevival(int index, float elapsed)
    {
        // Counts on the four rockets being neighbours in the enum, from kRocketL0 to kRocketR1, as
        // the loops above do.
        GmBoss02PartsType type = kRocketL0 + index;
        // A rebuilt rocket that dies again stays dead, as its flag ends the method here.
        if (m_is_rocket_revived[index] || !Ship.IsPartsDead(type)) return;
        m_rocket_revival_wait[index] += elapsed;
        // At one frame per update the wait reads 179, then 180, and the 180th update that finds
        // the rocket dead rebuilds it.
        if (m_rocket_revival_wait[index] < kRevivalWait) return;
        m_is_rocket_revived[index] = true;
        GmEnemy rocket = Remix.RecreateParts(type);
        ActivateParts(type, type);
        Ignite(type);
        if (Difficulty >= ApDifficulty.kHard) rocket.RunBltEmitterBLA(kBoss02Re_02_02, 1);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear);
        Shake(GeCameraEffectType.kRandomShakeM, 10f);
        OpenRing(rocket, frames: 45f, outer: (60f, 200f), inner: (20f, 200f));
    }

    private static void Reward()
    {
        GmWorld.Instance.NotifyBonus(isCreateBombCarrier: true);
        GmStats.Instance.NotifyDestroyBoss02Re02NoRespawn();
    }
}
