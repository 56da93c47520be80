/*
 * Runs the grade of the stern, which lasts until both back guns and the cockpit are dead.
 * SetupNormal wakes the parts and starts the subclass's fire, and UpdateNormal aims the guns, lets
 * the cockpit answer once and watches for the end. SetupDisappear breaks up the hull and uncovers
 * the core for the next grade, while SetupDead does a shorter version of the same when the core
 * itself dies.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Game;

/// <summary>The stern: the cockpit between two guns that guard a side each, and two tanks. With it the whole hull falls apart.</summary>
public abstract class GmBoss04BehaviorStern(StgObject obj) : GmBoss04Behavior(obj)
{
    private const float kLifeTime = 1800f;

    /// <summary>
    /// Set with the first answer, because the condition for it stays true on later updates.
    /// </summary>
    private bool m_is_fired_after_back_dead;

    /// <summary>What the cockpit fires once both guns beside it are gone.</summary>
    protected abstract GmBlaType AnswerToBackGuns { get; }

    protected abstract float RestBeforeCore { get; }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Timeline.Of(m_boss).MoveTo(CenterX, 170f, 300f, kSmooth).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        Fort.SetIsApplyBodyRotation(kBatteryBackL, false);
        Fort.SetIsApplyBodyRotation(kBatteryBackR, false);
        HideCore();
        WakeStern();
        Announce(m_boss);
        RunAction(GetFireAction());
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.2f, 390f, from: -VclMath.kAngle90);
        AimBackBatteries(elapsed);
        bool isBackDead = Fort.IsPartsDead(kBatteryBackL) && Fort.IsPartsDead(kBatteryBackR);
        // Tested before the answer, so a cockpit that dies together with the last gun no longer
        // fires it.
        if (isBackDead && Fort.IsPartsDead(kBatteryCockpit)) return true;
        if (isBackDead && Difficulty >= ApDifficulty.kNormal && !m_is_fired_after_back_dead)
        {
            m_is_fired_after_back_dead = true;
            Answer(kBatteryCockpit, AnswerToBackGuns);
        }
        if (m_state_time > kLifeTime)
        {
            // Covers both guns and the cockpit through their consecutive enum values. It runs
            // again on later updates until the check above sees them dead.
            for (GmBoss04PartsType parts = kBatteryBackL; parts <= kBatteryCockpit; parts++) Suicide(parts);
        }
        return false;
    }

    protected override void SetupDisappear()
    {
        // Goes through the seats by slot, tanks and front parts included, so nothing that still
        // stands is left out when the hull scatters.
        for (int slot = 0; slot < Fort.Seats.Length; slot++) BurnOut(m_boss.GetParts(slot));
        base.SetupDisappear();
        Fort.GetParts(kBody)!.Acc = new Vector2(0f, 0.003f);
        // The waits add up: the hull scatters after 2 frames, the core shows after 12 and the bomb
        // item comes after 112. RestBeforeCore is added to that, so a rest of 10 ends the timeline
        // at 122.
        Timeline.Of(m_boss)
            .MoveBy(0f, 30f, 2f)
            .Do(ScatterHull)
            .Wait(10f).Do(RevealCore)
            .Wait(100f).Do(static core => core.CreateBombItem())
            .Wait(RestBeforeCore)
            .Run();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        PlayBlows(240f);
        return base.UpdateDisappear(elapsed);
    }

    /// <summary>Only if the core can die here.</summary>
    protected override void SetupDead()
    {
        base.SetupDead();
        Timeline.Of(m_boss)
            .MoveBy(0f, 30f, 2f)
            .Do(ScatterHull)
            .Wait(10f).Do(static core => ((GmBoss)core).ShowCoreWithVFX(is_vfx: false, is_begin_reverse_blend: false))
            .Run();
    }

    protected virtual void WakeStern()
    {
        Activate(kBatteryBackL, kBatteryCockpit);
        Activate(kTankBackL, kTankBackR);
    }

    protected virtual void RevealCore(GmEnemy core) =>
        ((GmBoss)core).ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: true);

    protected abstract VclAction GetFireAction();
}
