using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The wheels that the stations fire. They turn with the body: go round with them.</summary>
internal static class ShotsOfH
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Five strings of beads that crawl outward like snakes.
        [GmBlaType.kH00_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(5, shots: By(3, 4, 7, 10, 14), turn: 0f, speed: By(1.2f, 1.2f, 1.2f, 1.4f, 1.6f), wait: By(10f, 10f, 9f, 8f, 7f), Turned(0f),
                Flights.Snake(degrees: 80f, frames: 50f))
            .Wait(By(110f, 76f, 44f, 22f, 10f)),

        /// Spokes that grow out of the middle and turn as one, like a wheel of light.
        [GmBlaType.kH01_00] = s => s
            .Look(kEllipse, kPurple)
            .TurningWheel(spokes: By(5, 6, 7, 8, 10), shots: By(3, 4, 5, 6, 7), slowest: By(0.7f, 0.7f, 0.8f, 0.9f, 1f),
                fastest: By(1.5f, 1.7f, 2.2f, 2.7f, 3.2f))
            .Wait(By(120f, 100f, 76f, 60f, 44f)),

        /// Through the wheel, once, at the ship.
        [GmBlaType.kH01_01] = s => s
            .Look(kTriangle, kMagenta)
            .Volley(By(1, 2, 3, 4, 5), shots: 3, spread: By(40f, 36f, 30f, 26f, 22f), slowest: By(1.8f, 1.9f, 2f, 2.4f, 2.6f),
                fastest: By(1.8f, 2.2f, 2.8f, 3.6f, 4.2f), widening: 4f),

        /// Rings that turn and gather speed: near the station, inside its cage, they are slow.
        [GmBlaType.kH02_00] = s => s
            .Look(kCircle, kPurple)
            .Ring(By(8, 10, 14, 18, 24), speed: 0.7f, Turned(0f), Flights.Settle("1.3 + 1.3 * $rank", 110f))
            .Wait(By(74f, 58f, 42f, 34f, 27f)),

        /// The lid of the cage.
        [GmBlaType.kH02_01] = s => s
            .Look(kEllipse, kPurple)
            .Ring(By(10, 14, 20, 18, 22), speed: "1.6 + $rank", Turned(0f))
            .Wait(9f),

        /// Three barrels that sweep one after another. The room is behind the one that has just stopped.
        [GmBlaType.kH03_00_0] = s => SweepInTurn(s, barrel: 150f, delay: 0f),
        [GmBlaType.kH03_00_1] = s => SweepInTurn(s, barrel: 30f, delay: 20f),
        [GmBlaType.kH03_00_2] = s => SweepInTurn(s, barrel: 270f, delay: 50f),

        /// The bud.
        [GmBlaType.kH05_00] = s => s
            .Look(kCircle2, kPurple)
            .Rings(By(1, 1, 2, 2, 3), By(10, 14, 16, 22, 26), slowest: 1f, fastest: By(1f, 1.1f, 1.5f, 1.8f, 2.1f), Aim()),

        /// Thorns.
        [GmBlaType.kH05_01] = s => s
            .Look(kTriangle, kMagenta)
            .Repeat(By(1, 1, 2, 3, 4), thorn => thorn
                .Fan(By(3, 3, 3, 5, 5), spread: By(40f, 40f, 40f, 60f, 56f), speed: "2 + 1.4 * $rank")
                .Wait(16f)),

        /// Shots come to rest as a flower around it. After a breath each petal opens to both sides: wait before its tip.
        [GmBlaType.kH05_03] = s => s
            .Look(kEllipse, kPurple)
            .Flower(shotsPerPetal: By(4, 5, 6, 8, 10), speed: "1.1 + $rank")
            .Wait(By(230f, 190f, 150f, 124f, 100f)),

        /// Petal after petal, all round: the whole flower opens as it was laid.
        [GmBlaType.kH05_02] = s => s
            .Look(kTriangle, kMagenta)
            .Repeat(By(3, 4, 4, 5, 5), flower => flower
                .Spiral(By(2, 2, 3, 3, 5), shots: By(8, 10, 12, 16, 16), turn: By(22.5f, 18f, 10f, 7.5f, 4.5f), speed: 5.2f, wait: 4f, Aim(),
                    Open(40f, speed: "1.1 + $rank"))
                .Wait(By(120f, 90f, 80f, 50f, 50f))),
    };

    /// <summary>All leave at once. The inner shots bend more, so the spokes are bows.</summary>
    private static BulletScript TurningWheel(this BulletScript script, int spokes, int shots, float slowest, float fastest)
    {
        for (int i = 0; i < shots; i++)
        {
            float outward = (float)i / (shots - 1);
            script.Ring(spokes, slowest + (fastest - slowest) * outward, Turned(0f),
                Flights.Bend(after: 20f, degrees: 110f - 40f * outward, frames: 100f));
        }
        return script;
    }

    private static BulletScript SweepInTurn(BulletScript script, float barrel, float delay)
    {
        const float sweepFrames = 40f;
        const int sweeps = 6; // for as long as it stays
        int rows = By(3, 4, 6, 8, 10);
        return script
            .Look(kEllipse, kPurple)
            .Wait(delay)
            .Repeat(sweeps, sweep => sweep
                .Repeat(rows, row => row
                    .Fan(By(2, 2, 3, 3, 4), spread: By(30f, 26f, 44f, 40f, 48f), speed: "1.4 + $rank", Turned(barrel))
                    .Wait(sweepFrames / rows))
                .Wait(2f * sweepFrames));
    }

    private static BulletScript Flower(this BulletScript script, int shotsPerPetal, Expression speed)
    {
        const int petals = 5;
        const float toEdge = 4.2f; // of the station; a shot that brakes comes as far as its speed lets it
        const float petalLength = 2.2f;
        float step = 360f / (petals * shotsPerPetal);
        script.Point(Turned(step / 2f));
        for (int i = 0; i < petals * shotsPerPetal; i++)
        {
            float acrossPetal = (i % shotsPerPetal + 0.5f) / shotsPerPetal;
            float first = toEdge + petalLength * MathF.Sin(acrossPetal * MathF.PI);
            script.Fire(Then(step), first, Open(acrossPetal < 0.5f ? -35f : 35f, speed));
        }
        return script;
    }

    /// <summary>Comes to rest, waits, and goes on in a bow.</summary>
    private static Action<BulletScript> Open(float degrees, Expression speed) => shot => shot
        .Speed(0f, 55f)
        .Wait(30f)
        .Speed(speed, 30f)
        .Turn(degrees, 60f);
}
