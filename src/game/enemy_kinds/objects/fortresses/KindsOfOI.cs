using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>
/// Fortresses. OI02 needs twenty seconds on ground that stands still; the others fight while they pass, and must outlive the
/// time that they take before they fire.
/// </summary>
internal static class KindsOfOI
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kOI00] = Fortress(life: 760, trueLife: 1080),
        [kOI01] = Fortress(life: 480, trueLife: 680),
        [kOI02] = Fortress(life: 2400, trueLife: 3400).Exists(3000), // whoever cannot break it has to hold out
        [kOI03] = Fortress(life: 420, trueLife: 600),
        [kOI04] = Fortress(life: 420, trueLife: 600),
        [kOI05] = Fortress(life: 460, trueLife: 660),
        [kOI06] = Fortress(life: 900, trueLife: 1300),
        [kOI07] = Fortress(life: 260, trueLife: 380),
        [kOI08] = Fortress(life: 260, trueLife: 380),
    };

    /// <summary>OI08 can be weaker or stronger than usual.</summary>
    public static EnemyOrders Last(float life) => EnemyOrders.Values(life);

    private static EnemyKind Fortress(int life, int trueLife) => Middle(GmEmyAppearanceType.kOI, life, trueLife)
        .In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);
}
