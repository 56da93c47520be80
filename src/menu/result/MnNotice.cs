using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Something that a screen tells in a window of its own, and perhaps where the player can go with it.</summary>
public sealed record MnNotice(string Title, string Text)
{
    private const float kOneLineLower = 5;

    /// <summary>Counted up once the window has closed. The player has it already.</summary>
    public int Ap { get; init; }

    /// <summary>Without effects of its own the window sounds like any other.</summary>
    public CmnSeType? Se { get; init; }

    /// <summary>The same, a step higher than usual.</summary>
    public CmnSeType? RaisedSe { get; init; }

    /// <summary>Makes the notice a question: what a yes does.</summary>
    public Action? Accept { get; init; }

    public SysUIDialog Open(GeFontUnicode font)
    {
        SysUIDialog dialog = MnCommon.MakeDialog(font, Title, Text);
        SetLook(dialog);
        if (Title.Length == 0 && Text.GetLineCount() == 1) dialog.TextOffsetY = kOneLineLower;
        if (Accept != null)
        {
            MnCommon.AddYes(dialog, Accept).SetLabel(CmnLocalization.GetStringMenu("Cmn_Yes"));
            dialog.GetButton(0).SetLabel(CmnLocalization.GetStringMenu("Cmn_No"));
        }
        dialog.Open(is_se: this is { Se: null, RaisedSe: null });
        if (Se is { } se) CmnSound.PlaySe(se);
        if (RaisedSe is { } raised) CmnSound.PlayTransposeSe(raised, 1);
        return dialog;
    }

    /// <summary>Red, with the backdrop shining through.</summary>
    public static void SetLook(SysUIDialog dialog)
    {
        dialog.IsDrawBackground = true;
        dialog.BaseColor = CmnAppearance.kWindow3BaseColor;
        dialog.FrameColor0 = CmnAppearance.kWindow3FrameColor0;
        dialog.FrameColor1 = CmnAppearance.kWindow3FrameColor1;
        dialog.TitleFontColor = CmnAppearance.kMaxLvColor;
        dialog.TitleFontColorShadow = CmnAppearance.kMaxLvColorShadow;
    }
}
