using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// Before a laser hurts, a thin line blinks where it will burn. Its white lies in a dark edge, so that it is seen on every
/// ground, and it never goes out.
/// </summary>
public sealed partial class GmEmyLaser
{
    private const int kBlinkFrames = 5;
    private const float kLineHalf = 0.9f;
    private const float kEdgeHalf = 2.2f;
    private const uint kEdgeColor = 0xB0100410;

    private bool IsWarning => !WaitChangeItem && Behavior is { State: StgObjBehaviorStateType.kAppear };

    public static void DrawWarnings(VclBuffer<GmEmyLaser> lasers)
    {
        bool isPrepared = false;
        for (int i = 0; i < lasers.Count; i++)
        {
            GmEmyLaser laser = lasers[i];
            if (!laser.IsWarning || !laser.IsSeen()) continue;
            if (!isPrepared) isPrepared = laser.PresetDrawLine();
            laser.DrawWarning();
        }
    }

    private void DrawWarning()
    {
        bool isWhite = (int)m_time / kBlinkFrames % 2 == 0;
        Color4f color = isWhite ? Color4f.White : Color4f.Lerp(GmEmyBlt.kFiringVfxColor[(int)m_color_type], Color4f.White, 0.35f);
        DrawStrip(kEdgeHalf, kEdgeColor);
        DrawStrip(kLineHalf, new Color4f(color, 1f).ToU32());
    }

    private void DrawStrip(float half, uint color)
    {
        Vector2 side = VclMath.CosSin(m_sync_rotation) * half;
        Vector2 tip = m_pos.P2f + RotationToVec(m_sync_rotation, m_size.Y);
        Vector2[] corners = VclVec2fWork.Array4;
        corners[0] = tip - side;
        corners[1] = tip + side;
        corners[2] = m_pos.P2f + side;
        corners[3] = m_pos.P2f - side;
        VcgDrawUtil.DrawRectVertex2d(corners, color);
        VcgDraw.ForceAppend = true;
    }
}
