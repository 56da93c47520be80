using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>An enemy bullet.</summary>
public abstract class GmEmyBlt : BulletObjectNormal
{
    public GmEmyBltDrawingPriority m_drawing_prio;

    /// <summary>The number by which scripts and lasers know the look of a shot.</summary>
    public static int MakeAppearance(GmEmyBltAppearanceType type, GmEmyBltColorType color) => (int)type | (int)color << 16;

    /// <summary>A simple one only flies; it costs less.</summary>
    public static GmEmyBlt Create(
        StgObject? owner, Point3f pos, float speed, int angle, bool canDestroyed, int appearance, GmBlaAttrFlag attr,
        bool isSimple)
    {
        GmEmyBlt blt = isSimple ? CmnPool.EmyBltSimplePool.GetObj() : CmnPool.EmyBltPool.GetObj();
        blt.Create(owner, pos, speed, angle, canDestroyed, appearance);
        return blt;
    }

    /// <summary>Draws the buckets from the lowest up.</summary>
    public static void Draw(VclBuffer<GmEmyBlt>[] buffers)
    {
    }
}
