using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Content.EnemyNames;

namespace Quorvane.Content;

/// <summary>
/// The stair ends, and the ship falls past burning rings. Flowers of fire hang in them and harm nobody who leaves them alone:
/// aim through the open side at the red one, and a whole ring of fire is yours.
/// </summary>
internal static class Stage504
{
    private const float kFall = 12f;

    [LevelScript(Chapter5Levels.kFolder + "stage504_1")]
    public static void Fall(StageScore stage)
    {
        stage.ScrollSpeed(3f);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 80f, 26f), lookAt: new Point3f(0f, 0f, 34f));
        stage.Bar(1).Banner();
        stage.Wave("a ring of drones falls with you").Hoop(x: 160f, y: -70f);
        stage.Bar(2).Wave("and somebody follows: pass between his slow ring and his fast one").Chaser(x: 60f);

        Plunge(stage.Bar(3), Chapter5Moods.Fall);
        Sink(stage, from: 170f, to: 80f);
        stage.Wave("a burning ring, open below: leave its buds, and break the red one").Fire(x: 160f, y: 170f);
        stage.Bar(5).Wave("a wheel among drones: its spokes are yours with each lantern")
            .Hoop(x: 160f, y: -140f, radius: 125f)
            .Wheel(x: 160f)
            .TurningRing(x: -30f, y: 60f, after: 3f)
            .Bursts(x: 60f, after: 4f);
        stage.Bar(8).Wave("fire all around it").Buds(x: 160f, y: 170f, radius: 100f);
        stage.Bar(8, beat: 3f).Wave("drones on both sides, and somebody with a bomb")
            .Mirror(static side => side.Hoop(x: 75f, y: -70f))
            .Bearer(x: 160f);
        BurnDown(stage.Bar(10));
        stage.Wave("a wide ring, and somebody who hunts you round it")
            .Buds(x: 160f, y: 170f, radius: 120f)
            .RedRow()
            .Chaser(x: 40f, after: 2f)
            .Bursts(x: 50f, after: 3f);

        Plunge(stage.Bar(12), Chapter5Moods.Fire);
        Sink(stage, from: 180f, to: 70f);
        stage.Wave("two wheels whose spokes cross").Wheel(x: 90f).Wheel(x: 230f, after: 1f).TurningRing(x: -30f, y: 70f).Bursts(x: 40f, after: 4f);
        stage.Bar(14).Wave("and hunted between them").Mirror(static side => side.Chaser(x: 40f)).Hoop(x: 160f, y: -70f);
        BurnDown(stage.Bar(16));
        stage.Wave("twin rings: one red one takes both").Mirror(static side => side.Fire(x: 80f, y: 160f, radius: 58f));
        stage.Bar(17).Wave("the last drones, and the last wheel")
            .Mirror(static side => side.Hoop(x: 75f, y: -70f))
            .Wheel(x: 160f, after: 2f)
            .Bursts(x: 90f);
        stage.Bar(19).Wave("which burns like the first").Buds(x: 160f, y: 170f, radius: 100f).Bursts(x: 120f, after: 1f);
        BurnDown(stage.Bar(20, beat: 3f));
        stage.Wave("the widest ring of all").Buds(x: 160f, y: 170f, radius: 130f).Bursts(x: 60f, after: 3f).RedRow();
        BurnDown(stage.Bar(22));
        stage.CollectItems();
        stage.End();
    }

    /// <summary>Whoever is quick falls on at once. Whoever wants more fire may let it burn for a while.</summary>
    private static void BurnDown(StageScore stage) => stage.WaitUntilClear(atMost: 3f * StageScore.kBar);

    /// <summary>On the beat there is nothing below but rings.</summary>
    private static void Plunge(StageScore stage, StageLook light)
    {
        light.Write(stage, over: StageScore.kBeat);
        light.WriteWires(stage);
        stage.ScrollSpeed(kFall, over: StageScore.kBar);
    }

    /// <summary>The camera looks straight down into the rings while it comes near them.</summary>
    private static void Sink(StageScore stage, float from, float to)
    {
        const ushort frames = (ushort)(9f * StageScore.kBar);
        var below = new Point3f(0f, 0f, 32f);
        stage.Camera(GmStage3dDrawType.kHexRingArt, eye: new Point3f(0f, from, 26f), lookAt: below);
        stage.Camera(GmStage3dDrawType.kHexRingArt, eye: new Point3f(0f, to, 30f), over: frames);
    }

    /// <summary>Drones in a ring, nearly at rest to the eye.</summary>
    private static EnemyWave Hoop(this EnemyWave wave, float x, float y, float radius = 58f)
    {
        const float apart = 17f;
        int count = (int)(MathF.Tau * radius / apart);
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / count);
            wave.One(GmEnemyType.kG00, x + radius * cos, y + radius * sin, orders: G00.Fly(speed: 1.7f));
        }
        return wave;
    }

    /// <summary>A ring of buds around a red one, whose end takes all of them along.</summary>
    private static EnemyWave Fire(this EnemyWave wave, float x, float y, float radius = 85f, float after = 0f)
    {
        const float drop = 140f; // it comes to rest a little below the middle
        return wave.Buds(x, y, radius, after).One(kRedOne, x, y - drop, after);
    }

    /// <summary>
    /// One after another they draw a ring of hanging flowers, from one side of its open end round to the other, and leave.
    /// </summary>
    private static EnemyWave Buds(this EnemyWave wave, float x, float y, float radius, float after = 0f)
    {
        const float open = MathF.PI / 3f;
        float apart = By(46f, 44f, 34f, 42f, 56f);
        int count = (int)((MathF.Tau - open) * radius / apart);
        for (int i = 0; i <= count; i++)
        {
            (float sin, float cos) = MathF.SinCos(open / 2f + (MathF.Tau - open) * i / count);
            wave.One(kBud, x + radius * sin, y + radius * cos, after + 2f * i / count, A14.Hover());
        }
        return wave;
    }

    /// <summary>Its spokes fill the fall. Lanterns pass before it, and each turns all of them into items.</summary>
    private static EnemyWave Wheel(this EnemyWave wave, float x, float after = 0f) => wave
        .One(GmEnemyType.kC09, x, y: -160f, after: after)
        .Stream(kLantern, 320f - x, count: By(2, 2, 4, 4, 4), everyBeats: 4f, after: after + 3f);

    /// <summary>For wider rings: all of them can be reached through the open side.</summary>
    private static EnemyWave RedRow(this EnemyWave wave) => wave.Row(kRedOne, (110f, 50f), (210f, 50f), count: 3);

    /// <summary>From normal on one of the rings is awake.</summary>
    private static EnemyWave TurningRing(this EnemyWave wave, float x, float y, float after = 0f) =>
        wave.From(ApDifficulty.kNormal, more => more.One(kLightWheel, x, y, after));

    private static EnemyWave Chaser(this EnemyWave wave, float x, float after = 0f) => wave.Stream(
        GmEnemyType.kK02, x, count: By(1, 1, 2, 2, 3), everyBeats: 2f, after: after);
}
