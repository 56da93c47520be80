using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// Question and answer. The left ship draws straight strokes at the player, the right one sets brackets around him: step out
/// of the first, stand still in the second.
/// </summary>
internal static class ShotsOfBoss2ReGrade1
{
    private static readonly BulletScriptTable s_scripts = new()
    {
        // A stroke: all of it goes where the ship was.
        [GmBlaType.kBoss02Re_01_00] = s => s
            .Look(kEllipseThin, kMagenta)
            .Burst(By(3, 4, 5, 6, 8), speed: By(1.8f, 2f, 2.5f, 3.1f, 3.8f), wait: 7f)
            .Wait(By(170f, 140f, 110f, 84f, 64f)),

        // The full stop.
        [GmBlaType.kBoss02Re_01_01] = s => s
            .Look(kCircle, kPurple)
            .OpenRing(By(10, 13, 18, 24, 30), gap: By(80f, 66f, 52f, 42f, 34f), speed: By(1f, 1.1f, 1.3f, 1.6f, 2f))
            .Wait(By(200f, 170f, 140f, 110f, 84f)),

        [GmBlaType.kBoss02Re_01_02] = s => s
            .Look(kCircle, kPurple)
            .Fan(By(2, 2, 2, 4, 4), spread: By(70f, 70f, 70f, 90f, 80f), speed: By(1.1f, 1.1f, 1.3f, 1.6f, 2f))
            .Wait(By(100f, 100f, 80f, 60f, 44f)),

        // Brackets: two rows that pass on both sides.
        [GmBlaType.kBoss02Re_01_03] = s => s
            .Look(kEllipse, kPurple)
            .Repeat(By(2, 2, 3, 4, 5), row => row
                .Pincer(By(1, 1, 1, 1, 2), gap: By(40f, 36f, 30f, 26f, 22f), step: 8f, speed: By(1.5f, 1.7f, 2.1f, 2.6f, 3.2f))
                .Wait(8f))
            .Wait(By(170f, 140f, 110f, 84f, 64f)),

        [GmBlaType.kBoss02Re_01_04] = s => s
            .Look(kCircle, kMagenta)
            .Ring(By(8, 10, 14, 20, 26), speed: By(1f, 1.1f, 1.3f, 1.6f, 2f), Aim())
            .Wait(By(200f, 170f, 140f, 110f, 84f)),

        [GmBlaType.kBoss02Re_01_05] = s => s
            .Look(kEllipse, kMagenta)
            .Volley(3, shots: By(3, 3, 3, 5, 7), spread: 50f, slowest: 1.6f, fastest: By(2f, 2f, 2f, 2.6f, 3.2f)),
    };
}
