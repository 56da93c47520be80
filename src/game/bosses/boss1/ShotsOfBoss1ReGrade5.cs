using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The great wheel: winding arms as wide as the field, and pulses that run through them. Only a crash ends it: break a ball,
/// and there is air for the next seconds.
/// </summary>
internal static class ShotsOfBoss1ReGrade5
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // Where the balls clash for the first time.
        [GmBlaType.kBoss01Re_05_00] = s => s
            .Look(kBigCircle, kBlackRed)
            .Ring(By(10, 12, 16, 18, 22), speed: 3f, At(0f), Flights.Settle(By(0.9f, 1f, 1.2f, 1.5f, 1.9f), 40f))
            .Wait(16f)
            .Look(kCircle, kBlackRed)
            .Ring(By(10, 12, 16, 24, 32), speed: 3f, At(8f), Flights.Settle(By(0.8f, 0.9f, 1.1f, 1.3f, 1.7f), 40f)),

        // A pulse.
        [GmBlaType.kBoss01Re_05_01] = s => s
            .Look(kCircle2, kBlackRed)
            .OpenRing(By(12, 14, 20, 26, 34), gap: By(70f, 60f, 50f, 40f, 32f), speed: By(1.1f, 1.25f, 1.5f, 1.8f, 2.2f))
            .Wait(24f),

        // The wheel. On the higher difficulties a smaller one turns against it.
        [GmBlaType.kBoss01Re_05_02] = s => s.Together(
            wheel => wheel
                .Look(kEllipse, kBlackRed)
                .Spiral(By(4, 5, 5, 6, 7), shots: By(17, 20, 19, 18, 22), turn: 5f, speed: By(1f, 1.1f, 1.3f, 1.55f, 1.9f), wait: By(16f, 13f, 9.5f, 8f, 6.5f), Turned(0f), Flights.Snake(50f, 80f)),
            inner => inner
                .Look(kCircle, kBlackRed)
                .Spiral(By(0, 0, 2, 3, 4), shots: By(0, 0, 7, 8, 10), turn: -9f, speed: By(1f, 1f, 1.1f, 1.25f, 1.5f), wait: By(0f, 0f, 24f, 17f, 14f), Turned(0f))),

        [GmBlaType.kBoss01Re_05_03] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 2, 3, 4, 5), flock => flock
                .Arrow(By(3, 5, 5, 7, 9), spread: By(40f, 50f, 56f, 64f, 76f), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f), slowest: By(1.3f, 1.4f, 1.7f, 2f, 2.4f))
                .Wait(By(60f, 54f, 44f, 36f, 30f))),

        // Out of the broken cover, while the ball swings out for its blow.
        [GmBlaType.kBoss01Re_05_04] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(4, 5, 7, 9, 12), drop => drop
                .Fire(At(0f) + "360 * $rand", speed: By(0.8f, 0.9f, 1.1f, 1.3f, 1.6f))
                .Wait(6f)),

        // The only shots after the crash.
        [GmBlaType.kBoss01Re_05_05] = s => s
            .Look(kCircle2, kBlackRed)
            .Rings(By(1, 2, 2, 3, 3), shots: By(10, 12, 16, 20, 26), slowest: By(1f, 1f, 1.2f, 1.4f, 1.8f), fastest: By(1f, 1.3f, 1.7f, 2f, 2.5f)),

        [GmBlaType.kBoss01Re_05_06] = s => s.Look(kCircle, kBlackRed).Ring(By(8, 8, 10, 14, 18), speed: By(1f, 1f, 1.2f, 1.4f, 1.8f)),

        [GmBlaType.kBoss01Re_05_07] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(4, volley => volley.Burst(By(1, 1, 2, 3, 4), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f), wait: 7f).Wait(16f)),
    };
}
