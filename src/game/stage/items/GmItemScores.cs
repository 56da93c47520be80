using Quorvane.App;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The points of taken items, shown together: a ship that drinks a hundred items would vanish behind a figure for each.
/// The sums come on one side of the ship and then on the other.
/// </summary>
internal static class GmItemScores
{
    private const int kFramesBetween = 32; // one has gone when the next comes
    private const float kEdge = 90f; // nearer to the side of the field there is no room for a figure

    private static readonly Vector2 kBesideShip = new(48f, -8f);

    private static uint s_sum;
    private static int s_wait;
    private static bool s_is_left;

    public static void OnStartGame() => (s_sum, s_wait, s_is_left) = (0, 0, false);

    public static void Add(uint score) => s_sum += score;

    /// <summary>Once a frame. In a fight of silhouettes figures would look like shots.</summary>
    public static void Update(GmPlayer player)
    {
        if (s_wait > 0) s_wait--;
        if (s_sum == 0 || s_wait > 0) return;
        if (ApMain.Instance.GraphicsQuality >= ApGraphicsQuality.kHigh && !GmMain.Instance.IsDrawOnlyShadow()) Show(player);
        s_sum = 0;
        s_wait = kFramesBetween;
    }

    /// <summary>The figure goes with the ship. One that was hit shrinks to nothing, so that its figure stays where it is.</summary>
    internal static GmVfx Show(GmPlayer player)
    {
        Vector2 ship = player.GetGlobalPos2f();
        s_is_left = ship.X > StgEnvironment.WorldSize.X - kEdge || (ship.X >= kEdge && !s_is_left);
        Vector2 place = s_is_left ? kBesideShip with { X = -kBesideShip.X } : kBesideShip;
        GmVfx figure = player.IsDead
            ? GmWorld.Instance.CreateVfx(GmVfxType.kScore, ship + place)
            : CreateOn(player, place);
        figure.SetupScore(s_sum);
        return figure;
    }

    private static GmVfx CreateOn(GmPlayer player, Vector2 place)
    {
        GmVfx figure = GmWorld.Instance.CreateVfx(GmVfxType.kScore, place / player.Scale, player);
        figure.Attr |= StgObject.Attribute.kParentSyncMove;
        return figure;
    }
}
