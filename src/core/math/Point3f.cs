namespace Quorvane.Core;

/// <summary>A place on the plane with a depth; it also reads as the place alone.</summary>
public record struct Point3f
{
    public static readonly Point3f Zero;

    public float x;
    public float y;
    public float z;

    public Point3f(float x, float y, float z)
    {
        this.x = x;
        this.y = y;
        this.z = z;
    }

    public Point3f(Vector2 place, float z) : this(place.X, place.Y, z)
    {
    }

    public Vector2 P2f
    {
        readonly get => new(x, y);
        set => (x, y) = (value.X, value.Y);
    }

    /// <summary>A place without a depth lies at depth 0.</summary>
    public static implicit operator Point3f(Vector2 place) => new(place, 0f);

    public static implicit operator Vector2(Point3f p) => new(p.x, p.y);
}
