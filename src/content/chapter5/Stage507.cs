/*
 * Runs a town stage on the Boulevard map in which enemies that close one side of the street
 * alternate with lamps and searchlights. Arrive shows each pairing in a bar of its own, TakeTurns
 * mixes them in a list of waves, and MeetTwins calls the boss. Arrive and TakeTurns both begin
 * with LayGround, so they share one map and one pace. The helpers fix the enemy type, its starting
 * height and its orders, and leave the side and the delay to the caller. Steppers, Rays and Rails
 * add nothing below normal, so a wave has to work without them.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Back in the town. Scissors and searchlights take turns: leave the scissors on the side on which the lane is going to open.
/// Lamps glow there a moment before.
/// </summary>
internal static class Stage507
{
    /// <summary>
    /// LayGround looks the map up by this name, and the attribute on Ground registers it with the
    /// folder in front. The two have to agree.
    /// </summary>
    private const string kGround = "stage507_ground";

    [LevelMap(Chapter5Levels.kFolder + kGround)]
    public static readonly SMP_HEAD Ground = Chapter2Ground.Boulevard;

    [LevelScript(Chapter5Levels.kFolder + "stage507_0")]
    public static void Depart(StageScore stage) => JourneyStages.Depart(stage, Chapter5Memories.Town, "CHAPTER_05", scrollSpeed: 2f);

    [LevelScript(Chapter5Levels.kFolder + "stage507_1")]
    public static void Arrive(StageScore stage)
    {
        LayGround(stage);
        stage.Bar(1).Banner();
        // The two stand at 70 and 250, the same distance from the middle at 160.
        stage.Wave("green lights step left, right, left, as they always did")
            .Mirror(static side => side.One(GmEnemyType.kA25, x: 70f, y: 60f));
        // The sides come from the numbers: 40 is left of the middle at 160, and 220 is right of
        // it. The lamps have no delay and the scissors have 1, so the light shows before anything
        // closes. Swap the sides of one without the other and the lamps point to the wrong lane.
        stage.Bar(3).Wave("lamps on the left, so the scissors close on the right").Lamps(x: 40f).Scissors(x: 220f, after: 1f);
        stage.Bar(5).Wave("drones in the bow of the old square").Bow(x: 110f, count: By(8, 9, 10, 12, 14)).Bursts(x: 60f, after: 3f).Rings(x: 230f, after: 1f);
        // The reflection covers the lamps alone, which move to 280. The searchlight stands outside
        // the function and stays at 120.
        stage.Bar(7).Wave("lamps on the right, and a searchlight: pull its lane there")
            .Mirrored(static side => side.Lamps(x: 40f))
            .Searchlight(x: 120f, after: 1f);
        // The count is for one side, and Mirror doubles it: 4 makes eight tanks, and 10 makes
        // twenty.
        stage.Bar(9).Wave("tanks out of both streets").Mirror(static side => side.Convoy(By(4, 5, 6, 8, 10)));
        // One bar of change from bar 11 on, so the accent on bar 12 meets the finished light.
        Chapter5Memories.TownOnFire.Write(stage.Bar(11), over: StageScore.kBar);
        Chapter5Memories.TownOnFire.Accent(stage.Bar(12));
        stage.End();
    }

    [LevelScript(Chapter5Levels.kFolder + "stage507_2")]
    public static void TakeTurns(StageScore stage)
    {
        LayGround(stage);
        // The first and third waves are the same trap on opposite sides. Lamps at 40 and scissors
        // at 220 become 280 and 100, because both calls stand in one Mirrored function; take one
        // of them out and the signal no longer fits the lane. What is added from normal on there,
        // such as the scissors at 200, stands outside that function and is not reflected. In the
        // fifth wave the searchlight comes after 1 and the scissors after 4, so the lane is there
        // before it is cut.
        JourneyStages.CallWaves(
            stage,
            static wave => wave.Wave("scissors, and the lane opens on the left")
                .Lamps(x: 40f)
                .Scissors(x: 220f, after: 1f)
                .Bow(x: 70f, count: 10, after: 3f)
                .Steppers(after: 4f)
                .Bursts(x: 60f, after: 6f)
                .Rings(x: 160f, after: 2f)
                .Rails(x: 90f, after: 5f),
            static wave => wave.Wave("a light over the left street, with a crowd in it, and rings over the other")
                .Searchlight(x: 90f)
                .Rings(x: 230f, after: 2f)
                .Mirror(static side => side.Bow(x: 110f, count: 10, width: 30f, after: 2f))
                .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 160f, y: -70f, after: 6f).One(kGunship, x: 250f, y: -110f, after: 8f)),
            static wave => wave.Wave("now on the right, and quicker")
                .Mirrored(static side => side.Lamps(x: 40f).Scissors(x: 220f, after: 1f))
                .Searchlight(x: 230f, after: 5f)
                .Bursts(x: 90f, after: 4f)
                .Rings(x: 90f, after: 2f)
                .From(ApDifficulty.kNormal, static more => more.Scissors(x: 200f, after: 4f).One(kGunship, x: 90f, y: -60f, after: 6f)),
            static wave => wave.Wave("tanks, and the lantern that ends all shots")
                .Mirror(static side => side.Convoy(By(5, 6, 8, 10, 12)))
                .One(GmEnemyType.kA25, x: 160f, y: 60f)
                .Bursts(x: 120f, after: 5f)
                .From(ApDifficulty.kNormal, static more => more.Mirror(static side => side.One(kGunship, x: 70f, y: -80f, after: 2f)))
                .Rays(x: 100f, after: 3f)
                .Rings(x: 230f, after: 4f)
                .One(kLantern, x: 160f, after: 4f)
                .Bearer(x: 80f, after: 5f),
            static wave => wave.Wave("both at once: into the lane, and out by the hinge")
                .Lamps(x: 110f)
                .Searchlight(x: 160f, after: 1f)
                .Scissors(x: 240f, after: 4f)
                .Bow(x: 50f, count: 12, after: 4f)
                .Rings(x: 70f, after: 2f)
                .Bursts(x: 80f, after: 6f),
            static wave => wave.Wave("the crossing: boats on rails between the steps")
                .Mirror(static side => side.One(GmEnemyType.kD03, x: 70f, y: -60f).One(GmEnemyType.kA25, x: 120f, y: 40f, after: 2f))
                .Bursts(x: 40f, after: 5f)
                .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 160f, y: -100f, after: 4f))
                .Rings(x: 160f, after: 3f)
                .Bow(x: 160f, count: 14, width: 90f, after: 2f));
    }

    /// <summary>
    /// Two separate functions go to MeetBoss. The escort comes on every difficulty, with a scout
    /// and a bow of 12 on each side. The company is empty below normal, since both Steppers and the
    /// gunship ask for normal.
    /// </summary>
    [LevelScript(Chapter5Levels.kFolder + "stage507_3")]
    public static void MeetTwins(StageScore stage) => JourneyStages.MeetBoss(
        stage, GmEnemyType.kBoss02ReCore, KindsOfBoss2Re.ShowEscort(), static escort => escort
            .Mirror(static side => side.One(kScout, x: 60f, y: 70f).Bow(x: 110f, count: 12, after: 2f)), lanterns: 3, static company => company
                .Steppers().From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 160f)));

    /// <summary>
    /// The pace of the ground is set here for both scripts that use it. Call it before the first
    /// wave is written, as they do.
    /// </summary>
    private static void LayGround(StageScore stage) => Chapter2Ground.Lay(stage, kGround, chipsPerBar: 3f);

    /// <summary>They burst where the ship had better be a moment later.</summary>
    private static EnemyWave Lamps(this EnemyWave wave, float x, float after = 0f) => wave.Row(
        GmEnemyType.kG02, (x, 230f), (x, 380f), count: By(2, 3, 3, 4, 4), after: after, orders: G02.Glow(2f * StageScore.kBeat));

    /// <summary>From normal on two step through whatever the others leave free.</summary>
    private static EnemyWave Steppers(this EnemyWave wave, float after = 0f) => wave
        .From(ApDifficulty.kNormal, more => more.Mirror(side => side.One(GmEnemyType.kA25, x: 90f, y: 50f, after: after)));

    /// <summary>From normal on guns on both roofs, whose rays sweep the street one after the other: walk before them.</summary>
    private static EnemyWave Rays(this EnemyWave wave, float x, float after) => wave.From(ApDifficulty.kNormal, more => more
        .One(GmEnemyType.kGA03, x, after: after, orders: GA03.Sweep())
        .Mirrored(side => side.One(GmEnemyType.kGA03, x, after: after + 4f, orders: GA03.Sweep())));

    /// <summary>From normal on a boat closes the street that the others leave open, but for the lane between its rails.</summary>
    private static EnemyWave Rails(this EnemyWave wave, float x, float after) => wave
        .From(ApDifficulty.kNormal, more => more.One(GmEnemyType.kD03, x, y: -90f, after: after));

    /// <summary>
    /// The callers' x decides which side is shut, and lamps belong on the opposite one. It starts
    /// above the screen, so some time passes between its delay and its effect.
    /// </summary>
    private static EnemyWave Scissors(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kD02, x, y: -80f, after: after);

    /// <summary>
    /// It starts ten higher than the scissors, so equal delays don't bring both in at the same
    /// moment.
    /// </summary>
    private static EnemyWave Searchlight(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kD04, x, y: -90f, after: after);
}
