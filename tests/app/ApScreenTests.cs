/*
 * Checks where ApScreen and SysScreen put the menus and the game on screens of different shapes,
 * and how places are converted between them. Each test sets a screen size first, since the
 * viewports, matrices and clipping areas follow from it. The menu view is 320 by 568 units and
 * keeps that shape, so a screen of another shape usually leaves borders. The singleton is made
 * anew for each test, so no size or setting carries over.
 */
using Quorvane.App;
using Quorvane.Tests.House;

namespace Quorvane.Tests.App;

[Collection(SharedState.kName)]
public sealed class ApScreenTests : IDisposable
{
    /// <summary>
    /// Exactly twice the menu view, so nothing is left over at the borders.
    /// </summary>
    private static readonly Vector2 s_exact = new(640, 1136);
    /// <summary>
    /// Here the width decides: 720 / 320 = 2.25, the view is 568 * 2.25 = 1278 high, and the
    /// remaining 322 pixels leave 161 above and below.
    /// </summary>
    private static readonly Vector2 s_tall = new(720, 1600);

    private readonly ApScreen m_screen;

    public ApScreenTests()
    {
        ApScreen.CreateInstance();
        m_screen = ApScreen.Instance;
    }

    public void Dispose() => ApScreen.ReleaseInstance();

    [Theory]
    [InlineData(640, 1136, 0, 0, 640, 1136)]
    [InlineData(720, 1600, 0, 161, 720, 1278)]
    [InlineData(1080, 1920, 0, 0, 1080, 1920)] // near enough to fill it
    [InlineData(1080, 1930, 0, 7, 1080, 1917)]
    [InlineData(1536, 2048, 191, 0, 1154, 2048)]
    public void MenusKeepTheirShapeOnEveryScreen(float width, float height, float x, float y, float w, float h)
    {
        m_screen.SetScreenSize(new Vector2(width, height));
        // On a wide screen the height decides: 2048 / 568 * 320 gives 1154 after rounding, with
        // 191 free on either side.
        Assert.Equal(new Rect4f(x, y, w, h), m_screen.GetAppViewViewport());
    }

    [Theory]
    [InlineData(ApAspectType.kDevice, 100, 100, 50, 50, 0, 0, 720, 1600)]
    [InlineData(ApAspectType.kOriginal, 75, 0, 50, 50, 90, 321, 540, 959)]
    [InlineData(ApAspectType.kOriginal, 80, 0, 0, 0, 0, 578, 576, 1022)] // the upper left corner has the largest y
    [InlineData(ApAspectType.kOriginal, 80, 0, 100, 100, 144, 0, 576, 1022)]
    [InlineData(ApAspectType.kOriginal, 80, 0, 100, 120, 144, 0, 576, 1022)]
    [InlineData(ApAspectType.kFree, 80, 60, 50, 25, 72, 480, 576, 960)]
    public void TheGameAreaFollowsItsSettings(
        ApAspectType type, float scaleX, float scaleY, float offsetX, float offsetY, float x, float y, float w, float h)
    {
        m_screen.SetScreenSize(s_tall);
        m_screen.GameWorldAspectType = type;
        m_screen.GameWorldScale = new Vector2(scaleX, scaleY);
        m_screen.GameWorldOffsetPos = new Vector2(offsetX, offsetY);
        m_screen.ApplyGameWorld();
        // Scales and offsets are percentages, the offset being a share of the free space. With
        // kFree, 80 and 60 give 576 by 960; 25 from the top leaves three quarters of the free 640
        // below, so y is 480. kOriginal takes its height from the width and ignores the second
        // scale. Offsets above 100 act like 100.
        Assert.Equal(new Rect4f(x, y, w, h), m_screen.GetGameWorldViewport());
        Assert.Equal(new Vector2(360, 639), m_screen.GetGameWorldRenderTextureSize()); // whatever the area is
    }

    [Fact]
    public void PlacesSurviveTheWayToTheScreenAndBack()
    {
        m_screen.SetScreenSize(s_tall);
        AssertNear(new Vector2(0, 161), SysScreen.AppViewToScreenPos(Vector2.Zero));
        // 160 * 2.25 = 360 and 161 + 240 * 2.25 = 701.
        AssertNear(new Vector2(360, 701), SysScreen.GameWorldToScreenPos(new Vector2(160, 240)));
        // The full-screen view spreads its 568 units over all 1600 pixels, borders included: 161 /
        // 1600 * 568 = 57.155.
        AssertNear(new Vector2(0, 57.155f), SysScreen.ScreenToFullScreenAppViewPos(new Vector2(0, 161)));
        AssertNear(new Vector2(1, 0.79875f), SysScreen.GetAspectScale());

        Matrix4x4 toView = SysScreen.GetScreenToWorldMatrix(m_screen.GetAppViewViewport(), SysScreen.kAppViewSize);
        Vector2 pixel = SysScreen.AppViewToScreenPos(new Vector2(100, 200));
        // The matrix holds its scale in M11 and M22 and its shift in M14 and M24.
        AssertNear(new Vector2(100, 200), new Vector2(pixel.X * toView.M11 + toView.M14, pixel.Y * toView.M22 + toView.M24));
    }

    [Theory]
    [InlineData(640, 1136, 0, 536, 640, 400)]
    [InlineData(720, 1600, 0, 764, 720, 450)]
    public void ClippingCountsFromTheBottomOfTheScreen(float width, float height, float x, float y, float w, float h)
    {
        m_screen.SetScreenSize(new Vector2(width, height));
        // The area is given from the top, the scissor from the bottom. At scale 2 its lower edge
        // lies 300 * 2 = 600 pixels down, so y is 1136 - 600 = 536.
        Rect4f scissor = SysScreen.CalcScissor(new Rect4f(0, 100, 320, 200));
        AssertNear(new Vector2(x, y), new Vector2(scissor.x, scissor.y));
        AssertNear(new Vector2(w, h), new Vector2(scissor.w, scissor.h));
    }

    [Fact]
    public void OnlyLongScreensAreTall()
    {
        m_screen.SetScreenSize(s_exact);
        Assert.False(m_screen.IsTallScreen());
        m_screen.SetScreenSize(s_tall);
        Assert.True(m_screen.IsTallScreen());
        m_screen.SetScreenSize(new Vector2(1536, 2048));
        Assert.False(m_screen.IsTallScreen(isGameWorld: true));
    }

    /// <summary>
    /// Allows less than half a unit of distance, because viewports are rounded to whole pixels.
    /// </summary>
    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.5f, $"{actual} instead of {expected}");
}
