/*
 * Writes a stage in which ships come up from below along one wall, then the other, then both.
 * Settings gives the first mood and pushes the piers aside, and Play moves them again at each
 * Turn, when the ships change sides. Overtake, Gull and Turners add enemies with fixed orders to a
 * wave; the rest comes from shared helpers. A ship stays for many bars, so the waves after it are
 * placed for the water it leaves free, and moving a ship means looking through the bars that
 * follow.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Battleships come from astern and overtake along one side, their rear guns last. The other side is free water, until another
/// ship takes it: cross behind the first.
/// </summary>
internal static class StageT307
{
    /// <summary>
    /// Measured down from the top like other heights, so a ship created here is below the screen
    /// and has to sail up.
    /// </summary>
    private const float kAstern = 700f; // all of the hull is below the field
    private const float kPort = 50f;
    private const float kStarboard = 270f;
    private const float kPiersAside = 14f; // those of one side block the way, and the other is free

    [LevelScript(TrueChapter3Levels.kFolder + "stageT307_0")]
    public static void Settings(StageScore stage)
    {
        TrueChapter3Moods.Shade.Write(stage.Settings());
        // Only the starting offset. Play slides it to the opposite sign at bar 13 and to zero at
        // bar 29, over four bars each, so it must be set before the first of these.
        stage.Cubes(static cubes => cubes.Offset(kPiersAside, 0f));
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT307_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(2f);
        stage.Bar(1).Banner();
        // With the ship at 50, what is added in the following bars keeps to 110 and beyond.
        stage.Wave("a shadow at the left wall, then its bow: a ship overtakes").Overtake(kPort)
            .Walkers(x: 200f).One(kHeart, x: 270f, after: 4f).LightHearts(x: 110f);
        stage.Bar(4).Wave("drones before its guns").Drones(x: 220f).Walkers(x: 240f, after: 3f).LightHearts(x: 130f);
        stage.Bar(6).Wave("boats come back along the hull").Turners(x: 150f).One(kHeart, x: 220f, after: 2f);
        stage.Bar(8).Wave("gunships dive over free water, and let birds go").Gull(x: 250f).Gull(x: 160f, after: 3f).LightHearts(x: 120f);
        stage.Bar(10).Wave("its rear guns are the last: drones beside them").Drones(x: 200f).Walkers(x: 150f, after: 2f);

        Turn(stage, bar: 13, TrueChapter3Moods.Frost, Chapter3Views.Beside);
        // The ship of this part sails at 270 instead of 50, so the piers go to the other side as
        // well.
        stage.Cubes(static cubes => cubes.Offset(-kPiersAside, 0f).Over(4f * StageScore.kBar));
        stage.Wave("the next takes the right: cross behind the first").Overtake(kStarboard).One(kHeart, x: 60f, after: 1f);
        stage.Bar(15).Wave("walkers over the water that was left").Walkers(x: 40f).Drones(x: 110f, after: 2f).LightHearts(x: 130f);
        stage.Bar(17).Wave("a gunship holds the free side").One(kGunship, x: 70f).One(kHeart, x: 150f, after: 3f).LightHearts(x: 110f);
        stage.Bar(19).Wave("boats turn back at the wall").Turners(x: 30f).Walkers(x: 120f, after: 2f);
        stage.Bar(21).Wave("a wheel of light crosses the bow").One(kLightWheel, x: -10f, y: -60f).Drones(x: 60f, after: 2f).LightHearts(x: 90f);
        stage.Bar(24).Wave("hearts in its wake").One(kHeart, x: 240f).One(kHeart, x: 90f, after: 3f).Walkers(x: 160f, after: 3f);
        stage.Bar(26).Wave("garlands between two wakes: breathe")
            .Mirror(static side => side.Garland(x: 110f, count: 10, width: 30f));

        Turn(stage, bar: 29, TrueChapter3Moods.White, Chapter3Views.Along);
        stage.Cubes(static cubes => cubes.Offset(0f, 0f).Over(4f * StageScore.kBar));
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        // The second ship waits 18 beats, far into the bars below. Until then the right half is
        // free, and the drones of bar 32 are put there.
        stage.Wave("one on the left, and half a hull later one on the right").Overtake(kPort).Overtake(kStarboard, after: 18f)
            .Walkers(x: 160f).One(kHeart, x: 240f, after: 3f).LightHearts(x: 130f);
        // From is the counterpart of Until: the gunship is added on very hard and not below it.
        stage.Bar(32).Wave("drones in the free half").Drones(x: 230f).One(kHeart, x: 180f, after: 2f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kGunship, x: 230f, after: 4f)).LightHearts(x: 110f);
        stage.Bar(34).Wave("now between the broadsides: boats come down there").Turners(x: 140f).Walkers(x: 150f, after: 2f);
        stage.Bar(37).Wave("and drones, both ways").Mirror(static side => side.Drones(x: 130f)).One(kHeart, x: 160f, after: 2f);
        stage.Bar(39).Wave("walkers ahead of both bows").Walkers(x: 130f).One(kHeart, x: 160f, after: 4f).LightHearts(x: 120f);
        stage.Bar(42).Wave("behind the first ship is water again").One(kGunship, x: 70f).Gull(x: 110f, after: 4f);
        // The ground slows down before the mines are laid, and takes a bar for it.
        stage.Bar(44).ScrollSpeed(1.2f, over: StageScore.kBar);
        // The flag keeps mines out of the destruction rate, and is set before the rows it is meant
        // for. Three stand at 50, 160 and 270, and two at 105 and 215, halfway between them and 90
        // higher, so each of the two is near a pair of the first row.
        stage.Wave("their wake is mined: one blast sets off the next")
            .With(GmEmyCreateSpecFlag.kNotCountDestructionRate)
            .Row(GmEnemyType.kOI03, (50f, -60f), (270f, -60f), count: 3)
            .Row(GmEnemyType.kOI04, (105f, -150f), (215f, -150f), count: 2);
        // Ships and mines get seven bars to be destroyed or to leave, then the stage goes on to
        // its end.
        stage.Bar(47).WaitUntilClear(atMost: 7f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>
    /// Heading 0 is straight up, from below the field to above it. Start and heading belong
    /// together: from kAstern another heading might not bring the hull into view.
    /// </summary>
    private static EnemyWave Overtake(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kGD00, x, kAstern, after, GmEmySpec_GD.Sail(heading: 0f));

    /// <summary>
    /// No height is given, so it starts where One puts an enemy by default, and the dive comes from
    /// its orders.
    /// </summary>
    private static EnemyWave Gull(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kB05, x, after: after, orders: B05.Dive());

    /// <summary>
    /// Five to twelve boats share the same 40 units. On the lowest difficulty they are 10 apart and
    /// the last comes after 2 beats; on the highest they are about 3.6 apart and it comes after
    /// 5.5, so a higher difficulty makes the row denser and also longer.
    /// </summary>
    private static EnemyWave Turners(this EnemyWave wave, float x) =>
        wave.Row(GmEnemyType.kI04, (x, -40f), (x + 40f, -40f), count: By(5, 6, 8, 10, 12), everyBeats: 0.5f);
}
