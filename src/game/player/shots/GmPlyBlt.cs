using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A shot of the player.</summary>
public sealed class GmPlyBlt : BulletObjectNormal
{
    /// <summary>Of the blade.</summary>
    public bool IsBlade => false;

    public static GmPlyBlt Create(
        StgObject? owner, Point3f pos, float speed, int angle, GmPlyBltType type, ApPlayerType plyType,
        GmPlyBltFlag flag)
    {
        GmPlyBlt blt = CmnPool.PlyBltPool.GetObj();
        blt.Create(owner, pos, speed, angle, can_destroyed: false, (int)type);
        return blt;
    }

    /// <summary>What all shots share in a frame.</summary>
    public static void SetCommonParam()
    {
    }

    public void ContactedWithEnemy(GmEnemy enemy)
    {
    }
}
