namespace Quorvane.Stg;

// Music is loaded before a stage needs it and given up after it.
public sealed partial class StgLevelManager
{
    private bool IsStageToCome => (m_is_start ? m_stage_index + 1 : 0) < m_levels.Count;

    private List<StgLevelContents> CurrentStage => m_levels[m_stage_index];

    public void PreExecuteOnStageChange()
    {
        if (!IsStageToCome) return;
        foreach (StgLevelContents contents in CurrentStage) contents.PreExecuteOnStageChange();
    }

    public bool IsReadyToStageChange() =>
        !IsStageToCome || CurrentStage.TrueForAll(static contents => contents.IsReadyToStageChange());

    public bool IsExistPlayBgmOnNextStage(string fname) =>
        IsStageToCome && CurrentStage.Exists(contents => contents.IsExistPlayBgm(fname));

    public void ExecuteOnExitStage()
    {
        if (m_stage_index >= m_levels.Count) return;
        foreach (StgLevelContents contents in CurrentStage) contents.ExecuteOnExitStage();
    }

    /// <summary>The music of a stage, each once, in the order in which it is first played. None without any.</summary>
    public List<string>? GetBgmFiles(int stageSerial)
    {
        List<string> files = [.. m_levels[stageSerial].SelectMany(contents => contents.GetBgmFiles() ?? []).Distinct()];
        return files.Count > 0 ? files : null;
    }
}
