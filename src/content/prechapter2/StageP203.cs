/*
 * Lays out the last stage of the second pre-chapter, from bar 1 to bar 34, around three visits of
 * kD00 cruisers over a mapped square. Arrive prepares the light for the first two visits, and
 * Necklace builds rings of satellites out of single enemies. Both set or use the place in the
 * score, and waves without a Bar of their own depend on it. DarkSquare holds until bar 20, when
 * LitSquare fades in.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>A gunship stands over the square with its necklace of satellites. Each of its fans is wider: step out early.</summary>
internal static class StageP203
{
    [LevelScript(PreChapter2Levels.kFolder + "stageP203_1")]
    public static void Play(StageScore stage)
    {
        stage.Map(StageP203Ground.kName);
        PreChapter2Moods.DarkSquare.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("the watch: two that walk with their fans")
            .Mirror(side => side.One(kScout, x: 70f, y: 90f));
        Necklace(stage.Bar(2, beat: 3f), "satellites alone: cut the ring open", x: 100f, y: 120f);
        Necklace(stage.Bar(4), "another ring, and somebody who holds it", x: 220f, y: 140f);
        // Has no Bar, so it shares bar 4 with the ring, and the sentry comes one beat into it.
        stage.Wave("he aims")
            .One(kSentry, x: 90f, y: 80f, after: 1f)
            .From(ApDifficulty.kNormal, more => more.One(kScout, x: 260f, y: 70f, after: 3f));
        // One row crosses the whole width, from the middle of one outer map column to that of the
        // other, one tank a beat.
        stage.Bar(7).Wave("tanks around the square")
            .Row(GmEnemyType.kGE01, from: (32f, -40f), to: (288f, -40f), count: By(3, 3, 4, 5, 6), everyBeats: 1f)
            .Mirror(side => side.Stream(kDiver, x: 90f, count: By(4, 5, 6, 8, 10), everyBeats: 0.5f));

        // DarkSquare is already in place, so here it is the accent that announces the cruiser. The
        // score is left at bar 10 for the wave below.
        Arrive(stage, PreChapter2Moods.DarkSquare, bar: 10);
        stage.Wave("the first cruiser: three fans, each wider than the last")
            .One(GmEnemyType.kD00, x: 160f, y: -90f)
            .One(kSentry, x: 160f, y: 170f) // catches the first shots, so that the fans are seen
            .From(ApDifficulty.kHard, more => more.Mirror(side => side.One(kSentry, x: 50f, y: 60f, after: 4f)));
        stage.Bar(14).Wave("the tanks wake up")
            .Mirror(side => side
                .Stream(GmEnemyType.kGE01, x: 32f, count: By(1, 1, 2, 3, 4), everyBeats: 2f)
                .One(kScout, x: 70f, y: 100f, after: 1f));
        Necklace(stage.Bar(16), "it has left a ring behind", x: 160f, y: 130f);
        // The bearer comes here on every difficulty, before the harder second half.
        stage.Bar(18).Wave("jewels that fell off: breathe")
            .Pictures(SkyPictures.Jewel)
            .Bearer(GmEnemyType.kA04, x: 160f);
        stage.Bar(19, beat: 3f).Wave("two who look for them")
            .Mirror(side => side.One(kScout, x: 70f, y: 80f));

        // The new light fades in during bar 20, and the score then stands at bar 21 for both the
        // camera and the cruisers.
        Arrive(stage, PreChapter2Moods.LitSquare, bar: 21);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 84f, 4f), lookAt: new Point3f(0f, 0f, 30f),
            over: (ushort)(2f * StageScore.kBar));
        // The second cruiser starts 70 higher and four beats later; both together keep its fans
        // apart from those of the first.
        stage.Wave("two cruisers at different heights: the far one's fans arrive later")
            .One(GmEnemyType.kD00, x: 90f, y: -30f)
            .One(GmEnemyType.kD00, x: 230f, y: -100f, after: 4f)
            .Mirror(side => side.Stream(GmEnemyType.kGE01, x: 32f, count: By(1, 2, 2, 3, 4), everyBeats: 2f, after: 3f));
        stage.Bar(26).Wave("tanks and divers hold the way out")
            .Mirror(side => side
                .One(GmEnemyType.kGE01, x: 96f)
                .Stream(kDiver, x: 50f, count: By(5, 6, 7, 9, 11), everyBeats: 0.5f));
        PreChapter2Moods.LitSquare.Accent(stage.Bar(28));
        // The red ones come four beats after the cruiser, one on each side of it.
        stage.Wave("their sister, with a red one on each side: end them, and all shots are yours")
            .One(GmEnemyType.kD00, x: 160f, y: -60f)
            .Mirror(side => side.One(kRedOne, x: 50f, after: 4f));
        // Allows six bars, the longest wait in this pre-chapter, before the stage goes on with
        // whoever is left.
        stage.Bar(33).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(34).End();
    }

    /// <summary>The lines of the square light up under who comes.</summary>
    private static void Arrive(StageScore stage, StageLook look, int bar)
    {
        // Takes the number of the bar and not a placed score, because it needs the bar before as
        // well: for bar 21 the fade fills bar 20. The accent must come second, as it leaves the
        // score where the caller goes on.
        look.Write(stage.Bar(bar - 1), over: StageScore.kBar);
        look.Accent(stage.Bar(bar));
    }

    /// <summary>
    /// Makes a ring of separate satellites that share one centre and differ only in start time and
    /// angle, so each can be shot out of it alone.
    /// </summary>
    private static void Necklace(StageScore stage, string idea, float x, float y)
    {
        const float radius = 60f;
        // More beads on the same radius leave narrower gaps: 8 start 45 degrees apart, 12 only 30.
        int beads = By(8, 8, 10, 12, 14);
        EnemyWave ring = stage.Wave(idea);
        // With 8 beads, bead 3 comes at beat 0.75 with 135 degrees, and the last at beat 1.75 with
        // 315. The result of One is dropped, so the loop relies on One adding to the ring itself.
        // The float 360f comes first, which keeps the division from being cut to whole numbers.
        for (int i = 0; i < beads; i++)
            ring.One(GmEnemyType.kA09, x, y, after: 0.25f * i, A09.Orbit(radius, degrees: 360f * i / beads));
    }
}
