/*
 * Writes a level in two scripts that build on each other: Approach leads through short waves and
 * three moods, and Fight brings the gunship. Approach ends with the blend into Storm and its
 * accent, and Fight only accents Storm again without writing it, so its look rests on what
 * Approach has left. Both place waves by bar and use waits with a limit, so that a player who is
 * slow to clear the field doesn't hold up the score for good.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>All lessons once more, quickly, and then what they were for: a gunship.</summary>
internal static class Stage105
{
    private const float kRain = 6f; // three times as many drops of light as usual

    [LevelScript(Chapter1Levels.kFolder + "stage105_1")]
    public static void Approach(StageScore stage)
    {
        Chapter1Moods.Deep.Write(stage);
        stage.ScrollSpeed(3f);
        stage.Bar(1).Banner();
        stage.Bar(2).Wave("streams")
            .Mirror(side => side.Stream(kDiver, x: 70f, count: By(7, 8, 10, 12, 14), everyBeats: 0.5f));
        // Beat 3 is the middle of a bar of four beats, so the hooks start six beats after the
        // streams. A stream of 14 lasts 6.5 beats and just overlaps them.
        stage.Bar(3, beat: 3f).Wave("hooks")
            .Mirror(side => side.Stream(GmEnemyType.kC02, x: -40f, y: 70f, count: By(5, 6, 8, 10, 12), everyBeats: 0.5f))
            .From(ApDifficulty.kNormal, more => more.One(kScout, x: 160f, y: 80f, after: 2f));
        stage.Bar(5).Wave("red ones behind a row")
            .Row(kArcher, from: (40f, -40f), to: (280f, -40f), count: By(6, 7, 9, 11, 14), everyBeats: 0.5f)
            .From(ApDifficulty.kNormal, more => more.One(kGunship, x: 160f, after: 1f))
            .Mirror(side => side.One(kRedOne, x: 80f, after: 3f));
        // From normal on a second pair follows two beats later in the same lanes, x 80 and 240, so
        // there are four weavers instead of two.
        stage.Bar(7).Wave("sharp fans from a weaving pair")
            .Mirror(side => side.One(GmEnemyType.kA19, x: 80f, orders: Weaver()))
            .From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(GmEnemyType.kA19, x: 80f, after: 2f, orders: Weaver())))
            .Stream(kDiver, x: 160f, count: By(4, 5, 7, 9, 11), everyBeats: 0.5f, after: 2f);

        Chapter1Moods.Dusk.Write(stage.Bar(8), over: StageScore.kBar);
        Chapter1Moods.Dusk.Accent(stage.Bar(9));
        stage.Wave("stars that circle slowly, and then a carrier: be inside its ring, or far away, when it breaks")
            .Mirror(side => side.One(GmEnemyType.kA06, x: 70f, y: 90f))
            .One(GmEnemyType.kA07, x: 160f, y: 130f)
            .Mirror(side => side.Stream(kDiver, x: 30f, count: By(3, 4, 6, 8, 10), everyBeats: 1f, after: 5f));
        // The garlands and the blend into Storm have no Bar of their own: they come as soon as
        // this wait is over, whether the field is clear or two bars have passed. Only the accent
        // is tied to bar 13.
        stage.Bar(12).WaitUntilClear(atMost: 2f * StageScore.kBar);
        stage.Wave("garlands: breathe, the heavy one is coming")
            .Mirror(side => side.Garland(x: 110f, count: 8));
        Chapter1Moods.Storm.Write(stage, over: StageScore.kBar);
        Chapter1Moods.Storm.Accent(stage.Bar(13));
        stage.End();
    }

    /// <summary>
    /// The score starts again at bar 1 here, so bar numbers have nothing to do with those in
    /// Approach.
    /// </summary>
    [LevelScript(Chapter1Levels.kFolder + "stage105_2")]
    public static void Fight(StageScore stage)
    {
        stage.Bar(1).ScrollSpeed(5f, over: StageScore.kBar);
        stage.ParticleRate(kRain);
        stage.Bar(2).Wave("a bar of rain, and then the gunship: stay between its wings")
            .One(GmEnemyType.kB00, x: 160f, y: -180f);
        // These divers keep to the edges, x 30 and 290, with the gunship between them at 160.
        stage.Bar(4).Wave("it is not alone")
            .Mirror(side => side.Stream(kDiver, x: 30f, count: By(4, 5, 8, 10, 12), everyBeats: 1f));
        stage.Bar(5).Wave("its sisters come while it still stands")
            .One(kGunship, x: 60f)
            .One(kGunship, x: 260f, y: -100f, after: 2f);
        // After four bars the score goes on even if the gunship still stands, and the stragglers
        // then join it.
        stage.Bar(7).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.Wave("stragglers")
            .Mirror(side => side.Stream(kDiver, x: 110f, count: By(4, 4, 5, 6, 7), everyBeats: 0.5f));

        Chapter1Moods.Storm.Accent(stage.Bar(8));
        // The flowers are a pair at x 80 and 240, but written one by one, as the way each glides
        // is chosen by isOtherWay.
        stage.Wave("flowers and red ones: all shots are yours")
            .One(kFlower, x: 80f, orders: A03.Glide())
            .One(kFlower, x: 240f, orders: A03.Glide(isOtherWay: true))
            .From(ApDifficulty.kNormal, more => more.Row(
                GmEnemyType.kA05, from: (100f, 70f), to: (220f, 110f), count: By(0, 0, 3, 4, 5), everyBeats: 1f, after: 2f))
            .Mirror(side => side.One(kRedOne, x: 40f, after: By(5f, 5f, 3f, 3f, 3f)));
        // The longest stream starts on beat 4 and sends 12, so its last diver leaves after 9.5
        // beats. The wait stands three bars, or 12 beats, after the start.
        stage.Bar(10).Wave("the eye of the storm: let it fill the sky, then end it")
            .Row(kRedOne, from: (60f, -40f), to: (260f, -40f), count: By(2, 2, 2, 3, 3), everyBeats: 3f)
            .Row(kSentry, from: (80f, 70f), to: (240f, 70f), count: By(1, 1, 3, 3, 3), everyBeats: 1f, after: 1f)
            .Mirror(side => side.Stream(kDiver, x: 30f, count: By(4, 5, 8, 10, 12), everyBeats: 0.5f, after: 4f));
        stage.Bar(13).WaitUntilClear();
        // Items are collected after the wait, when the last enemies have left theirs, and End
        // comes on the next bar.
        stage.CollectItems();
        stage.Bar(14).End();
    }

    /// <summary>
    /// Stage104 has the same numbers in a copy of its own, so a change here doesn't reach it.
    /// </summary>
    private static EnemyOrders Weaver() => EnemyOrders.Weave(180f, speed: 1.5f, amplitude: 40f, rate: 700f);
}
