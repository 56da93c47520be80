/*
 * Builds a stage on the ground map of Stage106Ground, as four scripts: a departure, an arrival
 * that shows each kind of enemy by itself, a list of mixed waves, and a boss. Arrive and Burn each
 * choose the map for themselves, so neither relies on the other for it. The private helpers are of
 * two kinds. Streams and Hooks take the score and open a wave of their own, so the caller sets the
 * bar first; the others add enemies to a wave that is already open and return it, so that calls
 * can be chained.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Back in the first street, which burns. Fortresses stand there in chains, and the blast of one lights the next: start a
/// chain at its far end, and the fire runs past the whole crowd.
/// </summary>
internal static class Stage506
{
    /// <summary>
    /// The attribute on Ground puts the folder before this name, while Map is given the bare name.
    /// Both use the constant, so a new name needs one change.
    /// </summary>
    private const string kGround = "stage506_ground";
    private const float kRoof = 32f; // the middle of the outer chips

    /// <summary>Nothing was built here since.</summary>
    [LevelMap(Chapter5Levels.kFolder + kGround)]
    public static readonly SMP_HEAD Ground = Stage106Ground.Map;

    [LevelScript(Chapter5Levels.kFolder + "stage506_0")]
    public static void Depart(StageScore stage) =>
        JourneyStages.Depart(stage, Chapter5Memories.Street, "CHAPTER_05", Stage106Ground.kScrollSpeed);

    /// <summary>White light fades, and everything is where it was in the first night.</summary>
    [LevelScript(Chapter5Levels.kFolder + "stage506_1")]
    public static void Arrive(StageScore stage)
    {
        stage.Demo(GmDemoEventType.kStage506Begin).Map(kGround);
        stage.Bar(1).Banner();
        Streams(stage.Bar(2, beat: 3f), "the first streams of all, as soon as they can be seen: aside, not back");
        stage.Bar(4).Wave("a chain: light it at its far end").Chain(x: 70f, step: (60f, -65f), links: 3);
        Hooks(stage.Bar(5), "hooks out of the side streets, as ever");
        stage.Bar(7).Wave("what breaks into four, and into sixteen").Splitters(x: 90f);
        stage.Bar(8, beat: 3f).Wave("the lamp: go where it has burst").One(GmEnemyType.kB03, x: 160f);
        Streams(stage.Bar(10), "streams under the lamp");
        // The new light takes one bar from bar 11 on, so it has fully come when the accent falls
        // on bar 12. No Bar follows, so End stands at bar 12 too.
        Chapter5Memories.StreetOnFire.Write(stage.Bar(11), over: StageScore.kBar);
        Chapter5Memories.StreetOnFire.Accent(stage.Bar(12));
        stage.End();
    }

    [LevelScript(Chapter5Levels.kFolder + "stage506_2")]
    public static void Burn(StageScore stage)
    {
        stage.Map(kGround);
        // Each function gets the score and writes one group of waves. They are static and can't
        // capture locals of Burn, so what they need has to be a constant such as kRoof, or come
        // from a static helper.
        JourneyStages.CallWaves(
            stage,
            static wave => wave.Wave("a chain through a crowd")
                .Chain(x: 70f, step: (57f, -60f), links: 4)
                .Rings(x: 230f, after: 3f)
                .Trickle(count: 4, after: 5f)
                .Splitters(x: 110f, after: 2f),
            static wave =>
            {
                Hooks(wave, "hooks over broken ones");
                // Hooks has written a wave of its own, and no Bar lies between, so this one starts
                // together with it.
                wave.Wave("and they break on").Splitters(x: 70f).Trickle(count: 4, after: 5f).Drones(x: 120f, after: 3f).Rings(x: 110f, after: 4f)
                    .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 230f, y: -80f, after: 2f));
            },
            static wave => wave.Wave("silos on both roofs: stand where their darts have just been")
                .Mirror(static side => side.Darts(kRoof))
                .Rings(x: 160f, after: 4f)
                .Trickle(count: 4, after: 6f)
                .Splitters(x: 130f, after: 1f),
            static wave => wave.Wave("the last link is a fortress with two pods")
                .Chain(x: 250f, step: (-60f, -65f), links: 3)
                .One(GmEnemyType.kOI06, x: 90f, y: -250f)
                .Bursts(x: 60f, after: 5f)
                .Trickle(count: 4, after: 6f)
                .Rings(x: 160f, after: 2f)
                .Splitters(x: 100f, after: 3f),
            static wave =>
            {
                Streams(wave, "streams, and a gunship fans through them");
                // The gunship comes after 2, just when the second stream in Streams begins on the
                // other side.
                wave.Wave("from the middle").One(kGunship, x: 160f, after: 2f).Splitters(x: 60f, after: 3f).Drones(x: 40f, after: 4f)
                    .Rings(x: 250f, after: 4f);
            },
            static wave => wave.Wave("two chains that meet: one spark is enough")
                .Mirror(static side => side.Chain(x: 60f, step: (35f, -55f), links: 3))
                .Drones(x: 150f, after: 2f)
                .Trickle(count: 4, after: 5f)
                .Rings(x: 90f, after: 6f)
                .Rings(x: 230f, after: 3f)
                .Splitters(x: 80f, after: 4f),
            static wave => wave.Wave("a lamp over the crowd, and a bomb")
                .One(GmEnemyType.kB03, x: 90f, y: -20f)
                .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 230f, y: -100f, after: 4f))
                .Splitters(x: 120f, after: 3f)
                .Trickle(count: 4, after: 5f)
                .Rings(x: 160f, after: 6f)
                .Bearer(x: 160f, after: 4f));
    }

    [LevelScript(Chapter5Levels.kFolder + "stage506_3")]
    public static void Pursue(StageScore stage) =>
        JourneyStages.MeetBoss(
            stage, GmEnemyType.kBoss01ReCore, KindsOfBoss1Re.Pursue(), static escort => escort.Mirror(static side => side.Bearer(x: 90f)), lanterns: 2);

    /// <summary>Fortresses so close to each other that one blast after another goes through all of them.</summary>
    private static EnemyWave Chain(this EnemyWave wave, float x, (float X, float Y) step, int links)
    {
        // Callers pass a negative step.Y, so the first fortress is the lowest and each further
        // link waits higher up.
        const float first = -40f;
        // The number of steps, not of fortresses. With links 3, By chooses among 1, 1, 2, 2 and 3,
        // which gives two to four fortresses. Callers pass 3 or 4; with 2 the lowest choice would
        // be 0, and both ends of the row would fall on one point.
        int last = By(links - 2, links - 2, links - 1, links - 1, links);
        // Row takes both ends, so the far end has to move with the count, or the gaps would widen
        // and a blast might no longer reach the next. From x 70 with step (60, -65) and last 3,
        // the four stand from (70, -40) to (250, -235), one step apart.
        return wave.Row(GmEnemyType.kOI07, (x, first), (x + last * step.X, first + last * step.Y), count: last + 1);
    }

    /// <summary>Each is worth twenty-one.</summary>
    private static EnemyWave Splitters(this EnemyWave wave, float x, float after = 0f) => wave
        .One(GmEnemyType.kA12, x, y: 60f, after: after)
        .From(ApDifficulty.kNormal, more => more.Mirrored(side => side.One(GmEnemyType.kA12, x, y: 60f, after: after)));

    /// <summary>They fly down both walls, into whatever burns there.</summary>
    private static EnemyWave Drones(this EnemyWave wave, float x, float after) => wave.Mirror(side => side.Bow(x, count: 10, width: 30f, after: after));

    /// <summary>
    /// Burn calls it inside Mirror with kRoof, so the throwers stand at 32 and 288, and the scouts
    /// follow at 72 and 248.
    /// </summary>
    private static EnemyWave Darts(this EnemyWave wave, float x) => wave
        .One(GmEnemyType.kEmC01, x, y: 40f, orders: Spawners.Throw(every: 12f, count: By(4, 5, 6, 8, 10), heading: 150f))
        .One(kScout, x: x + 40f, y: 60f, after: 2f);

    /// <summary>
    /// The reflected stream, at x 250, starts two beats after the one at x 100. With a count of 2
    /// the first is over by then; with 8 they overlap for most of their length.
    /// </summary>
    private static void Streams(StageScore stage, string idea) => stage.Wave(idea)
        .Stream(GmEnemyType.kA04, x: 100f, count: By(2, 3, 3, 6, 8), everyBeats: 1f)
        .Mirrored(static side => side.Stream(GmEnemyType.kA04, x: 70f, count: By(2, 3, 3, 6, 8), everyBeats: 1f, after: 2f));

    /// <summary>
    /// Both streams start 40 outside the edges, at -40 and 360. At half a beat each, 12 of them
    /// take five and a half beats to come in, and 7 take three.
    /// </summary>
    private static void Hooks(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.Stream(GmEnemyType.kC02, x: -40f, y: 60f, count: By(7, 8, 9, 10, 12), everyBeats: 0.5f))
        .One(kScout, x: 160f, y: 70f, after: 2f);
}
