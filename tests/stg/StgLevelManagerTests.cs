/*
 * Runs small level scripts through a StgLevelManager and compares the order and the frames of what
 * happens. Script turns a short text into an SLV_HEAD, and the tests put it into m_scripts, from
 * which the manager's loader takes it by its path. The manager calls back into the test class as
 * its level delegate, where the callbacks write to m_events; Run steps the frames and joins the
 * log into one string. The loader and its root directory are static, so Dispose puts them back
 * after each case.
 */
using Quorvane.Tests.House;
using Quorvane.Stg;
using static Quorvane.Stg.SLVObjectType;

namespace Quorvane.Tests.Stg;

[Collection(SharedState.kName)]
public sealed class StgLevelManagerTests : IStgLevelDelegate, IDisposable
{
    private readonly Dictionary<string, SLV_HEAD> m_scripts = [];
    private readonly List<string> m_events = [];
    private readonly StgLevelManager m_manager;
    private int m_frame;
    private int m_difficulty;
    /// <summary>
    /// What a notify entry (id 99) does; nothing unless a test sets it.
    /// </summary>
    private Action m_onNotify = static () => { };

    public StgLevelManagerTests()
    {
        m_manager = new StgLevelManager { LevelDelegate = this };
        StgLevelContents.RootDir = "SLV/";
        StgLevelContents.LoadScript = name => m_scripts.GetValueOrDefault(name);
    }

    public void Dispose()
    {
        StgLevelContents.RootDir = "";
        StgLevelContents.LoadScript = static _ => null;
    }

    // Entries are written as "delta id", in front of the delta perhaps the difficulties "flag:"; id 0 is a wait.

    [Theory]
    [InlineData("0 1, 10 2, 0 3", 0, "1@1 2@10 3@10 end@11")]
    [InlineData("10 1, 4:10 2, 10 3", 0, "1@10 3@30 end@31")] // left out, but its time counts
    [InlineData("10 1, 65284:10 2, 10 3", 0, "1@10 3@20 end@21")] // left out with its time
    [InlineData("10 1, 65284:10 2, 10 3", 2, "1@10 2@20 3@30 end@31")]
    [InlineData("5 1, 0 0, 0 2, 3 3", 0, "1@5 2@15 3@17 end@18")] // the clock stands still for 10 frames
    [InlineData("", 0, "end@1")]
    public void EntriesRunWhenTheirTimeComes(string script, int difficulty, string expected)
    {
        m_difficulty = difficulty;
        m_scripts["SLV/a"] = Script(script);
        // The flag 4 belongs to difficulty 2. At difficulty 0 the entry is left out and its 10
        // frames still pass (3@30); 65284, which is 4 with the whole high byte set, drops them too
        // (3@20). The frame that ends a wait counts for the clock again, so a delta of 3 after
        // 2@15 is reached at 17.
        Assert.Equal(expected, Play("a"));
    }

    [Fact]
    public void ARepeatingScriptStartsOverUntilItsTimeIsUsedUp()
    {
        m_scripts["SLV/a"] = Script("200 1") with { repeat_time = 600 };
        // The second round starts at 201 and reaches its entry at 401. A third would need until
        // 602, but the time of 600 ends it first.
        Assert.Equal("1@200 repeat@201 1@401 repeat@402 end@600", Play("a"));
    }

    [Fact]
    public void SettingsPlayInFrontOfTheScriptThatFollowsThem()
    {
        m_scripts["SLV/a"] = Script("1 1") with { is_settings = true, map = "ignored" };
        m_scripts["SLV/b"] = Script("1 2, 0 3") with { is_settings = true };
        m_scripts["SLV/x/c"] = Script("1 4, 0 0, 1 5") with { map = "ground" };
        // The settings and their script run as one, so no change is logged, and only the map of
        // the script itself is set, from its own directory. The last "a" has no script behind it
        // and doesn't play.
        Assert.Equal("map:SLV/x/ground 1@1 2@2 3@2 4@3 5@13 end@14", Play("a", "b", "x/c", "a"));
    }

