namespace Quorvane.Framework;

public static partial class VcgDraw
{
    private static uint s_boundTexture;

    /// <summary>Draws into a frame buffer from here on; the viewport stays. 0 is the screen.</summary>
    public static void BindFrameBuffer(uint slot) => AddChange(VcgDrawCommandType.kBindFrameBuffer, (int)slot);

    /// <summary>In pixels, y counted from the bottom.</summary>
    public static void SetViewport(float x, float y, float width, float height) =>
        AddChange(VcgDrawCommandType.kViewport, new Vector4(x, y, width, height));

    public static void SetViewport(Vector2 origin, Vector2 size) => SetViewport(origin.X, origin.Y, size.X, size.Y);

    public static void SetViewport(Rect4f rect) => SetViewport(rect.x, rect.y, rect.w, rect.h);

    /// <summary>Draws only inside the rectangle, in pixels with y from the bottom. None or an empty one: everywhere.</summary>
    public static void SetScissor(bool enable, Rect4f? rect = null)
    {
        Rect4f r = enable && rect is { w: > 0f, h: > 0f } ? rect.Value : default;
        AddChange(VcgDrawCommandType.kScissor, new Vector4(r.x, r.y, r.w, r.h));
    }

    public static void SetScissor(Rect4f? rect) => SetScissor(true, rect);

    /// <summary>Clears the whole target, whatever scissor and depth writing say. Without a colour to opaque black.</summary>
    public static void ClearBuffer(bool isColor, bool isDepth, Color4f? color = null)
    {
        if (!isColor && !isDepth) return;
        Color4f c = color ?? Color4f.Black;
        s_recording.Commands.Add(new VcgDrawCommand
        {
            Type = VcgDrawCommandType.kClear,
            First = s_recording.Values.Count,
            Count = (isColor ? kClearColor : 0) | (isDepth ? kClearDepth : 0),
        });
        s_recording.Values.Add(new Vector4(c.r, c.g, c.b, c.a));
    }

    internal const int kClearColor = 1;
    internal const int kClearDepth = 2;

    public static void SetDepthFunc(VcgGraphicsFuncType func) => AddChange(VcgDrawCommandType.kDepthFunc, (int)func);

    public static void SetDepthWrite(bool enable) => AddChange(VcgDrawCommandType.kDepthWrite, enable ? 1 : 0);

    public static void SetProjection(in Matrix4x4 projection) => AddChange(VcgDrawCommandType.kSetProjection, projection);

    public static void PushProjectionMatrix() => AddChange(VcgDrawCommandType.kPushProjection, 0);

    public static void PopProjectionMatrix() => AddChange(VcgDrawCommandType.kPopProjection, 0);

    /// <summary>The matrix given last acts first on the vertices.</summary>
    public static void MultMatrix(in Matrix4x4 matrix) => AddChange(VcgDrawCommandType.kMultMatrix, matrix);

    public static void PushMatrix() => AddChange(VcgDrawCommandType.kPushMatrix, 0);

    public static void PopMatrix() => AddChange(VcgDrawCommandType.kPopMatrix, 0);

    /// <summary>Chooses the texture that <see cref="TextureWrap"/> changes.</summary>
    public static void BindTexture(uint slot) => s_boundTexture = slot;

    /// <summary>Changes how the bound texture repeats, from here on and for good.</summary>
    public static void TextureWrap(VcgTextureWrap s, VcgTextureWrap t) => s_recording.Commands.Add(new VcgDrawCommand
    {
        Type = VcgDrawCommandType.kTextureWrap, Texture = s_boundTexture, First = (int)s, Count = (int)t,
    });

    private static void AddChange(VcgDrawCommandType type, int value) =>
        s_recording.Commands.Add(new VcgDrawCommand { Type = type, First = value });

    private static void AddChange(VcgDrawCommandType type, Vector4 value)
    {
        AddChange(type, s_recording.Values.Count);
        s_recording.Values.Add(value);
    }

    private static void AddChange(VcgDrawCommandType type, in Matrix4x4 value)
    {
        AddChange(type, s_recording.Matrices.Count);
        s_recording.Matrices.Add(value);
    }
}
