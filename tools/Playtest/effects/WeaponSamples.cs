/*
 * Builds the samples that use a weapon under fire. Each is a title, a length in frames and a
 * callback that gets the world and the frame number; the callback runs Attack every frame and uses
 * its weapon once, at kUse.
 */
using Quorvane.App;
using Quorvane.Game;

namespace Quorvane.Playtest;

/// <summary>Every bomb and every special against enemies that shoot.</summary>
public static class WeaponSamples
{
    /// <summary>
    /// Attack has sent waves at frames 0, 4 and so on to 28 by then, eight waves or 40 bullets for
    /// the weapon to meet.
    /// </summary>
    private const int kUse = 30;

    public static readonly EffectSample[] All =
    [
        .. Enumerable.Range(0, GmPlyParam.kShipNum).Select(ship => Bomb((ApPlayerType)ship)),
        Special(GmPlySpecialType.kDecoy, 380), Special(GmPlySpecialType.kTime, 380), Special(GmPlySpecialType.kBarrier, 380),
        Special(GmPlySpecialType.kHomingLaser, 100), Special(GmPlySpecialType.kBlade, 110), Special(GmPlySpecialType.kHyper, 380),
    ];

    private static EffectSample Bomb(ApPlayerType type) => new($"bomb {type}", 260, (world, frame) =>
    {
        if (frame == 0) world.Player.ChangePlyType(type);
        Attack(world, frame);
        if (frame == kUse) world.Player.OnUseBomb(0f);
    });

    private static EffectSample Special(GmPlySpecialType type, int frames) => new($"special {type}", frames, (world, frame) =>
    {
        Attack(world, frame);
        if (frame != kUse) return;
        // Samples may share one play, so cool times are reset before the special is used.
        world.Player.ResetCoolTimeAll();
        world.Player.UseSpecial(type);
    });

    private static void Attack(GmWorld world, int frame)
    {
        // Enemies of two types alternate from x 40 to 280, with y going 120, 160, 200 and again.
        if (frame == 0)
            for (int i = 0; i < 6; i++) world.CreateEnemy(i % 2 == 0 ? GmEnemyType.kA02 : GmEnemyType.kA00, new Vector2(40f + i * 48f, 120f + i % 3 * 40f));
        if (frame % 4 != 0) return;
        for (int i = 0; i < 5; i++)
            world.CreateEnemyBullet(
                null, new Vector2(30f + i * 65f, 80f), 2f, VclMath.kAngle180 + VclRandom.RandiBound(-4000, 4000), canDestroyed: false,
                GmEmyBlt.MakeAppearance((GmEmyBltAppearanceType)(i % 5), (GmEmyBltColorType)(i % 2)), 0, isSimple: true);
    }
}
