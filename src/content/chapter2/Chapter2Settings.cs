/*
 * Prepares a stage before its waves: camera, shadow, speed, light, music and the player's entry.
 * The order comes from Chapter2Levels.kStages, where Start follows the script that sets the light.
 * Stages 206 to 209 go through Begin, which does the work of Color with a mood of their own, so
 * their lines leave Color out; Gate sets just the camera and needs Color after it.
 */
using Quorvane.Game;

namespace Quorvane.Content;

/// <summary>How the stages of the second chapter begin: over a dense town in green light.</summary>
internal static class Chapter2Settings
{
    private const string kMusic = "CHAPTER_02";

    [LevelScript(Chapter2Levels.kFolder + "_stage201_210_settings_color")]
    public static void Color(StageScore stage)
    {
        stage.Settings().Shadow(true).ScrollSpeed(2f);
        Chapter2Moods.Town.Write(stage);
    }

    [LevelScript(Chapter2Levels.kFolder + "_stage201_210_settings00")]
    public static void Start(StageScore stage) => stage.Settings().Music(kMusic).PlayerIn();

    // From the fifth stage on each district is seen in a way of its own.

    /// <summary>From before the gate.</summary>
    [LevelScript(Chapter2Levels.kFolder + "stage205_0")]
    public static void Gate(StageScore stage) => See(stage, eye: new Point3f(0f, 62f, -38f), lookAt: new Point3f(0f, 0f, 30f));

    /// <summary>
    /// The steepest of these views: 74 down over 24 forward, about 72 degrees.
    /// </summary>
    [LevelScript(Chapter2Levels.kFolder + "stage206_0")]
    public static void Square(StageScore stage) =>
        Begin(stage, Chapter2Moods.Square, eye: new Point3f(0f, 74f, -12f), lookAt: new Point3f(0f, 0f, 12f));

    /// <summary>
    /// The flattest, 46 down over 70 forward, about 33 degrees, so that one looks far into the fog.
    /// </summary>
    [LevelScript(Chapter2Levels.kFolder + "stage207_0")]
    public static void Fog(StageScore stage) =>
        Begin(stage, Chapter2Moods.Fog, eye: new Point3f(0f, 46f, -30f), lookAt: new Point3f(0f, 0f, 40f));

    [LevelScript(Chapter2Levels.kFolder + "stage208_0")]
    public static void Searchlights(StageScore stage) =>
        Begin(stage, Chapter2Moods.Searched, eye: new Point3f(0f, 64f, -30f), lookAt: new Point3f(0f, 0f, 26f));

    /// <summary>
    /// The eye stands 6 to one side and looks to -1, which turns the town a little askew.
    /// </summary>
    [LevelScript(Chapter2Levels.kFolder + "stage209_0")]
    public static void Foundry(StageScore stage) =>
        Begin(stage, Chapter2Moods.Foundry, eye: new Point3f(6f, 72f, -16f), lookAt: new Point3f(-1f, 0f, 26f));

    private static void Begin(StageScore stage, StageLook mood, Point3f eye, Point3f lookAt)
    {
        // Goes first because See makes the call to Settings(), which the next lines don't repeat.
        See(stage, eye, lookAt);
        stage.Shadow(true).ScrollSpeed(2f);
        mood.Write(stage);
    }

    private static void See(StageScore stage, Point3f eye, Point3f lookAt) =>
        stage.Settings().Camera(GmStage3dDrawType.kCubeArt, eye, lookAt);
}
