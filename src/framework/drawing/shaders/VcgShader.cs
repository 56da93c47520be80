using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// The state of direct drawing inside callbacks (main thread): choose program, blend, texture and parameters,
/// then <see cref="SetPass"/>. A callback starts with the state recorded with it.
/// </summary>
public static class VcgShader
{
    /// <summary>The colour toward which <see cref="VcgShaderProgram.kTexture0_Fade"/> fades; a vertex attribute.</summary>
    internal const VcgShaderUniform kFadeColor = (VcgShaderUniform)5;

    /// <summary>The texture slot below that of <see cref="VcgShaderProgram.kTexture0_Over"/>.</summary>
    internal const VcgShaderUniform kUnderTexture = (VcgShaderUniform)6;

    internal const int kFadeLocation = 4;

    private static readonly VcgProgram[] s_programs = new VcgProgram[(int)VcgShaderProgram.kNum];
    private static VcgProgram? s_lines;

    private static VcgShaderProgram s_program;
    private static VcgBlendMode s_blend;
    private static uint s_texture;
    private static uint s_under;

    internal static Vector4 FadeColor { get; private set; }

    internal static void SetupSystem()
    {
        for (VcgShaderProgram program = 0; program < VcgShaderProgram.kNum; program++)
            s_programs[(int)program] = new VcgProgram(
                program.ToString(), VcgShaderSources.kVertex, VcgShaderSources.Fragment(program));
        s_lines = new VcgProgram("lines", VcgShaderSources.kLineVertex, VcgShaderSources.kLineFragment);
    }

    internal static void TearDownSystem()
    {
        foreach (VcgProgram? program in s_programs) program?.Dispose();
        Array.Clear(s_programs);
        s_lines?.Dispose();
        s_lines = null;
    }

    public static void SetProgram(VcgShaderProgram program) => s_program = program;

    public static void SetBlendMode(VcgBlendMode blend) => s_blend = blend;

    /// <summary>Texture slot; 0 is none.</summary>
    public static void BindTexture(uint slot) => s_texture = slot;

    /// <summary>Changes a parameter of the chosen program; it needs a new <see cref="SetPass"/>.</summary>
    public static void Uniform4f(VcgShaderUniform uniform, float x, float y, float z, float w) =>
        SetParameter(s_program, uniform, new Vector4(x, y, z, w));

    public static void Uniform4f(VcgShaderUniform uniform, Color4f color) =>
        Uniform4f(uniform, color.r, color.g, color.b, color.a);

    /// <summary>Makes everything chosen current for the following direct draws. There is one pass, 0.</summary>
    public static void SetPass(int pass)
    {
        _ = pass;
        Use(s_programs[(int)s_program]);
    }

    internal static void SetParameter(VcgShaderProgram program, VcgShaderUniform uniform, Vector4 value)
    {
        if (uniform == kFadeColor) FadeColor = value;
        else if (uniform == kUnderTexture) s_under = (uint)value.X;
        else s_programs[(int)program].SetParameter(uniform, value);
    }

    internal static void SetState(VcgShaderProgram program, VcgBlendMode blend, uint texture)
    {
        s_program = program;
        s_blend = blend;
        s_texture = texture;
        SetPass(0);
    }

    /// <summary>Lines have a program of their own, whatever the state says.</summary>
    internal static void SetLineState(VcgBlendMode blend)
    {
        s_blend = blend;
        s_texture = 0;
        UseLines();
    }

    internal static void UseLines()
    {
        Use(s_lines!);
        s_lines!.SetLine(VcgReplay.ViewportSize, VcgReplay.LineWidth);
    }

    /// <summary>Matrices of the pass in use, for a mesh that stands somewhere else than the streams.</summary>
    internal static void SetMatrices(in Matrix4x4 mvp, in Matrix4x4 model) =>
        s_programs[(int)s_program].SetMatrices(mvp, model);

    private static void Use(VcgProgram program)
    {
        VcgReplay.CheckTexture(s_texture);
        HostGraphics.SetBlend(VcgBlendTable.Get(s_blend, out bool isPremultiplying)); // first: it forgets the rest
        program.Use(isPremultiplying);
        program.SetMatrices(VcgReplay.Mvp, Matrix4x4.Identity);
        HostGraphics.BindTexture(VcgGraphics.TextureId(s_texture));
        if (s_program == VcgShaderProgram.kTexture0_Over) HostGraphics.BindUnderTexture(VcgGraphics.TextureId(s_under));
        if (s_program == VcgShaderProgram.kTexture0_Fade) HostGraphics.SetVertexDefault(kFadeLocation, FadeColor);
    }
}
