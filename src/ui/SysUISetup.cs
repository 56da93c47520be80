/*
 * Fills the static appearance objects and delegates through which the widgets get their colours,
 * sizes, pictures, sounds, fonts and dialog actions. Setup runs four steps that write shared
 * settings and keep no state here. The first step already fetches images and the second reads live
 * singletons, so the resources, the screen and the appearance singleton have to exist before the
 * call. Some delegates are bound to the instance found during setup, while others look theirs up
 * at each call.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Menu;

namespace Quorvane.Ui;

/// <summary>Gives the widgets the looks and services of this game. Once, after the common resources are there.</summary>
public static class SysUISetup
{
    public static void Setup()
    {
        SetLooks();
        SetServices();
        SetPictures();
        SetDialogs();
    }

    private static void SetLooks()
    {
        SysUIButtonAppearance button = SysUIButton.CmnAppearance;
        button.Size = new Vector2(168, 38);
        button.FontSize = new Vector2(0, 18);
        button.BaseColorTop = new Color4f(0f, 0.15f);
        button.BaseColorBtm = new Color4f(0f, 0.25f);
        button.BaseColorPushing = CmnAppearance.kButtonBaseColorPushing;
        button.FontColor = CmnAppearance.kFontColor;
        button.FontColorShadow = CmnAppearance.kFontColorShadow;
        button.LineColor = new Color4f(1f, 0.25f);
        button.LeftLine = button.RightLine = button.TopLine = button.BottomLine = false;
        button.TextureBase = button.TextureBasePushing = button.TextureFrame = null;
        button.TextureBaseScale = button.TextureFrameScale = Vector2.One;
        // The toggle's on-look is set from the button at this point, while its textures are still
        // null and its scales are one. Moving this call below the next lines would hand it the
        // textured look instead.
        SysUIToggleButton.CmnOnAppearance.SetAppearance(button);

        // From here on only the plain button changes: it gets textures, their scales, a new top
        // colour and a new line colour. Its size, fonts and bottom colour stay as set above.
        button.TextureBase = button.TextureBasePushing = CmnAppearance.GetImage("ui_button_large_base.png");
        button.TextureFrame = CmnAppearance.GetImage("ui_button_large_frame.png");
        button.TextureBaseScale = button.TextureFrameScale = new Vector2(0.6f, 0.5f);
        button.BaseColorTop = new Color4f(0.08f, 0.05f, 0.05f, 0.8f);
        button.LineColor = new Color4f(0.33f, 0.3f, 0.3f);

        SysUISliderAppearance slider = SysUISlider.CmnAppearance;
        // The selection cursor is measured from these sizes: a slider that keeps them gets a frame
        // 240 + 6 + 5 = 251 wide and 16 + 5 = 21 high.
        slider.PinSize = new Vector2(6, 16);
        slider.Size = new Vector2(240, 3);
        slider.BarColorFill = slider.BarLineColor = slider.RulerColor = slider.PinLineColor = CmnAppearance.kTermColor;
        slider.BarColorEmpty = new Color4f(0.1792453f, 0.1314466f, 0);
        slider.PinColor = new Color4f(CmnAppearance.kTermColorShadow, 1);
        SysUIActivityIndicator.IsDrawSpinner = false;
    }

    private static void SetServices()
    {
        // Read once, here: a viewport that changes later has to be assigned again.
        SysUIDelegate.DefaultViewport = ApScreen.Instance.GetAppViewViewport();
        SysUIDelegate.DefaultCameraSize = SysScreen.kAppViewSize;

        SysUIDelegate.PlayOnSE = static () => CmnSound.PlaySe(CmnSeType.kSysOk);
        SysUIDelegate.OpenSE = static () => CmnSound.PlaySe(CmnSeType.kSysDialog);
        // Assigns the key queries and the push and draw actions for the selected widget, so that
        // widgets needn't know about game pads.
        SysGameControllerUtil.ConnectWidgets();

        SysUIDelegate.SetScissorAppViewRect = SysScreen.SetScissorAppViewRect;
        // This delegate and the two font delegates below hold on to the singleton instance of this
        // moment. If the singleton were created anew, they would still call the old one until
        // setup ran again.
        SysUIDelegate.DrawStringLeft = CmnAppearance.Instance.DrawStringLeft;
        SysUIDelegate.DrawStringLeftWithColor = CmnAppearance.DrawStringLeft;
        SysUIDelegate.DrawStringWithColor = CmnAppearance.DrawString;
        SysUIDelegate.CreateSysFontUnicodeWithSize = CmnResource.Instance.CreateSysFontUnicode;
        SysUIDelegate.CreateSysFontWithSize = CmnResource.Instance.CreateSysFont;
        SysUIDelegate.GetLocalizedString = CmnLocalization.GetStringMenu;
    }

    private static void SetPictures()
    {
        SysUIDelegate.LineSubImage = CmnAppearance.GetImage("mn_line.png");
        SysUIDelegate.CheckBoxSubImage = CmnAppearance.GetImage("ui_check_box.png");
        SysUIDelegate.CheckMarkSubImage = CmnAppearance.GetImage("ui_check_mark.png");
        SysUIDelegate.DialogInfoButtonBaseSubImage = CmnAppearance.GetImage("ui_button_info_base_on.png");
        SysUIDelegate.DialogInfoButtonFrameSubImage = CmnAppearance.GetImage("ui_button_info_frame.png");
        // Goes to the controller helper and not to the widgets' delegates. It is drawn at four
        // corners, turned by a quarter each time; while it is null, only the cursor's outline is
        // drawn.
        SysGameControllerUtil.SelectedCursorSubImage = CmnAppearance.GetImage("sys_select.png");
    }

    private static void SetDialogs()
    {
        SysUIDelegate.DrawMask = CmnAppearance.DrawMask;
        SysUIDelegate.DrawPolyBase = CmnAppearance.DrawPolyBase;
        SysUIDelegate.DialogOKButton = CmnAppearance.ButtonForDialog;
        SysUIDelegate.DialogGetWindowOpenAction = MnCommon.GetWindowOpenAction;
        SysUIDelegate.DialogGetWindowCloseAction = MnCommon.GetWindowCloseAction;
        // The lambda looks up the background at each call, so it needn't exist during setup and
        // may be replaced later.
        SysUIDelegate.DialogDrawStage = static () => MnBackground.Instance.DrawStage();
        SysUIDelegate.InfoDialogCenter = CmnAppearance.kDialogCenter;
        SysUIDelegate.InfoDialogSize = CmnAppearance.kDialogSize;

        SysUIDelegate.DialogTitleFontColor = CmnAppearance.kTermColor;
        SysUIDelegate.DialogTitleFontColorShadow = CmnAppearance.kTermColorShadow;
        SysUIDelegate.DialogTextColor = CmnAppearance.kFontColor;
        SysUIDelegate.DialogTextColorShadow = CmnAppearance.kFontColorShadow;
        SysUIDelegate.DialogBaseColor = CmnAppearance.kDialogBaseColor;
        SysUIDelegate.DialogFrameColor0 = CmnAppearance.kDialogFrameColor0;
        SysUIDelegate.DialogFrameColor1 = CmnAppearance.kDialogFrameColor1;
    }
}
