/*
 * Scripts a flight over conveyor belts in two parts: Belts sets up speed and look, and Play runs
 * the waves. Blocks come from Belt and Lane, while Chapter4Belts moves the ground they seem to lie
 * on, so its calls must match the waves in bar and direction. Halt splits Play: before it the
 * ground scrolls and belts fly along, and after it the ground stands still for two reactor fights.
 * Each fight ends in a bounded wait, and then the score moves on.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The belts are so full that no shot reaches what is behind them. Clear one and keep it clear, then move along with its gap.
/// </summary>
internal static class StageT408
{
    /// <summary>
    /// Distance from block to block, which sets the length of a belt: 12 blocks make 792, about two
    /// and a half times the field's width of 320.
    /// </summary>
    private const float kBlock = 66f; // and hardly a gap behind it
    /// <summary>
    /// Limits both reactor fights, so changing it lengthens or shortens the two alike.
    /// </summary>
    private const float kReactorBars = 13f;

    [LevelScript(TrueChapter4Levels.kFolder + "stageT408_0")]
    public static void Belts(StageScore stage)
    {
        // The same kFlight is handed to flying blocks in Belt. The two have to agree, or blocks
        // and ground would drift apart.
        stage.Settings().ScrollSpeed(Chapter4Belts.kFlight);
        Chapter4Belts.Look(stage, isToLeft: true);
    }

    [LevelScript(TrueChapter4Levels.kFolder + "stageT408_1")]
    public static void Play(StageScore stage)
    {
        stage.Bar(1).Banner();
        stage.Wave("a full belt: open it where you stand, and go with the gap")
            .One(kScout, x: 100f, y: 60f)
            .Belt(Chapter4Belts.kLower, speed: 1.2f, isFlying: true, after: 1f)
            .One(GmEnemyType.kB05, x: 220f, after: 2f);
        stage.Bar(4).Wave("flowers behind it")
            .One(kFlower, x: 100f, orders: A03.Glide())
            .One(kHeart, x: 240f, after: 2f);
        // Nine blocks instead of twelve make this belt 594 long, and at speed 1.6 it is also past
        // sooner.
        stage.Bar(7).Wave("a carrier above a second belt, faster than the first")
            .One(GmEnemyType.kM01, x: -240f, y: 30f)
            .Belt(Chapter4Belts.kUpper, speed: 1.6f, blocks: 9, isFlying: true, kind: GmEnemyType.kOK03);
        stage.Bar(10).Wave("drones between the belts").Bows().Guards(y: 80f)
            .One(kGunship, x: 160f, y: -60f, after: 2f);

        // From here on the belts leave out isFlying, because the ground no longer moves and the
        // blocks need just their own speed.
        Halt(stage.Bar(13));
        stage.Wave("the ground stands still: breathe").Mirror(static side => side.Garland(x: 70f, count: 6, width: 20f));
        Chapter4Belts.Run(stage.Bar(15), isToLeft: true);
        // The reactor takes much longer to beat than a passing wave, so its belt has 27 blocks,
        // 1782 in length.
        stage.Wave("a reactor behind a full belt: keep one gap open, and go round with it")
            .One(GmEnemyType.kGC06, x: 160f, y: 120f, orders: GmEmySpec_GC.AtOnce())
            .Belt(Chapter4Belts.kLower, speed: 1.2f, blocks: 27)
            .From(ApDifficulty.kVeryHard, static more => more.Mirror(static side => side.One(GmEnemyType.kB05, x: 50f, after: 6f)));
        // The delay of Guards adds to its own: from hard on, scouts come at beats 4 and 7, the
        // second 30 lower. The gunships follow at beats 8 and 12.
        stage.Bar(18).Wave("its guard on both sides: they look through the same gap").One(kHeart, x: 60f).Guards(y: 70f, after: 4f)
            .One(kGunship, x: 270f, y: -60f, after: 8f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kGunship, x: 50f, y: -60f, after: 12f));
        Chapter4Belts.Run(stage.Bar(23), isToLeft: true);
        // Whoever does not end the reactor in time still moves on after thirteen bars.
        stage.Bar(24).WaitUntilClear(atMost: kReactorBars * StageScore.kBar);
        stage.CollectItems();

        Chapter4Belts.EndRun(stage.Bar(25), isToLeft: true);
        // Carriers sends the first from x -312 at y 20, and the second from the other side two
        // beats later at y -20.
        stage.Wave("on to the next reactor")
            .Carriers(y: 20f)
            .Belt(Chapter4Belts.kLower, speed: 1.6f);
        // Six bars from 27 reach bar 33, where TurnDown takes over. Moving one without the other
        // would leave a gap or an overlap.
        Chapter4Belts.Run(stage.Bar(27), isToLeft: true, bars: 6f);
        stage.Bar(29).Wave("a heart on its way").One(kHeart, x: 90f).Guards(y: 110f)
            .One(kGunship, x: 230f, y: -60f, after: 2f);
        TrueChapter4Moods.Copper.Write(stage.Bar(32), over: StageScore.kBar);
        TrueChapter4Moods.Copper.Accent(stage.Bar(33));
        stage.Bar(33);
        // Measured from the middle, so that the mirrored lanes lie equally far from the reactor at
        // x 160. Each sends 12 blocks at 2.5 beats, the last after 27.5 beats.
        stage.Wave("the view has turned, and the belts come down on both sides of the second reactor")
            .One(GmEnemyType.kGC06, x: 160f, y: 150f, orders: GmEmySpec_GC.AtOnce())
            .Mirror(static side => side.Lane(x: 160f - Chapter4Belts.kSeamToBelt));
        // Takes its bar as an argument, and the next wave sets its own, so nothing here depends on
        // where it leaves the score.
        Chapter4Belts.TurnDown(stage, fromBar: 33);
        stage.Bar(36).Wave("the last of its guard").One(kHeart, x: 260f).Guards(y: 70f, after: 4f)
            .One(kGunship, x: 50f, y: -60f, after: 8f);
        stage.Bar(40).WaitUntilClear(atMost: kReactorBars * StageScore.kBar);

        // Sets no bar, so the ground starts to move again as soon as the second reactor's wait is
        // over, and the carriers come with it.
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        stage.Wave("out into the open: carriers in pairs, and nothing to hide behind")
            .Carriers(y: 20f);
        stage.Bar(44).Wave("the last pair, and a red one between them")
            .Carriers(y: 50f)
            .One(kRedOne, x: 160f, after: 4f)
            .One(kGunship, x: 70f, y: -60f, after: 6f)
            .From(ApDifficulty.kHard, static more => more.One(GmEnemyType.kB05, x: 50f, after: 2f));
        stage.Bar(48).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(49).End();
    }

    /// <summary>From one edge to the other without a gap. The blocks swallow what the ship fires.</summary>
    private static EnemyWave Belt(
        this EnemyWave wave, float y, float speed, int blocks = 12, bool isFlying = false, float after = 0f,
        GmEnemyType kind = GmEnemyType.kEmOF01) =>
        wave.Mirrored(side => side.Load(kind, y, blocks, kBlock, speed, isFlying ? Chapter4Belts.kFlight : 0f, after));

    /// <summary>Blocks on a belt that comes down.</summary>
    private static EnemyWave Lane(this EnemyWave wave, float x) => wave.Stream(
        GmEnemyType.kOK03, x, count: 12, everyBeats: 2.5f, y: -40f, orders: Blocks.Slide(180f, speed: 1.2f, after: 0f, frames: 0f));

    /// <summary>Side by side, the second half a bar later and higher.</summary>
    private static EnemyWave Carriers(this EnemyWave wave, float y) => wave
        .One(GmEnemyType.kM01, x: -312f, y)
        .Mirrored(side => side.One(GmEnemyType.kM01, x: -312f, y - 40f, after: 2f));

    /// <summary>From hard on, one on each side and not both at once.</summary>
    private static EnemyWave Guards(this EnemyWave wave, float y, float after = 0f) => wave.From(ApDifficulty.kHard, more => more
        .One(kScout, x: 60f, y, after)
        .One(kScout, x: 260f, y + 30f, after + 3f));

    /// <summary>On the beat all of it comes to rest, but for what is on its way.</summary>
    private static void Halt(StageScore stage)
    {
        // Light and ground come to rest within the same bar. The score itself stays at bar 13,
        // where the garlands are entered next.
        TrueChapter4Moods.Dust.Write(stage, over: StageScore.kBar);
        TrueChapter4Moods.Dust.Accent(stage);
        stage.ScrollSpeed(0f, over: StageScore.kBar);
    }
}
