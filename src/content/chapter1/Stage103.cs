/*
 * Sets down a whole level as a score: Play takes a StageScore and writes look, speed and waves in
 * the order in which they come. Bar moves the place in the score, and what follows without a Bar
 * of its own stays at that place, so the order of the calls counts. By picks one of five values by
 * difficulty, and From adds enemies from a given level on. The field is 320 wide: Mirror plays its
 * part on both sides and pairs x with 320 - x.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>A short, quick one: everything comes from the sides.</summary>
internal static class Stage103
{
    private const float kStormRoll = 12f; // degrees

    [LevelScript(Chapter1Levels.kFolder + "stage103_1")]
    public static void Play(StageScore stage)
    {
        Chapter1Moods.Dusk.Write(stage);
        stage.ScrollSpeed(4f);
        stage.Bar(1).Banner();
        stage.Bar(2).Wave("hooks from the left, high enough to see them turn")
            .Stream(GmEnemyType.kC02, x: -40f, y: 60f, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f)
            .From(ApDifficulty.kNormal, more => more.One(kScout, x: 230f, y: 90f));
        stage.Bar(3).Wave("from the right, over a mine")
            .One(GmEnemyType.kA15, x: 120f)
            .Stream(GmEnemyType.kC02, x: 360f, y: 90f, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f)
            .From(ApDifficulty.kNormal, more => more.One(kScout, x: 60f, y: 70f));
        // The stops make a stair: each glider comes a beat after the one before and goes 30
        // further in and 40 higher, from (50, 170) to (140, 50).
        stage.Bar(4).Wave("gliders slip in from both edges, fire and are gone")
            .Mirror(side => side
                .One(GmEnemyType.kA22, x: -30f, y: 60f, orders: A22.GlideTo(50f, 170f))
                .One(GmEnemyType.kA22, x: -30f, y: 60f, after: 1f, orders: A22.GlideTo(80f, 130f))
                .One(GmEnemyType.kA22, x: -30f, y: 60f, after: 2f, orders: A22.GlideTo(110f, 90f))
                .One(GmEnemyType.kA22, x: -30f, y: 60f, after: 3f, orders: A22.GlideTo(140f, 50f)));

        // The second flock is written out instead of mirrored, because it flies 60 lower and two
        // beats later. Only its start and heading are mirror images: 320 + 30 = 350 and 360 - 95 =
        // 265.
        stage.Bar(6).Wave("flocks cross the sky: breathe, or follow them")
            .Stream(GmEnemyType.kC03, x: -30f, y: 90f, count: 8, everyBeats: 0.5f, orders: Flock(95f))
            .Stream(GmEnemyType.kC03, x: 350f, y: 150f, count: 8, everyBeats: 0.5f, after: 2f, orders: Flock(265f));

        // The blend fills bar 7, so that the accent, the roll of the camera and the next hooks
        // meet on bar 8. Camera and Wave have no Bar of their own and rely on the accent's.
        Chapter1Moods.Storm.Write(stage.Bar(7), over: StageScore.kBar);
        Chapter1Moods.Storm.Accent(stage.Bar(8));
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: kStormRoll, over: (ushort)(2f * StageScore.kBar));
        stage.Wave("hooks from both sides at once: the middle is open")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 50f, count: By(6, 7, 9, 11, 14), everyBeats: 0.5f))
            .From(ApDifficulty.kNormal, more => more.One(kSentry, x: 160f, y: 100f, after: 2f))
            .Row(GmEnemyType.kA15, from: (120f, -40f), to: (200f, -40f), count: By(1, 1, 2, 2, 3), everyBeats: 2f, after: 1f);
        stage.Bar(9, beat: 3f).Wave("birds of prey close the middle")
            .Mirror(side => side
                .One(GmEnemyType.kB05, x: 70f, orders: B05.Dive(165f))
                .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kB05, x: 20f, after: 2f, orders: B05.Dive(150f))))
            .Stream(kDiver, x: 160f, count: By(4, 5, 7, 9, 12), everyBeats: 0.5f, after: 2f);
        stage.Bar(11, beat: 3f).Wave("a gunship slides in: go round it, not under it")
            .One(GmEnemyType.kB02, x: -240f, y: 120f)
            .From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(GmEnemyType.kA19, x: 90f, after: 3f)))
            .Stream(GmEnemyType.kC02, x: 360f, y: 110f, count: By(4, 5, 7, 9, 11), everyBeats: 0.5f, after: 2f);
        // The gunship at x 560 is the mirror image of the one at -240 in the wave before: 320 +
        // 240.
        stage.Bar(13, beat: 3f).Wave("the last ones come from everywhere: worth a bomb")
            .Mirror(side => side
                .Stream(GmEnemyType.kC02, x: -40f, y: 110f, count: By(5, 6, 8, 10, 12), everyBeats: 0.5f)
                .Stream(kDiver, x: 60f, count: By(4, 5, 7, 9, 10), everyBeats: 0.5f, after: 1f))
            .From(ApDifficulty.kNormal, more => more
                .One(kScout, x: 160f, y: 90f, after: 1f)
                .One(GmEnemyType.kB02, x: 560f, y: 30f));
        stage.Bar(16).WaitUntilClear();
        stage.End();
    }

    /// <summary>
    /// A heading of 90 points right and 180 straight down, so 95 and 265 both sink a little while
    /// they cross.
    /// </summary>
    private static EnemyOrders Flock(float heading) =>
        EnemyOrders.Weave(heading, speed: 4f, amplitude: 30f, rate: 1200f);
}
