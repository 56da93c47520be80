using Quorvane.Framework;
using Quorvane.Game;

namespace Quorvane.Tests.Game;

/// <summary>Steps that read like the frames of a play.</summary>
internal static class WorldSteps
{
    public static void Step(this GmWorld world, int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            world.UpdateSpeed(1f);
            world.Update(1f, isGameEnd: false);
        }
    }

    /// <summary>Whole frames with all tasks, and their pictures.</summary>
    public static void RunFrames(this GmMain play, int frames = 1)
    {
        for (int i = 0; i < frames; i++)
        {
            VcgMain.RunTasks();
            VcgDraw.Flip();
            VcgDraw.Replay();
        }
    }
}
