using System.Numerics;
using static Quorvane.Forge.SolidGround;

namespace Quorvane.Forge;

/// <summary>The belt: each stage by its number.</summary>
internal static class Chapter3Grounds
{
    private const float kLength = 140;

    public static readonly Dictionary<int, Func<SolidGround>> All = new()
    {
        [41] = Wheel,
    };

    /// <summary>One large wheel with a hub.</summary>
    private static SolidGround Wheel()
    {
        var middle = new Vector2(0, 70);
        SolidGround ground = new SolidGround(kLength).Ring(middle, 27, 33, 24, 6, 1).Disc(middle, 8, 12, 6, 1);
        for (int spoke = 0; spoke < 6; spoke++)
        {
            Vector2 along = Polar(spoke * 60, 1), across = Polar(spoke * 60 + 90, 2);
            ground.Column([middle + along * 8 + across, middle + along * 8 - across, middle + along * 27 - across, middle + along * 27 + across], 4.5f, 0.6f);
        }
        return ground;
    }
}
