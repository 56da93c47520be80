using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The sphere over the stairs goes out, and what was inside comes for the ship. Nobody else fights here.</summary>
internal static class Stage510
{
    [LevelScript(Chapter5Levels.kFolder + "stage510_1")]
    public static void Begin(StageScore stage)
    {
        Arrive(stage, StageLooks.Chapters[4]);
        stage.Bar(2).Wave("the last lights of the evening: gather them, while the sphere goes out")
            .Mirror(static side => side.Garland(x: 70f, count: 24));
        GoDark(stage, bar: 3);
        stage.WaitUntilClear();
    }

    /// <summary>The sphere hangs over the rings of the stair, and the last music begins.</summary>
    public static void Arrive(StageScore stage, StageLook look)
    {
        stage.Demo(GmDemoEventType.kStage510Begin).Shadow(true).ScrollSpeed(1.5f);
        (look with { Kinds = GmStageDrawTypeFlag.kCube3D }).Write(stage);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 95f, -10f), lookAt: new Point3f(0f, 0f, 33f)); // as the rings are seen
        stage.Music("BOSS_05").PlayerIn();
        stage.Bar(1, beat: 3f).Banner();
    }

    /// <summary>Two bars until it is dark and nothing has a shadow any more.</summary>
    public static void GoDark(StageScore stage, int bar)
    {
        stage.Bar(bar).Wave("the last one").One(GmEnemyType.kBoss05ReCore, x: 160f, y: 0f);
        stage.Bar(bar + 2).Shadow(false);
    }
}
