using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>From where the belt is seen.</summary>
internal sealed record BeltView(Point3f Eye, Point3f LookAt)
{
    /// <summary>For a level script. The flight there takes so many frames.</summary>
    public void Write(StageScore stage, float over = 0f) =>
        stage.Camera(GmStage3dDrawType.kCubeArt, Eye, LookAt, over: (ushort)over);
}
