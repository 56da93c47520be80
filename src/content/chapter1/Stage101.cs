/*
 * Play writes the stage onto a StageScore, bar by bar, and fights nothing itself. The settings
 * scripts named before it in Chapter1Levels.kStages have already set night, scroll speed and
 * music. Up to bar 9 it keeps that look; bars 10 and 11 change light, speed and camera, and larger
 * enemies follow.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>The first flight. Small ones come in streams: whoever moves along with them has them all.</summary>
internal static class Stage101
{
    /// <summary>
    /// The name must match kFolder plus the entry in kStages, or the stage's line points at
    /// nothing.
    /// </summary>
    [LevelScript(Chapter1Levels.kFolder + "stage101_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Bar(2).Wave("a stream, and one who walks with its fans: move sideways, not back")
            .Stream(kDiver, x: 90f, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f)
            .One(kScout, x: 220f, y: 80f);
        stage.Bar(3, beat: 3f).Wave("another one on the other side")
            .Stream(kDiver, x: 230f, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f)
            .One(kScout, x: 90f, y: 60f);
        stage.Bar(5).Wave("a row that fires once: pass between the shots")
            .Row(kArcher, from: (40f, -40f), to: (280f, -40f), count: By(5, 6, 9, 11, 14), everyBeats: 0.5f);
        stage.Bar(6, beat: 3f).Wave("fans that walk, one lower than the other, with streams at the walls")
            .One(kScout, x: 200f, y: 100f)
            .One(kScout, x: 110f, y: 150f, after: 2f)
            .Mirror(side => side.Stream(kDiver, x: 30f, count: By(3, 4, 6, 8, 10), everyBeats: 0.5f, after: 3f));
        stage.Bar(9).Wave("garlands that harm nobody: breathe, and gather")
            .Mirror(side => side.Garland(x: 100f, count: 8));

        // The light takes one bar to change, so it is complete when the accent falls on bar 11.
        Chapter1Moods.Roofs.Write(stage.Bar(10), over: StageScore.kBar);
        // Twice the 1.5 that the colour settings gave.
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        Chapter1Moods.Roofs.Accent(stage.Bar(11));
        // The view ends where Chapter1Settings.Streets begins, with the same eye and target. The
        // product is a float, hence the cast.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 52f, -34f), lookAt: new Point3f(0f, 0f, 34f),
            over: (ushort)(2f * StageScore.kBar));
        // Sentries add up by difficulty: one on novice and easy, two on normal, three from hard
        // on. The zeros in By belong to the two levels that From leaves out.
        stage.Wave("streams around a large one: out of its fans, and on")
            .One(kSentry, x: 160f, y: 110f)
            .From(ApDifficulty.kNormal, more => more.One(kSentry, x: 60f, y: 70f, after: 2f)
                .Row(GmEnemyType.kA05, from: (50f, 130f), to: (270f, 100f), count: By(0, 0, 4, 4, 5), everyBeats: 1f, after: 4f))
            .From(ApDifficulty.kHard, more => more.One(kSentry, x: 260f, y: 70f, after: 2f))
            .Mirror(side => side.Stream(kDiver, x: 40f, count: By(6, 8, 10, 12, 14), everyBeats: 0.5f, after: 2f));
        // Counts hold for one side, so the mirrored curtain has twice as many.
        stage.Bar(13, beat: 3f).Wave("a curtain closes from both ends, and fans come through it")
            .One(kScout, x: 160f, y: 110f)
            .From(ApDifficulty.kNormal, more => more.One(kScout, x: 80f, y: 140f, after: 2f))
            .Mirror(side => side.Row(
                kDiver, from: (20f, -40f), to: (140f, -40f), count: By(5, 6, 8, 10, 12), everyBeats: 0.5f));
        Chapter1Moods.Roofs.Accent(stage.Bar(15));
        stage.Wave("the first flower: its petals bend, so the way out bends too").One(kFlower, x: 160f)
            .From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(kScout, x: 60f, y: 120f, after: 2f)));
        stage.Bar(17).WaitUntilClear();
        stage.End();
    }
}
