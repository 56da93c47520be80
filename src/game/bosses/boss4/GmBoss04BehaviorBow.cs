/*
 * Runs the grade in which the fortress fights with its bow. SetupNormal wakes the guns and starts
 * moving and firing side by side; UpdateNormal aims the top gun and returns true once it and the
 * great gun are dead. SetupDisappear then stops what still runs and lets the hull drift until
 * BreakDown.
 */
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Game;

/// <summary>
/// The bow: one great gun and one that aims, between tanks and rows of small ones. Without the great gun the machine pushes
/// forward, and the other fires all it has.
/// </summary>
public abstract class GmBoss04BehaviorBow(StgObject obj) : GmBoss04Behavior(obj)
{
    private const float kLifeTime = 2100f;
    private const int kTopTurn = 163;

    /// <summary>
    /// Set on the first push, so that the move and the answer start only once while the great gun
    /// stays dead.
    /// </summary>
    private bool m_is_moved_after_main_dead;

    /// <summary>How far it pushes forward without its great gun.</summary>
    protected abstract float Push { get; }

    /// <summary>What the other gun fires then.</summary>
    protected abstract void AnswerGreatGun();

    protected override void SetupNormal()
    {
        base.SetupNormal();
        // Otherwise UpdateParts would set its angle back to the hull's and undo AimAtPlayer.
        Fort.SetIsApplyBodyRotation(kBatteryTop, false);
        HideCore();
        WakeBow();
        Timeline.Of(m_boss).Then(GetMoveAction()).Meanwhile.Then(GetFireAction()).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.1f, 90f, from: -VclMath.kAngle90);
        AimAtPlayer(kBatteryTop, kTopTurn, elapsed);
        bool isMainDead = Fort.IsPartsDead(kBatteryMain);
        if (isMainDead && Fort.IsPartsDead(kBatteryTop)) return true;
        if (isMainDead && !m_is_moved_after_main_dead) PushForward();
        // Time is up: both guns are destroyed, and the check above ends the grade on a later
        // update.
        if (m_state_time > kLifeTime)
        {
            Suicide(kBatteryMain);
            Suicide(kBatteryTop);
        }
        return false;
    }

    protected override void SetupDisappear()
    {
        BurnOutAwakeParts();
        base.SetupDisappear();
        // Has to come before the new timeline runs, or that would be removed too.
        m_boss.RemoveActionAll();
        m_boss.Acc = new Vector2(0f, 0.005f);
        Timeline.Of(m_boss).MoveBy(0f, 30f, 2f).Wait(60f).Do(BreakDown).Run();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        const float burnFrames = 240f;
        Rumble(elapsed, burnFrames);
        return base.UpdateDisappear(elapsed);
    }

    protected virtual void WakeBow()
    {
        // Walks the enum in order, so this takes in the top gun and the six small ones as well.
        Activate(kBatteryMain, kBatterySmallR2);
        Activate(kTankFrontSmallL, kTankFrontLargeR);
    }

    private void PushForward()
    {
        m_is_moved_after_main_dead = true;
        m_boss.RunAction(m_boss.ActionMoveBy(0f, Push, 300f, kSmooth));
        AnswerGreatGun();
    }

    private void BreakDown(GmEnemy core)
    {
        core.Acc = Vec2f.Zero;
        Announce(GeCameraEffectType.kRandomShakeM, 10f);
        core.CreateBombItem(Fort.GetParts(kBody)!.GetGlobalPos2f() + new Vector2(0f, 200f));
    }

    /// <summary>
    /// The steps add up to 2120, just past kLifeTime, so the sway lasts as long as the fight can.
    /// </summary>
    private VclAction GetMoveAction() => Timeline.Of(m_boss)
        .Wait(120f)
        .MoveBy(-50f, -10f, 400f, kSmooth)
        .MoveBy(100f, 20f, 800f, kSmooth)
        .MoveBy(-100f, -20f, 800f, kSmooth);

    protected abstract VclAction GetFireAction();
}
