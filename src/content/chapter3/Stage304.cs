/*
 * Scores a level of block walls, each with a wave that uses the side it leaves free. Play moves
 * through three looks, with Turn leading into the second and third, and ends with a capped wait,
 * the items and End. Ring builds the usual turning wall with its guards, and Nest adds a single
 * enemy that is mostly set opposite a wall. Walls that need another shape, partner or turn are
 * written out in Play. Calls without a Bar start where the call before them left the score.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Walls of blocks turn round a heart and swallow the ship's fire. Shoot through the gap, or eat a way in.</summary>
internal static class Stage304
{
    private const float kAbove = -120f; // all of a wall is still outside
    /// <summary>
    /// The sign gives the direction. At this rate a full turn takes 360 / 0.5 = 720 frames.
    /// </summary>
    private const float kTurn = 0.5f; // degrees a frame
    /// <summary>
    /// Ring puts this id on its wall alone and goes back to 0 before it adds the guards, so they
    /// don't share it.
    /// </summary>
    private const int kBombWall = 3;

    [LevelScript(Chapter3Levels.kFolder + "stage304_1")]
    public static void Play(StageScore stage)
    {
        // Sets the first look before the banner; this class has no separate settings script that
        // could do it.
        Chapter3Moods.Forge.Write(stage);
        stage.Bar(1).Banner();
        // No turn is passed to this wall, nor to the one at bar 6, so the gap can be learnt before
        // walls move.
        stage.Wave("a wall that stands still, and somebody behind it: find the gap")
            .One(GmEnemyType.kOJ00, x: 160f, y: kAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kCrown))
            .One(kSentry, x: 80f, y: 70f)
            .One(kSentry, x: 240f, y: 70f, after: 4f);
        Nest(stage.Bar(4), "a nest that lets drones go to both sides", x: 240f);
        stage.Bar(6).Wave("a wall beside it").One(GmEnemyType.kOJ00, x: 90f, y: kAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kCage));

        Feathers(stage.Bar(7), "feathers on its open side", y: -100f);

        // Ring takes the wall's x and mirrors it for the guards: they sit at 320 - x. At x = 160
        // both fall on the middle line, and as only an x above 160 reverses the turn, this wall
        // turns by +0.5.
        Ring(stage.Bar(9), "the first that turns: go round between its spokes", x: 160f);
        stage.Wave("a pair that steps over it").Mirror(side => side.One(GmEnemyType.kA25, x: 50f, y: 60f, after: 4f));
        Ring(stage.Bar(13), "left", x: 90f);
        // Starts in the same bar as the wall at x = 90, so the drones come on the side that it
        // leaves open.
        Nest(stage, "drones on the free side", x: 260f);
        stage.Bar(15).Wave("double rings over it").One(kWeaver, x: 200f);
        Ring(stage.Bar(17), "right", x: 230f);
        Nest(stage, "drones on the other one", x: 60f);
        stage.Bar(19).Wave("and a fan between").One(kScout, x: 160f, y: 80f);
        Ring(stage.Bar(21), "one wall hides a bomb", x: 160f, id: kBombWall);
        stage.Wave("guards on both sides of it").Mirror(side => side.One(GmEnemyType.kA19, x: 40f, after: 3f));
        stage.Bar(24).Wave("garlands: breathe")
            .Mirror(side => side.Garland(x: 100f, count: 10, width: 30f));

        // Turn is given its bar as an argument. The wave after it names none and goes on from
        // there, so it has to stay behind this call.
        Turn(stage, bar: 27, Chapter3Moods.Indigo, Chapter3Views.Through);
        // The walls at 120 and 200 lie on different sides of 160, so Ring turns them against each
        // other, by +0.5 and -0.5.
        Ring(stage, "two behind each other, swaying apart", x: 120f);
        Ring(stage.Bar(30), "the second", x: 200f);
        Nest(stage, "a nest in the bend", x: 60f);
        stage.Bar(32).Wave("a gunship over the walls").One(kGunship, x: 240f)
            .From(ApDifficulty.kNormal, more => more.One(kLightWheel, x: 60f, y: -60f, after: 2f));
        Ring(stage.Bar(34), "left again", x: 80f);
        Nest(stage, "drones", x: 270f);
        stage.Bar(36).Wave("a fan from the corner, and rockets past the wall").One(kSentry, x: 60f, y: 60f)
            .From(ApDifficulty.kNormal, more => more.Row(GmEnemyType.kI00, (200f, -40f), (130f, -40f), count: 4, everyBeats: 2f));

        Sparks(stage.Bar(37), "sparks before the last walls", x: 130f);
        stage.Bar(38).Wave("and double rings").One(kWeaver, x: 240f);

        Turn(stage, bar: 39, Chapter3Moods.Rose);
        stage.Wave("two walls sway against each other: pass where they part")
            .Mirror(side => side.One(GmEnemyType.kOJ01, x: 70f, y: kAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: kTurn)));
        Nest(stage.Bar(41), "between them the richest nest", x: 160f);
        stage.Wave("and flowers over it, which leave to the sides")
            .Mirror(side => side.One(kFlower, x: 110f, orders: A03.Glide(heading: 205f)));
        stage.Bar(43).Wave("stepping guards").Mirror(side => side.One(GmEnemyType.kA25, x: 70f, y: 60f));
        // A pair mirrored by hand, as 90 + 230 = 320. Separate calls let the right wall come 4
        // later, and it has to be given its own opposite turn and starting side.
        stage.Bar(44).Wave("and once more, a bar apart")
            .One(GmEnemyType.kOJ01, x: 90f, y: kAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: kTurn))
            .One(GmEnemyType.kOJ01, x: 230f, y: kAbove, after: 4f, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: -kTurn, isLeftFirst: true));
        stage.Bar(46).Wave("the last nests are a gunship's")
            .One(kGunship, x: 160f)
            .Mirror(side => side.One(GmEnemyType.kH04, x: 50f, after: 2f));
        // Both walls share one centre, which is what makes them nest. While they turn by +0.5 and
        // -0.5 they move 1 degree a frame against each other, so gaps that are 90 degrees apart
        // meet after 90 frames.
        stage.Bar(49).Wave("a wall inside a wall, and they turn against each other: there is a moment when their gaps meet")
            .One(GmEnemyType.kOJ01, x: 160f, y: kAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kCage, turn: kTurn))
            .One(GmEnemyType.kOJ00, x: 160f, y: kAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: -kTurn))
            .Mirror(side => side.One(kScout, x: 30f, y: 60f, after: 4f));
        // Four bars at most, then the level goes on to the items and its end even if a wall is
        // left.
        stage.Bar(52).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>A wall, and those who hide behind it: they aim over its free side.</summary>
    private static void Ring(StageScore stage, string idea, float x, int id = 0) => stage.Wave(idea)
        .Id(id).One(GmEnemyType.kOJ01, x, kAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: x > 160f ? -kTurn : kTurn))
        .Id(0).Row(kScout, (320f - x, 40f), (x, 100f), count: By(1, 1, 1, 2, 3), everyBeats: 3f, after: 3f)
        .One(GmEnemyType.kA19, 320f - x, after: 6f)
        .From(ApDifficulty.kNormal, more => more.One(kHeart, 320f - x, after: 4f));

    /// <summary>
    /// Gives no height, so One's own default decides where it comes in; only the side is chosen by
    /// the caller.
    /// </summary>
    private static void Nest(StageScore stage, string idea, float x) => stage.Wave(idea).One(GmEnemyType.kH04, x);
}
