using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The ring road. A runner that hits a corner throws a splash into the field, with a lane to the ship; the core lays a
/// crossing over it.
/// </summary>
internal static class ShotsOfBoss5Grade5
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // The splash. It starts slowly, since it may come from below.
        [GmBlaType.kBoss05_05_01] = s => s
            .Look(kCircle, kBlackRed)
            .Fan(By(2, 4, 6, 8, 10), spread: By(50f, 80f, 80f, 84f, 90f), speed: 0.4f, flight: Flights.Settle(By(1f, 1.1f, 1.4f, 1.6f, 1.9f), 50f))
            .Wait(By(140f, 110f, 80f, 90f, 70f)),

        // The crossing: four streets turn against four others.
        [GmBlaType.kBoss05_05_02] = s => s
            .Look(kCircle2, kBlackRed)
            .Weave(4, shots: By(8, 12, 18, 22, 28), turn: By(7f, 6.5f, 5.5f, 5f, 4f), speed: By(1f, 1.1f, 1.35f, 1.6f, 2f), wait: By(38f, 26f, 17f, 14f, 11f)),

        // Birds.
        [GmBlaType.kBoss05_05_03] = s => s
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 5, 5, 7, 9), spread: By(40f, 50f, 54f, 64f, 76f), speed: By(1.7f, 1.9f, 2.3f, 2.7f, 3.3f), slowest: By(1.4f, 1.6f, 1.8f, 2.1f, 2.5f)),

        // Sparks of the wheels.
        [GmBlaType.kBoss05_05_00] = s => s
            .Wait(By(140f, 130f, 110f, 90f, 64f))
            .Look(kEllipseThin, kMagenta)
            .Fire(Aim(), speed: By(1.4f, 1.6f, 2f, 2.2f, 2.6f)),
    };
}
