/*
 * Writes the last act into one long timeline. WriteFight chooses the scenes by mode, and each
 * scene appends its steps to the same Timeline in place, so the order of the calls is the order of
 * the fight. Modes and difficulty are read while writing, the steps themselves run later. Pause
 * clears the field and makes the core invincible, and a later Uncover has to lift that again.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

// What happens in the last act, one scene after another. The core can't be hurt in the pause before a scene.
public sealed partial class GmBoss05ReBehavior_3
{
    private static bool IsNormal => Difficulty >= ApDifficulty.kNormal;

    private static bool IsHard => Difficulty >= ApDifficulty.kHard;

    private void WriteFight(Timeline fight)
    {
        Open(fight);
        CloseIn(fight);
        // With IsChapter set, Storm is in and LongWay is out; without it, the other way round.
        if (GmBoss05Re.IsChapter) Storm(fight);
        Chase(fight);
        if (GmBoss05Re.IsPlainChapter) Charge(fight);
        else Burst(fight);
        if (!GmBoss05Re.IsChapter) LongWay(fight);
        FinalPattern(fight);
    }

    private void Open(Timeline fight)
    {
        fight.Wait(30f).Then(MakeOpening()).Wait(300f);
        // Both ways differ in length: 300 + 480 = 780 frames with the second script, 300 + 240 =
        // 540 without.
        if (IsNormal) fight.Fire(kBoss05Re_02_01).Wait(480f);
        else fight.Wait(240f);
        Pause(fight).Wait(60f);
    }

    /// <summary>The script asks for its speed, and for a gap between its rows.</summary>
    private GmActionEmyBLA MakeOpening() => FireWith(
        kBoss05Re_02_00,
        v0: GmBoss05Re.IsChapter ? 1.5f : 2f * EnemyWords.Rank + 2f,
        v3: GmBoss05Re.IsChapter ? By(19f, 19f, 11f, 11f, 11f) : 0f);

    /// <summary>
    /// The variables are set on the engine before the action is handed to a timeline. Slot 3 is
    /// written in each case, with 0 if the caller names no value.
    /// </summary>
    private GmActionEmyBLA FireWith(GmBlaType script, float v0, float v3 = 0f)
    {
        GmActionEmyBLA fire = GmAction.EmyBLA(m_boss, script, repeat: 1, appearance: -1);
        BulletEngine engine = fire.EmitterBLA.Engine!;
        engine.SetVariable(0, v0);
        engine.SetVariable(3, v3);
        return fire;
    }

    /// <summary>
    /// Ends without Pause, so the core can still be hurt when Storm begins, which has no Uncover of
    /// its own.
    /// </summary>
    private static void CloseIn(Timeline fight) => fight
        .Do(Uncover).Do(SurroundWithMines)
        .Wait(90f).Do(SurroundWithBlocks)
        .Wait(60f).Do(SurroundWithBlocks)
        .Wait(180f);

    /// <summary>Where there is more time, the tide comes back more often.</summary>
    private void Storm(Timeline fight)
    {
        bool isLong = GmBoss05Re.IsPlainChapter;
        fight
            .Wait(30f).Do(ForbidSlowDown).Do(static _ => Shake(GeCameraEffectType.kRandomShakeM, 10f))
            .Then(FireWith(kBoss05Re_02_16, v0: isLong ? By(1f, 1f, 2f, 2f, 2f) : 0f))
            .Wait(isLong ? By(800f, 800f, 900f, 900f, 900f) : 600f).Do(AllowSlowDown);
    }

    /// <summary>Sparks mark the place where the ship is, and shots burst there.</summary>
    private void Chase(Timeline fight)
    {
        fight
            .Do(Uncover).Do(ForbidSlowDown).Fire(kBoss05Re_02_02)
            .Wait(GmBoss05Re.IsChapter ? 490f : 460f).Fire(kBoss05Re_02_08)
            .Wait(180f);
        if (IsNormal)
        {
            MarkAndFire(fight).Wait(1f);
            MarkAndFire(fight).Wait(1f).Do(MarkerOn);
            // In both branches the marker fires 50 frames after it was set, as in MarkAndFire:
            // once directly, once as 20 + 30. Only the script moves, to 80 or to 20.
            if (GmBoss05Re.IsChapter) fight.Wait(50f).Do(MarkerFire).Wait(30f).Fire(kBoss05Re_02_04);
            else fight.Wait(20f).Fire(kBoss05Re_02_04).Wait(30f).Do(MarkerFire);
        }
        if (IsHard)
        {
            MarkAndFire(fight).Wait(1f);
            MarkAndFire(fight).Wait(1f);
            MarkAndFire(fight);
        }
        fight.Wait(By(45f, 45f, 210f, 75f, 75f)).Do(AllowSlowDown);
        Pause(fight);
        if (!GmBoss05Re.IsChapter) fight.Wait(60f);
    }

    private Timeline MarkAndFire(Timeline fight) => fight.Do(MarkerOn).Wait(50f).Do(MarkerFire);

    /// <summary>Around the field, edge by edge.</summary>
    private static void Charge(Timeline fight)
    {
        const VclActionTimingMode speedUp = VclActionTimingMode.kEaseIn;
        fight
            .Do(Uncover)
            .Wait(60f).MoveTo(290f, 240f, 90f, speedUp).Do(Crash)
            .Wait(100f).MoveTo(160f, 460f, 80f, speedUp).Do(Crash)
            .Wait(80f).MoveTo(30f, 240f, 70f, speedUp).Do(Crash)
            .Wait(60f).MoveTo(160f, 20f, 60f, speedUp).Do(Crash)
            .Wait(60f).MoveTo(kDefaultPos.X, kDefaultPos.Y, 120f, kSmooth)
            .Wait(60f);
        Pause(fight);
    }

    private void Burst(Timeline fight)
    {
        fight.Do(GatherStrength).Wait(120f).Do(Uncover).Do(BurstOut).FireIf(IsHard, kBoss05Re_02_07);
        VclAction rest = GmBoss05Re.IsChapter
            ? VclAction.Wait(180f)
            : Timeline.Of(m_boss).Wait(60f).MoveTo(160f, 240f, 120f, VclActionTimingMode.kEaseIn);
        fight.Then(rest);
        // Runs beside the rest just added, so it must directly follow that Then.
        if (IsNormal) fight.Meanwhile.Then(Timeline.Of(m_boss).Wait(60f).Do(FireFromBothBalls));
        // The wait is an argument and so is appended before the steps of Pause.
        Pause(fight.Wait(Difficulty == ApDifficulty.kVeryHard ? 125f : 90f));
    }

    /// <summary>The balls hold their fire at first.</summary>
    private void LongWay(Timeline fight)
    {
        if (IsNormal) fight.Do(ForbidSlowDown);
        // The balls are silent for 30 + 660 + 60 = 750 frames. The last move lifts the core from
        // the height of 240, where Burst left it, to 110.
        fight
            .Do(Pulse).Do(_ => m_ball_emitter_pause = true)
            .Wait(30f).Do(Uncover).Fire(kBoss05Re_02_09)
            .Wait(660f).Do(Pulse)
            .Wait(60f).Do(_ => m_ball_emitter_pause = false).Fire(kBoss05Re_02_10)
            .MoveBy(0f, -130f, 300f, kSmooth);
    }

    private void FinalPattern(Timeline fight)
    {
        bool isChapter = GmBoss05Re.IsChapter;
        // The core is invincible for 360 frames, until Unleash and Uncover. The two endless
        // scripts then overlap, and after 60 + 240 + 1500 = 1800 frames the core dies by itself if
        // it still lives.
        Pause(fight)
            .Wait(60f).Do(AppearEffect00)
            .Wait(10f).Do(AppearEffect01).Wait(10f).Do(AppearEffect02)
            .Wait(10f).Do(AppearEffect01).Wait(10f).Do(AppearEffect02)
            .Wait(10f).Do(AppearEffect01).Wait(10f).Do(AppearEffect02)
            .Wait(120f).Do(GatherStrength)
            .Wait(120f).Do(Unleash).Do(Uncover).Fire(isChapter ? kBoss05Re_02_12_1 : kBoss05Re_02_12, kEndless)
            .Wait(60f).Fire(isChapter ? kBoss05Re_02_15 : kBoss05Re_02_13)
            .Wait(240f).Fire(isChapter ? kBoss05Re_02_11_1 : kBoss05Re_02_11, kEndless)
            .Wait(1500f).Die();
    }

    /// <summary>
    /// Hands the timeline back, so a scene can go on from here.
    /// </summary>
    private static Timeline Pause(Timeline fight) => fight.Do(VanishAll).Do(static core => core.IsInvincible = true);
}
