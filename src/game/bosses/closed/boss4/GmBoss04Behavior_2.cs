/*
 * Scripts the ship's fight as two separate timelines, one for its path and one for its guns, both
 * returned to the caller without being run. WakeGuns makes the guns ready. The fire plays a
 * limited round first and then starts the guns for good, with the wings going through
 * FireWingsInTurn.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Game;

/// <summary>The attack of the ship alone.</summary>
public sealed class GmBoss04Behavior_2(StgObject obj) : GmBoss04BehaviorShip(obj)
{
    protected override (int Range, int Turn) Aiming => (6144, 768);

    protected override GmBlaType AnswerToBowGun => kBoss04_02_06;

    protected override void WakeGuns()
    {
        Activate(kShipBatteryMain, kShipBatteryMain, isHarmless: false);
        // Goes by a first and a last part, so the order of the enum decides which guns are woken.
        Activate(kShipBatteryTop, kShipBatteryWingR);
        Announce(m_boss);
    }

    /// <summary>
    /// Only the first move is absolute. The others add up to 50 right and 20 down, which ends the
    /// path at CenterX + 50, 170 after 1400 frames of moving and 570 of waiting; x stays within 100
    /// of the centre.
    /// </summary>
    protected override VclAction GetShipMoveAction() => Timeline.Of(Ship)
        .MoveTo(CenterX, 150f, 120f, kSmooth).Wait(120f)
        .MoveBy(-100f, -40f, 180f, kSmooth).Wait(120f)
        .MoveBy(200f, 50f, 400f, kSmooth).Wait(30f)
        .MoveBy(-50f, -60f, 200f, kSmooth).Wait(150f)
        .MoveBy(-100f, 90f, 300f, kSmooth)
        .MoveBy(100f, -20f, 200f, kSmooth).Wait(150f);

    protected override VclAction GetFireAction()
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        Timeline fight = Timeline.OfMany(m_boss).Wait(60f);
        if (isNormal) fight = FirePair(fight, kShipBatteryWingL, kBoss04_02_03_0);
        fight = Fire(fight.Wait(60f), kShipBatteryTop, kBoss04_02_00).Wait(60f);
        fight = Fire(fight, kShipBatteryWingL, kBoss04_02_02).Wait(30f);
        fight = Fire(fight, kShipBatteryWingR, kBoss04_02_02).Wait(120f);
        fight = Fire(fight, kShipBatteryMain, kBoss04_02_01_0).Wait(30f);
        fight = FireWingsInTurn(fight, isNormal).Wait(30f);
        fight = FireWingsInTurn(fight, isNormal).Wait(30f);
        // This wait belongs to the condition, so below normal the endless round begins 300 frames
        // sooner.
        if (isNormal) fight = Fire(fight, kShipBatteryMain, kBoss04_02_04).Wait(300f);

        // From here on the guns fire for good, one after another.
        fight = Fire(fight, kShipBatteryTop, kBoss04_02_00, kEndless).Wait(60f);
        fight = Fire(fight, kShip, kBoss04_02_05).Wait(120f);
        fight = Fire(fight, kShipBatteryWingL, kBoss04_02_02, kEndless).Wait(30f);
        fight = Fire(fight, kShipBatteryWingR, kBoss04_02_02, kEndless).Wait(120f);
        fight = Fire(fight, kShip, kBoss04_02_05).Wait(30f);
        fight = Fire(fight, kShipBatteryMain, kBoss04_02_01_0, kEndless).Wait(60f);
        fight = FireWingsInTurn(fight, isNormal).Wait(60f);
        return Fire(fight, kShip, kBoss04_02_05, kEndless);
    }

    /// <summary>
    /// Right wing, ten frames, then left wing. The wait is kept when isFiring is false, so a silent
    /// turn takes as long and the steps after it do not shift.
    /// </summary>
    private Timeline FireWingsInTurn(Timeline fight, bool isFiring)
    {
        if (isFiring) fight = Fire(fight, kShipBatteryWingR, kBoss04_02_03_0);
        fight = fight.Wait(10f);
        return isFiring ? Fire(fight, kShipBatteryWingL, kBoss04_02_03_0) : fight;
    }
}
