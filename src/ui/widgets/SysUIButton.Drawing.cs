/*
 * Draws a button from its look and its current push state. Draw first tells Seen, then paints
 * either pictures or a box with edge lines, and puts the label on top. The box swaps width and
 * height when the button lies sideways, while the label is turned through its font. Labels of both
 * font kinds pass through Squeeze, which narrows them to the button's width and records the factor
 * in LabelSqueeze.
 */
using Quorvane.Framework;

namespace Quorvane.Ui;

public partial class SysUIButton
{
    private const float kPushedGrowth = 10;
    private const float kPushedFontGrowth = 2;
    private const float kPushedTextureScale = 1.1f;
    private const float kShadowOffset = 0.5f;
    private const float kLabelRoom = 0.86f; // of the button's width

    /// <summary>Lets a test find what there is to push. Nobody listens in the game.</summary>
    internal static Action<SysUIButton>? Seen { get; set; }

    /// <summary>How much narrower than usual the label was drawn last, so that it fits.</summary>
    internal float LabelSqueeze { get; private set; } = 1;

    public virtual void Draw() => Draw(this, m_label);

    /// <summary>
    /// Takes look and label as arguments, so a derived class can draw the button with others than
    /// its own. Position, orientation, fonts and push state still come from the button.
    /// </summary>
    protected void Draw(SysUIButtonAppearance look, VclString label)
    {
        Seen?.Invoke(this);
        // The timer set by PushingLarge counts like a finger on the button. The button grows only
        // if the look allows it too; otherwise a push changes just the colours.
        bool isPushed = IsPushing || m_pushing_timer > 0;
        bool isLarge = isPushed && look.IsPushingLarge;
        // One picture is enough to rule out the box; a missing one is simply left out.
        if (look.TextureFrame != null || look.TextureBase != null) DrawPictures(look, isPushed, isLarge);
        else DrawBox(look, isPushed, isLarge);
        if (label.Length > 0 && look.FontColor.a > 0)
            DrawLabel(look, label, look.FontSize + new Vector2(isLarge ? kPushedFontGrowth : 0));
    }

    private void DrawPictures(SysUIButtonAppearance look, bool isPushed, bool isLarge)
    {
        float scale = isLarge ? kPushedTextureScale : 1;
        // The pushing picture belongs to the enlarged state. A push without growth keeps the usual
        // picture and only takes the pushing colour.
        VcgSubImage? body = isLarge ? look.TextureBasePushing : look.TextureBase;
        body?.Draw(Pos, look.TextureBaseScale * scale, 0, isPushed ? look.BaseColorPushing : look.BaseColorTop);
        look.TextureFrame?.Draw(Pos, look.TextureFrameScale * scale, 0, look.LineColor);
    }

    private void DrawBox(SysUIButtonAppearance look, bool isPushed, bool isLarge)
    {
        Vector2 size = IsLandscape ? new Vector2(look.Size.Y, look.Size.X) : look.Size;
        // Grows by 10 in all, so 5 on each side of the centre. The area that takes touches does
        // not grow with it.
        if (isLarge) size += new Vector2(kPushedGrowth);
        Color4f top = isPushed ? look.BaseColorPushing : look.BaseColorTop;
        Color4f bottom = isPushed ? look.BaseColorPushing : look.BaseColorBtm;

        VcgPrimitive.SetState();
        // A work array from a static member, not one made here: use the corners at once and keep
        // no reference to them.
        Vector2[] corners = VclVec2fWork.Array4;
        VcgVertexUtil.CalcRectVertices(Pos, size, corners);
        if (top.a > 0 || bottom.a > 0) VcgDrawUtil.DrawRectVertex2dColor2(corners, Pos.z, top, bottom);
        // Ends the textured edges below as well, since they take the same colour.
        if (look.LineColor.a <= 0) return;

        uint line = look.LineColor;
        // The corners run around the box: 0 and 1 are the ends of the top edge, 2 and 3 those of
        // the bottom edge, with 3 below 0.
        if (look.LeftLine) VcgDrawUtil.DrawLineVertex2d(corners[3], corners[0], Pos.z, line);
        if (look.RightLine) VcgDrawUtil.DrawLineVertex2d(corners[1], corners[2], Pos.z, line);
        if (look.TopLine) VcgDrawUtil.DrawLineVertex2d(corners[0], corners[1], Pos.z, line);
        if (look.BottomLine) VcgDrawUtil.DrawLineVertex2d(corners[2], corners[3], Pos.z, line);

        var right = new Vector2(size.X / 2, 0);
        var down = new Vector2(0, size.Y / 2);
        // The offsets lead from the centre to the middle of each edge. The picture lies level, so
        // the side edges turn it by 90 degrees and take the height as length.
        if (look.LeftTextureLine) DrawTextureLine(-right, size.Y, VclMath.kAngle90, line);
        if (look.RightTextureLine) DrawTextureLine(right, size.Y, VclMath.kAngle90, line);
        if (look.TopTextureLine) DrawTextureLine(-down, size.X, 0, line);
        if (look.BottomTextureLine) DrawTextureLine(down, size.X, 0, line);
    }

