/*
 * Checks how DangerMap plans steps around marked danger: late, far enough, and with a warning when
 * nothing helps soon.
 */
using Quorvane.Playtest;

namespace Quorvane.Tests.Playtest;

public class DangerMapTests
{
    private static readonly Vector2 s_ship = new(160f, 300f);

    [Fact]
    public void StepsOutOfTheWayOfAShotAndNoSooner()
    {
        const int hitFrame = 40;
        const float half = 6f;
        var map = new DangerMap();
        map.Begin(s_ship, home: s_ship);
        // The shot comes down 5 units a frame, 2 to the left of the ship. It is level with it at
        // frame 39, the last of the 40 steps: 5 * (39 + 1 - 40) = 0.
        for (int frame = 0; frame < DangerMap.kFrames; frame++)
            map.Mark(frame, s_ship + new Vector2(-2f, 5f * (frame + 1 - hitFrame)), new Vector2(half));

        var steps = new Vector2[hitFrame];
        map.Plan(steps, out _);
        Assert.All(steps[..20], step => Assert.Equal(Vector2.Zero, step));
        // The steps add up to where the ship ends. Measured from the shot at x = -2 it must be
        // more than 6 away, so beyond 4 or below -8.
        Vector2 way = steps.Aggregate((sum, step) => sum + step);
        Assert.True(MathF.Abs(way.X + 2f) > half, $"hit at {way}");
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(40, false)] // much may happen until then
    public void IsCorneredOnlyByWhatNothingAvoidsSoon(int frame, bool isCornered)
    {
        var map = new DangerMap();
        map.Begin(s_ship, home: s_ship);
        // So large that one step cannot leave it; only the frame decides the outcome.
        map.Mark(frame, s_ship, new Vector2(400f));
        map.Plan(new Vector2[1], out bool isFound);
        Assert.Equal(isCornered, isFound);
    }
}
