/*
 * Builds the chapter screen and decides where it leads. Setup makes a button for each open chapter
 * and one for the way back, restores the cursor row, and registers an update and a draw task,
 * which do the work that the empty Update leaves to them. A push handler sets m_next_scene and
 * m_action and then calls Leave, so that the update task plays the way out and changes the scene.
 * TearDown keeps the row for the next visit in the same mode and ends the tasks.
 */
using System.Globalization;
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Lists the open chapters of the mode that the title chose, each with how much of its missions is done.</summary>
public sealed partial class MnChapterSelect : IVcgScene
{
    private const int kStageSelectScene = 4;
    private const float kFadeFrames = 8f;
    private const float kLogoFrames = 5f;
    private const float kFirstButtonY = 140f;
    private const float kLoneButtonShift = 16f;
    private const float kButtonStep = 64f;

    /// <summary>The row of the cursor in each mode.</summary>
    private static readonly Dictionary<ApGameMode, int> s_select_y = [];

    private readonly GeFont m_font = CmnResource.Instance.CreateSysFont1(32);
    private readonly GeFontUnicode m_unicode_font = CmnResource.Instance.CreateSysFontUnicode(64);
    private readonly VcgCamera m_camera = new(Vec2f.Zero, SysScreen.kAppViewSize);
    private readonly VclActionVec2f m_title_pos = new(CmnAppearance.kTitlePos);
    private readonly ApGameMode m_game_mode = ApMain.Instance.GameMode;
    private readonly List<_Chapter> m_chapters = [];
    private readonly List<SysUIButton> m_selectable = []; // the chapters, and the way back
    private SysUIButton m_button_back = null!;
    private VcgTaskSimple m_update_task = null!;
    private VclAction? m_action;
    private _NextScene m_next_scene;
    private int m_select_y;

    /// <summary>Places in the list of successors.</summary>
    private enum _NextScene
    {
        /// <summary>
        /// The number itself goes to SelectNextScene, so the order here must match the order of the
        /// scene's successors.
        /// </summary>
        kTitle,
        kStageSelect,
    }

    /// <summary>
    /// The rows are static and outlive the screen; once cleared, each mode opens on its first row
    /// again.
    /// </summary>
    public static void ResetSelected() => s_select_y.Clear();

    public void Setup()
    {
        MnBackground background = MnBackground.Instance;
        background.Start(is_front: true);
        background.IsLogo = background.IsDrawTitleBase = background.IsDrawLineOnBase = background.IsDrawLayer1 = true;
        background.IsColoredLineOnBase = background.IsSimpleDraw = false;
        background.TitleBaseIn();
        background.LogoActionOut(kLogoFrames);

        m_font.IsProportional = true;
        // The chapters must be added before the way back, so that a chapter's number is also its
        // row.
        AddChapters();
        m_button_back = CmnAppearance.ButtonForBack(colored: false);
        m_button_back.SetEventPush(_ => PushBack());
        m_selectable.Add(m_button_back);
        // A mode without an entry gives row 0. A kept row may lie beyond the present list if fewer
        // chapters are open now, and then falls back to 0.
        m_select_y = s_select_y.GetValueOrDefault(m_game_mode);
        if (m_select_y >= m_selectable.Count) m_select_y = 0;

        // The kept row may be the way back, which is no chapter; with three chapters, row 3 is
        // brought down to chapter 2.
        PreloadMusic(Math.Min(m_select_y, m_chapters.Count - 1));
        // Has to come before the task is added, since UpdateTransitionIn uses m_action without a
        // null check.
        SetTransitionIn();
        m_update_task = new VcgTaskSimple(
            SysTaskOrder.kUpdateScreen, VcgTaskAttr.kUpdate, "MnChapterSelect::updateTask", UpdateTransitionIn);
        VcgMain.AddTask(m_update_task);
        VcgMain.AddTask(new VcgTaskSimple(
            SysTaskOrder.kDrawScreen, VcgTaskAttr.kDraw, "MnChapterSelect::drawTask", DrawTask));
    }

    public void Update()
    {
    }

    public void TearDown()
    {
        // PushChapter has already moved the row to the pushed chapter, so a chapter chosen without
        // the keys is remembered as well.
        s_select_y[m_game_mode] = m_select_y;
        VclAction.SafeClear(ref m_action);
        VcgMain.KillTaskAll();
    }

    // Chapters

