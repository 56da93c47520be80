/*
 * Follows a new player from the boot scene to the title and on into the game: the questions asked
 * at the start, the bonus for time played, and the way out of the first lesson. RunNew wraps each
 * test, taking a backup, making the player new and restoring everything at the end. Inside it,
 * Start boots the game up to the title and m_keys presses the buttons. Steps that only prepare a
 * test must come before Start, since the title acts on what it finds.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class TitleTests(PlayRoom room)
{
    private const int kBoot = 0;
    private const int kChapterSelect = 3;
    private const int kLevelUp = 5;

    private readonly MenuKeys m_keys = new();

    /// <summary>The privacy pages come once, the language at every start until the first lesson is finished.</summary>
    [DisplayTheory]
    [InlineData("B" + "AA", ApLanguageType.kEnglish)]
    [InlineData("UA" + "AA", ApLanguageType.kJapanese)] // above the way out
    public void ANewPlayerIsAsked(string keys, ApLanguageType language) => RunNew(() =>
    {
        // At this first start the language is answered first, with B or UA, and the two A that
        // follow turn the privacy pages.
        Start();
        Assert.True(MnPrivacyPolicy.IsNeedShowOnBoot());
        m_keys.Press(keys);
        Assert.False(MnPrivacyPolicy.IsNeedShowOnBoot());
        Assert.Equal(language, ApMain.Instance.LanguageType);

        // The pages are done but the lesson is not, so only the language is asked again.
        Start();
        m_keys.Press("UA");
        Assert.Equal(ApLanguageType.kJapanese, ApMain.Instance.LanguageType);
        FinishFirstLesson();
        Start();
        // With the lesson finished no question takes these keys, and they lead straight to the
        // chapters.
        m_keys.Press("AA");
        Assert.Equal(kChapterSelect, VcgSceneMng.GetSceneId());
    });

    /// <summary>A tenth of it, since there are no videos.</summary>
    [DisplayFact]
    public void AnHourOfPlayPaysOnce() => RunNew(() =>
    {
        // Both questions are settled beforehand, or they would swallow the keys meant for the
        // bonus.
        MnPrivacyPolicy.SetShowed();
        FinishFirstLesson();
        // An hour in frames, at 60 a second: 60 * 60 * 60 = 216000.
        SysSave.SystemData.Raw.m_play_time = 216000;
        int before = CmnLvUp.Instance.GetAp();
        Start();
        m_keys.Press("A" + "UA");
        m_keys.Settle();
        Assert.Equal(before + 100, CmnLvUp.Instance.GetAp());
        Assert.Equal(1, ApMain.Instance.GetPlayTimeBonusCount());
        // Asks a second time: the points stay at 100 more than before, because that hour has been
        // counted as paid.
        m_keys.Press("BA" + "UA");
        Assert.Equal(before + 100, CmnLvUp.Instance.GetAp());
    });

    /// <summary>The first tutorial shows the levelling screen, and from there the way into the game, also to who left it.</summary>
    [DisplayTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheFirstLessonLeadsThroughTheLevellingScreenToTheTitle(bool isFinished) => RunNew(() =>
    {
        string praise = CmnLocalization.GetStringTutorial("Result_Title0");
        bool isPraised = false;
        // Compares the whole text, so the praise is noticed only when it is drawn exactly as the
        // table has it.
        GeTextWatch.Seen = (text, _) => isPraised |= text == praise;
        MnPrivacyPolicy.SetShowed();
        // The result is made up and handed over, so the lesson need not be played. A finished one
        // has the bit of its first mission set, a left one has none.
        ApMain.Instance.SetResult(new ApResultData
        {
            m_stage = ApStage.kTutorial_1, m_game_mode = ApGameMode.kTutorial, m_is_clear = isFinished, m_ss_index = -1,
            m_mission_spec = CmnMissionSpec.GetLevelSpec((int)ApStage.kTutorial_1), m_mission_success = isFinished ? 1u : 0,
        });
        VcgSceneMng.JumpTo(MenuRoad.kChapterResult);
        // The number of presses needed is not fixed, so the keys repeat until the scene changes,
        // with 40 rounds as the limit.
        for (int i = 0; VcgSceneMng.GetSceneId() != kLevelUp; i++)
        {
            Assert.True(i < 40, "The result leads nowhere.");
            m_keys.Press("BA"); // back is no way out here
            Assert.True(VcgSceneMng.GetSceneId() is MenuRoad.kChapterResult or kLevelUp);
        }
        Assert.Equal(isFinished, isPraised);
        m_keys.Settle();
        m_keys.Press("B");
        Assert.Equal(MenuRoad.kTitle, VcgSceneMng.GetSceneId());
        m_keys.Press("A");
        Assert.Equal(kChapterSelect, VcgSceneMng.GetSceneId());
    });

    private static void FinishFirstLesson() => ApMain.Instance.SetOthersSaveFlag(ApOthersSaveFlag.kTutorialEnd, isOn: true);

    /// <summary>
    /// Waits for the scene object and not for an id, then lets the title settle before keys are
    /// pressed.
    /// </summary>
    private void Start()
    {
        VcgSceneMng.JumpTo(kBoot);
        MenuRoad.RunUntil(static () => VcgSceneMng.Scene is MnTitle);
        m_keys.Settle();
    }

    private void RunNew(Action test) => room.RunRoad(() =>
    {
        MnBackupArchive before = MnBackupArchive.Make();
        // The privacy mark is kept and put back by a call of its own, beside the backup.
        bool isShowed = !MnPrivacyPolicy.IsNeedShowOnBoot();
        // From here on the player is new: no pages seen, no lesson finished, no time played. The
        // backup has to be made before this.
        MnPrivacyPolicy.SetShowed(false);
        MnTitle.ResetSelected();
        ApMain.Instance.SetOthersSaveFlag(ApOthersSaveFlag.kTutorialEnd, isOn: false);
        SysSave.SystemData.Raw.m_play_time = 0;
        try
        {
            test();
        }
        finally
        {
            GeTextWatch.Seen = null;
            MnPrivacyPolicy.SetShowed(isShowed);
            Assert.True(before.Apply());
            VclDevice.SetLanguage((int)ApLanguageType.kEnglish);
            CmnLocalization.SetupSystem();
        }
    });
}
