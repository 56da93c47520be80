/*
 * Scripts two parts built around trios of the same returning enemy. Three places such a trio with
 * its companions and serves both parts, while Roll tilts the camera over two bars. Returns lays
 * trio upon trio with other enemies between them, and Ribs puts a large enemy over the fallen
 * places and waits for the field to clear before the last trio. Helpers write at the bar they are
 * given, so the caller has to set it first.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Three come at once from the first bar on, and their returns fill the field. End them high and together, or for good with
/// a bomb or a special; then keep one of the fallen places free.
/// </summary>
internal static class StageT405
{
    /// <summary>
    /// Upper limit for the fight under the ribs. It is far longer than the other waits here, which
    /// end after three and eight bars.
    /// </summary>
    private const float kLongestFight = 40f * StageScore.kBar;

    [LevelScript(TrueChapter4Levels.kFolder + "stageT405_1")]
    public static void Returns(StageScore stage)
    {
        TrueChapter4Settings.LookDown(stage, roll: 12f);
        TrueChapter4Settings.MoveLand(stage, up: 0f, right: 9f);
        stage.Bar(1).Banner();
        // The ends lie evenly about the middle: 60 and 260 put the trio at x 60, 160 and 260.
        // Later calls shift both ends to one side, which also decides where Three puts its
        // gunship.
        Three(stage, "three at once: the one that falls first comes back first", left: 60f, right: 260f, y: 0f);
        stage.Bar(6).Wave("heavy blocks hold the places where they fell")
            .Row(GmEnemyType.kOM01, (60f, -50f), (260f, -50f), count: 3)
            .One(GmEnemyType.kL01, x: 110f, after: 2f)
            .From(ApDifficulty.kVeryHard, static more => more.Mirror(static side => side.One(kHeart, x: 40f, after: 1f)));
        Three(stage.Bar(9), "three more, closer together: one blow for all", left: 110f, right: 210f, y: -20f);
        stage.Bar(13).Wave("an escort presses toward the wrecks")
            .One(GmEnemyType.kE01, x: -90f, y: 20f)
            .Mirrored(static side => side.One(GmEnemyType.kE01, x: -90f, y: -20f, after: 6f));
        // The row runs from right to left and slants down: (250, -20), (160, 0), (70, 20), at
        // beats 2, 3 and 4.
        stage.Bar(16).Wave("drones worth a bomb, and three that it ends for good")
            .Swarm(rows: 4)
            .Row(GmEnemyType.kE05, (250f, -20f), (70f, 20f), count: 3, everyBeats: 1f, after: 2f);

        // The view began with a roll of 12, so going to -12 swings it through 24 degrees.
        Roll(stage.Bar(20), to: -12f);
        stage.Wave("garlands while the land rolls over: breathe")
            .Mirror(static side => side.Garland(x: 110f, count: 8));
        Three(stage.Bar(22), "three over the edge", left: 40f, right: 200f, y: 10f);
        stage.Bar(25).Wave("a scout and a wheel hold the free side: its wreck goes on firing too")
            .One(kScout, x: 270f, y: 80f)
            .One(GmEnemyType.kL01, x: 230f, after: 3f);
        Three(stage.Bar(28), "and the other three, before the first are gone", left: 120f, right: 280f, y: -10f);
        // End follows without a bar of its own, so the part closes as soon as the field is clear,
        // or after three bars.
        stage.Bar(31).WaitUntilClear(atMost: 3f * StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    [LevelScript(TrueChapter4Levels.kFolder + "stageT405_2")]
    public static void Ribs(StageScore stage)
    {
        TrueChapter4Moods.Storm.Write(stage, over: StageScore.kBar);
        // The accent moves the score on to bar 2, and the roll, the speed and both waves below are
        // entered there too.
        TrueChapter4Moods.Storm.Accent(stage.Bar(2));
        Roll(stage, to: 8f);
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        stage.Wave("ribs close about three fallen places: keep one of them free")
            .One(GmEnemyType.kF05, x: 160f, y: -240f);
        // Shares its bar with the ribs, and its trio is complete after two beats, at x 60, 160 and
        // 260.
        stage.Wave("the three fall before it can be hit")
            .Row(GmEnemyType.kE05, (60f, 10f), (260f, -20f), count: 3, everyBeats: 1f)
            .One(kSentry, x: 100f, y: 90f)
            .Mirror(static side => side.One(kScout, x: 50f, y: 70f, after: 4f));
        stage.Bar(7).Wave("a bomb for them").Bearer(x: 270f);
        stage.Bar(8).Wave("two return beside it").Mirror(static side => side.One(GmEnemyType.kE05, x: 50f, after: 1f));
        stage.Bar(11).Wave("drones under the ribs").Swarm(rows: 4);
        // The last trio sets no bar and so waits until the field is clear or the limit has passed.
        // Placed earlier, it would mix with the fight.
        stage.Bar(13).WaitUntilClear(kLongestFight);
        Three(stage, "they never left: three for the last bomb", left: 70f, right: 250f, y: 0f);
        stage.Bar(14).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(15).End();
    }

    private static void Roll(StageScore stage, float to) =>
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: to, over: (ushort)(2f * StageScore.kBar));

    /// <summary>
    /// The interval shrinks with difficulty: 1 sends the trio at beats 0, 1 and 2, while 0 sends it
    /// in one moment. The scout mirrors the left end on a field 320 wide, so left 40 puts it at
    /// 280. The gunship takes the side the trio leaves free: 120 + 280 is more than 320 and gives x
    /// 84, while a centred trio gives 236.
    /// </summary>
    private static void Three(StageScore stage, string idea, float left, float right, float y) => stage.Wave(idea)
        .Row(GmEnemyType.kE05, (left, y), (right, y), count: 3, everyBeats: By(1f, 1f, 0.5f, 0.5f, 0f))
        .One(kScout, x: 320f - left, y: 70f, after: 1f)
        .From(ApDifficulty.kNormal, more => more.Until(
            ApDifficulty.kHard, wheel => wheel.One(GmEnemyType.kL01, x: (left + right) / 2f, after: 5f)))
        .From(ApDifficulty.kVeryHard, more => more.One(kGunship, x: left + right > 320f ? 84f : 236f, after: 5f));
}
