using Quorvane.App;

namespace Quorvane.Game;

/// <summary>What the play does with its music beyond the level scripts.</summary>
public sealed class GmSound
{
    /// <summary>Frames from the request until the music rises, as recorded.</summary>
    public float ChangePitchFrame;

    /// <summary>Appends the music that a stage needs, the main track first.</summary>
    public static void GetBgmFnameInStage(ApStage stage, List<string> list)
    {
    }

    public static void PlayBGMAfterDestroyedBoss()
    {
    }

    public void PreUpdate()
    {
    }

    public void PostUpdate()
    {
    }

    public void StartSpTimeEffect()
    {
    }

    public void EndSpTimeEffect()
    {
    }

    public void ReqRaiseBgmPitch()
    {
    }

    public void ResetEffect()
    {
    }
}
