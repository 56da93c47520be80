using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The loom. From both edges threads spread over the field in level rows, one side after the other: slip through each row
/// where it is widest, far from the ball that threw it.
/// </summary>
internal static class ShotsOfBoss1Grade2
{
    private const float kDown = 180f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // The needle.
        [GmBlaType.kBoss01_02_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 1, 2, 3, 4), speed: By(1.6f, 1.9f, 2.5f, 3f, 3.6f), wait: 5f)
            .Wait(By(130f, 110f, 80f, 62f, 48f)),

        // The frame is put up.
        [GmBlaType.kBoss01_02_01] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(1, 2, 3, 3, 4), ring => ring
                .Polygon(corners: 4, shotsPerSide: By(4, 5, 6, 8, 10), speed: By(1.1f, 1.2f, 1.5f, 1.8f, 2.2f), At(45f))
                .Wait(28f)),

        // Threads from the left, and from the right.
        [GmBlaType.kBoss01_02_02] = s => Threads(s, across: 1f),
        [GmBlaType.kBoss01_02_03] = s => Threads(s, across: -1f),

        [GmBlaType.kBoss01_02_04] = s => s
            .Look(kCircle, kBlackRed)
            .OpenRing(By(8, 10, 14, 18, 24), gap: By(90f, 80f, 64f, 54f, 44f), speed: By(1f, 1.1f, 1.3f, 1.6f, 2f))
            .Wait(By(150f, 130f, 110f, 90f, 70f)),

        // A square of cloth is cut off; its corners are the ways out.
        [GmBlaType.kBoss01_02_05] = s => s
            .Look(kCircle2, kBlackRed)
            .PolygonSides(corners: 4, shotsPerSide: By(3, 4, 5, 7, 9), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.8f), closed: 0.7f, Aim(45f))
            .Wait(By(170f, 150f, 120f, 100f, 80f)),

        [GmBlaType.kBoss01_02_06] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(By(120f, 100f, 80f, 60f, 50f))
            .Pincer(By(1, 1, 1, 2, 3), gap: 14f, step: 8f, speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f)),
    };

    /// <summary>All sink equally fast, so that each row stays level while it spreads.</summary>
    private static void Threads(BulletScript script, float across)
    {
        float halfRow = By(34f, 30f, 22f, 18f, 14f);
        int shots = By(5, 6, 8, 10, 13);
        float sink = By(1f, 1.15f, 1.4f, 1.7f, 2.1f);
        float reach = 1.1f * sink; // as far across as down
        script.Look(kEllipse, kBlackRed);
        if (across < 0f) script.Wait(halfRow); // between two rows from the left
        for (int i = 0; i < shots; i++)
        {
            float side = reach * (i + 0.5f) / shots;
            float degrees = float.RadiansToDegrees(MathF.Atan2(side, sink));
            script.Fire(At(kDown - across * degrees), MathF.Sqrt(side * side + sink * sink));
        }
        script.Wait(across < 0f ? halfRow : 2f * halfRow);
    }
}
