using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The breathing ring. While it is wide it breathes in: arms wind toward the core, and the ship drifts with them inside.
/// While it is narrow it breathes out, and the ship is better far away. Every breath is short, and takes its shots along.
/// </summary>
internal static class ShotsOfBoss5ReRing
{
    private const float kBreath = 170f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // The first sign of life: a flower that hangs in the air when the core is gone.
        [GmBlaType.kBoss05Re_00_00] = s => s
            .Look(kCircle2, kPurple)
            .Repeat(By(1, 2, 3, 3, 3), petals => petals
                .Ring(By(10, 12, 22, 22, 28), speed: 3.4f, At("$repeat * 9"), Flights.Settle(By(0.8f, 0.9f, 1.45f, 1.45f, 1.6f), 40f))
                .Wait(14f)),

        // In. The arms pass beside the core and are gone before they come out again.
        [GmBlaType.kBoss05Re_01_00] = s => s
            .Look(kCircle, kBlackRed)
            .Wait(10f)
            .Repeat(Times(BreathWait), arm => arm.Fire(Turned(150f), speed: By(0.8f, 0.9f, 1.3f, 1.3f, 1.4f)).Wait(BreathWait)),

        // Out.
        [GmBlaType.kBoss05Re_01_01] = s => BreatheOut(s.Wait(10f), kBreath),

        [GmBlaType.kBoss05Re_01_01_L] = s => BreatheOut(s.Wait(10f), frames: 450f),

        // The core's heartbeat.
        [GmBlaType.kBoss05Re_01_02] = s => s
            .Look(kEllipse, kMagenta)
            .Arrow(By(3, 3, 5, 3, 5), spread: 30f, speed: By(1.6f, 1.8f, 2.5f, 2.5f, 2.8f), slowest: By(1.4f, 1.5f, 2.1f, 2.1f, 2.3f))
            .Wait(55f),

        [GmBlaType.kBoss05Re_01_03] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(2, beat => beat.OpenRing(By(10, 12, 16, 16, 22), gap: 50f, speed: By(0.9f, 1f, 1.45f, 1.45f, 1.6f)).Wait(80f)),

        // Without its ring the core beats alone: a ring with a door at the ship, and needles through the door.
        [GmBlaType.kBoss05Re_01_04] = s => s
            .Wait(60f)
            .RepeatForever(beat => beat
                .Look(kCircle2, kBlackRed)
                .OpenRing(By(12, 14, 26, 26, 34), gap: By(70f, 60f, 40f, 40f, 32f), speed: By(0.9f, 1f, 1.8f, 1.8f, 2f))
                .Wait(By(40f, 36f, 22f, 22f, 16f))
                .Look(kEllipseThin, kMagenta)
                .Burst(By(1, 1, 3, 3, 4), speed: By(1.7f, 1.9f, 3.1f, 3.1f, 3.4f), wait: 7f)
                .Wait(By(40f, 36f, 18f, 18f, 12f))),
    };

    private static float BreathWait => By(20f, 17f, 9f, 9f, 6f);

    private static float Times(float wait) => MathF.Floor(kBreath / wait);

    private static void BreatheOut(BulletScript s, float frames)
    {
        float wait = By(44f, 38f, 18f, 18f, 15f);
        s.Look(kCircle, kBlackRed).Repeat(MathF.Floor(frames / wait), breath => breath
            .Fan(By(2, 2, 4, 4, 4), spread: By(50f, 54f, 66f, 66f, 66f), speed: By(0.9f, 1f, 1.7f, 1.7f, 1.7f), Turned(0f))
            .Wait(wait));
    }
}