    private void AddChapters()
    {
        // Counting stops at the first locked chapter, so an open one behind it would not be
        // listed, and the chapters shown are always 0 to num - 1.
        int num = 0;
        while (num < ApDefinition.GetChapterNum(m_game_mode) && ApMain.Instance.IsUnlockedChapter(num, m_game_mode)) num++;
        // A lone chapter stands at 156; two or more start at 140 and go on at 204, 268 and so on.
        float y = num == 1 ? kFirstButtonY + kLoneButtonShift : kFirstButtonY;
        for (int chapter = 0; chapter < num; chapter++)
        {
            SysUIButton button = MakeButton(chapter, y + chapter * kButtonStep);
            m_chapters.Add(new _Chapter(button, GetClearRate(chapter), IsNew(chapter)));
            m_selectable.Add(button);
        }
    }

    /// <summary>Of the chapter that will probably be chosen, so that its music follows that of the title without a gap.</summary>
    private void PreloadMusic(int chapter) => MnSound.Instance.PreloadGameBGMOnBackGround(
        is_release_others: false, is_release_playing: false, ApDefinition.GetFirstStageInChapter(chapter, m_game_mode));

    private SysUIButton MakeButton(int chapter, float y)
    {
        string label = CmnLocalization.GetStringMenu("ChapterSelect_Chapter%0").Replace("{0}", ApDefinition.GetChapterName(chapter, m_game_mode));
        var button = new SysUIButton(label, m_unicode_font);
        // Outside Japanese the button gives up the Unicode font from its constructor for the
        // system font, which needs a size of its own.
        if (!ApMain.Instance.IsJapanese)
        {
            button.FontSize = CmnAppearance.kButtonFontSize;
            button.SetFont(m_font);
        }
        button.Pos = new Point3f(CmnAppearance.kBasicButtonX, y, 0f);
        // The lambda captures this call's own parameter, so each button keeps its own chapter
        // number.
        button.SetEventPush(_ => PushChapter(chapter));
        return button;
    }

    private string? GetClearRate(int chapter)
    {
        // Without missions there is no rate: null avoids a division by zero and makes DrawTask
        // leave the number out. The cast comes before the division, because whole numbers would
        // give 0 for any unfinished chapter; 5 of 8 becomes "62.5%". The invariant culture keeps
        // the decimal point in every language.
        int missions = ApMain.Instance.GetMissionCountInChapter(chapter, m_game_mode);
        if (missions < 1) return null;
        float rate = (float)ApMain.Instance.GetMissionClearCountInChapter(chapter, m_game_mode) / missions * 100f;
        return rate.ToString("0.0", CultureInfo.InvariantCulture) + "%";
    }

    /// <summary>None of its stages was played yet. The first chapter was never closed, so it is no news.</summary>
    private bool IsNew(int chapter)
    {
        // In kTrueChapter even the first chapter can be new, so there it goes through the same
        // count of plays as the others.
        if (chapter == 0 && m_game_mode != ApGameMode.kTrueChapter) return false;
        for (int i = 0; i < ApDefinition.GetStageNumInChapter(chapter, m_game_mode); i++)
        {
            if (ApMain.Instance.GetPlayCount(ApDefinition.GetStageInChapter(chapter, i, m_game_mode)) > 0) return false;
        }
        return true;
    }

    private void PushChapter(int chapter)
    {
        m_select_y = chapter;
        ApMain.Instance.Chapter = chapter;
        m_next_scene = _NextScene.kStageSelect;
        // The wait is as long as the fade, 8 frames at one per update, so the scene is changed
        // only when the fade has had its time.
        VclAction.SafeAssign(ref m_action, VclAction.Wait(kFadeFrames));
        SysTransition.Instance.StartFadeOut(CmnAppearance.kFadeColor, kFadeFrames);
        MnSound.Instance.FadeOutMenuBGM((int)kFadeFrames, is_release: true);
        Leave();
    }

    private void PushBack()
    {
        m_next_scene = _NextScene.kTitle;
        MnBackground.Instance.TitleBaseOut();
        VclAction.SafeAssign(
            ref m_action, MakeSlides(CmnAppearance.ActionItemToRight(m_title_pos), CmnAppearance.ActionButtonToRight));
        Leave();
    }

    /// <summary>
    /// Call it last: UpdateTransitionOut reads m_action and m_next_scene. Once the method is
    /// swapped, UpdateTask no longer runs, so keys can't start a second choice during the way out.
    /// </summary>
    private void Leave()
    {
        m_update_task.SetMethod(UpdateTransitionOut);
        CmnSound.PlaySe(CmnSeType.kSysOk);
    }

    /// <summary>
    /// Filled once in Setup, so rate and news stay as they were when the screen opened. A null
    /// ClearRate means that the chapter has no missions.
    /// </summary>
    private sealed record _Chapter(SysUIButton Button, string? ClearRate, bool IsNew);
}
