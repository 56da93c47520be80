/*
 * Tests how VcgSceneMng moves between scenes. Its table holds three scenes that log their calls to
 * m_log, and RunFrame returns the calls of one Update. The manager is static: the constructor sets
 * it up with scene 0 first, and Dispose tears it down.
 */
using Quorvane.Framework;

namespace Quorvane.Tests.Framework;

public sealed class VcgSceneMngTests : IDisposable
{
    private readonly List<string> m_log = [];

    public VcgSceneMngTests() => VcgSceneMng.SetupSystem(
        [
            Entry("boot", 1),
            Entry("title", 2, 1, 99),
            Entry("game", 0),
        ], 0);

    public void Dispose() => VcgSceneMng.TearDownSystem();

    private VcgSceneInfo Entry(string name, params int[] successors) =>
        new(name, () => new LoggingScene(name, m_log), successors);

    private string RunFrame()
    {
        m_log.Clear();
        VcgSceneMng.Update();
        return string.Join(" ", m_log);
    }

    [Fact]
    public void SwitchTakesOneFrameForEachOfItsSteps()
    {
        Assert.Equal("boot.Setup", RunFrame());
        Assert.Equal("boot.Update", RunFrame());
        VcgSceneMng.DecideNextScene();
        VcgSceneMng.SelectNextScene(0); // too late to matter
        VcgSceneMng.DecideNextScene();
        Assert.Equal("boot.TearDown", RunFrame());
        Assert.Equal("title.Setup", RunFrame());
        Assert.Equal("title.Update", RunFrame());
        Assert.Equal(0, VcgSceneMng.GetPreSceneId());
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 1)] // a scene may follow itself
    [InlineData(2, 2)] // names a scene that does not exist
    [InlineData(7, 2)]
    [InlineData(-1, 2)]
    public void SuccessorIsChosenByIndexAndFallsBackToTheFirst(int index, int expected)
    {
        // The two frames bring the title scene up and running before its successor is chosen.
        VcgSceneMng.JumpTo(1);
        RunFrame();
        RunFrame();

        VcgSceneMng.SelectNextScene(index);
        VcgSceneMng.DecideNextScene();
        RunFrame();

        // A single frame after the decision the ids already name the new scene, although its Setup
        // has not been logged yet.
        Assert.Equal((expected, 1), (VcgSceneMng.GetSceneId(), VcgSceneMng.GetPreSceneId()));
    }

    [Fact]
    public void LastSceneLearnsThatTheProgramEnds()
    {
        bool? seen = null;
        // Replaces the table from the constructor. The value of seen stays null, and the last
        // check fails, unless TearDown really runs.
        VcgSceneMng.SetupSystem(
            [new VcgSceneInfo("only", () => new LoggingScene("only", m_log, () => seen = VcgSceneMng.IsDestroying), [])], 0);
        RunFrame();
        Assert.False(VcgSceneMng.IsDestroying);
        // Dispose calls this once more afterwards, so a second call in a row has to work.
        VcgSceneMng.TearDownSystem();
        Assert.True(seen);
    }

    private sealed class LoggingScene(string name, List<string> log, Action? onTearDown = null) : IVcgScene
    {
        public void Setup() => log.Add(name + ".Setup");

        public void Update() => log.Add(name + ".Update");

        public void TearDown()
        {
            log.Add(name + ".TearDown");
            onTearDown?.Invoke();
        }
    }
}
