using Quorvane.App;

namespace Quorvane.Playtest;

/// <summary>One stage, with what the command line chooses.</summary>
public class StageSubject(ApStage stage, PlaytestOptions options) : PlaySubject(options.RecordFile)
{
    protected override void Prepare(ApMain app)
    {
        app.StartStage = stage;
        app.GameMode = ApDefinition.GetGameModeFromStage(stage);
        if (options.Difficulty is { } difficulty) app.Difficulty = (ApDifficulty)difficulty;
        if (options.Ships.Length > 0) app.SetPlayerType(GetShip(0), GetShip(1));
        if (BotSkill.Find(options.Input) != null) app.IsMoveFilter = false; // the ship follows its finger at once
        app.ReplayMode = StgReplayMode.kRecording; // also fixes the chances
        if (options.ReplayFile is { } file) ReplaySubject.Choose(app, file);
    }

    private ApPlayerType GetShip(int slot) =>
        slot < options.Ships.Length ? (ApPlayerType)options.Ships[slot] : ApPlayerType.kNone;
}
