namespace Quorvane.Stg;

/// <summary>Moves a camera of the 3D background over some frames.</summary>
public record struct SLV_CAMERA
{
    public SLVCameraFlag flag;
    public ushort duration;
    public Point3f eye;
    public Point3f lookat;
    public float roll;
}
