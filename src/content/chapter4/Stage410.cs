using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// A ship as large as a town rolls over the plain. Drones fly beside it for as long as it has guns; then the wreck opens, and
/// the core comes out into a land on fire.
/// </summary>
internal static class Stage410
{
    private const int kFlights = 12;
    private const int kBarsPerFlight = 4;

    [LevelScript(Chapter4Levels.kFolder + "stage410_1")]
    public static void Fight(StageScore stage)
    {
        Chapter4Moods.Evening.Write(stage, over: StageScore.kBar);
        Chapter4Settings.LookOver(stage);
        stage.Music("BOSS");
        stage.Wave("bow, stern, core: before the bow there is a calm lane at the lower left")
            .One(GmEnemyType.kBoss04ReCore, x: 160f, y: 0f);
        for (int flight = 0; flight < kFlights; flight++)
        {
            stage.Bar(4 + flight * kBarsPerFlight);
            if (flight == 3) Chapter4Moods.Smoke.Write(stage, over: StageScore.kBar);
            if (flight == 6) Chapter4Moods.Fire.Write(stage, over: StageScore.kBar);
            if (flight % 2 == 0) Drones(stage);
            else Boats(stage);
        }
        stage.Bar(4 + kFlights * kBarsPerFlight).WaitUntilClear();
    }

    [LevelScript(Chapter4Levels.kFolder + "stage410_clear_wait")]
    public static void FlyOn(StageScore stage)
    {
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(2).End();
    }

    private static void Drones(StageScore stage) => stage
        .Wave("drones on both sides, and yellow lamps that harm nobody, end all shots and leave the most").Bows()
        .Stream(kLantern, x: 30f, count: 2, everyBeats: 8f, after: 2f)
        .One(kLantern, x: 290f, after: 6f)
        .Until(ApDifficulty.kEasy, static few => few.One(kHeart, x: 280f))
        .Escort()
        .From(ApDifficulty.kNormal, static more => more
            .Mirror(static side => side.One(kScout, x: 36f, y: 110f, after: 2f)))
        .From(ApDifficulty.kHard, static more => more.One(kHeart, x: 280f).One(kRedOne, x: 40f, after: 8f));

    private static void Boats(StageScore stage) => stage
        .Wave("a swarm, and a red one behind it: let the air fill with shots, then break it").Swarm(rows: 5)
        .Row(kHeart, (50f, -40f), (230f, -60f), count: 1)
        .One(kRedOne, x: 280f, after: 6f)
        .Row(kLantern, (30f, -40f), (290f, -40f), count: 2, everyBeats: 5f, after: 7f)
        .Escort()
        .From(ApDifficulty.kNormal, static more => more.Row(
            GmEnemyType.kA05, (60f, 60f), (260f, 90f), count: By(0, 0, 4, 4, 5), everyBeats: 1f, after: 2f))
        .From(ApDifficulty.kHard, static more => more.Mirror(static side => side.One(kWeaver, x: 40f, after: 2f)));

    /// <summary>From normal on some of it fires: one that breaks into pieces, and two pairs that glide in, look at the ship and are gone.</summary>
    private static EnemyWave Escort(this EnemyWave wave) => wave
        .Mirror(static side => side.Garland(x: 60f, count: 18, width: 25f, after: 4f))
        .From(ApDifficulty.kNormal, static more => more
            .One(GmEnemyType.kA12, x: 60f, y: 80f, after: 3f)
            .Mirror(static side => side
                .One(GmEnemyType.kA22, x: 20f, after: 6f, orders: A22.GlideTo(40f, 200f))
                .One(GmEnemyType.kA22, x: 60f, after: 7f, orders: A22.GlideTo(100f, 110f))));
}
