/*
 * Writes a stage as a score: setting a bar moves the place at which the following waves, moods and
 * waits are entered, and it stays there until another bar is set. Play goes through the bars in
 * rising order and leaves repeated formations to helpers. Wedge and Flank build theirs from
 * Overtake, and Strings builds its garlands from String. TurnWind changes light, view and speed at
 * the bar it is handed, without moving on. The id kArms links one wave to the wait that holds back
 * the next wedge.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Wedges overtake the ship on both sides and lay their carpet ahead of it. It waits, and comes back: read the wedge as it
/// passes. The ship itself flies where its tip would be.
/// </summary>
internal static class StageT402
{
    /// <summary>
    /// Start height for Overtake, below the field, since y grows downward. With way 440 a wedge
    /// that flies straight up comes to rest at 630 - 440 = 190, so changing this moves every
    /// resting place unless the ways change too.
    /// </summary>
    private const float kBehind = 630f;
    /// <summary>
    /// Has to be the same in Id and in WaitUntilGone, or the wait would look for another wave.
    /// </summary>
    private const int kArms = 5;

    [LevelScript(TrueChapter4Levels.kFolder + "stageT402_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter4Moods.Wind.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("a pair overtakes at the edges: see what it leaves ahead")
            .One(kScout, x: 160f, y: 60f)
            .Mirror(static side => side.Overtake(x: 40f, way: 380f, after: 1f));
        stage.Bar(4).Wave("hearts over the waiting shots")
            .One(kWeaver, x: 110f)
            .One(kHeart, x: 220f, after: 2f);
        Wedge(stage.Bar(6), "a whole wedge: its tip is where the ship flies");
        stage.Bar(8).Wave("rings come to rest over the carpet")
            .One(kWeaver, x: 230f)
            .Bows();
        stage.Bar(10).Wave("a gun carrier holds the lane between them")
            .One(GmEnemyType.kM00, x: 160f, y: -150f)
            .Mirror(static side => side.One(kScout, x: 50f, y: 70f, after: 4f));
        // Flank builds one side, and Mirrored puts the second on the other side alone. Its own
        // delay adds to the inner one, so the right flank comes at beats 6 and 7.
        stage.Bar(14).Wave("one flank passes, then the other")
            .Flank()
            .Mirrored(static side => side.Flank(after: 6f));
        stage.Bar(17).Wave("rings come to rest where the wedge flew")
            .One(kWeaver, x: 200f)
            .One(kWeaver, x: 100f, after: 3f);

        TurnWind(stage.Bar(20));
        stage.Wave("garlands while the wind turns: breathe")
            .Mirror(static side => side.Garland(x: 110f, count: 8))
            .Bearer(x: 160f);
        // Four bars ahead of the arms, so that the carpet already lies there when they begin to
        // sweep.
        Wedge(stage.Bar(21), "a wedge passes first");
        stage.Bar(25).Wave("then three arms sweep where it flew").Id(kArms)
            .One(GmEnemyType.kH03, x: 160f, y: -170f)
            .Strings();
        stage.Bar(30).Wave("a bomb in the lull").Bearer(x: 250f);
        // The wedge after it sets no bar of its own, so it follows as soon as the arms are gone.
        // Giving it a bar would tie it to the count instead of to the fight.
        stage.Bar(32).WaitUntilGone(kArms);
        Wedge(stage, "the wedge again, when the sky is free");
        stage.Bar(35).Wave("carriers hold both lanes that it left")
            .One(GmEnemyType.kM00, x: 80f, y: -170f)
            .One(GmEnemyType.kM00, x: 240f, y: -130f, after: 4f)
            .Bearer(x: 160f, after: 10f);
        stage.Bar(40).Wave("the rear guard passes, one flank after the other")
            .Flank()
            .Mirrored(static side => side.Flank(after: 4f));
        stage.Bar(45).Wave("and when it has gone, the arms: whoever goes round them gathers")
            .One(GmEnemyType.kH03, x: 160f, y: -170f)
            .Strings();
        // Bounded, so a survivor can delay the end by six bars at most.
        stage.Bar(49).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(50).End();
    }

    /// <summary>Grass and lines lie over to one side, and stay so.</summary>
    private static void TurnWind(StageScore stage)
    {
        // Shared by the cubes and the camera, so that both turns end together. The light and the
        // speed take one bar and have settled halfway through.
        const float turnFrames = 2f * StageScore.kBar;
        stage.Cubes(static cubes => cubes.Turn(16f).Over(turnFrames));
        TrueChapter4Moods.WhiteSky.Write(stage, over: StageScore.kBar);
        TrueChapter4Moods.WhiteSky.Accent(stage);
        stage.ScrollSpeed(3.5f, over: StageScore.kBar);
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: 8f, over: (ushort)turnFrames);
    }

    /// <summary>
    /// Mirror doubles the side: x 92 and 34 also give 228 and 286. The inner pair has the longer
    /// way and leads by a beat, which leaves the tip at x 160 open.
    /// </summary>
    private static void Wedge(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.Overtake(x: 92f, way: 440f).Overtake(x: 34f, way: 360f, after: 1f));

    /// <summary>
    /// Kept to one side, unlike Wedge, so that the caller can choose when the other side follows.
    /// </summary>
    private static EnemyWave Flank(this EnemyWave wave, float after = 0f) => wave
        .Overtake(x: 98f, way: 470f, after)
        .Overtake(x: 30f, way: 380f, after + 1f);

    /// <summary>
    /// Garlands in the narrow lanes beside the arms, now here, now there. On the highest difficulty each ends with a bomb.
    /// </summary>
    private static EnemyWave Strings(this EnemyWave wave) => wave
        .String(after: 4f)
        .Mirrored(static side => side.String(after: 9f))
        .String(after: 14f);

    /// <summary>
    /// The bomb carrier starts half a beat per bead after the garland: with 8 beads and after 4 it
    /// comes at beat 8. It weaves as widely as the garland sways, and so follows the same path.
    /// Strings calls this for beats 4, 9 and 14, the middle one mirrored to x 294.
    /// </summary>
    private static EnemyWave String(this EnemyWave wave, float after)
    {
        // With a sway of 12 to each side the garland keeps between x 14 and 38, clear of the arms
        // at x 160.
        const float lane = 26f;
        const float width = 12f;
        const int beads = 8;
        return wave
            .Garland(lane, beads, width, after)
            .From(ApDifficulty.kVeryHard, last => last.Bearer(
                GmEnemyType.kC03, lane, after: after + 0.5f * beads, orders: EnemyOrders.Weave(amplitude: width)));
    }

    /// <summary>From behind to its place ahead; then on, over the upper edge.</summary>
    private static EnemyWave Overtake(this EnemyWave wave, float x, float way, float after = 0f) => wave.One(
        GmEnemyType.kE04, x, kBehind, after,
        E04.LayCarpet(heading: 0f, exit: 0f, speed: By(1f, 1f, 1f, 1.2f, 1.4f), stay: 90f, isHovering: true, way: way));
}
