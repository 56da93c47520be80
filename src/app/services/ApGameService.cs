namespace Quorvane.App;

/// <summary>The front of the platform's game services. A desktop has none: nobody signs in, and nothing ever shows.</summary>
public sealed class ApGameService : VclSimpleSingleton<ApGameService>
{
    public bool IsShowingGameService => false;

    public void ShowGameService()
    {
    }
}
