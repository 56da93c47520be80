using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Draws the items of one bucket: first all cores, then the cubes around them.</summary>
public static class GmItemRenderer
{
    public static void OnPostLoadCommon() => VcgMain.FrameBeginAction.Add(GmItemCubeRenderer.Swap);

    /// <summary>The latest lie lowest. The offset keeps the cubes of several buckets apart in depth.</summary>
    public static void Draw(VclBuffer<GmItem> buf, int layer, float offsetZ, bool isDrawCube)
    {
        if (buf.Count == 0) return;
        UseDepth(false);
        GmItem.ItemPresetDrawLayer1();
        for (int i = buf.Count - 1; i >= 0; i--)
        {
            GmItem item = buf[i];
            item.IsNotDraw = item.IsRemoving || GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, item.Rect);
            if (!item.IsNotDraw) item.DrawLayer1();
        }
        if (!isDrawCube || ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh) return;
        UseDepth(true);
        GmItemCubeRenderer.Draw(buf, offsetZ, layer);
        UseDepth(false);
    }

    private static void UseDepth(bool isOn)
    {
        VcgDraw.SetDepthFunc(isOn ? VcgGraphicsFuncType.kLess : VcgGraphicsFuncType.kDisabled);
        VcgDraw.SetDepthWrite(isOn);
    }
}
