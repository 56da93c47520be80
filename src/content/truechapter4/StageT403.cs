/*
 * Scripts a siege in two parts, each with its own bars counted from 1. Yard scrolls over the map
 * that StageT403Ground draws, so its waves meet shelters which stand in the ground and not in this
 * score. Breach changes light and camera in its middle. Keep then brings the scroll to rest and
 * lasts until the enemy marked with kKeep is gone. Both parts light their crosses through Walls,
 * and Yard also uses Across for a slanting row over the open ground.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The siege from inside. Crosses light up on both sides of the wall, and the shelters in the yard are there to be spent:
/// each one that breaks takes all shots along. In the end the keep stands outside, behind the last wall.
/// </summary>
internal static class StageT403
{
    /// <summary>
    /// Marks the keep's wave in the second part, so that the wait there can tell it from its
    /// guards.
    /// </summary>
    private const int kKeep = 5;

    [LevelScript(TrueChapter4Levels.kFolder + "stageT403_1")]
    public static void Yard(StageScore stage)
    {
        // Map and speed belong together: at two chips a bar the sixty rows of the map last thirty
        // bars. Another speed would shift the shelters against the waves that are timed to them.
        stage.Map(StageT403Ground.kName);
        stage.ScrollSpeed(StageT403Ground.kScrollSpeed);
        TrueChapter4Settings.LookDown(stage);
        TrueChapter4Settings.MoveLand(stage, up: 3f);
        stage.Bar(1).Banner();
        // Walls lights the left side upward, from y 150 to 50, and two beats later the right side
        // downward. With two crosses a side and after 1, they come at beats 1 and 2, then 3 and 4.
        stage.Wave("flares on both walls: stand between the arms of two crosses")
            .Walls(y: 150f, after: 1f);
        stage.Bar(3).Wave("a gunship looks over the wall").One(kGunship, x: 160f, y: -60f);
        stage.Bar(5).Wave("flares in the yard: a shelter is worth most when the air is full")
            .Across(y: 130f)
            .Outpost(x: 250f, y: 90f, after: 3f);
        stage.Bar(7).Wave("a gate falls bar by bar: stay between them")
            .One(GmEnemyType.kD03, x: 90f)
            .Bearer(x: 230f, after: 2f);
        stage.Bar(9).Wave("both walls again, and who keeps them")
            .Walls(y: 220f)
            .Mirror(static side => side.Outpost(x: 50f, y: 70f, after: 2f));
        stage.Bar(11).Wave("two gunships, one behind the other")
            .One(kGunship, x: 90f, y: -50f)
            .One(kGunship, x: 230f, y: -90f, after: 4f)
            .Across(y: 190f, after: 6f);

        // Breach sets no bar, so the garlands after it start on bar 15 as well, while the view is
        // still moving.
        Breach(stage.Bar(15));
        stage.Wave("dust falls into the yard: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));
        stage.Bar(17).Wave("a wedge of bombers over the breach")
            .Mirror(static side => side.One(GmEnemyType.kE04, x: 90f, y: 10f, orders: E04.LayCarpet(speed: 1f, stay: 90f)));
        stage.Bar(19).Wave("flares close the gaps")
            .Walls(y: 180f)
            .Mirror(static side => side.Outpost(x: 60f, y: 110f));
        stage.Bar(21).Wave("a carrier over the yard, crosses below it")
            .One(GmEnemyType.kM00, x: 160f, y: -150f)
            .Across(y: 240f, after: 5f)
            .Bearer(x: 50f, after: 3f);
        stage.Bar(24).Wave("the last gunships")
            .Mirror(static side => side.One(kGunship, x: 80f, y: -50f))
            .Across(y: 170f, after: 5f);
        // The yard need not be empty for the part to end: after five bars the score goes on
        // regardless.
        stage.Bar(28).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.End();
    }

    [LevelScript(TrueChapter4Levels.kFolder + "stageT403_2")]
    public static void Keep(StageScore stage)
    {
        TrueChapter4Moods.Copper.Write(stage, over: StageScore.kBar);
        // Three blocks, at x 96, 160 and 224. The middle one stands right in front of the keep,
        // which comes down the same line a bar later.
        stage.Bar(1).Wave("the last wall, which is in the way of the ship's own fire: open it where you want to stand")
            .Row(GmEnemyType.kOG05, (96f, -90f), (224f, -90f), count: 3);
        stage.Bar(2).Wave("and behind it, outside, the keep").Id(kKeep).One(GmEnemyType.kOI02, x: 160f, y: -90f);
        // Starts once wall and keep have both been sent, and takes a bar to bring the ground to
        // rest.
        stage.Bar(3).ScrollSpeed(0f, over: StageScore.kBar);
        TrueChapter4Moods.Copper.Accent(stage);
        stage.Wave("flares over the wall").Walls(y: 260f);
        // From adds its gunship from very hard upward; below that the wave is just the scout and
        // the bomb carrier. The next wave does the same on the other side.
        stage.Bar(8).Wave("scouts from the keep").One(kScout, x: 40f, y: 90f).Bearer(x: 280f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kGunship, x: 250f, y: -40f, after: 4f));
        stage.Bar(12).Wave("flares again").Walls(y: 300f)
            .From(ApDifficulty.kVeryHard, static more => more.One(kGunship, x: 70f, y: -40f, after: 4f));
        stage.Bar(16).Wave("the last of its guard").Mirror(static side => side.Outpost(x: 50f, y: 210f));
        // Waits for the keep alone and sets no limit in bars, so guards may still be alive when
        // the items are collected.
        stage.Bar(18).WaitUntilGone(kKeep);
        stage.CollectItems();
        stage.Bar(20).End();
    }

    /// <summary>The wall falls, and the light comes in.</summary>
    private static void Breach(StageScore stage)
    {
        // The dust settles within one bar and the camera takes two, so the light has changed
        // before the view comes to rest.
        TrueChapter4Moods.Dust.Write(stage, over: StageScore.kBar);
        TrueChapter4Moods.Dust.Accent(stage);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(10f, 32f, -38f), lookAt: new Point3f(-6f, 0f, 44f),
            over: (ushort)(2f * StageScore.kBar));
    }

    /// <summary>Crosses on the left wall and on the right one, half a bar apart.</summary>
    private static EnemyWave Walls(this EnemyWave wave, float y, float after = 0f) => wave
        .Row(GmEnemyType.kK01, (36f, y), (36f, y - 100f), count: By(2, 2, 3, 4, 4), everyBeats: 1f, after)
        .Row(GmEnemyType.kK01, (284f, y - 100f), (284f, y), count: By(2, 2, 3, 4, 4), everyBeats: 1f, after + 2f)
        .From(ApDifficulty.kHard, more => more.One(kScout, x: 160f, y: 90f, after: after + 4f));

    /// <summary>
    /// The row climbs to the left: y 130 gives (70, 90) to (250, 130), with a third cross halfway
    /// at (160, 110). The larger counts come at half beats, so six crosses are out after 2.5 beats,
    /// hardly later than three at full beats.
    /// </summary>
    private static EnemyWave Across(this EnemyWave wave, float y, float after = 0f) => wave
        .Row(GmEnemyType.kK01, (70f, y - 40f), (250f, y), count: By(3, 3, 4, 5, 6), everyBeats: By(1f, 1f, 1f, 0.5f, 0.5f), after);
}