    [Fact]
    public void EachScriptHasItsOwnMapEvenBehindAMissingOne()
    {
        m_scripts["SLV/a"] = Script("2 1") with { map = "m" };
        // A missing script sets a null map and gives way in frame 1. That frame already counts for
        // the next script, so its delta of 2 is reached in frame 2.
        Assert.Equal("map: map:SLV/m change:1@1 1@2 end@3", Play("missing", "a"));
    }

    [Fact]
    public void StagesFollowEachOtherAndEmptyOnesAreSkipped()
    {
        m_scripts["SLV/a"] = Script("2 1");
        m_manager.AddLevel(new STG_LEVEL_SPEC(), null);
        m_manager.AddLevel(Spec("a", "a"), null);
        m_manager.AddLevel(new STG_LEVEL_SPEC(), null);
        // The index given with a change runs on through the stages: the only script of the last
        // stage is number 2, though its level index is 0.
        Assert.Equal("1@2 change:1@3 1@4 change:2@5 1@6 end@7", Play("a"));
        Assert.Equal((3, 0), (m_manager.GetCurStageIndex(), m_manager.GetCurLevelIndex()));
    }

    /// <summary>
    /// The end is reached in Start already, so Run never enters its loop and logs frame 0.
    /// </summary>
    [Fact]
    public void AStageWithoutScriptsHasEndedAtItsStart() => Assert.Equal("end@0", Play());

