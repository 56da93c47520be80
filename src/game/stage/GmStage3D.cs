/*
 * Keeps the position of the icosphere as a plain value, which one method replaces and another
 * hands back.
 */
namespace Quorvane.Game;

/// <summary>The solid part of the background.</summary>
public sealed class GmStage3D
{
    /// <summary>
    /// Holds its default until SetCubeArtIcosphereTranslate is first called.
    /// </summary>
    private Point3f m_icosphere_pos;

    public void SetCameraShake(Vector2 shake)
    {
    }

    public Point3f GetCubeArtIcosphereTranslate() => m_icosphere_pos;

    /// <summary>
    /// Replaces all three coordinates without a range check. To move it along one axis, read the
    /// old position with GetCubeArtIcosphereTranslate and pass the other two on unchanged.
    /// </summary>
    public void SetCubeArtIcosphereTranslate(float x, float y, float z) => m_icosphere_pos = new Point3f(x, y, z);

    public void SetCubeArtIcosphereScale(float scale)
    {
    }

    // Colours for a while, led to and back over some frames

    public void SetTempLightColor(Color4f color, float duration)
    {
    }

    public void SetTempCubeArtSurfaceColor(Color4f color, float duration)
    {
    }

    public void SetTempCubeArtGridColor(Color4f color, float duration)
    {
    }

    public void SetTempCubeArtFadeCube(float fade)
    {
    }

    public void SetTempCubeArtFadeSurface(float fade)
    {
    }

    public void SetTempCubeArtTexture(bool isShowWorld)
    {
    }

    public void ClearTempLight(float duration)
    {
    }

    public void ClearTempCubeArtSurfaceColor(float duration)
    {
    }

    public void ClearTempCubeArtGridColor(float duration)
    {
    }

    public void ClearTempCubeArtFadeCube()
    {
    }

    public void ClearTempCubeArtFadeSurface()
    {
    }

    public void ClearTempCubeArtTexture()
    {
    }

    public void SetCubeArtIcosphereColor(Color4f color)
    {
    }
}
