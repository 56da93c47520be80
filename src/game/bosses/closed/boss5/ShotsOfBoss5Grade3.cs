using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The clock. The core strokes the hours, twelve rays at a time, and the next stroke falls between them. The balls swing
/// like pendulums, and at the end it strikes twelve.
/// </summary>
internal static class ShotsOfBoss5Grade3
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // The dial.
        [GmBlaType.kBoss05_03_05] = s => s
            .Look(kCircle2, kPurple)
            .Repeat(By(4, 5, 6, 7, 9), stroke => Hours(stroke, At("$repeat * 15")).Wait(By(60f, 50f, 42f, 36f, 28f))),

        // Pendulums.
        [GmBlaType.kBoss05_03_01] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 2, 2, 3, 3), swing => swing
                .Pendulum(By(5, 6, 8, 8, 11), spread: By(70f, 70f, 80f, 80f, 90f), speed: By(1.4f, 1.5f, 1.8f, 2.1f, 2.5f), wait: By(12f, 10f, 8f, 6f, 4f))
                .Wait(By(30f, 30f, 24f, 12f, 12f))),

        // A tick to both sides of the ship.
        [GmBlaType.kBoss05_03_04] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(2, 2, 2, 2, 3), tick => tick
                .Pincer(By(1, 2, 3, 3, 4), gap: 18f, step: 11f, speed: By(1.7f, 1.9f, 2.3f, 2.7f, 3.3f))
                .Wait(By(46f, 46f, 44f, 44f, 30f))),

        // The small dials.
        [GmBlaType.kBoss05_03_02] = s => s
            .Look(kCircle, kPurple)
            .Repeat(By(2, 2, 3, 3, 4), stroke => stroke
                .Ring(12, speed: By(0.9f, 1f, 1.2f, 1.5f, 1.8f), At("$repeat * 15"))
                .Wait(By(100f, 90f, 66f, 60f, 46f))),

        // The springs unwind.
        [GmBlaType.kBoss05_03_03] = s => s
            .Look(kCircle, kPurple)
            .Spiral(By(2, 2, 3, 3, 4), shots: By(18, 20, 28, 36, 44), turn: By(13f, 12f, 10f, 9f, 8f), speed: By(1f, 1.1f, 1.3f, 1.6f, 1.9f), wait: By(16f, 14f, 11f, 9f, 7f), At(0f)),

        // It strikes twelve, and the door to the last hour wanders.
        [GmBlaType.kBoss05_03_00] = s => s
            .Look(kCircle2, kPurple)
            .TurnDoor(12, By(14, 16, 22, 28, 36), gap: By(50f, 46f, 38f, 32f, 26f), speed: By(1f, 1.1f, 1.35f, 1.6f, 2f), wait: 36f, from: 165f, to: 197f),
    };

    private static BulletScript Hours(BulletScript s, Direction first)
    {
        const int hours = 12;
        int shots = By(1, 2, 3, 4, 4);
        float speed = By(1.1f, 1.2f, 1.4f, 1.7f, 2f);
        for (int i = 0; i < shots; i++) s.Ring(hours, speed * (1f - 0.08f * i), first);
        return s;
    }
}
