namespace Quorvane.Game;

/// <summary>The solid part of the background.</summary>
public sealed class GmStage3D
{
    private Point3f m_icosphere_pos;

    public void SetCameraShake(Vector2 shake)
    {
    }

    public Point3f GetCubeArtIcosphereTranslate() => m_icosphere_pos;

    public void SetCubeArtIcosphereTranslate(float x, float y, float z) => m_icosphere_pos = new Point3f(x, y, z);

    public void SetCubeArtIcosphereScale(float scale)
    {
    }
}
