/*
 * Drives a rocket fight from descent to departure, with the shots left to subclasses. SetupAppear
 * brings the hull down, and SetupNormal makes the rockets vulnerable and runs one timeline that
 * ignites them in turn and then rocks the ship. UpdateNormal counts the lost rockets on each
 * update, starts the hull's answers, and reports the end when all four are gone. ShootOff only
 * builds the departure, so a subclass has to run it, and may change its moments by overriding
 * Sway, Brace and Launch.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmBoss02PartsType;

namespace Quorvane.Game;

/// <summary>The ship hangs from the upper edge and leans to and fro. Its four rockets fire, and for each one lost the hull answers.</summary>
/// <param name="descentFrames">How long it takes to come, twice: down and up again.</param>
public abstract class GmBoss02BehaviorRockets(StgObject obj, float descentFrames) : GmBoss02Behavior(obj)
{
    protected const float kLifeTime = 1800f;
    protected const int kRocketNum = 4;

    /// <summary>
    /// Each flag lets its answer start once. The count of lost rockets stays at or above the
    /// threshold on later updates, so without them new endless emitters would pile up.
    /// </summary>
    private bool m_fire_additional_blt;
    private bool m_fire_additional_blt2;

    /// <summary>From both bellies, once a rocket is gone.</summary>
    protected abstract GmBlaType FirstAnswer { get; }

    /// <summary>From the middle, from normal on, once two are gone.</summary>
    protected abstract GmBlaType SecondAnswer { get; }

    protected override void SetupAppear()
    {
        base.SetupAppear();
        Ship.SetupForDefaultPartsAll();
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
        Shake(GeCameraEffectType.kRandomShakeM, 120f);
        Body.Scale = 1.25f * Body.ScaleOrigin;
        Timeline descent = Timeline.Of(m_boss)
            .MoveTo(CenterX, 200f, descentFrames, VclActionTimingMode.kEaseOut)
            .MoveTo(CenterX, -20f, descentFrames, kSmooth);
        // The descent goes in as one step, so that the shrinking from 1.25 runs beside both moves
        // and not just the second. Its length is therefore twice descentFrames.
        Timeline.Of(m_boss).Then(descent).Meanwhile.Then(Scale(Body, Body.ScaleOrigin.X, 2f * descentFrames)).Run();
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        // Hull and core can't be hurt from here on, which leaves the rockets as the only targets
        // once they are activated.
        ArmBody();
        ActivateParts(kRocketL0, kRocketR1);
        Announce(GeCameraEffectType.kRandomShakeM, 20f);
        // Rockets ignite at 30, 90, 120 and 135 frames, and the turns begin at 335, 755, 1175 and
        // 1595. The last one ends at 1715, inside kLifeTime. Ignite gets the seat rather than the
        // part, so the part can be looked up at the moment of firing.
        Timeline.Of(m_boss)
            .Wait(30f).Do(_ => Ignite(kRocketL0))
            .Wait(60f).Do(_ => Ignite(kRocketR0))
            .Wait(30f).Do(_ => Ignite(kRocketR1))
            .Wait(15f).Do(_ => Ignite(kRocketL1))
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
        if (lost >= 2 && Difficulty >= ApDifficulty.kNormal) AnswerSecondLoss();
        if (lost == kRocketNum) return true;
        // Running out of time doesn't end the fight directly: the rockets are destroyed, and a
        // later count of four returns true above.
        if (m_state_time > kLifeTime) SuicideParts(kRocketL0, kRocketR1);
        return false;
    }

    /// <summary>A rocket begins to fire.</summary>
    protected abstract void Ignite(GmBoss02PartsType rocket);

    private int CountLostRockets()
    {
        int lost = 0;
        for (GmBoss02PartsType rocket = kRocketL0; rocket <= kRocketR1; rocket++)
        {
            if (Ship.IsPartsDead(rocket)) lost++;
        }
        return lost;
    }

    /// <summary>The ship sinks and leans over, then shoots off along its bow and turns out of sight.</summary>
    protected Timeline ShootOff(float sinkFrames, float leanAfter, float leanFrames, float braceAfter)
    {
        // Chosen when ShootOff is called, not when the timeline plays, so call it as the ship
        // starts to leave. The two targets lie 65536 apart, and the half in which the hull is
        // turned picks one.
        int lean = Body.Rotation <= VclMath.kAngle180 ? -2048 : 63488;
        return Timeline.Of(m_boss)
            .Do(Sway)
            .MoveBy(0f, 170f, sinkFrames, kSmooth)
            .Meanwhile.Then(Timeline.Of(m_boss).Wait(leanAfter).Then(TurnBody(lean, leanFrames)))
            .Meanwhile.Then(Timeline.Of(m_boss).Wait(braceAfter).Do(Brace))
            .Do(Launch)
            .Wait(30f)
            .Do(static core => core.Acc *= new Vector2(2.2f, 1f))
            .Then(TurnBody(59392, 90f, VclActionTimingMode.kEaseIn));
    }

    protected virtual void Sway(GmEnemy core) => Flare(core, GeCameraEffectType.kRandomShakeM, 60f);

    protected virtual void Brace(GmEnemy core)
    {
        Flare(core, GeCameraEffectType.kRandomShakeL, 60f);
        CmnSound.PlaySe(CmnSeType.kEnemyAppear2);
    }

    protected virtual void Launch(GmEnemy core)
    {
        Shake(GeCameraEffectType.kRandomShakeM, 120f);
        core.CreateBombItem();
        // The direction is read from the hull at this moment, so the lean should be over by then.
        // ShootOff later multiplies the sideways part of this acceleration by 2.2, from 0.1 to
        // 0.22 of the bow's direction; an override has to leave an Acc that suits that step.
        LungeAlong(core, 10f, Vec2f.New(0.1f));
    }

    private void AnswerFirstLoss()
    {
        if (m_fire_additional_blt) return;
        m_fire_additional_blt = true;
        Body.RunBltEmitterBLA(FirstAnswer, kEndless, new Vector2(70f, 80f));
        Body.RunBltEmitterBLA(FirstAnswer, kEndless, new Vector2(-70f, 80f));
    }

    private void AnswerSecondLoss()
    {
        if (m_fire_additional_blt2) return;
        m_fire_additional_blt2 = true;
        Body.RunBltEmitterBLA(SecondAnswer, kEndless, new Vector2(0f, 40f));
    }

    private VclAction TurnBodyBy(int angle, float frames)
    {
        VclAction turn = Body.ActionRotateBy(angle, frames);
        turn.TimingMode = kSmooth;
        return turn;
    }

    private static void Flare(GmEnemy core, GeCameraEffectType shake, float frames)
    {
        Ring(core);
        Shake(shake, frames);
    }
}