    [Theory]
    [InlineData(0, "1@1")]
    [InlineData(1, "1@1 change:1@2 2@2")]
    public void PartsOfOtherDifficultiesAreLeftOut(int difficulty, string expected)
    {
        m_difficulty = difficulty;
        m_scripts["SLV/a"] = Script("1 1");
        m_scripts["SLV/b"] = Script("1 2");
        // The value 2 is the bit of difficulty 1, so "b" plays there and is passed over at
        // difficulty 0.
        m_manager.AddLevel(new STG_LEVEL_SPEC(new("a"), new("b", difficulty: 2)), null);
        Assert.StartsWith(expected, Run());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AScriptThatSendsThePlayerBackDoesNotGoOn(int target) // as a missed lesson of the tutorial does
    {
        m_scripts["SLV/a"] = Script("1 1");
        m_scripts["SLV/b"] = Script("1 2, 0 99, 0 3");
        m_onNotify = () =>
        {
            // Clears itself first: the script comes past its notify entry again, and must then go
            // on to entry 3.
            m_onNotify = static () => { };
            m_manager.ChangeLevelForcibly(0, target);
        };
        // After a forced change the script starts with the next frame, unlike after a normal one:
        // the delta of 1 gives 1@3 after change:0@2, but 2@4 after change:1@4.
        string again = target == 0 ? "change:0@2 1@3 change:1@4 2@4" : "change:1@2 2@3";
        Assert.StartsWith($"1@1 change:1@2 2@2 {again} 3@", Play("a", "b"));
    }

    [Fact]
    public void MusicTakesItsOwnValuesHoweverOftenItsScriptIsLoaded()
    {
        var bgm = new SLV_BGM { fname = "KEY", vol = SLV_BGM.kDefaultVol };
        // Both entries have id 0 and so share one music row, which must be listed once.
        m_scripts["SLV/a"] = new SLV_HEAD { root = [new() { type = kBgm }, new() { type = kBgm }], bgm = [bgm] };
        for (int i = 0; i < 2; i++)
        {
            m_manager.AddLevel(Spec("a", "a"), null);
            Assert.Equal(["file of KEY"], m_manager.GetBgmFiles(i)!);
        }
        // The file name must not be written into the shared script, or the next load would look up
        // "file of KEY" as if it were a key.
        Assert.Equal("KEY", m_scripts["SLV/a"].bgm[0].fname);
    }

    [Fact]
    public void EndlessPlayAvoidsTheScriptsItPlayedLast()
    {
        for (int i = 0; i < 6; i++) m_scripts["SLV/" + i] = Script("1 1");
        m_manager.AddLevel(Spec("0", "1", "2", "3", "4", "5"), null);
        m_manager.StartEndless(0, null);
        var played = new List<int>();
        for (int i = 0; i < 100; i++)
        {
            if (m_manager.UpdateEndless(1f, 0, 0f, 0, isBoss: false)) played.Add(m_manager.GetCurLevelIndex());
        }
        // Script 0 is the one that was started with; it doesn't come up again.
        Assert.Equal([1, 2, 3, 4, 5], played.Distinct().Order());
        // A script must differ from the three before it. The check starts at 3, the first index
        // with that many predecessors.
        for (int i = 3; i < played.Count; i++) Assert.DoesNotContain(played[i], played[(i - 3)..i]);
    }

    private static STG_LEVEL_SPEC Spec(params string[] names) =>
        new(Array.ConvertAll(names, static name => new STG_LEVEL_CONTENT(name)));

    private static SLV_HEAD Script(string text)
    {
        string[] entries = text.Split(", ", StringSplitOptions.RemoveEmptyEntries);
        var enemies = new List<SLV_ENEMY>();
        SLV_OBJECT[] root = Array.ConvertAll(entries, entry =>
        {
            // "4:10 2" becomes 4, 10 and 2, so time and id are read from the end and a flag is
            // there only with three parts.
            string[] parts = entry.Split(' ', ':');
            int id = int.Parse(parts[^1]);
            // Must come before the object is built, whose id is the index of the row added here
            // and not the enemy's own number.
            if (id is > 0 and < 99) enemies.Add(new SLV_ENEMY { id = id });
            return new SLV_OBJECT
            {
                time = ushort.Parse(parts[^2]),
                difficulty_flag = parts.Length == 3 ? ushort.Parse(parts[0]) : (ushort)0,
                type = id switch { 0 => kWait, 99 => kNotify, _ => kEnemy },
                id = id is > 0 and < 99 ? (ushort)(enemies.Count - 1) : (ushort)0,
            };
        });
        // Waits and notifies keep the id 0 and therefore need one row each to point to.
        return new SLV_HEAD { root = root, enemy = [.. enemies], wait = [default], notify = [default] };
    }

    private string Play(params string[] names)
    {
        m_manager.AddLevel(Spec(names), null);
        return Run();
    }

    /// <summary>What happened, with the frames in which it did.</summary>
    private string Run()
    {
        m_manager.Start();
        // The limit keeps a script that never ends from hanging the test.
        while (!m_manager.IsEnd() && m_frame < 1000)
        {
            // Counted before the update, so that events of the first update carry frame 1 and
            // those of Start frame 0.
            m_frame++;
            m_manager.Update(1f);
        }
        Log("end");
        return string.Join(' ', m_events);
    }

    private void Log(string what) => m_events.Add($"{what}@{m_frame}");

    int IStgLevelDelegate.GetDifficulty() => m_difficulty;
    void IStgLevelDelegate.RegisterEnemy(in SLV_ENEMY data) => Log(data.id.ToString());
    void IStgLevelDelegate.ExecuteNotify(in SLV_NOTIFY data) => m_onNotify();
    bool IStgLevelDelegate.IsWaiting(in SLV_WAIT data, float waitingTime) => waitingTime < 10f;
    void IStgLevelDelegate.ExecuteLayer(in SLV_LAYER data) { }
    void IStgLevelDelegate.ExecuteLight(in SLV_LIGHT data) { }
    void IStgLevelDelegate.ExecuteCamera(in SLV_CAMERA data) { }
    void IStgLevelDelegate.DidLevelRepeat() => Log("repeat");
    string IStgLevelDelegate.GetBgmFileName(string key) => "file of " + key;
    float IStgLevelDelegate.GetBgmStartSec(string key) => 2f;
    int IStgLevelDelegate.GetBgmDefaultVol(string key) => 70;
    int IStgLevelDelegate.GetBgmDefaultVolFromFname(string fname) => 70;
    bool IStgLevelDelegate.IsReleaseBgm(string fname) => false;

    void IStgLevelDelegate.SetMapFile(string? fname)
    {
        // Maps are logged only if some script has one, which keeps the other expectations short.
        if (fname != null || m_scripts.Values.Any(script => script.map != null)) m_events.Add("map:" + fname);
    }

    void IStgLevelDelegate.DidMapChanged(int index)
    {
        // Leaves out the change that Start reports for the first script.
        if (m_frame > 0) Log("change:" + index);
    }
}
