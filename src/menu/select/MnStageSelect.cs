using Quorvane.App;

namespace Quorvane.Menu;

/// <summary>The stages of a chapter.</summary>
public static class MnStageSelect
{
    /// <summary>The tutorial that the screen begins with.</summary>
    public static ApStage InitialTutorialStage;
}
