using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The same with the sun of all true chapters.</summary>
internal static class StageT510
{
    private static readonly StageLook s_sunlit = StageLooks.TrueChapters[4] with { Kinds = GmStageDrawTypeFlag.kHexRing3D };

    [LevelScript(TrueChapter5Levels.kFolder + "stageT510_1")]
    public static void Begin(StageScore stage)
    {
        stage.Demo(GmDemoEventType.kStage510Begin).Shadow(true).ScrollSpeed(1.5f);
        s_sunlit.Write(stage);
        stage.Music("BOSS_05").PlayerIn();
        Stage510.Meet(stage);
    }
}
