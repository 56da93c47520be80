using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A large part of the remix: the blow that breaks it off turns it at once.</summary>
public class GmBoss02ReBehaviorParts(StgObject obj) : GmBoss02BehaviorParts(obj)
{
    protected override void SetupFall()
    {
        base.SetupFall();
        Jolt(50);
    }

    /// <summary>So many frames of its spin at once.</summary>
    protected void Jolt(int frames) => m_enemy!.Rotation += frames * m_enemy.RotationVel;
}
