using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>One moment: the unseen core takes its place, and all shots become items.</summary>
public sealed class GmBoss05Behavior_0(StgObject obj) : GmBoss05FirstBehavior(obj)
{
    protected override void SetupAppear()
    {
        base.SetupAppear();
        EnemyWords.PlaceAt(m_boss, new Vector2(CenterX, 200f));
        TurnAllShotsIntoItems(withFlash: false);
    }

    protected override void SetupNormal()
    {
        base.SetupNormal();
        IsEndGrade = true;
    }
}
