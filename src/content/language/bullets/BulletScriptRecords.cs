/*
 * Gathers what a bullet script consists of and hands it over as one BLA_HEAD. Add files a record
 * in the table of its type and returns a step that holds only type and index. Compile turns
 * expression texts into values, and Share turns finished step lists into arrays. Inner lists have
 * to go through Share before the record that holds them goes through Add. ToScript comes last, as
 * it reads out the tables.
 */
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>
/// The records of one script while it is made. Equal ones are kept once, so the five difficulties share what they have
/// in common.
/// </summary>
internal sealed class BulletScriptRecords
{
    private const int kRecordMax = 256; // a step names its record by a byte

    private static readonly string[] s_locals = [.. Enumerable.Range(0, 16).Select(i => $"v{i}")];
    private static readonly string[] s_globals = [.. Enumerable.Range(0, 20).Select(i => $"g{i}")];

    private readonly RecordTable<BLAActionType> m_records = new();
    private readonly Dictionary<string, BLAValue> m_values = [];
    private readonly List<BLA_ACTION[]> m_lists = [];

    /// <summary>
    /// Locals and globals both count from 0, so "v3" and "g3" both give 3 and only isGlobal tells
    /// them apart.
    /// </summary>
    public static int FindVariable(string name, out bool isGlobal)
    {
        isGlobal = s_globals.Contains(name);
        int id = Array.IndexOf(isGlobal ? s_globals : s_locals, name);
        return id >= 0 ? id : throw new FormatException($"There is no variable \"{name}\".");
    }

    public BLA_ACTION Add(BLAActionType type, object record)
    {
        int id = m_records.Add(type, record);
        // The index counts within one type, so each type has room for indices 0 to 255; without
        // this check the cast to byte could make 256 point at record 0.
        if (id >= kRecordMax) throw new FormatException($"More than {kRecordMax} different steps of kind {type}.");
        return new BLA_ACTION(BLA_ACTION.kEveryDifficulty, type, (byte)id);
    }

    public BLAValue Compile(Expression expression)
    {
        // The key is the exact text: "1+2" and "1 + 2" are parsed separately.
        if (m_values.TryGetValue(expression.Text, out BLAValue? value)) return value;
        value = BLAValueParser.Parse(expression.Text, s_globals, s_locals, true) ??
            throw new FormatException($"\"{expression.Text}\" is no expression.");
        // Runs before the value is stored, so a refused text never gets into the cache.
        if (BLAValueParser.FindUnknownName(expression.Text, s_globals, s_locals) is { } name)
            throw new FormatException($"\"{expression.Text}\" speaks of \"{name}\", which is nothing.");
        return m_values[expression.Text] = value;
    }

    /// <summary>One array for equal lists, so that the records which hold them are equal too.</summary>
    public BLA_ACTION[] Share(List<BLA_ACTION> steps)
    {
        // Compares step by step, but returns the known array itself. BulletScript.Merge relies on
        // that when it compares the difficulties' versions by reference, so a shared array must
        // not be changed afterwards.
        BLA_ACTION[]? list = m_lists.Find(known => known.AsSpan().SequenceEqual(steps.ToArray()));
        if (list != null) return list;
        list = [.. steps];
        m_lists.Add(list);
        return list;
    }

    public BLA_HEAD ToScript(BLA_ACTION[] actions) => new()
    {
        actions = actions,
        wait = m_records.All<BLA_ACTION_WAIT>(BLAActionType.kWait),
        wait_flag = m_records.All<BLA_ACTION_WAIT_FLAG>(BLAActionType.kWaitFlag),
        speed = m_records.All<BLA_ACTION_SPEED>(BLAActionType.kSpeed),
        dir = m_records.All<BLA_ACTION_DIR>(BLAActionType.kDirection),
        fire = m_records.All<BLA_ACTION_FIRE>(BLAActionType.kFire),
        se = m_records.All<BLA_ACTION_SE>(BLAActionType.kSE),
        notify = m_records.All<BLA_ACTION_NOTIFY>(BLAActionType.kNotify),
        assign = m_records.All<BLA_ACTION_ASSIGN>(BLAActionType.kAssign),
        repeat = m_records.All<BLA_ACTION_REPEAT>(BLAActionType.kRepeat),
        group = m_records.All<BLA_ACTION_GROUP>(BLAActionType.kGroup),
        seq = m_records.All<BLA_ACTION_SEQUENCE>(BLAActionType.kSequence),
    };
}
