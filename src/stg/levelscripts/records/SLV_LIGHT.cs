namespace Quorvane.Stg;

/// <summary>Changes a light of the 3D background over some frames.</summary>
public record struct SLV_LIGHT
{
    public SLVLightFlag flag;
    public ushort duration;
    public Color4f color;
    public Vector2 dir;
}
