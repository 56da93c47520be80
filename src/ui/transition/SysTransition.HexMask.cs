/*
 * Runs a growing circle of hexagons over the screen, with a grid of 8 by 15 squares following it.
 * CloseHexMask and OpenHexMask call Start and then SetHexMask, which sets every square to rate 0
 * or 1 and chooses the sign of its change. UpdateHexMask moves the circle and changes the squares
 * the wave has reached, and DrawHexMask turns each rate into size and angle. Once closed, the
 * rates stay at 1 and drawing goes on, which keeps the screen covered.
 */
using Quorvane.Framework;

namespace Quorvane.Ui;

// A wave of hexagons from the upper left, and behind it turning squares that grow together, or shrink away.
public sealed partial class SysTransition
{
    private const float kHexMaskTime = 25;
    private const int kHexMaskRectColumn = 8;
    private const int kHexMaskRectRow = 15;
    private const float kHexMaskRectSize = 40;
    private const int kHexMaskRectTurn = 61440;
    private const float kRowsPerFrame = 1.125f;
    private const float kColumnsPerRow = 0.5633803f;
    private const float kRadiusAdd = 10;
    private const float kRectRateAdd = 0.15f;

    private static readonly Vector2 s_circleMove = new(10, 20);

    private readonly GeHexMask m_hex_mask = new();
    private readonly float[,] m_ss_rect_rate = new float[kHexMaskRectColumn, kHexMaskRectRow];
    private Vector2 m_hex_mask_pos;
    private float m_hex_mask_radius;
    private float m_hex_mask_rect_wait;
    private float m_hex_mask_rect_rate_add;

    public void CloseHexMask(Color4f color)
    {
        Start(_TransitionType.kHexMaskClose, color, kHexMaskTime);
        SetHexMask(rate: 0, kRectRateAdd, wait: 3);
    }

    public void OpenHexMask(Color4f color)
    {
        Start(_TransitionType.kHexMaskOpen, color, kHexMaskTime);
        SetHexMask(rate: 1, -kRectRateAdd, wait: 5);
    }

    /// <summary>
    /// Call it after Start: it reads m_color and, through IsOpeningKind, m_type.
    /// </summary>
    private void SetHexMask(float rate, float rateAdd, float wait)
    {
        m_hex_mask.Reset();
        m_hex_mask.Color = m_color;
        m_hex_mask.Blend = VcgBlendMode.kNormal;
        m_hex_mask.IsFill = !IsOpeningKind;
        m_hex_mask_pos = new Vector2(-100, -100);
        m_hex_mask_radius = 200;
        m_hex_mask_rect_wait = wait;
        m_hex_mask_rect_rate_add = rateAdd;
        for (int i = 0; i < kHexMaskRectColumn; i++)
            for (int j = 0; j < kHexMaskRectRow; j++) m_ss_rect_rate[i, j] = rate;
    }

    private void UpdateHexMask(float elapsed)
    {
        // Moved before use, so the first update draws around (-90, -80) with radius 210. These
        // steps do not depend on elapsed.
        m_hex_mask_pos += s_circleMove;
        m_hex_mask_radius += kRadiusAdd;
        m_hex_mask.SetDrawRangeCircle(m_hex_mask_pos, m_hex_mask_radius);
        m_hex_mask.Update(elapsed);

        // The last row reached. When closing with an elapsed time of 1, row 14 starts at timer 16,
        // as 1.125 * 13 = 14.6, and is full after 7 steps of 0.15 at timer 22, before the end at
        // 25. Opening waits 2 longer and is done at 24.
        float reached = kRowsPerFrame * MathF.Max(m_timer - m_hex_mask_rect_wait, 0);
        for (int i = 0; i < kHexMaskRectColumn && i <= reached * kColumnsPerRow; i++)
        {
            // Squares reached earlier are passed again each time; the clamp holds them at 0 or 1.
            for (int j = 0; j < kHexMaskRectRow && j <= reached; j++)
                m_ss_rect_rate[i, j] = VclMath.Clamp(m_ss_rect_rate[i, j] + m_hex_mask_rect_rate_add, 0, 1);
        }
    }

    private void DrawHexMask()
    {
        for (int i = 0; i < kHexMaskRectColumn; i++)
        {
            for (int j = 0; j < kHexMaskRectRow; j++)
            {
                float rate = m_ss_rect_rate[i, j];
                Vector2 pos = new Vector2(i + 0.5f, j + 0.5f) * kHexMaskRectSize;
                if (rate <= 0) continue;
                // At rate 0.5 a square has side 20 and half the turn. At rate 1 it has side 40 and
                // no turn, so neighbours meet without gaps.
                VcgPrimitive.DrawRectangle2dAs(
                    pos, new Vector2(rate * kHexMaskRectSize), (int)((1 - rate) * kHexMaskRectTurn), m_color);
            }
        }
        m_hex_mask.Draw();
    }
}
