using Quorvane.Content;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.DifficultyWords;
using static Quorvane.Game.GmEmyBltAppearanceType;
using static Quorvane.Game.GmEmyBltColorType;

namespace Quorvane.Game;

/// <summary>
/// Footprints. Dust trickles from the feet while they are lifted and rolls away where they land. A foot stamps out everything
/// around it: walk in its prints.
/// </summary>
internal static class ShotsOfBoss1ReGrade3
{
    private const float kDown = 180f;

    private static readonly BulletScriptTable s_scripts = new()
    {
        // Both feet rake the ground between them.
        [GmBlaType.kBoss01Re_03_00_0] = s => Rake(s, inward: 1f),
        [GmBlaType.kBoss01Re_03_00_1] = s => Rake(s, inward: -1f),

        // A crown opens around the core and stands there for a moment: next it erupts.
        [GmBlaType.kBoss01Re_03_01] = s => s
            .Look(kCircle2, kBlackRed)
            .Ring(By(10, 12, 16, 20, 26), speed: 2f, At(0f), Crown(By(1.1f, 1.2f, 1.5f, 1.8f, 2.2f))),

        [GmBlaType.kBoss01Re_03_02] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(3, volley => volley.Burst(By(1, 1, 2, 3, 4), speed: By(1.7f, 1.9f, 2.3f, 2.7f, 3.3f), wait: 7f).Wait(24f)),

        // At whoever stands still.
        [GmBlaType.kBoss01Re_03_03] = s => s
            .Look(kEllipse, kMagenta)
            .Repeat(By(2, 2, 3, 3, 4), flock => flock
                .Arrow(By(3, 3, 5, 5, 7), spread: By(36f, 36f, 50f, 50f, 60f), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f), slowest: By(1.2f, 1.4f, 1.7f, 2f, 2.5f))
                .Wait(By(50f, 46f, 40f, 36f, 30f))),

        // The ground gives way: open rings, with the door where the ship was.
        [GmBlaType.kBoss01Re_03_04] = s => s
            .Look(kCircle, kBlackRed)
            .Repeat(By(2, 2, 3, 3, 4), ring => ring
                .OpenRing(By(10, 13, 18, 22, 28), gap: By(80f, 70f, 56f, 48f, 40f), speed: By(1f, 1.15f, 1.4f, 1.7f, 2.1f))
                .Wait(By(40f, 36f, 28f, 26f, 20f))),

        // A pillar of light below the foot, before it comes down.
        [GmBlaType.kBoss01Re_03_05] = s => s.Look(kEllipse, kMagenta).Laser(At(kDown), width: 12f, length: 700f, warning: 42f, life: 34f),

        // The dust where it landed.
        [GmBlaType.kBoss01Re_03_06] = s => s
            .Look(kCircle, kBlackRed)
            .Ring(By(8, 10, 14, 18, 24), speed: 0.5f, Turned(0f), Flights.Settle(By(1f, 1.1f, 1.3f, 1.6f, 2f), 50f)),

        // Dust trickles off the lifted foot.
        [GmBlaType.kBoss01Re_03_07_0] = s => Trickle(s, inward: -1f),
        [GmBlaType.kBoss01Re_03_07_1] = s => Trickle(s, inward: 1f),

        [GmBlaType.kBoss01Re_03_08] = s => s.Look(kCircle2, kBlackRed).Ring(By(8, 10, 14, 18, 24), speed: By(1f, 1.1f, 1.3f, 1.6f, 2f)),

        [GmBlaType.kBoss01Re_03_09] = s => s
            .Look(kEllipseThin, kMagenta)
            .Wait(50f)
            .Burst(By(1, 2, 3, 3, 4), speed: By(1.5f, 1.7f, 2.1f, 2.5f, 3.1f), wait: 7f)
            .Wait(By(100f, 90f, 80f, 64f, 46f)),

        // The two feet kick at each other, high over the ship.
        [GmBlaType.kBoss01Re_03_10_0] = s => Kick(s),
        [GmBlaType.kBoss01Re_03_10_1] = s => Kick(s),

        // The eruption: arms that turn slowly; go round with them.
        [GmBlaType.kBoss01Re_03_11] = s => s
            .Look(kEllipse, kBlackRed)
            .Spiral(By(4, 4, 5, 5, 6), shots: By(15, 18, 24, 28, 36), turn: By(6f, 6f, 6.5f, 7f, 7f), speed: By(1f, 1.1f, 1.35f, 1.6f, 2f), wait: By(15f, 12f, 9f, 7.5f, 6f)),

        [GmBlaType.kBoss01Re_03_12] = s => s
            .Look(kCircle, kBlackRed)
            .Spiral(3, shots: By(14, 14, 16, 16, 20), turn: -11f, speed: By(1f, 1f, 1.2f, 1.3f, 1.6f), wait: By(16f, 16f, 14f, 13f, 11f)),

        [GmBlaType.kBoss01Re_03_13] = s => s
            .Look(kEllipseThin, kMagenta)
            .Repeat(By(2, 2, 3, 4, 5), volley => volley
                .Wait(By(90f, 80f, 60f, 46f, 38f))
                .Burst(By(1, 2, 3, 3, 4), speed: By(1.6f, 1.8f, 2.2f, 2.6f, 3.2f), wait: 7f)),
    };

    private static void Rake(BulletScript script, float inward) => script
        .Look(kEllipse, kBlackRed)
        .Repeat(By(2, 2, 3, 3, 4), rake => rake
            .Sweep(By(5, 6, 8, 10, 13), spread: inward * 80f, speed: By(1.1f, 1.25f, 1.5f, 1.8f, 2.2f), wait: By(9f, 8f, 6f, 5f, 4f), At(kDown + inward * 42f))
            .Wait(By(40f, 36f, 28f, 24f, 18f)));

    private static void Trickle(BulletScript script, float inward) => script
        .Look(kCircle, kBlackRed)
        .Repeat(By(6, 7, 9, 12, 16), grain => grain
            .Fire(At(kDown + inward * 24f), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.8f))
            .Wait(By(14f, 12f, 9f, 6.5f, 5f)));

    private static void Kick(BulletScript script) => script
        .Look(kCircle, kBlackRed)
        .Repeat(By(1, 2, 2, 3, 4), ring => ring
            .OpenRing(By(8, 9, 12, 16, 20), gap: By(130f, 120f, 110f, 100f, 90f), speed: By(0.9f, 1f, 1.2f, 1.4f, 1.8f))
            .Wait(By(60f, 50f, 44f, 34f, 28f)));

    /// <summary>Out, a halt for as long as the core needs, and on.</summary>
    private static Action<BulletScript> Crown(float speed) => shot => shot.Speed(0f, 40f).Wait(30f).Speed(speed, 20f);
}
