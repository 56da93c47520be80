using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Blinds lie in the mist and stand still. It is the ground that carries the ship up through them, so the way can be seen
/// from far below: read two doors at a time. Each door is one
/// step from the last, and far enough above it to be reached.
/// </summary>
internal static class StageT406
{
    private const float kMistSpeed = 1f;
    private const float kMorningSpeed = 1.1f;
    private const float kStep = 15f; // beats from one blind to the next: time to leave a door and reach the other

    [LevelScript(TrueChapter4Levels.kFolder + "stageT406_1")]
    public static void Play(StageScore stage)
    {
        TrueChapter4Moods.Mist.Write(stage);
        stage.ParticleRate(3f).ScrollSpeed(kMistSpeed);
        TrueChapter4Settings.MoveLand(stage, up: 6f);
        stage.Bar(1).Banner();
        stage.Wave("a blind in the mist: its slats have one door").Post(x: 160f, BarDoor.kMiddle, y: 40f);
        stage.Bar(4, beat: 2f).Wave("the next one opens a step to the left").Post(x: 230f, BarDoor.kLeft);
        stage.Bar(5).Wave("a sentry aims through the slats")
            .One(kSentry, x: 90f, y: 40f);
        stage.Bar(8).Wave("and back to the middle: start early").Post(x: 80f, BarDoor.kMiddle);
        stage.Bar(9).Wave("a heart beside the door").One(kHeart, x: 250f)
            .Until(ApDifficulty.kHard, static more => more.One(kWeaver, x: 120f, after: 2f));
        stage.Bar(11, beat: 2f).Wave("two blinds, two doors: see both before you leave the first")
            .Post(x: 60f, BarDoor.kRight)
            .Post(x: 260f, BarDoor.kMiddle, after: kStep);
        stage.Bar(15).Wave("whips of light over the slats: break it, and every blind is open")
            .Whip()
            .Post(x: 100f, BarDoor.kLeft, after: kStep);

        Rise(stage.Bar(20));
        stage.Wave("above the mist: breathe").Mirror(static side => side.Garland(x: 110f, count: 8));
        stage.Bar(22).Wave("the ground is quicker now").Post(x: 90f, BarDoor.kLeft);
        stage.Bar(25, beat: 2f).Wave("a stair of doors")
            .Post(x: 230f, BarDoor.kMiddle)
            .Post(x: 60f, BarDoor.kRight, after: kStep);
        stage.Bar(29).Wave("scouts over the stair")
            .Mirror(static side => side.One(kScout, x: 50f, y: 70f, after: 1f));
        stage.Bar(32).Wave("a red one: keep it for a door that you missed")
            .One(kRedOne, x: 160f)
            .Post(x: 240f, BarDoor.kMiddle, after: 2f);
        stage.Bar(34).Wave("whips from both sides")
            .Whip()
            .Mirrored(static side => side.Whip(after: 4f))
            .From(ApDifficulty.kVeryHard, static more => more.Bearer(kLantern, x: 160f, after: 2f));
        stage.Bar(36).Wave("and the stair below them")
            .Post(x: 160f, BarDoor.kRight)
            .Post(x: 90f, BarDoor.kMiddle, after: kStep)
            .Post(x: 230f, BarDoor.kLeft, after: 2f * kStep);
        stage.Bar(43).WaitUntilClear(atMost: 6f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(44).End();
    }

    /// <summary>On the beat the ship comes out of the mist.</summary>
    private static void Rise(StageScore stage)
    {
        TrueChapter4Moods.AboveMist.Write(stage, over: StageScore.kBar);
        TrueChapter4Moods.AboveMist.Accent(stage);
        stage.ParticleRate(1f).ScrollSpeed(kMorningSpeed, over: StageScore.kBar);
        stage.Camera(
            GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 58f, -34f), lookAt: new Point3f(0f, 0f, 34f),
            over: (ushort)(2f * StageScore.kBar));
    }

    private static EnemyWave Post(this EnemyWave wave, float x, BarDoor door, float y = -20f, float after = 0f) =>
        wave.One(GmEnemyType.kL03, x, y, after, L03.DrawBars(door, isOnGround: true));

    /// <summary>It is gone too soon to ask for its end.</summary>
    private static EnemyWave Whip(this EnemyWave wave, float after = 0f) => wave
        .With(GmEmyCreateSpecFlag.kNotCountDestructionRate).One(GmEnemyType.kF10, x: -240f, y: 50f, after).With(0);
}
