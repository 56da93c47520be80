using Quorvane.Audio;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The constellation. The balls draw a star of shots that stand still for a moment. The first opens to all sides, the
/// second falls in on itself, and its upper edge comes down as a comb. Both turn like a wheel as they go, so that no place
/// below them stays free: go along with the turn.
/// </summary>
internal static class ShotsOfBoss4ReGrade4
{
    private const float kEdge = 259f; // from each ball to the next
    private const uint kLetGo = 1;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // A thin line shows where each edge is going to be.
        [GmBlaType.kBoss04Re_04_00_0] = s => Line(s.Sound(CmnSeType.kTone)),
        [GmBlaType.kBoss04Re_04_00_1] = s => Line(s),

        [GmBlaType.kBoss04Re_04_01] = s => Edge(s, turn: -90f, stand: By(100f, 96f, 90f, 84f, 80f)),
        [GmBlaType.kBoss04Re_04_02] = s => Edge(s, turn: 90f, stand: By(170f, 160f, 150f, 140f, 130f)).Wait(By(480f, 340f, 270f, 270f, 250f)),

        // A spark from each ball. On normal each unfolds half way.
        [GmBlaType.kBoss04Re_04_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(1, 2, 1, 3, 4), spark => spark
                .Fire(Aim(), speed: By(1.5f, 1.7f, 2.9f, 2.9f, 3.2f), By(null, null, Flights.Unfold(5, 44f, 3.2f, slowing: 40f), null, null))
                .Wait(6f))
            .Wait(By(300f, 220f, 100f, 130f, 130f)),

        // The core answers with a pentagon. Its corners are open, and one of them is where the ship is. The next comes with a side
        // ahead: cross over to a corner while it grows.
        [GmBlaType.kBoss04Re_04_04] = s => s
            .Look(kEllipse, kBlackRed)
            .Pentagon(Aim(36f))
            .Wait(By(90f, 70f, 56f, 50f, 44f))
            .Pentagon(Aim())
            .Wait(By(230f, 150f, 110f, 100f, 70f)),

        // Dust.
        [GmBlaType.kBoss04Re_04_05] = s => s
            .Look(kCircle, kBlackRed)
            .Spiral(By(1, 2, 3, 3, 3), shots: 12, turn: 17f, speed: By(1f, 1.3f, 1.9f, 1.9f, 2f), wait: By(48f, 28f, 20f, 17f, 13f), Next(0f)),

        // Comets. They hang around the core until they are let go together.
        [GmBlaType.kBoss04Re_04_06] = s => s
            .Look(kRectangle, kMagenta)
            .Point(Aim(180f / Comets))
            .Repeat(Comets, comet => comet
                .CurvedLaser(Next(360f / Comets), speed: 4f, width: 14f, nodes: 50, flight => flight
                    .Speed(0.4f, 24f)
                    .WaitFor(kLetGo)
                    .Speed(By(1.8f, 2f, 3.3f, 3.3f, 3.6f), 30f)
                    .Turn(By(40f, 40f, 50f, 60f, 70f), 90f))),

        // All arms of the galaxy turn with the core, and now and then it looks at the ship.
        [GmBlaType.kBoss04Re_04_07] = s => s
            .Look(kEllipse, kBlackRed)
            .Repeat(12, turn => turn
                .Ring(By(3, 4, 5, 5, 6), speed: By(1.2f, 1.4f, 2.35f, 2.35f, 2.6f), Turned(0f))
                .Wait(By(12f, 10f, 9f, 7f, 5.5f)))
            .Look(kEllipseThin, kMagenta)
            .Column(By(1, 2, 3, 4, 5), slowest: By(1.4f, 1.6f, 2.7f, 2.7f, 3f), fastest: By(1.4f, 1.8f, 3.55f, 3.55f, 4f)),

        [GmBlaType.kBoss04Re_04_08] = s => s
            .Look(kBigCircle, kMagenta)
            .Rings(By(1, 2, 2, 3, 3), shots: By(8, 10, 12, 16, 20), slowest: By(1f, 1f, 1.6f, 1.6f, 1.8f), fastest: By(1f, 1.3f, 2.25f, 2.25f, 2.5f)),

        // Falling stars. They pass the ship on both sides, hang around and below it, and come back to where it is then: lead
        // them to one side, and leave by the other.
        [GmBlaType.kBoss04Re_04_09] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(4, fall => fall
                .Fan(4, spread: 70f, speed: 4.6f, flight: Flights.Hover(brake: 84f, hang: 40f, speed: 3.2f))
                .Wait(90f)),
    };

    private static int Comets => By(3, 3, 5, 5, 7);

    private static BulletScript Pentagon(this BulletScript script, Direction toward) => script.PolygonSides(
        5, By(2, 5, 8, 6, 6), speed: By(1f, 1.4f, 2.1f, 2.1f, 2.1f), closed: By(0.4f, 0.56f, 0.76f, 0.72f, 0.72f), toward);

    private static void Line(BulletScript script) => script
        .Look(kRectangle, kMagenta)
        .With(GmBlaAttrFlag.kLaserSignBehavior)
        .Laser(Turned(0f), width: 2f, kEdge, warning: 100f, life: 0f);

    /// <summary>Shots find their places along the edge, stand, and leave it to one side.</summary>
    private static BulletScript Edge(BulletScript script, float turn, float stand)
    {
        const float flight = 40f;
        int shots = By(5, 7, 8, 8, 10);
        script.Look(kCircle2, kBlackRed);
        for (int i = 1; i <= shots; i++)
        {
            float distance = kEdge * i / (shots + 1);
            script.Fire(Turned(0f), 2f * distance / flight, shot => shot
                .Speed(0f, flight)
                .Wait(stand)
                .Turn(turn)
                .Speed(By(0.9f, 1.35f, 1.9f, 1.9f, 2f), 50f)
                .Turn(By(0.4f, 0.7f, 0.8f, 0.8f, 0.8f) * turn, 130f));
        }
        return script;
    }
}
