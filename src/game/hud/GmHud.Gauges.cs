/*
 * Draws the simple pieces of the HUD: score, spare ships, bombs, the bomb carrier's gauge, the
 * panel picture, the speed mark, and the clock with the destruction rate. The methods read
 * m_hud_data, or the texts that Update has prepared, and change no play data. Positions are kept
 * in layout units and go through m_layout, which anchors them to the left, centre or right. Sizes
 * are multiplied by its rates, so a new piece needs both steps to follow the player's layout. The
 * clock and the destruction rate also share the fading of m_clock_shade.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Game;

// The single parts of the HUD that are no more than a drawing.
public sealed partial class GmHud
{
    /// <summary>
    /// The gauge has this many icons whatever the stock is, so a stock above five looks like five.
    /// </summary>
    private const int kBombIcons = 5;
    private const float kRestDistance = 13;
    private const float kUsedBombAlpha = 0.125f;

    private static readonly Color4f kButtonColor = new(1f, 0.4f);

    private static readonly Vector2 kScorePos = new(160, 20);
    private static readonly Vector2 kScoreSize = new(9.8f, 11.76f);

    private static readonly Vector2 kRestPos = new(12, 20);
    private static readonly Vector2 kRestScale = new(0.35f);
    private static readonly Vector2 kBombPos = new(12, 42);
    private static readonly Vector2 kBombDistance = new(13.660414f, 9.000138f); // to the next, and down to every other one
    private static readonly Vector2 kBombScale = new(0.33f);
    private static readonly Color4f kBombColor = new(1, 0.51f, 0);

    private static readonly Vector2 kBombCarrierPos = new(160, 56);
    private static readonly Vector2 kBombCarrierSize = new(120, 1.5f);
    private static readonly Vector2 kBombCarrierBaseSize = new(121.5f, 3);
    private static readonly Color4f kBombCarrierColor = new(1, 0.58f, 0.1f);
    private static readonly Color4f kBombCarrierBaseColor = new(0f, 0.25f);

    private static readonly Vector2 kInfoBaseOffset = new(160, -284);
    /// <summary>
    /// Both limits are fractions of the picture's height. The strips 0 to 0.22 and 0.84 to 1 are
    /// drawn, and the 0.62 between them is skipped.
    /// </summary>
    private const float kInfoBaseTopEnd = 0.22f;
    private const float kInfoBaseBottomBegin = 0.84f; // above the panel's edge
    private static readonly Vector2 kFastForwardPos = new(-22, 58);
    private static readonly Vector2 kFastForwardSize = new(7.0909095f, 9);

    /// <summary>
    /// These corners have to enclose the time and the destruction bar, because CalcClockArea hands
    /// them to the shade. The bar spans x -95 to -5 around y 106, just inside them.
    /// </summary>
    private static readonly Vector2 kClockTL = new(-100, 72);
    private static readonly Vector2 kClockBR = new(0, 110);
    private static readonly Vector2 kTimePos = new(-10, 83);
    private static readonly Vector2 kTimeSize = new(14, 16.8f);
    private static readonly Color4f kTimeColor = Color4f.FromU32(0xFFE0E030);
    private static readonly Vector2 kDestPos = new(-50, 101);
    private static readonly Vector2 kDestSize = new(6.3030305f, 8);
    private static readonly Vector2 kDestBarSize = new(90, 1.5f);
    private static readonly Color4f kDestBaseColor = new(0f, 0.5f);
    private static readonly Color4f kDestRestColor = new(0.1f, 0.6f, 0.6f, 0.35f);
    private static readonly Color4f kDestDoneColor = Color4f.FromU32(0xFF1060FF);
    private static readonly Color4f kDestUpperColor = new(0.1f, 0.8f, 0.8f);
    private static readonly Color4f kDestLowerColor = new(0.1f, 0.4f, 0.4f);

    /// <summary>
    /// A picture can be null, in which case its part is left out and the others are still drawn.
    /// </summary>
    private readonly VcgSubImage? m_sub_image_ply = CmnAppearance.GetImage("hud_ply.png");
    private readonly VcgSubImage? m_sub_image_bomb_base = CmnAppearance.GetImage("hud_bomb_gauge_fill.png");
    private readonly VcgSubImage? m_sub_image_bomb_frame = CmnAppearance.GetImage("hud_bomb_gauge_frame.png");
    private readonly VcgSubImage? m_sub_image_info_base = CmnAppearance.GetImage("hud_frame_bottom.png");

    private void DrawScore()
    {
        // The font object is shared through m_text, so the switch is set back after the text.
        m_text.Number.IsProportional = true;
        GmHudText.Center(
            m_text.Number, m_score.Text, m_layout.CalcCenterComponentPos(kScorePos), kScoreSize * m_layout.InsideRate,
            m_hud_data.m_is_new_high_score ? GmHudText.kNew : GmHudText.kFront, GmHudText.kBack);
        m_text.Number.IsProportional = false;
    }

    /// <summary>The ship that flies isn't shown.</summary>
    private void DrawRest()
    {
        Vector2 pos = m_layout.CalcLeftComponentPos(kRestPos);
        Vector2 step = new(kRestDistance * m_layout.InsideRate.X, 0);
        // The count includes the flying ship: 3 gives i = 1 and 0, so two icons, while 1 or 0
        // gives none. Going down draws the leftmost icon last.
        for (int i = m_hud_data.m_ply_rest - 2; i >= 0; i--)
            m_sub_image_ply?.Draw(pos + step * i, kRestScale * m_layout.InsideRate, 0, Color4f.White);
    }

    private void DrawBombGauge()
    {
        Vector2 rate = m_layout.InsideRate;
        for (int i = kBombIcons - 1; i >= 0; i--)
        {
            // The remainder sets every other icon lower, which makes a zigzag: icon 3 lies about
            // 41 units to the right and 9 down, icon 2 about 27 to the right and 0 down.
            Vector2 pos = m_layout.CalcLeftComponentPos(kBombPos) + kBombDistance * new Vector2(i, i % 2) * rate;
            // With a stock of 2, icons 0 and 1 are full and 2 to 4 are faint. Only the filling
            // fades; the frame stays opaque, so empty places can still be counted.
            float alpha = i < m_hud_data.m_bomb_stock ? 1 : kUsedBombAlpha;
            m_sub_image_bomb_base?.Draw(pos, kBombScale * rate, 0, new Color4f(kBombColor, alpha));
            m_sub_image_bomb_frame?.Draw(pos, kBombScale * rate, 0, Color4f.White);
        }
    }

    private void DrawBombCarrierGauge()
    {
        Vector2 center = m_layout.CalcCenterComponentPos(kBombCarrierPos);
        Vector2 size = kBombCarrierSize * m_layout.InsideRate;
        // The rate isn't clamped here, so it has to arrive within 0 to 1 for the bar to stay on
        // its base.
        float filled = size.X * m_hud_data.m_bomb_carrier_rate;
        VcgPrimitive.SetState();
        GmHudShape.Rect(center, kBombCarrierBaseSize * m_layout.InsideRate, kBombCarrierBaseColor);
        // Rectangles are placed by their centre, so the shift keeps the left end fixed. At a rate
        // of 0.25 a width of 120 gives 30 filled, moved by -45, which spans -60 to -30.
        if (filled > 0) GmHudShape.Rect(center + new Vector2((filled - size.X) / 2, 0), new Vector2(filled, size.Y), kBombCarrierColor);
    }

    private void DrawInfoBase()
    {
        if (m_sub_image_info_base is not { } image) return;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgDraw.Texture = image.Texture.Index;
        VcgDraw.ForceAppend = false;
        // The upper strip is dropped below medium quality; the lower one is drawn at every
        // quality.
        if (ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kMedium) DrawInfoBase(image, 0f, kInfoBaseTopEnd);
        DrawInfoBase(image, kInfoBaseBottomBegin, 1f);
    }

    /// <summary>The picture covers the whole screen and is clear in its middle, which would cost as much as the rest.</summary>
    private void DrawInfoBase(VcgSubImage image, float from, float to)
    {
        Vector2 scale = m_layout.InWorldRate / 2;
        Vector2 pos = m_layout.CalcInWorldPos(kInfoBaseOffset);
        // Moves from the picture's centre to the strip's: 0 to 0.22 gives -0.39 of the height,
        // 0.84 to 1 gives +0.42. This needs the scale of the whole picture, so it must come before
        // the next line shrinks it.
        pos.Y += ((from + to) / 2 - 0.5f) * image.SourceSize.Y * scale.Y;
        scale.Y *= to - from;
        image.DrawAs(pos, scale, 0, Color4f.White, new Vector2(0f, from), new Vector2(1f, to));
    }

    /// <summary>"1.25x" and an arrow</summary>
    private void DrawFastForward()
    {
        // The room kept for the mark at the right, so that the number ends to the left of it.
        const float kMarkWidth = 22;
        Vector2 rate = m_layout.InsideRate;
        Vector2 pos = m_layout.CalcRightComponentPos(kFastForwardPos);
        m_text.SetUnicodeHeight(16, rate);
        CmnAppearance.DrawStringRight(m_text.Unicode, pos, "x▶", GmHudText.kFront, GmHudText.kBack);
        pos.X -= kMarkWidth * rate.X;
        GmHudText.Right(m_text.Latin, m_fast_forward.Text, pos, kFastForwardSize * rate, GmHudText.kFront, GmHudText.kBack);
    }

    /// <summary>The clock and what stands under it, in the field.</summary>
    private Rect4f CalcClockArea()
    {
        // Update passes this area to m_clock_shade, so it's given in the field's coordinates and
        // not in the HUD's.
        Vector2 tl = m_layout.CalcFieldPos(m_layout.CalcRightComponentPos(kClockTL));
        Vector2 br = m_layout.CalcFieldPos(m_layout.CalcRightComponentPos(kClockBR));
        return Rect4f.MakeFromCorners(tl, br);
    }

    /// <summary>
    /// Works on a copy and scales only the alpha, so colours that are half clear already keep their
    /// proportion to the rest.
    /// </summary>
    private Color4f Shade(Color4f color) => color with { a = color.a * m_clock_shade.Alpha };

    private void DrawTime()
    {
        m_text.Number.IsProportional = true;
        GmHudText.Right(
            m_text.Number, m_time.Text, m_layout.CalcRightComponentPos(kTimePos), kTimeSize * m_layout.InsideRate,
            Shade(kTimeColor), Shade(GmHudText.kBack));
        m_text.Number.IsProportional = false;
    }

    private void DrawDestructionRate()
    {
        Vector2 rate = m_layout.InsideRate;
        Vector2 pos = m_layout.CalcRightComponentPos(kDestPos);
        // Update stores per cent, so this goes back to 0 to 1: 45 gives 0.45. The clamp keeps the
        // bar within its base.
        float value = VclMath.Clamp(m_destruction_rate.Value / 100, 0, 1);
        GmHudText.Right(
            m_text.Latin, m_destruction_rate.Text, pos + new Vector2(20 * rate.X, 0), kDestSize * rate,
            Shade(value >= 1 ? GmHudText.kDone : GmHudText.kFront), Shade(GmHudText.kBack));

        Vector2 center = pos + new Vector2(0, 5 * rate.Y);
        Vector2 size = kDestBarSize * rate;
        float filled = size.X * value;
        float left = center.X - size.X / 2;
        VcgPrimitive.SetState();
        // The base is 2 units larger each way, 92 by 3.5, which leaves a rim of one unit around
        // the bar.
        GmHudShape.Rect(center, (kDestBarSize + new Vector2(2)) * rate, Shade(kDestBaseColor));
        // Array4 is a shared work array, so the vertices have to be drawn before anything else
        // fills it.
        VcgVertexUtil.CalcRectVertices(left + filled / 2, center.Y, filled, size.Y, VclVec2fWork.Array4);
        // A full bar gets one colour, a partial one runs from the upper to the lower colour, and
        // an empty one has no filled part.
        if (value >= 1) VcgDrawUtil.DrawRectVertex2d(VclVec2fWork.Array4, Shade(kDestDoneColor));
        else if (value > 0) VcgDrawUtil.DrawRectVertex2dColor2(VclVec2fWork.Array4, 0, Shade(kDestUpperColor), Shade(kDestLowerColor));
        // The rest begins where the filled part ends. At 0.25 of 90 units, 22.5 are filled, and
        // the rest is 67.5 wide with its centre at 56.25 from the left end.
        if (value < 1)
            GmHudShape.Rect(new Vector2(left + (filled + size.X) / 2, center.Y), new Vector2(size.X - filled, size.Y), Shade(kDestRestColor));
    }
}
