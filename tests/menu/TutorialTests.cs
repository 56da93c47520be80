/*
 * Plays the lessons through the real input path, with a StudentInput in place of a person. Begin
 * chooses a lesson and waits until play has started, then RunFrame feeds one frame of input after
 * another. A test ends when the tutorial scene does, and looks at the result or at the scene that
 * follows.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Host;
using Quorvane.Playtest;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class TutorialTests(PlayRoom room)
{
    private const int kTutorial = 10;
    /// <summary>
    /// In frames: two minutes at 60 a second, which is 7200. A student who misses gets three times
    /// that.
    /// </summary>
    private const int kLongestLesson = 2 * 60 * 60;
    private const int kLongestWithMisses = 3 * kLongestLesson;

    private readonly HostInputState m_input = new();

    /// <summary>
    /// Ten lessons with three students each make 30 rows. The lazy one has no mouse, so it plays
    /// with the keys.
    /// </summary>
    public static TheoryData<int, string> Lessons
    {
        get
        {
            var lessons = new TheoryData<int, string>();
            for (int lesson = 1; lesson <= 10; lesson++)
                foreach (string student in new[] { "keys", "mouse", "lazy" }) lessons.Add(lesson, student);
            return lessons;
        }
    }

    /// <summary>With either device alone, and also by somebody who misses each mission once.</summary>
    [DisplayTheory]
    [MemberData(nameof(Lessons))]
    public void EveryLessonCanBeLearned(int lesson, string student) => room.RunRoad(
        () =>
        {
            bool isLazy = student == "lazy";
            var hands = new StudentInput(hasMouse: student == "mouse", isLazy);
            Begin(lesson);
            for (int i = 0; VcgSceneMng.GetSceneId() == kTutorial; i++)
            {
                Assert.True(i < (isLazy ? kLongestWithMisses : kLongestLesson), "The lesson takes too long.");
                RunFrame(hands.Play);
            }
            ApResultData result = ApMain.Instance.GetResult();
            Assert.True(result.m_is_clear);
            // One bit stands for each mission, and all must be set: three missions give (1 << 3) -
            // 1 = 7.
            Assert.Equal((1u << CmnMissionSpec.GetMissionNum(result.m_mission_spec)) - 1, result.m_mission_success);
        },
        hasScripts: true);

    [DisplayTheory]
    [InlineData(true, kTutorial)]
    [InlineData(false, MenuRoad.kChapterResult)]
    public void ALessonCanBeLeftAtOnceAndChangesNoChoice(bool isRestart, int nextScene) => room.RunRoad(
        () =>
        {
            // Deliberately different from the kLaser that lesson 4 brings along, so the last
            // assertions would notice if the lesson overwrote the choice.
            ApMain.Instance.SetPlayerType(ApPlayerType.kHoming, ApPlayerType.kSearch);
            Begin(4);
            // The object is kept because a restart leads to the same scene id, and only a new
            // object shows that the scene has changed.
            IVcgScene? lesson = VcgSceneMng.Scene;
            Assert.Equal(ApPlayerType.kLaser, GmMain.Instance.GetSpec().m_player_type[0]);
            if (isRestart) GmMain.Instance.NotifyRestartGame();
            else GmMain.Instance.NotifyQuitGame();
            while (VcgSceneMng.Scene == lesson) RunFrame(PlaytestInput.Idle);
            Assert.Equal(nextScene, VcgSceneMng.GetSceneId());
            Assert.Equal(0, ApMain.Instance.GetMissionSuccessCount(ApMain.Instance.StartStage, 0)); // to finish it
            Assert.Equal(ApPlayerType.kHoming, ApMain.Instance.GetSelectedPlayerType(0));
            Assert.Equal(ApPlayerType.kSearch, ApMain.Instance.GetSelectedPlayerType(1));
        },
        hasScripts: true);

    /// <summary>
    /// Jumping there is not enough: GmMain.Instance may still be null or not started, and input
    /// given by then would be lost on the lesson.
    /// </summary>
    private void Begin(int lesson)
    {
        LessonSubject.Choose(lesson);
        VcgSceneMng.JumpTo(kTutorial);
        MenuRoad.RunUntil(() => GmMain.Instance is { } play && play.IsStart());
    }

    /// <summary>
    /// The input is emptied first, so a key the student no longer holds is released. Events and
    /// controller then read the same state before the game advances.
    /// </summary>
    private void RunFrame(Action<HostInputState> play)
    {
        m_input.Clear();
        play(m_input);
        VcgEvent.Update(m_input);
        VcgGameController.Update(m_input);
        MenuRoad.RunFrame(isShown: false);
    }
}
