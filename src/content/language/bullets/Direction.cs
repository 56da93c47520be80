using Quorvane.Stg;

namespace Quorvane.Content;

/// <summary>Where a shot goes: degrees, clockwise, from something that the type names.</summary>
public readonly record struct Direction(BLADirType Type, Expression Degrees)
{
    public static Direction operator +(Direction direction, Expression degrees) =>
        direction with { Degrees = direction.Degrees + degrees };

    public static Direction operator -(Direction direction, Expression degrees) =>
        direction with { Degrees = direction.Degrees - degrees };
}
