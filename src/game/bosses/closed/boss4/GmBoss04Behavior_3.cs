/*
 * Scripts the guns of the stern as one timeline, returned to the caller without being run. Endless
 * emitters are added one at a time, while the tanks and the cockpit first fire limited runs in
 * between and only turn endless near the end.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss04PartsType;

namespace Quorvane.Game;

/// <summary>The attack of the stern.</summary>
public sealed class GmBoss04Behavior_3(StgObject obj) : GmBoss04BehaviorStern(obj)
{
    protected override GmBlaType AnswerToBackGuns => kBoss04_03_06;

    protected override float RestBeforeCore => 200f;

    protected override VclAction GetFireAction()
    {
        bool isNormal = Difficulty >= ApDifficulty.kNormal;
        Timeline fight = Timeline.OfMany(m_boss).Wait(30f);
        fight = FirePair(fight, kTankBackL, kBoss04_03_01).Wait(30f);
        // Goes on for good while the same tanks are given kBoss04_03_01 again and again, so the
        // two scripts overlap.
        fight = FirePair(fight, kTankBackL, kBoss04_03_00, kEndless).Wait(50f);
        fight = FirePair(fight, kBatteryBackL, kBoss04_03_03, kEndless).Wait(60f);
        fight = FirePair(fight, kTankBackL, kBoss04_03_01).Wait(120f);
        fight = FirePair(fight, kBatteryBackL, kBoss04_03_02, kEndless).Wait(90f);
        fight = FirePair(fight, kTankBackL, kBoss04_03_01).Wait(120f);
        fight = Fire(fight, kBatteryCockpit, kBoss04_03_05_0).Wait(60f);
        if (isNormal) fight = Fire(fight, kBatteryCockpit, kBoss04_03_04);
        // The wait stands outside the condition above, so leaving out the cockpit's extra shot
        // does not bring this step forward.
        fight = FirePair(fight.Wait(120f), kTankBackL, kBoss04_03_01, kEndless).Wait(120f);
        fight = Fire(fight, kBatteryCockpit, kBoss04_03_05_0, kEndless).Wait(60f);
        if (isNormal) fight = Fire(fight, kBatteryCockpit, kBoss04_03_04, kEndless);
        return fight;
    }
}
