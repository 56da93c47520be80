using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The hunt. The balls rush at where the ship was, and sparks spray from where they land. Lead one to a side, and then go to
/// the other, where it is quiet. Behind them the core lays out slow arms.
/// </summary>
internal static class ShotsOfBoss1ReGrade4
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // The horn.
        [GmBlaType.kBoss01Re_04_00] = s => s
            .Look(kCircle2, kPurple)
            .Repeat(By(2, 2, 3, 3, 4), ring => ring
                .Ring(By(10, 12, 16, 20, 26), speed: By(1f, 1.1f, 1.35f, 1.6f, 2f), Turned(0f))
                .Wait(32f)),

        [GmBlaType.kBoss01Re_04_01_0] = s => Arms(s, way: 1f),
        [GmBlaType.kBoss01Re_04_01_1] = s => Arms(s, way: -1f),

        [GmBlaType.kBoss01Re_04_02] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(8, 9, 12, 15, 20), gap: By(100f, 90f, 76f, 66f, 54f), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.8f))
            .Wait(By(150f, 140f, 120f, 100f, 80f)),

        // The scent: shots that the ball is going to follow.
        [GmBlaType.kBoss01Re_04_03] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(3, 3, 4, 5, 7), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f), wait: 7f),

        // Sparks where it landed. They are slow at first, so that nobody is hit by what he cannot see.
        [GmBlaType.kBoss01Re_04_04] = s => s
            .Look(kEllipse, kPurple)
            .OpenRing(By(6, 7, 9, 12, 16), gap: By(90f, 80f, 70f, 60f, 50f), speed: 0.35f, flight: Flights.Settle(By(1f, 1.1f, 1.4f, 1.7f, 2.1f), 60f)),

        [GmBlaType.kBoss01Re_04_05] = s => s.Look(kCircle2, kPurple).Ring(By(10, 12, 16, 20, 28), speed: By(1f, 1.1f, 1.35f, 1.6f, 2f)),

        [GmBlaType.kBoss01Re_04_06] = s => s.Look(kCircle, kPurple).Ring(By(6, 6, 8, 10, 14), speed: By(0.9f, 1f, 1.1f, 1.3f, 1.7f), Turned(0f)),

        // They stretch; this is not meant for anybody.
        [GmBlaType.kBoss01Re_04_07] = s => s.Look(kMini, kPurple).Ring(By(6, 6, 8, 10, 12), speed: 0.8f),

        [GmBlaType.kBoss01Re_04_08] = s => s
            .Look(kEllipse, kPurple)
            .Rings(2, shots: By(7, 8, 11, 14, 18), slowest: By(0.9f, 1f, 1.2f, 1.4f, 1.8f), fastest: By(1.2f, 1.3f, 1.6f, 1.9f, 2.3f)),
    };

    private static void Arms(BulletScript script, float way) => script
        .Look(kCircle, kPurple)
        .Spiral(By(3, 3, 4, 4, 5), shots: By(12, 14, 18, 22, 30), turn: way * 8f, speed: By(0.9f, 1f, 1.2f, 1.45f, 1.8f), wait: By(18f, 16f, 12f, 10f, 8f));
}
