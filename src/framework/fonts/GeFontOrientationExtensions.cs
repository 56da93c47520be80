namespace Quorvane.Framework;

internal static class GeFontOrientationExtensions
{
    /// <summary>Texts at both sides of the screen have their heads toward its middle.</summary>
    public static int ToAngle(this GeFontOrientation orientation) => orientation switch
    {
        GeFontOrientation.kLandscapeLeft => VclMath.kAngle90,
        GeFontOrientation.kLandscapeRight => VclMath.kAngle270,
        _ => 0,
    };
}
