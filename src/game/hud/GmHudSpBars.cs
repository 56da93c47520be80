/*
 * Keeps one _SpData for each weapon slot and carries it through three steps a frame. Update turns
 * cool times into a charge, colours and a flash; DrawPrimitive places the bars and draws their
 * shapes; DrawTexture lays the pictures and labels over them. The order matters, because each step
 * stores in _SpData what a later one reads, such as Color, Pos, BarX and ChargeY. Slots of type
 * kNone are passed over throughout. TearDown belongs at the end, for the pictures fetched with the
 * object.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The charges of the four special weapons: bars at the edges that fill from outside towards the middle of the screen's
/// height, and flash when the weapon becomes ready.
/// </summary>
public sealed class GmHudSpBars
{
    private const int kSpDispNum = 4;
    private const float kSpMaxFrame = 20;
    private const float kFlashRise = 2;
    /// <summary>
    /// A point in time, not a length: full brightness lasts from frame 2 to frame 13 of 20.
    /// kFlashFall must be the 7 that remain, or the flash would jump.
    /// </summary>
    private const float kFlashHold = 13;
    private const float kFlashFall = 7;
    private const float kAlphaStep = 0.2f;

    private const float kSpBarInterval = 114;
    private const float kSlant = 4;
    /// <summary>
    /// Added to y, it moves the right-hand bars down; at rate 1 this makes up for the 4 by which
    /// DrawPart raises their left edge.
    /// </summary>
    private const float kUpwardShift = 4;
    private const float kOutside = 3; // how far a bar may be moved beyond the edge
    private const float kPictureScale = 0.5f;
    /// <summary>
    /// Half of kSlant, so that a picture sits at the middle of a slanted end.
    /// </summary>
    private const float kPictureShift = 2;
    private const float kLabelScale = 0.2f;
    private const float kLabelGrowth = 0.35f;
    private const float kLabelDistance = 7.6f;

    /// <summary>
    /// Slots in order of place: 2 and 0 stand left, upper and lower, then 3 and 1 right. Each slot
    /// must occur once, or an entry of m_sp_data would stay null.
    /// </summary>
    private static readonly int[] kSpDispOrder = [2, 0, 3, 1];
    private static readonly Vector2 kSpBarSize = new(4, 110);
    private static readonly Color4f kBaseColor = new(0f, 0.75f);
    private static readonly Color4f kCurColor = new(0.1f, 0.8f, 0.8f);
    private static readonly Color4f kRestColor = new(0.1f, 0.6f, 0.6f, 0.35f);
    private static readonly Color4f kMaxColor = Color4f.FromU32(0xFF027AFF);
    private static readonly Color4f kWeakenedColor = Color4f.FromU32(0xFF808080);
    private static readonly Color4f kWeakenedMaxColor = Color4f.FromU32(0xFFE0E0E0);

    private readonly _SpData[] m_sp_data = new _SpData[kSpDispNum];
    private readonly StgDrawEntity m_bar = CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kSpBar, isFromPool: true);
    private readonly StgDrawEntity m_bar_head =
        CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kSpBarHead, isFromPool: true);
    private float m_alpha = 1;
    private float m_alpha_dest = 1;

    public GmHudSpBars(GmPlySpecialType[] types)
    {
        for (int i = 0; i < kSpDispNum; i++)
        {
            int slot = kSpDispOrder[i];
            GmPlySpecialType type = types[slot];
            // The label's resource is found by adding the type to kSpLabelDecoy, so both enums
            // must keep the same order.
            m_sp_data[slot] = new _SpData
            {
                Type = type, IsLeftSide = i < 2, Row = i % 2,
                Label = type == GmPlySpecialType.kNone
                    ? null
                    : CmnResource.Instance.GetHudDrawEntity(CmnHudResourceType.kSpLabelDecoy + (int)type, isFromPool: true),
            };
        }
    }

    public void TearDown()
    {
        m_bar.TearDown();
        m_bar_head.TearDown();
        foreach (_SpData data in m_sp_data) data.Label?.TearDown();
    }

    /// <summary>
    /// Sets only the aim; Update moves the alpha there in steps, about five for the whole way.
    /// </summary>
    public void SetDraw(bool isShow) => m_alpha_dest = isShow ? 1 : 0;

    /// <summary>Weapons that have just become ready are told to the labels.</summary>
    public void Update(float elapsed, GmHudData values, GmHudSpLabels labels)
    {
        m_alpha = m_alpha < m_alpha_dest
            ? MathF.Min(m_alpha + kAlphaStep, m_alpha_dest)
            : MathF.Max(m_alpha - kAlphaStep, m_alpha_dest);
        // Bit i stands for slot i, so slots 0 and 2 give binary 101. All old labels are removed
        // before any is added, and weapons ready in the same frame get theirs in slot order.
        uint ready = 0;
        for (int i = 0; i < kSpDispNum; i++)
        {
            if (m_sp_data[i].Type == GmPlySpecialType.kNone) continue;
            float rate = CalcRate(values.m_sp_cool_time[i], values.m_sp_cool_time_max[i]);
            if (!Update(m_sp_data[i], elapsed, rate, values.m_sp_is_weakened[i])) continue;
            ready |= 1u << i;
            labels.Remove(i);
        }
        for (int i = 0; i < kSpDispNum; i++)
            if ((ready & 1u << i) != 0) labels.Add(i);
    }

    /// <summary>
    /// 30 left of 120 gives 0.75. Without a cool time the weapon counts as charged, which also
    /// avoids dividing by zero.
    /// </summary>
    private static float CalcRate(float rest, float whole) => whole > 0 ? 1 - rest / whole : 1;

    private bool Update(_SpData data, float elapsed, float rate, bool isWeakened)
    {
        Color4f color = isWeakened
            ? rate >= 1 ? kWeakenedMaxColor : kWeakenedColor
            : rate >= 1 ? kMaxColor : kCurColor;
        Color4f rest = isWeakened ? Color4f.Black : kRestColor;
        // True only in the frame the charge arrives, because Rate still holds the last frame's
        // value. It relies on the rest stopping at 0, which gives exactly 1.
        bool isReady = rate == 1 && data.Rate < 1;
        data.FlashRate = 0;
        if (isReady)
        {
            data.FlashFrame = kSpMaxFrame;
        }
        else if (data.FlashFrame > 0)
        {
            data.FlashFrame -= elapsed;
            data.FlashRate = CalcFlash(data.FlashFrame);
            color = Color4f.Lerp(color, Color4f.White, data.FlashRate);
        }
        data.Rate = rate;
        data.Color = new Color4f(color, color.a * m_alpha);
        data.RestColor = new Color4f(rest, rest.a * m_alpha);
        return isReady;
    }

    private static float CalcFlash(float frame)
    {
        // In steps of one frame, time 1 gives 0.5, times 2 to 13 give 1 and time 14 gives 6 / 7.
        float time = kSpMaxFrame - frame;
        if (time <= kFlashRise) return time / kFlashRise;
        return time <= kFlashHold ? 1 : frame / kFlashFall;
    }

    public void DrawPrimitive(GmHudLayout layout)
    {
        // Nothing is placed while invisible; DrawTexture leaves on the same test, so it does not
        // use old places.
        if (m_alpha <= 0) return;
        layout.CalcSpBarPos(out Vector2 start, out float rightX);
        VcgPrimitive.SetState();
        foreach (_SpData data in m_sp_data)
        {
            if (data.Type == GmPlySpecialType.kNone) continue;
            Place(data, layout, new Vector2(data.IsLeftSide ? start.X : rightX, start.Y));
            DrawBar(data, layout.InsideRate);
        }
    }

    /// <summary>Bars that all stand on one side grow towards the middle of the screen too.</summary>
    private static void Place(_SpData data, GmHudLayout layout, Vector2 column)
    {
        GmHudSpec spec = layout.Spec;
        Vector2 rate = layout.InsideRate;
        data.IsInwardRight = (ApSpBarDispType)spec.m_sp_bar_type switch
        {
            ApSpBarDispType.kLeftSide => true,
            ApSpBarDispType.kRightSide => false,
            _ => data.IsLeftSide,
        };
        // With a column at either edge, a positive offset moves both inwards. Two columns on one
        // side move the same way and keep their distance.
        bool isMirrored = spec.m_sp_bar_type == (byte)ApSpBarDispType.kBothSides && !data.IsLeftSide;
        float x = column.X + rate.X * (isMirrored ? -spec.m_sp_bar_offset_x : spec.m_sp_bar_offset_x);
        float y = column.Y + rate.Y * (spec.m_sp_bar_offset_y + data.Row * kSpBarInterval);
        if (!data.IsLeftSide) y += kUpwardShift;
        data.Pos = new Vector2(VclMath.Clamp(x, -kOutside, layout.FrontSize.X + kOutside), layout.ShiftY(y));
        // Pos.X is the outer edge. Half the width and 1 more puts the centre 3 units further in,
        // so the backing, 6 wide, begins just at that edge.
        data.BarX = data.Pos.X + (data.IsInwardRight ? 1 : -1) * (kSpBarSize.X / 2 + 1) * rate.X;
    }

    private void DrawBar(_SpData data, Vector2 rate)
    {
        Vector2 size = kSpBarSize * rate;
        float top = data.Pos.Y;
        float bottom = top + size.Y;
        float slant = kSlant * rate.Y;
        DrawPart(data, size.X + 2 * rate.X, top - rate.Y, bottom + rate.Y, slant, new Color4f(kBaseColor, kBaseColor.a * m_alpha));

        float charge = data.Rate * size.Y;
        // At a charge of 0.25, 27.5 of 110 is filled: the division lies 27.5 below the top on the
        // left and 82.5 below it on the right. The colours of the two parts are swapped to match.
        data.ChargeY = data.IsLeftSide ? top + charge : bottom - charge;
        DrawPart(data, size.X, top, data.ChargeY, slant, data.IsLeftSide ? data.Color : data.RestColor);
        DrawPart(data, size.X, data.ChargeY, bottom, slant, data.IsLeftSide ? data.RestColor : data.Color);
    }

    /// <summary>The right edge always lies lower.</summary>
    private static void DrawPart(_SpData data, float width, float top, float bottom, float slant, Color4f color)
    {
        if (bottom <= top) return;
        float left = data.BarX - width / 2;
        float right = data.BarX + width / 2;
        // The slope is the same for both groups, but left bars get it by lowering their right edge
        // and right ones by raising their left.
        float leftY = data.IsLeftSide ? 0 : -slant;
        float rightY = data.IsLeftSide ? slant : 0;
        GmHudShape.Quad(
            new Vector2(left, top + leftY), new Vector2(right, top + rightY),
            new Vector2(right, bottom + rightY), new Vector2(left, bottom + leftY), color);
    }

    /// <summary>With the caller's program. Flashing bars glow.</summary>
    public void DrawTexture(GmHudLayout layout)
    {
        if (m_alpha <= 0) return;
        VcgDraw.ForceAppend = false;
        VcgDraw.Blend = VcgBlendMode.kNormal;
        foreach (_SpData data in m_sp_data)
            if (data.FlashRate <= 0) DrawPictures(data, layout);
        // Glowing pictures come second, so that their light is added over the others and the blend
        // mode changes just once between them.
        VcgDraw.Blend = VcgBlendMode.kAdd;
        foreach (_SpData data in m_sp_data)
            if (data.FlashRate > 0) DrawPictures(data, layout);
    }

    private void DrawPictures(_SpData data, GmHudLayout layout)
    {
        if (data.Label == null) return;
        Vector2 rate = layout.InsideRate;
        float shift = data.IsLeftSide ? kPictureShift : -kPictureShift;
        // No head on a bar that is nearly empty or full.
        if (data.Rate is > 0.01f and < 1)
            Draw(m_bar_head, new Vector2(data.BarX, data.ChargeY + shift * rate.Y), rate * kPictureScale, 0, data.Color);
        float middle = data.Pos.Y + rate.Y * (kSpBarSize.Y / 2 + shift);
        Draw(m_bar, new Vector2(data.BarX, middle), rate * kPictureScale, 0, data.Color);
        DrawLabel(data, data.Label, layout.Spec.m_sp_bar_type, rate);
    }

    /// <summary>Turned a quarter: down along the left bars, up along the right ones.</summary>
    private static void DrawLabel(_SpData data, StgDrawEntity label, byte barType, Vector2 rate)
    {
        const float kTop = 23.5f;
        const float kBottom = 76.5f;
        const float kCloserLeft = 6.2f; // the neighbouring column is near
        const float kCloserRight = 5.5f;
        float scale = (data.FlashRate * kLabelGrowth + 1) * kLabelScale;
        float x = data.IsLeftSide ? kLabelDistance : -kLabelDistance;
        // Where both columns stand on one side, 12 units apart, the inner one's label is drawn
        // back towards its column: 7.6 becomes 1.4 here, and -7.6 becomes -2.1 below.
        if (barType == (byte)ApSpBarDispType.kRightSide && data.IsLeftSide) x -= kCloserLeft;
        if (barType == (byte)ApSpBarDispType.kLeftSide && !data.IsLeftSide) x += kCloserRight;
        float y = data.Pos.Y + rate.Y * (data.IsLeftSide ? kTop : kBottom) + label.m_size.Y * rate.X * scale / 2;
        // The picture is turned, so its width runs along the screen's height and takes rate.Y.
        Draw(
            label, new Vector2(data.Pos.X + x * rate.X, y), new Vector2(rate.Y, rate.X) * scale,
            data.IsLeftSide ? VclMath.kAngle90 : VclMath.kAngle270, data.Color);
    }

    private static void Draw(StgDrawEntity entity, Vector2 pos, Vector2 scale, int angle, Color4f color)
    {
        VcgDraw.Texture = entity.m_texture_index;
        entity.Draw(pos, 0, scale, angle, color);
    }

    private sealed class _SpData
    {
        public GmPlySpecialType Type;
        public StgDrawEntity? Label;

        /// <summary>Those bars fill downwards, the others upwards.</summary>
        public bool IsLeftSide;
        public int Row;

        /// <summary>
        /// Starts full, so a weapon that is ready from the beginning does not flash.
        /// </summary>
        public float Rate = 1;
        public Color4f Color;
        public Color4f RestColor;
        public float FlashFrame;
        public float FlashRate;

        // Where it was drawn last
        public Vector2 Pos;
        public bool IsInwardRight;
        public float BarX;
        public float ChargeY;
    }
}
