namespace Quorvane.App;

/// <summary>Whoever asked for a reward video learns how it ended.</summary>
public interface SysAdsVideoDelegate
{
    void DidFinish(bool isCompleted);
}
