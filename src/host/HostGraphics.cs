using Raylib_cs;

namespace Quorvane.Host;

/// <summary>
/// The graphics card: textures, targets and the state of drawing. All calls belong to the main thread.
/// Setting a blend forgets the program, texture and vertices in use, so it comes first.
/// </summary>
public static class HostGraphics
{
    internal const int kUnderTextureUnit = 1;

    private const int kSubtract = Rlgl.FUNC_REVERSE_SUBTRACT;
    private const int kMipmapBias = -60; // hundredths of a level: keeps thin outlines crisp when they are drawn small

    /// <summary>A single white texel.</summary>
    public static uint WhiteTexture => Rlgl.GetTextureIdDefault();

    /// <summary>Makes a texture; without pixels its contents are undefined. 0 on failure.</summary>
    public static unsafe uint CreateTexture(int width, int height, byte[]? pixels, bool mipmaps)
    {
        uint texture;
        fixed (byte* data = pixels)
            texture = Rlgl.LoadTexture(data, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        int levels = 1;
        if (mipmaps && texture != 0)
        {
            Rlgl.GenTextureMipmaps(texture, width, height, PixelFormat.UncompressedR8G8B8A8, &levels);
            Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIPMAP_BIAS_RATIO, kMipmapBias);
        }
        return texture;
    }

    public static void DeleteTexture(uint texture) => Rlgl.UnloadTexture(texture);

    /// <summary>Smooth or blocky; with mipmaps also how their levels mix.</summary>
    public static void SetTextureFilter(uint texture, bool isSmooth, bool hasMipmaps, bool isBetweenLevels)
    {
        int near = isSmooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        int far = (hasMipmaps, isSmooth, isBetweenLevels) switch
        {
            (false, _, _) => near,
            (true, false, _) => Rlgl.TEXTURE_FILTER_MIP_NEAREST,
            (true, true, false) => Rlgl.TEXTURE_FILTER_LINEAR_MIP_NEAREST,
            (true, true, true) => Rlgl.TEXTURE_FILTER_MIP_LINEAR,
        };
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, near);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, far);
    }

    public static void SetTextureWrap(uint texture, HostTextureWrap s, HostTextureWrap t)
    {
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_S, (int)s);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_WRAP_T, (int)t);
    }

    /// <summary>Makes a target that draws into the texture, with a depth buffer when asked. 0 on failure.</summary>
    public static uint CreateFrameBuffer(uint texture, int width, int height, bool hasDepth)
    {
        uint buffer = Rlgl.LoadFramebuffer();
        if (buffer == 0) return 0;
        Rlgl.FramebufferAttach(
            buffer, texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        if (hasDepth)
            Rlgl.FramebufferAttach(
                buffer, Rlgl.LoadTextureDepth(width, height, true),
                FramebufferAttachType.Depth, FramebufferAttachTextureType.Renderbuffer, 0);
        if (Rlgl.FramebufferComplete(buffer)) return buffer;
        DeleteFrameBuffer(buffer);
        return 0;
    }

    /// <summary>Deletes the target and its depth buffer, not its texture.</summary>
    public static void DeleteFrameBuffer(uint buffer) => Rlgl.UnloadFramebuffer(buffer);

    /// <summary>Draws into the target from here on; 0 is the screen.</summary>
    public static void BindFrameBuffer(uint buffer) => Rlgl.EnableFramebuffer(buffer);

    public static void BindTexture(uint texture)
    {
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(texture);
    }

    /// <summary>For programs that read a second texture.</summary>
    public static void BindUnderTexture(uint texture)
    {
        Rlgl.ActiveTextureSlot(kUnderTextureUnit);
        Rlgl.EnableTexture(texture);
        Rlgl.ActiveTextureSlot(0);
    }

    public static void SetBlend(in HostBlend blend)
    {
        Rlgl.SetBlendFactorsSeparate(
            (int)blend.Source, (int)blend.Target, (int)blend.SourceAlpha, (int)blend.TargetAlpha,
            blend.IsSubtracting ? kSubtract : Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
    }

    /// <summary>The value of a shader's location for vertices that carry none there.</summary>
    public static unsafe void SetVertexDefault(int location, Vector4 value) =>
        Rlgl.SetVertexAttributeDefault(location, &value, (int)ShaderAttributeDataType.Vec4, 4);

    /// <summary>In pixels, y counted from the bottom.</summary>
    public static void SetViewport(int x, int y, int width, int height) => Rlgl.Viewport(x, y, width, height);

    public static void SetScissor(int x, int y, int width, int height)
    {
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(x, y, width, height);
    }

    public static void ClearScissor() => Rlgl.DisableScissorTest();

    /// <summary>Tests hide what lies behind. Without the test nothing writes depth either.</summary>
    public static void SetDepth(bool isTesting, bool isWriting)
    {
        if (isTesting) Rlgl.EnableDepthTest();
        else Rlgl.DisableDepthTest();
        if (isWriting) Rlgl.EnableDepthMask();
        else Rlgl.DisableDepthMask();
    }

    /// <summary>Back faces are drawn like front faces.</summary>
    public static void ShowBothFaces() => Rlgl.DisableBackfaceCulling();

    /// <summary>Clears the whole target. The depth state and the scissor must be set anew afterwards.</summary>
    public static void Clear(bool isColor, bool isDepth, (byte R, byte G, byte B, byte A) color)
    {
        Rlgl.DisableScissorTest();
        if (isDepth) Rlgl.EnableDepthMask();
        else Rlgl.DisableDepthMask();
        Rlgl.ClearColor(color.R, color.G, color.B, color.A);
        Rlgl.ColorMask(isColor, isColor, isColor, isColor);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }
}
