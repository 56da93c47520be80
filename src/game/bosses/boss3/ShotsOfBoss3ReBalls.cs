using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The braid. Each ball drops its shots nearly at the same places in every round, so that four strands fall, sway slowly
/// and cross. Fly in a lane, and slip through a strand before the lane closes. There are no colours to go by in a world of
/// shadows: what is round flies as it must, what is thin flies at the ship.
/// </summary>
internal static class ShotsOfBoss3ReBalls
{
    private const float kRound = 38.94f; // frames in which a ball circles the core

    private static readonly BulletScriptTable s_scripts = new()
    {
        // A bud: it opens half way, hangs, and opens.
        [GmBlaType.kBoss03Re_00_00] = s => s
            .Look(kCircle2, kPurple)
            .Ring(By(8, 10, 12, 18, 24), speed: 3f, Aim(By(22.5f, 18f, 15f, 10f, 7.5f)), Open(By(0.9f, 1f, 1.55f, 1.55f, 1.7f)))
            .Wait(By(180f, 180f, 160f, 150f, 120f)),

        // The strands. Within a round a ball also comes where the others were.
        [GmBlaType.kBoss03Re_01_00] = s => s
            .Look(kCircle, kPurple)
            .Fire(At(180f), speed: By(1.1f, 1.3f, 2.15f, 2.15f, 2.4f))
            .Wait(kRound * By(1.03f, 1.03f, 0.515f, 0.515f, 0.2575f)),

        // Thorns.
        [GmBlaType.kBoss03Re_01_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Column(By(1, 2, 3, 4, 5), slowest: By(1.6f, 1.8f, 2.8f, 2.8f, 3f), fastest: By(1.6f, 2f, 3.65f, 3.65f, 4f))
            .Wait(By(240f, 220f, 200f, 160f, 130f)),

        // Bees.
        [GmBlaType.kBoss03Re_01_02] = s => s
            .Look(kEllipseThin, kMagenta)
            .Arrow(By(3, 3, 5, 7, 9), spread: By(36f, 36f, 44f, 56f, 64f), speed: By(1.5f, 1.7f, 2.75f, 2.75f, 3f), slowest: By(1.2f, 1.4f, 2.2f, 2.2f, 2.4f))
            .Wait(By(150f, 130f, 110f, 90f, 72f)),

        // Dew: an open ring, and before long another with its door beside the first: go on.
        [GmBlaType.kBoss03Re_01_03] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 12, 22, 20, 20), gap: By(80f, 60f, 36f, 38f, 40f), speed: By(1f, 1.1f, 1.55f, 1.55f, 1.7f))
            .Wait(40f)
            .OpenRing(By(8, 12, 22, 20, 20), gap: By(80f, 60f, 36f, 38f, 40f), speed: By(1f, 1.1f, 1.55f, 1.55f, 1.7f), Aim(By(20f, 20f, 24f, 22f, 20f)))
            .Wait(By(300f, 280f, 160f, 200f, 200f)),

        // The balls are gone, and the core blooms alone: all petals bend.
        [GmBlaType.kBoss03Re_01_04] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(5, 5, 5, 5, 6), shots: 36, turn: 10f, speed: By(1f, 1.2f, 2f, 2f, 2.2f), wait: By(13f, 10f, 7f, 5f, 4f), At(0f), Flights.Bend(40f, 60f, 80f)),
    };

    private static Action<BulletScript> Open(float speed) => petal => petal
        .Speed(0f, 45f)
        .Wait(50f)
        .Speed(speed, 60f);
}
