using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

/// <param name="Extra">Warning of a laser, nodes of a curved one, charging of a beam.</param>
/// <param name="Steps">Of the shot's own.</param>
public readonly record struct GunnerShot(
    int Frame, BLAActionFireType Kind, Vector2 Pos, float Speed, int Angle, int Appearance, Vector2 Size, float Extra,
    int Steps)
{
    public int Degrees => (int)MathF.Round(VclMath.Ang2Deg(VclMath.AngleNormalize(Angle))) % 360;
}
