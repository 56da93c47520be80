/*
 * Scores two levels: Courtyard, where wings swing from fixed hinges between keepers and falling
 * stones, and BothEnds, where two large enemies are fought in turn. Keepers and Rubble open waves
 * for Courtyard, and BothEnds borrows Keepers for its second fight. Wing and Stones only add
 * enemies to an open wave, and Rubble is Stones with company. Courtyard runs on bar numbers to its
 * end, but BothEnds has to wait for a clear screen before it can go on.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The gate of the town, seen from inside. Its wings open from the middle and drive the ship to the edge, so the calm is at
/// their hinges. Two motherships hold its ends, one after the other.
/// </summary>
internal static class StageT205
{
    /// <summary>
    /// The hinges are reflections of each other, 64 + 256 = 320. Move both, or the wings no longer
    /// match.
    /// </summary>
    private const float kLeftHinge = 64f;
    private const float kRightHinge = 256f;

    [LevelScript(TrueChapter2Levels.kFolder + "stageT205_1")]
    public static void Courtyard(StageScore stage)
    {
        TrueChapter2Moods.Gatehouse.Write(stage);
        stage.Bar(1).Banner();
        Keepers(stage, "a keeper, a fan and its counter: step out, step back", x: 110f);
        stage.Bar(3).Wave("the left wing opens: wait at its hinge").Wing(kLeftHinge);
        // Rubble drops Stones from the first x to the second. On the easier levels a sentry stands
        // where the row ends, at y 90 and so already on the screen, and the slow heart comes where
        // the row began, behind the stones.
        Rubble(stage.Bar(5), "stones fall out of it", from: 130f, to: 280f);
        stage.Bar(7).Wave("and the right one: change hinges").Wing(kRightHinge);
        Keepers(stage.Bar(9), "a keeper between", x: 90f);
        // The second wing follows the first by 4, on the fifth difficulty by 8. The low pair after
        // the sun comes in keeps the same distance.
        stage.Bar(11).Wave("both wings, one after the other: the middle is nobody's").Bearer(x: 160f)
            .Wing(kLeftHinge, after: 1f)
            .Wing(kRightHinge, after: By(5f, 5f, 5f, 5f, 9f));
        Rubble(stage.Bar(14), "the lintel cracks", from: 50f, to: 270f);
        Keepers(stage.Bar(16), "two keepers at two heights", x: 220f);
        stage.Bar(18).Wave("garlands in the doorway: breathe").Mirror(static side => side.Garland(x: 100f, count: 8));

        LetTheSunIn(stage);
        // LetTheSunIn has left the stage on bar 20, and this wave starts there.
        stage.Wave("now the wings stand low, and their hinges are beside you")
            .Wing(kRightHinge, y: -30f)
            .Wing(kLeftHinge, y: -90f, after: By(4f, 4f, 4f, 4f, 8f));
        Rubble(stage.Bar(22), "all that was carved over it", from: 270f, to: 60f);
        Keepers(stage.Bar(24), "the keepers leave their posts", x: 70f);
        stage.Wave("with a bomb").Bearer(x: 200f, after: 3f);
        stage.Bar(27).Wave("a wing in the middle turns you out to either side").Wing(x: 160f);
        Rubble(stage.Bar(28), "stones on both sides of it", from: 40f, to: 280f);
        Keepers(stage.Bar(30), "and the last guard", x: 240f);
        stage.Bar(33).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(TrueChapter2Levels.kFolder + "stageT205_2")]
    public static void BothEnds(StageScore stage)
    {
        stage.CollectItems();
        stage.Wave("what is left of the wall").Mirror(static side => side.One(kHeart, x: 90f, y: 10f));
        stage.Bar(2).Wave("the far end: two spirals, and you between them").One(GmEnemyType.kF07, x: 160f, y: -200f);
        stage.Bar(3).Wave("while it can't be hurt").Stones(from: 60f, to: 260f);
        // No atMost here, unlike in Courtyard: the noon mood and the second fight belong after the
        // first enemy is gone, and must not start over it.
        stage.Bar(6).WaitUntilClear();

        TrueChapter2Moods.Noon.Write(stage, over: StageScore.kBar);
        TrueChapter2Moods.Noon.Accent(stage);
        stage.ScrollSpeed(7f, over: StageScore.kBar);
        stage.CollectItems();
        Keepers(stage, "somebody covers the near end", x: 100f);
        stage.Wave("who brings a bomb").Bearer(x: 60f, after: 2f);
        // Keepers and the bearer come first, so there is something to shoot and a bomb to take
        // before the fountain.
        stage.Bar(7, beat: 3f).Wave("a fountain over the ship: its water comes down at both sides").One(GmEnemyType.kF00, x: 160f, y: -200f)
            .One(kLantern, x: 60f, after: 16f);
        stage.Bar(9).Wave("its spray").Stones(from: 280f, to: 40f);
        stage.Bar(11).WaitUntilClear();
        stage.CollectItems();
        // Stands behind the wait and the collecting, so the level can't close while the fountain
        // still runs.
        stage.Bar(11, beat: 3f).End();
    }

    /// <summary>The gate stands open, and the ship is through on the beat.</summary>
    private static void LetTheSunIn(StageScore stage)
    {
        // Two bars from bar 20, so the camera is still when the rubble falls on bar 22.
        const ushort riseFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter2Moods.Opened.Write(stage.Bar(19), over: StageScore.kBar);
        TrueChapter2Moods.Opened.Accent(stage.Bar(20));
        stage.ScrollSpeed(4f, over: StageScore.kBeat);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 58f, -30f), lookAt: new Point3f(0f, 0f, 30f), over: riseFrames);
    }

    /// <summary>
    /// The fifth difficulty lifts the start by 50, from -70 to -120. A y given by the caller is
    /// lifted too, so -30 and -90 become -80 and -140 and stay 60 apart.
    /// </summary>
    private static EnemyWave Wing(this EnemyWave wave, float x, float y = -70f, float after = 0f) =>
        wave.One(GmEnemyType.kD02, x, y - By(0f, 0f, 0f, 0f, 50f), after);

    /// <summary>
    /// The second keeper is the reflection of the first, 60 lower and 3 later: for x 110 it comes
    /// at 210. The heart takes that same side 2 before it.
    /// </summary>
    private static void Keepers(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(kGunship, x, y: -80f)
        .Until(ApDifficulty.kHard, more => more.One(kGunship, x: 320f - x, y: -20f, after: 3f))
        .SlowHeart(320f - x, after: 1f);

    /// <summary>And archers, who were hidden in the wall.</summary>
    private static void Rubble(StageScore stage, string idea, float from, float to) => stage.Wave(idea)
        .Stones(from, to)
        .Until(ApDifficulty.kHard, more => more.One(kSentry, to, y: 90f, after: 1f))
        .SlowHeart(from, after: 2f)
        .ForBeginners(more => more.RoofLookout(to, after: 4f));

    /// <summary>
    /// Five stones half a beat apart fall within 2 beats, six within 2.5. The fifth difficulty
    /// sends four, a whole beat apart, within 3.
    /// </summary>
    private static EnemyWave Stones(this EnemyWave wave, float from, float to) => wave.Row(
        GmEnemyType.kOA04, from: (from, -40f), to: (to, -40f), count: By(5, 5, 6, 6, 4), everyBeats: By(0.5f, 0.5f, 0.5f, 0.5f, 1f));
}
