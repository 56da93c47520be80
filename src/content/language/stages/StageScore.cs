using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// Writes a level script as a score: on the bars of the music, counted from 1 at the script's beginning. While a wait
/// holds, the bars stand still and the music plays on.
/// </summary>
public sealed partial class StageScore
{
    private const float kTempo = 168f; // of all the game's music, in beats a minute
    private const int kBeatsPerBar = 4;
    private const float kFramesPerMinute = 3600f;

    // In frames.
    public const float kBeat = kFramesPerMinute / kTempo;
    public const float kBar = kBeat * kBeatsPerBar;

    private float m_time;
    private string m_step = "at the top";

    private StageScore()
    {
    }

    internal List<StageEvent> Events { get; } = [];

    internal List<string> Problems { get; } = [];

    internal StageHeader Header { get; private set; } = new();

    internal static StageScore Write(Action<StageScore> write)
    {
        var score = new StageScore();
        write(score);
        return score;
    }

    /// <summary>What follows begins there. Beats are counted from 1 too.</summary>
    public StageScore Bar(int bar, float beat = 1f)
    {
        float time = (bar - 1) * kBar + (beat - 1f) * kBeat;
        m_step = beat == 1f ? $"bar {bar}" : $"bar {bar}, beat {beat}";
        if (time < m_time) Refuse("stands behind a later bar");
        m_time = MathF.Max(time, 0f);
        return this;
    }

    /// <summary>Enemies that belong together. The idea says what they ask of the player.</summary>
    public EnemyWave Wave(string idea) => new(this, $"{m_step} \"{idea}\"");

    /// <summary>The script lasts until here, though nothing happens.</summary>
    public StageScore End() => Add(SLVObjectType.kEmpty, null);

    // The script as a whole

    /// <summary>The script only prepares the one behind it, and takes no time.</summary>
    public StageScore Settings()
    {
        Header = Header with { IsSettings = true };
        return this;
    }

    /// <summary>Starts over until so many bars have passed, and ends there.</summary>
    public StageScore RepeatFor(float bars)
    {
        Header = Header with { RepeatFrames = ToFrames(bars * kBar) };
        if (Header.RepeatFrames is <= 0 or > ushort.MaxValue) Refuse($"cannot repeat for {bars} bars");
        return this;
    }

    /// <summary>The ground is laid out as in this map of <see cref="LevelMaps"/>.</summary>
    public StageScore Map(string name)
    {
        Header = Header with { Map = name };
        return this;
    }

    public StageScore NoExtraEnemies()
    {
        Header = Header with { HasNoExtraEnemies = true };
        return this;
    }

    // Waits hold the script while

    /// <summary>an enemy or a boss lives, for so many frames at most.</summary>
    public StageScore WaitUntilClear(float? atMost = null) => atMost == null
        ? Wait(SLVWaitType.kEnemyClear, 0)
        : Wait(SLVWaitType.kEnemyClearOrWait, ToFrames(atMost.Value));

    /// <summary>an enemy with this id lives.</summary>
    public StageScore WaitUntilGone(int id) => Wait(SLVWaitType.kEnemyIdClear, id);

    /// <summary>more enemies than that live.</summary>
    public StageScore WaitUntilLeft(int enemies) => Wait(SLVWaitType.kEnemyNum, enemies);

    /// <summary>the player practises, so many frames at least.</summary>
    public StageScore WaitForLesson(float frames) => Wait(SLVWaitType.kTutorial, ToFrames(frames));

    internal void AddEnemy(SLV_ENEMY enemy, float afterBeats, string step) =>
        Events.Add(new StageEvent(ToFrames(m_time + afterBeats * kBeat), SLVObjectType.kEnemy, enemy, step));

    internal void Refuse(string problem, string? step = null) => Problems.Add($"{step ?? m_step}: {problem}");

    private static int ToFrames(float time) => (int)MathF.Round(time);

    private StageScore Wait(SLVWaitType type, int value)
    {
        if (value < 0) Refuse($"cannot wait for {value}");
        return Add(SLVObjectType.kWait, new SLV_WAIT { cond_type = type, work_i32_0 = value });
    }

    private StageScore Add(SLVObjectType type, object? record, float after = 0f)
    {
        Events.Add(new StageEvent(ToFrames(m_time + after), type, record, m_step));
        return this;
    }
}
