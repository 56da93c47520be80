using Quorvane.App;

namespace Quorvane.Game;

/// <summary>
/// Finds the landscape of a stage. A stage may have one of its own beside its chapter's: the same file name with the stage's
/// number behind it. The true stages show the same places as their sisters, unless they have their own.
/// </summary>
internal static class GmStageGround
{
    private const string kExtension = ".obj";
    private const int kToSister = ApStage.kFirst_TrueChapter01 - ApStage.kFirst_Chapter01;

    /// <summary>Null when the stage shows its chapter's landscape.</summary>
    public static string? FindOwn(string chapterFile, ApStage stage)
    {
        if (Has(stage)) return Name(stage);
        bool hasSister = ApDefinition.GetGameModeFromStage(stage) == ApGameMode.kTrueChapter;
        return hasSister && Has(stage - kToSister) ? Name(stage - kToSister) : null;

        string Name(ApStage number) => $"{chapterFile}_{(int)number}";
        bool Has(ApStage number) => VclFile.PackagedFileExists(Name(number) + kExtension);
    }
}
