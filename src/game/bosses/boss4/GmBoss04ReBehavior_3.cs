/*
 * Supplies the stern grade with its tires, its order of fire and the way the core is revealed. It
 * runs only where the fortress has a stern, as GmBoss04Re skips it otherwise, so the back guns,
 * tanks and tires are there. Its timeline goes from single salvos to endless ones.
 */
using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss04PartsType;
using static Quorvane.Game.GmBoss04RePartsType;

namespace Quorvane.Game;

/// <summary>The stern on its two tires. When the wreck falls apart, the plain rushes away below the core.</summary>
public sealed class GmBoss04ReBehavior_3(StgObject obj) : GmBoss04BehaviorStern(obj)
{
    private GmBoss04Re Remix => (GmBoss04Re)m_boss;

    protected override GmBlaType AnswerToBackGuns => kBoss04Re_03_05;

    protected override float RestBeforeCore => 10f;

    protected override void WakeStern()
    {
        base.WakeStern();
        // The back tires have to be woken here, as the base wakes only guns, cockpit and tanks.
        Activate(kTireBackL, kTireBackR);
    }

    protected override void RevealCore(GmEnemy core)
    {
        const float rush = 8f;
        // The base shows the core with its effects; the faster scrolling and the emptied plain are
        // added to that.
        base.RevealCore(core);
        GmWorld.Instance.Moods.ChangeScrollSpeed(rush, 30f);
        GmWorld.Instance.Stage.ShowOnlySolids();
    }

    protected override VclAction GetFireAction()
    {
        // FirePair is given the left part only and serves the right one with it.
        Timeline fight = FirePair(Timeline.OfMany(m_boss).Wait(30f), kTankBackL, kBoss04Re_03_01).Wait(30f);
        if (Difficulty >= ApDifficulty.kHard) fight = Remix.FireTires(fight, kTireBackL, GmEmyBltColorType.kBlackRed);
        fight = FirePair(fight, kTankBackL, kBoss04Re_03_02).Wait(60f);
        fight = FirePair(fight, kBatteryBackL, kBoss04Re_03_03).Wait(60f);
        fight = FirePair(fight, kTankBackL, kBoss04Re_03_01).Wait(120f);
        // The cockpit is endless from here on, earlier than the others, so its fire lies under the
        // last single salvo and what follows.
        fight = Fire(fight, kBatteryCockpit, kBoss04Re_03_00, kEndless).Wait(60f);
        fight = FirePair(fight, kBatteryBackL, kBoss04Re_03_04).Wait(60f);

        // From here on the guns fire for good, one after another.
        fight = FirePair(fight, kTankBackL, kBoss04Re_03_02, kEndless).Wait(90f);
        fight = FirePair(fight, kBatteryBackL, kBoss04Re_03_03, kEndless).Wait(60f);
        fight = FirePair(fight, kTankBackL, kBoss04Re_03_01, kEndless).Wait(120f);
        return FirePair(fight, kBatteryBackL, kBoss04Re_03_04, kEndless);
    }
}
