namespace Quorvane.Framework;

/// <summary>
/// Choose a program and record its parameters for the following draws (update thread). Blend, texture and
/// joining stay the caller's.
/// </summary>
public static class VcgShaderHelper
{
    /// <summary>
    /// Light from one direction. <paramref name="direction"/> is the way the light travels;
    /// <paramref name="isInverseZ"/> belongs to mesh transforms that negate z.
    /// </summary>
    public static void SetPrimitiveDirLight(Color4f light, Vector3 direction, float minimum, bool isInverseZ) =>
        SetDirLight(VcgShaderProgram.kPrimitive_DirLight, light, direction, minimum, isInverseZ, alpha: 1f);

    public static void SetTexture0DirLight(Color4f light, Vector3 direction, float minimum, bool isInverseZ) =>
        SetDirLight(VcgShaderProgram.kTexture0_DirLight, light, direction, minimum, isInverseZ, alpha: 1f);

    /// <summary>The texture fades to white: 0 shows it, 1 only the vertex colours.</summary>
    public static void SetTexture0DirLight(
        Color4f light, Vector3 direction, float minimum, bool isInverseZ, float fade) =>
        SetDirLight(
            VcgShaderProgram.kTexture0_DirLight_Fade, light, direction, minimum, isInverseZ,
            VclMath.Clamp(fade, 0f, 1f));

