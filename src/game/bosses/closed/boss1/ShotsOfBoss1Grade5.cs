using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The splash. Where the balls crash together below the core, the shots splash up and come down again like water. Be near
/// when they crash, since that ends all other shots, and then get out from under it.
/// </summary>
internal static class ShotsOfBoss1Grade5
{
    private const float kDown = 180f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // The splash: quick at first, then it sinks.
        [GmBlaType.kBoss01_05_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 2, 3, 3, 4), drop => drop
                .Fan(By(5, 6, 8, 10, 14), spread: By(180f, 180f, 190f, 200f, 210f), speed: 2.4f, At(0f), Sink(By(1f, 1.1f, 1.4f, 1.7f, 2.1f)))
                .Wait(24f)),

        // Sparks out of it.
        [GmBlaType.kBoss01_05_01] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(30f)
            .Arrow(By(3, 3, 5, 5, 7), spread: By(40f, 40f, 50f, 50f, 60f), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.1f), slowest: By(1.3f, 1.5f, 1.8f, 2.1f, 2.5f)),

        [GmBlaType.kBoss01_05_02] = s => s
            .Look(kEllipse, kMagenta)
            .Fire(Aim(), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f))
            .Wait(By(120f, 100f, 70f, 50f, 36f)),

        // Ripples. The core turns on, so each comes in the gaps of the last.
        [GmBlaType.kBoss01_05_03] = s => s
            .Look(kCircle, kPurple)
            .Ring(By(8, 10, 14, 18, 24), speed: By(1f, 1.1f, 1.35f, 1.6f, 2f), Turned(0f))
            .Wait(19f),
    };

    /// <summary>Over the top and down.</summary>
    private static Action<BulletScript> Sink(float speed) => shot => shot
        .Speed(0.6f, 40f)
        .TurnTo(kDown, 30f)
        .Speed(speed, 30f);
}
