/*
 * Numbers the fragment programs, and VcgShader uses each value as the index into its program
 * array.
 */
namespace Quorvane.Framework;

public enum VcgShaderProgram
{
    kPrimitive = 0,
    kPrimitive_DirLight = 1,
    kTexture0 = 2,
    kTexture0_DirLight = 3,
    kTexture0_DirLight_Fade = 4,
    kTexture0_Fade = 5,
    /// <summary>
    /// Has no shade in VcgShaderSources, so it draws like kTexture0.
    /// </summary>
    kDUMMY_06 = 6,
    kTexture0_Saturation = 7,
    kTexture0_Mono = 8,
    kTexture0_Mono_Negaposi = 9,
    kTexture0_Mono_Gradation = 10,
    kTexture0_Mosaic = 11,
    kTexture0_Ripple = 12,
    kTexture0_RadialBlur = 13,
    kTexture0_CircleDistortion = 14,
    kTexture0_CircleDistortionSimple = 15,
    kTexture0_Glitch_0 = 16,
    kTexture0_Threshold3 = 17,
    kDUMMY_18 = 18,
    kTexture0_Copy = 19,
    kTexture0_Over = 20,
    kTexture0_SoftShadow = 21,
    kTexture0_Layers = 22,
    /// <summary>
    /// Array length and loop bound in VcgShader; keep it one above the highest value.
    /// </summary>
    kNum = 23,
}
