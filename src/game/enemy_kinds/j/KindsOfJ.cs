using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>
/// The frigates. None takes orders. J00 comes down by 250 from where it is placed, J02 to J04 by 200; J01 slides 320
/// across.
/// </summary>
internal static class KindsOfJ
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kJ00] = Large(Look.kJ, life: 420, trueLife: 620),
        [kJ01] = Large(Look.kJ, life: 460, trueLife: 680),
        [kJ02] = Large(Look.kJ, life: 680, trueLife: 980),
        [kJ03] = Large(Look.kJ, life: 640, trueLife: 920),
        [kJ04] = Large(Look.kJ, life: 1100, trueLife: 1600),
    };
}
