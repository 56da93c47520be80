using Quorvane.Framework;

namespace Quorvane.App;

/// <summary>The picture of the last play. It outlives the play, because the result screen shows it.</summary>
public sealed partial class CmnResource
{
    private readonly VcgRenderTexture m_screenShot = new(640, 1136);
    private int m_screenShotCount;

    public void ClearScreenShot() => m_screenShotCount = 0;

    /// <summary>0 or 1.</summary>
    public int GetScreenShotCount() => m_screenShotCount;

    /// <summary>The target to fill. It holds the picture one frame later.</summary>
    public VcgRenderTexture ScreenShot(ApStage stage)
    {
        _ = stage; // one picture serves all stages
        m_screenShotCount = 1;
        return m_screenShot;
    }

    public VcgRenderTexture? GetScreenShotRenderTexture(int index) => index == 0 ? m_screenShot : null;
}
