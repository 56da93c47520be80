namespace Quorvane.Stg;

/// <summary>A bullet is there at once.</summary>
public class BulletObjectNormalBehavior : StgObjBehavior
{
    protected override void SetupAppear()
    {
    }

    protected override bool UpdateAppear(float elapsed) => true;
}
