/*
 * Three sweeps over the item list that steer items already in play: sending them to the ship,
 * turning them into a gauge bonus, or asking for their removal. None takes an item out of the
 * list; KeepLiving does that in a later list update.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

public sealed partial class GmWorld
{
    /// <summary>All items fly to the ship, while it has lives.</summary>
    public void AutoCollectItemAll()
    {
        if (m_player.Rest < 1) return;
        VclBuffer<GmItem> items = m_item_array.Buffer;
        for (int i = 0; i < items.Count; i++)
        {
            GmItem item = items[i];
            // Items already flying or disappearing are passed over, so a repeated call doesn't
            // restart them. Each living item needs a behavior here, as one without it would get
            // past this pattern.
            if (item.IsDead || item.Behavior is
                {
                    State: StgObjBehaviorStateType.kDisappear or StgObjBehaviorStateType.kAutoCollectStart
                    or StgObjBehaviorStateType.kAutoCollectNormal,
                })
                continue;
            item.Behavior!.ChangeState(StgObjBehaviorStateType.kAutoCollectStart);
        }
    }

    public void ItemToSpGaugeBonusAll()
    {
        VclBuffer<GmItem> items = m_item_array.Buffer;
        for (int i = 0; i < items.Count; i++)
        {
            if (items[i].IsAlive) items[i].ToSpGaugeBonus();
        }
    }

    public void RemoveItemAll()
    {
        VclBuffer<GmItem> items = m_item_array.Buffer;
        for (int i = 0; i < items.Count; i++)
        {
            if (items[i].IsAlive && !items[i].IsRemoving) items[i].RequestRemove();
        }
    }
}
