using Quorvane.App;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// A level script written out for all difficulties. What they have in common stands in it once, and the rest is marked
/// with the difficulties that have it.
/// </summary>
internal sealed class StageSheet
{
    private const int kEveryDifficulty = (1 << (int)ApDifficulty.kNum) - 1;

    private readonly List<StageEvent> m_events = [];

    public StageSheet(Action<StageScore> write)
    {
        WriteForEach(difficulty =>
        {
            StageScore score = StageScore.Write(write);
            Problems.AddRange(score.Problems.Except(Problems).ToArray());
            if (difficulty > 0 && score.Header != Header) Problems.Add("the whole: is not the same for all difficulties");
            Header = score.Header;
            Merge(score.Events.OrderBy(static e => e.Frame), 1 << (int)difficulty);
        });
    }

    public StageHeader Header { get; private set; } = new();

    public List<string> Problems { get; } = [];

    /// <summary>In the order in which they happen.</summary>
    public IReadOnlyList<StageEvent> Events => m_events;

    public SLV_HEAD ToScript()
    {
        var records = new LevelRecords();
        var root = new List<SLV_OBJECT>();
        int frame = 0;
        foreach (StageEvent e in m_events)
        {
            for (; e.Frame - frame > ushort.MaxValue; frame += ushort.MaxValue)
                root.Add(new SLV_OBJECT { time = ushort.MaxValue });
            root.Add(new SLV_OBJECT
            {
                time = (ushort)(e.Frame - frame),
                difficulty_flag = (ushort)(e.Difficulties == kEveryDifficulty ? 0 : e.Difficulties),
                type = e.Type,
                id = records.Add(e.Type, e.Record),
            });
            frame = e.Frame;
        }
        return records.ToScript(Header, [.. root]);
    }

    /// <summary>What is new comes in right behind what stood before it, so that waits keep their place.</summary>
    private void Merge(IEnumerable<StageEvent> events, int difficulty)
    {
        int next = 0;
        foreach (StageEvent e in events)
        {
            int known = m_events.FindIndex(next, e.IsSameAs);
            if (known < 0)
            {
                while (next < m_events.Count && m_events[next].Frame < e.Frame) next++;
                known = next;
                m_events.Insert(known, e);
            }
            m_events[known].Difficulties |= difficulty;
            next = known + 1;
        }
    }
}
