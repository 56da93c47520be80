/*
 * Holds the two scripts of one stage. Search goes from the banner to bar 16 and ends without
 * collecting items; Between counts its bars from the start again, shows no banner, fades to
 * another mood and closes with a wait, the collecting and the end. Both draw on Star, and Search
 * also on Orphans, which sets a ring of escorts about an empty point.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Escorts without a ship circle about an empty place; then two gunships face each other, and their rings mesh.</summary>
internal static class StageT105
{
    private const int kEscorts = 12;

    [LevelScript(TrueChapter1Levels.kFolder + "stageT105_1")]
    public static void Search(StageScore stage)
    {
        TrueChapter1Moods.Thunder.Write(stage);
        stage.ScrollSpeed(3f);
        stage.Bar(1).Banner();
        stage.Wave("a ring of escorts, and nobody in it: its middle is no shelter, so stay outside")
            .Orphans(x: 160f, y: 130f, after: 1f);
        stage.Bar(3).Wave("stars that circle, one high and one low")
            .Star(x: 80f, y: 80f)
            .Star(x: 230f, y: 140f, after: 2f)
            .Weaver(x: 160f, after: 3f);
        // With a radius of 56 the ring reaches from x 34 to 146, which leaves a way open between
        // it and the star at 230.
        stage.Bar(5).Wave("a ring, and a star on its other side: pass between them")
            .Orphans(x: 90f, y: 150f)
            .Star(x: 230f, y: 100f, after: 6f);
        stage.Bar(7, beat: 3f).Wave("weaving fans ask for their ship")
            .Mirror(static side => side.One(GmEnemyType.kA19, x: 80f))
            .Until(ApDifficulty.kNormal, static more => more.Weaver(x: 240f, after: 2f));

        TrueChapter1Moods.PassBeforeSun(stage, 10, TrueChapter1Moods.Thunder);
        // The ship takes the same point as the centre of the ring at bar 1, (160, 130); if one
        // moves, so must the other.
        stage.Wave("the ship that they looked for: its spiral fills the ring")
            .One(GmEnemyType.kA07, x: 160f, y: 130f)
            .Star(x: 50f, y: 70f, after: 4f);
        stage.Bar(12).Wave("and another ring that looks for its own")
            .Orphans(x: 220f, y: 160f)
            .Weaver(x: 80f, after: 2f);
        // The garlands below name no bar, so they follow this wait: they come when the field is
        // clear, or after two bars at the latest.
        stage.Bar(15).WaitUntilClear(atMost: 2f * StageScore.kBar);
        stage.Wave("garlands: breathe, for the roofs grow dark")
            .Mirror(static side => side.Garland(x: 110f, count: 8));
        stage.Bar(16, beat: 3f).End();
    }

    [LevelScript(TrueChapter1Levels.kFolder + "stageT105_2")]
    public static void Between(StageScore stage)
    {
        // No Bar call comes first, so speed and mood begin to change at the very start and take
        // one bar. The accent on bar 2 then falls on the finished mood.
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        TrueChapter1Moods.Gold.Write(stage, over: StageScore.kBar);
        TrueChapter1Moods.Gold.Accent(stage.Bar(2));
        stage.Wave("a gunship slides in, high: its spirals open away from each other")
            .FromSun(GmEnemyType.kB04, y: 30f);
        stage.Bar(6, beat: 3f).Wave("a small one on the other side, as soon as the first has left")
            .One(kGunship, x: 235f, y: -40f);
        stage.Bar(7).Wave("stars behind their backs")
            .Star(x: 160f, y: 70f)
            .One(GmEnemyType.kA19, x: 160f, after: 2f);
        stage.Bar(9).WaitUntilClear(atMost: 3f * StageScore.kBar);

        // Gold has been in force since bar 2, so the accent needs no Write before it.
        TrueChapter1Moods.Gold.Accent(stage.Bar(10));
        stage.Wave("its sister, alone: step into the gap of her first fan")
            .One(kGunship, x: 90f, y: -60f);
        stage.Bar(12).Wave("a star that still circles").Star(x: 160f, y: 90f);
        TrueChapter1Moods.PassBeforeSun(stage, 14, TrueChapter1Moods.Gold);
        // The second great one comes 8 beats, or two bars, after the first and starts 60 units
        // lower. The red one follows 2 beats later at x 160, between 230 and 85.
        stage.Wave("two great ones face to face, and a red one in the middle of both")
            .One(GmEnemyType.kB00, x: 230f, y: -190f)
            .One(GmEnemyType.kB00, x: 85f, y: -130f, after: 8f)
            .One(kRedOne, x: 160f, y: -100f, after: 10f);
        stage.Bar(17).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(18).End();
    }

    /// <summary>The escorts of a carrier that isn't there.</summary>
    private static EnemyWave Orphans(this EnemyWave wave, float x, float y, float after = 0f)
    {
        // All twelve share one point and one delay, and the angle alone parts them: 0, 30, 60 and
        // so on up to 330, so no place is taken twice. 360f keeps the division in floating point,
        // and a count that does not divide 360 would still spread evenly.
        for (int i = 0; i < kEscorts; i++)
            wave.One(GmEnemyType.kA08, x, y, after, A08.Orbit(radius: 56f, degrees: i * 360f / kEscorts));
        return wave;
    }

    private static EnemyWave Star(this EnemyWave wave, float x, float y, float after = 0f) =>
        wave.One(GmEnemyType.kA06, x, y, after);
}
