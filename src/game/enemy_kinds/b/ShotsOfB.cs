using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// What the gunships fire. Most scripts run on two muzzles at once: what is one line of shots here is a gate there.
/// </summary>
internal static class ShotsOfB
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Two rakes that open from the middle to the sides while it comes down: the way is between them.
        [GmBlaType.kB00_0_L] = s => WingRake(s, side: -1f),
        [GmBlaType.kB00_0_R] = s => WingRake(s, side: 1f),

        /// Slow rings behind the darts. Their doors follow the ship, so whoever slips through one meets the next.
        [GmBlaType.kB00_1] = s => s
            .Look(kCircle, kPurple)
            .Wait(10f)
            .Repeat(By(1, 2, 3, 4, 5), ring => ring
                .OpenRing(By(8, 12, 18, 24, 30), gap: By(100f, 80f, 60f, 50f, 44f), speed: "1.1 + 0.7 * $rank")
                .Wait(By(60f, 50f, 40f, 32f, 26f))),

        /// A fan, then one in its gaps.
        [GmBlaType.kB01_00] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(1, 1, 2, 3, 3), volley => volley
                .Fan(By(2, 3, 5, 7, 9), spread: By(24f, 30f, 48f, 66f, 76f), speed: "1.7 + 1.3 * $rank").Wait(14f)
                .Fan(By(0, 2, 4, 6, 8), spread: By(0f, 15f, 36f, 55f, 67f), speed: "1.7 + 1.3 * $rank").Wait(14f)),

        /// Two short lines at once. They meet where the ship was.
        [GmBlaType.kB02_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 2, 4, 5, 7), speed: "2 + 1.6 * $rank", wait: 5f),

        /// A pulse of small flowers. The enemy dresses the shots: round ones from the wings, sharp ones from the middle.
        [GmBlaType.kB03_00] = s => s
            .Repeat(By(2, 2, 3, 4, 5), flower => flower
                .Ring(By(5, 7, 10, 12, 14), speed: "1.2 + 0.7 * $rank", Aim())
                .Wait(By(44f, 36f, 28f, 24f, 20f))),

        /// Each wing draws a slow spiral. They open away from each other, so the lane turns with them.
        [GmBlaType.kB04_00] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(1, 1, 2, 2, 3), shots: By(8, 12, 16, 20, 20), turn: 17f, speed: "1.4 + 0.8 * $rank", wait: 6f, Aim()),

        /// Birds: the middle shot leads.
        [GmBlaType.kB05_00] = s => s
            .Look(kTriangle, kMagenta)
            .Repeat(By(1, 1, 2, 2, 3), flock => flock
                .Arrow(By(3, 3, 5, 7, 9), spread: By(30f, 30f, 40f, 50f, 56f), speed: By(1.8f, 2.1f, 2.6f, 3f, 3.6f), slowest: By(1.5f, 1.7f, 2f, 2.3f, 2.6f))
                .Wait(22f)),

        /// Columns that fall straight and stretch: up to four muzzles make a fence. Between its posts the darts come.
        [GmBlaType.kB06_00] = s => s
            .Look(kEllipse, kBlackRed)
            .Repeat(By(1, 2, 2, 3, 4), post => post
                .Column(By(2, 3, 4, 5, 6), slowest: By(1.3f, 1.4f, 1.6f, 1.8f, 2f), fastest: By(1.8f, 2f, 2.5f, 3f, 3.6f), Turned(0f))
                .Wait(By(30f, 24f, 20f, 16f, 14f))),

        /// Its cannon: pairs that open like a stair. The ship stays safe in the middle, unless it rests right below the cannon, where the last ones fall.
        [GmBlaType.kB07_00] = s => s
            .Look(kEllipse, kMagenta)
            .Pincer(By(1, 1, 2, 3, 4), gap: 24f, step: 9f, speed: "2 + 1.4 * $rank").Wait(16f)
            .Burst(By(1, 1, 2, 3, 4), speed: "2 + 1.4 * $rank", wait: 6f, At(180f))
            .Wait(By(90f, 70f, 44f, 34f, 26f)),
    };

    /// <param name="side">Clockwise or against it: both rakes turn away from the body.</param>
    private static BulletScript WingRake(BulletScript script, float side)
    {
        float step = By(0f, 12f, 9f, 7f, 6f) * side;
        return script
            .Look(kMini, kMagenta)
            .Wait(20f)
            .Point(Turned(0f))
            .Repeat(By(0, 3, 6, 9, 12), shot => shot.Fire(Then(step), speed: "1.5 + $rank").Wait(By(12f, 12f, 6f, 4f, 3f)));
    }
}
