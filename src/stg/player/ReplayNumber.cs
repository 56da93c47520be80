namespace Quorvane.Stg;

/// <summary>
/// Numbers as recordings hold them: whole, in 1/1024 units. A play goes on with what a recording would give back, so that
/// both come to the same.
/// </summary>
public static class ReplayNumber
{
    public const float kOne = 1024;

    /// <summary>The nearest; a half goes to the even neighbour.</summary>
    public static int Compress(float value) => (int)MathF.Round(value * kOne, MidpointRounding.ToEven);

    public static float Decompress(int value) => value / kOne;
}
