using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// What reactors fire, over and over while they turn. Directions count from the body, so all figures turn with it.
/// </summary>
internal static class ShotsOfGC
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Three arms: go round with them. From hard on a slower one leaves with each, and bends away from it.
        [GmBlaType.kGC00_00] = s => s
            .Look(kCircle, kPurple)
            .Together(
                fast => fast.Arms(3, GC00Shots, speed: "1.2 + 0.7 * $rank", GC00Wait),
                slow => slow.Arms(By(0, 0, 0, 3, 3), GC00Shots, speed: "0.6 + 0.5 * $rank", GC00Wait)),

        /// Slow rings under the arms.
        [GmBlaType.kGC00_01] = s => s
            .Look(kCircle2, kMagenta)
            .Ring(By(0, 0, 0, 12, 16), speed: "0.9 + 0.4 * $rank", Turned(0f))
            .Wait(By(100f, 100f, 100f, 90f, 70f)),

        /// Five arms.
        [GmBlaType.kGC00_02] = s => s
            .Look(kCircle, kPurple)
            .Arms(5, shots: By(12, 14, 18, 24, 30), speed: "1.3 + 0.8 * $rank", wait: By(22f, 17f, 12f, 8f, 6f)),

        /// Three arms of pairs.
        [GmBlaType.kGC01_00] = s => s
            .Look(kEllipse, kPurple)
            .PairedArms(3, shots: By(14, 18, 24, 30, 40), apart: 12f, speed: "1.3 + 0.8 * $rank", wait: By(28f, 20f, 14f, 10f, 7f)),

        /// The easy form: the arms take breath after every few shots.
        [GmBlaType.kGC01_01] = s => s
            .Look(kEllipse, kPurple)
            .PairedArms(3, shots: By(4, 4, 6, 8, 10), apart: 10f, speed: "1.2 + 0.6 * $rank", wait: By(24f, 18f, 14f, 10f, 7f))
            .Wait(By(60f, 50f, 40f, 30f, 24f)),

        /// Large shots that burst on their way: stand where the first ones have burst.
        [GmBlaType.kGC02_00] = s => s
            .Look(kBigCircle, kBlackRed)
            .Ring(By(3, 3, 5, 5, 6), speed: By(1.3f, 1.4f, 1.7f, 1.9f, 2.1f), Turned(180f), shot => shot
                .Wait(By(100f, 96f, 85f, 76f, 68f))
                .Look(kCircle, kBlackRed)
                .Ring(By(4, 5, 6, 8, 9), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.6f), Ahead(0f))
                .Vanish())
            .Wait(By(100f, 90f, 74f, 58f, 50f)),

        /// One at a time at the ship, between them.
        [GmBlaType.kGC02_01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(130f, 110f, 86f, 66f, 52f))
            .Burst(By(1, 1, 2, 3, 4), speed: "1.7 + 1.4 * $rank", wait: 6f),

        /// The first blow.
        [GmBlaType.kGC02_02] = s => s
            .Look(kCircle, kBlackRed)
            .Rings(2, By(0, 0, 0, 18, 24), slowest: 1.4f, fastest: 2.2f, Turned(0f)),

        /// Triangles, squares and hexagons in turn. Their corners are open.
        [GmBlaType.kGC03_00] = s => s
            .Look(kCircle, kPurple)
            .PolygonSides(3, By(4, 6, 8, 11, 14), speed: By(0.8f, 0.9f, 1f, 1.2f, 1.35f), Closed, Turned(0f))
            .Wait(ShapePause * 3f),

        [GmBlaType.kGC03_01] = s => s
            .Look(kCircle, kPurple)
            .Wait(ShapePause)
            .PolygonSides(4, By(3, 4, 6, 8, 11), speed: By(0.8f, 0.9f, 1f, 1.2f, 1.35f), Closed, Turned(0f))
            .Wait(ShapePause * 2f),

        [GmBlaType.kGC03_02] = s => s
            .Look(kCircle, kPurple)
            .Wait(ShapePause * 2f)
            .PolygonSides(6, By(2, 3, 4, 6, 8), speed: By(0.8f, 0.9f, 1f, 1.2f, 1.35f), Closed, Turned(0f))
            .Wait(ShapePause),

        /// The long hand of a clock. It waits before each quarter.
        [GmBlaType.kGC04_00] = s => s
            .Look(kMini, kPurple)
            .Hand(start: 90f, turn: 90f, width: 12f, life: By(200f, 180f, 150f, 130f, 110f))
            .Hand(start: 180f, turn: 90f, width: 12f, life: By(200f, 180f, 150f, 130f, 110f)),

        /// The short one comes the other way, in slow shots that stay behind it.
        [GmBlaType.kGC04_01] = s => s
            .Look(kCircle, kPurple)
            .Point(Turned(270f))
            .Repeat(GC04Ticks, tick => tick
                .Column(By(1, 1, 1, 2, 3), slowest: By(1f, 1.1f, 1.3f, 1f, 1f), fastest: By(1f, 1.1f, 1.3f, 1.6f, 1.9f), Next(-180f / GC04Ticks))
                .Wait(By(30f, 22f, 14f, 10f, 8f))),

        /// Rings whose door wanders from side to side.
        [GmBlaType.kGC05_00] = s => s
            .Look(kCircle, kPurple)
            .Doors(from: 140f, to: 220f)
            .Doors(from: 220f, to: 140f),

        /// Thin shots through the door.
        [GmBlaType.kGC05_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(By(100f, 100f, 90f, 70f, 56f))
            .Burst(By(0, 0, 2, 3, 4), speed: "2.2 + 1.4 * $rank", wait: 5f),

        /// A ring from the middle, now and then.
        [GmBlaType.kGC06_00] = s => s
            .Look(kCircle2, kMagenta)
            .Wait(By(150f, 130f, 110f, 90f, 74f))
            .Ring(By(8, 10, 14, 20, 26), speed: "1 + 0.6 * $rank", Turned(0f))
            .Wait(By(100f, 90f, 70f, 60f, 50f)),

        /// Six streams leave through the corners: go round with one gap.
        [GmBlaType.kGC06_01] = s => s.Corner(0f),
        [GmBlaType.kGC06_02] = s => s.Corner(180f),
        [GmBlaType.kGC06_03] = s => s.Corner(60f),
        [GmBlaType.kGC06_04] = s => s.Corner(120f),
        [GmBlaType.kGC06_05] = s => s.Corner(-60f),
        [GmBlaType.kGC06_06] = s => s.Corner(-120f),

        /// Swarms gather round the reactor, hang, and start together at where the ship is then.
        [GmBlaType.kGC07_00] = s => s.Swarm(rings: By(2, 2, 3, 4, 5), shots: By(4, 5, 7, 9, 12)),

        /// Slow shots all round keep it company.
        [GmBlaType.kGC07_01] = s => s
            .Look(kCircle, kPurple)
            .Ring(By(6, 8, 10, 14, 18), speed: "0.9 + 0.5 * $rank", Turned(0f))
            .Wait(By(120f, 100f, 80f, 62f, 50f)),

        /// A small dense wheel: arms one way,
        [GmBlaType.kGC08_00] = s => s
            .Look(kCircle, kPurple)
            .Arms(3, shots: By(14, 16, 20, 24, 30), speed: "1 + 0.6 * $rank", wait: By(20f, 15f, 10f, 7f, 5f)),

        /// others against it,
        [GmBlaType.kGC08_01] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(0, 2, 3, 3, 3), shots: 20, turn: -18f, speed: "1 + 0.6 * $rank", wait: By(20f, 20f, 14f, 10f, 8f), Turned(60f)),

        /// and a shot at the ship between the spokes.
        [GmBlaType.kGC08_02] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(140f, 120f, 96f, 76f, 60f))
            .Column(By(1, 1, 2, 3, 4), slowest: By(1.5f, 1.7f, 2f, 2.2f, 2.5f), fastest: By(1.5f, 1.7f, 2.4f, 2.9f, 3.6f)),

        /// A green cloud that winds slowly outward.
        [GmBlaType.kGC09_00] = s => s
            .Look(kCircle, kBlackGreen)
            .Ring(By(7, 9, 12, 14, 15), speed: "0.9 + 0.5 * $rank", Turned(0f), Flights.Snake(60f, 50f))
            .Wait(By(76f, 64f, 50f, 40f, 32f)),

        /// Its other half winds the other way.
        [GmBlaType.kGC09_01] = s => s
            .Look(kCircle, kBlackGreen)
            .Wait(By(38f, 32f, 25f, 20f, 16f))
            .Ring(By(7, 9, 12, 14, 15), speed: "0.9 + 0.5 * $rank", Turned(180f / By(7, 9, 12, 14, 15)), Flights.Snake(-60f, 50f))
            .Wait(By(38f, 32f, 25f, 20f, 16f)),

        /// Sparks out of the cloud.
        [GmBlaType.kGC09_02] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(120f, 120f, 100f, 80f, 62f))
            .Fan(By(0, 0, 3, 3, 5), spread: By(0f, 0f, 40f, 36f, 50f), speed: "1.8 + 1.2 * $rank"),

        /// Big slow shots, and thin ones between them at the ship.
        [GmBlaType.kGC10_00] = s => s
            .Repeat(2, half => half
                .Look(kBigCircle, kBlackGreen)
                .Ring(By(5, 6, 7, 9, 10), speed: "0.9 + 0.4 * $rank", Turned("$repeat * 24"))
                .Wait(By(60f, 50f, 40f, 32f, 26f))
                .Look(kEllipseThin, kMagenta)
                .Burst(By(1, 2, 3, 4, 5), speed: "2.1 + 1.5 * $rank", wait: 5f)
                .Wait(By(60f, 50f, 40f, 32f, 26f))),

        /// A wheel of small ones that fills their gaps.
        [GmBlaType.kGC10_01] = s => s
            .Look(kCircle, kBlackGreen)
            .Arms(By(0, 0, 0, 3, 5), shots: 30, speed: "1.2 + 0.7 * $rank", wait: 8f),
    };

    private static int GC00Shots => By(16, 20, 30, 36, 40);

    private static float GC00Wait => By(24f, 17f, 10f, 8f, 6f);

    private static int GC04Ticks => By(14, 18, 26, 36, 44);

    private static float Closed => By(0.6f, 0.65f, 0.7f, 0.76f, 0.8f);

    private static float ShapePause => By(110f, 100f, 84f, 66f, 54f);

    /// <summary>After the last shot each arm has come to the place of the next, so that the next pass goes on without a seam.</summary>
    private static BulletScript Arms(this BulletScript script, int arms, int shots, Expression speed, Expression wait) =>
        script.Spiral(arms, shots, turn: 360f / Math.Max(arms, 1) / shots, speed, wait, Turned(0f));

    private static BulletScript PairedArms(
        this BulletScript script, int arms, int shots, float apart, Expression speed, Expression wait)
    {
        float toNext = 360f / arms;
        return script.Point(Turned(-apart / 2f)).Repeat(shots, pair =>
        {
            for (int i = 0; i < arms; i++) pair.Fire(Then(apart), speed).Fire(Then(toNext - apart), speed);
            pair.Point(Next(toNext / shots)).Wait(wait);
        });
    }

    private static BulletScript Hand(this BulletScript script, float start, float turn, float width, float life)
    {
        float warning = By(70f, 60f, 54f, 48f, 44f);
        return script
            .SweepingLasers(1, 0f, width, turn, warning, life, At(start))
            .Wait(warning + life + By(60f, 50f, 40f, 30f, 20f));
    }

    private static BulletScript Doors(this BulletScript script, float from, float to) => script.TurnDoor(
        rings: By(4, 5, 6, 8, 9), shots: By(10, 14, 20, 25, 29), gap: By(90f, 76f, 62f, 52f, 46f),
        speed: "1 + 0.6 * $rank", wait: By(60f, 50f, 38f, 28f, 23f), from, to);

    private static BulletScript Corner(this BulletScript script, float direction) => script
        .Look(kCircle, kPurple)
        .Burst(By(3, 4, 6, 8, 10), speed: "1.2 + 0.8 * $rank", wait: By(18f, 14f, 10f, 7f, 5f), Turned(direction))
        .Wait(By(50f, 40f, 26f, 18f, 12f));

    private static BulletScript Swarm(this BulletScript script, int rings, int shots)
    {
        const float every = 24f;
        script.Look(kTriangle, kMagenta);
        for (int i = 0; i < rings; i++)
        {
            float reach = By(1.6f, 1.8f, 2f, 2.2f, 2.4f) + 0.5f * i;
            script
                .Ring(shots, reach, Turned(180f * i / shots), Flights.Hover(brake: 50f, hang: 30f + every * (rings - i), "1.5 + 1.2 * $rank"))
                .Wait(every);
        }
        return script.Wait(By(190f, 170f, 150f, 130f, 110f));
    }
}
