using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// A picture that is drawn into, then drawn like a texture. Cleared to transparent it holds premultiplied
/// colour afterwards. Never draw it while it is the target: alternate between two. Main thread only, but for
/// <see cref="SetRenderTarget"/> and DrawAs, which record.
/// </summary>
public sealed class VcgRenderTexture : IDisposable
{
    private static readonly VcgSlots<VcgRenderTexture> s_targets = new();

    private readonly bool m_hasDepth;
    private uint m_frameBuffer;

    public VcgRenderTexture(Vector2 size, bool isAlpha = true, VcgRenderTextureDepth depth = VcgRenderTextureDepth.kZero)
        : this(size.X, size.Y, isAlpha, depth)
    {
    }

    /// <summary>Always has an alpha channel, whatever the flag says.</summary>
    public VcgRenderTexture(
        float width, float height, bool isAlpha = true, VcgRenderTextureDepth depth = VcgRenderTextureDepth.kZero)
    {
        _ = isAlpha;
        int w = Math.Max(1, (int)width);
        int h = Math.Max(1, (int)height);
        Size = new Vector2(w, h);
        m_hasDepth = depth != VcgRenderTextureDepth.kZero;

        uint texture = HostGraphics.CreateTexture(w, h, pixels: null, mipmaps: false);
        if (texture != 0) m_frameBuffer = HostGraphics.CreateFrameBuffer(texture, w, h, m_hasDepth);
        if (m_frameBuffer == 0)
        {
            if (texture != 0) HostGraphics.DeleteTexture(texture);
            Console.Error.WriteLine($"The graphics card refuses a render target of {w} x {h}.");
            return;
        }
        Texture = VcgGraphics.AddTexture(texture, hasMipmaps: false);
        FrameBuffer = s_targets.Add(this);
        ClearNow();
    }

    /// <summary>Texture slot; 0 when the graphics card refused or once disposed.</summary>
    public uint Texture { get; private set; }

    /// <summary>Frame-buffer slot for <see cref="VcgDraw.BindFrameBuffer"/>.</summary>
    public uint FrameBuffer { get; private set; }

    public Vector2 Size { get; }

    /// <summary>The part of both sides that is drawn into and shown.</summary>
    public float ResolutionFactor { get; set; } = 1f;

    public Vector2 UsedSize => Vector2.Truncate(Size * ResolutionFactor);

    /// <summary>Records: draw into this from here on, over its used part. The projection stays.</summary>
    public void SetRenderTarget(bool isClear, Color4f? color = null)
    {
        if (VcgDraw.Texture == Texture) VcgDraw.Texture = 0; // left over from drawing it
        VcgDraw.BindFrameBuffer(FrameBuffer);
        VcgDraw.SetViewport(Vector2.Zero, UsedSize);
        if (isClear) VcgDraw.ClearBuffer(true, m_hasDepth, color ?? Color4f.BlackA0);
    }

    /// <summary>Records the picture, or a window of it, with the caller's program, blend and joining.</summary>
    public void DrawAs(Point3f pos, Vector2 size, uint color, int angle = 0, Vector2? uv1 = null, Vector2? uv2 = null)
    {
        VcgDraw.Texture = Texture;
        VcgVertexUtil.CalcRectVerticesA(pos, size, angle, VclVec2fWork.Array4);
        VcgDrawUtil.DrawRectVertex2dRectTex1(
            VclVec2fWork.Array4, pos.z, color, MapToTexture(uv1 ?? Vec2f.Zero), MapToTexture(uv2 ?? Vec2f.One));
    }

    public void DrawAs(Vector2 pos, Vector2 size, uint color, int angle = 0, Vector2? uv1 = null, Vector2? uv2 = null) =>
        DrawAs(new Point3f(pos, 0f), size, color, angle, uv1, uv2);

    public void DrawAs(Vector2 pos, Vector2 size, Color4f color, int angle = 0, Vector2? uv1 = null, Vector2? uv2 = null) =>
        DrawAs(new Point3f(pos, 0f), size, color.ToU32(), angle, uv1, uv2);

    /// <summary>From a place in the used part, 0 to 1 and counted from the top, to one in the whole texture.</summary>
    internal Vector2 MapToTexture(Vector2 uv)
    {
        Vector2 used = new(ResolutionFactor);
        if (ResolutionFactor < 1f) used -= Vec2f.Half / Size; // a filter must not reach into the rest
        return new Vector2(uv.X * used.X, 1f - used.Y + uv.Y * used.Y);
    }

    public void Dispose()
    {
        if (FrameBuffer == 0) return;
        (uint texture, uint slot, uint buffer) = (Texture, FrameBuffer, m_frameBuffer);
        Texture = FrameBuffer = 0;
        VcgDisposal.Add(() =>
        {
            HostGraphics.DeleteFrameBuffer(buffer);
            s_targets.Remove(slot);
            VcgGraphics.DeleteTexture(texture);
        });
    }

    /// <summary>Targets that exist; released ones do until the frame in which they were released is drawn.</summary>
    internal static int Count => s_targets.Count;

    /// <summary>The graphics card's own number of a frame-buffer slot; 0 is the screen.</summary>
    internal static uint FrameBufferId(uint slot) => s_targets[slot]?.m_frameBuffer ?? 0;

    internal static Vector2 UsedSizeOf(uint slot) => s_targets[slot]?.UsedSize ?? HostWindow.RenderSize;

    /// <summary>The texture slot behind a frame-buffer slot; 0 for the screen.</summary>
    internal static uint TextureOf(uint slot) => s_targets[slot]?.Texture ?? 0;

    private void ClearNow()
    {
        HostGraphics.BindFrameBuffer(m_frameBuffer);
        HostGraphics.Clear(isColor: true, isDepth: m_hasDepth, default);
        HostGraphics.BindFrameBuffer(0);
    }
}