    /// <summary>A little longer than the edge, since the picture fades towards its ends.</summary>
    private void DrawTextureLine(Vector2 offset, float length, int angle, uint color)
    {
        const float kLonger = 1.045f;
        const float kThickness = 0.3f;
        if (SysUIDelegate.LineSubImage is not { } line) return;
        // The length becomes a scale of the picture: for an edge of 100 and a picture 50 wide it
        // is 2 * 1.045 = 2.09, which draws 104.5.
        line.Draw(new Point3f(Pos + offset, Pos.z), new Vector2(length / line.SourceSize.X * kLonger, kThickness), angle, color);
    }

    private void DrawLabel(SysUIButtonAppearance look, VclString label, Vector2 fontSize)
    {
        // A GeFont wins if both are set, as after SetFont on a button that already has a unicode
        // font.
        if (m_font != null) DrawLabel(m_font, look, label, fontSize);
        else if (m_unicode_font != null) DrawLabel(m_unicode_font, look, label, fontSize.Y);
    }

    private void DrawLabel(GeFont font, SysUIButtonAppearance look, VclString label, Vector2 fontSize)
    {
        font.Size = fontSize;
        // The width must be measured after the full size is set. As the size is set anew on each
        // draw, the squeeze does not add up.
        font.Size.X *= Squeeze(look, font.CalcSize(label).X);
        if (look.FontColorShadow.a > 0)
        {
            font.Color = look.FontColorShadow;
            font.CatCenter(Pos + new Vector2(kShadowOffset), label);
        }
        font.Color = look.FontColor;
        font.CatCenter(Pos, label);
    }

    private void DrawLabel(GeFontUnicode font, SysUIButtonAppearance look, VclString label, float height)
    {
        // Put back at the end, because an external font may also serve texts that are not turned.
        // Height, scale, colours and Z are not put back.
        GeFontOrientation orientation = font.Orientation;
        font.Orientation = Orientation switch
        {
            SysUIButtonOrientation.kLandscapeLeft => GeFontOrientation.kLandscapeLeft,
            SysUIButtonOrientation.kLandscapeRight => GeFontOrientation.kLandscapeRight,
            _ => GeFontOrientation.kPortrait,
        };
        font.Z = Pos.z;
        font.SetHeight(height, 0);
        font.ScaleX *= look.FontScaleX;
        font.ScaleX *= Squeeze(look, font.CalcWidth(label));
        font.IsDrawShadow = look.FontColorShadow.a > 0;
        font.ColorShadow = look.FontColorShadow;
        font.Color = look.FontColor;
        font.CatCenter(Pos, label);
        // The button draws its own font at once; an external one only holds the label until its
        // owner draws it.
        if (!m_is_external_font) font.DrawAndClear();
        font.Orientation = orientation;
    }

    /// <summary>Long labels become narrower, so that they fit in every language.</summary>
    private float Squeeze(SysUIButtonAppearance look, float width) =>
        LabelSqueeze = Math.Min(look.Size.X * kLabelRoom / width, 1);
}
