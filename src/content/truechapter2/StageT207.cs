/*
 * Scores one level from four kinds of wave that keep coming back: Lamps, Swallows, Glints and
 * Towers. Play sets them on numbered bars, and EnterAlley changes mood and camera at bars 19 and
 * 20, between the two halves. Lamps, Swallows and Glints open a wave on the stage they are given;
 * Towers adds a pair to a wave that is open, so that lanterns and bearers can share it. Near the
 * end the mood is changed once more, under the last large enemy.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The lamps still burn at noon, and over lit roofs nobody sees them: fly where the street lies in the shade. Swallows come
/// out of the light, and a yellow lantern is gone early for the careless.
/// </summary>
internal static class StageT207
{
    [LevelScript(TrueChapter2Levels.kFolder + "stageT207_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(2f * Chapter2Ground.kChipPerBar);
        stage.Bar(1).Banner();
        Lamps(stage, "a row of lamps: they are plain over the shade", y: 120f);
        Swallows(stage.Bar(2), "a flock out of the sun: half a step is enough", x: 90f);
        Lamps(stage.Bar(4), "the next row, lower", y: 190f);
        // Glints counts its row from the ship, not from the screen: x runs from 130 right of it to
        // 130 left, and -180 is above it. Its slow heart has an ordinary place at x 90. One glint
        // comes each beat, so 4 take 3 beats and 8 take 7.
        Glints(stage.Bar(5), "something brightens beside you: take a step");
        stage.Bar(7).Wave("a yellow lantern: leave it until the air is full").One(kLantern, x: 210f);
        // On bar 7 together with the lantern, as neither names another bar.
        Swallows(stage, "two flocks across each other", x: 240f);
        Lamps(stage.Bar(9), "rows behind the flocks", y: 100f);
        stage.Bar(11).Wave("towers on both roofs").Towers().Bearer(x: 160f, after: 2f);
        Glints(stage.Bar(12), "glints between the towers");
        Swallows(stage.Bar(14), "and their swallows", x: 110f);
        Lamps(stage.Bar(16), "lamps all the way", y: 150f);
        stage.Bar(18).Wave("garlands in the glare: breathe").Mirror(static side => side.Garland(x: 100f, count: 8));

        EnterAlley(stage);
        Lamps(stage, "here they are all there is to see", y: 110f);
        Swallows(stage.Bar(22), "flocks fly low", x: 80f);
        Glints(stage.Bar(24), "and out of the dark");
        stage.Bar(26).Wave("the second lantern, between towers").One(kLantern, x: 110f, after: 3f).Towers().Bearer(x: 250f);
        Swallows(stage.Bar(28), "everything that has wings", x: 230f);
        Lamps(stage.Bar(30), "the last rows", y: 130f);
        stage.Bar(32).Wave("the sun itself comes down the street: between two of its spokes").One(GmEnemyType.kC09, x: 160f, y: -120f);
        // Starts with the wave on bar 32 and takes two bars, so it is complete before the lamps of
        // bar 35.
        TrueChapter2Moods.Roofs.Write(stage, over: 2f * StageScore.kBar);
        Lamps(stage.Bar(35), "lamps burn under it", y: 160f);
        // Wait first, collect after it, then end: collecting earlier would miss what the last
        // enemies leave.
        stage.Bar(39).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(40).End();
    }

    /// <summary>The sun is behind the houses, and only what glows is left.</summary>
    private static void EnterAlley(StageScore stage)
    {
        // From bar 20 to bar 22, where the flocks fly low.
        const ushort dipFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter2Moods.Alley.Write(stage.Bar(19), over: StageScore.kBar);
        TrueChapter2Moods.Alley.Accent(stage.Bar(20));
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 38f, -40f), lookAt: new Point3f(0f, 0f, 34f), over: dipFrames);
    }

    /// <summary>
    /// The second row runs back over the first. For y 120 the first goes from 120 on the left to 90
    /// on the right, the second from 50 on the right to 70 on the left, so they stay 40 to 50
    /// apart. The second has one lamp fewer.
    /// </summary>
    private static void Lamps(StageScore stage, string idea, float y) => stage.Wave(idea)
        .Row(GmEnemyType.kG02, from: (30f, y), to: (290f, y - 30f), count: By(7, 8, 9, 10, 10), everyBeats: 0.25f)
        .Row(GmEnemyType.kG02, from: (290f, y - 70f), to: (30f, y - 50f), count: By(6, 7, 8, 9, 9), everyBeats: 0.25f, after: 3f)
        .NoonMoth(x: 110f, after: 1f);

    /// <summary>
    /// The second swallow is the first reflected, 4 later: x 90 gives 230. From kHard on a lookout
    /// comes down the middle between them.
    /// </summary>
    private static void Swallows(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(GmEnemyType.kE01, x, y: -60f)
        .One(GmEnemyType.kE01, x: 320f - x, y: -100f, after: 4f)
        .From(ApDifficulty.kHard, more => more.RoofLookout(160f, after: 2f));

    /// <summary>Their places are counted from the ship.</summary>
    private static void Glints(StageScore stage, string idea) => stage.Wave(idea)
        .Row(GmEnemyType.kC06, from: (130f, -180f), to: (-130f, -160f), count: By(4, 5, 6, 7, 8), everyBeats: 1f, orders: C06.Charge(hasTrail: true))
        .SlowHeart(x: 90f, after: 1f);

    /// <summary>
    /// Not a Mirror, because the right tower comes 4 after the left one.
    /// </summary>
    private static EnemyWave Towers(this EnemyWave wave) => wave
        .One(GmEnemyType.kOH01, x: 40f, y: -70f)
        .One(GmEnemyType.kOH01, x: 280f, y: -70f, after: 4f);
}
