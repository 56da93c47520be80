namespace Quorvane.Stg;

/// <summary>A rectangle about its centre. Several shapes may share one.</summary>
public sealed class GeCollisionRect
{
    public Vector2 size;
    public int angle;

    public GeCollisionRect()
    {
    }

    public GeCollisionRect(Vector2 size, int angle = 0)
    {
        this.size = size;
        this.angle = angle;
    }

    public GeCollisionRect(float sizeW, float sizeH, int angle) : this(new Vector2(sizeW, sizeH), angle)
    {
    }
}
