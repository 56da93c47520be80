using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Something to collect.</summary>
public sealed class GmItem : StgObject
{
    // Colours of items made from now on.
    public static ColorSpec ItemColor;
    public static ColorSpec ItemGroundColor;
    public static ColorSpec ItemAutoCollectColor;
    public static ColorSpec ItemSpBonusColor;

    private static readonly GeCollisionData s_hitting_col = new(GeCollisionType.kCircle, new GeCollisionCircle(40f));

    public GmItemDrawingPriority DrawingPriority;

    /// <summary>Two packed colours, red in the lowest byte.</summary>
    public readonly struct ColorSpec(uint core, uint poly)
    {
        public readonly uint m_core_color = core;
        public readonly Color32 m_poly_color = Color4f.FromU32(poly).ToColor32();
    }

    public GmItemType ItemType { get; private set; }

    public static GmItem Create(GmItemType type, Point3f pos, bool isGround, bool isSpBonus)
    {
        GmItem item = CmnPool.ItemPool.GetObj();
        item.ItemType = type;
        item.Create(pos);
        item.HittingCol = s_hitting_col;
        return item;
    }

    /// <summary>What all items share in a frame. They fly to the player.</summary>
    public static void SetCommonParam(GmPlayer player, bool showScoreVfx, bool isMusicBeat)
    {
    }

    public void ToSpGaugeBonus()
    {
    }

    public void ContactedWithPlayer(GmPlayer player) => Suicide();

    protected override StgObjBehavior CreateBehavior() => new(this);
}
