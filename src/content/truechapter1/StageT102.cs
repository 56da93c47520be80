/*
 * Lays out one stage on a StageScore, from opening mood to end. Play goes through the bars in
 * rising order: Bar picks a place in the score, Wave opens a group there, and the chained calls
 * add enemies to it. Four beats make a bar, and an enemy's after counts in beats from the start of
 * its wave, not from the enemy before it. Street is the local helper that puts a row of buds into
 * such a wave.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Buds fill the sky with shots that wait for their death. Each one that breaks sets some free, so the order matters;
/// the red one, which takes all shots along, comes last.
/// </summary>
internal static class StageT102
{
    [LevelScript(TrueChapter1Levels.kFolder + "stageT102_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter1Moods.Smoke.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("one bud: stand aside, then break it")
            .Bud(x: 160f, y: 130f, after: 1f);
        stage.Bar(2, beat: 3f).Wave("two of them, one behind the other: the near one first")
            .Bud(x: 90f, y: 170f)
            .Bud(x: 130f, y: 80f, after: 2f)
            .One(GmEnemyType.kA24, x: 250f, after: 3f);
        stage.Bar(4, beat: 3f).Wave("a mine layer dives: lead its trail to a wall")
            .One(GmEnemyType.kA15, x: 230f)
            .One(GmEnemyType.kA15, x: 180f, after: 3f)
            .Bud(x: 60f, y: 110f, after: 2f)
            .One(kScout, x: 250f, y: 90f, after: 4f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kGunship, x: 130f, after: 6f));
        // Street sends its buds at beats 0, 1 and 2 of this wave; the mirrored pair, at x 100 and
        // 220, comes at beat 5, when the whole row is out.
        stage.Bar(6, beat: 3f).Wave("a street of buds: open it from one end")
            .Street(from: (50f, 130f), to: (270f, 210f))
            .Mirror(static side => side.One(GmEnemyType.kA24, x: 100f, after: 5f));
        stage.Bar(9).Wave("garlands in the smoke: breathe")
            .Garland(x: 160f, count: 12, width: 90f);

        // The new mood starts a bar early and takes one bar, so it is complete when the accent
        // falls on bar 11. The scroll speed and the wave below name no bar and start from that
        // same place.
        TrueChapter1Moods.Clear.Write(stage.Bar(10), over: StageScore.kBar);
        TrueChapter1Moods.Clear.Accent(stage.Bar(11));
        stage.ScrollSpeed(3.5f, over: StageScore.kBar);
        stage.Wave("the gardener: his rings come to rest, and buds hang between them")
            .One(kWeaver, x: 160f)
            .Mirror(static side => side.Bud(x: 60f, y: 90f, after: 3f));
        stage.Bar(13, beat: 3f).Wave("mines below a street: the street first")
            .Street(from: (270f, 150f), to: (90f, 230f))
            .One(GmEnemyType.kA15, x: 50f, after: 3f)
            .One(GmEnemyType.kA15, x: 110f, after: 5f)
            .One(kScout, x: 270f, y: 110f, after: 2f);
        stage.Bar(16).Wave("somebody walks between the buds: what hangs there is your wall, and his")
            .Street(from: (40f, 220f), to: (280f, 220f))
            .Mirror(static side => side.One(kScout, x: 90f, y: 70f, after: 1f))
            .Mirror(static side => side.One(GmEnemyType.kA24, x: 40f, after: 5f))
            .From(ApDifficulty.kVeryHard, static more => more.One(kGunship, x: 160f, after: 3f));
        TrueChapter1Moods.PassBeforeSun(stage, 19, TrueChapter1Moods.Clear);
        stage.Wave("the keeper stands over all that still hangs")
            .One(GmEnemyType.kB07, x: 160f, orders: B07.Post(160f, 90f))
            .Mirror(static side => side.Bud(x: 60f, y: 190f, after: 3f));
        stage.Bar(21, beat: 3f).Wave("and his sons at the sides")
            .Mirror(static side => side.One(GmEnemyType.kA19, x: 70f))
            .Street(from: (60f, 180f), to: (260f, 180f), after: 2f)
            .Mirror(static side => side.One(GmEnemyType.kA24, x: 110f, after: 6f));
        stage.Bar(24).Wave("and the only red one: it takes every shot along")
            .One(kRedOne, x: 230f)
            .Street(from: (40f, 160f), to: (200f, 230f), after: 1f);
        // The wait may take up to four bars, yet the next number is 28: past this point bar
        // numbers give the order and not the time gone by.
        stage.Bar(27).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(28).End();
    }

    /// <summary>
    /// Three buds come a beat apart, so with after at 1 they are sent at beats 1, 2 and 3. The from
    /// end comes first; swapping from and to turns the order round.
    /// </summary>
    private static EnemyWave Street(
        this EnemyWave wave, (float X, float Y) from, (float X, float Y) to, float after = 0f) =>
        wave.Row(kBud, from, to, count: 3, everyBeats: 1f, after, A14.Hover());
}
