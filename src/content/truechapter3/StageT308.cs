/*
 * Writes a stage in which ships come down from above: one in the middle, then one in each column
 * in turn, and at last two side by side. Settings gives the opening mood, and Play sets the bars,
 * the speed and the single change of view. Ship and Cutters add the enemies peculiar to this stage
 * and return the wave for chaining. The three column positions are symmetrical about 160, which
 * lets Mirror stand for a pair of ships.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>The convoy comes head on, bows first, in two columns. Choose a side and keep it: behind the ship the guns overlap.</summary>
internal static class StageT308
{
    /// <summary>
    /// Above the field, so that the bow is the first of the ship to be seen. No heading is given
    /// for these ships.
    /// </summary>
    private const float kBowAhead = -200f;
    private const float kPort = 60f;
    private const float kMiddle = 160f;
    private const float kStarboard = 260f;

    [LevelScript(TrueChapter3Levels.kFolder + "stageT308_0")]
    public static void Settings(StageScore stage) => TrueChapter3Moods.Brass.Write(stage.Settings());

    [LevelScript(TrueChapter3Levels.kFolder + "stageT308_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(3f);
        stage.Bar(1).Banner();
        // The ship holds the middle, so the hearts are put at 50 and 270, one for each way round
        // it.
        stage.Wave("the first bow in the middle: left of it or right?").Ship(kMiddle)
            .Mirror(static side => side.One(kHeart, x: 50f)).LightHearts(x: 90f, after: 5f);
        stage.Bar(4).Wave("cutters cross before its bow").Cutters(y: 90f).LightHearts(x: 60f);
        stage.Bar(6).Wave("fans at both walls: where you are is as good as there").Mirror(static side => side.Walkers(x: 24f)).LightHearts(x: 90f, after: 2f);
        stage.Bar(8).Wave("boats along the hull: worth a bomb").Mirror(static side => side.Drones(x: 60f)).One(kHeart, x: 270f, after: 3f).LightHearts(x: 70f, after: 1f);
        stage.Bar(10).Wave("a windmill turns in its wake: slip from sail to sail").One(GmEnemyType.kL02, x: 250f).Walkers(x: 50f, after: 3f).LightHearts(x: 90f, after: 2f);

        // The right column follows 18 beats after the left, so for some bars there is one ship to
        // get round and not two.
        stage.Bar(12).Wave("two columns now: between them, or outside?").Ship(kPort).Ship(kStarboard, after: 18f);
        stage.Bar(15).Wave("cutters, lower").Cutters(y: 150f).One(kHeart, x: 160f).LightHearts(x: 130f, after: 4f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kGunship, x: 160f, after: 4f));
        stage.Bar(17).Wave("walkers between the bows").Walkers(x: 150f).One(kHeart, x: 160f, after: 4f).LightHearts(x: 120f, after: 2f);
        stage.Bar(20).Wave("boats fill the lane").Mirror(static side => side.Drones(x: 130f)).One(kHeart, x: 140f, after: 3f).LightHearts(x: 130f, after: 1f);
        stage.Bar(23).Wave("a gunship in the second wake").One(kGunship, x: 80f).One(kHeart, x: 160f, after: 3f);
        stage.Bar(25).Wave("garlands astern: breathe")
            .Mirror(static side => side.Garland(x: 110f, count: 10, width: 30f));

        // Turn sets bar 28 for the speed and the ships below. The ground slows to half of its
        // first speed over one bar.
        Turn(stage, bar: 28, TrueChapter3Moods.White, Chapter3Views.Over);
        stage.ScrollSpeed(1.5f, over: StageScore.kBar);
        // kPort reflected is 260, the same as kStarboard, so both columns are filled at once,
        // without the 18 beats between them as at bar 12.
        stage.Wave("the last two side by side, and their guns meet behind you").Mirror(static side => side.Ship(kPort));
        // kMiddle is 100 from either ship, so the mine lies in the centre of the gap in which the
        // player may be.
        stage.Bar(31).Wave("the gap between them is mined").One(GmEnemyType.kOI05, x: kMiddle, y: -60f).LightHearts(x: 130f, after: 2f);
        stage.Bar(33).Wave("cutters before both bows").Cutters(y: 80f).LightHearts(x: 120f);
        stage.Bar(35).Wave("boats down the gap").Mirror(static side => side.Drones(x: 130f)).Walkers(x: 150f, after: 3f).LightHearts(x: 90f, after: 2f);
        stage.Bar(38).Wave("the rearguard").Mirror(static side => side.One(kGunship, x: 60f)).One(kHeart, x: 230f, after: 3f);
        stage.Bar(40).Wave("the last boats").Drones(x: 150f).Walkers(x: 230f, after: 1f).LightHearts(x: 120f, after: 2f);
        // The walkers come 10 and 14 beats after the admiral, first at the left wall and then at
        // the right, so the two sides are not closed in the same moment.
        stage.Bar(42).Wave("the admiral is the last, and walls fall from both his sides: choose one").One(GmEnemyType.kJ03, x: kMiddle, y: -90f)
            .Walkers(x: 24f, after: 10f).Walkers(x: 276f, after: 14f);
        // The last ships and the admiral have eight bars at most. Then items are collected and the
        // stage ends, even if something is left.
        stage.Bar(45).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    private static EnemyWave Ship(this EnemyWave wave, float x, float after = 0f) => wave.One(GmEnemyType.kGD01, x, kBowAhead, after);

    /// <summary>
    /// y is the height of the first cutter; the later ones start higher, the last by 50. Heading
    /// 110 is to the right and 20 degrees downward, from outside the left wall, and Mirror sends
    /// the same row from the right. Four cutters take 4.5 beats to come and five take 6, so the
    /// harder settings keep the crossing closed for longer.
    /// </summary>
    private static EnemyWave Cutters(this EnemyWave wave, float y) => wave.Mirror(side => side.Row(
        GmEnemyType.kI05, (-30f, y), (-30f, y - 50f), count: By(4, 4, 4, 5, 5), everyBeats: 1.5f, orders: I05.Fly(110f)));
}
