using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>The sphere over the stairs goes out, and what was inside comes for the ship. Nobody else is here.</summary>
internal static class Stage510
{
    [LevelScript(Chapter5Levels.kFolder + "stage510_1")]
    public static void Begin(StageScore stage) => Fight(stage, StageLooks.Chapters[4]);

    /// <summary>
    /// Two bars to look at the sphere, and two until it is dark and nothing has a shadow any more. Help comes in between.
    /// </summary>
    /// <param name="lastHelp">The bar by which all help is there: it must not come when all is over.</param>
    public static void Fight(StageScore stage, StageLook look, Action<EnemyWave>? help = null, int lastHelp = 5)
    {
        stage.Demo(GmDemoEventType.kStage510Begin).Shadow(true).ScrollSpeed(1.5f);
        (look with { Kinds = GmStageDrawTypeFlag.kCube3D }).Write(stage);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 95f, -10f), lookAt: new Point3f(0f, 0f, 33f)); // as the rings are seen
        stage.Music("BOSS_05").PlayerIn();
        stage.Bar(1, beat: 3f).Banner();
        stage.Bar(3).Wave("the last one").One(GmEnemyType.kBoss05ReCore, x: 160f, y: 0f);
        help?.Invoke(stage.Bar(4).Wave("not quite alone"));
        stage.Bar(5).Shadow(false);
        stage.Bar(lastHelp).WaitUntilClear();
    }
}
