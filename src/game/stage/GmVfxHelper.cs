using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Effects that are always made together.</summary>
public static class GmVfxHelper
{
    private const float kHitHexLife = 1.5f;

    public static GmVfx CreateHitHexVfx(Vector2 pos)
    {
        GmVfx vfx = GmWorld.Instance.CreateVfx(GmVfxType.kHexReverse, pos);
        vfx.SetLifeTime(kHitHexLife);
        return vfx;
    }

    /// <summary>A ring that inverts what it covers, and one that bends it.</summary>
    public static void CreateCircleReverseAndDistortion(
        Vector2 pos, float duration, float outFrom, float outTo, float inFrom, float inTo, StgObject.Attribute attr,
        bool withHexMask, bool isPrior)
    {
    }
}
