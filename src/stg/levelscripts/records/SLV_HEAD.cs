namespace Quorvane.Stg;

/// <summary>A level script: a timeline of entries, each pointing at one of the script's records.</summary>
public sealed record SLV_HEAD
{
    /// <summary>Only prepares the stage: it plays joined to the script that follows it.</summary>
    public bool is_settings;
    public bool no_add_enemy;

    /// <summary>Above 0 the timeline repeats until so many frames have passed.</summary>
    public ushort repeat_time;

    /// <summary>Name of a map grid in the script's own folder.</summary>
    public string? map;
    public SLV_OBJECT[] root = [];
    public SLV_ENEMY[] enemy = [];
    public SLV_BGM[] bgm = [];
    public SLV_WAIT[] wait = [];
    public SLV_NOTIFY[] notify = [];
    public SLV_LAYER[] layer = [];
    public SLV_LIGHT[] light = [];
    public SLV_CAMERA[] camera = [];

    /// <summary>Plays one script and then the other.</summary>
    public static SLV_HEAD Combine(SLV_HEAD a, SLV_HEAD b) => new()
    {
        is_settings = a.is_settings && b.is_settings,
        no_add_enemy = a.no_add_enemy && b.no_add_enemy,
        repeat_time = (ushort)(a.repeat_time + b.repeat_time),
        map = a.map ?? b.map,
        root = [.. a.root, .. b.root.Select(a.MoveBehindOwnRecords)],
        enemy = [.. a.enemy, .. b.enemy],
        bgm = [.. a.bgm, .. b.bgm],
        wait = [.. a.wait, .. b.wait],
        notify = [.. a.notify, .. b.notify],
        layer = [.. a.layer, .. b.layer],
        light = [.. a.light, .. b.light],
        camera = [.. a.camera, .. b.camera],
    };

    /// <summary>How many records of a type there are.</summary>
    public int GetRecordNum(SLVObjectType type) => type switch
    {
        SLVObjectType.kEnemy => enemy.Length,
        SLVObjectType.kBgm => bgm.Length,
        SLVObjectType.kWait => wait.Length,
        SLVObjectType.kNotify => notify.Length,
        SLVObjectType.kLayer => layer.Length,
        SLVObjectType.kLight => light.Length,
        SLVObjectType.kCamera => camera.Length,
        _ => 0,
    };

    private SLV_OBJECT MoveBehindOwnRecords(SLV_OBJECT entry) =>
        entry with { id = (ushort)(entry.id + GetRecordNum(entry.type)) };
}
