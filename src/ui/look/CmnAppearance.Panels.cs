/*
 * Draws what surrounds the widgets: the mask behind a dialog, the bands of title and bottom,
 * panels, the touch-screen text, the "NEW" mark and a dot that runs along a path. The methods draw
 * at once and keep nothing between calls. Rectangles are calculated into the shared array
 * VclVec2fWork.Array4, so corners hold only until the next calculation and must be drawn before
 * it. Colours for a screen in the background pass through MnCommon.CalcBackgroundColor first.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Menu;

namespace Quorvane.Ui;

// What lies behind and between the widgets of a screen.
public sealed partial class CmnAppearance
{
    private const float kUsualMask = 0.81f;
    /// <summary>
    /// Five seconds at 60 frames a second.
    /// </summary>
    private const int kTraceFrames = 300;

    private static readonly uint s_greyLine = ColorU32.MakeColorU32i(76, 76, 76, 255);

    public static void DrawMask() => DrawMask(kUsualMask);

    /// <summary>Darkens the whole screen behind a dialog.</summary>
    public static void DrawMask(float alpha) =>
        DrawMask(Color4f.FromU32(ColorU32.MakeColorU32i(4, 4, 8, (int)(alpha * 255))));

    public static void DrawMask(Color4f color)
    {
        VcgPrimitive.SetState();
        // The app view stretched over the whole screen, so that no edge of it stays bright.
        VcgDraw.SetViewport(Vec2f.Zero, VcgMain.GetScreenSize());
        // The extra 2 lets the rectangle reach one unit beyond the view on each side.
        VcgVertexUtil.CalcRectVertices(SysScreen.kAppViewCenter, SysScreen.kAppViewSize + new Vector2(2), VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2d(VclVec2fWork.Array4, color);
        // Has to be put back, or whatever is drawn next would be stretched over the whole screen
        // too.
        VcgDraw.SetViewport(ApScreen.Instance.GetAppViewViewport());
    }

    /// <summary>The bands of title and bottom, each slanted at its inner end.</summary>
    public static void DrawMenuBase(bool title, bool bottom, Vector2 title_pos, bool is_draw_line, bool colored_line)
    {
        uint inner = colored_line ? kWindow3FrameColor0.ToU32() : s_greyLine;
        uint outer = colored_line ? kWindow3FrameColor1.ToU32() : s_greyLine;
        VcgPrimitive.SetState();
        if (title) VcgDrawUtil.DrawRectVertex2d(TitleBand(title_pos), kTitleBaseColor);
        if (bottom) VcgDrawUtil.DrawRectVertex2d(BottomBand(), kTitleBaseColor2);
        if (!is_draw_line) return;
        // The bands are calculated again, since both live in the same work array and the bottom
        // one has overwritten the title. The colours change places between the two calls because
        // the inner end is on the right of the title but on the left of the bottom band.
        if (title) DrawOutline(TitleBand(title_pos), outer, inner, isTitle: true);
        if (bottom) DrawOutline(BottomBand(), inner, outer, isTitle: false);
    }

    /// <summary>
    /// Returns the shared work array, to be drawn before the next calculation. Corners run from top
    /// left over top right and bottom right to bottom left, so index 2 pulls the lower right end in
    /// by 18.
    /// </summary>
    private static Vector2[] TitleBand(Vector2 pos)
    {
        const float kSlant = 18;
        Vector2[] corners = VclVec2fWork.Array4;
        VcgVertexUtil.CalcRectVertices(pos, kMenuTitleBaseSize, corners);
        corners[2].X -= kSlant;
        return corners;
    }

    private static Vector2[] BottomBand()
    {
        const float kSlantTop = 17;
        const float kSlantBottom = 1;
        Vector2[] corners = VclVec2fWork.Array4;
        VcgVertexUtil.CalcRectVertices(
            kTitlePos + new Vector2(0, kMenuBottomBaseBarOffset), kMenuTitleBaseSize, corners);
        // Here the left end is the inner one: its top moves 17 to the right and its bottom 1 to
        // the left.
        corners[0].X += kSlantTop;
        corners[3].X -= kSlantBottom;
        return corners;
    }

    /// <summary>Open where the band leaves the screen.</summary>
    private static void DrawOutline(Vector2[] corners, uint left, uint right, bool isTitle)
    {
        // The two long edges shade from left to right; the one short edge drawn after them has a
        // single colour, that of its end.
        VcgDrawUtil.DrawLineVertex2d(corners[0], corners[1], 0, left, right);
        VcgDrawUtil.DrawLineVertex2d(corners[3], corners[2], 0, left, right);
        if (isTitle) VcgDrawUtil.DrawLineVertex2d(corners[1], corners[2], 0, right);
        else VcgDrawUtil.DrawLineVertex2d(corners[0], corners[3], 0, left);
    }

    public static void DrawTouchScreen(GeFontUnicode font, Vector2 pos, bool on_white)
    {
        const float kHeight = 21;
        // The font keeps this height afterwards, so a caller that goes on writing with it must set
        // its own.
        font.SetHeight(kHeight, 0);
        DrawString(
            font, pos, CmnLocalization.GetStringMenu("Cmn_TouchScreen"),
            on_white ? kFontColorOnWhite : kFontColor, on_white ? kFontColorShadowOnWhite : kFontColorShadow);
    }

    /// <summary>The letters of the fixed grid are Latin only.</summary>
    public static void DrawTouchScreen(GeFont font, GeFontUnicode unicode_font, Vector2 pos)
    {
        if (ApMain.Instance.IsJapanese) DrawTouchScreen(unicode_font, pos, on_white: false);
        else DrawTouchScreen(font, pos, kFontColor, kFontColorShadow);
    }

    public static void DrawTouchScreen(GeFont font, Vector2 pos, Color4f color, Color4f color_s)
    {
        font.Size = kFontTitleSize;
        DrawString(font, pos, CmnLocalization.GetStringMenu("Cmn_TouchScreen"), color, color_s);
    }

    /// <summary>Without a font the mark is a picture in colours of its own.</summary>
    public static void DrawNewMark(GeFont? font, Vector2 pos, Color4f color, Color4f color_s, bool is_background)
    {
        const float kPictureScale = 0.15f;
        if (font == null)
        {
            // The colours passed in count only for text; here white keeps the picture as it is,
            // apart from the background dimming. A picture missing from the atlas draws nothing.
            Color4f tint = MnCommon.CalcBackgroundColor(is_background, Color4f.White);
            GetImage("mn_cmn_new.png")?.Draw(pos, kPictureScale, 0, tint);
            return;
        }
        font.Size = new Vector2(8, 9);
        DrawString(
            font, pos, "NEW", MnCommon.CalcBackgroundColor(is_background, color),
            MnCommon.CalcBackgroundColor(is_background, color_s));
    }

    public static void DrawNewMark(GeFont? font, Vector2 pos, bool is_background) =>
        DrawNewMark(font, pos, Color4f.Red, Color4f.Black, is_background);

    /// <summary>On the upper edge of the button, near its left end.</summary>
    public static void DrawNewMarkBesideButton(GeFont? font, SysUIButton? button)
    {
        const float kInset = 5;
        if (button == null) return;
        // Pos is the centre, so half the size leads to the upper left corner. For a 48 by 20
        // button the mark lands 19 left of the centre and 10 above it.
        Vector2 corner = button.Pos - button.Size * 0.5f;
        DrawNewMark(font, corner + new Vector2(kInset, 0), is_background: false);
    }

    /// <summary>A panel whose frame shades from corner to corner.</summary>
    public static void DrawPolyBase(
        Point3f pos, Vector2 size, Color4f base_color, Color4f frame_color0, Color4f frame_color1, bool is_bg)
    {
        if (base_color.a > 0)
            VcgPrimitive.DrawRectangle2d(pos, size, 0, MnCommon.CalcBackgroundColor(is_bg, base_color));
        // One visible frame colour is enough to draw the frame, which then fades out towards the
        // other corners.
        if (frame_color0.a <= 0 && frame_color1.a <= 0) return;

        VcgPrimitive.SetState();
        uint color0 = MnCommon.CalcBackgroundColor(is_bg, frame_color0).ToU32();
        uint color1 = MnCommon.CalcBackgroundColor(is_bg, frame_color1).ToU32();
        Vector2[] corners = VclVec2fWork.Array4;
        VcgVertexUtil.CalcRectVertices(pos, size, corners);
        // Swapping the colours on every other edge makes them meet at the corners: 0 and 2 get
        // color0, 1 and 3 get color1. The remainder leads the last edge back to the first corner.
        for (int i = 0; i < corners.Length; i++)
        {
            (uint from, uint to) = i % 2 == 0 ? (color0, color1) : (color1, color0);
            VcgDrawUtil.DrawLineVertex2d(corners[i], corners[(i + 1) % corners.Length], pos.z, from, to);
        }
    }

    /// <summary>A dot runs around the closed path, once in five seconds.</summary>
    public static void DrawTracePath(Vector2[] path, Vector2 center, Color4f color)
    {
        const int kSegments = 64;
        const float kRadius = 3;
        float perimeter = 0;
        for (int i = 0; i < path.Length; i++) perimeter += Vec2f.CalcDist(path[i], path[(i + 1) % path.Length]);

        // The remainder is taken in whole frames, before the division: frame 450 gives 150, so the
        // dot is halfway round. It stays below the full perimeter.
        float way = ApMain.Instance.GetUptimeFrame() % kTraceFrames / (float)kTraceFrames * perimeter;
        VcgPrimitive.SetState();
        VcgDraw.Blend = VcgBlendMode.kReverse;
        GeGraphicsUtil.DrawCircleFillAs(kSegments, center + GoAlong(path, way), kRadius, color);
    }

    /// <summary>
    /// Uses up the distance side by side until the rest fits into one. On kStartButtonPath, about
    /// 189.3 around, frame 30 gives 18.9: the first side takes 18.6 and the dot stands 0.3 along
    /// the second. The path needs at least one point.
    /// </summary>
    private static Vector2 GoAlong(Vector2[] path, float way)
    {
        for (int i = 0; ; i++)
        {
            Vector2 next = path[(i + 1) % path.Length];
            Vector2 direction = Vec2f.Dir(path[i], next, out float length);
            // The last side takes whatever is left, so a rounding difference in the summed lengths
            // can't lead the loop round again.
            if (way <= length || i == path.Length - 1) return path[i] + direction * way;
            way -= length;
        }
    }
}
