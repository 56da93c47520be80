using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The core of the belt hides behind three walls, and each is opened in another way: past its end, in time, by its own hub.
/// Then all lights go out.
/// </summary>
internal static class Stage310
{
    private const float kBlock = 64f;
    private const float kFirstRow = -34f; // just outside
    private const float kBeatsPerRow = 2f;
    private const float kScrollSpeed = kBlock / (kBeatsPerRow * StageScore.kBeat);
    private const float kWallAbove = -120f;
    private const int kLastKeepers = 18; // the bar: nobody else is there when only shadows are left

    [LevelScript(Chapter3Levels.kFolder + "stage310_00")]
    public static void Silence(StageScore stage)
    {
        stage.ScrollSpeed(kScrollSpeed, over: StageScore.kBar);
        Chapter3Moods.Black.Write(stage, over: StageScore.kBar);
        Chapter3Views.Along.Write(stage, over: 2f * StageScore.kBar);
        stage.Bar(2).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage310_settings")]
    public static void Blacken(StageScore stage) => stage.Settings().Music("BOSS_03");

    [LevelScript(Chapter3Levels.kFolder + "stage310_01")]
    public static void OpenEnd(StageScore stage)
    {
        Chapter3Moods.Black.Accent(stage.Bar(1));
        Wall(stage, "a wall with an open end: go to the left, and shoot past it",
            "..ooo",
            "..ooo",
            ".oooo",
            ".o++o",
            ".oooo",
            ".o++o",
            ".oooo",
            "..ooo");
        Spokes(stage, "spokes turn over the open end: break the red ones before them", x: 50f);
        Swarm(stage.Bar(4), "all that a swarm fires comes to the ship: lead it to one side");
        Wall(stage.Bar(7), "the next is open on the right",
            "ooo..",
            "ooo..",
            "oooo.",
            "o++o.",
            "oooo.",
            "ooo..");
        Eggs(stage, "rings hatch over it: red ones again", x: 260f);
        Swarm(stage.Bar(9), "a swarm between the walls");
        stage.Bar(13).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage310_02")]
    public static void OpenInTime(StageScore stage)
    {
        stage.Bar(1);
        Shutter(stage, "a wall without a gap: wait a bar, and it parts");
        Spokes(stage, "spokes wait behind it", x: 160f);
        Drones(stage.Bar(2), "drones fly over it: worth a bomb", x: 60f);
        Wall(stage.Bar(3), "a lane in the middle: stay in it",
            "oo.oo",
            "oo.oo",
            "oo.oo",
            "oo.oo",
            "oo.oo",
            "oo.oo");
        Swarm(stage.Bar(4), "a swarm at the end of the lane");
        Shutter(stage.Bar(7), "another that parts in time");
        Swarm(stage, "with a swarm behind it");
        Drones(stage.Bar(8), "more drones", x: 110f);
        Eggs(stage, "rings hatch where it was", x: 160f);
        stage.Bar(13).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage310_03")]
    public static void OpenHub(StageScore stage)
    {
        Chapter3Moods.Rose.Write(stage, over: StageScore.kBar);
        stage.Bar(1).Wave("a wall that hangs on its hub: end that, and the way is free")
            .One(GmEnemyType.kOJ01, x: 160f, y: kWallAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kCrown));
        Drones(stage.Bar(2), "its drones: worth another bomb", x: 50f);
        Eggs(stage.Bar(3), "rings hatch behind the hub", x: 160f);
        Swarm(stage.Bar(4), "and a swarm");
        stage.Bar(5).Wave("two hubs turn against each other")
            .Mirror(side => side.One(GmEnemyType.kOJ01, x: 80f, y: kWallAbove, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: 0.5f)));
        Drones(stage.Bar(9), "all drones that are left", x: 100f);
        Spokes(stage.Bar(11), "the last guard, without a wall", x: 160f, redOnes: 3);
        Swarm(stage.Bar(12), "and the last swarm");
        stage.Bar(14).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.End();
    }

    /// <summary>Nothing but the way, and what lies on it.</summary>
    [LevelScript(Chapter3Levels.kFolder + "stage310_06")]
    public static void Darken(StageScore stage)
    {
        stage.EnemiesLeave();
        stage.CollectItems();
        Chapter3Moods.Unlit.Write(stage, over: StageScore.kBar);
        stage.Wave("all lights go out: breathe").Mirror(side => side.Garland(x: 110f, count: 6, width: 30f));
        stage.Bar(3).End();
    }

    /// <summary>It stops the ground by itself. Where only shadows are left, the soft ones of the chapter would stain them.</summary>
    [LevelScript(Chapter3Levels.kFolder + "stage310_10")]
    public static void Fight(StageScore stage)
    {
        stage.Shadow(false);
        Chapter3Moods.Black.Write(stage, over: StageScore.kBar);
        stage.Wave("the core of the belt: its blocks first, then its guards, then the balls about it")
            .One(GmEnemyType.kBoss03ReCoreChapter, x: 160f, y: 0f);
        stage.Wave("its blocks are silent, but their keepers are not")
            .Mirror(side => side.Row(kScout, (30f, 60f), (60f, 180f), count: By(1, 1, 2, 3, 4), everyBeats: 4f));
        for (int bar = 3; bar <= kLastKeepers; bar += 3) Swarm(stage.Bar(bar), "keepers come until the balls do");
        stage.Bar(kLastKeepers + 2).WaitUntilClear(); // not before the last of them is there: he would come when all is over
    }

    [LevelScript(Chapter3Levels.kFolder + "stage310_clear_wait")]
    public static void FlyOn(StageScore stage)
    {
        stage.Shadow(true).ScrollSpeed(3f, over: StageScore.kBar);
        Chapter3Moods.Belt.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(2).End();
    }

    /// <summary>
    /// Rows of blocks as the player sees them, the highest first: + a hard one, o four small ones. Each of these throws a few
    /// shots as it bursts, and the next turns them into items.
    /// </summary>
    private static void Wall(StageScore stage, string idea, params string[] rows)
    {
        EnemyWave wave = stage.Wave(idea);
        for (int row = 0; row < rows.Length; row++)
        {
            string cells = rows[^(row + 1)];
            for (int column = 0; column < cells.Length; column++)
            {
                float x = (column + 0.5f) * kBlock;
                float after = row * kBeatsPerRow;
                if (cells[column] == '+') wave.One(GmEnemyType.kOG00, x, kFirstRow, after);
                if (cells[column] == 'o') Four(wave, x, after);
            }
        }
    }

    private static void Four(EnemyWave wave, float x, float after)
    {
        const float apart = kBlock / 4f;
        wave.Row(GmEnemyType.kOG06, (x - apart, kFirstRow - apart), (x + apart, kFirstRow - apart), count: 2, after: after)
            .Row(GmEnemyType.kOG06, (x - apart, kFirstRow + apart), (x + apart, kFirstRow + apart), count: 2, after: after);
    }

    private static void Spokes(StageScore stage, string idea, float x, int redOnes = 5) =>
        RedOnes(stage.Wave(idea).One(GmEnemyType.kC09, x, y: -180f), x, redOnes);

    private static void Eggs(StageScore stage, string idea, float x) => RedOnes(stage.Wave(idea).One(GmEnemyType.kD05, x, y: -60f), x, count: 5);

    /// <summary>
    /// They hang before a great one that fills the air, one after the other: whoever fires at it breaks them, and all that flies is
    /// his.
    /// </summary>
    private static void RedOnes(EnemyWave wave, float x, int count) =>
        wave.Stream(kRedOne, x, count, everyBeats: 6f, y: 20f, after: 7f);

    /// <summary>A tide for the barrier.</summary>
    private static void Swarm(StageScore stage, string idea) => stage.Wave(idea)
        .Row(GmEnemyType.kA04, (90f, -60f), (230f, -40f), count: By(1, 2, 8, 9, 10), everyBeats: 0.5f);

    /// <summary>Blocks from side to side. A bar later both halves slide away from the middle, with a blow.</summary>
    private static void Shutter(StageScore stage, string idea)
    {
        const float slideFrames = 40f;
        const float blow = 8f;
        EnemyOrders part = Blocks.Slide(270f, kBlock / slideFrames, after: 2f * StageScore.kBar, slideFrames, blow);
        stage.Wave(idea).Mirror(side =>
        {
            for (int row = 0; row < 2; row++)
            {
                side.One(GmEnemyType.kOF00, x: 0.5f * kBlock, kFirstRow, after: row * kBeatsPerRow, orders: part)
                    .One(GmEnemyType.kOG00, x: 2f * kBlock, kFirstRow, after: row * kBeatsPerRow, orders: part);
            }
        });
    }
}
