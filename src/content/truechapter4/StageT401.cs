using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Bombers come from both sides and wind their ribbons round the ship. The coil tightens; it opens where two bends touch.
/// Wheels are to be shot at the edge, so that their wrecks spin out of the field.
/// </summary>
internal static class StageT401
{
    private const float kEdge = 28f;

    [LevelScript(TrueChapter4Levels.kFolder + "stageT401_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter4Moods.Sunrise.Write(stage);
        TrueChapter4Settings.MoveLand(stage, up: 6f);
        stage.Bar(1).Banner();
        stage.Wave("scouts over long shadows: two heights")
            .One(kSentry, x: 90f, y: 60f)
            .One(kScout, x: 240f, y: 100f, after: 2f);
        Coil(stage.Bar(3), "two ribbons from two sides: be between them before they meet", left: 36f, right: 284f);
        stage.Bar(7).Wave("a wheel at the edge: shoot it there, and it spins outward")
            .One(GmEnemyType.kL01, x: kEdge)
            .Mirrored(static side => side.One(GmEnemyType.kL01, x: kEdge, after: 5f));
        stage.Bar(9).Wave("the escort flies through the coil")
            .One(GmEnemyType.kE01, x: -150f, y: 20f)
            .One(kScout, x: 230f, y: 80f, after: 4f)
            .From(ApDifficulty.kVeryHard, static more => more.Whirl(x: 200f, y: 190f, after: 3f));
        Coil(stage.Bar(13), "tighter: break out where two bends touch", left: 52f, right: 268f);
        stage.Bar(16).Wave("hearts in the open coil")
            .One(kHeart, x: 50f)
            .One(kHeart, x: 270f, after: 5f);

        TrueChapter4Moods.WhiteSky.Write(stage.Bar(19), over: StageScore.kBar);
        stage.Wave("the sun goes behind the white: breathe, and gather")
            .Mirror(static side => side.Garland(x: 100f, count: 8, width: 40f));
        TrueChapter4Moods.WhiteSky.Accent(stage.Bar(20));
        Lean(stage);
        stage.Wave("wheels at both edges, and one that must be carried there")
            .Mirror(static side => side.One(GmEnemyType.kL01, x: kEdge, after: 1f))
            .One(GmEnemyType.kL01, x: 190f, after: 5f);
        stage.Bar(22).Wave("one long ribbon, and an escort that closes the way outward")
            .One(GmEnemyType.kE00, x: 160f)
            .Mirror(static side => side.One(GmEnemyType.kE01, x: -184f, y: 60f, after: 4f));
        stage.Bar(27).Wave("a whirl, and a red one: spare it until the coil is shut")
            .Whirl(x: 70f, y: 190f)
            .One(kRedOne, x: 230f, after: 4f);

        Coil(stage.Bar(30), "the coil is as wide as the sky", left: 24f, right: 296f);
        stage.Bar(33).Wave("a wheel in its eye: end it before it is low").One(GmEnemyType.kL01, x: 160f);
        stage.Bar(35).Wave("and throw the last wheels out")
            .Mirror(static side => side.Stream(GmEnemyType.kL01, x: kEdge, count: By(1, 1, 2, 2, 3), everyBeats: 3f));
        stage.Bar(40).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(41).End();
    }

    /// <summary>The land lies over, and stays so.</summary>
    private static void Lean(StageScore stage) =>
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: -9f, over: (ushort)(2f * StageScore.kBar));

    /// <summary>Turned inward, so that their ribbons meet about the ship; the second is higher, and half a bar late.</summary>
    private static void Coil(StageScore stage, string idea, float left, float right) => stage.Wave(idea)
        .One(GmEnemyType.kE00, x: left, orders: E00.Come(heading: 168f))
        .One(GmEnemyType.kE00, x: right, y: -90f, after: 2f, orders: E00.Come(heading: 192f));

    /// <summary>A small one that turns in the eye of the coil, and bends its shots as the ribbons bend.</summary>
    private static EnemyWave Whirl(this EnemyWave wave, float x, float y, float after = 0f) =>
        wave.One(GmEnemyType.kG04, x, y, after);
}
