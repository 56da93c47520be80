using Quorvane.App;
using Quorvane.Game;
using static Quorvane.Content.DifficultyWords;

namespace Quorvane.Content;

/// <summary>
/// The stair ends, and the ship falls past burning rings. Rings of drones fall with it, nearly at rest to the eye, and each has
/// a red heart: break it, and a ring of fire is yours.
/// </summary>
internal static class Stage504
{
    private const float kFall = 12f;
    private const float kWide = 80f;

    [LevelScript(Chapter5Levels.kFolder + "stage504_1")]
    public static void Fall(StageScore stage)
    {
        stage.ScrollSpeed(3f);
        stage.Camera(GmStage3dDrawType.kCubeArt, eye: new Point3f(0f, 80f, 26f), lookAt: new Point3f(0f, 0f, 34f));
        stage.Bar(1).Banner();
        stage.Wave("the first ring falls with you, and its heart is red").Hoop(x: 160f, y: -70f);
        stage.Bar(2).Wave("and somebody follows: pass between his slow ring and his fast one").Chaser(x: 60f);

        Plunge(stage.Bar(3), Chapter5Moods.Fall);
        Sink(stage, from: 170f, to: 80f);
        stage.Wave("two rings at different depths")
            .Hoop(x: 90f, y: -70f)
            .Hoop(x: 235f, y: -130f)
            .Cages(x: 120f);
        stage.Bar(5).Wave("from both sides").Mirror(static side => side.Chaser(x: 50f));
        stage.Bar(6).Wave("a ring as wide as the fall: in or out, decide early").Hoop(x: 160f, y: -140f, radius: 125f).Cages(x: 120f, isFull: true);
        stage.Bar(8).Wave("a ring in the ring").Hoop(x: 160f, y: -70f, radius: 45f).Chaser(x: 290f, after: 2f).Bearer(x: 40f);
        stage.Bar(9).Wave("rings in a chain")
            .Hoop(x: 75f, y: -70f)
            .Hoop(x: 160f, y: -200f)
            .Hoop(x: 245f, y: -330f)
            .Cages(x: 100f);

        Plunge(stage.Bar(12), Chapter5Moods.Fire);
        Sink(stage, from: 180f, to: 70f);
        stage.Wave("a ring of carpets: stay inside").Wreath();
        stage.Bar(13).Wave("and hunted in it")
            .Mirror(static side => side.Chaser(x: 30f, after: 1f))
            .Hoop(x: 160f, y: -80f, radius: 90f).Cages(x: 120f, isFull: true);
        stage.Bar(15).Wave("two wide rings cut each other")
            .Hoop(x: 110f, y: -110f, radius: 85f)
            .Hoop(x: 210f, y: -130f, radius: 85f)
            .Cages(x: 100f, isFull: true);
        stage.Bar(17).Wave("all that is left of the small ones")
            .Hoop(x: 80f, y: -70f)
            .Hoop(x: 240f, y: -70f)
            .Chaser(x: 160f)
            .Cages(x: 120f);
        stage.Bar(19).Wave("the last ring is made of carpets again, and falls with a ring of drones")
            .Wreath()
            .Hoop(x: 160f, y: -140f, radius: 125f)
            .Cages(x: 100f);
        stage.Bar(22).Wave("and whoever still follows burns in it").Mirror(static side => side.Chaser(x: 60f)).Hoop(x: 160f, y: -70f);
        stage.Bar(26).WaitUntilClear(atMost: StageScore.kBar);
        stage.CollectItems();
        stage.End();
    }

    /// <summary>On the beat there is nothing below but rings.</summary>
    private static void Plunge(StageScore stage, StageLook light)
    {
        light.Write(stage, over: StageScore.kBeat);
        stage.GridColor(GmStageDrawTypeFlag.kTubeLine3D, light.Lines);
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

    private static EnemyWave Hoop(this EnemyWave wave, float x, float y, float radius = 58f)
    {
        const float apart = 17f;
        const float speed = 1.7f;
        int count = (int)(MathF.Tau * radius / apart);
        for (int i = 0; i < count; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.Tau * i / count);
            wave.One(GmEnemyType.kG01, x + radius * cos, y + radius * sin, orders: KindsOfG.Fly(speed: speed));
        }
        bool hasHeart = radius < kWide || Difficulty >= ApDifficulty.kVeryHard;
        return hasHeart ? wave.One(GmEnemyType.kA10, x, MathF.Max(y, -160f), after: 3f) : wave;
    }

    private static EnemyWave Chaser(this EnemyWave wave, float x, float after = 0f) => wave.Stream(
        GmEnemyType.kK02, x, count: By(1, 1, 2, 2, 3), everyBeats: 2f, after: after);

    /// <summary>
    /// Cages of fire burn in the rings, and close to them shots are slow. What bounces between them turns all of it into
    /// items: strike it when the air is full.
    /// </summary>
    private static EnemyWave Cages(this EnemyWave wave, float x, bool isFull = false)
    {
        const float above = -160f;
        const float lower = -90f;
        if (isFull || Difficulty >= ApDifficulty.kNormal) wave.One(GmEnemyType.kH02, x, above);
        return wave.From(ApDifficulty.kNormal, more =>
        {
            more.One(GmEnemyType.kH02, 320f - x, lower, after: 2f).One(GmEnemyType.kOL00, x, after: 4f);
            if (isFull) more.One(GmEnemyType.kH02, x, above, after: 4f);
        });
    }

    /// <summary>From all sides toward the middle, where they turn and leave.</summary>
    private static EnemyWave Wreath(this EnemyWave wave)
    {
        const float radius = 190f;
        int count = By(4, 4, 5, 6, 8);
        for (int i = 0; i < count; i++)
        {
            float degrees = 360f * (i + 0.5f) / count;
            (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            wave.One(
                GmEnemyType.kE04, x: 160f + radius * sin, y: 210f - radius * cos,
                orders: KindsOfE.LayCarpet(heading: (degrees + 180f) % 360f, exit: degrees));
        }
        return wave
            .One(GmEnemyType.kA10, x: 160f, after: 3f)
            .From(ApDifficulty.kHard, static more => more.Mirror(static side => side.One(GmEnemyType.kA10, x: 70f, after: 6f)))
            .One(GmEnemyType.kOL00, x: 230f, after: 8f);
    }
}
