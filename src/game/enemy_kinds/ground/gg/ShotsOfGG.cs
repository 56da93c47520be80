using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// What guns on other enemies fire. Several run side by side, so each is simple: the carrier makes the figure. Those that
/// are fixed to a ship share one measure of time and fire as one broadside.
/// </summary>
internal static class ShotsOfGG
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        /// The bow gun fires ahead while the sides are silent.
        [GmBlaType.kGG00_00] = s => s
            .Look(kRectangle, kPurple)
            .Wait(HalfBroadside)
            .Column(By(2, 2, 3, 4, 5), slowest: By(1.4f, 1.5f, 1.8f, 2.1f, 2.4f), fastest: By(1.7f, 1.9f, 2.5f, 3f, 3.6f), Turned(0f))
            .Wait(HalfBroadside),

        /// The same as a fan over both bows.
        [GmBlaType.kGG01_00] = s => s
            .Look(kEllipse, kPurple)
            .Wait(HalfBroadside)
            .Fan(By(3, 3, 5, 7, 9), spread: By(60f, 50f, 72f, 84f, 96f), speed: "1.5 + 1.2 * $rank", Turned(0f))
            .Wait(HalfBroadside),

        /// Rails to both sides of the ship, with doors between the rows.
        [GmBlaType.kGG02_00] = s => s
            .Look(kCircle, kPurple)
            .Burst(By(2, 3, 5, 7, 9), speed: "1.5 + 1.1 * $rank", wait: By(14f, 12f, 8f, 6f, 5f), Turned(0f))
            .Wait(By(70f, 56f, 44f, 34f, 28f)),

        /// Slow round shots that mark the way on which the carrier came.
        [GmBlaType.kGG03_00] = s => s
            .Look(kCircle2, kPurple)
            .Fan(By(1, 1, 2, 3, 3), spread: By(0f, 0f, 30f, 40f, 40f), speed: "1.1 + 0.7 * $rank", Turned(0f))
            .Wait(By(70f, 55f, 42f, 32f, 25f)),

        /// It has turned to the ship: two rows beside it, later one between them.
        [GmBlaType.kGG04_00] = s => s
            .Look(kEllipse, kMagenta)
            .Pincer(By(1, 1, 2, 2, 3), gap: 24f, step: 9f, speed: "1.5 + 1.1 * $rank", Turned(0f))
            .Wait(24f)
            .Burst(By(0, 1, 1, 2, 3), speed: "1.7 + 1.3 * $rank", wait: 6f, Turned(0f))
            .Wait(By(100f, 84f, 70f, 52f, 42f)),

        /// The large gun follows the ship heavily: its fans come from where the ship has just been.
        [GmBlaType.kGG05_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(1, 2, 3, 4, 5), spread: By(0f, 16f, 30f, 42f, 52f), speed: "1.5 + 1.2 * $rank", Turned(0f))
            .Wait(By(110f, 95f, 80f, 66f, 54f)),

        /// A heavy volley with a long breath after it.
        [GmBlaType.kGG05_01] = s => s
            .Look(kEllipseFat, kPurple)
            .Repeat(By(1, 1, 2, 3, 4), row => row
                .Fan(By(3, 3, 4, 4, 5), spread: By(50f, 50f, 54f, 54f, 60f), speed: "1.3 + 0.8 * $rank", Turned(0f))
                .Wait(12f))
            .Wait(By(160f, 150f, 130f, 110f, 90f)),

        /// Two rails straight down from both shoulders of the carrier.
        [GmBlaType.kGG06_00] = s => s
            .Look(kRectangle, kPurple)
            .Burst(By(3, 3, 5, 7, 9), speed: "1.8 + 1.2 * $rank", wait: 7f, Turned(0f))
            .Wait(By(100f, 90f, 70f, 56f, 44f)),

        /// A greeting: fans that open step by step.
        [GmBlaType.kGG06_01] = s => s
            .Look(kCircle, kPurple)
            .Fan(1, 0f, "1.3 + 0.9 * $rank", Turned(0f)).Wait(18f)
            .Fan(2, By(40f, 36f, 30f, 26f, 24f), "1.3 + 0.9 * $rank", Turned(0f)).Wait(18f)
            .Fan(By(0, 3, 3, 5, 7), By(0f, 80f, 66f, 80f, 90f), "1.3 + 0.9 * $rank", Turned(0f)).Wait(18f)
            .Fan(By(0, 0, 4, 6, 8), By(0f, 0f, 100f, 110f, 116f), "1.3 + 0.9 * $rank", Turned(0f)),

        /// A thick ray that the gun can hardly turn: leave its line while it draws in light.
        [GmBlaType.kGG07_00] = s => s
            .With(GmBlaAttrFlag.kBeamParentSyncRotation | GmBlaAttrFlag.kBeamParentSyncVanish)
            .Beam(At(0f), width: By(14f, 16f, 18f, 20f, 22f), length: 700f, ready: By(80f, 70f, 60f, 50f, 45f), warning: 30f,
                life: By(30f, 40f, 50f, 60f, 70f))
            .Wait(By(420f, 390f, 360f, 330f, 300f)),

        /// At the ship, with a free middle from easy on: stand still.
        [GmBlaType.kGG07_01] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(1, 2, 2, 4, 4), spread: By(0f, 26f, 24f, 60f, 54f), speed: "1.6 + 1.2 * $rank")
            .Wait(By(130f, 115f, 100f, 84f, 70f)),

        /// A thin stream straight ahead.
        [GmBlaType.kGG08_00] = s => s
            .Look(kRectangle, kPurple)
            .Burst(By(3, 4, 5, 7, 9), speed: "1.8 + 1.3 * $rank", wait: 6f, Turned(0f))
            .Wait(By(110f, 96f, 80f, 64f, 50f)),

        /// All guns of a side at once: pass between two volleys, or where a gun is gone.
        [GmBlaType.kGH00_00] = s => s
            .Look(kRectangle, kPurple)
            .Column(By(1, 2, 3, 4, 5), slowest: By(1.3f, 1.4f, 1.6f, 1.8f, 2f), fastest: By(1.3f, 1.6f, 2f, 2.5f, 3f), Turned(0f))
            .Wait(HalfBroadside)
            .Wait(HalfBroadside),

        /// The same as small fans, which cross away from the hull.
        [GmBlaType.kGH01_00] = s => s
            .Look(kEllipse, kPurple)
            .Fan(By(1, 2, 2, 3, 3), spread: By(0f, 20f, 24f, 40f, 44f), speed: "1.3 + 0.9 * $rank", Turned(0f))
            .Wait(HalfBroadside)
            .Wait(HalfBroadside),

        /// It follows the ship and fires one shot at a time.
        [GmBlaType.kGH02_00] = s => s
            .Look(kEllipse, kMagenta)
            .Fire(Turned(0f), speed: "1.3 + 0.9 * $rank")
            .Wait(By(190f, 160f, 130f, 100f, 80f)),
    };

    /// <summary>Frames from one side's volley to the bow's.</summary>
    private static float HalfBroadside => By(64f, 54f, 44f, 35f, 28f);
}
