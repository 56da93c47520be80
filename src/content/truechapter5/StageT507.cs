/*
 * Lays out a stage as four level scripts: a departure, an arrival, a climb of six waves and a boss
 * fight. The arrival is scored here bar by bar, while the others hand their settings and waves to
 * JourneyStages. Arrival and climb each lay the ground before they call an enemy. The private wave
 * helpers add to the wave they are given and return it, so they chain with the shared ones.
 */
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The town remembers. Searchlights leave one strip free, and boats come down in it on rails like ladders: climb between two
/// beams, rung by rung, while somebody steps on the rungs.
/// </summary>
internal static class StageT507
{
    /// <summary>
    /// Used twice: with the folder in front it registers the map, and bare it tells
    /// Chapter2Ground.Lay which map to lay. Keep both on this constant, or the two names drift
    /// apart.
    /// </summary>
    private const string kGround = "stageT507_ground";

    [LevelMap(TrueChapter5Levels.kFolder + kGround)]
    public static readonly SMP_HEAD Ground = Chapter2Ground.Docks;

    [LevelScript(TrueChapter5Levels.kFolder + "stageT507_0")]
    public static void Depart(StageScore stage) =>
        JourneyStages.Depart(stage, TrueChapter5Memories.Town, TrueChapter5Settings.kMusic, scrollSpeed: 2f);

    [LevelScript(TrueChapter5Levels.kFolder + "stageT507_1")]
    public static void Arrive(StageScore stage)
    {
        LayGround(stage);
        stage.Bar(1).Banner();
        stage.Wave("they step on the beat, and fire in the pauses").Steppers(y: 60f).Bearer(x: 110f, after: 2f);
        // Ladder takes 30 off its x and adds 40, so 110 gives boats at 80 and 150. The second
        // starts 2 beats after the first, or 5 with the last value of By.
        stage.Bar(3).Wave("rails from two heights: a ladder").Ladder(x: 110f).Help(x: 250f, after: 3f)
            .Company(kWeaver, x: 220f, after: 2f);
        stage.Bar(5).Wave("one light: aim its strip before it shuts").Searchlight(x: 160f).Steppers(y: 60f, after: 3f);
        // No light is called here. The words lean on the one from bar 5, so keep these two waves
        // in this order.
        stage.Bar(8).Wave("a ladder in the light").Ladder(x: 130f).Bearer(x: 250f, after: 3f)
            .Company(kGunship, x: 220f, after: 1f);
        // The new mood takes one bar to come in, so the accent in bar 11 falls when it is
        // complete.
        TrueChapter5Memories.TownAtNoon.Write(stage.Bar(10), over: StageScore.kBar);
        TrueChapter5Memories.TownAtNoon.Accent(stage.Bar(11));
        stage.End();
    }

    [LevelScript(TrueChapter5Levels.kFolder + "stageT507_2")]
    public static void Climb(StageScore stage)
    {
        LayGround(stage);
        // Each delay counts from the start of its own wave, not from the enemy before it: in the
        // fifth wave the second light comes 8 beats after the first, and the steppers at 4 come
        // between them.
        JourneyStages.CallWaves(
            stage,
            static wave => wave.Wave("a strip on the left, with a ladder in it")
                .Searchlight(x: 80f).Ladder(x: 90f, after: 6f).Bearer(x: 250f, after: 4f)
                .Steppers(y: 50f, after: 4f).Company(kWeaver, x: 230f, after: 2f),
            static wave => wave.Wave("steps on the rungs")
                .Steppers(y: 50f).Steppers(y: 110f, after: 6f).Bearer(x: 60f, after: 4f).Ladder(x: 100f, after: 2f)
                .Company(kGunship, x: 250f, after: 3f),
            static wave => wave.Wave("a strip on the right, and a lantern over it")
                .Searchlight(x: 240f).Ladder(x: 230f, after: 5f).Help(x: 250f, after: 9f)
                .Company(kWeaver, x: 90f, after: 2f).Company(kGunship, x: 160f, after: 6f),
            static wave => wave.Wave("a yellow lantern in a crowd ends all shots")
                .One(kLantern, x: 160f, after: 3f).Steppers(y: 60f).Mirror(static side => side.Bearer(x: 70f, after: 5f)).Ladder(x: 160f, after: 4f)
                .Company(kGunship, x: 90f, after: 6f).Company(kGunship, x: 230f, after: 8f),
            static wave => wave.Wave("two lights: only what both leave free is safe")
                .Searchlight(x: 80f).Searchlight(x: 240f, after: 8f).Bearer(x: 160f, after: 2f).Help(x: 160f, after: 10f)
                .Steppers(y: 60f, after: 4f),
            static wave => wave.Wave("a ladder as wide as the town, and a lantern in it")
                .Ladder(x: 70f).Ladder(x: 250f, after: 6f).Help(x: 160f, after: 8f).Bearer(x: 60f, after: 4f)
                .Company(kWeaver, x: 160f, after: 2f).Steppers(y: 60f, after: 8f));
    }

    /// <summary>Both its wings, which no other stage shows: all of it would be too much after such a climb.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT507_3")]
    public static void MeetBattleship(StageScore stage) => JourneyStages.MeetBoss(
        stage, GmEnemyType.kBoss02ReCore, KindsOfBoss2Re.ShowWings(), static escort => escort.Steppers(y: 50f)
            .Mirror(static side => side.Help(x: 90f)), lanterns: 16,
        static company => company
            .Help(x: 160f).Bearer(kLantern, x: 160f, y: -160f).Company(kGunship, x: 90f).Company(kScout, x: 230f, y: 60f), barsPerLantern: 10f);

    private static void LayGround(StageScore stage) => Chapter2Ground.Lay(stage, kGround, chipsPerBar: 3f);

    /// <summary>Boats at two heights, whose rails stand beside each other.</summary>
    private static EnemyWave Ladder(this EnemyWave wave, float x, float after = 0f) => wave
        .One(GmEnemyType.kD03, x - 30f, y: -120f, after)
        .One(GmEnemyType.kD03, x + 40f, y: -40f, after + By(2f, 2f, 2f, 2f, 5f));

    /// <summary>
    /// Only the left one is placed, and Mirror adds its counterpart. Two calls make two rows, as in
    /// the climb with y 50 and, 6 beats later, y 110.
    /// </summary>
    private static EnemyWave Steppers(this EnemyWave wave, float y, float after = 0f) =>
        wave.Mirror(side => side.One(GmEnemyType.kA25, x: 90f, y, after));

    private static EnemyWave Searchlight(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kD04, x, y: -90f, after: after);
}
