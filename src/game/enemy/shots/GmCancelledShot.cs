using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What remains of a shot that was cancelled.</summary>
internal static class GmCancelledShot
{
    public static void LeaveItem(GmItemType type, Vector2 pos, bool isAutoCollect)
    {
        GmItem item = GmWorld.Instance.CreateItem(type, pos, isGround: false);
        GmVfxHelper.CreateCancelHexVfx(pos);
        if (isAutoCollect) item.Behavior!.ChangeState(StgObjBehaviorStateType.kAutoCollectStart);
    }

    /// <summary>Of lasers while they wait to become items.</summary>
    public static Color4f GetColor(GmEmyBltColorType color)
    {
        Color4f opaque = GmEmyBlt.kEmyBltChangeItemColor[(int)color];
        return new Color4f(opaque, opaque.a * 0.5f);
    }
}
