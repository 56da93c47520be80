/*
 * Collects a script's records in one list per type and hands out their places as ids. Add has to
 * be called for all events before ToScript, which copies the lists in the same order, so that the
 * ids in root point to the right entries.
 */
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The records of a level script while it is made. Equal ones are kept once.</summary>
internal sealed class LevelRecords
{
    private readonly Dictionary<SLVObjectType, List<object>> m_records = [];

    public ushort Add(SLVObjectType type, object? record)
    {
        // An event without a record also gets id 0, the same as a type's first record.
        if (record == null) return 0;
        if (!m_records.TryGetValue(type, out List<object>? records)) m_records[type] = records = [];
        int id = records.IndexOf(record);
        if (id < 0)
        {
            id = records.Count;
            records.Add(record);
        }
        // Throws on the 65537th different record of a type instead of wrapping round to id 0.
        return checked((ushort)id);
    }

    public SLV_HEAD ToScript(StageHeader header, SLV_OBJECT[] root) => new()
    {
        is_settings = header.IsSettings,
        no_add_enemy = header.HasNoExtraEnemies,
        repeat_time = (ushort)header.RepeatFrames,
        map = header.Map,
        root = root,
        enemy = All<SLV_ENEMY>(SLVObjectType.kEnemy),
        bgm = All<SLV_BGM>(SLVObjectType.kBgm),
        wait = All<SLV_WAIT>(SLVObjectType.kWait),
        notify = All<SLV_NOTIFY>(SLVObjectType.kNotify),
        layer = All<SLV_LAYER>(SLVObjectType.kLayer),
        light = All<SLV_LIGHT>(SLVObjectType.kLight),
        camera = All<SLV_CAMERA>(SLVObjectType.kCamera),
    };

    /// <summary>
    /// A type that was never added gives an empty array, not null.
    /// </summary>
    private T[] All<T>(SLVObjectType type) =>
        m_records.TryGetValue(type, out List<object>? records) ? [.. records.Cast<T>()] : [];
}
