/*
 * Writes the boss stage as nine level scripts: silence, music, four scripts of waves, a breath,
 * the fight and the flight out. The level list decides their order, not the numbers in their
 * names. The scripts hand nothing to each other directly, but look, speed and view carry over:
 * OneDoor accents the Shade that Silence wrote. Wall builds the moving walls of OneDoor, TwoDoors
 * and FlyOut out of single blocks, and SlideOnBar from TrueChapter3Waves times them to the bar.
 */
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;
using static Quorvane.Content.TrueChapter3Waves;

namespace Quorvane.Content;

/// <summary>
/// The core of the belt is awake, and so are its walls: their doors move. Then come blocks and drones, then fire alone, then
/// one breath in the dark.
/// </summary>
internal static class StageT310
{
    /// <summary>
    /// Width of a block, and also how far a wall slides. Five of them make 320, the width of the
    /// field, and one slide moves a wall by exactly one column.
    /// </summary>
    private const float kBlock = 64f;
    private const float kFirstRow = -34f; // just outside
    private const float kScrollSpeed = 1.5f;

    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_00")]
    public static void Silence(StageScore stage)
    {
        // Speed and look both take one bar to change, so they have settled when the script ends on
        // bar 2.
        stage.ScrollSpeed(kScrollSpeed, over: StageScore.kBar);
        TrueChapter3Moods.Shade.Write(stage, over: StageScore.kBar);
        stage.Bar(2).End();
    }

