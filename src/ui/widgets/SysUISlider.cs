using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Ui;

/// <summary>
/// A horizontal slider. The pin follows the finger from wherever that took it, so that a touch alone changes nothing.
/// Two quick taps on the pin can restore a default.
/// </summary>
public partial class SysUISlider : SysUISliderAppearance
{
    private const float kTouchSizeMin = 38;
    private const int kTapSensitivity = 20;
    private const int kNoRelease = -1;

    /// <summary>Every new slider begins with this look.</summary>
    public static readonly SysUISliderAppearance CmnAppearance = new();

    private Matrix4x4 m_mtx;
    private SysUISliderEvent? m_change_val_method;
    private SysUISliderEvent? m_touch_up_method;
    private bool m_is_touching;
    private Vector2 m_pin_pos;
    private Vector2 m_touch_start_pin_pos;
    private GeTapGesture? m_tap;
    private int m_tap_touch_up_wait = kNoRelease;
    private float m_default_value;

    public SysUISlider(Rect4f viewport, Vector2 camera_size)
    {
        SetViewportAndCamera(viewport, camera_size);
        SetAppearance(CmnAppearance);
    }

    public SysUISlider() : this(SysUIDelegate.DefaultViewport, SysUIDelegate.DefaultCameraSize)
    {
    }

    public delegate void SysUISliderEvent(SysUISlider slider);

    public bool EnableEvent = true;
    public float MinValue;
    public float MaxValue = 1;

    /// <summary>The distance of the values that the pin can take, counted from the greatest; 0: any.</summary>
    public float Step;
    public float Value = 0.25f;

    /// <summary>The middle of the bar.</summary>
    public Point3f Pos { get; set; }

    /// <summary>The slider as its look, to change it in place.</summary>
    public SysUISliderAppearance Appearance => this;

    private float Left => Pos.x - Size.X / 2;

    public void SetViewportAndCamera(Rect4f viewport, Vector2 camera_size) =>
        m_mtx = SysUIDelegate.GetScreenToWorldMatrix(viewport, camera_size);

    public SysUISliderAppearance GetAppearance(SysUISliderAppearance? out_app = null)
    {
        out_app ??= new SysUISliderAppearance();
        out_app.SetAppearance(this);
        return out_app;
    }

    /// <summary>Called in every frame in which the finger moves the pin, even where it can't go further.</summary>
    public void SetEventChangeVal(SysUISliderEvent? change_val) => m_change_val_method = change_val;

    public void SetEventTouchUp(SysUISliderEvent? touch_up) => m_touch_up_method = touch_up;

    public void ActivateDoubleTapToDefault(bool flag, float default_val)
    {
        m_tap = flag ? new GeTapGesture { TapCount = 2, TapSensitivity = kTapSensitivity } : null;
        m_default_value = default_val;
    }

    public void StepValue(int step)
    {
        if (!EnableEvent) return;
        Value = VclMath.Clamp(Value + Step * step, MinValue, MaxValue);
        m_change_val_method?.Invoke(this);
        m_touch_up_method?.Invoke(this);
    }

    /// <summary>No elapsed time ends a touch.</summary>
    public void Update(float elapsed)
    {
        if (!EnableEvent) m_is_touching = false;
        else if (elapsed == 0 || !VcgEvent.IsTouch(VcgEventMouse.kLeft)) Release();
        else if (m_is_touching && VcgEvent.IsTouchMove(VcgEventMouse.kLeft)) Drag();
        else if (VcgEvent.IsTouchDown(VcgEventMouse.kLeft)) Take();

        Value = VclMath.Clamp(Value, MinValue, MaxValue);
        m_pin_pos = new Vector2(Left + (Value - MinValue) / (MaxValue - MinValue) * Size.X, Pos.y);
        if (EnableEvent && m_tap != null) UpdateTap(m_tap);
    }

    private void Release()
    {
        if (m_is_touching) m_touch_up_method?.Invoke(this);
        m_is_touching = false;
    }

    private void Take()
    {
        Vector2 area = Vector2.Max(PinSize * 2, new Vector2(kTouchSizeMin));
        if (SysUIDelegate.IsTouchPos(m_pin_pos, area, VcgEventMouse.kLeft, m_mtx))
        {
            m_is_touching = true;
            m_touch_start_pin_pos = m_pin_pos;
        }
        else
        {
            ForgetTaps();
        }
    }

    private void Drag()
    {
        float before = Value;
        Vector2 way = VcgEvent.GetPos(VcgEventMouse.kLeft) - VcgEvent.GetStartPos(VcgEventMouse.kLeft);
        float x = m_touch_start_pin_pos.X + SysUIDelegate.ScreenToWorld(way, m_mtx).X;
        float rate = VclMath.Clamp((x - Left) / Size.X, 0, 1);
        Value = VclMath.Clamp(Snap(MinValue + (MaxValue - MinValue) * rate), MinValue, MaxValue);
        m_change_val_method?.Invoke(this);
        if (Value != before) ForgetTaps();
    }

    /// <summary>Half-way belongs to the greater value.</summary>
    private float Snap(float value)
    {
        if (Step <= 0) return value;
        float snapped = MaxValue;
        for (int steps = (int)((MaxValue - MinValue) / Step); steps > 0 && value < snapped - Step / 2; steps--) snapped -= Step;
        return snapped;
    }

    private void ForgetTaps()
    {
        m_tap?.Reset();
        m_tap_touch_up_wait = kNoRelease;
    }

    /// <summary>The second tap restores the default at its release, unless the finger stays down.</summary>
    private void UpdateTap(GeTapGesture tap)
    {
        bool isHeld = VcgEvent.IsTouch(VcgEventMouse.kLeft);
        tap.Update(isHeld);
        if (tap.IsSuccess)
        {
            m_tap_touch_up_wait = tap.TapSensitivity;
            m_is_touching = false;
            return;
        }
        if (m_tap_touch_up_wait < 1) return;
        m_tap_touch_up_wait--;
        if (isHeld) return;
        m_is_touching = false;
        m_tap_touch_up_wait = kNoRelease;
        Value = m_default_value;
        m_change_val_method?.Invoke(this);
        m_touch_up_method?.Invoke(this);
    }
}
