/*
 * Runs the rocket grade with its own fixed shots and timings. SetupAppear lowers the hull,
 * SetupNormal arms it and starts a single timeline for fire and movement, and UpdateNormal watches
 * the rockets. Their losses set off the hull's two answers, and the fourth loss makes UpdateNormal
 * return true. SetupDisappear then plays the departure while UpdateDisappear adds the rumble.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBlaType;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>The ship hangs from the upper edge and leans to and fro. Its four rockets fire, and for each one lost the hull answers.</summary>
public sealed class GmBoss02Behavior_1(StgObject obj) : GmBoss02Behavior(obj)
{
    private const float kLifeTime = 1800f;

    /// <summary>
    /// Set when the matching answer starts, because UpdateNormal asks for it again on each update
    /// after the loss.
    /// </summary>
    private bool m_fire_additional_blt;
    private bool m_fire_additional_blt2;

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Ship.SetupForDefaultPartsAll();
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        Shake(GeCameraEffectType.kRandomShakeM, 120f);
        Body.Scale = 1.25f * Body.ScaleOrigin;
        Timeline descent = Timeline.Of(m_boss)
            .MoveTo(CenterX, 200f, 120f, VclActionTimingMode.kEaseOut)
            .MoveTo(CenterX, -20f, 120f, kSmooth);
        // Both moves of 120 frames form one step, so the hull shrinks to its usual size over the
        // whole 240.
        Timeline.Of(m_boss).Then(descent).Meanwhile.Then(Scale(Body, Body.ScaleOrigin.X, 240f)).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        ArmBody();
        ActivateParts(kRocketL0, kRocketR1);
        Announce(GeCameraEffectType.kRandomShakeM, 20f);
        // Fire starts at 30, 90, 120 and 135 frames, from parts looked up now, while the timeline
        // is built. Each turn shares its 120 frames with a small move, and the last ends at 1715,
        // before kLifeTime. That last turn is relative: 1536 on top of 64000 makes 65536.
        Timeline.Of(m_boss)
            .Wait(30f).FireFrom(Ship.GetParts(kRocketL0)!, kBoss02_01_00, kEndless)
            .Wait(60f).FireFrom(Ship.GetParts(kRocketR0)!, kBoss02_01_00, kEndless)
            .Wait(30f).FireFrom(Ship.GetParts(kRocketR1)!, kBoss02_01_00, kEndless)
            .Wait(15f).FireFrom(Ship.GetParts(kRocketL1)!, kBoss02_01_00, kEndless)
            .Wait(200f).Then(TurnBody(2048, 120f)).Meanwhile.MoveBy(30f, 40f, 120f, kSmooth)
            .Wait(300f).Then(TurnBody(-256, 120f)).Meanwhile.MoveBy(-20f, -60f, 120f, kSmooth)
            .Wait(300f).Then(TurnBody(64000, 120f)).Meanwhile.MoveBy(-30f, 80f, 120f, kSmooth)
            .Wait(300f).Then(TurnBodyBy(1536, 120f)).Meanwhile.MoveBy(20f, -30f, 120f, kSmooth)
            .Run();
    }

    protected override bool UpdateNormal(float elapsed)
    {
        Bob(elapsed, 0.5f, 390f, from: -VclMath.kAngle90);
        int lost = CountLostRockets();
        if (lost >= 1) AnswerFirstLoss();
        // Below normal the second loss brings no new fire.
        if (lost >= 2 && Difficulty >= ApDifficulty.kNormal) AnswerSecondLoss();
        if (lost == 4) return true;
        // Time up destroys the remaining rockets, and the end comes through the same count of four
        // as in a won fight.
        if (m_state_time > kLifeTime) SuicideParts(kRocketL0, kRocketR1);
        return false;
    }

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        // Picks between two targets 65536 apart by the half in which the hull is turned now.
        int lean = Body.Rotation <= VclMath.kAngle180 ? -2048 : 63488;
        // The lean ends at 210 and Launch comes at 240, so the bow has settled when LungeAlong
        // reads its direction. After 30 more frames the sideways acceleration grows from 0.1 to
        // 0.22 of that direction. With the last turn and wait, the whole takes 420 frames.
        Timeline.Of(m_boss)
            .Do(static core => Flare(core, GeCameraEffectType.kRandomShakeM, 60f))
            .MoveBy(0f, 170f, 240f, kSmooth)
            .Meanwhile.Then(TurnBody(lean, 210f))
            .Meanwhile.Then(Timeline.Of(m_boss).Wait(180f).Do(Brace))
            .Do(Launch)
            .Wait(30f)
            .Do(static core => core.Acc *= new Vector2(2.2f, 1f))
            .Then(TurnBody(59392, 90f, VclActionTimingMode.kEaseIn))
            .Wait(60f)
            .Run();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        // Matches the 240 frames of sinking, so the rumble stops as the ship launches.
        const float burnFrames = 240f;
        if (m_state_time < burnFrames) Rumble(elapsed, 210f);
        return base.UpdateDisappear(elapsed);
    }

    private int CountLostRockets()
    {
        int lost = 0;
        // Relies on the four rocket seats being consecutive in the enum, from 11 to 14.
        for (GmBoss02PartsType rocket = kRocketL0; rocket <= kRocketR1; rocket++)
        {
            if (Ship.IsPartsDead(rocket)) lost++;
        }
        return lost;
    }

    private void AnswerFirstLoss()
    {
        if (m_fire_additional_blt) return;
        m_fire_additional_blt = true;
        // One emitter on each side of the hull, mirrored at 70 pixels from its middle.
        Body.RunBltEmitterBLA(kBoss02_01_01, kEndless, new Vector2(70f, 80f));
        Body.RunBltEmitterBLA(kBoss02_01_01, kEndless, new Vector2(-70f, 80f));
    }

    private void AnswerSecondLoss()
    {
        if (m_fire_additional_blt2) return;
        m_fire_additional_blt2 = true;
        Body.RunBltEmitterBLA(kBoss02_01_02, kEndless, new Vector2(0f, 40f));
    }

    private void Launch(GmEnemy core)
    {
        Shake(GeCameraEffectType.kRandomShakeM, 120f);
        core.CreateBombItem();
        LungeAlong(core, 10f, Vec2f.New(0.1f));
    }

    private VclAction TurnBodyBy(int angle, float frames)
    {
        VclAction turn = Body.ActionRotateBy(angle, frames);
        turn.TimingMode = kSmooth;
        return turn;
    }

    private static void Brace(GmEnemy core)
    {
        Flare(core, GeCameraEffectType.kRandomShakeL, 60f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
    }

    private static void Flare(GmEnemy core, GeCameraEffectType shake, float frames)
    {
        Ring(core);
        Shake(shake, frames);
    }
}
