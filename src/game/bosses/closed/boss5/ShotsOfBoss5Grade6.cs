/*
 * Holds the four bullet scripts of one grade, keyed by their GmBlaType. Each entry is a function
 * that appends steps to the script it is handed, and most numbers go through By, which picks one
 * of five by difficulty. The nest is built by a helper that is applied twice to the same script.
 */
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>The snake: it sheds its scales along its way, and later its eggs, which hang there and dart at the ship.</summary>
internal static class ShotsOfBoss5Grade6
{
    /// <summary>
    /// Successive rings of scales are turned by 15 degrees. With 12 shots, which stand 30 degrees
    /// apart, each ring falls exactly between the shots of the one before; with fewer shots the
    /// offset is less even.
    /// </summary>
    private static readonly BulletScriptTable s_scripts = new()
    {
        [GmBlaType.kBoss05_06_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(1, 1, 2, 3, 4), scales => scales
                .Ring(By(6, 7, 8, 10, 12), speed: 2f, At("$repeat * 15"), Flights.Settle(By(0.8f, 0.9f, 1f, 1.2f, 1.5f), 40f))
                .Wait(18f)),

        [GmBlaType.kBoss05_06_02] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 2, 3, 4, 6), egg => egg
                .Fire(At("$rand * 360"), speed: 1.6f, Flights.Hover(30f, 50f, By(1.5f, 1.7f, 2f, 2.4f, 2.9f)))
                .Wait(By(20f, 20f, 16f, 12f, 9f))),

        // The nest: rings whose door wanders.
        [GmBlaType.kBoss05_06_01] = s => Nest(Nest(s, from: 145f, to: 215f), from: 215f, to: 145f),

        // Tongues.
        [GmBlaType.kBoss05_06_03] = s => s
            .Wait(By(150f, 140f, 120f, 100f, 74f))
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 2, 3), gap: 14f, step: 9f, speed: By(1.7f, 1.9f, 2.3f, 2.6f, 3.2f)),
    };

    /// <summary>
    /// Returns the script it was given, so that calls can be nested. The inner call's steps come
    /// first, 145 to 215, and the outer call starts at 215, where that sweep ended, and goes back.
    /// </summary>
    private static BulletScript Nest(BulletScript s, float from, float to) => s
        .Look(kCircle2, kPurple)
        .TurnDoor(10, By(12, 14, 18, 22, 28), gap: By(70f, 64f, 56f, 46f, 38f), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.7f), wait: By(40f, 36f, 30f, 25f, 20f), from, to);
}
