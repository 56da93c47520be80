/*
 * Puts the standard buttons and sliders on one menu page, in fixed states, to be looked at. Setup
 * fills two lists through Add, AddChoice and AddSlider, and Draw goes through them each frame.
 * Buttons, sliders and title share one font, whose text is drawn by the last call of Draw. Two
 * places in the lists matter: the first button gets the mark for new things and the second slider
 * is drawn as selected.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Menu;
using Quorvane.Ui;

namespace Quorvane.Playtest;

/// <summary>All standard buttons, untouched and pushed, and the sliders, on the bands of a menu.</summary>
public sealed class WidgetsPage : GalleryPage
{
    private const float kLeft = 60;
    private const float kMiddle = 160;
    private const float kRight = 255;

    private static readonly Vector2 s_start = new(255, 190);

    private readonly List<SysUIButton> m_buttons = [];
    private readonly List<SysUISlider> m_sliders = [];
    private SysUIButton m_selected = null!;
    private GeFontUnicode m_font = null!;

    public override string Title => ""; // the page draws its own

    public override void Setup()
    {
        // Emptying the lists first lets Setup run again without doubling the widgets.
        m_buttons.Clear();
        m_sliders.Clear();
        m_font = CmnResource.Instance.CreateSysFontUnicode(32);
        Add(new SysUIButton("Settings", m_font), kMiddle, 75);
        Add(new SysUIButton("Settings", m_font), kMiddle, 120).PushingLarge(1000);
        m_selected = Add(CmnAppearance.ButtonForOK(m_font), kLeft, 165);
        Add(CmnAppearance.ButtonForCancel(m_font), kMiddle, 165);
        Add(CmnAppearance.ButtonForOK(m_font), kLeft, 205).PushingLarge(1000);
        Add(CmnAppearance.ButtonForReset(m_font), kMiddle, 205);
        Add(CmnAppearance.ButtonForInfo(), kLeft, 245);
        AddChoice(150, 245, isOn: true);
        AddChoice(150, 285, isOn: false);
        Add(new SysUIButton("Plain", m_font)
        {
            TextureBase = null, TextureFrame = null, Size = new Vector2(80, 26),
            LeftLine = true, RightLine = true, TopLine = true, BottomLine = true,
        }, kRight, 245);
        SysUIButton back = CmnAppearance.ButtonForBack(colored: false);
        // This button skips Add, so it keeps the position its factory gave it and gets no push
        // handler from here.
        m_buttons.Add(back);

        AddSlider(350, 0.25f);
        AddSlider(400, 0.8f).RulerSteps = [2, 5];
        AddSlider(450, 0.5f).EnableEvent = false;
    }

    public override void Draw(GalleryLabels labels, int frame)
    {
        CmnAppearance.DrawMenuBase(true, true, CmnAppearance.kTitlePos, true, colored_line: true);
        CmnAppearance.DrawTouchScreen(m_font, new Vector2(kMiddle, 500), on_white: false);
        foreach (SysUIButton button in m_buttons) button.Draw();
        // The buttons before it use the same font, so the title sets its own height just before
        // its text.
        m_font.SetHeight(CmnAppearance.kFontUnicodeTitleHeight, 0);
        CmnAppearance.Instance.DrawString(m_font, CmnAppearance.kTitlePos, "Buttons and sliders");
        foreach (SysUISlider slider in m_sliders)
        {
            slider.Update(1);
            // The label starts at the slider's left edge, 15 above its centre, and the value is
            // shown in hundredths: 0.25 reads 25.
            MnCommon.DrawSlider(
                slider, "Volume", slider.Pos - new Vector2(slider.Size.X / 2, 15), $"{slider.Value * 100:0}", is_background: false, m_font);
        }
        // Index 0 is the untouched Settings button, as Setup adds it first. Adding another before
        // it would move the mark.
        CmnAppearance.DrawNewMarkBesideButton(null, m_buttons[0]);
        CmnAppearance.DrawTracePath(CmnAppearance.kStartButtonPath, s_start, Color4f.Cyan);
        SysGameControllerUtil.DrawSelected(m_selected);
        // Index 1 is the slider with ruler steps, so Setup must add at least two sliders.
        SysGameControllerUtil.DrawSelected(m_sliders[1]);
        // Has to stay last, so that the text gathered in the shared font during this frame is
        // drawn and none is left for the next.
        m_font.DrawAndClear();
    }

    /// <summary>
    /// Returns the button it was given, so that a caller can push it or keep it in the same
    /// expression.
    /// </summary>
    private SysUIButton Add(SysUIButton button, float x, float y)
    {
        button.Pos = new Point3f(x, y, 0);
        button.SetEventPush(static _ => { });
        m_buttons.Add(button);
        return button;
    }

    /// <summary>
    /// Places a pair with x in the middle, each button half of kOnOffButtonSpace to its side. They
    /// get opposite states, so exactly one of the two looks chosen.
    /// </summary>
    private void AddChoice(float x, float y, bool isOn)
    {
        SysUIButton on = Add(CmnAppearance.ButtonForOn(m_font), x - CmnAppearance.kOnOffButtonSpace / 2, y);
        SysUIButton off = Add(CmnAppearance.ButtonForOff(m_font), x + CmnAppearance.kOnOffButtonSpace / 2, y);
        CmnAppearance.UpdateOnOffButtonAppearance(on, isOn);
        CmnAppearance.UpdateOnOffButtonAppearance(off, !isOn);
    }

    private SysUISlider AddSlider(float y, float value)
    {
        var slider = new SysUISlider { Pos = new Point3f(kMiddle, y, 0), Value = value, Step = 0.1f };
        m_sliders.Add(slider);
        return slider;
    }
}
