/*
 * Lays out the first stage as one score from bar 1 to bar 26. Bar moves the place in the score,
 * and a call without a Bar of its own stays at the last one. By picks a number by difficulty,
 * while From adds enemies only from a given difficulty up. No opening look is written here,
 * because the settings script has already set ClearNight; bars 17 and 18 turn to FirstLight and a
 * new camera for the second half.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Stand below them, and take one small step when they answer.</summary>
internal static class StageP101
{
    [LevelScript(PreChapter1Levels.kFolder + "stageP101_1")]
    public static void Play(StageScore stage)
    {
        // Shared by both rows of bar 2. In spite of its name it gives no shot at the lowest
        // difficulty and two at the highest.
        EnemyOrders once = A01.Shoot(times: By(0, 1, 1, 1, 2));
        stage.Bar(1).Banner();
        stage.Wave("the first thing that a newcomer sees: hearts, and they harm nobody")
            .Pictures(SkyPictures.Heart);
        stage.Bar(2).Wave("one side, then the other: fly below them, and see how they answer")
            .Row(kArcher, from: (40f, -40f), to: (100f, -40f), count: 3, everyBeats: 0.5f, orders: once)
            .Row(kArcher, from: (280f, -40f), to: (220f, -40f), count: 3, everyBeats: 0.5f, after: 4f, orders: once);
        // Only the first number differs from the orders in bar 2: it is 1 instead of 0, so the
        // lowest difficulty meets its first shots here.
        stage.Bar(4).Wave("a row: go along with it")
            .Row(
                kArcher, from: (40f, -40f), to: (280f, -40f), count: By(7, 7, 8, 10, 12), everyBeats: 0.5f,
                orders: A01.Shoot(times: By(1, 1, 1, 1, 2)))
            .Guests();
        stage.Bar(5, beat: 3f).Wave("and back, down a slope: these shoot once")
            .Row(
                kArcher, from: (280f, 20f), to: (40f, -40f), count: By(7, 7, 8, 10, 12), everyBeats: 0.5f,
                orders: A01.Shoot(times: By(1, 1, 1, 1, 2)));
        stage.Bar(7).Wave("garlands that harm nobody: let them come close")
            .Garland(x: 90f, count: 8)
            .Garland(x: 230f, count: 8, after: 4f)
            .Guests(after: 5f);

        stage.Bar(10).Wave("these answer: one step aside is enough")
            .One(kArcher, x: 160f)
            .Mirror(side => side.One(kArcher, x: 70f, after: 4f))
            .Guests();
        // With 3 in the first row its last archer comes at beat 1, before the second row starts at
        // beat 2; with 7 it comes at beat 3, so the rows overlap.
        stage.Bar(12).Wave("a row of answers: keep on stepping the same way")
            .Row(kArcher, from: (280f, -40f), to: (160f, -40f), count: By(3, 3, 4, 5, 7), everyBeats: 0.5f)
            .Row(kArcher, from: (130f, 20f), to: (40f, 20f), count: By(2, 3, 4, 5, 6), everyBeats: 0.5f, after: 2f);
        stage.Bar(13, beat: 3f).Wave("divers: out of their way, or shoot them first")
            .Stream(kDiver, x: 60f, count: By(4, 5, 7, 9, 11), everyBeats: 0.5f)
            .Stream(kDiver, x: 260f, count: By(4, 5, 7, 9, 11), everyBeats: 0.5f, after: 4f)
            .Guests();
        stage.Bar(16).Wave("suns in the sky: breathe, and gather")
            .Pictures(SkyPictures.Sun, turn: 40f);

        // The fade takes the whole of bar 17, in which no wave starts, and is done when the accent
        // falls on bar 18.
        PreChapter1Moods.FirstLight.Write(stage.Bar(17), over: StageScore.kBar);
        PreChapter1Moods.FirstLight.Accent(stage.Bar(18));
        // Starts at bar 18, where the accent left the score, and ends as the wave of bar 20
        // begins.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 46f, -42f), lookAt: new Point3f(0f, 2f, 38f),
            over: (ushort)(2f * StageScore.kBar));
        stage.Wave("rows from both ends, and divers between them")
            .Mirror(side => side.Row(
                kArcher, from: (30f, -40f), to: (130f, -40f), count: By(4, 4, 5, 6, 8), everyBeats: 1f))
            .Stream(kDiver, x: 160f, count: By(4, 6, 8, 10, 14), everyBeats: 0.5f, after: 4f)
            .Guests();
        stage.Bar(20).Wave("a large one: stay below it and step out of its fans")
            .One(kSentry, x: 160f, y: 100f)
            .Mirror(side => side.Stream(kDiver, x: 40f, count: By(2, 3, 5, 7, 9), everyBeats: 1f, after: 5f))
            .Guests(after: 4f);
        // Guests alone would begin at kEasy; inside this From nothing of it comes below kNormal.
        // With y at 130 the later guests stand at 150 and 110.
        stage.Bar(23).Wave("a flower: its petals bend, so wait for them and go between two")
            .One(kFlower, x: 160f)
            .From(ApDifficulty.kNormal, more => more.Guests(y: 130f));
        // The wait comes before the collecting, so that items from the last enemies are included.
        stage.Bar(25).WaitUntilClear();
        stage.CollectItems();
        stage.Bar(26).End();
    }
}
