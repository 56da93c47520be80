using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>What the cruisers fire.</summary>
internal static class ShotsOfD
{
    private const float kBarrel = -30f; // from the side muzzles ahead to the ends of the barrels

    private static readonly BulletScriptTable s_scripts = new()
    {
        /// Three fans, each wider than the last: step out early, then slip back in.
        [GmBlaType.kD00_00] = WideningFans,
        [GmBlaType.kD00_02] = WideningFans,

        /// Its barrels draw two lines beside the ship's way.
        [GmBlaType.kD00_01] = s => s
            .Look(kEllipseThin, kPurple)
            .From(0f, kBarrel)
            .Burst(By(2, 2, 3, 4, 7), speed: "2 + 1.4 * $rank", wait: 5f, Turned(0f))
            .Wait(By(50f, 50f, 45f, 40f, 25f)),

        /// A wiper, wide below and narrow above: walk under it.
        [GmBlaType.kD01_00] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(2, wipe => wipe.Together(
                blade => blade.Pendulum(By(9, 11, 14, 18, 23), spread: By(70f, 80f, 90f, 96f, 104f), speed: "1.4 + 0.9 * $rank", wait: By(9f, 8f, 6.5f, 5f, 4f), Turned(0f)),
                shadow => shadow.Pendulum(By(0, 0, 0, 18, 23), spread: By(70f, 80f, 90f, 96f, 104f), speed: "0.9 + 0.6 * $rank", wait: By(9f, 8f, 6.5f, 5f, 4f), Turned(0f)))),

        /// Short bursts at whoever waits beside the wiper.
        [GmBlaType.kD01_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .From(0f, kBarrel)
            .Burst(By(1, 2, 2, 3, 5), speed: "2.2 + 1.2 * $rank", wait: 5f)
            .Wait(By(60f, 55f, 55f, 50f, 40f)),

        /// Scissors close in front of its nose and leave the hinge open.
        [GmBlaType.kD02_02] = s => s
            .Look(kEllipse, kPurple)
            .Together(
                left => left.From(-43f, 0f).Blade(side: 1f, closed: By(12f, 10f, 6f, 4f, 2f)),
                right => right.From(43f, 0f).Blade(side: -1f, closed: By(12f, 10f, 6f, 4f, 2f))),

        /// They close once more, and this time the blades cross: through the hinge, then out along the edge.
        [GmBlaType.kD02_00] = s => s.Look(kEllipse, kPurple).Repeat(2, cut => cut.Blade(side: 1f, closed: -26f)),
        [GmBlaType.kD02_01] = s => s.Look(kEllipse, kPurple).Repeat(2, cut => cut.Blade(side: -1f, closed: -26f)),

        /// Each gun ends with short walls. Between the two a lane stays free.
        [GmBlaType.kD02_03] = s => s
            .Look(kRectangle, kPurple)
            .With(GmBlaAttrFlag.kNotFireVfx) // ten flashes at once would hide the gun
            .Repeat(By(1, 2, 2, 3, 4), wall => wall
                .Wall(By(3, 3, 4, 4, 5), gap: By(18f, 18f, 16f, 16f, 13f), speed: "1.7 + 1.1 * $rank", Turned(0f))
                .Wait(By(40f, 36f, 30f, 26f, 20f))),

        /// Rails: columns that fall straight and stretch. Whoever stays between them can shoot in peace.
        [GmBlaType.kD03_00] = s => s
            .Look(kRectangle2, kPurple)
            .Repeat(By(3, 4, 5, 6, 8), sleeper => sleeper
                .Rail(-By(32f, 32f, 32f, 13f, 13f)).Rail(By(32f, 32f, 32f, 13f, 13f))
                .Wait(By(60f, 50f, 40f, 36f, 27f))),

        /// A beam from each gun: a lane that follows the ship until it shuts, and then holds.
        [GmBlaType.kD04_00] = s => s
            .Look(kEllipse, kPurple)
            .With(GmBlaAttrFlag.kBeamParentSyncVanish)
            .Beam(Turned(0f), width: 60f, length: 700f, ready: 30f, warning: By(50f, 45f, 40f, 40f, 40f), life: By(60f, 60f, 70f, 60f, 60f))
            .With(0)
            .Look(kEllipseThin, kMagenta)
            .Wait(70f)
            .Repeat(By(0, 0, 1, 2, 3), shot => shot.Fire(Aim(), speed: "1.8 + 1.2 * $rank").Wait(26f)),

        /// A farewell to the lane: rings with a door.
        [GmBlaType.kD04_01] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 3, 3), ring => ring
                .OpenRing(By(8, 12, 18, 26, 34), gap: By(100f, 80f, 60f, 48f, 40f), speed: "1.4 + 0.9 * $rank").Wait(18f)),

