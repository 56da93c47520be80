/*
 * Draws the warnings of lasers that are still appearing, which are just those the glow, body and
 * outline passes skip, so a laser never shows both.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

// Until it hurts, nothing is seen of a laser but its warning.
public sealed partial class GmEmyLaser
{
    /// <summary>
    /// False without a behaviour, and also for a laser cancelled while appearing, which must show
    /// as waiting to become items.
    /// </summary>
    private bool IsWarning => !WaitChangeItem && Behavior is { State: StgObjBehaviorStateType.kAppear };

    public static void DrawWarnings(VclBuffer<GmEmyLaser> lasers)
    {
        bool isPrepared = false;
        for (int i = 0; i < lasers.Count; i++)
        {
            GmEmyLaser laser = lasers[i];
            if (!laser.IsWarning || !laser.IsSeen()) continue;
            if (!isPrepared) WarningLine.Preset();
            isPrepared = true;
            WarningLine.Draw(laser.m_pos.P2f, laser.m_sync_rotation, laser.m_size.Y, laser.m_time, laser.m_color_type);
        }
    }
}
