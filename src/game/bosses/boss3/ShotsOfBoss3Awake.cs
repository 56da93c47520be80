using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The heart. Everything leaves it on a beat, a strong one and a weak one, and between two beats there is time to move.
/// </summary>
internal static class ShotsOfBoss3Awake
{
    private const float kBeat = StageScore.kBeat;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // Out of the blocks, from edge to edge, but for the door: v0 is how far it is from the core.
        [GmBlaType.kBoss03Awake_Rain] = s =>
        {
            s.Look(kCircle, kPurple);
            Rain(s);
            s.Wait(kBeat);
            Rain(s);
            if (Difficulty >= ApDifficulty.kHard) Rain(s.Wait(kBeat / 2f));
        },

        // Beside the ship: stand still.
        [GmBlaType.kBoss03Awake_Needles] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(2, 2, 3, 3, 4), row => row
                .Pincer(By(1, 1, 1, 1, 2), gap: 16f, step: 10f, speed: By(1.7f, 2f, 3f, 3.2f, 3.5f))
                .Wait(7f)),

        // Through both doors, and down with them: v0 is where the first one is.
        [GmBlaType.kBoss03Awake_Jets] = s => s
            .Look(kCircle2, kPurple)
            .Repeat(2f, jet => jet
                .Fan(By(3, 3, 4, 6, 9), spread: By(56f, 56f, 56f, 60f, 72f), speed: By(1.1f, 1.2f, 1.7f, 1.9f, 2.1f), At("v0 + 180 * $repeat"))
                .Fan(By(2, 2, 3, 5, 8), spread: By(42f, 42f, 42f, 48f, 63f), speed: By(0.9f, 1f, 1.4f, 1.6f, 1.8f), At("v0 + 180 * $repeat"))),

        // One hangs where the ball was, until all balls are home.
        [GmBlaType.kBoss03Awake_Knot] = s => s
            .Look(kCircle, kPurple)
            .Wait(14f)
            .Repeat(By(7, 8, 11, 16, 22), drop => drop
                .Fire(Turned(0f), speed: 0.2f, shot => shot
                    .Speed(0f, 10f)
                    .WaitFor(GmBoss03AwakeKnots.kHome)
                    .Speed(By(1.1f, 1.2f, 1.7f, 2f, 2.5f), 30f))
                .Wait(140f / By(7, 8, 11, 16, 22))),

        // Half way, while the knot is being tied.
        [GmBlaType.kBoss03Awake_Pulse] = s => s
            .Look(kCircle2, kPurple)
            .OpenRing(By(10, 12, 16, 22, 28), gap: By(80f, 70f, 56f, 48f, 42f), speed: By(1f, 1.1f, 1.6f, 1.8f, 2f))
            .Wait(kBeat)
            .Look(kEllipseThin, kMagenta)
            .Arrow(By(3, 3, 5, 5, 7), spread: By(40f, 40f, 50f, 54f, 60f), speed: By(1.6f, 1.8f, 2.7f, 2.8f, 3.1f), slowest: By(1.2f, 1.4f, 2.1f, 2.2f, 2.4f)),

        // No ball is left: it beats out rings, each with its door beside the last.
        [GmBlaType.kBoss03Awake_Fever] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(12, 14, 20, 26, 32), gap: By(70f, 60f, 46f, 40f, 36f), speed: By(1.1f, 1.2f, 1.8f, 2f, 2.2f))
            .Wait(kBeat)
            .OpenRing(By(12, 14, 20, 26, 32), gap: By(70f, 60f, 46f, 40f, 36f), speed: By(1.1f, 1.2f, 1.8f, 2f, 2.2f), Aim(By(20f, 20f, 20f, 22f, 22f))),
    };

    private static void Rain(BulletScript script)
    {
        const float below = 130f; // the core
        const float halfDoor = 36f;
        const int places = 13; // on each side, even if the door is at an edge
        float apart = By(36f, 34f, 30f, 28f, 26f);
        for (int i = 0; i < places; i++)
        {
            float beside = halfDoor + apart * i;
            script.From($"v0 + {beside}", -below).Fire(At(180f), By(1.1f, 1.2f, 1.8f, 2f, 2.2f))
                .From($"v0 - {beside}", -below).Fire(At(180f), By(1.1f, 1.2f, 1.8f, 2f, 2.2f));
        }
        script.From(0f, 0f);
    }
}
