using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// The star. The gun throws it far ahead, it hangs, and then it bursts, while rain with an open door comes from behind it. The
/// open lane is where the star isn't.
/// </summary>
internal static class ShotsOfBoss2ReGrade4
{
    private const float kDrop = 26f; // from one of the rain to the next
    private const float kRainTo = 620f; // and then it has passed everything

    private static readonly BulletScriptTable s_scripts = new()
    {
        // A line says where it is going to hang: v0 from the gun's tip.
        [GmBlaType.kBoss02Re_04_00] = s => s
            .Look(kRectangle, kMagenta)
            .With(GmBlaAttrFlag.kLaserSignBehavior)
            .Laser(Turned(0f), 2f, "v0", 60f, 0f)
            .With(0)
            .Wait(60f)
            .Look(kBigCircle, kMagenta)
            .Fire(Turned(0f), "v0 / 25", star => star.Speed(0f, 50f).Wait(40f).Vanish()),

        // The star bursts into a flower, ring by ring, and each turns a little further.
        [GmBlaType.kBoss02Re_04_01_0] = s => s
            .Look(kCircle, kMagenta)
            .Repeat(By(5, 6, 7, 9, 12), ring => ring
                .Ring(By(8, 10, 14, 18, 24), speed: By(1f, 1.1f, 1.4f, 1.7f, 2.1f), At("$repeat * 7"))
                .Wait(By(50f, 42f, 34f, 26f, 20f))),

        // Hanging low it bursts only once, slowly, and never toward the ship.
        [GmBlaType.kBoss02Re_04_01_1] = s => s
            .Look(kCircle, kMagenta)
            .Repeat(By(3, 3, 4, 5, 6), ring => ring
                .OpenRing(By(8, 10, 13, 17, 22), gap: By(120f, 110f, 100f, 90f, 80f), speed: By(0.9f, 1f, 1.2f, 1.5f, 1.8f))
                .Wait(By(70f, 66f, 54f, 44f, 36f))),

        [GmBlaType.kBoss02Re_04_02_0] = s => Rain(s, door: 3),
        [GmBlaType.kBoss02Re_04_02_1] = s => Rain(s, door: 9),
        [GmBlaType.kBoss02Re_04_02_2] = s => Rain(s, door: 9),
        [GmBlaType.kBoss02Re_04_02_3] = s => Rain(s, door: 6),

        // From the star back to the gun.
        [GmBlaType.kBoss02Re_04_03] = s => s
            .Wait(40f)
            .Look(kEllipse, kPurple)
            .Repeat(By(6, 8, 10, 14, 18), drop => drop
                .Fire(Turned(180f), speed: By(1.4f, 1.6f, 2f, 2.5f, 3.1f))
                .Wait(By(14f, 12f, 9f, 7f, 6f))),
    };

    /// <summary>Rows with one door, which wanders. They are born outside the field.</summary>
    private static void Rain(BulletScript script, int door)
    {
        float speed = By(1.5f, 1.7f, 2.1f, 2.6f, 3.2f);
        script
            .Look(kEllipse, kPurple)
            .With(GmBlaAttrFlag.kNotOutOfRange | GmBlaAttrFlag.kNotFireSe)
            .Repeat(By(3, 4, 5, 7, 9), row => row
                .WallWithDoor(14, kDrop, speed, door, By(4, 4, 3, 3, 2), Turned(180f), drop => drop.Wait((kRainTo + 500f) / speed).Vanish())
                .Wait(By(60f, 54f, 44f, 34f, 26f)));
    }
}
