using Quorvane.Content;
using static Quorvane.Content.EnemyKind;
using static Quorvane.Game.GmEnemyType;
using Look = Quorvane.Game.GmEmyAppearanceType;

namespace Quorvane.Game;

/// <summary>The wheels.</summary>
internal static class KindsOfL
{
    private static readonly EnemyKindTable s_kinds = new()
    {
        [kL00] = Small(Look.kL, life: 40, trueLife: 60).Drops(3, 1),
        [kL01] = Middle(Look.kL, life: 160, trueLife: 240),
        [kL02] = Middle(Look.kL, life: 190, trueLife: 280),
        [kL03] = Middle(Look.kL03, life: 180, trueLife: 260).Usually(DrawBars()),
    };

    /// <summary>L03: where its bars can be passed, whether the ground takes it along, and perhaps another life than usual.</summary>
    public static EnemyOrders DrawBars(BarDoor door = BarDoor.kMiddle, bool isOnGround = false, float life = 0f)
    {
        BarDoor mirrored = door switch
        {
            BarDoor.kLeft => BarDoor.kRight,
            BarDoor.kRight => BarDoor.kLeft,
            _ => door,
        };
        float tie = isOnGround ? 1f : 0f;
        return new EnemyOrders([tie, (float)door, life], [tie, (float)mirrored, life]);
    }
}
