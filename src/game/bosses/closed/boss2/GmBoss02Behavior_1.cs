/*
 * Supplies what is special to the rocket stage: the base class runs the fight, and this class
 * gives it the scripts, an endless emitter for a rocket that ignites, and the slow sinking at the
 * end.
 */
using Quorvane.Stg;
using static Quorvane.Game.GmBlaType;

namespace Quorvane.Game;

/// <summary>The rockets, of which none comes back.</summary>
public sealed class GmBoss02Behavior_1(StgObject obj) : GmBoss02BehaviorRockets(obj, descentFrames: 120f)
{
    protected override GmBlaType FirstAnswer => kBoss02_01_01;

    protected override GmBlaType SecondAnswer => kBoss02_01_02;

    protected override void Ignite(GmBoss02PartsType rocket) =>
        Ship.GetParts(rocket)!.RunBltEmitterBLA(kBoss02_01_00, kEndless);

    protected override void SetupDisappear()
    {
        base.SetupDisappear();
        ShootOff(sinkFrames: 240f, leanAfter: 0f, leanFrames: 210f, braceAfter: 180f).Wait(60f).Run();
    }

    protected override bool UpdateDisappear(float elapsed)
    {
        const float burnFrames = 240f;
        // Stops together with sinkFrames in SetupDisappear; keep the two equal.
        if (m_state_time < burnFrames) Rumble(elapsed, 210f);
        return base.UpdateDisappear(elapsed);
    }
}
