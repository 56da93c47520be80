using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The two pans of the scales run over: below each falls a curtain of drops. Between them it is calm, and whoever tilts the
/// scales moves the curtains.
/// </summary>
internal static class ShotsOfBoss1ReGrade2
{
    private const float kDown = 180f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // A first wave out of both pans.
        [GmBlaType.kBoss01Re_02_00] = s => s
            .Look(kCircle, kBlackRed)
            .Volley(By(1, 1, 2, 2, 3), shots: By(3, 4, 5, 7, 9), spread: By(50f, 50f, 60f, 70f, 80f), slowest: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), fastest: By(1.2f, 1.4f, 1.7f, 2f, 2.5f), toward: At(kDown)),

        // The three weights, thrown at once.
        [GmBlaType.kBoss01Re_02_01] = s => s
            .Look(kEllipseFat, kMagenta)
            .Fire(Aim(), speed: By(1.4f, 1.6f, 2f, 2.4f, 3f))
            .Wait(By(160f, 140f, 120f, 96f, 74f)),

        [GmBlaType.kBoss01Re_02_02] = s => s
            .Look(kEllipse, kBlackRed)
            .Repeat(By(2, 2, 3, 4, 5), row => row
                .Wall(By(2, 3, 4, 5, 5), gap: 22f, speed: By(1.1f, 1.2f, 1.5f, 1.8f, 2.2f))
                .Wait(10f)),

        [GmBlaType.kBoss01Re_02_03] = s => s
            .Look(kCircle, kBlackRed)
            .Ring(By(6, 7, 9, 11, 14), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), Turned(0f))
            .Wait(38f),

        // The overflow: drops at random, but none far from the pan.
        [GmBlaType.kBoss01Re_02_04] = s => s
            .Look(kEllipse, kBlackRed)
            .Fire(At(kDown) + "34 * ($rand - 0.5)", speed: By(1.1f, 1.2f, 1.5f, 1.7f, 2.1f))
            .Wait(By(12f, 10f, 7f, 5f, 3f)),

        // What was inside is angry.
        [GmBlaType.kBoss01Re_02_05] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 1, 2, 2, 3), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f), wait: 7f)
            .Wait(By(130f, 120f, 110f, 90f, 70f)),

        [GmBlaType.kBoss01Re_02_06] = s => s.Look(kCircle2, kBlackRed).Ring(By(8, 10, 14, 18, 24), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f)),
        [GmBlaType.kBoss01Re_02_07] = s => s.Look(kCircle2, kBlackRed).Wait(24f).Ring(By(8, 10, 14, 18, 24), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f), At(9f)),

        // The hanging ball turns slowly and lets drops go to both sides.
        [GmBlaType.kBoss01Re_02_08] = s => s
            .Look(kCircle, kBlackRed)
            .Fire(Turned(0f), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.7f))
            .Fire(Turned(180f), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.7f))
            .Wait(By(26f, 22f, 18f, 15f, 11f)),
    };
}
