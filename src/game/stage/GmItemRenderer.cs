namespace Quorvane.Game;

/// <summary>Draws the items of one bucket.</summary>
public static class GmItemRenderer
{
    public static void PreDraw(VclBuffer<GmItem>[] buffers)
    {
    }

    public static void Draw(VclBuffer<GmItem> buf, int layer, float offsetZ, bool isDrawCube)
    {
    }
}
