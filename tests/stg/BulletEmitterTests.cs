/*
 * Checks the angles of volleys set up by code, as a Gunner without a script records them, with
 * 65536 to a full turn.
 */
using Quorvane.Stg;

namespace Quorvane.Tests.Stg;

/// <summary>The volleys that code fires without a script.</summary>
public class BulletEmitterTests
{
    private readonly Gunner m_gunner = new(_ => { });

    /// <summary>
    /// The first shot lies half the fan before the middle. Four shots 3 apart reach 1.5 * 3 = 4.5,
    /// cut to 4, so they start at -4. An aimed fan has its middle at 32768, the direction of the
    /// target.
    /// </summary>
    [Theory]
    [InlineData(3, 1000f, false, new[] { -1000, 0, 1000 })]
    [InlineData(4, 3f, false, new[] { -4, -1, 2, 5 })] // the middle of an even fan is cut toward 0
    [InlineData(3, 1000f, true, new[] { 31768, 32768, 33768 })]
    public void AFanLiesAroundItsMiddle(int num, float sequence, bool isAim, int[] expected)
    {
        BulletEmitterNWay fan = BulletEmitterWork.NWay(null, m_gunner);
        fan.HelperSetupNWay((uint)num, 0, sequence, 2f, isAim);
        fan.Fire();
        Assert.Equal(expected, m_gunner.Angles);
    }

    [Fact]
    public void ARotatingVolleyGoesAtOnceOrShotByShot()
    {
        BulletEmitterRotate rotate = BulletEmitterWork.Rotate(null, m_gunner);
        rotate.HelperSetupFireAll(8, 100, 2f);
        rotate.Fire();
        // Eight shots share a turn, so they lie 65536 / 8 = 8192 apart.
        Assert.Equal(Enumerable.Range(0, 8).Select(i => 100 + i * 8192), m_gunner.Angles);

        m_gunner.Shots.Clear();
        // Four shots a turn lie 16384 apart; a repeat of -2 makes two turns backwards, eight shots
        // in all.
        rotate.HelperSetup(4, 0, 2f, wait: 2f, repeat: -2f);
        rotate.Fire();
        Assert.Equal([0], m_gunner.Angles);
        int frames = 0;
        while (!rotate.Update(1f)) frames++;
        Assert.Equal(Enumerable.Range(0, 8).Select(i => -16384 * i), m_gunner.Angles);
        // Fire has already sent the first shot. The other seven take 7 * 2 = 14 updates, and the
        // last of these returns true and is not counted.
        Assert.Equal(13, frames);
    }
}
