using Quorvane.Menu;
using Quorvane.Ui;

namespace Quorvane.App;

// The replay that is recorded or played, and the files of the replay folder.
public partial class ApMain
{
    private const string kReplayFolder = "Replay";
    private const string kReplayExtension = ".rpl";
    private const string kLatestReplay = "latest";
    private const string kNamelessReplay = "imported";
    private const int kReplayNameMax = 64;

    private readonly StgReplay m_replay = new();
    private string m_replayFileName = "";

    private bool IsReplayPlaying => m_replay.Mode == StgReplayMode.kPlaying;

    /// <summary>The name without folder and extension; empty when no replay was chosen.</summary>
    public string GetReplayPlayingFileName() => m_replayFileName;

    public void SetReplayPlayingFileName(string name)
    {
        m_replayFileName = name;
        m_replay.Reset();
    }

    /// <summary>Loads the chosen replay once. False when it is missing or not one that this game can play.</summary>
    public bool LoadReplayPlayingFile()
    {
        if (IsReplayPlaying) return true;
        if (m_replayFileName.Length == 0) return false;
        byte[]? data = VclFile.ReadFile(GetReplayPath(m_replayFileName));
        return data != null && m_replay.Load(data);
    }

    public void ResetReplay()
    {
        m_replay.Reset();
        ReplayMode = StgReplayMode.kNone;
    }

    /// <summary>Keeps the last challenge's replay under a name of its own, before the next one takes its place.</summary>
    public bool SaveReplay() => MnCommon.CopyRPL(
        GetReplayPath(kLatestReplay), GetReplayPath($"{DateTime.Now:yyyyMMdd_HHmmss}"), out _, 0);

    /// <summary>
    /// Keeps a replay that came from outside. Neither its bytes nor its name are trusted: it must pass every check, and
    /// lands in the replay folder under a name that stands for nothing else. Main thread.
    /// </summary>
    public bool ImportReplay(byte[]? data, string fileName)
    {
        string saved = "";
        bool isSaved = data != null && new StgReplay().Load(data)
            && MnCommon.SaveRPL(data, GetReplayPath(CleanReplayName(fileName)), out saved, 0);
        string key = isSaved ? "Replay_ImportDone" : "Replay_ImportError";
        SysUISystemAlert.ShowAlert(
            CmnLocalization.GetStringMenu(key + "Title"),
            CmnLocalization.GetStringMenu(key + "Text").Replace("{0}", Path.GetFileNameWithoutExtension(saved)));
        return isSaved;
    }

    private static string CleanReplayName(string fileName)
    {
        // Both separators count, because the name can come from another system.
        string bare = Path.GetFileNameWithoutExtension(fileName[(fileName.LastIndexOfAny(['/', '\\']) + 1)..]);
        string clean = string.Concat(bare.Where(c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-' or ' ')).Trim();
        if (clean.Length > kReplayNameMax) clean = clean[..kReplayNameMax].Trim();
        bool isFree = clean.Length > 0 && !clean.Equals(kLatestReplay, StringComparison.OrdinalIgnoreCase);
        return isFree ? clean : kNamelessReplay;
    }

    private static string GetReplayPath(string name) =>
        Path.Combine(VclFile.GetDocumentPath(), kReplayFolder, name + kReplayExtension);
}
