/*
 * Writes a stage whose rhythm comes from pairs of plates that slide in from both edges and stop on
 * the bar, with drones following on the next one. Arrive shows plates, drones and mill in turn,
 * the script Press mixes them in a list of waves, and MeetBalls calls the boss. Two methods are
 * named Press: the one that takes a StageScore is the script, and the one that extends EnemyWave
 * sets the plates, so the calls inside the waves reach the second. The timing of the plates is
 * worked out there, from the length of a bar and kSlideFrames.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Back at the belt. Plates close in pairs, and drones fly over them in the same rhythm: shoot while the plates part, dodge
/// while they meet. Cages float through the gap.
/// </summary>
internal static class Stage508
{
    /// <summary>
    /// It decides both the speed of the plates and how late they set off. A larger number makes
    /// them start earlier and move slower, yet they still stop on the bar. It has to stay below
    /// StageScore.kBar, or the wait before the slide would be negative.
    /// </summary>
    private const float kSlideFrames = 40f;
    private const float kBlow = 8f; // frames for which the ground shakes

    [LevelScript(Chapter5Levels.kFolder + "stage508_0")]
    public static void Depart(StageScore stage) => JourneyStages.Depart(stage, Chapter5Memories.Belt, "CHAPTER_05", scrollSpeed: 1.5f);

    [LevelScript(Chapter5Levels.kFolder + "stage508_1")]
    public static void Arrive(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("feathers over the rings: follow the quick shot")
            .One(GmEnemyType.kE02, x: -90f, y: -10f)
            .One(kScout, x: 220f, y: 60f, after: 2f);
        // The plates need one bar to meet, and the delay of 4 sends the drones in on that next
        // bar. Change one and the other has to follow.
        stage.Bar(3).Wave("the first plates meet, and drones fly over them").Press(way: 128f).Flight(x: 130f, after: 4f);
        stage.Bar(5).Wave("the mill turns as slowly as ever").One(kMill, x: 160f, y: -130f);
        // A shorter way leaves a wider gap: the plates stop at 64 and 256, 192 apart, where those
        // of bar 3 stop at 96 and 224, 128 apart.
        stage.Bar(7).Wave("plates before its arms").Press(way: 96f).Flight(x: 60f, after: 4f).Bursts(x: 120f, after: 3f);
        // The two streams run at 140 and 180, close to the middle. Even 11 sparks at half a beat
        // each are all in after five beats, before the light changes at bar 11.
        stage.Bar(9).Wave("sparks where there is no plate")
            .Mirror(static side => side.Stream(GmEnemyType.kA13, x: 140f, count: By(5, 6, 7, 9, 11), everyBeats: 0.5f));
        Chapter5Memories.BeltOnFire.Write(stage.Bar(11), over: StageScore.kBar);
        Chapter5Memories.BeltOnFire.Accent(stage.Bar(12));
        stage.End();
    }

    /// <summary>
    /// The delay given to the plates moves their whole bar of waiting and sliding. In the second
    /// wave they come after 3, so the cage has time to float in before they close.
    /// </summary>
    [LevelScript(Chapter5Levels.kFolder + "stage508_2")]
    public static void Press(StageScore stage) => JourneyStages.CallWaves(
        stage,
        static wave => wave.Wave("plates on the bar, drones on the next")
            .Press(way: 128f)
            .Flight(x: 120f, after: 4f)
            .Marksmen(from: 110f, to: 210f, after: 5f)
            .Mirror(static side => side.One(kWeaver, x: 120f, after: 1f))
            .Bursts(x: 90f, after: 5f),
        static wave => wave.Wave("a cage floats through the gap: go in with the plates")
            .Cage(x: 160f, y: 130f)
            .Mirror(static side => side.One(kSentry, x: 40f, y: 70f))
            .Bursts(x: 110f, after: 5f)
            .From(ApDifficulty.kNormal, static more => more.One(kWeaver, x: 80f, after: 4f))
            .Swarm(rows: 4)
            .Press(way: 96f, after: 3f),
        static wave => wave.Wave("rockets down the lane that is left")
            .Press(way: 128f)
            .Stream(GmEnemyType.kI00, x: 150f, count: By(3, 4, 5, 6, 8), everyBeats: 1f, after: 2f)
            .Swarm(rows: 4, after: 3f)
            .From(ApDifficulty.kNormal, static more => more.Mirror(static side => side.One(kGunship, x: 100f, y: -60f, after: 4f))),
        static wave => wave.Wave("a swarm, feathers from both sides, and a bomb between them")
            .Swarm(rows: 5)
            .Marksmen(from: 210f, to: 110f, after: 5f)
            .Mirror(static side => side.One(GmEnemyType.kE02, x: -90f, y: -20f).Flight(x: 90f, after: 3f))
            .From(ApDifficulty.kNormal, static more => more.One(kMill, x: 160f, y: -120f, after: 3f))
            .Bearer(x: 160f, after: 2f),
        static wave => wave.Wave("a wheel of light behind the heaviest plates")
            .Press(way: 128f, GmEnemyType.kOG05)
            .One(kLightWheel, x: -30f, y: 60f)
            .Swarm(rows: 4, after: 2f)
            .Flight(x: 130f, after: 4f)
            .From(ApDifficulty.kNormal, static more => more.Mirrored(static side => side.One(kLightWheel, x: -30f, y: 110f, after: 4f))),
        static wave => wave.Wave("two cages, and the seam between them")
            .Mirror(static side => side.Cage(x: 80f, y: 140f))
            .Swarm(rows: 5, after: 2f)
            .Marksmen(from: 130f, to: 190f, after: 4f)
            .Bursts(x: 60f, after: 4f),
        static wave => wave.Wave("a red one between the plates: all shots for one lane")
            .Press(way: 128f)
            .One(kRedOne, x: 160f)
            .Mirror(static side => side.One(GmEnemyType.kE02, x: -90f, y: -40f, after: 2f))
            .From(ApDifficulty.kNormal, static more => more.One(kLightWheel, x: -30f, y: 80f, after: 3f))
            .Flight(x: 100f, after: 2f));

    /// <summary>
    /// The boss gets no orders here, and its escort is handed over as a function that MeetBoss can
    /// call with a wave.
    /// </summary>
    [LevelScript(Chapter5Levels.kFolder + "stage508_3")]
    public static void MeetBalls(StageScore stage)
    {
        stage.Shadow(false);
        JourneyStages.MeetBoss(stage, GmEnemyType.kBoss03ReCore, EnemyOrders.None, static escort => escort
            .Mirror(static side => side.One(kWeaver, x: 50f).Flight(x: 120f, after: 2f)));
    }

    /// <summary>Two plates from each side, so far toward the middle until the next bar.</summary>
    private static EnemyWave Press(
        this EnemyWave wave, float way, GmEnemyType plate = GmEnemyType.kOG04, float after = 0f)
    {
        // The wait and the slide together last exactly one bar. The speed is the way divided by
        // the frames: 128 / 40 is 3.2 a frame, so a plate that starts at -32 stops at 96, and its
        // reflection at 224.
        EnemyOrders slide = Blocks.Slide(90f, way / kSlideFrames, after: StageScore.kBar - kSlideFrames, kSlideFrames, kBlow);
        // Both plates of a side share one slide, so they move as a single wall, 68 apart in
        // height. The plate argument changes the lower one; the upper is kOG04 in each case.
        return wave.Mirror(side => side
            .One(plate, x: -32f, y: -20f, after, slide)
            .One(GmEnemyType.kOG04, x: -32f, y: -88f, after, slide));
    }

    /// <summary>
    /// The count is for one side. Twelve drones at half a beat each take five and a half beats to
    /// come in, longer than the bar in which they start.
    /// </summary>
    private static EnemyWave Flight(this EnemyWave wave, float x, float after) => wave.Mirror(side => side.Stream(
        GmEnemyType.kG01, x, count: By(5, 6, 8, 10, 12), everyBeats: 0.5f, after: after, orders: G00.Fly(speed: 3f, amplitude: 30f)));

    /// <summary>
    /// The caller names the height at which the cage is to float, not where it starts: y 130 puts
    /// it in at -120, and 140 at -110.
    /// </summary>
    private static EnemyWave Cage(this EnemyWave wave, float x, float y)
    {
        const float fall = 250f; // by which the station comes in
        return wave.One(GmEnemyType.kH02, x, y - fall);
    }
}