        /// Large shots. Half way each becomes a ring with a door where the ship is.
        [GmBlaType.kD05_00] = s => s
            .Repeat(By(2, 2, 3, 3, 4), salvo => salvo
                .Eggs(By(1, 1, 1, 2, 3), spread: By(0f, 0f, 0f, 50f, 80f), hatching: 46f)
                .Wait(By(90f, 80f, 60f, 56f, 46f))),

        /// Its barrels follow the ship with short bursts.
        [GmBlaType.kD05_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .From(0f, kBarrel)
            .Wait(By(60f, 60f, 50f, 50f, 40f))
            .Burst(By(1, 2, 2, 3, 5), speed: "2.2 + 1.2 * $rank", wait: 5f),

        /// Now they leave side by side, and their rings meet.
        [GmBlaType.kD05_02] = s => s
            .Repeat(By(2, 3, 3, 4, 5), salvo => salvo
                .Eggs(By(2, 2, 3, 3, 5), spread: By(70f, 70f, 100f, 100f, 130f), hatching: 40f)
                .Wait(By(130f, 110f, 96f, 84f, 66f))),

        /// Green threads that cross in slow diamonds. The knots near it are where they are slowest.
        [GmBlaType.kD06_00] = s => s
            .Look(kCircle, kBlackGreen)
            .Weave(By(2, 2, 3, 4, 5), shots: 40, turn: 9f, speed: "0.9 + 0.6 * $rank", wait: By(30f, 24f, 15f, 11f, 9f)),

        /// Now and then a lance goes through them.
        [GmBlaType.kD06_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Lances(By(1, 1, 1, 3, 3), spread: By(0f, 0f, 0f, 50f, 40f), width: 16f, length: 130f, speed: By(4f, 5f, 6f, 7f, 8f), warning: By(60f, 55f, 50f, 45f, 40f))
            .Wait(By(240f, 200f, 160f, 140f, 110f)),

        /// The knots themselves: a few shots that hang together.
        [GmBlaType.kD06_02] = s => s
            .Look(kCircle2, kBlackGreen)
            .Spiral(By(2, 2, 3, 4, 5), shots: 10, turn: 36f, speed: "0.7 + 0.3 * $rank", wait: By(70f, 60f, 50f, 40f, 32f)),
    };

    private static void WideningFans(BulletScript script) => script
        .Look(kEllipse, kMagenta)
        .Repeat(2, volley => volley
            .Fan(By(3, 4, 5, 7, 9), spread: By(20f, 24f, 24f, 28f, 30f), speed: "1.5 + 1.1 * $rank").Wait(By(40f, 36f, 32f, 30f, 26f))
            .Fan(By(4, 5, 7, 9, 13), spread: By(54f, 60f, 66f, 72f, 84f), speed: "1.5 + 1.1 * $rank").Wait(By(40f, 36f, 32f, 30f, 26f))
            .Fan(By(5, 7, 10, 13, 19), spread: By(90f, 100f, 120f, 130f, 144f), speed: "1.5 + 1.1 * $rank").Wait(By(70f, 70f, 80f, 80f, 80f)));

    /// <summary>From far outside to <paramref name="closed"/> degrees before the middle.</summary>
    private static BulletScript Blade(this BulletScript script, float side, float closed)
    {
        const float opened = 64f;
        return script.Sweep(
            By(7, 9, 13, 17, 23), side * (opened - closed), speed: "1.5 + $rank", wait: By(12f, 10f, 6f, 5f, 3.7f),
            Turned(-side * (opened + closed) / 2f));
    }

    private static BulletScript Rail(this BulletScript script, float x) => script
        .From(x, 0f)
        .Column(By(2, 3, 4, 5, 6), slowest: By(1.4f, 1.5f, 1.7f, 2f, 2.4f), fastest: By(1.8f, 2f, 2.5f, 3f, 3.8f), Turned(0f));

    private static BulletScript Eggs(this BulletScript script, int shots, float spread, float hatching) => script
        .Look(kBigCircle, kPurple)
        .Fan(shots, spread, speed: "1.6 + 0.2 * $rank", flight: egg => egg
            .Wait(hatching)
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 11, 16, 20, 24), gap: By(100f, 80f, 64f, 54f, 46f), speed: "1 + 0.7 * $rank")
            .Vanish());
}
