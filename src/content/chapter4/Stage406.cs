using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>Bars of shots fall like blinds across the whole sky, and each has one slat missing.</summary>
internal static class Stage406
{
    // Blinds that are drawn from the edges leave the lane between them to the ship's fire.
    private const float kLeftPost = -8f;
    private const float kRightPost = 328f;
    private const float kPostLife = 40f; // shots that seek shall not be busy with them for long

    [LevelScript(Chapter4Levels.kFolder + "stage406_1")]
    public static void Play(StageScore stage)
    {
        Chapter4Moods.Rain.Write(stage);
        stage.ParticleRate(3f);
        Chapter4Settings.LookOver(stage);
        stage.Bar(1).Banner();
        stage.Wave("the first blind: its door is in the middle")
            .One(GmEnemyType.kL03, x: 160f, y: 30f, orders: L03.DrawBars());
        Blind(stage.Bar(3), "now to the left", BarDoor.kLeft, x: 250f);
        Cloudburst(stage.Bar(5), "a cloudburst: one lane through all blinds, until the red one in it falls", BarDoor.kMiddle);
        stage.Bar(7).Wave("a swarm in the rain").Swarm(rows: 5).Hearts();
        Drops(stage, "drops that hang, and then find the ship: draw them to one side");
        Sentries(stage, "sentries aim through it", x: 70f);
        Cloudburst(stage.Bar(9), "the next has its lane at the left", BarDoor.kLeft);
        Sentries(stage.Bar(11), "more behind it", x: 240f);
        Cloudburst(stage.Bar(13), "and at the right: start early", BarDoor.kRight);
        Drops(stage, "drops over the lane: leave it in time");

        Downpour(stage.Bar(15));
        stage.Wave("a breath before it pours").Mirror(side => side.Garland(x: 110f, count: 6));
        stage.Bar(16).Wave("whips of light between the drops: few, and slow to turn")
            .One(GmEnemyType.kF10, x: -240f, y: 60f);
        Cloudburst(stage.Bar(19), "a cloudburst under the whips", BarDoor.kMiddle);
        stage.Bar(21).Wave("a swarm that stays: time is on your side").Swarm(rows: 7).Hearts();
        Sentries(stage, "and somebody with it who aims", x: 250f);
        Stairs(stage.Bar(23), "blinds like stairs: walk from door to door", BarDoor.kLeft, BarDoor.kRight);
        stage.Bar(26).Wave("red ones in the rain: every drop is yours")
            .One(kRedOne, x: 90f)
            .Bearer(kRedOne, x: 230f, y: -80f, after: 2f);
        Stairs(stage.Bar(28), "a short stair", BarDoor.kRight, BarDoor.kLeft);
        Drops(stage, "drops that hang over its last step");

        stage.Bar(30).Wave("and the whips through their slats")
            .Mirrored(side => side.One(GmEnemyType.kF10, x: -240f, y: 50f));
        Stairs(stage.Bar(32), "the stairs lead back", BarDoor.kRight, BarDoor.kLeft);
        stage.Bar(34).Wave("the last swarm").Swarm(rows: 6);
        Cloudburst(stage.Bar(36), "a cloudburst over the last drones", BarDoor.kRight);
        Sentries(stage.Bar(38), "the last sentries", x: 70f);
        Cloudburst(stage.Bar(40), "the sky closes, but for one way", BarDoor.kMiddle);
        stage.Bar(42, beat: 4f).Wave("red ones look after the rain").Mirror(side => side.One(kRedOne, x: 90f));
        stage.Bar(43).WaitUntilClear(atMost: 5f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(44).End();
    }

    /// <summary>
    /// Blind above blind with their doors in a line, and in that lane a red one that ends them all: the longer it is let, the
    /// more it leaves.
    /// </summary>
    private static void Cloudburst(StageScore stage, string idea, BarDoor door) => stage.Wave(idea)
        .Stream(GmEnemyType.kL03, kLeftPost, By(1, 1, 2, 1, 1), everyBeats: 1f, orders: L03.DrawBars(door, life: kPostLife))
        .Stream(GmEnemyType.kL03, kRightPost, count: 1, everyBeats: 1f, after: 0.5f, orders: L03.DrawBars(door, life: kPostLife))
        .One(kRedOne, FindLane(door), after: 2f);

    /// <summary>Each door is a step further to one side.</summary>
    private static void Stairs(StageScore stage, string idea, BarDoor first, BarDoor last) => stage.Wave(idea)
        .One(GmEnemyType.kL03, kRightPost, orders: L03.DrawBars(first))
        .One(GmEnemyType.kL03, kLeftPost, after: 3f, orders: L03.DrawBars())
        .One(GmEnemyType.kL03, kRightPost, after: 6f, orders: L03.DrawBars(last))
        .One(kRedOne, FindLane(last), after: 6f);

    private static float FindLane(BarDoor door) => door switch { BarDoor.kLeft => 70f, BarDoor.kRight => 250f, _ => 160f };

    private static void Sentries(StageScore stage, string idea, float x) => stage.Wave(idea)
        .One(kSentry, x, y: 60f)
        .One(kSentry, 310f - x, y: 100f, after: 3f)
        .From(ApDifficulty.kNormal, static more => more.One(kGunship, x: 160f, y: -50f, after: 2f));

    /// <summary>From normal on the lane alone is no shelter: what they lay hangs for a breath, and then comes to the ship.</summary>
    private static void Drops(StageScore stage, string idea) => stage.Wave(idea)
        .From(ApDifficulty.kNormal, static more => more.Row(
            GmEnemyType.kE04, (60f, 0f), (260f, 0f), count: 4, everyBeats: 1f, after: 3f, orders: E04.LayCarpet(isHovering: true)));

    /// <summary>The rain falls slantwise from here on, and the land with it.</summary>
    private static void Downpour(StageScore stage)
    {
        Chapter4Moods.Shade.Write(stage, over: StageScore.kBar);
        stage.Cubes(static cubes => cubes.Offset(0f, -2f).Over(8f * StageScore.kBar)); // the fields drown, the dams do not
        stage.ParticleRate(6f).ScrollSpeed(4.5f, over: StageScore.kBar);
        stage.Camera(GmStage3dDrawType.kCubeArt, roll: 12f, over: (ushort)StageScore.kBar);
        Chapter4Moods.Shade.Accent(stage.Bar(16));
    }

    private static void Blind(StageScore stage, string idea, BarDoor door, float x) => stage.Wave(idea)
        .One(GmEnemyType.kL03, x: x, orders: L03.DrawBars(door))
        .From(ApDifficulty.kNormal, more => more.One(kScout, x: 320f - x, y: 70f, after: 2f));
}
