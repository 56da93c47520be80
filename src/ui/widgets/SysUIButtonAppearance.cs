using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>
/// The look of a button: either pictures, or a rectangle that shades from top to bottom and has lines at its edges.
/// </summary>
public class SysUIButtonAppearance
{
    public Vector2 Size = new(100, 50);

    /// <summary>Where it can be touched. A side of 0 or less: on all of it.</summary>
    public Vector2 HitSize = new(-1, -1);

    /// <summary>Letters of a fixed grid take both numbers, others only the height.</summary>
    public Vector2 FontSize = new(16, 16);
    public float FontScaleX = 1;

    public Color4f BaseColorTop = new(1f, 0.5f);
    public Color4f BaseColorBtm = new(0f, 0.625f);
    public Color4f BaseColorPushing = new(0.5f, 0.5f);
    public Color4f LineColor = Color4f.White;
    public Color4f FontColor = Color4f.White;
    public Color4f FontColorShadow = Color4f.Black;

    public bool LeftLine = true;
    public bool RightLine = true;
    public bool TopLine = true;
    public bool BottomLine = true;
    public bool LeftTextureLine;
    public bool RightTextureLine;
    public bool TopTextureLine;
    public bool BottomTextureLine;

    /// <summary>Whether a pushed button grows.</summary>
    public bool IsPushingLarge = true;

    /// <summary>How much larger than the touchable area the one is in which the finger may let go.</summary>
    public Vector2 TouchMargin = new(30, 30);

    public VcgSubImage? TextureBase;
    public VcgSubImage? TextureBasePushing;
    public VcgSubImage? TextureFrame;
    public Vector2 TextureBaseScale = Vector2.One;
    public Vector2 TextureFrameScale = Vector2.One;

    public void SetAppearance(SysUIButtonAppearance other)
    {
        Size = other.Size;
        HitSize = other.HitSize;
        FontSize = other.FontSize;
        FontScaleX = other.FontScaleX;
        BaseColorTop = other.BaseColorTop;
        BaseColorBtm = other.BaseColorBtm;
        BaseColorPushing = other.BaseColorPushing;
        LineColor = other.LineColor;
        FontColor = other.FontColor;
        FontColorShadow = other.FontColorShadow;
        LeftLine = other.LeftLine;
        RightLine = other.RightLine;
        TopLine = other.TopLine;
        BottomLine = other.BottomLine;
        LeftTextureLine = other.LeftTextureLine;
        RightTextureLine = other.RightTextureLine;
        TopTextureLine = other.TopTextureLine;
        BottomTextureLine = other.BottomTextureLine;
        IsPushingLarge = other.IsPushingLarge;
        TouchMargin = other.TouchMargin;
        TextureBase = other.TextureBase;
        TextureBasePushing = other.TextureBasePushing;
        TextureFrame = other.TextureFrame;
        TextureBaseScale = other.TextureBaseScale;
        TextureFrameScale = other.TextureFrameScale;
    }
}
