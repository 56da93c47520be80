namespace Quorvane.Content;

/// <summary>The records of a script by their kind while it is made. Equal ones are kept once.</summary>
internal sealed class RecordTable<TKind> where TKind : struct, Enum
{
    private readonly Dictionary<TKind, List<object>> m_records = [];
    private readonly Dictionary<(TKind Kind, object Record), int> m_ids = [];

    /// <summary>Keeps the record and returns its number within its kind.</summary>
    public int Add(TKind kind, object record)
    {
        if (m_ids.TryGetValue((kind, record), out int id)) return id;
        if (!m_records.TryGetValue(kind, out List<object>? records)) m_records[kind] = records = [];
        id = records.Count;
        records.Add(record);
        m_ids.Add((kind, record), id);
        return id;
    }

    public T[] All<T>(TKind kind) =>
        m_records.TryGetValue(kind, out List<object>? records) ? [.. records.Cast<T>()] : [];
}
