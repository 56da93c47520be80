using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// Falling loops. The outer ball races round the core and drops its shots as it goes: they sink as one long curl, and the
/// ship goes from loop to loop. Only those who have come as far as the two higher difficulties see it.
/// </summary>
internal static class ShotsOfBoss1Grade4
{
    private const float kDown = 180f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // When the ball has become too quick for a whole curl, it drops feathers of it.
        [GmBlaType.kBoss01_04_00] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(By(50, 60, 80, 100, 130), curl => curl.Fire(At(kDown), SinkSpeed).Wait(By(8f, 7f, 5f, 4f, 3f)))
            .RepeatForever(feather => feather
                .Repeat(By(5, 6, 8, 11, 14), shot => shot.Fire(At(kDown), SinkSpeed).Wait(2f))
                .Wait(By(60f, 50f, 40f, 32f, 22f))),

        // Sparks fly off the curl at the ship.
        [GmBlaType.kBoss01_04_01] = s => s
            .Look(kEllipseThin, kMagenta)
            .Fire(Aim(), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f))
            .Wait(By(120f, 100f, 70f, 52f, 36f)),

        [GmBlaType.kBoss01_04_02] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(6, 6, 8, 9, 14), gap: By(110f, 100f, 90f, 80f, 64f), speed: By(0.9f, 1f, 1.1f, 1.3f, 1.6f))
            .Wait(By(240f, 230f, 220f, 210f, 150f)),

        [GmBlaType.kBoss01_04_03] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(10, 12, 16, 20, 28), gap: By(80f, 70f, 60f, 50f, 40f), speed: By(1f, 1.1f, 1.3f, 1.5f, 1.9f))
            .Wait(By(150f, 140f, 130f, 120f, 90f)),

        [GmBlaType.kBoss01_04_04] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(1, 1, 2, 3, 4), speed: By(1.7f, 1.9f, 2.3f, 2.7f, 3.3f), wait: 5f)
            .Wait(By(120f, 100f, 80f, 66f, 50f)),

        // Alone, the core weaves what is left of the curl.
        [GmBlaType.kBoss01_04_05] = s => Arms(s, turn: 1f),
        [GmBlaType.kBoss01_04_06] = s => Arms(s, turn: -1f),
    };

    private static float SinkSpeed => By(1f, 1f, 1.2f, 1.4f, 1.7f);

    private static void Arms(BulletScript script, float turn) => script
        .Look(kEllipse, kPurple)
        .Spiral(By(3, 3, 4, 5, 6), shots: 36, turn: turn * 10f, speed: By(1f, 1.1f, 1.4f, 1.7f, 2.1f), wait: By(14f, 12f, 10f, 8f, 7f));
}
