/*
 * Scripts the guns of the bow as one timeline, which GetFireAction builds and returns without
 * running it. A first round lets the guns speak in limited runs, and a second starts them again
 * with kEndless, one by one, so that their fire piles up. Difficulty adds steps to the same chain.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Game;

/// <summary>The attack of the bow.</summary>
public sealed class GmBoss04Behavior_1(StgObject obj) : GmBoss04BehaviorBow(obj)
{
    protected override float Push => 130f;

    protected override void AnswerGreatGun() => Answer(kBatteryTop, kBoss04_01_07);

    protected override VclAction GetFireAction()
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        // The small batteries start endless at once, so this layer lies under everything that
        // follows.
        Timeline fight = FireSmallBatteries(Timeline.OfMany(m_boss).Wait(10f), kBoss04_01_02, 20f, kEndless);
        fight = Fire(fight, kBatteryTop, kBoss04_01_06).Wait(60f);
        fight = Fire(fight, kBatteryMain, kBoss04_01_04).Wait(150f);
        if (isNormal) fight = FireSmallBatteries(fight, kBoss04_01_01, 20f);
        fight = Fire(fight, kTankFrontLargeL, kBoss04_01_00).Wait(30f);
        fight = Fire(fight, kTankFrontLargeR, kBoss04_01_00).Wait(30f);
        // From hard on the top battery keeps this script going while it also gets kBoss04_01_06
        // further down.
        if (Difficulty >= ApDifficulty.kHard) fight = Fire(fight, kBatteryTop, kBoss04_01_05, kEndless);
        fight = Fire(fight, kTankFrontSmallL, kBoss04_01_00).Wait(30f);
        fight = Fire(fight, kTankFrontSmallR, kBoss04_01_00).Wait(30f);

        // From here on the guns fire for good, one after another.
        fight = Fire(fight, kBatteryMain, kBoss04_01_04, kEndless).Wait(30f);
        // Still a limited run: the endless one of this script waits until the four front tanks
        // have been started for good.
        fight = Fire(fight, kBatteryTop, kBoss04_01_06).Wait(30f);
        if (isNormal) fight = FireSmallBatteries(fight, kBoss04_01_03, 20f);
        fight = Fire(fight, kTankFrontLargeL, kBoss04_01_00, kEndless).Wait(30f);
        fight = Fire(fight, kTankFrontLargeR, kBoss04_01_00, kEndless).Wait(30f);
        fight = Fire(fight, kTankFrontSmallL, kBoss04_01_00, kEndless).Wait(30f);
        fight = Fire(fight, kTankFrontSmallR, kBoss04_01_00, kEndless);
        if (isNormal) fight = FireSmallBatteries(fight, kBoss04_01_01, 10f);
        fight = Fire(fight, kBatteryTop, kBoss04_01_06, kEndless).Wait(30f);
        // Below normal the chain ends with the top battery. The two last volleys of the small
        // batteries are extra.
        if (!isNormal) return fight;
        fight = FireSmallBatteries(fight, kBoss04_01_03, 30f).Wait(30f);
        return FireSmallBatteries(fight, kBoss04_01_03, 20f, kEndless);
    }
}
