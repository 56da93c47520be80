/*
 * Runs the grade in which the ship leaves the hull and fights on its own; a subclass supplies the
 * scripts, the ship's path and its turning limits. SetupAppear moves the hull and casts the ship
 * off, SetupNormal wakes the guns and starts three timelines side by side, and UpdateNormal steers
 * and bobs hull and ship until the top turret is dead. SetupDisappear then burns out what is left
 * and runs GoOn as the bridge to the next grade.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Game;

/// <summary>
/// The ship casts off from the hull and fights before it, always with its bow toward the player. Its turret is its weak point.
/// </summary>
public abstract class GmBoss04BehaviorShip(StgObject obj) : GmBoss04Behavior(obj)
{
    private const float kLifeTime = 2100f;
    private const int kTurretTurn = 41;

    private static readonly Color4f s_ship_lit = new(0f, 0.65f, 0.65f, 1f);
    private static readonly Color4f s_guns_lit = new(0f, 1f, 1f, 1f);

    private bool m_is_fired_after_main_dead;

    protected GmEnemy Ship => Fort.GetParts(kShip)!;

    /// <summary>How far to both sides of straight ahead it turns after the player, and by how much a frame.</summary>
    protected abstract (int Range, int Turn) Aiming { get; }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        VclAction castOff = Timeline.Of(m_boss)
            .Wait(120f)
            .Do(_ => EnemyWords.LeaveCarrier(Ship))
            .Wait(20f)
            .Then(Ship.ActionMoveBy(0f, 50f, 60f, kSmooth))
            .Meanwhile.Then(LightUp());
        Timeline.Of(m_boss).MoveTo(CenterX, 20f, 180f, kSmooth).Meanwhile.Then(castOff).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        // AimShip and AimAtPlayer turn these two by themselves, so the hull's own rotation is kept
        // out of theirs.
        Fort.SetIsApplyBodyRotation(kShip, false);
        Fort.SetIsApplyBodyRotation(kShipBatteryTop, false);
        HideCore();
        ArmShip();
        WakeGuns();
        Timeline.Of(m_boss)
            .Then(GetMoveAction()).Meanwhile.Then(GetShipMoveAction()).Meanwhile.Then(GetFireAction())
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.5f, 90f, from: VclMath.kAngle90);
        BobShip(elapsed);
        AimShip(elapsed);
        AimAtPlayer(kShipBatteryTop, kTurretTurn, elapsed);
        // This check comes before the bow gun's, so if both guns die in the same frame the state
        // ends without the answer.
        if (Fort.IsPartsDead(kShipBatteryTop)) return true;
        if (Difficulty >= ApDifficulty.kHard && Fort.IsPartsDead(kShipBatteryMain) && !m_is_fired_after_main_dead)
        {
            m_is_fired_after_main_dead = true;
            Answer(kShip, AnswerToBowGun);
        }
        // Running out of time kills the turret instead of returning true, so the end still goes
        // through the check above in a later update.
        if (m_state_time > kLifeTime) Suicide(kShipBatteryTop);
        return false;
    }

    protected override void SetupDisappear()
    {
        BurnOutAwakeParts();
        BurnOut(Ship);
        base.SetupDisappear();
        Fort.GetParts(kShipBatteryTop)!.RotationVel = 120;
        GmEmyBehaviorFunctions.FallInward(Ship, 56, 0.004f, 0.005f);
        Timeline.Of(m_boss).Do(_ => Ship.CreateBombItem()).Then(GoOn()).Run();
    }

    /// <summary>What the ship fires when its bow gun is gone.</summary>
    protected abstract GmBlaType AnswerToBowGun { get; }

    protected abstract void WakeGuns();

    /// <summary>From the ship's fall to the next grade.</summary>
    protected virtual VclAction GoOn() => VclAction.Wait(30f);

    /// <summary>It hurts who touches it, but nothing hurts it.</summary>
    private void ArmShip()
    {
        // Keeps the colour that LightUp faded in, whatever Activate sets.
        Color4f lit = Ship.SubColor;
        Activate(kShip, kShip, isHarmless: false);
        Ship.IsInvincible = true;
        Ship.SubColor = lit;
    }

    private void AimShip(float elapsed)
    {
        (int range, int turn) = Aiming;
        // Straight ahead is kAngle180. A Range of 5376 lets the bow turn that far to either side
        // of it.
        GmEmyBehaviorFunctions.AimBetween(
            Ship, elapsed, turn, VclMath.kAngle180 - range, VclMath.kAngle180 + range, rate: 0.075f);
    }

    private void BobShip(float elapsed)
    {
        Vector2 pos = Ship.GetLocalPos2f();
        // The sine changes the current position step by step, so the bobbing adds to the path from
        // GetShipMoveAction instead of replacing it.
        pos.Y -= 0.3f * VclMath.Sin((int)(520f * Ship.Behavior!.StateTime)) * elapsed;
        Ship.SetLocalPos2f(pos);
    }

    private VclAction LightUp()
    {
        Timeline lights = Timeline.Of(m_boss);
        // Relies on the ship and its guns having consecutive values from kShip to
        // kShipBatteryWingR.
        for (GmBoss04PartsType parts = kShip; parts <= kShipBatteryWingR; parts++)
        {
            VclAction light = Fort.GetParts(parts)!.ActionSubColorTo(parts == kShip ? s_ship_lit : s_guns_lit, 60f);
            light.TimingMode = kSmooth;
            lights = lights.Meanwhile.Then(light);
        }
        return lights;
    }

    /// <summary>
    /// The steps put the hull 50, -50 and again 50 to the side of its start. With the wait they
    /// take 120 + 400 + 800 + 800 = 2120 frames, just longer than kLifeTime.
    /// </summary>
    private VclAction GetMoveAction() => Timeline.Of(m_boss)
        .Wait(120f)
        .MoveBy(50f, -10f, 400f, kSmooth)
        .MoveBy(-100f, 20f, 800f, kSmooth)
        .MoveBy(100f, -20f, 800f, kSmooth);

    protected abstract VclAction GetShipMoveAction();

    protected abstract VclAction GetFireAction();
}
