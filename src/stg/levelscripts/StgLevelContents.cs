namespace Quorvane.Stg;

/// <summary>
/// Plays one level script. Its clock stands still while one of its waits holds; a script with a repeat time starts
/// over until that time is used up.
/// </summary>
public sealed partial class StgLevelContents
{
    /// <summary>In an entry's difficulties: when it is left out, so is its time.</summary>
    public const ushort kSkipTimeDiffFlag = 0xFF00;

    private const int kNothingPassed = -1;

    private float m_time;
    private SLV_HEAD m_slv = new();
    private int m_executed_index = kNothingPassed;
    private float m_abs_time; // of the entry last passed
    private float m_repeat_time;
    private float m_repeat_remaining;
    private StgLevelContentsProgram? m_program;
    private bool m_is_wait;
    private SLV_WAIT m_wait_data;
    private float m_wait_time;
    private string? m_target_bgm;
    private int m_run; // another number once the script was left or begun anew, even by one of its own entries

    public required IStgLevelDelegate LevelDelegate { get; init; }

    public bool IsSettings { get; private set; }

    public bool IsNoAdditionalEnemy { get; private set; }

    public float RepeatTime => m_repeat_time;

    public float RepeatRemaining => m_repeat_remaining;

    /// <summary>File name of the music that the level used last.</summary>
    public string? TargetBgm => m_target_bgm;

    public float GetTime() => m_time;

    public void Reset(string? targetBgm)
    {
        m_run++;
        m_target_bgm = targetBgm;
        RestartTimeline();
        m_is_wait = false;
        m_wait_time = 0f;
        m_repeat_remaining = m_repeat_time;
        m_program?.Reset();
    }

    /// <summary>Keeps a script that is left in the middle of its step from going on with its next entry.</summary>
    public void Leave() => m_run++;

    public void TearDown() => m_program?.TearDown();

    /// <summary>True when the script has ended.</summary>
    public bool Update(float elapsed)
    {
        bool isEnd = UpdateScript(elapsed);
        return m_program == null ? isEnd : m_program.Update(elapsed) && isEnd;
    }

    public void WaitCond(in SLV_WAIT wait)
    {
        m_is_wait = true;
        m_wait_data = wait;
        m_wait_time = 0f;
    }

    private bool UpdateScript(float elapsed)
    {
        if (m_repeat_time > 0f)
        {
            m_repeat_remaining = MathF.Max(m_repeat_remaining - elapsed, 0f);
            if (m_repeat_remaining == 0f) return true;
        }
        if (IsHeldByWait(elapsed)) return false;
        m_time += elapsed;
        if (!UpdateTimeline()) return false;
        if (m_repeat_time <= 0f) return true;
        RestartTimeline();
        LevelDelegate.DidLevelRepeat();
        return false;
    }

    private bool IsHeldByWait(float elapsed)
    {
        if (!m_is_wait) return false;
        m_wait_time += elapsed;
        m_is_wait = LevelDelegate.IsWaiting(m_wait_data, m_wait_time);
        return m_is_wait;
    }

    /// <summary>Runs every entry whose time has come. True when there was none left at the beginning.</summary>
    private bool UpdateTimeline()
    {
        SLV_OBJECT[] root = m_slv.root;
        if (m_executed_index == root.Length - 1) return true;
        int difficulty = 1 << LevelDelegate.GetDifficulty();
        int run = m_run;
        for (int i = m_executed_index + 1; i < root.Length; i++)
        {
            SLV_OBJECT entry = root[i];
            bool isPlayed = entry.difficulty_flag == 0 || (entry.difficulty_flag & difficulty) != 0;
            bool isTimeCounted = isPlayed || (entry.difficulty_flag & kSkipTimeDiffFlag) != kSkipTimeDiffFlag;
            float time = isTimeCounted ? m_abs_time + entry.time : m_abs_time;
            if (m_time < time) return false;

            m_executed_index = i;
            m_abs_time = time;
            if (isPlayed) Execute(entry);
            if (m_run != run || IsHeldByWait(m_time - time)) return false;
        }
        return false;
    }

    private void RestartTimeline()
    {
        m_executed_index = kNothingPassed;
        m_time = 0f;
        m_abs_time = 0f;
    }

    private void Execute(SLV_OBJECT entry)
    {
        switch (entry.type)
        {
            case SLVObjectType.kEnemy: LevelDelegate.RegisterEnemy(m_slv.enemy[entry.id]); break;
            case SLVObjectType.kBgm: ExecuteBgm(m_slv.bgm[entry.id]); break;
            case SLVObjectType.kWait: WaitCond(m_slv.wait[entry.id]); break;
            case SLVObjectType.kNotify: LevelDelegate.ExecuteNotify(m_slv.notify[entry.id]); break;
            case SLVObjectType.kLayer: LevelDelegate.ExecuteLayer(m_slv.layer[entry.id]); break;
            case SLVObjectType.kLight: LevelDelegate.ExecuteLight(m_slv.light[entry.id]); break;
            case SLVObjectType.kCamera: LevelDelegate.ExecuteCamera(m_slv.camera[entry.id]); break;
        }
    }
}
