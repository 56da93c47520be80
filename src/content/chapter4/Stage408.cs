/*
 * Writes a stage in which rows of blocks cross the field between waves of enemies. Belts sets the
 * flight speed and the look, and Play writes the waves. Play has three parts: belts from the left
 * over moving ground, a stop from bar 14 on with belts from the right, and the flight again once
 * the reactor fight is over. Belt gives its blocks a ground speed that must agree with the
 * ScrollSpeed in force, so the calls that change the speed and the calls to Belt depend on each
 * other's order.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Blocks ride past on belts and swallow the ship's fire. Shoot when a gap passes, or make one.</summary>
internal static class Stage408
{
    private const float kReactorBars = 12f;
    private const float kStill = 0.002f; // at 0 the ground would glide on to its own place, against the belts
    /// <summary>
    /// Other enemies here stand between 0 and 320, so a carrier starts more than a whole field
    /// width outside and needs a while before it is seen.
    /// </summary>
    private const float kCarrierStart = -330f; // they slide so far that a pair stops side by side

    [LevelScript(Chapter4Levels.kFolder + "stage408_0")]
    public static void Belts(StageScore stage)
    {
        // The same constant goes to the blocks as their scrollSpeed in Belt. Change the speed here
        // alone and the rows no longer match the ground.
        stage.Settings().ScrollSpeed(Chapter4Belts.kFlight);
        Chapter4Moods.Morning.Write(stage);
        Chapter4Belts.Look(stage);
    }

    [LevelScript(Chapter4Levels.kFolder + "stage408_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("scouts behind an empty belt")
            .One(kScout, x: 100f, y: 60f)
            .One(kSentry, x: 220f, y: 90f, after: 2f);
        Belt(stage.Bar(2), "the first belt: follow a gap", GmEnemyType.kEmOF00, Chapter4Belts.kLower);
        stage.Bar(4).Wave("fans over the belt")
            .Trickle(count: 4, after: 5f)
            .Mirror(side => side.One(kScout, x: 70f, y: 70f))
            .One(kFlower, x: 160f, after: 2f, orders: A03.Glide())
            .Watched(x: 160f, y: 130f, after: 4f);
        // Blocks other than kEmOF00 run at 2 instead of 1.4, so this row passes a given point
        // every 72 / 2 = 36 and the first one every 72 / 1.4, about 51.
        Belt(stage.Bar(7), "a second, at another speed", GmEnemyType.kEmOF01, Chapter4Belts.kUpper, count: 13);
        stage.Bar(8).Wave("carriers above both")
            .One(GmEnemyType.kM01, x: kCarrierStart, y: 30f)
            .Mirrored(side => side.One(GmEnemyType.kM01, x: kCarrierStart, y: 60f, after: 6f));
        stage.Bar(12).Wave("drones between the belts: worth a bomb").Swarm(rows: 5).Ambushed(after: 2f);

        // The slowing takes the whole of bar 14, so the ground is as good as still when TurnBelts
        // reverses the belts on bar 15.
        stage.Bar(14).ScrollSpeed(kStill, over: StageScore.kBar);
        stage.Wave("the belts stop: breathe").Mirror(side => side.Garland(x: 70f, count: 6, width: 20f));
        TurnBelts(stage.Bar(15));
        stage.Wave("six streams turn behind the blocks: go round with one gap")
            .Bearer(GmEnemyType.kGC06, x: 160f, y: 130f, orders: GmEmySpec_GC.AtOnce());
        // From the right means a ground speed of 0 for the blocks, which fits only between the
        // stop at bar 14 and the return to kFlight after the reactor.
        Belt(stage.Bar(16), "a belt before it", GmEnemyType.kEmOF00, Chapter4Belts.kLower, isFromRight: true, count: 9);
        stage.Bar(18).Wave("flowers beside the reactor")
            .One(kFlower, x: 50f, orders: A03.Glide())
            .One(kFlower, x: 270f, after: 6f, orders: A03.Glide(isOtherWay: true))
            .Watched(x: 280f, y: 70f, after: 2f)
            .Watched(x: 40f, y: 110f, after: 8f);
        Belt(stage.Bar(21), "and another, short one", GmEnemyType.kOK03, Chapter4Belts.kLower, isFromRight: true, count: 6);
        stage.Wave("double rings over it").One(kWeaver, x: 50f, after: 4f)
            .From(ApDifficulty.kNormal, static more => more.One(kWeaver, x: 270f));
        // Started a second time, 8 bars after the run in TurnBelts, so that the belts are set
        // going backward again before the wait for the reactor.
        Chapter4Belts.Run(stage.Bar(23), isBackward: true);
        // The fight ends when the field is clear or after 12 bars, whichever comes first, so the
        // flight goes on even if the reactor still stands.
        stage.WaitUntilClear(atMost: kReactorBars * StageScore.kBar);
        // Must come before the flight goes on: on still ground nothing carries the items down to
        // the ship.
        stage.CollectItems();
        // Has to stand before the next Belt, which comes from the left again and counts on
        // kFlight.
        stage.ScrollSpeed(Chapter4Belts.kFlight);

        // Without a Bar of its own this belt follows the wait directly, however long the fight
        // took.
        Belt(stage, "the belts run on as before", GmEnemyType.kEmOF00, Chapter4Belts.kUpper);
        stage.Wave("carriers in pairs sweep the last stretch")
            .Trickle(count: 4, after: 4f)
            .Mirror(side => side.One(GmEnemyType.kM01, x: kCarrierStart, y: 20f));
        Belt(stage.Bar(28), "below them", GmEnemyType.kEmOF01, Chapter4Belts.kLower, count: 15);
        stage.Bar(29).Wave("a swarm over the blocks").Swarm(rows: 6).Lookouts();
        Chapter4Belts.Look(stage.Bar(31)); // not before the run of the view is over
        stage.Wave("a red one on each side, and the last pair")
            .Mirror(side => side
                .One(kRedOne, x: 50f)
                .One(GmEnemyType.kM01, x: kCarrierStart, y: 40f, after: 2f));
        Belt(stage.Bar(32), "another, above", GmEnemyType.kEmOF00, Chapter4Belts.kUpper);
        stage.Bar(34).Wave("gunships look over the belts, not both at once")
            .One(kGunship, x: 90f)
            .One(kGunship, x: 230f, y: -80f, after: 6f)
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kB03, x: 160f, y: -60f, after: 3f));
        stage.Bar(37).Wave("drones along the blocks").Bows().Ambushed(after: 2f).Trickle(count: 4, after: 5f);
        Belt(stage, "the last belt is short", GmEnemyType.kOK03, Chapter4Belts.kLower, count: 7);
        stage.Bar(39).Wave("the last pair of carriers")
            .Mirror(side => side.One(GmEnemyType.kM01, x: kCarrierStart, y: 30f));
        // Still on bar 39: the red one comes 4 after the carriers have set out.
        stage.Wave("and what they guard").One(kRedOne, x: 160f, after: 4f)
            .From(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kB03, x: 90f, y: -60f));
        stage.Bar(43).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>From normal on somebody aims from above the drones.</summary>
    private static EnemyWave Lookouts(this EnemyWave wave) => wave.From(ApDifficulty.kNormal, static more => more
        .One(kSentry, x: 100f, y: 70f, after: 2f)
        .One(kScout, x: 240f, y: 100f, after: 4f))
        .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 70f, y: -60f, after: 6f));

    /// <summary>On the beat they run backward.</summary>
    private static void TurnBelts(StageScore stage)
    {
        // The light needs a bar to change, but the accent and the reversal are written at the same
        // position, so they fall on its first beat.
        Chapter4Moods.Thunder.Write(stage, over: StageScore.kBar);
        Chapter4Moods.Thunder.Accent(stage);
        Chapter4Belts.Run(stage, isBackward: true);
    }

    private static void Belt(StageScore stage, string idea, GmEnemyType blocks, float y, bool isFromRight = false, int count = 12)
    {
        // Only the kind of block decides the speed, not the height of the belt: kEmOF00 runs at
        // 1.4, kEmOF01 and kOK03 at 2. A new kind gets 2 unless it is named here.
        float speed = blocks == GmEnemyType.kEmOF00 ? 1.4f : 2f;
        float scrollSpeed = isFromRight ? 0f : Chapter4Belts.kFlight; // they only turn where the ground stands still
        EnemyWave wave = stage.Wave(idea);
        if (isFromRight) wave.Mirrored(Load);
        else Load(wave);

        // Both directions go through this one function, so they differ only in the mirroring and
        // the ground speed. The call inside is the method of the wave, not this function again. A
        // row of 12 is 11 * 72 = 792 long from first to last block.
        void Load(EnemyWave side) => side.Load(blocks, y, count, gap: 72f, speed, scrollSpeed);
    }
}
