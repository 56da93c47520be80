/*
 * Fights the wing battle in phases. SetupNormal opens it with the left wing, and BeginPhase moves
 * on to the break and then to the right wing; each step starts a Timeline on m_boss that moves the
 * ship and, for a wing, starts its guns. The break ends when its Timeline has run out, but a one
 * winged ship skips the rest and leaves. Otherwise the battle ends with the death of
 * kBatteryCenter. Guns that outlive the time of their wing are made to destroy themselves.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>
/// The wings. The ship comes in from the right and shows its left one. When that has broken, it shoots off, comes back on the
/// other side and fights with the right one and the great gun in the middle.
/// </summary>
public sealed class GmBoss02ReBehavior_3(StgObject obj) : GmBoss02Behavior(obj)
{
    /// <summary>
    /// Shorter than the move of a wing, which takes 600 + 60 + 600 = 1260 frames, so the last turn
    /// is cut off if the wing is still alive.
    /// </summary>
    private const float kWingLifeTime = 1200f;

    private static readonly Color4f kLines = new(0.5f, 1f, 0.8f, 0.6f); // on the ground, once it is empty

    private static readonly Vector2 kSideMuzzle = new(0f, -30f);
    private static readonly Vector2 kSmallMuzzle = new(0f, -30f);
    private static readonly Vector2 kCenterMuzzle = new(0f, -60f);

    private readonly SideGuns m_side_guns = new((Battleship)obj);
    private PhaseType m_phase = PhaseType.kLeftWing;
    /// <summary>
    /// Counts only in UpdateNormal and starts again from 0 in BeginPhase, so the left wing's time
    /// doesn't include the entrance.
    /// </summary>
    private float m_phase_time;

    private enum PhaseType
    {
        kLeftWing,
        kBreakLeftWing,
        kRightWing,
    }

    private GmBoss02Re Remix => (GmBoss02Re)m_boss;

    private static bool IsNormal => Difficulty >= ApDifficulty.kNormal;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Ship.SetupForDefaultPartsAll();
        m_side_guns.Release();
        // Rotations count 65536 to the full turn, so the ship starts at about 281 degrees and
        // turns to 45602, about 250.5.
        Body.Rotation = 51200;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        Shake(GeCameraEffectType.kRandomShakeM, 120f);
        m_boss.SetLocalPos2f(Width + 250f, 300f);
        Timeline.Of(m_boss)
            .MoveTo(CenterX + 20f, -20f, 120f, VclActionTimingMode.kEaseOut)
            .Meanwhile.Then(TurnBody(45602, 120f, VclActionTimingMode.kEaseOut))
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
        ActivateParts(kBatterySideL, kBatterySideL);
        ActivateParts(kBatterySmallL0, kBatterySmallL2);
        Announce(GeCameraEffectType.kRandomShakeM, 20f);
        Timeline move = Timeline.Of(m_boss)
            .Then(TurnBody(38230, 600f)).Meanwhile.MoveBy(-80f, 0f, 600f, kSmooth)
            .Wait(60f)
            .Then(TurnBody(40448, 600f)).Meanwhile.MoveBy(20f, 0f, 600f, kSmooth);
        Timeline.Of(m_boss).Then(move).Meanwhile.Then(FireLeftWing()).Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.5f, 390f, from: -VclMath.kAngle90);
        m_side_guns.Aim(elapsed);
        m_phase_time += elapsed;
        switch (m_phase)
        {
            case PhaseType.kLeftWing:
                // Guns that die by the time limit lead through this same check in a later update,
                // so the break runs as if the player had won.
                if (IsLeftWingDead()) BeginPhase(PhaseType.kBreakLeftWing);
                else if (m_phase_time > kWingLifeTime) SuicideLeftWing();
                break;
            case PhaseType.kBreakLeftWing:
                // BeginPhase has already run BreakLeftWing in an earlier update, but its first
                // step waits 90 frames, so ShootOff has not run yet when the state ends here.
                if (Remix.IsOneWinged)
                {
                    DropRightWing();
                    return true;
                }
                UpdateBreak();
                break;
            case PhaseType.kRightWing:
                if (m_phase_time > kWingLifeTime) SuicideParts(kBatteryCenter, kBatterySmallR2);
                break;
        }
        // Only the gun in the middle decides; the side gun and the small guns of the right wing
        // may still be alive.
        return Ship.IsPartsDead(kBatteryCenter);
    }

    protected override void SetupDisappear()
    {
        bool isLastOfShip = Remix.NextGrade == GmBoss02Re.kCoreGrade;
        BreakOffBatteries();
        if (isLastOfShip)
        {
            Body.Suicide();
            SendAway(kBatteryTop);
        }
        base.SetupDisappear();
        m_boss.ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: true);
        ClearGround();
        if (isLastOfShip) LeaveShip(frames: 120f);
        else SwingAway();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        BurnAway(elapsed);
        return base.UpdateDisappear(elapsed);
    }

    /// <summary>
    /// The waits alone put the starts at 30, 120, 210, 270 and 360 frames. A gun that the
    /// difficulty leaves out keeps its wait, so the others don't move up: on easy only
    /// kBatterySmallL1 joins the side gun, at 270.
    /// </summary>
    private Timeline FireLeftWing()
    {
        Timeline fire = Fire(Timeline.Of(m_boss).Wait(30f), kBatterySideL, kBoss02Re_03_01, kSideMuzzle).Wait(90f);
        fire = FireSmall(fire, kBatterySmallL2, ApDifficulty.kNormal).Wait(90f);
        fire = Fire(fire, kBatterySideL, kBoss02Re_03_02, kSideMuzzle).Wait(60f);
        fire = FireSmall(fire, kBatterySmallL1, ApDifficulty.kEasy).Wait(90f);
        return FireSmall(fire, kBatterySmallL0, ApDifficulty.kNormal);
    }

    /// <summary>
    /// Here the starts come at 0, 60, 120, 180, 210, 270, 330 and 360 frames. Below normal only the
    /// first two are left, the side gun and the gun in the middle with one script each; the seventh
    /// needs hard.
    /// </summary>
    private Timeline FireRightWing()
    {
        Timeline fire = Fire(Timeline.Of(m_boss), kBatterySideR, kBoss02Re_03_01, kSideMuzzle).Wait(60f);
        fire = Fire(fire, kBatteryCenter, kBoss02Re_03_04, kCenterMuzzle).Wait(60f);
        fire = FireSmall(fire, kBatterySmallR2, ApDifficulty.kNormal).Wait(60f);
        if (IsNormal) fire = Fire(fire, kBatteryCenter, kBoss02Re_03_05, kCenterMuzzle);
        fire = fire.Wait(30f);
        if (IsNormal) fire = Fire(fire, kBatterySideR, kBoss02Re_03_03, kSideMuzzle);
        fire = FireSmall(fire.Wait(60f), kBatterySmallR1, ApDifficulty.kNormal).Wait(60f);
        if (Difficulty >= ApDifficulty.kHard) fire = Fire(fire, kBatterySideR, kBoss02Re_03_02, kSideMuzzle);
        return FireSmall(fire.Wait(30f), kBatterySmallR0, ApDifficulty.kNormal);
    }

    private Timeline Fire(Timeline timeline, GmBoss02PartsType gun, GmBlaType script, Vector2 muzzle) =>
        timeline.FireFrom(Ship.GetParts(gun)!, script, kEndless, muzzle);

    private Timeline FireSmall(Timeline timeline, GmBoss02PartsType gun, ApDifficulty from) =>
        Difficulty >= from ? Fire(timeline, gun, kBoss02Re_03_00, kSmallMuzzle) : timeline;

    private bool IsLeftWingDead() => Ship.IsPartsDead(kBatterySideL) && Ship.IsPartsDead(kBatterySmallL0) &&
        Ship.IsPartsDead(kBatterySmallL1) && Ship.IsPartsDead(kBatterySmallL2);

    private void SuicideLeftWing()
    {
        SuicideParts(kBatterySideL, kBatterySideL);
        SuicideParts(kBatterySmallL0, kBatterySmallL2);
    }

    /// <summary>They leave with the ship, unbeaten.</summary>
    private void DropRightWing()
    {
        Remove(kBatteryCenter);
        Remove(kBatterySideR);
        for (GmBoss02PartsType gun = kBatterySmallR0; gun <= kBatterySmallR2; gun++) Remove(gun);

        void Remove(GmBoss02PartsType gun) => Ship.GetParts(gun)!.RequestRemove();
    }

    /// <summary>
    /// Meant for the two later phases: the first is the field's initial value, and whatever isn't
    /// the break shows the right wing.
    /// </summary>
    private void BeginPhase(PhaseType phase)
    {
        m_phase = phase;
        m_phase_time = 0f;
        if (phase == PhaseType.kBreakLeftWing) BreakLeftWing();
        else ShowRightWing();
    }

    // From one side to the other

    private void BreakLeftWing()
    {
        StgKit.VanishEnemyBulletAll(isForce: true);
        Shake(GeCameraEffectType.kRandomShakeM, 120f);
        // The steps come at 90, 100 and 220 frames, and the flight back ends at 340. It goes from
        // (-200, -200) by (390, 200) to (190, 0).
        Timeline.Of(m_boss)
            .Wait(90f).Do(ShootOff)
            .Wait(10f).Do(LeaveWreck)
            .Wait(120f).Do(ComeBack)
            .MoveBy(390f, 200f, 120f, VclActionTimingMode.kEaseOut)
            .Meanwhile.Then(TurnBody(28125, 120f, VclActionTimingMode.kEaseOut))
            .Run();
    }

    private void UpdateBreak()
    {
        const float burnFrames = 150f;
        // Sparks go on for 60 frames after the launch at 90, and the blaze fills only the frames
        // from 120 to 150.
        if (m_phase_time < burnFrames)
        {
            if (IsBetweenMultipleTime(8)) Spark();
            if (m_phase_time > 120f) Blaze();
        }
        if (IsEndAction()) BeginPhase(PhaseType.kRightWing);
    }

    private void Spark()
    {
        const float reach = 50f;
        float x = GmRandom.RandfBound(-reach, reach); // x first, for replays
        Vector2 offset = new(x, GmRandom.RandfBound(-reach, reach));
        GmWorld.Instance.CreateVfx(GmVfxType.kCircleReverseS, m_boss.GetGlobalPos2f() + offset);
    }

    private void ShootOff(GmEnemy core)
    {
        // The ship speeds up along its heading: it starts at 3 per frame, and each frame adds 0.2
        // * 3 = 0.6.
        Vector2 vel = 3f * Body.GetDir();
        core.SetVelAndAcc(vel, 0.2f * vel);
        // Stays so through the flight and the return, until ShowRightWing takes it back.
        Body.IsHarmless = true;
        CmnSound.PlaySe(CmnSeType.kEnemyChargeEnd);
        Shake(GeCameraEffectType.kRandomShakeL, 60f);
        Crack(core);
    }

    private void LeaveWreck(GmEnemy core)
    {
        EnemyWords.LeaveCarrier(Ship.GetParts(kBatterySideL)!);
        Crack(core);
    }

    private void ComeBack(GmEnemy core)
    {
        // Must come first, as the core still has the speed and acceleration from ShootOff, which
        // would add to the MoveBy that follows.
        Stop(core);
        core.SetLocalPos2f(-200f, -200f);
        Body.Rotation = 20480;
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        Shake(GeCameraEffectType.kRandomShakeM, 120f);
    }

    private void ShowRightWing()
    {
        Announce(GeCameraEffectType.kRandomShakeM, 20f);
        Body.IsHarmless = false;
        ActivateParts(kBatteryCenter, kBatteryCenter);
        ActivateParts(kBatterySideR, kBatterySideR);
        ActivateParts(kBatterySmallR0, kBatterySmallR2);
        Timeline move = Timeline.Of(m_boss)
            .Then(TurnBody(21845, 600f)).Meanwhile.MoveBy(-20f, 20f, 600f, kSmooth)
            .Wait(60f)
            .Then(TurnBody(27136, 600f)).Meanwhile.MoveBy(20f, 30f, 600f, kSmooth);
        Timeline.Of(m_boss).Then(move).Meanwhile.Then(FireRightWing()).Run();
    }

    private static void Crack(GmEnemy core) => OpenRing(core, frames: 30f, outer: (150f, 170f), inner: (140f, 170f));

    /// <summary>Only lines are left below the core.</summary>
    private static void ClearGround()
    {
        GmStage stage = GmWorld.Instance.Stage;
        // With no wait and no duration the ground changes in one go, just after the core is shown.
        stage.ChangeGridColor(GmStageDrawType.kGrid3D, kLines, wait: 0f, duration: 0f);
        stage.SetDrawType(GmStageDrawTypeFlag.kGrid3D, wait: 0f);
        stage.GetLayer(GmStageLayerType.kNormal0)!.CloseVertically(duration: 0f);
    }
}
