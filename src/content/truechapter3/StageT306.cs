/*
 * Writes a stage about a ring that passes in pieces and at last stands still, with its settings in
 * a script of their own. Arc works out the places of the pieces on a circle above the field, Gap
 * hangs rockets on both sides, and Nest and Guard add single enemies. Play calls them bar by bar
 * and controls the scroll speed, on which the end depends: the ring must come to rest round the
 * enemy that is put at kHub.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using static Quorvane.Content.Chapter3Waves;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The broken ring heals. Its pieces drift back into place, and what is not opened in time is closed, with its keepers
/// outside. Rockets hold the last gap.
/// </summary>
internal static class StageT306
{
    /// <summary>
    /// Radius of the ring, to the centres of its pieces.
    /// </summary>
    private const float kRim = 128f;
    /// <summary>
    /// Height at which the lowest piece starts. The centre is one radius higher, at -178, so the
    /// whole circle begins above the field.
    /// </summary>
    private const float kOutside = -50f;
    private const float kHub = 180f; // where the ring stands at last

    [LevelScript(TrueChapter3Levels.kFolder + "stageT306_0")]
    public static void Settings(StageScore stage)
    {
        TrueChapter3Moods.Halo.Write(stage.Settings());
        Chapter3Views.Beside.Write(stage);
    }

    [LevelScript(TrueChapter3Levels.kFolder + "stageT306_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(1.5f);
        stage.Bar(1).Banner();
        stage.Wave("keepers fly before their ring").Walkers(x: 60f).One(kHeart, x: 240f, after: 1f);
        // 420 is 60 degrees past a full turn, so the arc can run across the top without a break:
        // 300, 330, 0, 30 and 60. Both ends count, and a third of the circle therefore has five
        // pieces, not four.
        Arc(stage.Bar(3), "a third of the ring, and two nests in it: open one where there is room", first: 300f, last: 420f);
        stage.Wave("the nests").Mirror(static side => side.Nest(x: 96f, after: 3f)).LightHearts(x: 50f);
        Gap(stage.Bar(5), "rockets hang in the gap: go through when they have fallen", x: 130f);
        stage.Bar(7).Wave("keepers who were closed out").One(GmEnemyType.kE02, x: -150f, y: -110f).Walkers(x: 230f, after: 2f).LightHearts(x: 90f);
        Sparks(stage.Bar(9), "sparks fly home", x: 70f);
        Arc(stage.Bar(10), "the second third", first: 60f, last: 180f);
        stage.Wave("its nests sit at the wall").Nest(x: 280f, after: 2f).Nest(x: 40f, after: 6f).One(kHeart, x: 110f, after: 1f).Walkers(x: 200f, after: 3f);
        stage.Bar(13).Wave("double rings in the broken part").One(kWeaver, x: 80f).Guard(x: 250f, after: 3f).LightHearts(x: 110f);
        Gap(stage.Bar(15), "another gap, further left", x: 60f);
        stage.Wave("and a gunship that guards it").One(kGunship, x: 240f, after: 3f).LightHearts(x: 80f);
        stage.Bar(18).Wave("garlands: breathe, the pieces find each other")
            .Mirror(static side => side.Garland(x: 110f, count: 10, width: 30f));

        Turn(stage, bar: 21, TrueChapter3Moods.White, Chapter3Views.Over);
        stage.ScrollSpeed(1f, over: StageScore.kBar);
        // Eleven pieces, from 30 round to 330. The one left out is at 0, the top of the ring,
        // which comes into the field last.
        Arc(stage, "the ring is whole, but for one gap", first: 30f, last: 330f);
        // kOutside - kRim is the centre of the ring that Arc has just placed, so the nests enter
        // inside it at 128 and 192. The hearts keep the usual height.
        stage.Wave("nests in its hub").Mirror(static side => side.Nest(x: 128f, y: kOutside - kRim).One(kHeart, x: 50f));
        Gap(stage.Bar(23), "rockets hold it", x: 130f);
        stage.Bar(24).Wave("keepers on both sides of the rim").Mirror(static side => side.Walkers(x: 40f)).LightHearts(x: 110f, after: 2f);
        stage.Bar(26).Wave("a wheel of light turns in the hub").One(kLightWheel, x: -10f, y: -40f).Until(ApDifficulty.kHard, static more => more.One(kHeart, x: 160f, after: 3f)).LightHearts(x: 60f);
        Sparks(stage.Bar(28), "sparks round the rim", x: 40f);
        stage.Wave("closed out again").One(GmEnemyType.kE02, x: -150f, y: -90f, after: 2f);
        stage.Bar(30).Wave("gunships follow the ring").One(kGunship, x: 70f)
            .Until(ApDifficulty.kHard, static more => more.One(kGunship, x: 250f)).LightHearts(x: 110f);

        TrueChapter3Moods.Brass.Write(stage.Bar(32), over: StageScore.kBar);
        TrueChapter3Moods.Brass.Accent(stage.Bar(33));
        stage.Wave("the last rockets").Guard(x: 50f).Until(ApDifficulty.kHard, static more => more.One(kHeart, x: 270f));
        Gap(stage, "at both walls", x: 36f);
        stage.ScrollSpeed(2f);
        // Twelve pieces. The last is 330 and not 360, which would put a second piece on top of the
        // one at 0.
        Arc(stage.Bar(36), "the ring comes home, whole, and stands", first: 0f, last: 330f);
        // The stop decides where the ring stands. Its centre has to get from -178 to kHub, 358
        // further down, between bar 36 and the end of this slowing. Another speed, bar or radius
        // would leave it elsewhere, and the enemy created at kHub would no longer be in its
        // middle.
        stage.Bar(38).ScrollSpeed(0f, over: 0.25f * StageScore.kBar);
        stage.Wave("its hub opens: rings whose door wanders").One(GmEnemyType.kGC05, x: 160f, kHub, orders: GmEmySpec_GC.AtOnce());
        stage.Bar(40).WaitUntilClear(atMost: 9f * StageScore.kBar);
        stage.CollectItems();
        // The ground was at a stand for the last fight and is set moving again before the stage
        // ends.
        stage.ScrollSpeed(2f);
        stage.End();
    }

    /// <summary>Pieces a twelfth of the ring apart, as it passes through the middle. Degrees go clockwise from the top.</summary>
    private static void Arc(StageScore stage, string idea, float first, float last)
    {
        const float piece = 30f;
        EnemyWave wave = stage.Wave(idea);
        // The last angle is included. Steps of 30 are exact in a float, so the comparison does not
        // miss it through rounding.
        for (float degrees = first; degrees <= last; degrees += piece)
        {
            // The remainder brings angles such as 390 back to 30 before they are turned into an
            // offset from the centre. At 180 degrees the offset is 128 downward, which gives y =
            // -50.
            Vector2 place = StgObject.RotationToVec(VclMath.Deg2Ang(degrees % 360f), kRim);
            wave.One(GmEnemyType.kOK00, 160f + place.X, kOutside - kRim + place.Y);
        }
    }

    private static EnemyWave Nest(this EnemyWave wave, float x, float y = -40f, float after = 0f) =>
        wave.One(GmEnemyType.kOG01, x, y, after);

    /// <summary>A heart; on the highest difficulties, where rings fill the sky anyway, somebody who aims.</summary>
    private static EnemyWave Guard(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(By(kHeart, kHeart, kHeart, kHeart, kGunship), x, after: after);

    /// <summary>
    /// Three rockets a side, four on the second highest difficulty, two beats apart. From x = 130
    /// they hang at 130, 142 and 154, and reflected at 190, 178 and 166, so the row closes in on
    /// the middle. Four share the same 24 units and hang 8 apart.
    /// </summary>
    private static void Gap(StageScore stage, string idea, float x) => stage.Wave(idea)
        .Mirror(side => side.Row(GmEnemyType.kI03, (x, -40f), (x + 24f, -40f), count: By(3, 3, 3, 4, 3), everyBeats: 2f));
}
