using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The honeycomb. Hexagons grow out of the core through its guards, and each has one corner open. First that is where the
/// ship stands; then it wanders, and the ship goes with it.
/// </summary>
internal static class ShotsOfBoss3ReGuarded
{
    private const int kCorners = 6;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // Two cells, one in the other.
        [GmBlaType.kBoss03Re_01_05] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(2f, cell => Cell(cell, Aim()).Wait(26f)),

        // Stings beside the ship: stand still.
        [GmBlaType.kBoss03Re_01_06] = s => s
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 1, 2, 2), gap: 18f, step: 9f, speed: By(1.7f, 2f, 3.3f, 3.3f, 3.6f))
            .Wait(23f),

        // The open corner wanders down from the left to the right.
        [GmBlaType.kBoss03Re_01_07] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(4, 4, 5, 6, 7), cell => Cell(cell, At("215 - 14 * $repeat")).Wait(By(42f, 42f, 34f, 28f, 24f))),

        // The whole comb: cell after cell, with a sting now and then.
        [GmBlaType.kBoss03Re_01_08] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(3f, cell => Cell(cell, Aim()).Wait(By(80f, 70f, 56f, 42f, 30f)))
            .Look(kEllipseThin, kMagenta)
            .Pincer(By(1, 1, 2, 2, 3), gap: 18f, step: 9f, speed: By(1.7f, 2f, 3.3f, 3.3f, 3.6f))
            .Wait(By(40f, 30f, 24f, 20f, 16f)),
    };

    private static BulletScript Cell(BulletScript script, Direction door) => script.Polygon(
        kCorners, shotsPerSide: By(3, 4, 7, 6, 7), speed: By(1.1f, 1.25f, 2f, 2f, 2.2f), door, open: 1);
}
