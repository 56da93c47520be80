using Quorvane.Framework;

namespace Quorvane.Game;

public sealed partial class GmMain
{
    /// <summary>Hides the HUD.</summary>
    public bool NotShowHUD;

    private VcgCamera m_camera = null!;
    private int m_stop_draw_count; // frames in which the world stood still

    /// <summary>The world is still drawn for a while after it has stopped.</summary>
    public void SetStopDrawMarginCount(int count) => m_stop_draw_count = -count;

    // Between the ship's layers

    public void DrawSpLevelMeterBase() => m_hud.DrawSpLevelMeterBase();

    public void DrawSpLevelMeter() => m_hud.DrawSpLevelMeter();

    public void DrawSpLevelMeterAdd() => m_hud.DrawSpLevelMeterAdd();
}
