/*
 * Checks cameras by where a world point lands on a 320 x 568 picture, and shakes by what the
 * camera reports after a number of updates. The picture tests hand their camera to AssertPixel,
 * which projects the point with ViewProjection. The shake tests step a GeCamera frame by frame,
 * because the result depends on the updates so far.
 */
using Quorvane.Framework;

namespace Quorvane.Tests.Framework;

public class CameraTests
{
    private static readonly Vector2 s_view = new(320f, 568f);

    [Fact]
    public void TheFlatViewMovesBeforeItScales()
    {
        var camera = new VcgCamera(Vector2.Zero, s_view) { ViewPos = new Vector2(10, 0), Scale = new Vector2(2, 2), Pivot = new Vector2(160, 284) };
        // Moving first puts 170 on the pivot at 160, which scaling leaves alone. In the next check
        // 180 becomes 170, then 160 + (170 - 160) * 2 = 180.
        AssertPixel(160, 284, camera, new Vector3(170, 284, 0));
        AssertPixel(180, 304, camera, new Vector3(180, 294, 50000));
    }

    /// <summary>
    /// The point is 15 to the side at a distance of about 85.2, where 60 degrees show a half height
    /// of 49.2: 15 / 49.2 * 284 = 86.6 pixels from the middle, along x or, when rolled, along y.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 246, 284)]
    [InlineData(0, 0, 90, 160, 370)] // the camera rolls, so the world turns the other way
    public void ASceneIsSeenFromItsCamera(float x, float y, float z, float pixelX, float pixelY)
    {
        var camera = new VcgCamera();
        camera.Perspective(60f, 320f / 568f, 0.01f, 5000f);
        camera.SetLookAt(new Vector3(0, 69, -20), new Vector3(0, 0, 30), Vector3.UnitY);
        camera.Rotate(x, y, z);
        AssertPixel(pixelX, pixelY, camera, new Vector3(15, 0, 30));
    }

    [Fact]
    public void LookingStraightUpStillGivesAPicture()
    {
        var camera = new VcgCamera();
        camera.Perspective(60f, 1f, 0.01f, 100f);
        // The view direction equals the up vector here, so their cross product is zero and yields
        // no sideways axis.
        camera.SetLookAt(Vector3.Zero, Vector3.UnitY, Vector3.UnitY);
        AssertPixel(160, 284, camera, new Vector3(0, 5, 0));
    }

    [Fact]
    public void ASpringShakeSwingsAndFades()
    {
        var camera = new GeCamera(s_view);
        Assert.True(camera.SetSpringShake(GeCameraEffectType.kSpringShakeM, 10f, Vector2.UnitY));
        foreach (float expected in new[] { 0f, 5.99f, 3.29f, -2.88f })
        {
            camera.Update(1f);
            Assert.Equal(expected, camera.GetShakeVal().Y, 0.01f);
        }
        for (int i = 0; i < 7; i++) camera.Update(1f);
        Assert.False(camera.IsShaking());
        Assert.Equal(Vector2.Zero, camera.GetShakeVal());
    }

    [Theory]
    [InlineData(7, false)]
    [InlineData(8, true)] // the strong shake has less than a quarter left
    public void AWeakShakeWaitsForAStrongOne(int frames, bool isTaken)
    {
        var camera = new GeCamera(s_view);
        camera.SetEffect(GeCameraEffectType.kRandomShakeL, 10f);
        for (int i = 0; i < frames; i++) camera.Update(1f);
        Assert.Equal(isTaken, camera.SetEffect(GeCameraEffectType.kRandomShakeS));
    }

    private static void AssertPixel(float x, float y, VcgCamera camera, Vector3 point)
    {
        Matrix4x4 m = camera.ViewProjection;
        // Multiplies matrix rows by a column vector, so translation is read from M14, M24 and M34.
        // Vector3.Transform expects the transposed layout.
        float w = m.M41 * point.X + m.M42 * point.Y + m.M43 * point.Z + m.M44;
        float clipX = (m.M11 * point.X + m.M12 * point.Y + m.M13 * point.Z + m.M14) / w;
        float clipY = (m.M21 * point.X + m.M22 * point.Y + m.M23 * point.Z + m.M24) / w;
        float clipZ = (m.M31 * point.X + m.M32 * point.Y + m.M33 * point.Z + m.M34) / w;
        Assert.Equal(x, (clipX + 1f) / 2f * s_view.X, 0.6f);
        // Clip y points up while pixels count from the top, hence 1 - clipY.
        Assert.Equal(y, (1f - clipY) / 2f * s_view.Y, 0.6f);
        Assert.InRange(clipZ, -1f, 1f);
    }
}
