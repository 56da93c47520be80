/*
 * Reads the landscape from the masked bits of the flag, ignores numbers from kNum up, and passes
 * on colour and direction only where their bits are set, with one shared duration.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What level scripts do with the lights of the solid landscapes.</summary>
public static class GmLevelLight
{
    public static void Execute(in SLV_LIGHT data)
    {
        var art = (GmStage3dDrawType)(data.flag & SLVLightFlag.kID_Mask);
        if (art >= GmStage3dDrawType.kNum) return;
        GmStage3D stage3D = GmWorld.Instance.Stage.Stage3D;
        if ((data.flag & SLVLightFlag.kColor) != 0) stage3D.SetLightColor(art, data.color, data.duration);
        if ((data.flag & SLVLightFlag.kDir) != 0) stage3D.SetLightDir(art, data.dir, data.duration);
    }
}
