using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>
/// A push button. Its owner updates and draws it once a frame. A push counts when the finger goes down on the button and
/// lets go near it; the owner hears of it at the beginning of the next update.
/// </summary>
public partial class SysUIButton : SysUIButtonAppearance
{
    private const int kLabelCapacity = 32;
    private const int kOwnFontCapacity = 2;

    /// <summary>Every new button begins with this look.</summary>
    public static readonly SysUIButtonAppearance CmnAppearance = new();

    private readonly VclString m_label = new(kLabelCapacity);
    private readonly bool m_is_external_font;
    private GeFontUnicode? m_unicode_font;
    private GeFont? m_font;
    private Matrix4x4 m_mtx;
    private SysUIButtonEvent? m_push_method;
    private float m_pushing_timer;

    public SysUIButton(string label, Rect4f viewport, Vector2 camera_size, GeFontUnicode? font = null)
    {
        m_unicode_font = font;
        m_is_external_font = font != null;
        SetViewportAndCamera(viewport, camera_size);
        SetLabel(label);
        SetAppearance(CmnAppearance);
    }

    public SysUIButton(string label, GeFontUnicode? font = null)
        : this(label, SysUIDelegate.DefaultViewport, SysUIDelegate.DefaultCameraSize, font)
    {
    }

    public SysUIButton(string label, GeFont font) : this("")
    {
        m_font = font;
        SetLabel(label);
    }

    public delegate void SysUIButtonEvent(SysUIButton button);

    public SysUIButtonOrientation Orientation;

    /// <summary>Off: nothing pushes the button.</summary>
    public bool EnableEvent = true;

    /// <summary>The owner's.</summary>
    public uint UserData { get; set; }

    /// <summary>The button as its look, to change it in place.</summary>
    public SysUIButtonAppearance Appearance => this;

    /// <summary>For actions that move the button.</summary>
    public VclActionPoint3f VarPos { get; } = new();

    public Point3f Pos
    {
        get => VarPos.P3f;
        set => VarPos.P3f = value;
    }

    /// <summary>Pushed, but not told yet.</summary>
    public bool IsPush { get; private set; }

    /// <summary>The finger is down on it.</summary>
    public bool IsPushing { get; private set; }

    private bool IsLandscape =>
        Orientation is SysUIButtonOrientation.kLandscapeLeft or SysUIButtonOrientation.kLandscapeRight;

    public void SetViewportAndCamera(Rect4f viewport, Vector2 camera_size) =>
        m_mtx = SysUIDelegate.GetScreenToWorldMatrix(viewport, camera_size);

    public void SetLabel(ReadOnlySpan<char> label)
    {
        m_label.Clear();
        m_label.Append(label);
        if (!label.IsEmpty && m_font == null) m_unicode_font ??= SysUIDelegate.CreateSysFontUnicodeWithSize(kOwnFontCapacity);
    }

    public VclString GetLabel() => m_label;

    /// <summary>The label's font from now on. Its owner draws it after the button.</summary>
    public void SetFont(GeFont font) => m_font = font;

    public void SetEventPush(SysUIButtonEvent? push) => m_push_method = push;

    public SysUIButtonAppearance GetAppearance(SysUIButtonAppearance? out_app = null)
    {
        out_app ??= new SysUIButtonAppearance();
        out_app.SetAppearance(this);
        return out_app;
    }

    public Vector2 GetActualHitSize()
    {
        Vector2 size = HitSize.X > 0 && HitSize.Y > 0 ? HitSize : Size;
        return IsLandscape ? new Vector2(size.Y, size.X) : size;
    }

    public virtual void ExecPushEvent() => IsPush = true;

    /// <summary>Shows the button as pushed for a while without a touch.</summary>
    public void PushingLarge(float timer) => m_pushing_timer = timer;

    /// <summary>No elapsed time ends a touch and does nothing else.</summary>
    public void Update(float elapsed)
    {
        if (elapsed == 0)
        {
            IsPushing = false;
            m_pushing_timer = 0;
            return;
        }
        m_pushing_timer = MathF.Max(m_pushing_timer - elapsed, 0);
        if (IsPush)
        {
            m_push_method?.Invoke(this);
            IsPush = false;
        }
        if (m_push_method == null || !EnableEvent) IsPushing = false;
        else UpdateTouch();
    }

    public VclAction ActionMoveTo(Vector2 pos, float duration) => VclAction.ActionToVec2f(VarPos.P2fObj, pos, duration);

    public VclAction ActionMoveToX(float x, float duration) => VclAction.ActionToFloat(VarPos.P2fObj.XObj, x, duration);

    public VclAction ActionMoveToY(float y, float duration) => VclAction.ActionToFloat(VarPos.P2fObj.YObj, y, duration);

    private void UpdateTouch()
    {
        Vector2 releaseArea = GetActualHitSize() + TouchMargin;
        if (IsPushing && VcgEvent.IsTouchUp(VcgEventMouse.kLeft) && IsTouched(releaseArea)) ExecPushEvent();

        if (!VcgEvent.IsTouch(VcgEventMouse.kLeft)) IsPushing = false;
        else if (VcgEvent.IsTouchDown(VcgEventMouse.kLeft)) IsPushing |= IsTouched(GetActualHitSize());
        else IsPushing &= IsTouched(releaseArea);
    }

    private bool IsTouched(Vector2 size) => SysUIDelegate.IsTouchPos(Pos, size, VcgEventMouse.kLeft, m_mtx);
}
