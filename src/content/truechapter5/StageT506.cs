using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The street remembers. Its fortresses stand in chains again, but now the weak link is the far one, and the fire runs toward
/// the ship: break a near link to stop it, or let it take the small ones first.
/// </summary>
internal static class StageT506
{
    private const string kGround = "stageT506_ground";
    private const float kFuse = 60f; // the life of the link that burns first
    private const float kNearLink = 620f;
    private const float kRoof = 32f; // the middle of the outer chips

    [LevelMap(TrueChapter5Levels.kFolder + kGround)]
    public static readonly SMP_HEAD Ground = Stage106Ground.Map;

    [LevelScript(TrueChapter5Levels.kFolder + "stageT506_0")]
    public static void Depart(StageScore stage) =>
        JourneyStages.Depart(stage, TrueChapter5Memories.Street, TrueChapter5Settings.kMusic, Stage106Ground.kScrollSpeed);

    /// <summary>White light fades, and it is noon in the first street.</summary>
    [LevelScript(TrueChapter5Levels.kFolder + "stageT506_1")]
    public static void Arrive(StageScore stage)
    {
        stage.Demo(GmDemoEventType.kStage506Begin).Map(kGround);
        stage.Bar(1).Banner();
        stage.Bar(2).Wave("small ones over both roofs, as soon as they can be seen").Breakers(x: 50f).Bearer(x: 160f, after: 1f);
        stage.Bar(3).Wave("a fuse: it burns from above, along the left roof").Fuse(x: 60f, links: 3).Breakers(x: 110f, after: 3f);
        stage.Bar(5).Wave("a lamp over the crossing: go where it has burst").One(GmEnemyType.kB03, x: 200f).Breakers(x: 60f, after: 3f);
        stage.Bar(8).Wave("a fuse on the other side, and darts out of the side streets")
            .Mirrored(static side => side.Fuse(x: 60f, links: 4).Darts(after: 2f))
            .Breakers(x: 100f, after: 4f);
        TrueChapter5Memories.StreetAtNoon.Write(stage.Bar(10), over: StageScore.kBar);
        TrueChapter5Memories.StreetAtNoon.Accent(stage.Bar(11));
        stage.End();
    }

    [LevelScript(TrueChapter5Levels.kFolder + "stageT506_2")]
    public static void BurnBack(StageScore stage)
    {
        stage.Map(kGround);
        JourneyStages.CallWaves(
            stage,
            static wave => wave.Wave("a fuse between small ones: let it take them")
                .Fuse(x: 130f, links: 3).Help(x: 250f).Breakers(x: 70f).One(kFlower, x: 60f, after: 4f, orders: A03.Glide())
                .Company(kGunship, x: 220f, after: 3f),
            static wave => wave.Wave("darts under a lamp")
                .One(GmEnemyType.kB03, x: 160f).Darts(after: 1f).Help(x: 250f, after: 3f)
                .RoofGuns(after: 4f),
            static wave => wave.Wave("two fuses burn to the middle: stop one")
                .Mirror(static side => side.Fuse(x: 50f, links: 3, lean: 50f)).Breakers(x: 120f, after: 1f)
                .One(kRedOne, x: 160f, after: 4f).RoofGuns(after: 3f),
            static wave => wave.Wave("a red one over a crowd, and a bomb")
                .One(kRedOne, x: 160f, after: 2f).Breakers(x: 50f)
                .Mirror(static side => side.One(kFlower, x: 70f, after: 1f, orders: A03.Glide())).Bearer(x: 160f, after: 4f),
            static wave => wave.Wave("from below, as once in the night: rise behind it")
                .One(GmEnemyType.kA16, x: 160f, y: 600f).Bearer(x: 200f, after: 2f).Breakers(x: 40f).Breakers(x: 80f, y: 120f, after: 3f)
                .RoofGuns(after: 5f),
            static wave => wave.Wave("the longest fuse ends at a fortress with two pods")
                .One(GmEnemyType.kOI06, x: 160f, y: -60f).Fuse(x: 80f, links: 3, lean: 60f).Breakers(x: 60f, after: 2f)
                .Help(x: 250f, after: 4f));
    }

    [LevelScript(TrueChapter5Levels.kFolder + "stageT506_3")]
    public static void WalkAgain(StageScore stage) => JourneyStages.MeetBoss(
        stage, GmEnemyType.kBoss01ReCore, KindsOfBoss1Re.Walk(), static escort => escort.Breakers(x: 50f).Breakers(x: 100f, after: 3f), lanterns: 14,
        static company => company.Help(x: 110f).One(GmEnemyType.kB04, x: -240f, y: 60f), barsPerLantern: 9f);

    /// <summary>Links so close that a blast lights the next one. The higher one stands, the less it can take.</summary>
    private static EnemyWave Fuse(this EnemyWave wave, float x, int links, float lean = 0f)
    {
        const float reach = 85f;
        for (int i = 0; i < links; i++)
        {
            float rate = i / (links - 1f);
            wave.One(
                GmEnemyType.kOI08, x + lean * rate, y: -20f - reach * i,
                orders: OI08.Last(VclMath.Lerp(kNearLink, kFuse, rate)));
        }
        return wave;
    }

    /// <summary>The guns of the first night, for the best players: low and blue, so that the lamps stay the only ones above.</summary>
    private static EnemyWave RoofGuns(this EnemyWave wave, float after) => wave.From(
        ApDifficulty.kVeryHard, more => more.Mirror(side => side.One(GmEnemyType.kGA01, kRoof, after: after)));

    private static EnemyWave Darts(this EnemyWave wave, float after) => wave.One(
        GmEnemyType.kEmC01, x: 20f, y: 40f, after, Spawners.Throw(every: 12f, count: By(5, 6, 7, 8, 10), heading: 150f));
}
