namespace Quorvane.Framework;

/// <summary>
/// Shapes with more vertex data than the recorded streams carry. They are queued on the update thread, in up to four
/// layers of each kind, and drawn one frame later by callbacks on the main thread. What no callback draws is dropped.
/// </summary>
public static partial class GeGraphicsUtilDirect
{
    private const int kLayers = 4;
    private const int kFirstLayerVertices = 16384; // nearly everything lies there; a play must not make them grow
    private const int kTypicalVertices = 2048;

    private static readonly VclFlipArray<VcgDirectVertex>[] s_circles = MakeLayers(kLayers);
    private static readonly VclFlipArray<VcgDirectVertex>[] s_donuts = MakeLayers(kLayers);
    private static readonly VclFlipArray<VcgDirectVertex>[] s_ripples = MakeLayers(kLayers);
    private static readonly VclFlipArray<VcgDirectVertex>[] s_distortions = MakeLayers(1);

    private static int s_circleLayer;
    private static int s_donutLayer;
    private static int s_rippleLayer;

    /// <summary>Lets the queues change places with the drawing buffers, at the beginning of each frame.</summary>
    public static void SetupSystem() => VcgMain.FrameBeginAction.Add(Flip);

    public static void SetDrawCircleFillLayer(int layer) => s_circleLayer = layer;

    public static void SetDrawDonutFillLayer(int layer) => s_donutLayer = layer;

    public static void SetDrawRippleLayer(int layer) => s_rippleLayer = layer;

    public static void DrawCircleFillDirectAll(int layer, VcgBlendMode blend) =>
        DrawAll(s_circles[layer], VcgShaderProgram.kPrimitive, blend, texture: 0);

    public static void DrawDonutFillDirectAll(int layer, VcgBlendMode blend) =>
        DrawAll(s_donuts[layer], VcgShaderProgram.kPrimitive, blend, texture: 0);

    public static void DrawRippleDirectAll(int layer, VcgBlendMode blend, uint texture) =>
        DrawAll(s_ripples[layer], VcgShaderProgram.kTexture0_Ripple, blend, texture);

    public static void DrawCircleDistortionDirectAll(VcgBlendMode blend, uint texture) =>
        DrawAll(s_distortions[0], VcgShaderProgram.kTexture0_CircleDistortion, blend, texture);

    internal static void Flip()
    {
        Flip(s_circles);
        Flip(s_donuts);
        Flip(s_ripples);
        Flip(s_distortions);
        s_circleLayer = s_donutLayer = s_rippleLayer = 0;
    }

    private static void Flip(VclFlipArray<VcgDirectVertex>[] layers)
    {
        foreach (VclFlipArray<VcgDirectVertex> layer in layers)
        {
            layer.Flip();
            layer.Buffer.Clear();
        }
    }

    private static void DrawAll(
        VclFlipArray<VcgDirectVertex> layer, VcgShaderProgram program, VcgBlendMode blend, uint texture)
    {
        if (layer.BackBuffer.Count == 0) return;
        VcgShader.SetProgram(program);
        VcgShader.SetBlendMode(blend);
        VcgShader.BindTexture(texture);
        VcgShader.SetPass(0);
        VcgImmediate.DrawTriangles(layer.BackBuffer);
    }

    private static VclFlipArray<VcgDirectVertex>[] MakeLayers(int count)
    {
        var layers = new VclFlipArray<VcgDirectVertex>[count];
        for (int i = 0; i < count; i++)
            layers[i] = new VclFlipArray<VcgDirectVertex>(i == 0 ? kFirstLayerVertices : kTypicalVertices);
        return layers;
    }
}
