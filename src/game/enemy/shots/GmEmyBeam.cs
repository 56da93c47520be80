using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>An enemy beam that grows from a muzzle.</summary>
public sealed class GmEmyBeam : BulletObjectBase
{
    public bool IsDrawingPrioHigh;

    /// <summary>Set by the world's first pass for the ones after it.</summary>
    public bool IsNotDraw;

    public static GmEmyBeam Create(
        StgObject? owner, Point3f pos, int angle, Vector2 initSize, Vector2 size, Vector2 sizeVel,
        float ready, float delay, float lifeSpan, int appearance, GmBlaAttrFlag attr)
    {
        GmEmyBeam beam = CmnPool.EmyBeamPool.GetObj();
        beam.Owner = owner;
        beam.Create(pos);
        beam.Rotation = angle;
        beam.Size = size;
        return beam;
    }

    protected override StgObjBehavior CreateBehavior() => new(this);
}
