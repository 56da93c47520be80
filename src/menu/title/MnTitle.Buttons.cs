/*
 * Builds the buttons of the main menu into lists that updating, drawing, slides and the cursor
 * work from. MakeButtons runs the builders, then joins the modes and the bonus buttons in
 * m_selectable, whose order is that of the cursor's rows. Locked modes and pages without links get
 * no button, so the lists vary in length and positions are worked out from their counts. Pushes go
 * through SetPush, which plays the sound before it runs the action.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The main menu: modes in a column, icons below it, and small buttons at the bottom. What could never do anything isn't there.
public sealed partial class MnTitle
{
    private const float kFirstModeY = 180;
    private const float kShorterColumnY = 196;
    private const float kModeStep = 64;
    private const float kIconY = 478;
    private const float kBottomY = 540;

    private readonly List<SysUIButton> m_modes = [];
    private readonly List<SysUIButton> m_icons = [];
    private readonly List<SysUIButton> m_bottom = [];
    /// <summary>
    /// These are in m_modes as well; being here only adds the mark.
    /// </summary>
    private readonly List<SysUIButton> m_new = []; // beside these something new is announced
    private readonly List<SysUIButton> m_selectable = []; // the modes, and the buttons of the bonuses
    private SysUIButton m_button_info = null!;
    private SysUIButton? m_button_share;
    private SysUIButton? m_button_ads;

    private void MakeButtons()
    {
        MakeModes();
        MakeIcons();
        MakeBottomRow();
        MakeShareButton();
        MakeAdsButton();
        // Modes must come first: DrawMainMenu shows mode i as selected when the cursor's row is i.
        m_selectable.AddRange(m_modes);
        if (m_button_share != null) m_selectable.Add(m_button_share);
        if (m_button_ads != null) m_selectable.Add(m_button_ads);
    }

    // Modes

    private void MakeModes()
    {
        ApMain app = ApMain.Instance;
        AddMode("Title_PreChapter", ApGameMode.kPreChapter, isOpen: true, isNew: false);
        AddMode("Title_Chapter", ApGameMode.kChapter, isOpen: true, isNew: false);
        // New until one of the mode's stages 0 to 9 has been played.
        AddMode("Title_TrueChapter", ApGameMode.kTrueChapter, app.IsUnlockedTrueChapterMode(), !IsPlayed(ApGameMode.kTrueChapter, 10));
        AddMode("Title_Challenge", ApGameMode.kChallenge, app.IsUnlockedChallengeMode(), isNew: false);
        // Plays of kAccel count too: one play in stage 0 or 1 of either mode ends the mark.
        AddMode("Title_Extra", ApGameMode.kEndless, app.IsUnlockedExtraMode(), !IsPlayed(ApGameMode.kEndless, 2) && !IsPlayed(ApGameMode.kAccel, 2));
        AddMode("Title_Tutorial", ApGameMode.kTutorial, isOpen: true, HasNewTutorial());

        // With the true chapters locked the column lacks their button and starts 16 lower. Steps
        // are 64, so the third button is at 308 or at 324.
        float y = app.IsUnlockedTrueChapterMode() ? kFirstModeY : kShorterColumnY;
        for (int i = 0; i < m_modes.Count; i++)
            m_modes[i].Pos = new Point3f(CmnAppearance.kBasicButtonX, y + i * kModeStep, CmnAppearance.kMnZOrder_Button);
    }

    private void AddMode(string label, ApGameMode mode, bool isOpen, bool isNew)
    {
        if (!isOpen) return;
        var button = new SysUIButton(CmnLocalization.GetStringMenu(label), m_unicode_font);
        // Only Japanese labels stay with the unicode font given above; others switch to m_font.
        if (!ApMain.Instance.IsJapanese)
        {
            button.FontSize = CmnAppearance.kButtonFontSize;
            button.SetFont(m_font);
        }
        SetPush(button, () => PushMode(mode));
        m_modes.Add(button);
        if (isNew) m_new.Add(button);
    }

    private static bool IsPlayed(ApGameMode mode, int stages)
    {
        for (int i = 0; i < stages; i++)
            if (ApMain.Instance.GetPlayCount(ApDefinition.GetStage(mode, i)) > 0) return true;
        return false;
    }

    /// <summary>One is open whose first mission was never achieved.</summary>
    private static bool HasNewTutorial()
    {
        const int kTutorials = 10;
        for (int i = 0; i < kTutorials; i++)
        {
            ApStage stage = ApDefinition.GetStage(ApGameMode.kTutorial, i);
            // A locked tutorial doesn't count, so the mark appears only if there is something to
            // play.
            if (ApMain.Instance.IsUnlockedTutorialStage(stage) && ApMain.Instance.GetMissionSuccessCount(stage, 0) == 0) return true;
        }
        return false;
    }

    private void PushMode(ApGameMode mode)
    {
        ApMain.Instance.GameMode = mode;
        // Modes of the chapter series send the logo out along with the buttons; the others go to
        // the stage select, which is reached by a fade.
        if (ApDefinition.IsChapterModeSeries(mode)) LeaveWithLogo(_NextScene.kChapterSelect);
        else SetTransitionOut(_NextScene.kStageSelect);
    }

    // Icons

    private void MakeIcons()
    {
        AddIcon("replay_b", () => LeaveWithLogo(_NextScene.kLvUp));
        AddIcon("settings_b", OpenSettings);
        // Kept by itself because DrawMainMenu hangs the mark for new credits on it.
        m_button_info = AddIcon("others_b", () => SetTransitionOut(_NextScene.kInfo));
        if (ApMain.Instance.IsShowGameServiceButtonInTitle()) AddIcon("gameservice_b", ApGameService.Instance.ShowGameService);

        // Divides the width into one more part than there are icons, so the edges get the same
        // gap: 3 icons in a width of 320 stand at 80, 160 and 240.
        float step = SysScreen.kAppViewSize.X / (m_icons.Count + 1);
        for (int i = 0; i < m_icons.Count; i++) m_icons[i].Pos = new Point3f(step * (i + 1), kIconY, CmnAppearance.kMnZOrder_Button);
    }

    private SysUIButton AddIcon(string picture, Action push)
    {
        SysUIButton button = MakePictureButton($"ui_button_icon_frame_{picture}.png", new Vector2(54), 0.3f, push);
        m_icons.Add(button);
        return button;
    }

    private static SysUIButton MakePictureButton(string frame, Vector2 size, float scale, Action push)
    {
        var button = new SysUIButton("") { Size = size, LineColor = CmnAppearance.kFontColor };
        button.TextureBase = button.TextureBasePushing = CmnAppearance.GetImage("ui_button_icon_base.png");
        button.TextureFrame = CmnAppearance.GetImage(frame);
        button.TextureBaseScale = button.TextureFrameScale = new Vector2(scale);
        SetPush(button, push);
        return button;
    }

    private static void SetPush(SysUIButton button, Action push) => button.SetEventPush(_ =>
    {
        CmnSound.PlaySe(CmnSeType.kSysOk);
        push();
    });

    // The bottom

    private void MakeBottomRow()
    {
        AddSmall("ui_button_lang_frame.png", new Vector2(0.23f), OpenLanguage);
        if (ApLinks.HashtagPage.Length > 0) AddSmall("ui_button_social_frame.png", new Vector2(0.27f), OpenHashtagSearch);
        if (ApLinks.Developer.Length > 0) AddSmall("ui_button_developer_frame.png", new Vector2(0.26f, 0.3f), OpenDeveloper);
    }

    private void AddSmall(string frame, Vector2 scale, Action push)
    {
        const float kFirstX = 40;
        const float kStep = 70;
        SysUIButton button = MakePictureButton(frame, new Vector2(48), 0.5f, push);
        // No base at rest, only while pushed; the scale that MakePictureButton gave the frame is
        // replaced too.
        button.TextureBase = null;
        button.TextureBasePushing = CmnAppearance.GetImage("ui_button_close_base_on.png");
        button.TextureFrameScale = scale;
        // Counted before the button is added, so the first stands at 40, the next at 110, then
        // 180.
        button.Pos = new Point3f(kFirstX + m_bottom.Count * kStep, kBottomY, CmnAppearance.kMnZOrder_Button);
        m_bottom.Add(button);
    }
}
