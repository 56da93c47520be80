using Quorvane.Game;
using static Quorvane.Content.BulletWords;
using static Quorvane.Content.PlayerVariables;

namespace Quorvane.Content;

/// <summary>
/// What the ships fire. Every level of a shot adds a barrel; strength and rhythm come from the ship. The rhythm lies in
/// a repeat of its own, which keeps fractions of a frame.
/// </summary>
internal static class PlayerShots
{
    private const float kShotSpeed = 22f;

    public static readonly BulletScriptTable Scripts = new()
    {
        [GmBlaType.kPlyLaser00] = Laser(barrels: 1),
        [GmBlaType.kPlyLaser01] = Laser(barrels: 2),
        [GmBlaType.kPlyLaser02] = Laser(barrels: 3),
        [GmBlaType.kPlyLaser03] = Laser(barrels: 4),

        [GmBlaType.kPlyWide00] = Wide(barrels: 1),
        [GmBlaType.kPlyWide01] = Wide(barrels: 2),
        [GmBlaType.kPlyWide02] = Wide(barrels: 3),
        [GmBlaType.kPlyWide03] = Wide(barrels: 4),

        [GmBlaType.kPlyShield00] = Shield(barrels: 1),
        [GmBlaType.kPlyShield01] = Shield(barrels: 2),
        [GmBlaType.kPlyShield02] = Shield(barrels: 3),

        [GmBlaType.kPlyLockOn00] = LockOn(barrels: 1, apart: 0f),
        [GmBlaType.kPlyLockOn01] = LockOn(barrels: 2, apart: 14f),
        [GmBlaType.kPlyLockOn02] = LockOn(barrels: 2, apart: 20f),

        [GmBlaType.kPlyLockOnBomb00] = LockOnBomb(rays: 3, spread: 20f, core: 1),
        [GmBlaType.kPlyLockOnBomb01] = LockOnBomb(rays: 4, spread: 36f, core: 2),
        [GmBlaType.kPlyLockOnBomb02] = LockOnBomb(rays: 5, spread: 56f, core: 3),
        [GmBlaType.kPlyLockOnBomb03] = LockOnBomb(rays: 6, spread: 80f, core: 4),

        // Two straight barrels, and missiles that leave to both sides in turn and find their own way.
        [GmBlaType.kPlyHoming00] = s => s.Together(
            straight => straight.Look(GmPlyBltType.kWide).RepeatForever(shot => shot
                .Wall(shots: 2, gap: 12f, kShotSpeed, Turned(0f))
                .Wait(kWait)),
            missiles => missiles.Look(GmPlyBltType.kHomingPlyHead).RepeatForever(missile => missile
                .Fire(Turned(-100f), speed: 7f).Wait(kSecondWait)
                .Fire(Turned(100f), speed: 7f).Wait(kSecondWait))),

        [GmBlaType.kPlySearch00] = Search(barrels: 1),
        [GmBlaType.kPlySearch01] = Search(barrels: 2),
        [GmBlaType.kPlySearch02] = Search(barrels: 3),
    };

    /// One thick ray: shots leave side by side and close up on the ship's line.
    private static Action<BulletScript> Laser(int barrels) => s => s
        .Look(GmPlyBltType.kLaserPly)
        .RepeatForever(shot => shot
            .Wall(barrels, gap: 9f, speed: 26f, Turned(0f))
            .Wait(kWait));

    /// A fan that covers the field further up.
    private static Action<BulletScript> Wide(int barrels) => s => s
        .Look(GmPlyBltType.kWide)
        .RepeatForever(shot => shot
            .Fan(barrels, spread: 9f * (barrels - 1), kShotSpeed, Turned(0f))
            .Wait(kWait));

    /// Straight and close together.
    private static Action<BulletScript> Shield(int barrels) => s => s
        .Look(GmPlyBltType.kShield)
        .RepeatForever(shot => shot
            .Wall(barrels, gap: 11f, kShotSpeed, Turned(0f))
            .Wait(kWait));

    /// Straight shots, and between them one at whatever the options hold in their sights.
    private static Action<BulletScript> LockOn(int barrels, float apart) => s => s.Together(
        straight => straight.Look(GmPlyBltType.kLockOnPly).RepeatForever(shot => shot
            .Wall(barrels, apart, kShotSpeed, Turned(0f))
            .Wait(kWait)),
        aimed => aimed.Look(GmPlyBltType.kLockOnPlyAim).RepeatForever(shot => shot
            .Fire(Turned(0f), kShotSpeed)
            .Wait(kSecondWait)));

    /// Strong against what is close, and spread enough to find it.
    private static Action<BulletScript> Search(int barrels) => s => s
        .Look(GmPlyBltType.kSearchPly)
        .RepeatForever(shot => shot
            .Fan(barrels, spread: 7f * (barrels - 1), speed: 18f, Turned(0f))
            .Wait(kWait));

    /// A fan of rays that sways, so that nothing hides between them, and a thick one that stays on the nearest enemy.
    private static Action<BulletScript> LockOnBomb(int rays, float spread, int core) => s =>
    {
        float half = spread / (rays - 1) / 2f; // the way to the middle of a gap
        s.Look(GmPlyBltType.kLockOnBomb).RepeatForever(volley => volley
            .Fan(rays, spread, kShotSpeed, Turned(-half / 2f)).Wall(core, gap: 8f, kShotSpeed, Aim()).Wait(kWait)
            .Fan(rays, spread, kShotSpeed, Turned(half / 2f)).Wall(core, gap: 8f, kShotSpeed, Aim()).Wait(kWait));
    };
}
