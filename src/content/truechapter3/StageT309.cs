/*
 * Writes one stage as four level scripts, which the level list plays from 0 to 3, with the music
 * script between the first two. Settings gives look and view; Flagship, Keel and Stern then place
 * their waves on a score that each of them counts from bar 1. A call of Bar moves the shared
 * StageScore on, and calls after it without a Bar of their own land on that same bar, so their
 * order matters. Pieces, Rings and Reactor are private building blocks that chain onto a wave.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Above the flagship: it overtakes from below, its shadow first, and all its guns look up. Ten million points lie in the shots
/// that it fills the sky with, so let them hang before you break a red one.
/// </summary>
internal static class StageT309
{
    /// <summary>
    /// Eight bars. A wait that takes this limit goes on after that time even if something is still
    /// alive, so sparing an enemy can't hold up the stage for good.
    /// </summary>
    private const float kPatience = 8f * StageScore.kBar;

    [LevelScript(TrueChapter3Levels.kFolder + "stageT309_0")]
    public static void Settings(StageScore stage)
    {
        TrueChapter3Moods.White.Write(stage.Settings());
        // The list plays _stageT301_310_settings_3d_1 before this script, and that one writes the
        // view Through. Beside replaces it only because it is written later.
        Chapter3Views.Beside.Write(stage);
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT309_1")]
    public static void Flagship(StageScore stage)
    {
        stage.ScrollSpeed(2f);
        stage.Bar(1).Banner();
        stage.Wave("its pilots").Mirror(static side => side.One(kHeart, x: 70f)).Walkers(x: 50f, after: 3f);
        // Headings run clockwise from straight up: 0 is up, 90 right, 180 down, 270 left. Larger y
        // is lower, so from 740 it sails up into the field.
        stage.Bar(3).Wave("the flagship rises under you: leave the middle").One(
            GmEnemyType.kGD02, x: 160f, y: 740f, orders: GmEmySpec_GD.Sail(heading: 0f, speed: 0.5f));
        stage.Bar(4).Wave("pieces fall on both sides of it: split them early").Pieces(x: 40f, y: 60f);
        stage.Bar(6).Wave("walkers over its bow").Walkers(x: 260f).One(kHeart, x: 50f, after: 3f).LightHearts(x: 80f, after: 1f);
        stage.Bar(8).Wave("a red one beside the deck: wait until the sky is full").One(kRedOne, x: 50f).Bearer(x: 250f, after: 3f);
        stage.Bar(10).Wave("boats: worth a bomb").Mirror(static side => side.Drones(x: 80f)).LightHearts(x: 40f, after: 2f);
        stage.Bar(12).Wave("double rings under the stern").One(kWeaver, x: 60f)
            .Pieces(x: 120f, y: 50f, after: 2f);
        stage.Bar(15).Wave("the other red one").One(kRedOne, x: 270f).Bearer(x: 80f, after: 2f).LightHearts(x: 130f, after: 1f);
        // The last value of By is for the highest difficulty. There Pieces sends 18 boats a side,
        // half a beat apart, from beat 4 to beat 12.5, and the gunship comes among them at beat 6.
        // Elsewhere it comes at once.
        stage.Bar(17).Wave("pieces in its wake, and a gunship with a bomb").Pieces(x: 70f, y: 80f)
            .Bearer(kGunship, x: 160f, after: By(0f, 0f, 0f, 0f, 6f));
        stage.Bar(20).Wave("a red one over what is left").One(kRedOne, x: 160f).Rings(x: 60f);
        stage.Bar(23).WaitUntilClear(atMost: kPatience);
        stage.CollectItems();
        stage.Wave("garlands in its wake: breathe").Mirror(static side => side.Garland(x: 110f, count: 8, width: 30f));
        stage.Bar(25).End();
    }

    /// <summary>The ground stands still over the reactors.</summary>
    [LevelScript(TrueChapter3Levels.kFolder + "stageT309_2")]
    public static void Keel(StageScore stage)
    {
        // The look takes one bar to change, so it is complete on bar 2, where its accent falls.
        // Move one of them and the other has to follow.
        TrueChapter3Moods.Halo.Write(stage.Bar(1), over: StageScore.kBar);
        stage.ScrollSpeed(0f, over: StageScore.kBar);
        Chapter3Views.Through.Write(stage, over: 2f * StageScore.kBar);
        stage.Wave("the keel is guarded").Mirror(static side => side.One(kHeart, x: 50f));
        TrueChapter3Moods.Halo.Accent(stage.Bar(2));
        // Eight beats are two bars: the second reactor comes on bar 4.
        stage.Wave("two reactors: their polygons overlap, fly out by a corner").Reactor(x: 80f, y: 150f).Reactor(x: 240f, y: 110f, after: 8f);
        stage.Bar(5).Wave("blocks that hold time: break one when the sky is full")
            .Mirror(static side => side.One(GmEnemyType.kOG02, x: 40f, y: 280f));
        stage.Bar(7).Wave("pieces between the corners").Pieces(x: 50f, y: 60f).Bearer(x: 150f, after: 2f);
        stage.Bar(10).CollectItems(); // they would lie there, for the ground stands still
        stage.Wave("a red one over both").One(kRedOne, x: 160f).LightHearts(x: 60f);
        stage.Bar(12).Wave("boats around them").Mirror(static side => side.Drones(x: 40f)).One(kHeart, x: 160f, after: 2f);
        stage.Bar(14).WaitUntilClear(atMost: kPatience);

        // The ground hasn't moved since bar 10, so what was dropped since then is gathered before
        // the third reactor comes.
        stage.CollectItems();
        stage.Wave("a third wakes where the keel ends").Reactor(x: 160f, y: 130f);
        stage.Bar(16).Wave("pieces around it").Pieces(x: 40f, y: 80f)
            .Bearer(kGunship, x: 60f, after: 2f);
        stage.Bar(19).Wave("red ones at its sides: danger pays").Mirror(static side => side.One(kRedOne, x: 40f)).Rings(x: 90f);
        stage.Bar(23).WaitUntilClear(atMost: kPatience);
        stage.CollectItems();
        // Ends the standstill that began on bar 1. Without it the ground would still be at rest
        // under the garlands.
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        stage.Wave("garlands: breathe").Mirror(static side => side.Garland(x: 110f, count: 8, width: 30f));
        stage.Bar(26).End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT309_3")]
    public static void Stern(StageScore stage)
    {
        stage.Bar(1).Wave("hearts before the stern").Mirror(static side => side.One(kHeart, x: 50f));
        // Turn takes its bar as an argument, and the wave after it has no Bar of its own: it comes
        // wherever Turn leaves the score.
        Turn(stage, bar: 2, TrueChapter3Moods.Shade, Chapter3Views.Along);
        stage.Wave("the guard of the stern: lasers close from the outside in").One(GmEnemyType.kF04, x: 160f, y: -230f);
        stage.Bar(3).Wave("its escort falls to pieces").Mirror(static side => side.One(GmEnemyType.kA12, x: 40f, y: 70f));
        stage.Bar(5).Wave("tongs on one side of it, and a bomb on the other").One(GmEnemyType.kE06, x: 40f, y: -60f).Bearer(x: 280f);
        stage.Bar(9).Wave("a red one for whoever still wants points").One(kRedOne, x: 60f).Pieces(x: 90f, y: 60f, after: 2f).Bearer(x: 260f);
        stage.Bar(12).Wave("boats that flee").Mirror(static side => side.Drones(x: 40f));
        stage.Bar(14).Wave("and another").One(kRedOne, x: 260f);
        // This wait names no limit, while the other four of the stage name kPatience. The white
        // look is written only once it is over.
        stage.Bar(17).WaitUntilClear();

        TrueChapter3Moods.White.Write(stage, over: StageScore.kBar);
        TrueChapter3Moods.White.Accent(stage.Bar(18));
        stage.Wave("a heart that flew in the shade").One(kHeart, x: 160f)
            .From(ApDifficulty.kVeryHard, static more => more.Mirror(static side => side.Bearer(kLantern, x: 60f, after: 2f)));
        // Four beats are one bar: the middle one comes on bar 20, the pair at x 60 and 260 on bar
        // 21.
        stage.Bar(20).Wave("three red ones, and a sky to break with them")
            .One(kRedOne, x: 160f).Mirror(static side => side.One(kRedOne, x: 60f, after: 4f)).Pieces(x: 110f, y: 60f)
            .From(ApDifficulty.kVeryHard, static more => more.Rings(x: 100f));
        stage.Bar(23).Wave("and the sun itself: a white flower").One(GmEnemyType.kH05, x: 160f, y: 150f)
            .From(ApDifficulty.kVeryHard, static more => more.Bearer(kLantern, x: 270f, after: 4f));
        stage.Bar(27).Wave("pieces fly through its light").Pieces(x: 50f, y: 60f);
        // Sixteen bars at most, twice the usual patience, for the flower and the pieces around it.
        stage.Bar(28).WaitUntilClear(atMost: 2f * kPatience);
        stage.CollectItems();
        stage.Bar(29).End();
    }

    /// <summary>One on each side, and each falls into sixteen. On the highest difficulty boats follow, who only bring points.</summary>
    private static EnemyWave Pieces(this EnemyWave wave, float x, float y, float after = 0f) => wave
        .One(GmEnemyType.kA12, x, y, after)
        .Mirrored(side => side.One(GmEnemyType.kA12, x + 10f, y + 30f, after + 2f))
        .From(ApDifficulty.kVeryHard, more => more.Mirror(side => side.Drones(x: 50f, count: 18, after: after + 4f)));

    /// <summary>Hearts that fill the sky, for a red one to break.</summary>
    private static EnemyWave Rings(this EnemyWave wave, float x) => wave.LightHearts(x)
        .From(ApDifficulty.kVeryHard, more => more.Mirror(side => side.One(kHeart, x)));

    /// <summary>
    /// The three reactors of Keel come through here, so they share one type and one set of orders;
    /// a change here reaches all three.
    /// </summary>
    private static EnemyWave Reactor(this EnemyWave wave, float x, float y, float after = 0f) =>
        wave.One(GmEnemyType.kGC03, x, y, after, GmEmySpec_GC.AtOnce());
}
