using Quorvane.App;
using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>
/// Everything that widgets need from the application: sounds, keys, looks and texts. The application fills the table once
/// at its start; no widget is made before.
/// </summary>
public static class SysUIDelegate
{
    public delegate void DrawText(GeFontUnicode font, Vector2 pos, ReadOnlySpan<char> text);

    public delegate void DrawColoredText(
        GeFontUnicode font, Vector2 pos, ReadOnlySpan<char> text, Color4f color, Color4f color_shadow);

    public delegate void DrawPanel(
        Point3f center, Vector2 size, Color4f base_color, Color4f frame_color0, Color4f frame_color1, bool is_background);

    // Sounds
    public static Action PlayOnSE { get; set; } = null!;
    public static Action OpenSE { get; set; } = null!;

    // Keys that went down in this frame; directions repeat while they are held.
    public static Func<bool> IsKeyDecide { get; set; } = null!;
    public static Func<bool> IsKeyCancel { get; set; } = null!;
    public static Func<bool> IsKeyInfo { get; set; } = null!;
    public static Func<bool> IsKeyPause { get; set; } = null!;
    public static Func<bool> IsKeyLeft { get; set; } = null!;
    public static Func<bool> IsKeyRight { get; set; } = null!;
    public static Func<bool> IsKeyUp { get; set; } = null!;
    public static Func<bool> IsKeyDown { get; set; } = null!;

    // The widget that the keys act on
    public static Action<object?> ExecSelected { get; set; } = null!;
    public static Action<object?> DrawSelected { get; set; } = null!;

    // Windows
    public static Action<Rect4f> SetScissorAppViewRect { get; set; } = null!;
    public static Action DrawMask { get; set; } = null!;
    public static DrawPanel DrawPolyBase { get; set; } = null!;
    public static Action DialogDrawStage { get; set; } = null!;
    public static Func<VclActionVec2f, bool, VclAction> DialogGetWindowOpenAction { get; set; } = null!;
    public static Func<VclActionVec2f, VclAction> DialogGetWindowCloseAction { get; set; } = null!;
    public static Func<GeFontUnicode?, SysUIButton> DialogOKButton { get; set; } = null!;
    public static Point3f InfoDialogCenter { get; set; }
    public static Vector2 InfoDialogSize { get; set; }

    // Texts
    public static DrawText DrawStringLeft { get; set; } = null!;
    public static DrawColoredText DrawStringLeftWithColor { get; set; } = null!;
    public static DrawColoredText DrawStringWithColor { get; set; } = null!;
    public static Func<int, GeFontUnicode> CreateSysFontUnicodeWithSize { get; set; } = null!;
    public static Func<int, GeFont> CreateSysFontWithSize { get; set; } = null!;
    public static Func<string, string> GetLocalizedString { get; set; } = null!;

    // Pictures
    public static VcgSubImage? LineSubImage { get; set; }
    public static VcgSubImage? CheckBoxSubImage { get; set; }
    public static VcgSubImage? CheckMarkSubImage { get; set; }
    public static VcgSubImage? DialogInfoButtonBaseSubImage { get; set; }
    public static VcgSubImage? DialogInfoButtonFrameSubImage { get; set; }

    /// <summary>In pixels: where widgets are that are told nothing else.</summary>
    public static Rect4f DefaultViewport;

    /// <summary>The units over that viewport.</summary>
    public static Vector2 DefaultCameraSize;

    public static Color4f DialogTitleFontColor = Color4f.White;
    public static Color4f DialogTitleFontColorShadow = Color4f.Black;
    public static Color4f DialogTextColor = Color4f.White;
    public static Color4f DialogTextColorShadow = Color4f.Black;
    public static Color4f DialogBaseColor = Color4f.Black;
    public static Color4f DialogFrameColor0 = Color4f.White;
    public static Color4f DialogFrameColor1 = Color4f.White;

    /// <summary>From touches to the units of a camera that fills a viewport.</summary>
    public static Matrix4x4 GetScreenToWorldMatrix(Rect4f viewport, Vector2 camera_size) =>
        SysScreen.GetScreenToWorldMatrix(viewport, camera_size);

    /// <summary>Whether the touch is, or was when it ended, on the rectangle. Its edges belong to it.</summary>
    public static bool IsTouchPos(Vector2 position, Vector2 size, VcgEventMouse slot, in Matrix4x4 matrix) =>
        SysScreen.IsTouchPos(position, size, slot, matrix);

    /// <summary>A distance on the screen in the camera's units.</summary>
    public static Vector2 ScreenToWorld(Vector2 vec, in Matrix4x4 matrix) => new(vec.X * matrix.M11, vec.Y * matrix.M22);
}
