using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Draws the items of one bucket: first all cores, then the cubes around them.</summary>
public static class GmItemRenderer
{
    // A crowd hides most of itself: of those at one place only the uppermost is drawn.
    private const int kCrowd = 100;
    private const int kSeenAtOnePlace = 1;
    private const float kPlace = 16f;
    private const int kColumns = 21;
    private const int kRows = 37;

    private static readonly byte[] s_crowd = new byte[kColumns * kRows];

    public static void OnPostLoadCommon() => VcgMain.FrameBeginAction.Add(GmItemCubeRenderer.Swap);

    /// <summary>The latest lie lowest. The offset keeps the cubes of several buckets apart in depth.</summary>
    public static void Draw(VclBuffer<GmItem> buf, int layer, float offsetZ, bool isDrawCube)
    {
        if (buf.Count == 0) return;
        UseDepth(false);
        FindSeen(buf);
        GmItem.SetCrowd(buf.Count);
        GmItem.ItemPresetDrawLayer1();
        for (int i = buf.Count - 1; i >= 0; i--)
        {
            if (!buf[i].IsNotDraw) buf[i].DrawLayer1();
        }
        if (!isDrawCube || ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh) return;
        UseDepth(true);
        GmItemCubeRenderer.Draw(buf, offsetZ, layer);
        UseDepth(false);
    }

    private static void FindSeen(VclBuffer<GmItem> buf)
    {
        bool isCrowd = buf.Count > kCrowd;
        if (isCrowd) Array.Clear(s_crowd);
        for (int i = 0; i < buf.Count; i++)
        {
            GmItem item = buf[i];
            item.IsNotDraw = item.IsRemoving || GmWorldDefinition.IsOutOfWorldRange(StgEnvironment.WorldSize, item.Rect);
            if (isCrowd && !item.IsNotDraw) item.IsNotDraw = IsHiddenInCrowd(item.GetGlobalPos2f());
        }
    }

    private static bool IsHiddenInCrowd(Vector2 pos)
    {
        int column = Math.Clamp((int)(pos.X / kPlace), 0, kColumns - 1);
        int row = Math.Clamp((int)(pos.Y / kPlace), 0, kRows - 1);
        return s_crowd[row * kColumns + column]++ >= kSeenAtOnePlace;
    }

    private static void UseDepth(bool isOn)
    {
        VcgDraw.SetDepthFunc(isOn ? VcgGraphicsFuncType.kLess : VcgGraphicsFuncType.kDisabled);
        VcgDraw.SetDepthWrite(isOn);
    }
}
