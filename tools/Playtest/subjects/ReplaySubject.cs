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

    /// <summary>Whether anybody flew the ship that the running playback shows.</summary>
    internal static bool IsSteered()
    {
        StgReplay replay = GmMain.Instance.GetSpec().m_replay!;
        int index = -1;
        for (int frame = 0; frame <= replay.PlayingStage.m_total_frame; frame++)
        {
            replay.GetFrame(frame, ref index, out RPL_FRAME input);
            if (input.move_x != 0 || input.move_y != 0) return true;
        }
        return false;
    }

    internal static void Choose(ApMain app, string file)
    {
        string name = Path.GetFileNameWithoutExtension(file);
        string folder = Path.Combine(VclFile.GetDocumentPath(), "Replay"); // importing it would show a message over the play
        Directory.CreateDirectory(folder);
        File.Copy(file, Path.Combine(folder, name + ".rpl"), overwrite: true);
        app.SetReplayPlayingFileName(name);
        if (!app.LoadReplayPlayingFile()) throw new InvalidDataException($"{file} is no replay of this version.");
        app.ReplayMode = StgReplayMode.kPlaying;
    }
}
