namespace Quorvane.Stg;

/// <summary>
/// Plays the level scripts of a play's stages, one after another. Settings scripts are joined to the script that
/// follows them, and what another difficulty alone has is left out.
/// </summary>
public sealed partial class StgLevelManager
{
    private const int kStageCapacity = 8;
    private const int kLevelCapacity = 32;

    private readonly List<List<StgLevelContents>> m_levels = new(kStageCapacity);
    private int m_stage_index;
    private int m_level_index;
    private bool m_is_start;
    private bool m_is_end;
    private string? m_target_bgm;

    public required IStgLevelDelegate LevelDelegate { get; init; }

    private StgLevelContents? Current =>
        m_stage_index < m_levels.Count && m_level_index < m_levels[m_stage_index].Count
            ? m_levels[m_stage_index][m_level_index]
            : null;

    public bool IsEnd() => m_is_end;

    public int GetCurStageIndex() => m_stage_index;

    public int GetCurLevelIndex() => m_level_index;

    /// <summary>In frames of the script's own clock, by which its bars count.</summary>
    public float GetCurContentsTime() => Current?.GetTime() ?? 0f;

    public float GetCurContentsRepeatRemaining() => Current?.RepeatRemaining ?? 0f;

    /// <summary>Loads the scripts of a stage.</summary>
    public void AddLevel(STG_LEVEL_SPEC? spec, IStgLevelContentsProgramFactory? factory)
    {
        if (spec == null) return;
        var stage = new List<StgLevelContents>(kLevelCapacity);
        m_levels.Add(stage);
        uint difficulty = 1u << LevelDelegate.GetDifficulty();
        StgLevelContents? settings = null;
        foreach (STG_LEVEL_CONTENT content in spec.m_levels)
        {
            if (content.m_difficulty != 0 && (content.m_difficulty & difficulty) == 0) continue;
            StgLevelContents contents = CreateContents(content, factory);
            if (settings != null) contents.MergeTop(settings);
            settings = contents.IsSettings ? contents : null;
            if (settings == null) stage.Add(contents);
        }
    }

    public void Start()
    {
        m_is_start = true;
        m_is_end = !MoveTo(0, 0);
    }

    public void Update(float elapsed)
    {
        if (m_is_end || Current is not { } contents) return;
        while (contents.Update(elapsed))
        {
            m_target_bgm = contents.TargetBgm;
            m_is_end = !MoveTo(m_stage_index, m_level_index + 1);
            if (m_is_end) return;
            contents = Current!;
        }
    }

    /// <summary>Goes to another script at once. A script may ask for it while it runs.</summary>
    public void ChangeLevelForcibly(int stageIndex, int levelIndex) => ChangeLevel(stageIndex, levelIndex);

    public void TearDown()
    {
        foreach (List<StgLevelContents> stage in m_levels)
        {
            foreach (StgLevelContents contents in stage) contents.TearDown();
        }
        m_endless_program?.TearDown();
        m_endless_program = null;
    }

    private StgLevelContents CreateContents(STG_LEVEL_CONTENT content, IStgLevelContentsProgramFactory? factory)
    {
        var contents = new StgLevelContents { LevelDelegate = LevelDelegate };
        if (content.m_fname != null) contents.CreateLevelByAsset(content.m_fname);
        else LevelDelegate.SetMapFile(null);
        if (content.m_program_index >= 0 && factory?.CreateContentsProgram(content.m_program_index) is { } program)
            contents.CreateLevelByProgram(program);
        return contents;
    }

    /// <summary>Goes to a script or, past the last one of a stage, to the next stage. False when all have been played.</summary>
    private bool MoveTo(int stageIndex, int levelIndex)
    {
        while (stageIndex < m_levels.Count && levelIndex >= m_levels[stageIndex].Count)
        {
            stageIndex++;
            levelIndex = 0;
        }
        if (stageIndex < m_levels.Count)
        {
            ChangeLevel(stageIndex, levelIndex);
            return true;
        }
        m_stage_index = Math.Max(m_levels.Count - 1, 0);
        m_level_index = 0;
        return false;
    }

    private void ChangeLevel(int stageIndex, int levelIndex)
    {
        Current?.Leave();
        m_stage_index = stageIndex;
        m_level_index = levelIndex;
        if (Current is not { } contents) return;
        contents.Reset(m_target_bgm);

        int index = levelIndex;
        for (int i = 0; i < stageIndex; i++) index += m_levels[i].Count;
        LevelDelegate.DidMapChanged(index);
    }
}
