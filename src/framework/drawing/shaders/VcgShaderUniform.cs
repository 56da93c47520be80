/*
 * Numbers the shader parameters; VcgShader claims 5 and 6 by cast.
 */
namespace Quorvane.Framework;

public enum VcgShaderUniform
{
    kParamVec4_0 = 0,
    kParamVec4_1 = 1,
    kParamVec4_2 = 2,
    kParamFloat0 = 3,
    kParamPos0 = 4,
}
