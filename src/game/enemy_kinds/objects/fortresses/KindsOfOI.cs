using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;

namespace Quorvane.Game;

/// <summary>Fortresses. OI02 needs twenty seconds on ground that stands still; the others fight while they pass.</summary>
internal static class KindsOfOI
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kOI00] = Fortress(life: 420, trueLife: 600),
        [kOI01] = Fortress(life: 260, trueLife: 380),
        [kOI02] = Fortress(life: 2400, trueLife: 3400),
        [kOI03] = Fortress(life: 220, trueLife: 320),
        [kOI04] = Fortress(life: 220, trueLife: 320),
        [kOI05] = Fortress(life: 460, trueLife: 660),
        [kOI06] = Fortress(life: 900, trueLife: 1300),
        [kOI07] = Fortress(life: 150, trueLife: 220),
        [kOI08] = Fortress(life: 150, trueLife: 220),
    };

    /// <summary>OI08 can be weaker or stronger than usual.</summary>
    public static EnemyOrders Last(float life) => EnemyOrders.Values(life);

    private static EnemyKind Fortress(int life, int trueLife) => Middle(GmEmyAppearanceType.kOI, life, trueLife)
        .In(GmEmyDrawingPriority.kLowest).With(GmEmySpecFlag.kPlaceItemOnGround);
}
