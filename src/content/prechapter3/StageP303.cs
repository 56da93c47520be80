/*
 * Scores the third stage around big wheels that start far above the field, with small waves from
 * Sparks in between. Play puts Glass over the look of the shared settings scripts and then goes
 * through the bars in order. Mirror turns the stage to WheelLight and leaves the score at bar 20,
 * where the next wave starts. On easier difficulties the second wheel of a pair comes later, and
 * the mills after the first stay away.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>A wheel of light drifts to the middle and turns: fly round with its spokes. Its end turns every shot into an item.</summary>
internal static class StageP303
{
    private const float kFarAbove = -85f; // a wheel turns well above the ship then

    [LevelScript(PreChapter3Levels.kFolder + "stageP303_1")]
    public static void Play(StageScore stage)
    {
        PreChapter3Moods.Glass.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("sparks of the wheel")
            .Mirror(side => side.One(kScout, x: 80f, y: 90f));
        stage.Bar(3).Wave("the wheel alone: go round with it")
            .One(kLightWheel, x: 60f, y: kFarAbove);
        Sparks(stage.Bar(6), "what it leaves behind", x: 220f);
        stage.Bar(8).Wave("it comes back from the other side, and two feathers point the way")
            .One(kLightWheel, x: 260f, y: kFarAbove)
            .Mirror(side => side.One(GmEnemyType.kE02, x: -150f, y: 20f, after: 4f));
        Sparks(stage.Bar(11), "sparks around the hub", x: 100f);
        stage.Bar(13).Wave("the slow mill behind it: five arms that wind")
            .One(kMill, x: 160f, y: -90f)
            .Mirror(side => side.Stream(kDiver, x: 50f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f, after: 4f));
        stage.Bar(18).Wave("small wheels that harm nobody: breathe, and take a bomb along")
            .Pictures(SkyPictures.Wheel, turn: 60f)
            .Bearer(GmEnemyType.kA04, x: 160f)
            .One(kScout, x: 230f, y: 90f, after: 4f);

        // This is the method below, not the Mirror of a wave.
        Mirror(stage);
        stage.Wave("two wheels at different depths: the gap runs from one to the other")
            .One(kLightWheel, x: 40f, y: -80f)
            .One(kLightWheel, x: 280f, y: -150f, after: By(8f, 8f, 4f, 4f, 4f));
        Sparks(stage.Bar(24), "sparks over their mirror images", x: 160f);
        // Mirrored alone puts both feathers on the right, at beats 4 and 8. Below kNormal the mill
        // is left out and only they come.
        stage.Bar(26).Wave("feathers from the right; the mill may turn among them")
            .From(ApDifficulty.kNormal, more => more.One(kMill, x: 90f, y: -70f))
            .Mirrored(side => side.One(GmEnemyType.kE02, x: -150f, y: 0f, after: 4f).One(GmEnemyType.kE02, x: -150f, y: 60f, after: 8f));
        stage.Bar(28, beat: 3f).Wave("the last sparks before the wheels")
            .Mirror(side => side.One(kScout, x: 80f, y: 90f));
        PreChapter3Moods.WheelLight.Accent(stage.Bar(30));
        // The wheels stand evenly about 160, at 30 and 290, yet can't share one Mirror, because
        // the right one has a delay of its own: 8 beats, then 2, then none on the two hardest.
        stage.Wave("all wheels at once: end one, and every shot is yours")
            .One(kLightWheel, x: 30f, y: kFarAbove)
            .One(kLightWheel, x: 290f, y: kFarAbove, after: By(8f, 8f, 2f, 0f, 0f))
            .From(ApDifficulty.kNormal, more => more.One(kMill, x: 160f, y: -130f, after: 4f));
        stage.Bar(35).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(36).End();
    }

    /// <summary>
    /// One sentry at x, and a stream on each side: a count of 5 brings ten.
    /// </summary>
    private static void Sparks(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(kSentry, x, y: 90f)
        .Mirror(side => side.Stream(GmEnemyType.kA05, x: 50f, count: By(2, 2, 3, 4, 5), everyBeats: 1f));

    /// <summary>The floor clears, and the light of the wheels lies on it.</summary>
    private static void Mirror(StageScore stage)
    {
        // The look changes during bar 19, then the accent and the camera's two bars of movement
        // start together at bar 20.
        PreChapter3Moods.WheelLight.Write(stage.Bar(19), over: StageScore.kBar);
        PreChapter3Moods.WheelLight.Accent(stage.Bar(20));
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 90f, 8f), lookAt: new Point3f(0f, 0f, 28f),
            over: (ushort)(2f * StageScore.kBar));
    }
}
