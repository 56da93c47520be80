/*
 * Lays out a stage as four level scripts: a departure, an arrival scored bar by bar, seven waves
 * of closing rings and a boss fight. All but the arrival pass their waves and settings to
 * JourneyStages. Most figures come from two private helpers, one for rings of sliding blocks and
 * one for mirrored streams of drones, which add to a wave and return it for chaining.
 */
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The belt remembers. Rings of blocks close round flowers: open a ring on the side where the flower has just bent. Drones
/// fly above all of it.
/// </summary>
internal static class StageT508
{
    private const float kMiddle = 160f;
    /// <summary>
    /// The centre of each BlockRing, which takes an x but no height. Whatever is to stand inside
    /// must be nearer to this point than the radius: the buds at y 110 are 40 away, within their
    /// rings of 56.
    /// </summary>
    private const float kRingHeight = 150f;

    [LevelScript(TrueChapter5Levels.kFolder + "stageT508_0")]
    public static void Depart(StageScore stage) =>
        JourneyStages.Depart(stage, TrueChapter5Memories.Belt, TrueChapter5Settings.kMusic, scrollSpeed: 1f);

    [LevelScript(TrueChapter5Levels.kFolder + "stageT508_1")]
    public static void Arrive(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("small ones between the rings").Breakers(x: 70f).Scouts(after: 1f);
        stage.Bar(3).Wave("a bud that hangs, and blocks that close round it").Bud(kMiddle, y: 130f)
            .BlockRing(kMiddle, radius: 80f, after: 2f);
        stage.Bar(5).Wave("drones above the blocks").Flight(x: 60f).Breakers(x: 90f, after: 2f).Company(kGunship, kMiddle, after: 3f);
        stage.Bar(7).Wave("two buds, two rings").Mirror(static side => side.Bud(x: 80f, y: 110f).BlockRing(x: 80f, radius: 56f, after: 2f));
        stage.Bar(9).Wave("and drones above both").Flight(x: 110f).Breakers(x: 40f, y: 200f, after: 2f);
        // The accent waits for bar 11 because the change of mood begun here lasts one bar.
        TrueChapter5Memories.BeltAtNoon.Write(stage.Bar(10), over: StageScore.kBar);
        TrueChapter5Memories.BeltAtNoon.Accent(stage.Bar(11));
        stage.End();
    }

    /// <summary>
    /// In the first wave the ring starts 3 beats after the flower. Its radius of 120 makes twelve
    /// blocks, which set out 180 from the centre, the outermost at x -20 and 340.
    /// </summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT508_2")]
    public static void CloseRings(StageScore stage) => JourneyStages.CallWaves(
        stage,
        static wave => wave.Wave("the white flower, and the ring closes")
            .One(GmEnemyType.kH05, kMiddle, kRingHeight).BlockRing(kMiddle, radius: 120f, after: 3f)
            .Breakers(x: 60f, after: 10f).Help(x: 250f, after: 4f),
        static wave => wave.Wave("drones from both sides, small ones below them")
            .Flight(x: 50f).Flight(x: 120f, after: 3f).Breakers(x: 80f, after: 1f).Help(kMiddle, after: 4f)
            .Company(kWeaver, kMiddle, after: 2f),
        static wave => wave.Wave("a ring with nothing in it but its fire")
            .One(kWeaver, kMiddle).BlockRing(kMiddle, radius: 90f, after: 1f).Breakers(x: 50f, after: 2f)
            .Company(kWeaver, x: 70f, after: 4f).Bearer(x: 250f, after: 2f),
        static wave => wave.Wave("wheels where the rings were")
            .Mirror(static side => side.One(kMill, x: 70f, y: -140f)).Breakers(x: 120f, after: 2f).Flight(x: 90f, after: 4f)
            .Help(x: 250f, after: 3f).Company(kGunship, kMiddle, after: 6f),
        static wave => wave.Wave("feathers over the belt: follow the quick shot")
            .Mirror(static side => side.One(GmEnemyType.kE02, x: -90f, y: 60f)).Help(x: 70f, after: 1f).Flight(x: 110f, after: 4f)
            .Company(kWeaver, kMiddle, after: 3f).Bearer(x: 250f, after: 2f),
        static wave => wave.Wave("a small dense ring, and flowers outside it")
            .BlockRing(kMiddle, radius: 60f).Mirror(static side => side.One(kFlower, x: 50f, orders: A03.Glide()))
            .Breakers(x: 40f, after: 4f).Company(kWeaver, x: 240f, after: 3f).Bearer(x: 90f, after: 5f),
        static wave => wave.Wave("three buds in one ring, and a red one that takes all of it")
            .Bud(x: 100f, y: 120f).Bud(x: 220f, y: 120f).Bud(kMiddle, y: 190f).BlockRing(kMiddle, radius: 120f, after: 1f)
            .One(kRedOne, kMiddle, after: 3f).Breakers(x: 40f, after: 4f).Bearer(x: 250f, after: 5f));

    [LevelScript(TrueChapter5Levels.kFolder + "stageT508_3")]
    public static void MeetKnots(StageScore stage)
    {
        stage.Shadow(false); // its balls hang deep below the ship
        JourneyStages.MeetBoss(
            stage, GmEnemyType.kBoss03ReCore, EnemyOrders.None, static escort => escort.Flight(x: 60f).Mirror(static side => side.Help(x: 90f, after: 2f)),
            lanterns: 10, static company => company.Help(x: 160f).One(kWeaver, x: 110f), barsPerLantern: 9f);
    }

    /// <summary>Blocks slide inward from a wider ring. Every other one is hard.</summary>
    private static EnemyWave BlockRing(this EnemyWave wave, float x, float radius, float after = 0f)
    {
        // How much farther out the blocks start. The speed is this way divided by the frames of
        // the slide, so they stop on the radius even if either number is changed.
        const float way = 60f;
        const float frames = 2f * StageScore.kBeat;
        // One block for each 10 of radius, rounded down: 80 gives 8, 56 gives 5. With an odd count
        // the first and the last block are neighbours of the same kind. A radius below 10 gives no
        // blocks at all.
        int blocks = (int)(radius / 10f);
        for (int i = 0; i < blocks; i++)
        {
            // Zero is above and the angle grows clockwise, as y grows downward. Slide wants
            // degrees and the sine radians, so both are kept. For radius 80, block 2 of 8 stands
            // at 90 degrees, starts at x + 140 and heads 270, straight back to the centre.
            float degrees = 360f * i / blocks;
            float angle = float.DegreesToRadians(degrees);
            wave.One(
                i % 2 == 0 ? GmEnemyType.kOF01 : GmEnemyType.kOG00,
                x + (radius + way) * MathF.Sin(angle), kRingHeight - (radius + way) * MathF.Cos(angle), after,
                Blocks.Slide(degrees + 180f, way / frames, after: 20f, frames));
        }
        return wave;
    }

    /// <summary>
    /// The count is for one side, and Mirror doubles it. At half a beat apart, 6 drones take 2.5
    /// beats from first to last and 12 take 5.5, so harder streams also last longer.
    /// </summary>
    private static EnemyWave Flight(this EnemyWave wave, float x, float after = 0f) => wave.Mirror(side => side.Stream(
        GmEnemyType.kG01, x, count: By(6, 7, 8, 10, 12), everyBeats: 0.5f, after: after, orders: G00.Fly(speed: 3f, amplitude: 40f)));
}