    /// <summary>
    /// The list plays this after Silence, so the boss music waits until that script's one bar is
    /// over.
    /// </summary>
    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_settings")]
    public static void Music(StageScore stage) => stage.Settings().Music("BOSS_03");

    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_01")]
    public static void OneDoor(StageScore stage)
    {
        TrueChapter3Moods.Shade.Accent(stage.Bar(1));
        // slideTo is the heading of the blocks, not of the door. At 270 they go left, from columns
        // 1 to 4 into 0 to 3, and so the gap passes from column 0 to column 4.
        stage.Wave("a wall with its door on the left; on the bar it is on the right").Wall(doorColumn: 0, slideTo: 270f);
        stage.Wave("those behind it").Walkers(x: 220f, after: 2f).One(kHeart, x: 60f, after: 4f);
        stage.Bar(4).Wave("from right to left").Wall(doorColumn: 4, slideTo: 90f).One(kGunship, x: 90f, after: 2f)
            .Splitters(x: 130f, y: 50f, after: 3f);
        stage.Bar(6).Wave("pieces through the door, and double rings").Splitters(x: 40f, y: 60f).One(kWeaver, x: 160f, after: 2f)
            .Mirror(static side => side.Drones(x: 70f, after: 2f));
        stage.Bar(8).Wave("a red one in the door: let the sky fill first").Bearer(kRedOne, x: 160f).LightHearts(x: 60f);
        stage.Bar(10).End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_02")]
    public static void TwoDoors(StageScore stage)
    {
        // The second wall comes three beats later, with its door on the other side and its slide
        // the other way. Bar 5 repeats the pair with the sides exchanged.
        stage.Bar(1).Wave("two walls that move against each other: their doors meet once")
            .Wall(doorColumn: 0, slideTo: 270f).Wall(doorColumn: 4, slideTo: 90f, after: 3f)
            .Mirror(static side => side.One(kHeart, x: 100f, after: 2f));
        stage.Bar(3).Wave("walkers look through both, and one brings a bomb").Walkers(x: 40f).Bearer(x: 270f, after: 4f);
        stage.Bar(5).Wave("once more, the other way").Wall(doorColumn: 4, slideTo: 90f).Wall(doorColumn: 0, slideTo: 270f, after: 3f);
        stage.Wave("a wheel of light rolls over the doors").One(kLightWheel, x: -10f, y: -60f, after: 2f);
        stage.Bar(7).Wave("pieces between the walls").Splitters(x: 60f, y: 80f).Walkers(x: 150f, after: 3f)
            .Mirror(static side => side.Drones(x: 50f, after: 2f));
        stage.Bar(9).Wave("red ones at both ends").Mirror(static side => side.Bearer(kRedOne, x: 40f)).LightHearts(x: 110f);
        stage.Bar(11).End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_04")]
    public static void BlocksAndDrones(StageScore stage)
    {
        TrueChapter3Moods.Halo.Write(stage, over: StageScore.kBar);
        stage.Bar(1).Wave("a wall that hangs on its hub, and nests beside it")
            .One(GmEnemyType.kOJ01, x: 160f, y: -120f, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: 0.6f))
            .Mirror(static side => side.One(GmEnemyType.kH04, x: 40f, after: 2f));
        stage.Bar(3).Wave("drones over the blocks: worth a bomb").Mirror(static side => side.Drones(x: 80f)).One(kHeart, x: 160f, after: 2f)
            .Splitters(x: 50f, y: 60f, after: 4f);
        stage.Bar(5).Wave("two hubs, and a nest between").One(GmEnemyType.kH04, x: 160f)
            .Mirror(static side => side.One(GmEnemyType.kOJ01, x: 75f, y: -120f, orders: GmEmySpec_OJ.Wall(BlockWall.kRing, turn: -0.6f)));
        stage.Bar(7).Wave("a bomb in the last gap").Bearer(x: 160f).Mirror(static side => side.Drones(x: 130f, after: 2f));
        stage.Bar(9).Wave("pieces, and more of their nests").Splitters(x: 40f, y: 60f).One(GmEnemyType.kH04, x: 160f, after: 1f)
            .Mirror(static side => side.Drones(x: 100f, after: 3f));
        stage.Bar(11).Wave("a red one takes what they have fired").One(kRedOne, x: 90f).LightHearts(x: 60f);
        stage.Bar(13).End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_05")]
    public static void OnlyFire(StageScore stage)
    {
        TrueChapter3Moods.Brass.Write(stage, over: StageScore.kBar);
        stage.ScrollSpeed(3f, over: StageScore.kBar);
        Chapter3Views.Along.Write(stage, over: 2f * StageScore.kBar);
        stage.Bar(1).Wave("no block is left to hide behind: mills").Mirror(static side => side.One(kMill, x: 60f, y: -120f));
        stage.Bar(3).Wave("hearts between the arms, and drones that nobody guards").Mirror(static side => side.Drones(x: 90f)).One(kHeart, x: 160f).One(kHeart, x: 160f, y: -90f, after: 4f);
        stage.Bar(5).Wave("gunships").Mirror(static side => side.One(kGunship, x: 110f)).Splitters(x: 60f, y: 110f, after: 3f);
        stage.Bar(7).Wave("pieces between them, and a bomb against them").Splitters(x: 40f, y: 60f).Bearer(kLantern, x: 160f, after: 4f)
            .Mirror(static side => side.Drones(x: 60f, after: 2f));
        stage.Bar(9).Wave("red ones: what hangs in the air is yours")
            .Mirror(static side => side.Bearer(kRedOne, x: 70f));
        // Four bars at most. End has no Bar before it, so the script is over as soon as the field
        // is empty or the time is up.
        stage.Bar(12).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_06")]
    public static void OneBreath(StageScore stage)
    {
        // The wait in OnlyFire can run out while enemies are still there. They are sent off first,
        // so that none is left to disturb the breath.
        stage.EnemiesLeave();
        stage.CollectItems();
        Chapter3Views.Over.Write(stage, over: 2f * StageScore.kBar);
        TrueChapter3Moods.Dark.Write(stage, over: StageScore.kBar);
        stage.Wave("all lights go out: breathe once").Mirror(static side => side.Garland(x: 110f, count: 6, width: 30f));
        stage.Bar(3).End();
    }

    /// <summary>It doesn't hide, as it does at night: its beat moves the walls, and the ground goes on below them.</summary>
    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_10")]
    public static void Fight(StageScore stage)
    {
        TrueChapter3Moods.Ember.Write(stage, over: 2f * StageScore.kBar);
        stage.ScrollSpeed(6f, over: 2f * StageScore.kBar);
        stage.Wave("the core, awake: doors that wander, a wheel with two doors, and knots of its four balls")
            .One(GmEnemyType.kBoss03ReCoreChapter, x: 160f, y: 0f, orders: KindsOfBoss3Re.Wake());
        // The waves of the fight hang on bars, not on the state of the boss: one comes every four
        // bars, from 5 to 25. Twenty drones half a beat apart take 9.5 beats to set out, on each
        // side.
        stage.Bar(5).Wave("drones flee along the walls: worth a bomb, and one comes with them")
            .Mirror(static side => side.Drones(x: 40f, count: 20)).Bearer(x: 50f, after: 4f);
        stage.Bar(9).Wave("a red one in the rain: let it fall, then break it").One(kRedOne, x: 60f);
        stage.Bar(13).Wave("more drones, and a bomb for them")
            .Mirror(static side => side.Drones(x: 40f, count: 20)).Bearer(x: 270f, after: 4f);
        stage.Bar(17).Wave("a red one beside the wheel, and pieces").One(kRedOne, x: 280f).Splitters(x: 40f, y: 60f);
        // Each after counts from the bar of the wave, not from the call before it. The bearer
        // comes at beat 4, ahead of the red one at beat 8, though it is written later.
        stage.Bar(21).Wave("the last drones").Mirror(static side => side.Drones(x: 40f, count: 20))
            .One(kRedOne, x: 40f, after: 8f).Bearer(x: 270f, after: 4f);
        stage.Bar(25).Wave("the last pieces").Splitters(x: 40f, y: 60f);
        // No limit is named here, unlike in OnlyFire. The boss came in a wave too, so the field
        // isn't clear while it lives.
        stage.Bar(27).WaitUntilClear();
    }

    /// <summary>
    /// The belt stays dark for as long as its core burns. Then its walls come loose, their doors move once more, and the way
    /// leads out into the sun. Nothing harms the ship any more.
    /// </summary>
    [LevelScript(TrueChapter3Levels.kFolder + "stageT310_clear_wait")]
    public static void FlyOut(StageScore stage)
    {
        stage.Shadow(true).ScrollSpeed(3.5f, over: StageScore.kBar);
        TrueChapter3Moods.Halo.Write(stage, over: StageScore.kBar);
        Chapter3Views.Low.Write(stage, over: 2f * StageScore.kBar);
        stage.CollectItems();
        TrueChapter3Moods.Sunlit.Write(stage.Bar(6), over: StageScore.kBar);
        // With bars: 1 a wall stops one bar after it comes, just as the next arrives with its door
        // where the last one ended: 0 to 4, then 4 to 0. Garlands at x 32 and 288 hang at the
        // centres of those two columns.
        stage.Wave("the walls come loose: their door is on the left, and on the bar on the right")
            .Wall(doorColumn: 0, slideTo: 270f, bars: 1).Mirror(static side => side.Garland(x: 32f, count: 8));
        stage.Bar(7).Wave("and back").Wall(doorColumn: 4, slideTo: 90f, bars: 1).Mirror(static side => side.Garland(x: 96f, count: 8));
        // A door in the middle doesn't change ends. Blocks at 32, 96, 224 and 288 move right to
        // 96, 160, 288 and 352: the gap goes from column 2 to 3, column 0 opens as well, and the
        // last block leaves the field.
        stage.Bar(8).Wave("the last one").Wall(doorColumn: 2, slideTo: 90f, bars: 1);
        // The last wall stops on this bar, and only then does the ground race. Speed and view both
        // take two bars, so they are done on bar 11, where the items are gathered.
        stage.Bar(9).ScrollSpeed(14f, over: 2f * StageScore.kBar);
        Chapter3Views.Away.Write(stage, over: 2f * StageScore.kBar);
        stage.Wave("nothing is left but light").Mirror(static side => side.Garland(x: 110f, count: 12));
        stage.Bar(11).CollectItems();
        stage.Bar(12).End();
    }

    /// <summary>Four blocks and a door. On the bar they slide by one, and the door is at the other end.</summary>
    private static EnemyWave Wall(this EnemyWave wave, int doorColumn, float slideTo, float after = 0f, int bars = 2)
    {
        const int columns = 5;
        // The blocks share one set of orders, so the wall moves as one. They cover 64 units in 40
        // frames, 1.6 a frame; with bars: 2 they set off 40 frames before the two bars are over.
        EnemyOrders slide = SlideOnBar(slideTo, kBlock, bars);
        for (int column = 0; column < columns; column++)
        {
            // The door is simply the column left out. A doorColumn outside 0 to 4 would give five
            // blocks and no way through.
            if (column == doorColumn) continue;
            // The type goes by column, not by place among the blocks: a wall with door 0 begins
            // with kOG00, one with door 4 begins with kOF00.
            GmEnemyType block = column % 2 == 0 ? GmEnemyType.kOF00 : GmEnemyType.kOG00;
            // Half a column more gives the centres 32, 96, 160, 224 and 288. One changes the wave
            // itself, so its result can be dropped here.
            wave.One(block, (column + 0.5f) * kBlock, kFirstRow, after, slide);
        }
        return wave;
    }
}
