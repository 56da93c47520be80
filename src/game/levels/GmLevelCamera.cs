using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>What level scripts do with the cameras behind the play-field; each kind of landscape has its own.</summary>
public static class GmLevelCamera
{
    public static void Execute(in SLV_CAMERA data)
    {
        var art = (GmStage3dDrawType)(data.flag & SLVCameraFlag.kID_Mask);
        if (art >= GmStage3dDrawType.kNum) return;
        GmStage3D stage3D = GmWorld.Instance.Stage.Stage3D;
        if ((data.flag & SLVCameraFlag.kEye) != 0) stage3D.SetCameraEye(art, data.eye, data.duration);
        if ((data.flag & SLVCameraFlag.kLookAt) != 0) stage3D.SetCameraLookAt(art, data.lookat, data.duration);
        if ((data.flag & SLVCameraFlag.kRoll) != 0) stage3D.SetCameraRoll(art, data.roll, data.duration);
    }
}
