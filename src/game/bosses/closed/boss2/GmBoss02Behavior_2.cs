/*
 * Runs the stage in which the turning ship brings its guns into play one after another.
 * SetupNormal starts a track of moves and a track of fire side by side; UpdateNormal keeps the
 * side guns aimed and ends the stage when the centre gun is dead, whether shot down or out of
 * time. SetupDisappear then branches on GmBoss02.IsBowFighting: either the ship swings away for
 * the bow's fight, or the hull is destroyed and the core leaves it.
 */
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>
/// The broadside: the ship turns over slowly, so that gun after gun comes to bear, and the side guns aim. The great gun in
/// the middle ends it.
/// </summary>
public sealed class GmBoss02Behavior_2(StgObject obj) : GmBoss02Behavior(obj)
{
    private const float kLifeTime = 2400f;

    private static readonly Vector2 kSideMuzzle = new(0f, -70f);
    private static readonly Vector2 kCenterMuzzle = new(0f, -60f);
    private static readonly Vector2 kSmallMuzzle = new(0f, -40f);

    /// <summary>
    /// Field initializers run before the base constructor, so this takes the obj parameter and not
    /// Ship. The cast throws if obj is not a Battleship.
    /// </summary>
    private readonly SideGuns m_side_guns = new((Battleship)obj);

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Ship.SetupForDefaultPartsAll();
        m_side_guns.Release();
        Body.Rotation = 63488;
        m_boss.SetLocalPos2f(CenterX + 50f, -300f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        Shake(GeCameraEffectType.kRandomShakeL, 120f);
        Timeline.Of(m_boss)
            .MoveTo(Width - 100f, 150f, 180f, VclActionTimingMode.kEaseOut)
            .MoveTo(CenterX + 30f, -20f, 120f, kSmooth)
            .Run();
    }

    protected override bool UpdateAppear(float elapsed)
    {
        m_side_guns.Aim(elapsed);
        return base.UpdateAppear(elapsed);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        ArmBody();
        ActivateParts(kBatteryCenter, kBatterySmallR2);
        Announce(GeCameraEffectType.kRandomShakeM, 20f);
        Timeline.Of(m_boss).Then(GetMoveAction()).Meanwhile.Then(GetFireAction()).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.5f, 390f, from: -VclMath.kAngle90);
        m_side_guns.Aim(elapsed);
        if (Ship.IsPartsDead(kBatteryCenter)) return true;
        // Past 2400 the guns are made to destroy themselves, but this update still returns false;
        // the check above ends the stage on a later one. The moves and their waits take 2180
        // frames, so they fit inside the limit.
        if (m_state_time > kLifeTime) SuicideParts(kBatteryCenter, kBatterySmallR2);
        return false;
    }

    protected override void SetupDisappear()
    {
        BreakOffBatteries();
        if (GmBoss02.IsBowFighting)
        {
            base.SetupDisappear();
            m_boss.ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: true);
            SwingAway();
            return;
        }
        // Below normal, CreateBehavior steps from grade 3 straight to grade 4, so no bow stage
        // follows and the hull has to go here.
        Body.Suicide();
        SendAway(kBatteryTop);
        base.SetupDisappear();
        m_boss.ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: true);
        LeaveShip(frames: 180f);
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        // Lasts as long as the 180 frames given to LeaveShip.
        Rumble(elapsed, 180f);
        return base.UpdateDisappear(elapsed);
    }

    protected override void SetupDead()
    {
        base.SetupDead();
        EnemyWords.SetSize(m_boss, 1.5f);
        m_boss.Acc *= new Vector2(1f, 1.5f);
        m_boss.ShowCoreWithVFX(is_vfx: false, is_begin_reverse_blend: false);
        SendAwayAll();
    }

    /// <summary>First against the clock until the bow points down, then almost once round.</summary>
    private VclAction GetMoveAction() => Timeline.Of(m_boss)
        .Then(TurnBody(38230, 600f)).Meanwhile.MoveBy(-80f, 0f, 600f, kSmooth)
        .Wait(60f)
        .Then(TurnBody(92160, 800f)).Meanwhile.MoveBy(80f, 20f, 800f, kSmooth)
        .Wait(120f)
        .Then(TurnBody(27904, 600f)).Meanwhile.MoveBy(-20f, 20f, 600f, kSmooth);

    /// <summary>
    /// Added up, the waits start the side guns at 30 and 50, the centre gun at 450 and the last
    /// small gun at 1010. The guns are looked up while this is built, so they must exist when
    /// SetupNormal runs.
    /// </summary>
    private VclAction GetFireAction()
    {
        Timeline fire = Timeline.Of(m_boss).Wait(30f);
        fire = Fire(fire, kBatterySideL, kBoss02_02_00, kSideMuzzle).Wait(20f);
        fire = Fire(fire, kBatterySideR, kBoss02_02_01, kSideMuzzle).Wait(60f);
        // Where FireSmall adds nothing, the wait after it still counts, so the big guns keep the
        // same times on each difficulty.
        fire = FireSmall(fire, kBatterySmallL2).Wait(90f);
        fire = Fire(fire, kBatterySideL, kBoss02_02_01, kSideMuzzle).Wait(60f);
        fire = FireSmall(fire, kBatterySmallL1).Wait(60f);
        fire = Fire(fire, kBatterySideR, kBoss02_02_00, kSideMuzzle).Wait(30f);
        fire = FireSmall(fire, kBatterySmallL0).Wait(100f);
        fire = Fire(fire, kBatteryCenter, kBoss02_02_03, kCenterMuzzle).Wait(500f);
        fire = FireSmall(fire, kBatterySmallR2).Wait(20f);
        fire = FireSmall(fire, kBatterySmallR1).Wait(40f);
        return FireSmall(fire, kBatterySmallR0);
    }

    private Timeline Fire(Timeline timeline, GmBoss02PartsType gun, GmBlaType script, Vector2 muzzle) =>
        timeline.FireFrom(Ship.GetParts(gun)!, script, kEndless, muzzle);

    /// <summary>They keep silent where the bow does.</summary>
    private Timeline FireSmall(Timeline timeline, GmBoss02PartsType gun) =>
        GmBoss02.IsBowFighting ? Fire(timeline, gun, kBoss02_02_02, kSmallMuzzle) : timeline;
}
