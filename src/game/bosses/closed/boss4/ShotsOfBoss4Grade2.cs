using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The lantern. The turret's two lines of light enclose the ship, and they turn slowly: stay between them, while the wings
/// send birds across. The ship's bow says where everything goes.
/// </summary>
internal static class ShotsOfBoss4Grade2
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        [GmBlaType.kBoss04_02_00] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(12, 14, 18, 22, 28), pair => pair
                .Fan(By(2, 2, 2, 4, 4), spread: By(56f, 50f, 44f, 114f, 96f), speed: By(1.3f, 1.5f, 1.9f, 2.2f, 2.7f), Turned(0f))
                .Wait(By(14f, 12f, 9f, 8f, 6f)))
            .Wait(By(70f, 60f, 50f, 40f, 30f)),

        // The bow drops a charge that bursts on its way.
        [GmBlaType.kBoss04_02_01_0] = s => Charge(s).Wait(By(230f, 200f, 170f, 150f, 130f)),
        [GmBlaType.kBoss04_02_01_1] = s => Charge(s).Wait(By(260f, 230f, 200f, 180f, 150f)),

        // A bird from each wing: there is room between them, and outside.
        [GmBlaType.kBoss04_02_02] = s => s
            .Look(kEllipse, kPurple)
            .Arrow(By(3, 5, 5, 7, 9), spread: By(34f, 44f, 50f, 60f, 70f), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3f), slowest: By(1.2f, 1.4f, 1.7f, 1.9f, 2.3f), Turned(0f))
            .Wait(By(190f, 160f, 130f, 125f, 120f)),

        // Needles, left and right in turn.
        [GmBlaType.kBoss04_02_03_0] = s => Needles(s, By(2, 2, 3, 4, 5)),
        [GmBlaType.kBoss04_02_03_1] = s => Needles(s, By(3, 3, 4, 5, 6)),

        // The screw turns: five blades once round, so walk with them.
        [GmBlaType.kBoss04_02_04] = s => s
            .Look(kCircle2, kPurple)
            .Spiral(5, shots: By(16, 16, 20, 26, 34), turn: By(7f, 7f, 7f, 5.5f, 4.5f), speed: By(1.2f, 1.3f, 1.5f, 1.8f, 2.2f), wait: By(16f, 16f, 13f, 10f, 7.5f)),

        // The hull rings like a bell, with a door where the ship is.
        [GmBlaType.kBoss04_02_05] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(14, 16, 20, 28, 40), gap: By(64f, 56f, 46f, 40f, 32f), speed: By(1f, 1.2f, 1.5f, 1.8f, 2.2f))
            .Wait(By(210f, 180f, 150f, 130f, 110f)),

        // Without its bow gun the ship fires at sight.
        [GmBlaType.kBoss04_02_06] = s => s
            .Look(kEllipse, kMagenta)
            .Fan(By(3, 3, 3, 4, 5), spread: By(30f, 30f, 34f, 40f, 46f), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3f))
            .Wait(By(150f, 130f, 110f, 90f, 70f)),
    };

    /// <summary>It never comes near a ship that keeps its distance.</summary>
    private static BulletScript Charge(BulletScript script) => script
        .Look(kBigCircle, kMagenta)
        .Fire(Turned(0f), speed: By(1.1f, 1.1f, 1.2f, 1.3f, 1.4f), charge => charge
            .Wait(60f)
            .Look(kEllipse, kMagenta)
            .Ring(By(6, 8, 11, 16, 24), speed: By(1.1f, 1.2f, 1.5f, 1.8f, 2.2f), Ahead(0f))
            .Vanish());

    private static void Needles(BulletScript script, int needles) => script
        .Look(kEllipseThin, kMagenta)
        .Burst(needles, speed: By(2f, 2.2f, 2.7f, 3.2f, 3.9f), wait: 5f);
}
