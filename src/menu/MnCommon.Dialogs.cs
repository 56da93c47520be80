using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// Messages and questions over a screen, which goes on beneath.
public static partial class MnCommon
{
    private const float kTwoButtonsX = 50;

    /// <summary>Not open yet, so that its look can still be changed.</summary>
    public static SysUIDialog MakeDialog(GeFontUnicode font, string title, string text, Point3f? center = null)
    {
        var dialog = new SysUIDialog(font, center ?? CmnAppearance.kDialogCenter) { IsDrawMask = true, IsDrawAndClearFont = true };
        SetDialogPage(dialog, title, text);
        return dialog;
    }

    /// <summary>The window grows with its text.</summary>
    public static void SetDialogPage(SysUIDialog dialog, string title, string text)
    {
        const int kUsualLines = 2;
        int moreLines = Math.Max(text.GetLineCount() - kUsualLines, 0);
        dialog.SetPageSpec(CmnAppearance.kDialogSize + new Vector2(0, moreLines * dialog.TextFontHeight), title, text);
    }

    /// <summary>Turns the dialog's own button into the one that declines, and selects this one.</summary>
    public static SysUIButton AddYes(SysUIDialog dialog, Action push)
    {
        GeFontUnicode? font = dialog.GetFontUnicode();
        SysUIButton cancel = CmnAppearance.ButtonForCancel(font);
        SysUIButton no = dialog.GetButton(0);
        no.SetAppearance(cancel);
        no.SetLabel(cancel.GetLabel());
        dialog.SetButtonOffsetPos(0, SysUIDialog.kDefaultButtonOffsetPos - new Vector2(kTwoButtonsX, 0));

        SysUIButton yes = CmnAppearance.ButtonForOK(font);
        yes.SetEventPush(_ => push());
        dialog.AddButton(yes, SysUIDialog.kDefaultButtonOffsetPos + new Vector2(kTwoButtonsX, 0));
        dialog.SetCancelButtonIndex(0);
        dialog.SetSelectedButtonIndex(1);
        return yes;
    }

    /// <summary>For dialogs of several pages: an arrow to each side of the OK button. The number is -1 or 1.</summary>
    public static void AddArrows(SysUIDialog dialog, Action<int> turn)
    {
        AddArrow("▶", 1);
        AddArrow("◀", -1);

        void AddArrow(string label, int by)
        {
            const float kArrowX = 80;
            SysUIButton arrow = CmnAppearance.ButtonForCancel(dialog.GetFontUnicode());
            arrow.SetLabel(label);
            arrow.TextureBase = arrow.TextureBasePushing = arrow.TextureFrame = null;
            arrow.BaseColorTop = arrow.BaseColorBtm = arrow.LineColor = Color4f.WhiteA0;
            arrow.FontSize *= 1.5f;
            arrow.HitSize = new Vector2(50, arrow.HitSize.Y);
            arrow.Size = new Vector2(30);
            arrow.SetEventPush(_ =>
            {
                SysUIDelegate.PlayOnSE();
                turn(by);
            });
            dialog.AddButton(arrow, SysUIDialog.kDefaultButtonOffsetPos + new Vector2(by * kArrowX, 0));
        }
    }
}
