/*
 * Scores a convoy level: Settings gives the look, and Play brings two single ships, then a pair,
 * and a freighter at the end. Ship places one hull ahead of the field, and Cutters sends boats in
 * from both edges. Between them Play sets waves from the chapter's shared helpers, mostly on the
 * water beside the hulls. A call without a Bar starts where the one before it left the score, and
 * the waves inside From are missing below normal.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Four ships in line. Take the guns off one deck, and the water beside it is calm.</summary>
internal static class Stage308
{
    private const float kBowAhead = -200f;
    /// <summary>
    /// Ship and the pair at bar 27 both use this, so all four hulls move alike and keep their
    /// distances.
    /// </summary>
    private const float kShipSpeed = 0.9f;

    [LevelScript(Chapter3Levels.kFolder + "stage308_0")]
    public static void Settings(StageScore stage) => Chapter3Moods.Deep.Write(stage.Settings());

    [LevelScript(Chapter3Levels.kFolder + "stage308_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(1.5f);
        stage.Bar(1).Banner();
        Pilots(stage, "the pilots of the convoy", x: 130f);
        // The hull takes the right side, so the waves up to bar 9 that are given an x keep to 80
        // or less.
        Ship(stage.Bar(2), "the first ship: its turrets first, then the hull", x: 230f);
        Sparks(stage.Bar(5), "sparks over the calm water", x: 40f);
        Cutters(stage.Bar(7), "cutters cross its bow", y: 100f);
        Rails(stage, "patrols on the free side", x: 70f);
        Drones(stage.Bar(9), "its boats: worth a bomb", x: 60f);
        // Below normal nothing comes here. From normal on the gunship leads, and three rockets
        // follow after 4, moving from x = 100 out to 40.
        stage.Wave("a guard on the free side").From(ApDifficulty.kNormal, more => more.One(kGunship, x: 80f).Row(GmEnemyType.kI00, (100f, -40f), (40f, -40f), count: 3, everyBeats: 2f, after: 4f));
        Feathers(stage.Bar(10), "feathers over its stern", y: -100f);

        // Ten bars after the first ship and on the other side, at 90 in place of 230, so the free
        // water changes sides as well.
        Ship(stage.Bar(12), "the second overlaps the first: change sides before its bow is here", x: 90f);
        stage.Bar(14).Wave("a mine lies between the bows").One(GmEnemyType.kOI05, x: 240f, y: -60f).Trickle(count: 4, after: 3f);
        Drones(stage.Bar(16), "boats on the side that is free", x: 80f);
        Rails(stage.Bar(17), "patrols beside the second hull", x: 260f);
        Cutters(stage.Bar(19), "cutters, lower", y: 160f);
        stage.Wave("under fans").From(ApDifficulty.kNormal, more => more.Row(kScout, (230f, 50f), (270f, 110f), count: 2, everyBeats: 2f)
            .Row(GmEnemyType.kI00, (240f, -40f), (200f, -40f), count: 3, everyBeats: 2f, after: 3f));
        stage.Bar(20).Wave("double rings astern").One(kWeaver, x: 250f).Trickle(count: 4, after: 4f);
        Sparks(stage.Bar(22), "sparks", x: 130f);
        Hearts(stage, "hearts in the wake", x: 80f);
        stage.Bar(25).Wave("garlands in the wake: breathe")
            .Mirror(side => side.Garland(x: 110f, count: 10, width: 30f));

        Pilots(stage.Bar(26), "more pilots, so more ships", x: 190f);
        Turn(stage, bar: 27, Chapter3Moods.Indigo, Chapter3Views.Over);
        // The same hull and orders as in Ship, written out because Ship adds its wave to the stage
        // and can't be used inside Mirror. The two stand at x = 70 and 250.
        stage.Wave("the belt opens, and the last two come as a pair").Mirror(side => side
            .One(GmEnemyType.kGD01, x: 70f, kBowAhead, orders: GmEmySpec_GD.Sail(speed: kShipSpeed)));
        Drones(stage.Bar(30), "boats between them", x: 140f);
        Hearts(stage, "and hearts", x: 120f);
        stage.Bar(33).Wave("a mine in the middle").One(GmEnemyType.kOI05, x: 160f, y: -60f).Trickle(count: 4, after: 3f);
        Cutters(stage.Bar(35), "cutters before both bows", y: 80f);
        stage.Wave("and one between them").From(ApDifficulty.kNormal, more => more.One(kGunship, x: 160f).Row(GmEnemyType.kI00, (130f, -40f), (190f, -40f), count: 3, everyBeats: 2f, after: 4f));
        Drones(stage.Bar(37), "all boats: worth a bomb", x: 110f);
        Hearts(stage.Bar(38), "hearts between the sterns", x: 110f);
        // Turn brought this look in at bar 27; the accent has to name the same one.
        Chapter3Moods.Indigo.Accent(stage.Bar(40));
        stage.Wave("the rearguard: a gunship on each side").Mirror(side => side.One(kGunship, x: 60f));
        Drones(stage.Bar(41), "and the last boats", x: 130f);
        stage.Bar(42).Wave("what the convoy has guarded: its freighter breathes fire to both sides").One(GmEnemyType.kF07, x: 160f, y: -200f);
        // Twelve bars at most, enough time to fight the freighter, and then items and End follow
        // in any case.
        stage.Bar(45).WaitUntilClear(atMost: 12f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>
    /// The caller chooses only bar and side; height, type and speed are the same for each single
    /// ship.
    /// </summary>
    private static void Ship(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(GmEnemyType.kGD01, x, kBowAhead, orders: GmEmySpec_GD.Sail(speed: kShipSpeed));

    /// <summary>
    /// Rows start 30 outside the edge and climb by 40 from first to last: y = 100 runs to 60. Fly's
    /// 110 degrees, clockwise from the top, point right and slightly down, and Mirror turns them
    /// for the other side. The count is for one side, so 2 to 5 become 4 to 10 boats.
    /// </summary>
    private static void Cutters(StageScore stage, string idea, float y) => stage.Wave(idea)
        .Mirror(side => side.Row(
            GmEnemyType.kI05, (-30f, y), (-30f, y - 40f), count: By(2, 2, 3, 4, 5), everyBeats: 2f, orders: I05.Fly(110f)));
}
