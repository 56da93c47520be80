using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// Back up, faster than the ship once fell. Rings of drones sink toward it, and each is thin at one side. A heart beats in its
/// middle, and every beat has a door: climb from door to door, before what falls past bursts below.
/// </summary>
internal static class StageT504
{
    private const float kMiddle = 160f;

    [LevelScript(TrueChapter5Levels.kFolder + "stageT504_1")]
    public static void Play(StageScore stage)
    {
        stage.ScrollSpeed(10f);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 40f, -40f), lookAt: new Point3f(0f, 0f, 60f));
        stage.Bar(1).Banner();
        stage.Wave("the first ring: leave it by its thin side")
            .Ring(x: 110f, thinSide: 90f)
            .One(kFlower, x: 110f, y: -60f, orders: A03.Glide());
        stage.Bar(2, beat: 3f).Wave("one comes from above, and will burst below: go up past it")
            .Faller(x: 250f).Beating(x: 220f, thinSide: 270f, after: 2f);
        stage.Bar(4).Wave("rings on both sides of the way")
            .Mirror(static side => side.Ring(x: 70f, thinSide: 90f))
            .Flowers(y: -60f, after: 1f)
            .Company(kGunship, kMiddle, after: 1f);
        stage.Bar(6).Wave("fallers between the rings, and scouts who look up")
            .Scouts().Faller(x: 60f).Faller(x: kMiddle, after: 2f).Faller(x: 260f, after: 4f)
            .Company(kGunship, x: 110f, after: 3f);
        stage.Bar(7, beat: 3f).Wave("a wide ring with a weaver: its shots come through the gaps")
            .Ring(kMiddle, thinSide: 180f, radius: 110f)
            .One(kWeaver, kMiddle, y: -60f).Company(kGunship, x: 260f, after: 4f);
        stage.Bar(10).Wave("somebody climbs as fast as you do").Bearer(x: 80f).Company(kGunship, x: 230f, after: 2f)
            .Mirrored(static side => side.Faller(x: 60f, after: 2f).Beating(x: 90f, thinSide: 0f, after: 4f));

        LeaveStair(stage);
        stage.Wave("above the stair there are only rings")
            .Beating(kMiddle, thinSide: 90f, radius: 70f)
            .Ring(kMiddle, thinSide: 270f, radius: 130f, after: 1f)
            .One(kWeaver, kMiddle, y: -40f, after: 1f)
            .Company(kGunship, x: 70f, after: 3f);
        stage.Bar(15).Wave("fallers through them")
            .Gunners(from: 60f, to: 260f, after: 1f).Mirror(static side => side.Faller(x: 50f).Faller(x: 110f, after: 3f))
            .Company(kGunship, kMiddle, after: 4f);
        stage.Bar(17).Wave("three rings, and no two are thin at the same side")
            .Beating(x: 70f, thinSide: 90f)
            .Beating(x: 250f, thinSide: 0f, after: 2f)
            .Beating(kMiddle, thinSide: 180f, after: 4f)
            .Flowers(y: -40f, after: 2f)
            .Company(kGunship, x: 70f, after: 2f);
        stage.Bar(20).Wave("a gunship on its post, and a ring sinks around it")
            .One(GmEnemyType.kB07, kMiddle, orders: B07.Post(kMiddle, 110f))
            .Ring(kMiddle, thinSide: 90f, radius: 120f, after: 2f)
            .Mirror(static side => side.One(kHeart, x: 50f, after: 4f))
            .Bearer(x: 270f, after: 4f);
        stage.Bar(22).Wave("fallers from everywhere")
            .Scouts(after: 2f).Mirror(static side => side.Faller(x: 30f).Faller(x: 90f, after: 2f)).Faller(kMiddle, after: 4f)
            .Company(kGunship, x: 230f, after: 3f);
        stage.Bar(24).Wave("bombers close the last ring behind the ship")
            .Mirror(static side => side
                .Bomber(x: -40f, y: 60f, heading: 100f)
                .Bomber(x: 60f, y: -40f, heading: 170f, after: 4f))
            .Beating(kMiddle, thinSide: 0f, radius: 100f, after: 4f);
        stage.Bar(27).WaitUntilClear(atMost: 4f * StageScore.kBar);
        stage.CollectItems();
        stage.Bar(28).End();
    }

    /// <summary>The last step is left behind. What is above turns slowly, and the ship flies right through it.</summary>
    private static void LeaveStair(StageScore stage)
    {
        (TrueChapter5Moods.Heights with { Kinds = GmStageDrawTypeFlag.kHexRing3D }).Write(stage.Bar(12));
        stage.Camera(GmStage3dDrawType.kHexRingArt, eye: new Point3f(0f, -32f, 24f), lookAt: new Point3f(0f, 100f, 31f));
        TrueChapter5Moods.Heights.Accent(stage);
        stage.Camera(
            GmStage3dDrawType.kHexRingArt, eye: new Point3f(0f, 6f, 28f), lookAt: new Point3f(0f, 140f, 32f),
            over: (ushort)(14f * StageScore.kBar));
    }

    /// <summary>A ring that is alive: its heart creeps after the ship, so whoever waits below meets the doors too late.</summary>
    private static EnemyWave Beating(this EnemyWave wave, float x, float thinSide, float radius = 60f, float after = 0f) => wave
        .Ring(x, thinSide, radius, after)
        .One(kHeart, x, y: -40f, after: after + 1f);

    /// <summary>Drones in a ring that sinks as a whole. A third of it is missing at one side (0 is above, 90 to the right).</summary>
    private static EnemyWave Ring(this EnemyWave wave, float x, float thinSide, float radius = 60f, float after = 0f)
    {
        const float gap = 100f;
        int count = By(10, 11, 12, 14, 16);
        for (int i = 0; i < count; i++)
        {
            float angle = float.DegreesToRadians(thinSide + gap / 2f + (360f - gap) * i / (count - 1));
            wave.One(
                i % 2 == 0 ? GmEnemyType.kG01 : GmEnemyType.kG00, x + radius * MathF.Sin(angle), -40f - radius - radius * MathF.Cos(angle),
                after, G00.Fly(speed: 1.8f));
        }
        return wave;
    }

    /// <summary>One on each side, whose end clears the way. The best players find a gunship there instead.</summary>
    private static EnemyWave Flowers(this EnemyWave wave, float y, float after) => wave.Until(
        ApDifficulty.kHard, more => more.Mirror(side => side.One(kFlower, x: 70f, y, after, A03.Glide())));

    private static EnemyWave Faller(this EnemyWave wave, float x, float after = 0f) =>
        wave.One(GmEnemyType.kK02, x, after: after, orders: K02.Hunt(speed: 3.4f));

    private static EnemyWave Bomber(this EnemyWave wave, float x, float y, float heading, float after = 0f) =>
        wave.One(GmEnemyType.kE04, x, y, after, E04.LayCarpet(heading, exit: 0f, stay: 150f));
}
