/*
 * Runs a PlayScene as the only scene and reports on it while it goes on. A subclass sets up ApMain
 * in Prepare, which Start calls before the scene system is set up. Watch then follows the running
 * play, collecting hits and state hashes, while the properties read the current figures from the
 * game's own statistics. Most of these fall back to 0 while there are no statistics.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>One play, from its start to its end type.</summary>
public abstract class PlaySubject : PlaytestSubject
{
    private const int kLongestMinutes = 10;
    private const float kStepsPerSecond = 60f;
    /// <summary>
    /// Ten seconds of play at 60 steps a second.
    /// </summary>
    private const uint kHashedSteps = 600; // a replay at any speed stops at them

    private readonly HitLog m_hits;
    private readonly PlayScene m_scene;
    private readonly List<string> m_hashes = [];
    /// <summary>
    /// Starts at 0, so step 0 is not hashed and the first hash falls on step 600.
    /// </summary>
    private uint m_hashed_step;

    protected PlaySubject(string? recordFile)
    {
        m_hits = new HitLog();
        // The scene adds to the same log that Watch and Hits use.
        m_scene = new PlayScene(recordFile, m_hits);
    }

    /// <summary>
    /// 10 * 60 * 60 = 36,000 frames, ten minutes at 60 a second.
    /// </summary>
    public override int DefaultFrames => kLongestMinutes * 60 * 60;

    public override bool IsReady => IsPlaying;

    /// <summary>
    /// Waits for Result, not just for the end type, so that the final statistics are applied before
    /// anyone sees an end.
    /// </summary>
    public override string? End => m_scene.Result == null ? null : m_scene.EndType.ToString();

    public override string Moment =>
        IsPlaying ? $"{GmStats.Instance.GetFrame() / kStepsPerSecond:F0} s   bar {StagePlace.Now}" : "";

    public override long Score => (long)(GmStats.Instance?.GetScore() ?? 0);

    public override int Deaths => GmStats.Instance?.GetPlayerDeadCount() ?? 0;

    public override int Bombs => GmStats.Instance?.GetUseBombCount() ?? 0;

    public override int AutoBombs => GmStats.Instance?.GetUseAutoBombCount() ?? 0;

    public override IReadOnlyList<ShipHit> Hits => m_hits.Hits;

    public override int Enemies => StgKit.IsAvailable ? StgKit.GetEnemyNum() : 0;

    public override int Shots => StgKit.IsAvailable ? StgKit.GetEnemyBulletTotalNum() : 0;

    public override int Kills => GmStats.Instance?.GetDestructionCount() ?? 0;

    public override int Cancelled => GmStats.Instance?.GetBulletCancelCountAll() ?? 0;

    public override int Items => GmStats.Instance?.GetItemCountAll() ?? 0;

    /// <summary>
    /// The cast drops the fraction: 152.4 shows as 152.
    /// </summary>
    public override int Multiplier => (int)(GmStats.Instance?.GetScoreMulti() ?? 0);

    /// <summary>
    /// With no enemies, or no StgKit yet, this stops before it touches the world.
    /// </summary>
    public override string? Remaining => Enemies == 0 ? null : string.Join(", ", GmWorld.Instance.Enemies.Array.Take(Enemies)
        .Select(static enemy => $"{enemy.GetEnemyType()} at {enemy.GetGlobalPos2f()}"));

    public override string StateHash => string.Join(' ', m_hashes);

    public override void Start()
    {
        Prepare(ApMain.Instance);
        // The factory hands out the one m_scene, as End reads its outcome from there.
        VcgSceneMng.SetupSystem([new VcgSceneInfo("play", () => m_scene, [0])], 0);
    }

    public override void Watch()
    {
        if (GmStats.Instance is not { } stats || GmMain.Instance.GetGameEndType() != GmGameEndType.kNone) return;
        m_hits.Watch(GmWorld.Instance);
        uint step = stats.GetFrame();
        // Watch may see the same step twice, as when the play stands still; the second check keeps
        // its hash from being added again.
        if (step % kHashedSteps != 0 || step == m_hashed_step) return;
        m_hashed_step = step;
        m_hashes.Add(PlayHash.Compute());
    }

    private static bool IsPlaying => GmMain.Instance is { } play && play.IsStart();

    /// <summary>Chooses what the next play starts from.</summary>
    protected abstract void Prepare(ApMain app);
}
