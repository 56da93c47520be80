/*
 * Plays the second stage of the fifth true chapter in one script. Play sets its waves bar by bar
 * on the StageScore; TurnRed changes light, speed and camera at bar 20 and leaves the score at bar
 * 21, where Play goes on. Difficulty works in two ways: By picks counts and delays inside a wave,
 * as in Trickle and Hunters, while Until and From decide whether an enemy comes at all. Light and
 * speed are turned back only after the last wait.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// What stands still on this lake is hit. Streams and pendulums leave only small steps, and hunters come for whoever stays.
/// One thing is calm: keep it for later, and with one blow the lake is empty.
/// </summary>
internal static class StageT502
{
    /// <summary>
    /// With Mirror this gives two rows that cross: Hunters runs from 40 to 280, and its flipped
    /// twin from 280 to 40, so hunters enter at both shores at once.
    /// </summary>
    private const float kShore = 40f;

    [LevelScript(TrueChapter5Levels.kFolder + "stageT502_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(2f);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 66f, -22f), lookAt: new Point3f(0f, 0f, 28f));
        stage.Bar(1).Banner();
        // Trickle takes its count and its spacing from the same column of By, so the two belong
        // together: five shooters half a beat apart take 2 beats from first to last, four at a
        // full beat take 3, and two take 1.
        stage.Wave("two streams that follow: small steps, never back")
            .Trickle(x: 70f)
            .Mirrored(static side => side.Trickle(x: 70f, after: 3f));
        stage.Bar(3).Wave("a pendulum, wide below and narrow above").One(GmEnemyType.kD01, x: 160f, y: -60f)
            .Company(GmEnemyType.kL01, x: 70f, after: 4f);
        stage.Bar(6).Wave("hunters for whoever stays: only fire holds them up").Hunters(x: 60f).Bearer(x: 250f, after: 2f)
            .One(kFlower, x: 230f, after: 1f, orders: A03.Glide());
        // The x of Hunters is the end where the row begins. From 280 it runs to 40, right to left,
        // behind gunners that are written from left to right.
        stage.Bar(8).Wave("gunners along the shore, and hunters behind them").Gunners(from: 30f, to: 200f).Hunters(x: 280f, after: 3f);
        // Different heights, -20 and -100, and a delay of 2 or 4 put the pendulums out of step;
        // with the same start they would swing together and leave no gap. From kVeryHard the
        // second one does not come.
        stage.Bar(10).Wave("two pendulums that swing against each other: step when they part")
            .One(GmEnemyType.kD01, x: 90f, y: -20f)
            .Until(ApDifficulty.kHard, static more => more.One(GmEnemyType.kD01, x: 230f, y: -100f, after: By(2f, 2f, 2f, 4f, 4f)))
            .Trickle(x: 30f, after: 8f)
            .Company(GmEnemyType.kL01, x: 240f, after: 6f);
        stage.Bar(14).Wave("this is calm: leave it alone, and let the lake fill").One(GmEnemyType.kOL00, x: 240f)
            .Gunners(from: 290f, to: 120f, after: 1f)
            .Hunters(x: 80f, after: 4f);
        stage.Bar(16).Wave("a post at each shore, and streams between them").Posts(y: 80f).Trickle(x: 110f, after: 2f)
            .One(GmEnemyType.kJ01, x: -60f, y: 40f, after: 4f);
        stage.Bar(19).Wave("garlands over smooth water: breathe, and gather")
            .Mirror(static side => side.Garland(x: 70f, count: 10, width: 30f));

        TurnRed(stage);
        // Starts at -60, outside the left edge. The flipped one starts at 320 + 60 = 380, just as
        // far outside the right, and 60 lower, so the two do not sweep the same height.
        stage.Wave("waves from the left, waves from the right: the water itself is restless now")
            .One(GmEnemyType.kJ01, x: -60f, y: 30f)
            .Mirrored(static side => side.One(GmEnemyType.kJ01, x: -60f, y: 90f, after: 6f))
            .Trickle(x: 160f, after: 1f);
        stage.Bar(25).Wave("hunters out of the haze, from both shores")
            .Mirror(static side => side.Hunters(x: kShore)).Bearer(x: 160f, after: 4f)
            .One(kFlower, x: 90f, after: 2f, orders: A03.Glide());
        stage.Bar(27).Wave("a pendulum over the rings").One(GmEnemyType.kD01, x: 160f, y: -40f).Bearer(x: 60f, after: 2f)
            .Trickle(x: 40f, after: 5f).Company(GmEnemyType.kL01, x: 250f, after: 3f);
        stage.Bar(30).Wave("the calm comes back: one blow takes all of it, but only one").One(GmEnemyType.kOL00, x: 80f)
            .Hunters(x: 260f, after: 2f)
            .From(ApDifficulty.kVeryHard, static more => more.One(GmEnemyType.kB07, x: 250f, after: 3f, orders: B07.Post(270f, 100f)));
        // Up to kNormal three pendulums come, at 60, 260 and 160; at kHard the middle one is
        // missing; from kVeryHard only the first is left, and a kJ01 from the right joins it.
        stage.Bar(32).Wave("pendulums, and no place that all of them leave alone for long")
            .One(GmEnemyType.kD01, x: 60f, y: -60f)
            .Until(ApDifficulty.kHard, static more => more.One(GmEnemyType.kD01, x: 260f, y: -60f, after: By(2f, 2f, 2f, 4f, 4f)))
            .From(ApDifficulty.kVeryHard, static more => more.Mirrored(static side => side.One(GmEnemyType.kJ01, x: -60f, y: 60f, after: 3f)))
            .Until(ApDifficulty.kNormal, static more => more.One(GmEnemyType.kD01, x: 160f, y: -130f, after: 8f));
        // At 160 both ends of the row of hunters fall together, since 320 - 160 is 160 again: they
        // come down one behind the other in the middle.
        stage.Bar(35).Wave("and everybody else").Trickle(x: 30f).Hunters(x: 160f, after: 2f).Company(kGunship, x: 80f, after: 3f)
            .One(kFlower, x: 260f, after: 2f, orders: A03.Glide(isOtherWay: true));
        stage.Bar(38).Wave("now strike").One(GmEnemyType.kOL00, x: 160f)
            .One(kFlower, x: 50f, orders: A03.Glide())
            .Gunners(from: 40f, to: 280f, after: 4f)
            .Scouts(after: 8f);
        stage.Bar(41).WaitUntilClear(atMost: 6f * StageScore.kBar);
        // Light and scroll go back over one bar, from 41 to the end at 42. Written before the
        // wait, they would calm the lake while enemies may still be on it.
        TrueChapter5Moods.Lake.Write(stage, over: StageScore.kBar);
        stage.ScrollSpeed(1f, over: StageScore.kBar).CollectItems();
        stage.Bar(42).End();
    }

    /// <summary>The sun has reached the water.</summary>
    private static void TurnRed(StageScore stage)
    {
        // The fade and the faster scroll share bar 20; the accent then moves the score to 21,
        // where the camera starts its two bars and the next wave of Play comes in.
        TrueChapter5Moods.Blood.Write(stage.Bar(20), over: StageScore.kBar);
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        TrueChapter5Moods.Blood.Accent(stage.Bar(21));
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(14f, 60f, -26f), lookAt: new Point3f(-4f, 0f, 28f),
            over: (ushort)(2f * StageScore.kBar));
    }

    /// <summary>One behind the other, and each aims at where the ship is now.</summary>
    private static EnemyWave Trickle(this EnemyWave wave, float x, float after = 0f) =>
        wave.Stream(GmEnemyType.kA05, x, count: By(5, 5, 4, 4, 2), everyBeats: By(0.5f, 0.5f, 1f, 1f, 1f), after: after);

    /// <summary>
    /// The ends lie as far from the left edge as from the right, 60 and 260 for an x of 60. A
    /// fourth hunter therefore makes the row denser and not wider, and lasts one beat longer.
    /// </summary>
    private static EnemyWave Hunters(this EnemyWave wave, float x, float after = 0f) =>
        wave.Row(GmEnemyType.kN00, (x, -40f), (320f - x, -40f), count: By(3, 3, 3, 4, 4), everyBeats: 1f, after: after);
}
