/*
 * Supplies the bow grade with its tires, its answer to the great gun and its order of fire.
 * WakeBow opens the fight and GetFireAction builds one long timeline: first single salvos with
 * pauses, then the same guns started endlessly one by one. Difficulty adds the second script of
 * the small guns and the fire of the tires.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss04PartsType;
using static Quorvane.Game.GmBoss04RePartsType;

namespace Quorvane.Game;

/// <summary>The bow, now with its tires: a loose one rolls away by itself.</summary>
public sealed class GmBoss04ReBehavior_1(StgObject obj) : GmBoss04BehaviorBow(obj)
{
    protected override float Push => 80f;

    protected override void AnswerGreatGun()
    {
        if (Difficulty >= ApDifficulty.kNormal) Answer(kBatteryTop, kBoss04Re_01_07);
    }

    protected override void WakeBow()
    {
        // The record of the fight starts here, with the first grade that can be shot at; the last
        // grade closes it in SetupDead.
        GmStats.Instance.NotifyStartBoss04Re();
        base.WakeBow();
        Activate(kTireFrontL, kTireFrontR);
    }

    protected override VclAction GetFireAction()
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        Timeline fight = Fire(Timeline.OfMany(m_boss).Wait(180f), kBatteryTop, kBoss04Re_01_02).Wait(240f);
        if (isNormal) fight = FireSmallBatteries(fight, kBoss04Re_01_03, wait: 0f);
        fight = Fire(fight, kTankFrontLargeL, kBoss04Re_01_04).Wait(30f);
        fight = Fire(fight, kTankFrontLargeR, kBoss04Re_01_04);
        // FireTires starts endless emitters, so from hard on the tires already fire during the
        // opening salvos.
        if (Difficulty >= ApDifficulty.kHard) fight = ((GmBoss04Re)m_boss).FireTires(fight, kTireFrontL, GmEmyBltColorType.kMagenta);
        fight = Fire(fight.Wait(30f), kTankFrontSmallL, kBoss04Re_01_04).Wait(30f);
        fight = Fire(fight, kTankFrontSmallR, kBoss04Re_01_04).Wait(30f);

        // From here on the guns fire for good, one after another.
        fight = Fire(fight, kBatteryMain, kBoss04Re_01_00, kEndless);
        fight = FireSmallBatteries(fight, kBoss04Re_01_01, wait: 0f, kEndless).Wait(30f);
        // A single salvo among the endless ones. This gun gets its endless fire only in the last
        // step.
        fight = Fire(fight, kBatteryTop, kBoss04Re_01_02).Wait(30f);
        fight = Fire(fight, kTankFrontLargeL, kBoss04Re_01_04, kEndless).Wait(30f);
        fight = Fire(fight, kTankFrontLargeR, kBoss04Re_01_04, kEndless).Wait(30f);
        fight = Fire(fight, kTankFrontSmallL, kBoss04Re_01_04, kEndless).Wait(30f);
        fight = Fire(fight, kTankFrontSmallR, kBoss04Re_01_04, kEndless);
        if (isNormal) fight = FireSmallBatteries(fight, kBoss04Re_01_03, wait: 0f, kEndless);
        return Fire(fight, kBatteryTop, kBoss04Re_01_02, kEndless);
    }
}
