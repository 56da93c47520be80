using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// Necklaces. In one round each ball lays a string of beads along its way. There they hang for a moment, and then they fall
/// together: slip through between two beads.
/// </summary>
internal static class ShotsOfBoss3
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // The clasp opens: rings, each in the gaps of the last.
        [GmBlaType.kBoss03_01_00] = s => s
            .Look(kCircle2, kPurple)
            .Rings(By(1, 1, 2, 2, 3), By(10, 12, 14, 18, 22), slowest: By(1f, 1.1f, 1.2f, 1.4f, 1.7f), fastest: By(1f, 1.1f, 1.5f, 1.8f, 2.2f), Turned(0f))
            .Wait(By(170f, 150f, 130f, 110f, 90f)),

        // Birds out of the core.
        [GmBlaType.kBoss03_01_01] = s => s
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 3, 5, 7, 9), spread: By(40f, 40f, 50f, 60f, 70f), speed: By(1.6f, 1.8f, 2.3f, 2.7f, 3.2f), slowest: By(1.3f, 1.5f, 1.8f, 2.1f, 2.5f))
            .Wait(By(170f, 150f, 120f, 105f, 92f)),

        // The spindle: arms that wind once and rest.
        [GmBlaType.kBoss03_01_02] = s => s
            .Look(kEllipse, kPurple)
            .Spiral(By(3, 3, 4, 5, 6), shots: 7, turn: By(9f, 9f, 8f, 7f, 6f), speed: By(1.1f, 1.3f, 1.6f, 1.9f, 2.4f), wait: 6f, Turned(0f))
            .Wait(By(60f, 50f, 33f, 30f, 28f)),

        // A needle.
        [GmBlaType.kBoss03_01_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Column(By(1, 2, 3, 4, 5), slowest: By(1.7f, 1.9f, 2.3f, 2.7f, 3.2f), fastest: By(1.7f, 2.1f, 2.8f, 3.4f, 4.2f))
            .Wait(38f),

        [GmBlaType.kBoss03_01_04] = s => Necklace(s, beads: By(5, 6, 8, 11, 15)).Wait(By(300f, 270f, 230f, 190f, 150f)),

        // Sparks to both sides of the ship.
        [GmBlaType.kBoss03_01_05] = s => s
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 2, 3), gap: 16f, step: 8f, speed: By(1.7f, 1.9f, 2.4f, 2.8f, 3.4f)),
    };

    /// <summary>Each bead waits as long as it takes to lay the rest.</summary>
    private static BulletScript Necklace(BulletScript script, int beads)
    {
        const float round = 39f; // frames in which a ball circles the core
        const float hang = 30f;
        float apart = round / beads;
        return script
            .Look(kCircle, kPurple)
            .Repeat(beads, bead => bead
                .Set("v0", hang + round - (Expression)apart * "$repeat")
                .Fire(At(180f), speed: 0f, fall => fall.Wait("v0").Speed(By(1.2f, 1.4f, 1.7f, 2f, 2.5f), 50f))
                .Wait(apart));
    }
}
