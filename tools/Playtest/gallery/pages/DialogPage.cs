/*
 * Shows one dialog for the time of a page. The maker passed to the constructor runs in Setup, so
 * each visit gets a new font and a newly built dialog; Draw then steps and draws it, and tells it
 * to close near the end.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Playtest;

/// <summary>One dialog that opens over the mask, and closes again before the page turns.</summary>
public sealed class DialogPage(string title, Func<GeFontUnicode, SysUIDialog> make) : GalleryPage
{
    /// <summary>
    /// Ten frames before GalleryScene turns the page at 60, which leaves time to see it close, and
    /// after the shot at frame 45 of the page.
    /// </summary>
    private const int kCloseFrame = 50;

    private GeFontUnicode m_font = null!;
    private SysUIDialog? m_dialog;

    public override string Title => title;

    /// <summary>A question with a second page.</summary>
    public static SysUIDialog MakeQuestion(GeFontUnicode font)
    {
        var dialog = new SysUIDialog(font, CmnAppearance.kDialogCenter)
        {
            IsDrawMask = true, IsDrawAndClearFont = true, BaseColor = CmnAppearance.kWindowBaseColor,
            FrameColor0 = CmnAppearance.kWindowFrameColor0, FrameColor1 = CmnAppearance.kWindowFrameColor1,
        };
        dialog.SetPageSpec(CmnAppearance.kDialogSize, "TRUE CHAPTERS", "真チャプターが解放されました。\n今すぐ<color=0xFFFFFF40>遊びますか</color>？");
        dialog.SetInfoPageSpec(CmnAppearance.kDialogSize, "ABOUT", "The second page.");
        dialog.SetButtonOffsetPos(0, new Vector2(-76, -29));
        dialog.AddButton(CmnAppearance.ButtonForOK(font), new Vector2(12, -29));
        dialog.SetSelectedButtonIndex(1);
        dialog.Open(is_se: true);
        return dialog;
    }

    /// <summary>
    /// The dialog has to draw and clear its font itself, as in MakeQuestion, because the page never
    /// draws m_font.
    /// </summary>
    public static SysUIDialog MakeNotice(GeFontUnicode font) => new SysUIInfoDialog(
        font, CmnLocalization.GetStringMenu("InfoDialog_FrameRateDrop"), is_dont_show_again: false) { IsDrawAndClearFont = true };

    public override void Setup()
    {
        m_font = CmnResource.Instance.CreateSysFontUnicode(16);
        m_dialog = make(m_font);
    }

    public override void TearDown() => SysUIDialog.SafeTearDown(ref m_dialog);

    public override void Draw(GalleryLabels labels, int frame)
    {
        if (frame == kCloseFrame) m_dialog!.Close();
        // Pages have no update of their own, so the dialog is stepped here, once for each drawing.
        m_dialog!.Update(1);
        m_dialog.Draw();
    }
}
