/*
 * Checks the two texture windows that GmShadowWindows computes from a shadow offset: both must
 * show the whole 320 by 568 field, shifted against each other by exactly that offset.
 */
using Quorvane.Game;

namespace Quorvane.Tests.Game;

public class GmShadowWindowsTests
{
    [Theory]
    [InlineData(20f, 10f)]
    [InlineData(-20f, -10f)]
    [InlineData(20f, -10f)]
    [InlineData(0f, 0f)]
    public void ThePictureStaysAndItsShadowFallsByTheOffset(float x, float y)
    {
        var offset = new Vector2(x, y);
        // The texture has to hold the field plus the offset in either direction: (20, -10) needs
        // 340 by 578.
        Vector2 seen = new Vector2(320f, 568f) + Vector2.Abs(offset);
        GmShadowWindows windows = new(offset);
        Vector2 shift = (windows.ImageUV1 - windows.ShadowUV1) * seen;
        Assert.Equal(x, shift.X, 0.001f);
        Assert.Equal(y, shift.Y, 0.001f);
        AssertShowsField(windows.ImageUV1, windows.ImageUV2, seen);
        AssertShowsField(windows.ShadowUV1, windows.ShadowUV2, seen);
        Assert.Equal(windows.ImageUV2, windows.MapToImage(Vector2.One));
    }

    private static void AssertShowsField(Vector2 uv1, Vector2 uv2, Vector2 seen)
    {
        Vector2 size = (uv2 - uv1) * seen;
        Assert.Equal(320f, size.X, 0.001f);
        Assert.Equal(568f, size.Y, 0.001f);
        // Neither window may reach outside the texture; the small excess allows for rounding.
        Assert.True(uv1.X >= 0f && uv1.Y >= 0f && uv2.X <= 1.00001f && uv2.Y <= 1.00001f);
    }
}
