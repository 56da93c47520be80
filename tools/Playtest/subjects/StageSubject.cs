using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>One stage, with what the command line chooses.</summary>
public class StageSubject(ApStage stage, PlaytestOptions options) : PlaySubject(options.RecordFile)
{
    private bool? m_isNobodysShip;
    private bool m_hasArrived = options.FromBar == null;

    public override bool IsReady => base.IsReady && (m_hasArrived || End != null);

    /// <summary>To the bar from which it is to be played.</summary>
    public override bool IsHurrying => base.IsReady && !m_hasArrived;

    /// <summary>
    /// A ship that nobody flies, then or when it was recorded, would only die. Stages are there to be lost; who watches a boss
    /// or a kind of enemy asks for this.
    /// </summary>
    protected bool IsNobodysShip => m_isNobodysShip ??=
        options.ReplayFile == null ? options.Input == PlaytestInput.kNobody : !ReplaySubject.IsSteered();

    public override void Watch()
    {
        base.Watch();
        if (m_hasArrived || !base.IsReady) return;
        m_hasArrived = options.FromBar!.Value.IsReached(StagePlace.Now);
        GmWorld.Instance.Player.IsInvincible = !m_hasArrived;
    }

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
