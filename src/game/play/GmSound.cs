using Quorvane.App;

namespace Quorvane.Game;

/// <summary>The music of a play.</summary>
public sealed class GmSound
{
    /// <summary>Appends the music that a stage needs, the main track first.</summary>
    public static void GetBgmFnameInStage(ApStage stage, List<string> list)
    {
    }
}
