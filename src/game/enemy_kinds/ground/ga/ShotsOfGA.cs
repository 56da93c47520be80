using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What guns on the ground fire.</summary>
internal static class ShotsOfGA
{
    private const float kRayStart = 30f; // behind the muzzle of the long gun, so that its rays begin in the barrel
    private const float kShotStart = 50f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Bursts straight ahead: cross its line between two of them.
        [GmBlaType.kGA00_00] = s => s
            .Look(kRectangle, kPurple)
            .Wait(By(60f, 50f, 40f, 32f, 24f))
            .Burst(By(2, 2, 3, 4, 6), speed: "1.5 + 1.2 * $rank", wait: 6f, Turned(0f)),

        /// At the ship: first single shots, later fans whose middle one aims.
        [GmBlaType.kGA01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Wait(By(90f, 75f, 65f, 52f, 42f))
            .Fan(By(1, 1, 3, 5, 7), spread: By(0f, 0f, 30f, 48f, 60f), speed: "1.5 + 1.2 * $rank"),

        /// A few shots outward; a whole wall of them is a wheel with wide spokes.
        [GmBlaType.kGA02_00] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(2, 3, 4, 5, 6), shot => shot
                .Wait(By(100f, 85f, 70f, 55f, 45f))
                .Fire(Turned(0f), speed: "1 + $rank")),

        /// A lasting ray ahead closes one lane at a time. From hard on, shots fall to its sides.
        [GmBlaType.kGA03_00_0] = s => s
            .Look(kMini, kPurple)
            .Repeat(By(2, 3, 4, 5, 6), ray => ray
                .From(0f, kRayStart)
                .Wait(By(60f, 50f, 40f, 30f, 20f))
                .Laser(Turned(0f), width: 14f, length: 700f, warning: By(70f, 60f, 50f, 45f, 40f), life: By(30f, 40f, 50f, 60f, 70f))
                .Wait(By(100f, 100f, 100f, 55f, 50f))
                .From(0f, kShotStart)
                .Repeat(By(0, 0, 0, 3, 5), pair => pair.Fan(2, spread: 70f, speed: "1.2 + $rank", Turned(0f)).Wait(12f))),

        /// The ray sweeps over the field: it warns where it begins, and turns slowly enough to walk before it.
        [GmBlaType.kGA03_00_1] = s => s
            .Look(kMini, kMagenta)
            .From(0f, kRayStart)
            .Repeat(By(2, 2, 3, 3, 4), ray => ray
                .Wait(By(60f, 50f, 40f, 30f, 20f))
                .SweepingLasers(By(1, 1, 1, 2, 3), spread: 80f, width: 12f, turn: By(15f, 20f, 30f, 35f, 40f),
                    warning: By(70f, 60f, 50f, 45f, 40f), life: 80f, Turned(-15f))
                .Wait(By(160f, 150f, 140f, 130f, 125f))),

        /// Rings that open like a flower: each begins between the shots of the last. It closes before the gun comes near.
        [GmBlaType.kGA04_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 3, 4), flower => flower
                .Wait(By(90f, 75f, 60f, 45f, 34f))
                .Rings(2, By(6, 8, 12, 18, 22), slowest: By(0.9f, 1f, 1.2f, 1.4f, 1.6f), fastest: By(1.2f, 1.3f, 1.6f, 1.9f, 2.2f), Aim())),
    };
}
