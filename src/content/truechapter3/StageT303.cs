/*
 * Writes one level onto a StageScore from top to bottom: Play moves the score to a bar and hangs
 * waves on it. A wave written without a Bar of its own starts where the score stands, so the order
 * of the lines is part of the timing. Cage and Whirl extend EnemyWave and return it, so that they
 * chain with the shared helpers, while Tunnel changes scenery, wires and speed together. Each cage
 * takes its height from Low, which depends on the difficulty.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The cages stand low and close together, and there is no room in them any more. Fly round them with their bars, through the
/// seam between two.
/// </summary>
internal static class StageT303
{
    private const float kFall = 250f; // by which a station comes in

    /// <summary>
    /// By picks one of five values in order of difficulty, so this is a property and not a
    /// constant. A cage at Low - 60f comes to rest at 170, and at 140 on the highest difficulty.
    /// </summary>
    private static float Low => By(230f, 230f, 230f, 230f, 200f); // the closer the rings, the more room below them

    [LevelScript(TrueChapter3Levels.kFolder + "stageT303_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter3Moods.Brass.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("keepers outside the cages").Walkers(x: 240f).Walkers(x: 60f, y: 90f, after: 3f);
        stage.Bar(3).Wave("one cage, low: no way in, go round with its bars").Cage(x: 160f, y: Low - 40f);
        stage.Wave("hearts in the corners").LightHearts(x: 40f, after: 2f);
        Sparks(stage.Bar(5), "sparks on both sides of it", x: 40f);
        // Until leaves the second whirl out above normal, so there the wave has only the one on
        // the left.
        stage.Bar(7).Wave("a whirl sits where it used to be safe").Whirl(x: 50f, y: 70f)
            .Until(ApDifficulty.kNormal, static more => more.Whirl(x: 270f, y: 70f));
        stage.Bar(9).Wave("a gunship over the cage").One(kGunship, x: 160f).Until(ApDifficulty.kNormal, static more => more.Walkers(x: 40f, after: 2f))
            .Bearer(x: 270f, after: 3f);

        // The second cage stands 60 lower than the first and comes 4 beats later, or 10 on the
        // highest difficulty. The seam lies near the middle, where the hearts and small cages of
        // the next bars are placed: move one and the others must follow.
        stage.Bar(12).Wave("two cages: the seam between them").Cage(x: 75f, y: Low - 60f).Cage(x: 255f, y: Low, after: By(4f, 4f, 4f, 4f, 10f));
        stage.Bar(14).Wave("a heart over the seam").Until(ApDifficulty.kNormal, static more => more
            .One(kHeart, x: 160f).One(kHeart, x: 160f, y: -90f, after: 4f));
        Sparks(stage.Bar(15), "sparks through it", x: 145f);
        stage.Bar(17).Wave("small cages fly out of the seam, and one corner of each is open").One(GmEnemyType.kE05, x: 160f);
        stage.Bar(20).Wave("garlands round the empty places: breathe")
            .Mirror(static side => side.Garland(x: 96f, count: 10, width: 50f));

        Tunnel(stage, bar: 23);
        stage.Wave("a cage at the wall, and a whirl between").Cage(x: 40f, y: Low, after: 2f)
            .Until(ApDifficulty.kNormal, static more => more.Whirl(x: 160f, y: 70f))
            .Until(ApDifficulty.kNovice, static more => more.Cage(x: 280f, y: Low, after: 4f));
        Sparks(stage.Bar(25), "a swarm down the middle", x: 120f);
        stage.Bar(27).Wave("walkers close the middle: above them is room").Walkers(x: 150f);
        stage.Bar(29).Wave("a gunship aims past the bars, and somebody has a bomb for the next").One(kGunship, x: 250f).Bearer(x: 60f, after: 3f);

        Turn(stage, bar: 32, TrueChapter3Moods.White);
        // Halfway between 50 and 210 is 130, and the whirl of bar 34 is put at just that x. This
        // time the second cage is the higher one, by 60.
        stage.Wave("cages from wall to wall: the seam is not where it was").Cage(x: 50f, y: Low - 50f)
            .Cage(x: 210f, y: Low - 110f, after: By(4f, 4f, 4f, 4f, 10f));
        stage.Bar(34).Wave("a whirl over the seam").Whirl(x: 130f, y: 60f);
        Sparks(stage.Bar(35), "everybody is outside: worth a bomb", x: 30f);
        stage.Bar(37).Wave("then at the wall").Until(ApDifficulty.kNormal, static more => more.Whirl(x: 280f, y: 60f)).LightHearts(x: 50f, after: 2f);
        stage.Bar(40).Wave("the last cage is as wide as the sky: there is one gap between its bars").One(GmEnemyType.kL03, x: 90f, y: 20f, orders: L03.DrawBars(BarDoor.kLeft));
        stage.Bar(42).Wave("then another").One(GmEnemyType.kL03, x: 230f, y: 20f, orders: L03.DrawBars(BarDoor.kRight));
        stage.Bar(44).Wave("and the last, in the middle").One(GmEnemyType.kL03, x: 160f, y: 20f, orders: L03.DrawBars());
        // Time is held until the field is empty, but for six bars at most, so that a survivor
        // cannot stop the level from ending.
        stage.Bar(45).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>Wires close round the way, as they did at night.</summary>
    private static void Tunnel(StageScore stage, int bar)
    {
        // The with expression makes a changed copy for this turn, and the shared Halo keeps its
        // own kinds. Turn also sets the bar, so it has to come before the wires and the speed, and
        // before the wave that Play writes next without a Bar.
        Turn(
            stage, bar, TrueChapter3Moods.Halo with { Kinds = GmStageDrawTypeFlag.kCube3D | GmStageDrawTypeFlag.kTubeLine3D },
            Chapter3Views.Through);
        TrueChapter3Moods.Halo.WriteWires(stage);
        stage.ScrollSpeed(4f, over: StageScore.kBar);
    }

    /// <summary>Below normal the station brings no bars, so they come with it.</summary>
    private static EnemyWave Cage(this EnemyWave wave, float x, float y, float after = 0f)
    {
        const float loopFrames = 49f;
        const float unfoldBeats = 4f;
        // The station starts kFall above its place: for y = 190 that is -60, outside the field.
        // The bars below are created at y itself, so they must wait until it has come down and
        // unfolded.
        wave.One(GmEnemyType.kH02, x, y - kFall, after);
        int bars = By(3, 3, 0, 0, 0);
        // The bars share one loop of 49 frames evenly: three of them wait 0, about 16.3 and about
        // 32.7 frames. With no bars the body is not entered, so the division by zero is not
        // reached.
        for (int i = 0; i < bars; i++)
            wave.One(GmEnemyType.kG03, x, y, after + unfoldBeats, G03.FireAfter(i * loopFrames / bars));
        return wave;
    }

    private static EnemyWave Whirl(this EnemyWave wave, float x, float y) => wave.One(GmEnemyType.kG04, x, y);
}
