using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The tracks. Each tank lays a double line of plates down the field, like the print of its chains: stand between two prints,
/// and mind that the machine sways. The great gun closes the road in the middle, and what is magenta aims.
/// </summary>
internal static class ShotsOfBoss4Grade1
{
    private const float kBarrelOfGreatGun = -62f; // the rest of it: a gun holds its own rays as small as it is drawn

    private static readonly BulletScriptTable s_scripts = new()
    {
        [GmBlaType.kBoss04_01_00] = s => s
            .Look(kRectangle, kBlackRed)
            .Repeat(By(3, 4, 5, 7, 9), plate => plate
                .From(-7f, 0f).Fire(Turned(0f), PlateSpeed)
                .From(7f, 0f).Fire(Turned(0f), PlateSpeed)
                .Wait(By(14f, 13f, 10f, 8f, 6f)))
            .Wait(By(270f, 230f, 190f, 150f, 110f)),

        // The small guns fire a thin rain before the first long salvo.
        [GmBlaType.kBoss04_01_01] = s => s
            .Look(kEllipseThin, kBlackRed)
            .Burst(By(2, 2, 3, 4, 5), speed: By(2f, 2.2f, 2.8f, 3.3f, 4f), wait: 6f, Turned(0f)),

        // One at a time: a step aside is enough.
        [GmBlaType.kBoss04_01_02] = s => s
            .Wait(By(90f, 70f, 50f, 40f, 30f))
            .Look(kEllipse, kMagenta)
            .Fire(Aim(), speed: By(1.2f, 1.4f, 1.8f, 2.1f, 2.6f))
            .Wait(By(330f, 270f, 200f, 160f, 130f)),

        // Scissors: they open as they fall, and there is room between two pairs.
        [GmBlaType.kBoss04_01_03] = s => s
            .Look(kEllipse, kBlackRed)
            .Fan(2, spread: By(24f, 24f, 24f, 30f, 36f), speed: By(1.3f, 1.5f, 1.8f, 2.1f, 2.6f), Turned(0f))
            .Wait(By(150f, 140f, 120f, 105f, 92f)),

        // The great gun.
        [GmBlaType.kBoss04_01_04] = s => s
            .Look(kRectangle, kMagenta)
            .From(0f, kBarrelOfGreatGun)
            .Beam(Turned(0f), width: By(26f, 30f, 36f, 42f, 48f), length: 700f, ready: 40f, warning: 50f, life: By(50f, 60f, 70f, 80f, 90f))
            .Wait(By(330f, 310f, 290f, 270f, 250f)),

        [GmBlaType.kBoss04_01_05] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(2, 2, 3, 3, 5), speed: By(2f, 2.2f, 2.8f, 3.2f, 3.9f), wait: 5f)
            .Wait(By(150f, 130f, 110f, 90f, 66f)),

        // A salvo along the barrel that aims.
        [GmBlaType.kBoss04_01_06] = s => s
            .Look(kEllipse, kMagenta)
            .Volley(By(1, 1, 2, 2, 3), By(3, 3, 4, 5, 6), spread: By(40f, 36f, 42f, 46f, 50f), slowest: By(1.3f, 1.5f, 1.7f, 2f, 2.5f), fastest: By(1.3f, 1.5f, 2.1f, 2.5f, 3.1f), toward: Turned(0f))
            .Wait(By(170f, 150f, 130f, 110f, 90f)),

        // The cog: its gap shows where the ship is, so follow it calmly.
        [GmBlaType.kBoss04_01_07] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(2, 2, 3, 3, 4), ring => ring
                .OpenRing(By(12, 15, 20, 26, 34), gap: By(70f, 60f, 48f, 40f, 34f), speed: By(1f, 1.2f, 1.5f, 1.8f, 2.2f), Turned(0f))
                .Wait(By(40f, 36f, 30f, 26f, 22f)))
            .Wait(By(100f, 84f, 60f, 48f, 36f)),
    };

    private static float PlateSpeed => By(1.1f, 1.3f, 1.7f, 2f, 2.5f);
}
