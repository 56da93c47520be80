using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// The heart of the belt hides behind three walls, and each is opened in another way: past its end, in time, by its own heart.
/// Then all lights go out.
/// </summary>
internal static class Stage310
{
    private const float kBlock = 64f;
    private const float kFirstRow = -34f; // just outside
    private const float kBeatsPerRow = 2f;
    private const float kScrollSpeed = kBlock / (kBeatsPerRow * StageScore.kBeat);
    private const float kWallAbove = -120f;
    private const int kLastKeepers = 26; // the bar: nobody else is there when only shadows are left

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
            ".####",
            ".#++#",
            ".####");
        stage.Wave("those whom it covers").Hunters(after: 2f)
            .One(GmEnemyType.kA02, x: 210f, y: 60f)
            .Row(GmEnemyType.kA18, (120f, 100f), (270f, 110f), count: By(1, 2, 2, 3, 4), everyBeats: 2f, after: 3f)
            .One(GmEnemyType.kA20, x: 100f, after: 8f);
        Wall(stage.Bar(4), "the next is open on the right",
            "####.",
            "#++#.");
        stage.Wave("and has a gunship behind it").One(GmEnemyType.kB01, x: 110f);
        Sparks(stage.Bar(6), "sparks through both ends", x: 30f);
        Lantern(stage, "a red one between the walls: let the air fill, then break it", x: 160f);
        stage.Bar(8).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage310_02")]
    public static void OpenInTime(StageScore stage)
    {
        stage.Bar(1);
        Shutter(stage, "a wall without a gap: wait a bar, and it parts");
        stage.Wave("double rings behind it").Hunters(after: 2f).One(GmEnemyType.kA20, x: 160f);
        Drones(stage.Bar(2), "drones fly over it: worth a bomb", x: 60f);
        Lantern(stage, "with a lantern of their own", x: 40f);
        Shutter(stage.Bar(4), "again, with fans behind it");
        Fans(stage, "be in the middle when it opens", x: 120f);
        Drones(stage.Bar(5), "more of them", x: 110f);
        Lantern(stage, "and their lantern", x: 280f);
        stage.Bar(6).Wave("a wheel of light rolls over the shutters").Hunters().One(GmEnemyType.kH01, x: 110f, y: -60f);
        Shutter(stage.Bar(7), "and the last");
        Lantern(stage, "a red one shows when it opens", x: 160f);
        stage.Bar(9).End();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage310_03")]
    public static void OpenHeart(StageScore stage)
    {
        Chapter3Moods.Rose.Write(stage, over: StageScore.kBar);
        stage.Bar(1).Wave("a wall that hangs on its heart: end that, and the way is free").Hunters(after: 4f)
            .One(GmEnemyType.kOJ01, x: 160f, y: kWallAbove, orders: KindsOfOJ.Wall(BlockWall.kCrown))
            .Mirror(side => side.One(GmEnemyType.kA18, x: 40f, y: 60f, after: 4f));
        Lantern(stage, "with a lantern on one side", x: 40f);
        Drones(stage.Bar(3), "its drones: worth another bomb", x: 50f);
        stage.Bar(4).Wave("two hearts turn against each other").Hunters(after: 4f)
            .Mirror(side => side.One(GmEnemyType.kOJ01, x: 80f, y: kWallAbove, orders: KindsOfOJ.Wall(BlockWall.kRing, turn: 0.5f)));
        Lantern(stage, "a lantern between them", x: 160f);
        Drones(stage.Bar(6), "and all that are left", x: 100f);
        Lantern(stage.Bar(7), "what hangs in the air is yours", x: 160f);
        stage.Bar(9).WaitUntilClear(atMost: 4f * StageScore.kBar);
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
        stage.Wave("the heart of the belt: its blocks first, then its guards, then the balls about it")
            .One(GmEnemyType.kBoss03ReCoreChapter, x: 160f, y: 0f);
        stage.Bar(2).Wave("its blocks are silent, but their keepers are not")
            .Mirror(side => side.Row(GmEnemyType.kA18, (30f, 60f), (60f, 180f), count: By(1, 1, 2, 3, 4), everyBeats: 4f));
        Lantern(stage, "nor is their lantern", x: 40f);
        Drones(stage.Bar(3), "drones that the blocks let out: worth a bomb", x: 40f);
        for (int bar = 5; bar <= kLastKeepers; bar += 3) Lantern(stage.Bar(bar), "keepers come until the balls do", x: 280f);
        stage.WaitUntilClear();
    }

    [LevelScript(Chapter3Levels.kFolder + "stage310_clear_wait")]
    public static void FlyOn(StageScore stage)
    {
        stage.Shadow(true).ScrollSpeed(3f, over: StageScore.kBar);
        Chapter3Moods.Belt.Write(stage, over: StageScore.kBar);
        stage.CollectItems();
        stage.Bar(2).End();
    }

    /// <summary>Rows of blocks as the player sees them, the highest first: # a block, + a hard one.</summary>
    private static void Wall(StageScore stage, string idea, params string[] rows)
    {
        EnemyWave wave = stage.Wave(idea);
        for (int row = 0; row < rows.Length; row++)
        {
            string cells = rows[^(row + 1)];
            for (int column = 0; column < cells.Length; column++)
            {
                if (cells[column] == '.') continue;
                GmEnemyType block = cells[column] == '+' ? GmEnemyType.kOG00 : GmEnemyType.kOF00;
                wave.One(block, (column + 0.5f) * kBlock, kFirstRow, after: row * kBeatsPerRow);
            }
        }
    }

    /// <summary>From hard on flowers open beside it, so that there is more to take.</summary>
    private static void Lantern(StageScore stage, string idea, float x) => stage.Wave(idea).Hunters().Hunters(y: 100f, after: 6f).Harvest(lantern: x)
        .From(ApDifficulty.kHard, static more => more.Mirror(static side => side.One(GmEnemyType.kA03, x: 50f)));

    /// <summary>Blocks from side to side. A bar later both halves slide away from the middle, with a blow.</summary>
    private static void Shutter(StageScore stage, string idea)
    {
        const float slideFrames = 40f;
        const float blow = 8f;
        EnemyOrders part = KindsOfObjects.Slide(270f, kBlock / slideFrames, after: 2f * StageScore.kBar, slideFrames, blow);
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
