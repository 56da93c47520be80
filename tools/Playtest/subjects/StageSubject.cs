using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Stg;

namespace Quorvane.Playtest;

/// <summary>One stage from its start to its end.</summary>
public class StageSubject(ApStage stage, PlaytestOptions options) : PlaytestSubject
{
    private const int kLongestMinutes = 10;

    private readonly StageScene m_scene = new();

    public override int DefaultFrames => kLongestMinutes * 60 * 60;

    public override string? End => m_scene.Result == null ? null : m_scene.EndType.ToString();

    public override long Score => (long)(GmStats.Instance?.GetScore() ?? 0);

    public override int Enemies => StgKit.IsAvailable ? StgKit.GetEnemyNum() : 0;

    public override int Shots => StgKit.IsAvailable ? StgKit.GetEnemyBulletTotalNum() : 0;

    public override void Start()
    {
        ApMain app = ApMain.Instance;
        app.StartStage = stage;
        app.GameMode = ApDefinition.GetGameModeFromStage(stage);
        if (options.Difficulty is { } difficulty) app.Difficulty = (ApDifficulty)difficulty;
        if (options.Ships.Length > 0) app.SetPlayerType(GetShip(0), GetShip(1));
        VcgSceneMng.SetupSystem([new VcgSceneInfo("stage", () => m_scene, [0])], 0);
    }

    private ApPlayerType GetShip(int slot) =>
        slot < options.Ships.Length ? (ApPlayerType)options.Ships[slot] : ApPlayerType.kNone;
}
