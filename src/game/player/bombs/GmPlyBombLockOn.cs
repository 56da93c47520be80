/*
 * Adds a scripted stream of shots to the common bomb. OnUse starts the emitter, Update adds the
 * sound, and BeginEndBomb stops the firing.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Fires a dense script of shots as long as it burns.</summary>
public sealed class GmPlyBombLockOn : GmPlyBomb
{
    public override void OnUse()
    {
        // Must come first, because it removes all emitters, the new one included.
        base.OnUse();
        int shots = Param.m_bomb_shot_num[(int)ApPlayerType.kLockOn];
        // The shot number is an offset from the first script, so the scripts must follow one
        // another in the enum: 3 picks the third after kPlyLockOnBomb00.
        BulletEmitterBLA? emitter = RunBltEmitterBLA(GmBlaCollection.GetBLA(GmBlaType.kPlyLockOnBomb00 + shots));
        emitter?.Engine!.SetVariable(GmPlyBlt.kBLAVariableId_Wait, Param.m_bomb_lock_on_shot_rapid);
    }

    public override bool Update(float elapsed)
    {
        if (!base.Update(elapsed)) return false;
        if (IsTick(elapsed, 4, after: 4f)) CmnSound.PlaySe(CmnSeType.kPlyHomingLaserHit);
        return true;
    }

    protected override void BeginEndBomb()
    {
        if (Ending) return;
        base.BeginEndBomb();
        // Firing stops as the circle starts to close, not when it is gone.
        RemoveBltEmitterAll();
    }
}
