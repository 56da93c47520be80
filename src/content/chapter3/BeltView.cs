using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>From where the belt is seen, and how far it is turned about the way.</summary>
internal sealed record BeltView(Point3f Eye, Point3f LookAt, float Turn)
{
    /// <summary>For a level script. The flight there takes so many frames.</summary>
    public void Write(StageScore stage, float over = 0f)
    {
        stage.Camera(GmStage3dDrawType.kCubeArt, Eye, LookAt, over: (ushort)over);
        stage.Cubes(cubes => cubes.Turn(Turn).Over(over));
    }
}
