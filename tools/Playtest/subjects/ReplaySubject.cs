using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>A recorded stage; it reports the same score and state as when it was recorded.</summary>
public sealed class ReplaySubject(string file, ApReplaySpeed speed) : PlaySubject(recordFile: null)
{
    public override void Watch()
    {
        base.Watch();
        if (IsReady && End == null) GmMain.Instance.ReplaySpeed = speed;
    }

    protected override void Prepare(ApMain app) => Choose(app, file);

    internal static void Choose(ApMain app, string file)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        app.ImportReplay(File.ReadAllBytes(file), name);
        app.SetReplayPlayingFileName(name);
        if (!app.LoadReplayPlayingFile()) throw new InvalidDataException($"{file} is no replay of this version.");
        app.ReplayMode = StgReplayMode.kPlaying;
    }
}
