/*
 * Scripts a stage around one kind of enemy, which enters above the upper edge. Windmill sends a
 * single one, and Slope sends a row from either end, so Play can alternate directions and set
 * other enemies between the rows. Steepen parts a slow half from a quick one by changing light,
 * speed and camera at the bar it is given. The last wave mixes an uncounted ram with counted
 * windmills, so the order of its flags matters.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Windmills come down the slope, faster the longer they live. Fly up to them, and end each where it still turns slowly.
/// </summary>
internal static class StageT407
{
    [LevelScript(TrueChapter4Levels.kFolder + "stageT407_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter4Moods.Harvest.Write(stage);
        stage.Bar(1).Banner();
        stage.Wave("one windmill: go up to it, before it rolls").Windmill(x: 160f);
        stage.Bar(3).Wave("left and right, half a bar apart").Windmill(x: 70f).Windmill(x: 250f, after: 3f);
        stage.Bar(5).Wave("a whirl hangs between them: go round with its arms")
            .One(GmEnemyType.kG04, x: 160f, y: 110f)
            .Windmill(x: 260f, after: 6f);
        stage.Bar(8).Wave("a row of windmills: begin at one end").Slope(fromLeft: true);
        // The fifth set keeps five sparks but spaces them at 1.5 beats, so its row takes 6 beats
        // instead of 4.
        stage.Bar(11).Wave("sparks, where the ship must not stay")
            .Row(GmEnemyType.kC08, (40f, 60f), (280f, 120f), count: By(2, 3, 4, 5, 5), everyBeats: By(1f, 1f, 1f, 1f, 1.5f))
            .Windmill(x: 110f, after: 2f);
        stage.Bar(13).Wave("the row from the other end, and a bomb above").Slope(fromLeft: false)
            .Bearer(x: 60f, after: 2f);

        Steepen(stage.Bar(17));
        stage.Wave("the slope gets steep: breathe").Mirror(static side => side.Garland(x: 110f, count: 8)).Bearer(x: 160f);
        // Mirror gives x 90 and 230 together, and the third comes down the middle five beats
        // later.
        stage.Bar(19).Wave("windmills in pairs").Mirror(static side => side.Windmill(x: 90f)).Windmill(x: 160f, after: 5f);
        stage.Bar(22).Wave("a frigate in the last row: its lasers curve round the sails")
            .One(GmEnemyType.kJ02, x: 160f, y: -110f);
        // Two bars behind the frigate, so that it is already there when the row comes down.
        stage.Bar(24).Wave("windmills before it").Slope(fromLeft: true);
        stage.Bar(28).Wave("and behind it").Windmill(x: 60f).Windmill(x: 260f, after: 4f).Bearer(x: 160f, after: 2f);
        stage.Bar(31).Wave("two frigates, and every windmill between them")
            .One(GmEnemyType.kJ02, x: 90f, y: -110f)
            .One(GmEnemyType.kJ02, x: 230f, y: -140f, after: 4f);
        stage.Bar(34).Wave("the whole field").Slope(fromLeft: false);
        // The flag holds for what is added after it. With(0) has to stand before Slope, or the
        // windmills would be left out of the destruction rate along with the ram.
        stage.Bar(39).Wave("the ram ends what is left, so let it come late; stay at the side")
            .With(GmEmyCreateSpecFlag.kNotCountDestructionRate).One(GmEnemyType.kF08, x: 160f, y: -150f)
            .With(0).Slope(fromLeft: true, after: 2f);
        stage.Bar(45).WaitUntilClear(atMost: 8f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(46).End();
    }

    /// <summary>
    /// Sets no bar, so the garlands after it share bar 17. Speed and light change within one bar,
    /// the camera within two.
    /// </summary>
    private static void Steepen(StageScore stage)
    {
        TrueChapter4Moods.WhiteSky.Write(stage, over: StageScore.kBar);
        TrueChapter4Moods.WhiteSky.Accent(stage);
        stage.ScrollSpeed(5f, over: StageScore.kBar);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 44f, -22f), lookAt: new Point3f(0f, 14f, 40f),
            over: (ushort)(2f * StageScore.kBar));
    }

    /// <summary>
    /// The direction just swaps the ends. From the left, three windmills come at x 50, 160 and 270,
    /// on beats 0, 2 and 4. The fifth set drops back from four to three but waits 3 beats between
    /// them, so both rows end at beat 6.
    /// </summary>
    private static EnemyWave Slope(this EnemyWave wave, bool fromLeft, float after = 0f)
    {
        (float first, float last) = fromLeft ? (50f, 270f) : (270f, 50f);
        // The gunship hangs at the far end from beat 2 on, before the row has reached it.
        return wave.From(ApDifficulty.kVeryHard, more => more.One(kGunship, x: last, y: -60f, after: after + 2f))
            .Row(GmEnemyType.kL02, (first, -60f), (last, -60f), count: By(2, 3, 3, 4, 3), everyBeats: By(2f, 2f, 2f, 2f, 3f), after);
    }

    /// <summary>
    /// Enters at the same height as the rows of Slope, so single windmills and rows have equally
    /// far to roll.
    /// </summary>
    private static EnemyWave Windmill(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kL02, x, y: -60f, after);
}
