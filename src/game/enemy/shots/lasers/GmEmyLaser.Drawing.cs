/*
 * Draws a bucket of lasers in separate passes for glow, body and outline, so that the draw state
 * is set up for the bucket and not for each laser. A pass skips lasers that still warn, lets the
 * first one left prepare the state, then has each add its own shape. OnStartGame must have handed
 * over the glow's entity before the first glow pass, and UpdateSystem picks the colours that the
 * passes of a frame share.
 */
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>A dark glow under the laser, the laser, and its outline, each for a whole bucket.</summary>
public sealed partial class GmEmyLaser
{
    private const float kGlowMargin = 2f;
    private const float kWaitingHalf = 3f; // of its width, while it waits to become items
    private const uint kLineColor = 0x595959; // red in the lowest byte
    /// <summary>
    /// The negative of kLineColor, channel by channel: 0xFF - 0x59 = 0xA6.
    /// </summary>
    private const uint kLineColorReverse = 0xA6A6A6;

    private static readonly Color4f kBackGlowColor = new(0.1f, 0.1f, 0.1f, 1f);
    private static readonly Color4f kBackGlowColorReverse = kBackGlowColor.GetReverseNegaPosi();

    private static StgDrawEntity s_back_glow_draw_entity = null!;
    private static Color4f s_back_glow_color = kBackGlowColor;

    public static void OnStartGame(StgDrawEntity back_glow) => s_back_glow_draw_entity = back_glow;

    /// <summary>Chooses the colours of the frame. Hides the base's, which the engine calls.</summary>
    public static new void UpdateSystem()
    {
        bool isReverse = GmDemo.Instance.IsReverseBlend();
        s_back_glow_color = isReverse ? kBackGlowColorReverse : kBackGlowColor;
        s_line_color = isReverse ? kLineColorReverse : kLineColor;
    }

    public static void DrawBackGlow(VclBuffer<GmEmyLaser> buf, int layer)
    {
        // Stays false until a laser passes the tests, so a bucket with nothing to show leaves the
        // draw state alone.
        bool isPrepared = false;
        for (int i = 0; i < buf.Count; i++)
        {
            GmEmyLaser laser = buf[i];
            if (laser.IsWarning || !laser.IsSeen()) continue;
            if (!isPrepared) isPrepared = laser.PresetDrawBackGlow();
            laser.DrawBackGlow();
        }
    }

    public static void DrawCore(VclBuffer<GmEmyLaser> buf, int layer)
    {
        bool isPrepared = false;
        for (int i = 0; i < buf.Count; i++)
        {
            GmEmyLaser laser = buf[i];
            if (laser.IsWarning || !laser.IsSeen()) continue;
            // The answer is kept: should PresetDraw return false, the next laser tries again.
            if (!isPrepared) isPrepared = laser.PresetDraw();
            laser.Draw();
        }
    }

    public static void DrawLine(VclBuffer<GmEmyLaser> buf)
    {
        bool isPrepared = false;
        for (int i = 0; i < buf.Count; i++)
        {
            GmEmyLaser laser = buf[i];
            if (laser.IsWarning || laser.IsRemoving) continue;
            if (!isPrepared) isPrepared = laser.PresetDrawLine();
            laser.DrawLine();
        }
    }

    public override bool PresetDrawBackGlow()
    {
        PresetTexture(VcgBlendMode.kNormal);
        VcgDraw.Texture = s_back_glow_draw_entity.m_texture_index;
        return true;
    }

    public override void DrawBackGlow()
    {
        Vector2 side = VclMath.CosSin(m_sync_rotation);
        Vector2 ahead = RotationToVec(m_sync_rotation, 1f);
        // The margin widens the glow on both sides and at both ends: a laser of 10 by 100 gets
        // half = 5 + 2 = 7 and runs from 2 behind its root to 102 ahead, so 14 by 104. While it
        // waits to become items it is 6 wide, whatever its size.
        Vector2 half = side * (WaitChangeItem ? kWaitingHalf : m_size.X / 2f + kGlowMargin);
        Vector2 root = m_pos.P2f - ahead * kGlowMargin;
        Vector2 tip = m_pos.P2f + ahead * (m_size.Y + kGlowMargin);
        Vector2[] corners = VclVec2fWork.Array4;
        // The corners go round the edge, across the tip and back across the root. Swapping the
        // last two would cross the sides.
        corners[0] = tip - half;
        corners[1] = tip + half;
        corners[2] = root + half;
        corners[3] = root - half;
        StgDrawEntity entity = s_back_glow_draw_entity;
        // Only the alpha comes from the laser's own colour, so the glow fades along with it.
        var color = new Color4f(WaitChangeItem ? m_change_item_color : s_back_glow_color, m_color.a);
        VcgDrawUtil.DrawRectVertex2dRectTex1(corners, m_pos.z, color.ToU32(), entity.m_uv1, entity.m_uv2);
        VcgDraw.ForceAppend = true;
    }

    /// <summary>
    /// A laser being removed counts as unseen before its rectangle is even looked at.
    /// </summary>
    private bool IsSeen() => !IsRemoving && !GmWorldDefinition.IsOutOfWorldRange(
        GmWorld.Instance.DrawingAreaTL, GmWorld.Instance.DrawingAreaBR, m_rect);
}
