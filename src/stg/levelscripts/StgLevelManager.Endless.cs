namespace Quorvane.Stg;

// Plays without an end: the scripts of a stage follow each other by chance, seldom the same again.
public sealed partial class StgLevelManager
{
    private const int kHistoryMax = 5;
    private const float kBossAgainRate = 0.333f;

    private readonly List<int> m_candidates = new(kLevelCapacity);
    private StgLevelContentsProgram? m_endless_program;
    private Queue<int>[] m_endless_index_history = []; // by stage, the scripts played last

    public void StartEndless(int difficulty, IStgLevelContentsProgramFactory? factory)
    {
        ChangeLevel(difficulty, 0);
        m_is_start = true;
        m_is_end = false;
        m_endless_program = factory?.CreateContentsProgram(0);
        m_endless_index_history = m_levels.ConvertAll(static stage => CreateHistory(stage.Count)).ToArray();
    }

    /// <summary>True when another script began.</summary>
    public bool UpdateEndless(float elapsed, int difficulty, float rank, int stageIndex, bool isBoss)
    {
        if (Current == null) return false;
        bool isChanged = false;
        int stage = stageIndex < m_levels.Count ? stageIndex : 0;
        int left = m_levels[stage].Count; // scripts without any time must not follow each other for ever
        while (left-- > 0 && Current is { } contents && contents.Update(elapsed))
        {
            m_target_bgm = contents.TargetBgm;
            ChangeLevel(stage, PickLevel(stage, isBoss));
            isChanged = true;
        }
        if (Current is { IsNoAdditionalEnemy: false }) m_endless_program?.Update(elapsed, difficulty, rank);
        return isChanged;
    }

    private static Queue<int> CreateHistory(int levelNum) =>
        new(new int[levelNum == 3 ? 1 : VclMath.Clamp(levelNum - 3, 0, kHistoryMax)]);

    /// <summary>Any script but the first, which only opens the stage.</summary>
    private int PickLevel(int stage, bool isBoss)
    {
        int levelNum = m_levels[stage].Count;
        Queue<int> history = m_endless_index_history[stage];
        m_candidates.Clear();
        for (int i = 1; i < levelNum; i++)
        {
            if (!history.Contains(i)) m_candidates.Add(i);
        }
        int picked = PickCandidate();
        bool isBossScript = picked == levelNum - 1;
        if (isBoss && isBossScript && VclRandom.Randf() > kBossAgainRate) picked = PickCandidate();
        if (history.Count > 0)
        {
            history.Dequeue();
            history.Enqueue(picked);
        }
        return picked;
    }

    private int PickCandidate() => m_candidates.Count > 0 ? m_candidates[VclRandom.RandiUniform(m_candidates.Count)] : 1;
}
