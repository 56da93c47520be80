using Quorvane.App;
using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The darts.</summary>
internal static class KindsOfC
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kC00] = Small(Look.kC, life: 12, trueLife: 18).Usually(ChargeFrom(160f, 120f)),
        [kC01] = Small(Look.kC, life: 5, trueLife: 8).Usually(Dart()).With(GmEmySpecFlag.kNotCountDestructionRate), // too fast to catch them all
        [kC02] = Small(Look.kC, life: 5, trueLife: 8),
        [kC03] = Small(Look.kC, life: 4, trueLife: 6).Usually(EnemyOrders.Weave()),
        [kC04] = Small(Look.kC, life: 14, trueLife: 20).Drops(2),
        [kC05] = Small(Look.kC, life: 14, trueLife: 20).Drops(2),
        [kC06] = Small(Look.kC, life: 8, trueLife: 12),
        [kC07] = Small(Look.kC, life: 8, trueLife: 12),
        [kC08] = Small(Look.kC, life: 8, trueLife: 12),
        [kC09] = Large(Look.kC09, life: 700, trueLife: 1000),
    };

    /// <summary>C00, from a place in the field.</summary>
    public static EnemyOrders ChargeFrom(float x, float y) => EnemyOrders.GoTo(x, y);

    /// <summary>C01, along a heading (180 is down) after some frames. It shoots from a difficulty on, or never.</summary>
    public static EnemyOrders Dart(
        float heading = 180f, float after = 0f, float speed = 1f, ApDifficulty shootsFrom = ApDifficulty.kNormal) =>
        EnemyOrders.Heading(heading, after, speed, shootsFrom switch
        {
            <= ApDifficulty.kNormal => 0f,
            ApDifficulty.kHard => 2f,
            _ => 1f,
        });

    /// <summary>C05 fires its strong script from a difficulty on.</summary>
    public static EnemyOrders StrongFrom(ApDifficulty least) => EnemyOrders.Values(least switch
    {
        ApDifficulty.kNovice => 1f,
        <= ApDifficulty.kNormal => 3f,
        _ => 2f,
    });

    /// <summary>C06 to C08 may leave a trail. C08 then counts its place from the ship when it should.</summary>
    public static EnemyOrders Charge(bool hasTrail = false, bool isBesideShip = false) =>
        EnemyOrders.Values(isBesideShip ? 1f : 0f, hasTrail ? 1f : 0f);
}
