using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>
/// Turns the cubes of the items on the update thread and draws each layer of them at once, one frame later, on the main
/// thread.
/// </summary>
public static class GmItemCubeRenderer
{
    private const int kLayers = 3;
    private const int kCapacity = 16384; // nearly 700 items
    private const int kCorners = 8;
    private const int kPerFace = 6;

    /// <summary>In shares of the colour, as if light fell on the first face.</summary>
    private static readonly float[] kFaceLight = [1f, 0.7f, 0.5f, 0.8f];

    private const float kGlass = 0.45f; // of the colour's own alpha: the core must be seen, not the cube

    /// <summary>Two triangles for each of the four faces around the x axis. The two ends stay open.</summary>
    private static readonly byte[] kTriangles = [0, 1, 2, 2, 3, 0, 3, 2, 6, 6, 7, 3, 7, 6, 5, 5, 4, 7, 4, 5, 1, 1, 0, 4];

    private static readonly VclFlipArray<VcgDirectVertex>[] s_layers = MakeLayers();
    private static readonly VcgDrawAction s_draw_action = DrawDirect;
    private static int s_layer;

    public static void DrawCube(Vector3 pos, Vector3 scale, int rotation, uint color)
    {
        float angle = rotation * (MathF.Tau / VclMath.kAngle360);
        Matrix4x4 turn = Matrix4x4.CreateFromYawPitchRoll(angle * 0.25f, angle, angle * 0.5f);
        Vector3 x = new Vector3(turn.M11, turn.M12, turn.M13) * (scale.X * 0.5f);
        Vector3 y = new Vector3(turn.M21, turn.M22, turn.M23) * (scale.Y * 0.5f);
        Vector3 z = new Vector3(turn.M31, turn.M32, turn.M33) * (scale.Z * 0.5f);
        Span<Vector3> corners = stackalloc Vector3[kCorners]
        {
            pos - x + y - z, pos + x + y - z, pos + x - y - z, pos - x - y - z,
            pos - x + y + z, pos + x + y + z, pos + x - y + z, pos - x - y + z,
        };
        VclBuffer<VcgDirectVertex> triangles = s_layers[s_layer].Buffer;
        Color4f full = Color4f.FromU32(color);
        for (int i = 0; i < kTriangles.Length; i++)
        {
            float light = kFaceLight[i / kPerFace];
            uint shaded = ColorU32.MakeColorU32f(full.r * light, full.g * light, full.b * light, full.a * kGlass);
            triangles.Add(new VcgDirectVertex { Pos = corners[kTriangles[i]], Color = shaded });
        }
    }

    /// <summary>Each item lies a little deeper than the one before it.</summary>
    public static void Draw(VclBuffer<GmItem> buf, float offsetZ, int layer)
    {
        s_layer = layer;
        for (int i = buf.Count - 1; i >= 0; i--)
        {
            if (buf[i].IsNotDraw) continue;
            buf[i].OffsetZ = offsetZ++;
            buf[i].Draw();
        }
        VcgDraw.SetAction(s_draw_action, layer);
    }

    /// <summary>At the beginning of each frame, while nobody records.</summary>
    public static void Swap()
    {
        foreach (VclFlipArray<VcgDirectVertex> layer in s_layers)
        {
            layer.Flip();
            layer.Buffer.Clear();
        }
    }

    private static void DrawDirect(int layer)
    {
        VclBuffer<VcgDirectVertex> triangles = s_layers[layer].BackBuffer;
        if (triangles.Count == 0) return;
        VcgShader.SetProgram(VcgShaderProgram.kPrimitive);
        VcgShader.SetBlendMode(VcgBlendMode.kNormal);
        VcgShader.SetPass(0);
        VcgImmediate.DrawTriangles(triangles);
    }

    private static VclFlipArray<VcgDirectVertex>[] MakeLayers()
    {
        var layers = new VclFlipArray<VcgDirectVertex>[kLayers];
        for (int i = 0; i < kLayers; i++) layers[i] = new VclFlipArray<VcgDirectVertex>(kCapacity);
        return layers;
    }
}
