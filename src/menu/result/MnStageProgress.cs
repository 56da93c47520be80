using Quorvane.App;

namespace Quorvane.Menu;

/// <summary>How far a stage and its chapter have come. Taken before and after a play is counted, it tells what that opened.</summary>
internal readonly record struct MnStageProgress
{
    private const ApStage kTutorial2 = ApStage.kTutorial_1 + 1;

    public bool IsMissionCompleted { get; private init; }

    /// <summary>The points are enough for the last stage, or for the tutorial itself.</summary>
    public bool IsMissionPointPassed { get; private init; }

    public bool IsChapterCleared { get; private init; }

    public int PlayableChapter { get; private init; }

    public bool IsTutorial2Unlocked { get; private init; }

    public static MnStageProgress Read(ApStage stage, ApGameMode mode)
    {
        ApMain app = ApMain.Instance;
        bool isCompleted = app.IsMissionCompleted(stage);
        if (mode == ApGameMode.kTutorial)
            return new MnStageProgress { IsMissionCompleted = isCompleted, IsMissionPointPassed = app.IsClearedMissionPoint(stage) };

        int chapter = ApDefinition.GetChapterFromStage(stage);
        return new MnStageProgress
        {
            IsMissionCompleted = isCompleted,
            IsMissionPointPassed = app.IsUnlockedChapterStage(ApDefinition.GetLastStageInChapter(chapter, mode)),
            IsChapterCleared = app.IsClearedChapter(chapter, mode),
            PlayableChapter = app.GetLatestPlayableChapter(mode),
            IsTutorial2Unlocked = app.IsUnlockedTutorialStage(kTutorial2),
        };
    }
}
