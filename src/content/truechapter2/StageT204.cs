/*
 * Scores one level in which heavy enemies hold the street while tanks drive down its edges. Play
 * alternates House, Columns and Wiper over numbered bars, and RaiseDust changes mood and camera
 * between the two halves. House and Columns open waves of their own; Column and Wiper add to a
 * wave that is open, and Columns is built from Column on both sides. The helpers keep no state, so
 * a wave depends on its arguments, the difficulty and the bar at which the stage stands.
 */
using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// The tanks have left the street and drive along the roofs. Down where they were a cruiser wipes from side to side, wide at
/// the bottom: go up to it. Cores glow in the houses, and each clears a street when it bursts.
/// </summary>
internal static class StageT204
{
    [LevelScript(TrueChapter2Levels.kFolder + "stageT204_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter2Moods.Kerb.Write(stage);
        Chapter2Ground.Lay(stage, TrueChapter2Ground.kRoofs, chipsPerBar: 1f);
        stage.Bar(1).Banner();
        House(stage, "a core in a house, and tanks on the roofs over it: end it, and that side is empty", x: 70f);
        stage.Wave("the first column").Column(after: 2f);
        House(stage.Bar(4), "the other side", x: 250f);
        stage.Wave("and its column").Mirrored(static side => side.Column(after: 1f));
        stage.Bar(7).Wave("a cruiser low in the street: its wiper is wide at the bottom, so go up to it").Wiper(x: 160f, height: 190f);
        Columns(stage.Bar(9), "tanks over the wiper");
        stage.Wave("and a bomb").Bearer(x: 230f, after: 3f);
        // They stand 90 apart in height and 140 in x. The second is held back by 6, on the fifth
        // difficulty by 12, so there is time to learn the first.
        stage.Bar(12).Wave("two wipers at two heights: walk with the near one")
            .Wiper(x: 90f, height: 210f)
            .Wiper(x: 230f, height: 120f, after: By(6f, 6f, 6f, 6f, 12f));
        House(stage.Bar(16), "the next house", x: 250f);
        Columns(stage.Bar(17), "and its guard");
        stage.Bar(20).Wave("garlands in the dust: breathe").Mirror(static side => side.Garland(x: 120f, count: 8, width: 30f));

        RaiseDust(stage);
        // RaiseDust ends on bar 22 and this house names no bar, so it has to stay right behind
        // that call.
        House(stage, "a core on each side: the nearer one first", x: 60f);
        House(stage.Bar(23), "then this", x: 260f);
        Columns(stage.Bar(24), "columns out of the dust");
        stage.Bar(27).Wave("towers lean over the street, and a wiper between them")
            .Mirror(static side => side.One(GmEnemyType.kOH00, x: 30f, y: -70f))
            .Wiper(x: 160f, height: 220f, after: 3f);
        Columns(stage.Bar(29), "tanks beside the towers");
        stage.Wave("a bomb for the last street").Bearer(x: 90f, after: 2f);
        stage.Bar(32).Wave("the fort at the end of the street: its blast takes them all").One(GmEnemyType.kOI00, x: 160f, y: -60f);
        Columns(stage.Bar(33), "everything that still drives");
        stage.Bar(35).Wave("and a last wiper over it").Wiper(x: 230f, height: 160f);
        Columns(stage.Bar(37), "to the end");
        stage.Bar(41).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.End();
    }

    private static void RaiseDust(StageScore stage)
    {
        // The camera takes its length as a ushort of frames. Being a const, the cast is checked
        // when it is compiled: more than 65535 frames would not build.
        const ushort lowerFrames = (ushort)(2f * StageScore.kBar);
        TrueChapter2Moods.Dust.Write(stage.Bar(21), over: StageScore.kBar);
        TrueChapter2Moods.Dust.Accent(stage.Bar(22));
        // Starts with the accent on bar 22 and is down by bar 24, when the columns come.
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(10f, 40f, -40f), lookAt: new Point3f(0f, 0f, 32f), over: lowerFrames);
    }

    /// <summary>They drive down along both edges, faster than the ground.</summary>
    private static void Columns(StageScore stage, string idea) => stage.Wave(idea)
        .Mirror(static side => side.Column())
        .SlowHeart(x: 120f, after: 2f);

    /// <summary>
    /// Adds one spawner to the wave, not the tanks themselves. The gap between two tanks comes from
    /// every and speed together, so change them together. The count falls from 7 to 2 as the
    /// difficulty rises.
    /// </summary>
    private static EnemyWave Column(this EnemyWave wave, float after = 0f) => wave.One(
        GmEnemyType.kEmGE02, x: 26f, y: -20f, after,
        Spawners.Release(every: 26f, count: By(7, 6, 5, 4, 2), heading: 180f, speed: 1f, isOnGround: true));

    /// <summary>
    /// The side picks the enemy: x 70 is left of the middle and gives kOI03, x 250 gives kOI04, and
    /// so would 160 itself. The heart and the lookout come on the opposite side, at 320 - 70 = 250
    /// for the first house.
    /// </summary>
    private static void House(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(x < 160f ? GmEnemyType.kOI03 : GmEnemyType.kOI04, x, y: -60f)
        .SlowHeart(320f - x, after: 2f)
        .Until(ApDifficulty.kHard, more => more.RoofLookout(320f - x, after: 4f));

    private static EnemyWave Wiper(this EnemyWave wave, float x, float height, float after = 0f)
    {
        float comesDownBy = By(200f, 200f, 200f, 210f, 245f); // the harder it wipes, the more room below it
        // For height 190 it starts at y -10 on the first three difficulties, at -20 on the fourth
        // and at -55 on the fifth.
        return wave.One(GmEnemyType.kD01, x, y: height - comesDownBy, after, D01.WithArms());
    }
}
