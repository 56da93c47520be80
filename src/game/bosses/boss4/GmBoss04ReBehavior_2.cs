/*
 * Supplies the ship grade with its guns, its path, its order of fire and two flying bits. It also
 * covers the fortress without a stern: SetupDisappear then sends the hull away, and GoOn brings
 * out the core, which the stern grade would otherwise do. With a stern, GoOn only waits as in the
 * base.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Game;

/// <summary>
/// The ship casts off, and from normal on two guns fly beside it. Where the fortress has no stern, the hull sinks with its
/// ship and the core comes out.
/// </summary>
public sealed class GmBoss04ReBehavior_2(StgObject obj) : GmBoss04BehaviorShip(obj)
{
    private GmBoss04Re Remix => (GmBoss04Re)m_boss;

    protected override (int Range, int Turn) Aiming => (5376, 640);

    protected override GmBlaType AnswerToBowGun => kBoss04Re_02_04;

    protected override void WakeGuns()
    {
        Activate(kShipBatteryMain, kShipBatteryMain, isHarmless: false);
        // The top turret and both wing guns, by their consecutive enum values. The bow gun is
        // woken apart from them because it alone is passed isHarmless: false.
        Activate(kShipBatteryTop, kShipBatteryWingR);
        Announce(GeCameraEffectType.kRandomShakeM, 10f);
        if (Difficulty < ApDifficulty.kNormal) return;
        ReleaseBit(180f);
        ReleaseBit(-180f);
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        // Only where the stern is missing; otherwise the body is still needed for the next grade.
        if (Remix.IsWithoutStern) SendAway(Fort.GetParts(kBody)!);
    }

    protected override VclAction GoOn()
    {
        if (!Remix.IsWithoutStern) return base.GoOn();
        VclAction reveal = Timeline.Of(m_boss)
            .Wait(90f).Do(static core => ((GmBoss)core).ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: true));
        // The core goes to its place in 240 frames and is shown after 90, while still on the way.
        // The last grade counts on it being at this point and skips its own move.
        return Timeline.Of(m_boss).MoveTo(CenterX, 170f, 240f, kSmooth).Meanwhile.Then(reveal);
    }

    /// <summary>
    /// The sideways steps add up to 0 and the others to 20, so the path itself ends 20 below the
    /// 150 it started from. Moves and waits take 2000 frames, a little less than the 2100 the grade
    /// may last.
    /// </summary>
    protected override VclAction GetShipMoveAction() => Timeline.Of(Ship)
        .MoveTo(CenterX, 150f, 120f, kSmooth).Wait(150f)
        .MoveBy(-50f, -40f, 180f, kSmooth).Wait(120f)
        .MoveBy(100f, 50f, 400f, kSmooth).Wait(30f)
        .MoveBy(-50f, -60f, 200f, kSmooth).Wait(150f)
        .MoveBy(-100f, 90f, 300f, kSmooth)
        .MoveBy(100f, -20f, 200f, kSmooth).Wait(150f);

    protected override VclAction GetFireAction()
    {
        // The number of bow gun salvos in the closing part, by difficulty. That gun is not
        // endless, unlike the others there.
        int salvos = By(2, 2, 3, 3, 4);
        Timeline fight = Fire(Timeline.OfMany(m_boss).Wait(10f), kShipBatteryMain, kBoss04Re_02_00).Wait(60f);
        if (Difficulty >= ApDifficulty.kNormal) fight = FirePair(fight, kShipBatteryWingL, kBoss04Re_02_05);
        fight = Fire(fight.Wait(60f), kShipBatteryTop, kBoss04Re_02_01).Wait(90f);
        fight = FirePair(fight, kShipBatteryWingL, kBoss04Re_02_02).Wait(120f);
        fight = FireWingsInTurn(fight).Wait(30f);
        fight = FireWingsInTurn(fight).Wait(30f);
        fight = Fire(fight, kShipBatteryMain, kBoss04Re_02_00).Wait(120f);
        fight = FireWingsInTurn(fight).Wait(30f);
        fight = Fire(fight, kShipBatteryTop, kBoss04Re_02_01).Wait(60f);
        fight = Fire(fight, kShip, kBoss04Re_02_03).Wait(120f);

        // From here on the guns fire for good, one after another.
        fight = FirePair(fight, kShipBatteryWingL, kBoss04Re_02_02, kEndless).Wait(120f);
        fight = Fire(fight, kShip, kBoss04Re_02_03).Wait(30f);
        fight = Fire(fight, kShipBatteryMain, kBoss04Re_02_00, salvos).Wait(60f);
        fight = Fire(fight, kShipBatteryTop, kBoss04Re_02_01, kEndless);
        // One more turn of the wing guns, on top of the endless pair started above.
        fight = FireWingsInTurn(fight).Wait(60f);
        return Fire(fight, kShip, kBoss04Re_02_03, kEndless);
    }

    /// <summary>
    /// The right wing gun fires first and the left one follows 10 frames later.
    /// </summary>
    private Timeline FireWingsInTurn(Timeline fight) =>
        Fire(Fire(fight, kShipBatteryWingR, kBoss04Re_02_05).Wait(10f), kShipBatteryWingL, kBoss04Re_02_05);

    private void ReleaseBit(float x)
    {
        // These bonds tie a bit to the ship, so that it goes when its parent dies or disappears.
        const StgObject.Attribute bonds =
            StgObject.Attribute.kParentSyncDeadDisappear | StgObject.Attribute.kParentSyncDisappear;
        EnemyWords.SpawnOn(Ship, GmEnemyType.kBoss04ReShipBit, Vec2f.Zero, bonds, new GmEnemyCreateSpecWork(x, 140f))
            .SetupLifeInChapter();
    }
}
