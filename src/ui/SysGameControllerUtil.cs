using Quorvane.Framework;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.Ui;

/// <summary>The keys of the menus, on the keyboard and on game pads alike, and what they do to the selected widget.</summary>
public static class SysGameControllerUtil
{
    private const float kPushingFrames = 5;
    private const float kSliderMargin = 5;
    private const float kCornerScale = 0.5f;

    public static readonly Color4f kSelectedColor = new(0.95f, 0.2f, 0.34f);

    /// <summary>The upper left corner of the cursor.</summary>
    public static VcgSubImage? SelectedCursorSubImage { get; set; }

    private static VcgGameControllerInput Input => VcgGameController.GetPriorInput();

    /// <summary>Lets all widgets ask here.</summary>
    public static void ConnectWidgets()
    {
        SysUIDelegate.IsKeyDecide = IsKeyDecide;
        SysUIDelegate.IsKeyCancel = IsKeyCancel;
        SysUIDelegate.IsKeyInfo = IsKeyInfo;
        SysUIDelegate.IsKeyPause = IsKeyPause;
        SysUIDelegate.IsKeyLeft = IsKeyLeft;
        SysUIDelegate.IsKeyRight = IsKeyRight;
        SysUIDelegate.IsKeyUp = IsKeyUp;
        SysUIDelegate.IsKeyDown = IsKeyDown;
        SysUIDelegate.ExecSelected = ExecSelected;
        SysUIDelegate.DrawSelected = DrawSelected;
    }

    // In the frame in which the key went down

    public static bool IsKeyPause() => VcgEvent.IsBackKeyDown() || Input.IsDown(Button.kPause);

    public static bool IsKeyCancel() => Input.IsDown(Button.kB);

    public static bool IsKeyDecide() => Input.IsDown(Button.kA) || Input.IsDown(Button.kX);

    public static bool IsKeyInfo() => Input.IsDown(Button.kY);

    // And again and again while it is held

    public static bool IsKeyUp() => Input.IsRepeat(Button.kDirUp);

    public static bool IsKeyDown() => Input.IsRepeat(Button.kDirDown);

    public static bool IsKeyLeft() => Input.IsRepeat(Button.kDirLeft);

    public static bool IsKeyRight() => Input.IsRepeat(Button.kDirRight);

    /// <summary>For steps that grow while the key is held.</summary>
    public static uint GetKeyLeftRepeatCount() => Input.GetRepeatCount(Button.kDirLeft);

    public static uint GetKeyRightRepeatCount() => Input.GetRepeatCount(Button.kDirRight);

    // The selected widget

    /// <summary>Pushes a button as a touch would, and tells its owner at once.</summary>
    public static void ExecSelected(object? obj)
    {
        if (obj is not SysUIButton { EnableEvent: true } button) return;
        button.ExecPushEvent();
        button.PushingLarge(kPushingFrames);
        button.Update(1);
    }

    public static void ExecLeftSelected(object? obj, int step_mag = 1) => (obj as SysUISlider)?.StepValue(-step_mag);

    public static void ExecRightSelected(object? obj, int step_mag = 1) => (obj as SysUISlider)?.StepValue(step_mag);

    public static void DrawSelected(object? obj)
    {
        if (obj is SysUIButton button) DrawCursor(button.Pos, button.GetActualHitSize());
        else if (obj is SysUISlider slider)
            DrawCursor(slider.Pos, new Vector2(slider.Size.X + slider.PinSize.X, slider.PinSize.Y) + new Vector2(kSliderMargin));
    }

    private static void DrawCursor(Vector2 pos, Vector2 size)
    {
        VcgPrimitive.SetState();
        GeGraphicsUtil.DrawRectLineAs(pos, size, 0, kSelectedColor);
        if (SelectedCursorSubImage is not { } corner) return;

        Vector2 from = pos - size / 2 - Vec2f.Half;
        Vector2 to = pos + size / 2 - Vec2f.Half;
        DrawCorner(corner, from, 0);
        DrawCorner(corner, new Vector2(to.X, from.Y), VclMath.kAngle90);
        DrawCorner(corner, to, VclMath.kAngle180);
        DrawCorner(corner, new Vector2(from.X, to.Y), VclMath.kAngle270);
    }

    private static void DrawCorner(VcgSubImage corner, Vector2 pos, int angle) =>
        corner.Draw(new Point3f(pos, 1), kCornerScale, angle, kSelectedColor);
}
