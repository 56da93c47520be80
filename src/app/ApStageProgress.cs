namespace Quorvane.App;

/// <summary>How far a stage and its chapter have come. Taken before and after a play is counted, it tells what that opened.</summary>
public readonly record struct ApStageProgress
{
    public bool IsMissionCompleted { get; init; }

    /// <summary>The points are enough for the last stage, or for the tutorial itself.</summary>
    public bool IsMissionPointPassed { get; init; }

    public bool IsChapterCleared { get; init; }

    public int PlayableChapter { get; init; }

    public bool IsTutorial2Unlocked { get; init; }
}
