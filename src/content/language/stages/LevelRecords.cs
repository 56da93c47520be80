/*
 * Collects the records of a level script by type and builds the SLV_HEAD from them. Add returns
 * the index by which a record is found in its type's array, so ToScript has to run after the last
 * Add.
 */
using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>The records of a level script while it is made. Equal ones are kept once.</summary>
internal sealed class LevelRecords
{
    private readonly RecordTable<SLVObjectType> m_records = new();

    /// <summary>
    /// No record gives 0, the same number as the first record of a type, so only the type tells
    /// whether it means anything. An index above 65535 throws instead of wrapping round.
    /// </summary>
    public ushort Add(SLVObjectType type, object? record) =>
        record == null ? (ushort)0 : checked((ushort)m_records.Add(type, record));

    public SLV_HEAD ToScript(StageHeader header, SLV_OBJECT[] root) => new()
    {
        is_settings = header.IsSettings,
        no_add_enemy = header.HasNoExtraEnemies,
        repeat_time = (ushort)header.RepeatFrames,
        map = header.Map,
        root = root,
        enemy = m_records.All<SLV_ENEMY>(SLVObjectType.kEnemy),
        bgm = m_records.All<SLV_BGM>(SLVObjectType.kBgm),
        wait = m_records.All<SLV_WAIT>(SLVObjectType.kWait),
        notify = m_records.All<SLV_NOTIFY>(SLVObjectType.kNotify),
        layer = m_records.All<SLV_LAYER>(SLVObjectType.kLayer),
        light = m_records.All<SLV_LIGHT>(SLVObjectType.kLight),
        camera = m_records.All<SLV_CAMERA>(SLVObjectType.kCamera),
    };
}
