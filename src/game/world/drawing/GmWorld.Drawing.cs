using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>
/// The world is drawn in parts, which the play's drawing joins: the stage, texts below the objects, the objects, and what
/// lies on top. Objects out of sight are passed over before anything is recorded.
/// </summary>
public sealed partial class GmWorld
{
    /// <summary>What scenes let be drawn.</summary>
    public GmWorldDrawFlag DrawFlag { get; set; } = GmWorldDrawFlag.kDefault;

    // The ground of the shadow, and the shadow itself: chosen by the play's drawing.
    public Color4f ShadowClearColor { get; set; } = new(1f, 0.7339252f, 0f, 1f);
    public uint ShadowColor { get; set; } = 0xA0000000;

    /// <summary>Of the marks that show where enemies can be hit.</summary>
    public Color4f EnemyUnhitColor { get; set; } = Color4f.White;

    private static int GraphicsQuality => (int)ApMain.Instance.GraphicsQuality;

    public void DrawStage()
    {
        if (!IsDrawn(GmWorldDrawFlag.kStage))
        {
            FontTheWorld.Clear();
        }
        else
        {
            // Beside the drop shadows the objects shake, not the ground on which their shadows fall.
            bool isOnlyShadow = GmMain.Instance.IsDrawOnlyShadow();
            (IsShadow || isOnlyShadow ? m_camera_stage : m_camera_main).ApplyCamera();
            m_stage.Draw(isSimple: isOnlyShadow || IsTheWorldEffect);
        }
    }

    /// <summary>The stage calls it between its layers.</summary>
    public void DrawGameInfoOnBG()
    {
        GameInfo.DrawOnBG();
        if (FontTheWorld.StringCount == 0) return;
        BeginCamera(m_camera_simple);
        FontTheWorld.DrawAndClear(
            IsTheWorldEffect || m_player.IsSpHyper() ? VcgBlendMode.kNormal : VcgBlendMode.kAdd);
        EndCamera();
    }

    /// <summary>Below the objects.</summary>
    public void DrawLayer0()
    {
        if (IsDrawn(GmWorldDrawFlag.kStage)) GameInfo.DrawLayer0();
        m_camera_main.ApplyCamera();
        Font.IsProportional = false;
        Font.FastDrawAndClear(GmPlyBlt.FireBlend);
    }

    /// <summary>Above everything. Among silhouettes only threats and the ship have colours, even where all others are inverted.</summary>
    public void DrawTop()
    {
        if (IsDrawn(GmWorldDrawFlag.kVfx))
        {
            DrawFrontVfx();
            HexMask.Draw();
            HexMaskSub.Draw();
        }
        if (GmMain.Instance.IsDrawOnlyShadow()) DrawThreats();
        if (IsDrawn(GmWorldDrawFlag.kPlayer)) m_player.DrawUnhittingCore();
        if (!IsDrawn(GmWorldDrawFlag.kMask) || Moods.MaskColor.a <= 0f) return;
        BeginCamera(m_camera_simple);
        VcgDraw.Blend = VcgBlendMode.kNormal;
        VcgPrimitive.DrawRectangle2d(new Point3f(StgEnvironment.WorldCenter, 0f), StgEnvironment.WorldSize, 0, Moods.MaskColor);
        EndCamera();
    }

    private bool IsDrawn(GmWorldDrawFlag part) => (DrawFlag & part) != 0;

    private static void BeginCamera(GeCamera camera)
    {
        VcgDraw.PushProjectionMatrix();
        camera.ApplyCamera();
    }

    private static void EndCamera() => VcgDraw.PopProjectionMatrix();

    // One pass over a list. The objects are asked for its preparation one after the other until one has done it.

    private static void DrawBackGlow<T>(VclBuffer<T> objects, Vector2 viewTL, Vector2 viewBR) where T : StgObject
    {
        bool isPrepared = false;
        for (int i = 0; i < objects.Count; i++)
        {
            T obj = objects[i];
            if (obj.IsRemoving || GmWorldDefinition.IsOutOfWorldRange(viewTL, viewBR, obj.Rect)) continue;
            if (!isPrepared) isPrepared = obj.PresetDrawBackGlow();
            obj.DrawBackGlow();
        }
    }

    private static void DrawMain<T>(VclBuffer<T> objects, Vector2 viewTL, Vector2 viewBR) where T : StgObject
    {
        bool isPrepared = false;
        for (int i = 0; i < objects.Count; i++)
        {
            T obj = objects[i];
            if (obj.IsRemoving || GmWorldDefinition.IsOutOfWorldRange(viewTL, viewBR, obj.Rect)) continue;
            if (!isPrepared) isPrepared = obj.PresetDraw();
            obj.Draw();
        }
    }

    /// <summary>For objects that set their drawing up themselves.</summary>
    private static void DrawEach<T>(VclBuffer<T> objects) where T : StgObject
    {
        for (int i = 0; i < objects.Count; i++)
        {
            if (!objects[i].IsRemoving) objects[i].Draw();
        }
    }
}
