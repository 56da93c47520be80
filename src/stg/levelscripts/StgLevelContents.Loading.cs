namespace Quorvane.Stg;

public sealed partial class StgLevelContents
{
    /// <summary>Where the names of level lists begin.</summary>
    public static string RootDir { get; set; } = "";

    /// <summary>Finds a script by its whole name. The game installs it.</summary>
    public static Func<string, SLV_HEAD?> LoadScript { get; set; } = static _ => null;

    /// <summary>False when there is no such script; then there is nothing to play.</summary>
    public bool CreateLevelByAsset(string fname)
    {
        SLV_HEAD? script = LoadScript(RootDir + fname);
        if (script == null)
        {
            LevelDelegate.SetMapFile(null);
            return false;
        }
        m_slv = script with { bgm = Array.ConvertAll(script.bgm, Resolve) };
        IsSettings = script.is_settings;
        if (IsSettings) return true;

        m_repeat_time = m_repeat_remaining = script.repeat_time;
        IsNoAdditionalEnemy = script.no_add_enemy;
        LevelDelegate.SetMapFile(FindMapFile(fname, script.map));
        return true;
    }

    public void CreateLevelByProgram(StgLevelContentsProgram program) => m_program = program;

    /// <summary>Plays a settings script first.</summary>
    public void MergeTop(StgLevelContents contents) => m_slv = SLV_HEAD.Combine(contents.m_slv, m_slv);

    private static string? FindMapFile(string fname, string? map)
    {
        if (string.IsNullOrEmpty(map)) return map;
        int folderLength = fname.LastIndexOf('/') + 1;
        return RootDir + fname[..folderLength] + map;
    }

    /// <summary>The music's own values in place of its key.</summary>
    private SLV_BGM Resolve(SLV_BGM bgm)
    {
        if (string.IsNullOrEmpty(bgm.fname) || bgm.fname == SLV_BGM.kAll) return bgm;
        string key = bgm.fname;
        if (bgm.vol == SLV_BGM.kDefaultVol) bgm.vol = (byte)LevelDelegate.GetBgmDefaultVol(key);
        bgm.fname = LevelDelegate.GetBgmFileName(key);
        bgm.start_sec = LevelDelegate.GetBgmStartSec(key);
        return bgm;
    }
}
