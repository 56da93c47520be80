using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The bell. The core rings, and its clapper swings below it; the balls pull at the ropes. Stand where the clapper has just
/// been, and step through the rings there.
/// </summary>
internal static class ShotsOfBoss1Grade1
{
    private const float kDown = 180f;
    private const float kInward = 45f; // from a corner: half way between down and across

    private static readonly BulletScriptTable s_scripts = new()
    {
        // One stroke. The core turns on, so the next ring comes in other places.
        [GmBlaType.kBoss01_01_00] = s => s
            .Look(kCircle, kPurple)
            .Ring(By(12, 16, 22, 28, 36), speed: RingSpeed, Turned(0f))
            .Wait(By(54f, 48f, 24f, 24f, 22f)),

        // Two sparks at the ship, now and then.
        [GmBlaType.kBoss01_01_01] = s => s
            .Look(kEllipse, kMagenta)
            .Burst(By(1, 1, 2, 3, 4), speed: By(1.6f, 1.9f, 2.4f, 2.8f, 3.4f), wait: 6f)
            .Wait(By(170f, 140f, 110f, 90f, 70f)),

        // The ropes: from both upper corners at once, so that they cross at the ship.
        [GmBlaType.kBoss01_01_02] = s => s
            .Look(kEllipseThin, kMagenta)
            .Column(By(2, 3, 3, 4, 5), slowest: By(1.5f, 1.7f, 2f, 2.3f, 2.8f), fastest: By(1.8f, 2.2f, 2.8f, 3.3f, 4f))
            .Wait(By(170f, 140f, 110f, 90f, 70f)),

        // Two curtains are drawn from the sides and pass each other in the middle.
        [GmBlaType.kBoss01_01_03] = s => Curtain(s, from: kDown, toward: 1f),
        [GmBlaType.kBoss01_01_04] = s => Curtain(s, from: kDown, toward: -1f),

        // The full tone: rings in pairs, with a door where the ship was.
        [GmBlaType.kBoss01_01_05] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(10, 14, 20, 26, 34), gap: By(70f, 60f, 46f, 38f, 30f), speed: RingSpeed)
            .Wait(By(150f, 130f, 100f, 84f, 66f)),

        // The clapper: there and back.
        [GmBlaType.kBoss01_01_06] = s => Clapper(s, side: 1f),
        [GmBlaType.kBoss01_01_07] = s => Clapper(s, side: -1f),
    };

    private static float RingSpeed => By(1f, 1.15f, 1.4f, 1.65f, 2.1f);

    private static void Curtain(BulletScript script, float from, float toward) => script
        .Look(kEllipse, kPurple)
        .Repeat(By(1, 1, 2, 3, 4), fold => fold
            .Sweep(By(5, 6, 9, 11, 14), spread: toward * 80f, speed: By(1.2f, 1.4f, 1.7f, 2f, 2.4f), wait: 4f, At(from + toward * kInward))
            .Wait(6f));

    private static void Clapper(BulletScript script, float side) => script
        .Look(kEllipse, kPurple)
        .Pendulum(By(8, 10, 14, 18, 24), spread: side * 120f, speed: By(1.2f, 1.4f, 1.8f, 2.1f, 2.6f), wait: By(14f, 11f, 8f, 6f, 4.5f), At(kDown));
}
