/*
 * Draws the frame from the back to the front: the two filled squares, the caps between their
 * corners, then the lines along their sides. DrawInvincible first writes the corners into s_frame
 * and s_frame_rev, and the lines are built from those same buffers, so they must be filled before.
 * The buffers are static and overwritten by each call. Every colour is scaled by
 * m_invincible_alpha, and at 0 nothing is drawn.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

// The frame round an invincible ship: two squares that turn against each other, joined at their corners.
public sealed partial class GmPlayer
{
    private const int kFrameSides = 4;
    private const float kCapHeight = 0.35f; // of the way to the circle round the squares
    private const float kHalfDiagonal = 0.70710677f; // of a square, by its side

    private static readonly Vector2[] s_frame = new Vector2[kFrameSides];
    private static readonly Vector2[] s_frame_rev = new Vector2[kFrameSides];
    private static readonly Vector2[] s_cap = new Vector2[4];

    public void DrawInvincible()
    {
        float alpha = m_invincible_alpha;
        if (alpha <= 0f) return;
        // The usual glow of 140 gives 105; a swollen glow of 200 would give 150 but stops at 120.
        Vector2 size = Vector2.Clamp(m_back_glow_size.V * 0.75f, Vec2f.New(100f), Vec2f.New(120f));
        int angle = (int)(m_time * 545f);
        VcgVertexUtil.CalcRectVertices(m_draw_pos.P2f, size, angle, Vec2f.Zero, s_frame);
        VcgVertexUtil.CalcRectVertices(m_draw_pos.P2f, size, -angle, Vec2f.Zero, s_frame_rev);

        VcgDraw.Program = VcgShaderProgram.kPrimitive;
        VcgDraw.Texture = 0;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.ForceAppend = false;
        VcgDrawUtil.DrawRectVertex2d(s_frame, m_pos.z, new Color4f(m_color, 0.15f * alpha).ToU32());
        VcgDraw.ForceAppend = true;
        VcgDrawUtil.DrawRectVertex2d(s_frame_rev, m_pos.z, new Color4f(Color4f.Green, 0.1f * alpha).ToU32());
        // The corners lie on a circle round the ship: a side of 105 gives a radius of about 74.
        DrawCaps(size.X * kHalfDiagonal, angle, new Color4f(m_color, 0.5f * alpha * m_color.a).ToU32());
        DrawFrameLines(size.X, angle, alpha);
    }

    /// <summary>A cap over each pair of neighbouring corners.</summary>
    private void DrawCaps(float radius, int angle, uint color)
    {
        // The squares stand at angle and -angle, so they are twice the angle apart, and a square
        // looks the same after each quarter turn. At 30 degrees the gap is 60; at 50 it is 100,
        // which leaves 10.
        int apart = VclMath.AngleNormalize(2 * angle) % VclMath.kAngle90;
        for (int i = 0; i < kFrameSides; i++)
        {
            // A corner lies an eighth of a turn from the direction of a side.
            int corner = angle + VclMath.kAngle90 / 2 + i * VclMath.kAngle90;
            Vector2 from = Vec2f.MakeVector(corner, radius);
            Vector2 to = Vec2f.MakeVector(corner - apart, radius);
            s_cap[0] = m_draw_pos.P2f + from;
            // The tip stands above the middle of the line between both corners, 0.35 of the way to
            // the circle at half the gap.
            s_cap[1] = m_draw_pos.P2f + Vec2f.Lerp((from + to) / 2f, Vec2f.MakeVector(corner - apart / 2, radius), kCapHeight);
            // The last two points are the same, which makes a triangle of the four-cornered shape.
            s_cap[2] = s_cap[3] = m_draw_pos.P2f + to;
            VcgDrawUtil.DrawRectVertex2d(s_cap, m_pos.z, color);
        }
    }

    private void DrawFrameLines(float side, int angle, float alpha)
    {
        StgDrawEntity line = CmnDrawEntityBuf.GetDrawEntity(CmnVfxResourceType.kLine);
        line.PresetDraw(VcgBlendMode.kNormal);
        DrawFrameLines(line, s_frame, side, angle, new Color4f(m_color, 0.5f * alpha).ToU32());
        DrawFrameLines(line, s_frame_rev, side, -angle, new Color4f(Color4f.Green, 0.125f * alpha).ToU32());
    }

    private void DrawFrameLines(StgDrawEntity line, Vector2[] corners, float side, int angle, uint color)
    {
        Vector2 scale = new Vector2(side, 1f) * line.m_size_inv;
        for (int i = 0; i < kFrameSides; i++)
        {
            // The remainder leads the last side back to corner 0. The quarter turns below must
            // follow the same order as the corners.
            Vector2 middle = (corners[i] + corners[(i + 1) % kFrameSides]) / 2f;
            line.Draw(middle, m_pos.z, scale, VclMath.AngleNormalize(angle + i * VclMath.kAngle90), color);
            VcgDraw.ForceAppend = true;
        }
    }
}
