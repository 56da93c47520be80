/*
 * Writes how the chapter's ten stages start: camera, light, scroll, music and the player's entry.
 * TrueChapter2Levels.kStages fixes the order: a stage's own script ending in _0 if it has one,
 * then the shared color script where it is listed, then the start script, and only after these the
 * waves. Districts with a light of their own go through Begin and are listed without the color
 * script.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the stages of the second true chapter begin: over a town without shade.</summary>
internal static class TrueChapter2Settings
{
    private const string kMusic = "TRUE_02";

    [LevelScript(TrueChapter2Levels.kFolder + "_stageT201_210_settings_color")]
    public static void Color(StageScore stage) => Light(stage, TrueChapter2Moods.Noon);

    /// <summary>
    /// The one opening step that all ten stages list, so what is put here reaches the whole
    /// chapter.
    /// </summary>
    [LevelScript(TrueChapter2Levels.kFolder + "_stageT201_210_settings00")]
    public static void Start(StageScore stage) => stage.Settings().Music(kMusic).PlayerIn();

    // What is special to a district. The light of the fifth and the tenth is the town's own.

    [LevelScript(TrueChapter2Levels.kFolder + "stageT201_0")]
    public static void Sluice(StageScore stage) =>
        Begin(stage, TrueChapter2Moods.Sluice, eye: new Point3f(0f, 66f, -18f), lookAt: new Point3f(0f, 0f, 20f));

    /// <summary>From inside, up to its lintel.</summary>
    [LevelScript(TrueChapter2Levels.kFolder + "stageT205_0")]
    public static void Gate(StageScore stage) => See(stage, eye: new Point3f(0f, 54f, -34f), lookAt: new Point3f(0f, 4f, 34f));

    [LevelScript(TrueChapter2Levels.kFolder + "stageT206_0")]
    public static void Wells(StageScore stage) =>
        Begin(stage, TrueChapter2Moods.Square, eye: new Point3f(0f, 78f, 20f), lookAt: new Point3f(0f, 0f, 40f));

    [LevelScript(TrueChapter2Levels.kFolder + "stageT207_0")]
    public static void Roofs(StageScore stage) =>
        Begin(stage, TrueChapter2Moods.Roofs, eye: new Point3f(12f, 52f, -32f), lookAt: new Point3f(0f, 0f, 32f));

    [LevelScript(TrueChapter2Levels.kFolder + "stageT208_0")]
    public static void Shade(StageScore stage) =>
        Begin(stage, TrueChapter2Moods.Shade, eye: new Point3f(0f, 60f, -30f), lookAt: new Point3f(0f, 0f, 30f));

    [LevelScript(TrueChapter2Levels.kFolder + "stageT209_0")]
    public static void Foundry(StageScore stage) =>
        Begin(stage, TrueChapter2Moods.Slag, eye: new Point3f(-6f, 72f, -16f), lookAt: new Point3f(1f, 0f, 26f));

    /// <summary>
    /// Sets the camera alone: the color script comes next in kStages and brings Noon, the shadow
    /// and the scroll speed.
    /// </summary>
    [LevelScript(TrueChapter2Levels.kFolder + "stageT210_0")]
    public static void OverTheRoofs(StageScore stage) => See(stage, eye: new Point3f(0f, 60f, -28f), lookAt: new Point3f(0f, 0f, 30f));

    /// <summary>
    /// A stage that calls this must not list the color script as well, since that runs Light again
    /// and would write Noon over the look given here.
    /// </summary>
    private static void Begin(StageScore stage, StageLook look, Point3f eye, Point3f lookAt)
    {
        See(stage, eye, lookAt);
        Light(stage, look);
    }

    /// <summary>
    /// Shadow and scroll speed travel with the light, so a script that only calls See sets neither.
    /// </summary>
    private static void Light(StageScore stage, StageLook look)
    {
        stage.Settings().Shadow(true).ScrollSpeed(2f);
        look.Write(stage);
    }

    private static void See(StageScore stage, Point3f eye, Point3f lookAt) =>
        stage.Settings().Camera(GmStage3dDrawType.kCubeArt, eye, lookAt);
}