    /// <summary>
    /// Lets what the chosen lit program draws fade into a colour between two distances from the viewer; its alpha says how
    /// far.
    /// </summary>
    public static void SetHaze(Color4f color, float near, float far)
    {
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_2, ToVector(color));
        VcgDraw.SetParameter(VcgShaderUniform.kParamPos0, new Vector4(near, 1f / (far - near), 0f, 0f));
    }

    /// <summary>Textures turn toward the colour by its alpha.</summary>
    public static void SetFade(Color4f color)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0_Fade;
        VcgDraw.SetParameter(VcgShader.kFadeColor, new Vector4(color.r, color.g, color.b, color.a));
    }

    /// <summary>0 is grey, 1 unchanged, more is stronger.</summary>
    public static void SetSaturation(float saturation) => Set(VcgShaderProgram.kTexture0_Saturation, saturation);

    /// <summary>0 is unchanged, 1 grey.</summary>
    public static void SetMono(float blend) => Set(VcgShaderProgram.kTexture0_Mono, blend);

    /// <summary>0 is unchanged, 1 the negative in grey.</summary>
    public static void SetMonoNegaposi(float blend) => Set(VcgShaderProgram.kTexture0_Mono_Negaposi, blend);

    /// <summary>Rows shift sideways by up to the bias, in texture widths.</summary>
    public static void SetGlitch0(float bias) => Set(VcgShaderProgram.kTexture0_Glitch_0, bias);

    public static void SetMosaic(float cellsX, float cellsY)
    {
        float x = MathF.Max(cellsX, 1f);
        float y = MathF.Max(cellsY, 1f);
        VcgDraw.Program = VcgShaderProgram.kTexture0_Mosaic;
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_0, new Vector4(x, y, 1f / x, 1f / y));
    }

    /// <summary>Blurs toward the centre; the table weighs the five taps.</summary>
    public static void SetRadialBlur(
        Vector2 center, Vector2 viewSize, float blurPower, float[] intensityTable, float intensity)
    {
        Vector2 at = ToTexture(center, viewSize);
        float[] t = intensityTable;
        VcgDraw.Program = VcgShaderProgram.kTexture0_RadialBlur;
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_0, new Vector4(at, blurPower, t[0] * intensity));
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_1, new Vector4(t[1], t[2], t[3], t[4]) * intensity);
    }

    /// <summary>Grey from a centre outward, at most <paramref name="maxBlend"/>.</summary>
    public static void SetMonoGradation(Vector2 center, Vector2 viewSize, float maxBlend, float radiusRate)
    {
        Vector2 at = ToTexture(center, viewSize);
        float aspectX = viewSize.X > viewSize.Y ? viewSize.X / viewSize.Y : 1f;
        float aspectY = viewSize.X < viewSize.Y ? viewSize.Y / viewSize.X : 1f;
        VcgDraw.Program = VcgShaderProgram.kTexture0_Mono_Gradation;
        VcgDraw.SetParameter(VcgShaderUniform.kParamPos0, new Vector4(at, 0f, 0f));
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_0, new Vector4(aspectX, aspectY, maxBlend, radiusRate));
    }

    /// <summary>For a picture that is drawn in its own size, with its lower left corner on this pixel of the target.</summary>
    public static void SetCopy(Vector2 corner)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0_Copy;
        VcgDraw.SetParameter(VcgShaderUniform.kParamPos0, new Vector4(corner, 0f, 0f));
    }

    /// <summary>Lays a part of the picture that is drawn, premultiplied, over the whole of another one.</summary>
    public static void SetOver(VcgRenderTexture under, VcgRenderTexture picture, Vector2 uv1, Vector2 uv2)
    {
        (Vector2 from, Vector2 to) = (picture.MapToTexture(uv1), picture.MapToTexture(uv2));
        (Vector2 underFrom, Vector2 underTo) = (under.MapToTexture(Vec2f.Zero), under.MapToTexture(Vec2f.One));
        Vector2 scale = (underTo - underFrom) / (to - from);
        Vector2 offset = underFrom - from * scale;
        VcgDraw.Program = VcgShaderProgram.kTexture0_Over;
        VcgDraw.SetParameter(VcgShader.kUnderTexture, new Vector4(under.Texture, 0f, 0f, 0f));
        // Places count from the picture's top, but textures from their bottom.
        VcgDraw.SetParameter(
            VcgShaderUniform.kParamVec4_0, new Vector4(scale.X, scale.Y, offset.X, 1f - scale.Y - offset.Y));
    }

    /// <summary>The shadow of the picture that is drawn, blurred by a share of its size. Eight times the strength at most.</summary>
    public static void SetSoftShadow(Vector2 blur, float strength)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0_SoftShadow;
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_0, new Vector4(blur, 0f, 0f));
        VcgDraw.SetParameter(VcgShaderUniform.kParamFloat0, new Vector4(strength, 0f, 0f, 0f));
    }

    /// <summary>One drawing covers as much as that many of the same picture at the same place.</summary>
    public static void SetLayers(int layers) => Set(VcgShaderProgram.kTexture0_Layers, layers);

    /// <summary>Three flat colours by brightness: below the first threshold, below the second, and above.</summary>
    public static void SetThreshold3(float threshold0, float threshold1, Color4f dark, Color4f middle, Color4f bright)
    {
        VcgDraw.Program = VcgShaderProgram.kTexture0_Threshold3;
        VcgDraw.SetParameter(VcgShaderUniform.kParamPos0, new Vector4(threshold0, threshold1, 0f, 0f));
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_0, ToVector(dark));
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_1, ToVector(middle));
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_2, ToVector(bright));
    }

    private static void Set(VcgShaderProgram program, float value)
    {
        VcgDraw.Program = program;
        VcgDraw.SetParameter(VcgShaderUniform.kParamFloat0, new Vector4(value, 0f, 0f, 0f));
    }

    private static void SetDirLight(
        VcgShaderProgram program, Color4f light, Vector3 direction, float minimum, bool isInverseZ, float alpha)
    {
        Vector3 d = direction == Vector3.Zero ? direction : Vector3.Normalize(direction);
        VcgDraw.Program = program;
        VcgDraw.SetParameter(
            VcgShaderUniform.kParamVec4_0, new Vector4(-d.X, -d.Y, isInverseZ ? d.Z : -d.Z, minimum));
        VcgDraw.SetParameter(VcgShaderUniform.kParamVec4_1, new Vector4(light.r, light.g, light.b, alpha));
    }

    /// <summary>A place of the view, y down, in texture coordinates, which count from the bottom.</summary>
    private static Vector2 ToTexture(Vector2 place, Vector2 viewSize) =>
        new(place.X / viewSize.X, 1f - place.Y / viewSize.Y);

    private static Vector4 ToVector(Color4f c) => new(c.r, c.g, c.b, c.a);
}
