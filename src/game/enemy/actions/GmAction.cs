using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>The steps that timelines of enemies have besides those of everybody. The caller gets their one reference.</summary>
public static class GmAction
{
    private const int kPoolSize = 1024;

    public static void OnPostLoadCommon()
    {
        VclActionBlockTarget<StgObject>.SetupPool(kPoolSize);
        VclActionBlockTarget<GmEnemy>.SetupPool(kPoolSize);
        GmActionEmyBLA.SetupPool(kPoolSize);
    }

    public static VclAction StgObjBlock(VclActionBlockType<StgObject> block, StgObject target) =>
        VclActionBlockTarget<StgObject>.GetObj().Setup(block, target);

    public static VclAction EmyBlock(VclActionBlockType<GmEnemy> block, GmEnemy target) =>
        VclActionBlockTarget<GmEnemy>.GetObj().Setup(block, target);

    /// <summary>Starts a bullet script on an enemy and goes on; the script runs beside the timeline.</summary>
    /// <param name="repeat">Passes; negative: without end.</param>
    /// <param name="appearance">Of shots that the script doesn't dress itself.</param>
    /// <param name="offset">Of the muzzle.</param>
    public static GmActionEmyBLA EmyBLA(
        GmEnemy target, GmBlaType type, int repeat, int appearance, Vector2 offset = default) =>
        GmActionEmyBLA.GetObj().Setup(target, type, repeat, appearance, offset);

    public static GmActionEmyBLA EmyBLA(
        GmEnemy target, GmBlaType type, int repeat, int appearance, float offsetX, float offsetY) =>
        EmyBLA(target, type, repeat, appearance, new Vector2(offsetX, offsetY));
}
