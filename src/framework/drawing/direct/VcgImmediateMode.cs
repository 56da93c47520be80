namespace Quorvane.Framework;

public enum VcgImmediateMode
{
    kLines,

    /// <summary>A segment with an end of colour 0 is left out.</summary>
    kLineStrip,
    kTriangles,
    kTriangleStrip,
}
