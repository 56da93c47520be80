using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// Organ pipes. Under every rocket hang long notes, and the room is between them; as the ship leans, the whole organ leans with
/// it. Each pipe that falls silent opens a lane, until it comes back.
/// </summary>
internal static class ShotsOfBoss2ReGrade2
{
    private const float kTail = 24f; // behind a rocket's middle

    private static readonly BulletScriptTable s_scripts = new()
    {
        // A note.
        [GmBlaType.kBoss02Re_02_00] = s => s
            .Look(kEllipseFat, kPurple)
            .From(0f, -kTail)
            .Column(By(3, 4, 4, 5, 5), slowest: By(1f, 1.1f, 1.75f, 1.6f, 1.7f), fastest: By(1.7f, 2f, 3.1f, 3.3f, 3.7f), Turned(180f))
            .Wait(By(120f, 96f, 66f, 46f, 34f)),

        // Sparks. On normal each unfolds half way: be beside its line by then.
        [GmBlaType.kBoss02Re_02_01] = s => s
            .Wait(By(150f, 120f, 90f, 70f, 50f))
            .Look(kEllipse, kMagenta)
            .Fan(By(1, 1, 1, 1, 3), spread: 30f, speed: By(1.6f, 1.8f, 3f, 3f, 3.3f), flight: By(null, null, Flights.Unfold(7, 60f, 3f, slowing: 50f), null, null))
            .Wait(By(90f, 70f, 60f, 36f, 30f)),

        // What comes back is angry.
        [GmBlaType.kBoss02Re_02_02] = s => s
            .Look(kCircle, kMagenta)
            .Ring(By(16, 16, 16, 20, 28), speed: By(1.4f, 1.4f, 1.9f, 1.9f, 2.1f)),

        // Now and then a chord.
        [GmBlaType.kBoss02Re_02_03] = s => s
            .Wait(By(330f, 290f, 250f, 200f, 160f))
            .Look(kCircle, kPurple)
            .Fan(By(3, 3, 5, 7, 9), spread: By(70f, 70f, 100f, 120f, 130f), speed: By(0.9f, 1f, 1.65f, 1.65f, 1.8f), Turned(180f)),

        // Both bellies answer the first loss.
        [GmBlaType.kBoss02Re_02_04] = s => s
            .Look(kEllipseThin, kMagenta)
            .Sweep(By(4, 5, 6, 8, 10), spread: By(60f, 60f, 60f, 64f, 70f), speed: By(1.6f, 1.8f, 3f, 3f, 3.3f), wait: By(9f, 8f, 7f, 6f, 5f))
            .Wait(By(170f, 140f, 110f, 84f, 64f)),

        // And the second one.
        [GmBlaType.kBoss02Re_02_05] = s => s
            .Look(kCircle2, kPurple)
            .OpenRing(By(12, 14, 16, 22, 28), gap: By(60f, 54f, 48f, 40f, 34f), speed: By(1f, 1f, 1.5f, 1.5f, 1.7f))
            .Wait(By(200f, 180f, 160f, 130f, 100f)),
    };
}
