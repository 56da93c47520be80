/*
 * Builds a stage round a gap between two streams of darts. Eye makes one such gap for a bar out of
 * two Wall calls, and Wander strings several of them together on one wave, a bar each. Play lays
 * the other enemies over these bars with waves of their own, so two waves can share the same
 * stretch of time. Calm changes mood, speed and camera on the way.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>The storm has an eye. Streams of darts wall it off on both sides, and it wanders: go with it.</summary>
internal static class StageT103
{
    private const float kMiddle = 160f;

    [LevelScript(TrueChapter1Levels.kFolder + "stageT103_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter1Moods.Dust.Write(stage);
        stage.ScrollSpeed(4f);
        stage.Bar(1).Banner();
        stage.Wave("two walls of darts: stand between them").Eye(kMiddle).HighFlower();
        stage.Bar(2).Wave("a bird flies through the eye").Eye(kMiddle)
            .One(GmEnemyType.kB05, x: kMiddle, orders: B05.Dive());
        // Three places fill bars 3 to 5, and the next Wander starts at bar 6. While the eye is to
        // stay open, each fromBar has to be the one before plus its number of places, or the walls
        // overlap or break off. The eye pauses in bars 9 and 10.
        Wander(stage, fromBar: 3, "the eye goes left: go with it", 140f, 120f, 100f);
        stage.Bar(4).Wave("a bird from each side of it")
            .Feather(y: -110f, after: 1f)
            .HighFlower(y: 60f, after: 2f)
            .One(GmEnemyType.kB05, x: 60f, orders: B05.Dive(170f))
            .One(GmEnemyType.kB05, x: 150f, after: By(3f, 3f, 3f, 3f, 6f), orders: B05.Dive(190f));
        Wander(stage, fromBar: 6, "and back, all the way", 130f, 170f, 210f);
        stage.Bar(7).Wave("a gunship pushes from outside")
            .One(GmEnemyType.kB02, x: -240f, y: 40f)
            .Mirrored(static side => side.Feather(y: -90f, after: 3f));
        stage.Bar(9).Wave("flocks cross the still air: breathe")
            .Mirror(static side => side.Garland(x: 110f, count: 8));

        Calm(stage);
        Wander(stage, fromBar: 11, "the eye is narrower now", 200f, 160f, 120f, 100f);
        // 560 is 320 + 240, the mirror place of -240 about the middle at 160, so both gunships
        // begin equally far outside the field.
        stage.Bar(12).Wave("gunships push from both sides, one high, one low")
            .One(GmEnemyType.kB02, x: 560f, y: 20f)
            .HighFlower(after: 3f)
            .From(ApDifficulty.kHard, static more => more.One(kHeart, x: 60f, after: 2f))
            .One(GmEnemyType.kB02, x: -240f, y: 90f, after: 6f)
            .Until(ApDifficulty.kNormal, static more => more.Mirrored(static side => side.Feather(y: -110f, after: 4f)));
        Wander(stage, fromBar: 15, "it turns round", 130f, 170f, 210f);
        // One bird a bar, at bars 16 and 17, while the Wander above has the eye at 170 and then
        // 210. The last of the five difficulties gets a single bird.
        stage.Bar(16).Wave("birds in a row through the eye: one behind the other")
            .Row(GmEnemyType.kB05, from: (150f, -40f), to: (220f, -40f), count: By(2, 2, 2, 2, 1), everyBeats: 4f, orders: B05.Dive())
            .Feather(y: -100f, after: 2f);
        Wander(stage, fromBar: 18, "it runs from wall to wall now", 220f, 180f, 130f, 100f);
        stage.Bar(19).Wave("hearts in its way: their rings are carried along")
            .One(kHeart, x: 200f)
            .One(kHeart, x: 110f, after: 6f)
            .HighFlower();
        TrueChapter1Moods.PassBeforeSun(stage, 23, TrueChapter1Moods.Eye);
        stage.Wave("the eye closes over the last gunship").Eye(kMiddle)
            .FromSun(GmEnemyType.kB04, y: 30f)
            .Mirror(static side => side.One(GmEnemyType.kB05, x: 70f, after: 4f, orders: B05.Dive(165f)));
        stage.Bar(24).Wave("and all that was caught in it").Eye(kMiddle).Eye(kMiddle, after: 4f)
            .From(ApDifficulty.kHard, static more => more.Weaver(kMiddle, after: 1f));
        stage.Bar(27).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    /// <summary>The dust is left behind, and the ship leans into the wind.</summary>
    private static void Calm(StageScore stage)
    {
        // A constant cast is checked when compiled, so a bar too long for a ushort would stop the
        // build instead of wrapping.
        const ushort leanFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter1Moods.Eye.Write(stage.Bar(10), over: StageScore.kBar);
        TrueChapter1Moods.Eye.Accent(stage.Bar(11));
        stage.ScrollSpeed(6f, over: StageScore.kBar);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(-14f, 50f, -34f), lookAt: new Point3f(4f, 0f, 32f), over: leanFrames);
    }

    /// <summary>A bar at each of these places.</summary>
    private static void Wander(StageScore stage, int fromBar, string idea, params ReadOnlySpan<float> places)
    {
        // Eye's result is dropped in the loop, which works because Eye adds to the wave it is
        // given. Place i starts 4 * i beats in, so the fourth begins at beat 12. Neighbouring bars
        // in Play move the eye by 50 at most, which leaves the old and the new gap a broad strip
        // in common.
        EnemyWave wave = stage.Bar(fromBar).Wave(idea);
        for (int i = 0; i < places.Length; i++) wave.Eye(places[i], after: i * 4f);
    }

    /// <summary>A bomber at the edge of the storm. Its quick shots lose slow ones on their way through the eye.</summary>
    private static EnemyWave Feather(this EnemyWave wave, float y, float after = 0f) =>
        wave.One(GmEnemyType.kE02, x: -150f, y, after);

    /// <summary>Its walls stand for a bar.</summary>
    private static EnemyWave Eye(this EnemyWave wave, float x, float after = 0f)
    {
        // Half the distance between the walls. At x 160 a value of 90 puts them at 70 and 250, and
        // 82 puts them at 78 and 242, so the gap narrows from 180 to 164.
        float half = By(90f, 86f, 86f, 84f, 82f);
        return wave.Wall(x - half, after).Wall(x + half, after);
    }

    /// <summary>
    /// Eight darts at half a beat fill 4 beats, the same step that Wander uses: the last one starts
    /// at 3.5, and the next pair of walls at 4. If count or spacing changes here, Wander's step has
    /// to follow.
    /// </summary>
    private static EnemyWave Wall(this EnemyWave wave, float x, float after) => wave.Stream(
        GmEnemyType.kC01, x, count: 8, everyBeats: 0.5f, y: 20f, after: after,
        orders: C01.Dart(after: 20f, shootsFrom: ApDifficulty.kVeryHard));
}
