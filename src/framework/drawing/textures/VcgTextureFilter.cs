/*
 * Names how texels are sampled; a new entry starts at kPoint.
 */
namespace Quorvane.Framework;

public enum VcgTextureFilter
{
    kPoint = 0,
    kLinear = 1,
    kTrilinear = 2,
}
