using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A ball: it condenses out of the air.</summary>
public class GmBoss01BehaviorParts(StgObject obj) : GmBossFallingPartsBehavior(obj)
{
    private const float kUsualAppearFrames = 120f;
    private const float kScaleBefore = 2.5f;

    /// <summary>The order's first value is for how long it condenses; negative: it is there at once.</summary>
    protected override void SetupAppear()
    {
        base.SetupAppear();
        float ordered = m_enemy!.m_create_spec.m_work0;
        float frames = ordered == 0f ? kUsualAppearFrames : ordered;
        if (frames > 0f) Condense(kScaleBefore, frames);
    }
}
