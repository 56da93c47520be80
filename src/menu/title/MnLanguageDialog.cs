/*
 * Offers English, Japanese and cancel, as buttons 0, 1 and 2 from top to bottom, and opens itself
 * when built. A choice plays its sound, then applies the language on the main thread and closes.
 * The owner reads IsChanged after closing; cancelling leaves it false.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Lets the player choose the language. A star marks the one that holds.</summary>
public sealed class MnLanguageDialog : SysUIDialog
{
    private const float kTaller = 90; // than other dialogs
    private const float kButtonStep = 65;

    private static readonly Vector2 kWider = new(1.5f, 1.2f); // than usual buttons

    public MnLanguageDialog(GeFontUnicode unicode_font, GeFont font) : base(unicode_font, CmnAppearance.kDialogCenter)
    {
        MnTitle.SetLook(this, font);
        SetPageSpec(CmnAppearance.kDialogSize + new Vector2(0, kTaller), CmnLocalization.GetStringMenu("Title_Language"), "");
        SysUIButton cancel = CmnAppearance.ButtonForCancel(unicode_font);
        cancel.SetEventPush(_ => CloseWithSE());

        SysUIButton english = GetButton(0);
        english.SetAppearance(CmnAppearance.ButtonForOK(unicode_font));
        english.Size *= kWider;
        english.HitSize *= kWider;
        english.TextureBaseScale *= kWider;
        english.TextureFrameScale = english.TextureBaseScale;
        SetButtonOffsetPos(0, kDefaultButtonOffsetPos - new Vector2(0, 2 * kButtonStep));
        SetLanguage(english, "ENGLISH", ApLanguageType.kEnglish);

        var japanese = new SysUIButton("", unicode_font);
        // English must have its wider look by now, as this button takes its look from there.
        japanese.SetAppearance(english);
        AddButton(japanese, kDefaultButtonOffsetPos - new Vector2(0, kButtonStep));
        SetLanguage(japanese, "日本語", ApLanguageType.kJapanese);

        AddButton(cancel, kDefaultButtonOffsetPos);
        // Cancel was added last, hence 2. It is also selected at first, so deciding at once
        // changes nothing.
        SetCancelButtonIndex(2);
        SetSelectedButtonIndex(2);
        Open(is_se: true);
    }

    /// <summary>The player chose another language than before.</summary>
    public bool IsChanged { get; private set; }

    private void SetLanguage(SysUIButton button, string name, ApLanguageType language)
    {
        button.SetLabel(ApMain.Instance.LanguageType == language ? "★" + name : name);
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            GeCoroutine.RunOnMainThread(() =>
            {
                // Before Close, because the title looks at IsChanged as soon as it sees the window
                // closed.
                Change(language);
                Close();
            });
        });
    }

    /// <summary>Main thread: no text may be read meanwhile.</summary>
    private void Change(ApLanguageType language)
    {
        // Must be compared before the next line sets the language, or the old one is lost. Picking
        // the language that already holds still saves, but the title isn't started again.
        IsChanged = language != ApMain.Instance.LanguageType;
        ApMain.Instance.SetLanguageAndSystemLanguage(language);
        ApMain.Instance.WriteSaveData(SysSaveDataType.kSystem);
        CmnLocalization.SetupSystem();
    }
}
