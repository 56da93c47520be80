/*
 * Runs whole plays through GmMain and checks score, control, extra lives, game over, pause,
 * replays and the memory left afterwards. Tests of plain rules use the room directly, while those
 * that need running frames go through RunStage, which swaps in an empty stage, starts the play and
 * lets one frame pass before the test body runs. Record builds on RunStage to make a replay and
 * sends it through its byte form, and PlayBack puts that replay into the spec of a second play.
 * The script loader is static and shared with other tests, so Dispose puts it back.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.House;
using Quorvane.Ui;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public sealed class GmMainTests(PlayRoom room) : IDisposable
{
    private static GmMain Play => GmMain.Instance;

    /// <summary>
    /// RunStage replaces this static loader, and without the reset later tests would go on getting
    /// the empty stage. xUnit creates and disposes the class once per test case.
    /// </summary>
    public void Dispose() => StgLevelContents.LoadScript = LevelScripts.Find;

    /// <summary>
    /// The multiplier is a percentage on top of the points, and the fraction is lost: 3 * 1.334 =
    /// 4.002 gives 4. With isMulti false it is ignored.
    /// </summary>
    [DisplayTheory]
    [InlineData(1000u, 50f, true, 1500u)]
    [InlineData(1000u, 0f, true, 1000u)]
    [InlineData(1000u, 50f, false, 1000u)]
    [InlineData(3u, 33.4f, true, 4u)]
    public void TheMultiplierRaisesPoints(uint score, float multi, bool isMulti, uint expected) => room.Play(_ =>
    {
        Play.AddScoreMulti(multi);
        Assert.Equal(expected, Play.AddScore(score, isMulti));
        Assert.Equal(expected, GmStats.Instance.GetScore());
    });

    [DisplayFact]
    public void ControlComesBackWhenNobodyHoldsIt() => room.Play(_ =>
    {
        // A cancel too many must not push the count below zero, or the first of the two cancels
        // further down would already give control back.
        Play.CancelNotPlayable(); // without a request
        Play.ReqNotPlayable();
        Play.ReqNotPlayable();
        Play.CancelNotPlayable();
        Assert.False(Play.IsPlayable());
        Play.CancelNotPlayable();
        Assert.True(Play.IsPlayable());
    });

    [DisplayFact]
    public void APlayTakesOverWhatTheRunCarries() => room.Play(
        world =>
        {
            // The zero bomb gauge and the single shield come from the spec, so they show that the
            // carried values win over a fresh start.
            Assert.Equal((2, 0f, 1), (world.Player.Rest, world.Player.BombGauge, world.Player.m_shield_count));
            Assert.Equal(60000000ul, Play.GetNextExtendScore()); // two lives were granted before
        },
        spec =>
        {
            spec.InitialScore = 50000000;
            spec.m_initial_rest = 2;
            spec.m_initial_bomb = 0;
            spec.m_initial_shield = true;
        });

    [DisplayFact]
    public void TheGameIsOverThreeSecondsAfterTheLastLife()
    {
        int calls = 0;
        RunStage(_ =>
        {
            // The handler has to be in place before the last life goes, and the count shows that
            // the end is told once, not again in later frames.
            Play.OnGameEndProc = () => calls++;
            LoseAllLives();
            // 180 frames are three seconds at 60 frames a second.
            Play.RunFrames(180);
            Assert.Equal(GmGameEndType.kGameOver, Play.GetGameEndType());
            Assert.Equal(1, calls);
        });
    }

    [DisplayFact]
    public void APauseStopsThePlayUntilItIsResumed() => RunStage(_ =>
    {
        Play.RunFrames(10);
        uint frame = GmStats.Instance.GetFrame();
        Play.RequestPause();
        Play.RunFrames(10);
        Assert.True(Play.IsPaused());
        // No frame slips through between the request and the pause: the count is still the one
        // read before the request.
        Assert.Equal(frame, GmStats.Instance.GetFrame());

        // If this request were kept, the play would pause again after NotifyPauseEnd and the ten
        // frames below would not count.
        Play.RequestPause(); // during the pause it counts for nothing
        Play.RunFrames();
        Play.NotifyPauseEnd();
        Play.RunFrames(10);
        Assert.False(Play.IsPaused());
        Assert.Equal(frame + 10, GmStats.Instance.GetFrame());
    });

    [DisplayFact]
    public void ARecordedPlayRepeatsItselfAtEverySpeed()
    {
        uint drawn = 0;
        // The draw follows the last recorded frame, so an equal draw after the playback shows that
        // both plays used up the same random numbers.
        StgReplay replay = Record(frames: 100, () => drawn = GmRandom.Randi());
        RunStage(
            _ =>
            {
                Play.ReplaySpeed = ApReplaySpeed.kTimes_4;
                // 24 calls at fourfold speed cover 96 of the 100 recorded frames, so the replay is
                // still running. The four at normal speed reach the end exactly.
                Play.RunFrames(24);
                Assert.Equal(GmGameEndType.kNone, Play.GetGameEndType());
                Play.ReplaySpeed = ApReplaySpeed.kNormal;
                Play.RunFrames(4);
                Assert.Equal(drawn, GmRandom.Randi());
                Assert.Equal((GmGameEndType.kQuit, 100u), (Play.GetGameEndType(), GmStats.Instance.GetFrame()));
            },
            spec => PlayBack(spec, replay));
    }

    /// <summary>Whatever it says, it never leads on into a play.</summary>
    [DisplayTheory]
    [InlineData(GmGameEndType.kClear, 1)] // which didn't come: it belongs to another play
    [InlineData(GmGameEndType.kRestart, 0)]
    public void AReplayEndsAsIfItWasLeft(GmGameEndType claimed, int told)
    {
        // The claimed end is only written into the replay, as the recorded play itself was quit.
        // The playback must come out as kQuit whatever the replay claims.
        StgReplay replay = Record(frames: 30, () => { }, claimed);
        int calls = 0;
        // The alert count is shared by the whole program, so only its growth from here says
        // anything about this replay.
        int messages = SysUISystemAlert.Count;
        RunStage(
            _ =>
            {
                Play.OnGameEndProc = () => calls++;
                // Twice the recorded length, which leaves room for the end to be noticed after the
                // 30 frames have run out.
                Play.RunFrames(60);
                Assert.Equal(messages + told, SysUISystemAlert.Count);
                Assert.Equal(GmGameEndType.kQuit, Play.GetGameEndType());
                Assert.True(calls > 0);
            },
            spec => PlayBack(spec, replay));
    }

    /// <summary>Textures and targets go back after two frames, managed memory at the next collection.</summary>
    [DisplayFact]
    public void AHundredPlaysLeaveNothingBehind()
    {
        RunPlays(3); // buffers of the program grow to their size
        long before = MeasureMemory();
        int targets = VcgRenderTexture.Count;
        PoolLedger.AssertFullAfter(() => RunPlays(100));
        // Shrinking is fine, hence the open lower bound. Growth may reach 1 MiB over a hundred
        // plays, about 10 KB for each.
        Assert.InRange(MeasureMemory() - before, long.MinValue, 1 << 20);
        Assert.InRange(VcgRenderTexture.Count - targets, int.MinValue, 0);

        static long MeasureMemory()
        {
            // The first collection queues finalizers, the wait lets them run, and the forced
            // collection then takes what they released. Without these steps dead objects would
            // count as a leak.
            GC.Collect();
            GC.WaitForPendingFinalizers();
            return GC.GetTotalMemory(forceFullCollection: true);
        }
    }

    private void RunPlays(int count)
    {
        for (int i = 0; i < count; i++)
        {
            // Even rounds resume from the pause and restart, odd ones quit while still paused, so
            // both ways out are covered.
            bool isRestart = i % 2 == 0;
            RunStage(_ =>
            {
                Play.RunFrames(5);
                Play.RequestPause();
                Play.RunFrames(3);
                if (isRestart) Play.NotifyPauseEnd();
                Play.RunFrames(3);
                if (isRestart) Play.NotifyRestartGame();
                else Play.NotifyQuitGame();
                Assert.Equal(isRestart ? GmGameEndType.kRestart : GmGameEndType.kQuit, Play.GetGameEndType());
                Play.End(new ApResultData());
            });
        }
    }

    /// <summary>A stage in which nothing happens, and which doesn't end.</summary>
    private void RunStage(Action<GmWorld> test, Action<GmSpec>? change = null)
    {
        // The only object is due at time 65535, far beyond the frames that these tests run, so the
        // stage stays empty without being finished. The loader has to be replaced before the room
        // builds the play.
        StgLevelContents.LoadScript = _ => new SLV_HEAD { root = [new SLV_OBJECT { time = ushort.MaxValue }] };
        room.Play(
            world =>
            {
                Play.Start();
                Play.RunFrames(); // the stage starts
                Assert.True(Play.IsStart());
                test(world);
            },
            spec =>
            {
                spec.m_stage = spec.m_start_stage = ApDefinition.GetFirstStage(ApGameMode.kChapter);
                // The caller's change comes last, so it can override the stage chosen above.
                change?.Invoke(spec);
            });
    }

    /// <summary>A play that the player quits, as its file gives it back.</summary>
    private StgReplay Record(int frames, Action atEnd, GmGameEndType claimed = GmGameEndType.kQuit)
    {
        var replay = new StgReplay();
        RunStage(
            _ =>
            {
                Play.RunFrames(frames);
                // Runs while the play is still going, before the quit, so that a value taken here
                // belongs to the last recorded frame.
                atEnd();
                Play.NotifyQuitGame();
                Play.GetGameEndType();
                Play.RunFrames(20); // the transition closes
                // Stores the claimed end together with the frame count, which leaves out the frame
                // RunStage used up and the 20 of the transition.
                replay.SetGameEnd((byte)claimed, frames);
                Play.End(new ApResultData());
            },
            spec =>
            {
                spec.m_replay = replay;
                spec.m_replay_mode = StgReplayMode.kRecording;
                // Recording is set up from the spec before the play begins, so this comes after
                // the stage has been chosen.
                replay.SetupRecording(spec, isMoveFilter: false, isShotWithSlow: false);
            });
        var loaded = new StgReplay();
        Assert.True(loaded.Load(replay.ToBytes(null)));
        return loaded;
    }

    private static void PlayBack(GmSpec spec, StgReplay replay)
    {
        spec.m_replay = replay;
        spec.m_replay_mode = StgReplayMode.kPlaying;
    }

    private static void LoseAllLives()
    {
        GmPlayer player = GmWorld.Instance.Player;
        // Rest is read again after each death, and the limit of ten ends the loop even if a death
        // costs no life.
        for (int i = 0; player.Rest > 0 && i < 10; i++) player.OnDead();
    }
}
