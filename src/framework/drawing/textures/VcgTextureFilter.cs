namespace Quorvane.Framework;

public enum VcgTextureFilter
{
    kLinear = 1,
    kPoint = 0,
    kTrilinear = 2,
}
