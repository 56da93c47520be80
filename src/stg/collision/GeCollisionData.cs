namespace Quorvane.Stg;

/// <summary>
/// One shape and where its centre lies from the point it is placed at. Rectangles are tested with each other; for
/// circles there is a test of their own.
/// </summary>
public sealed class GeCollisionData
{
    /// <summary>A shape to fill for a single test.</summary>
    public static readonly GeCollisionData Work = new();

    /// <summary>To test a set against one shape, put the shape here and the array into <see cref="GeCollisionSet.Work"/>.</summary>
    public static readonly GeCollisionData[] ArrayWork1 = new GeCollisionData[1];

    public GeCollisionType type;
    public Vector2 offset;
    public GeCollisionRect? rect;
    public GeCollisionCircle? circle;

    public GeCollisionData()
    {
    }

    public GeCollisionData(GeCollisionType type, Vector2 offset, GeCollisionRect rect)
    {
        this.type = type;
        this.offset = offset;
        this.rect = rect;
    }

    public GeCollisionData(GeCollisionType type, Vector2 offset, GeCollisionCircle circle)
    {
        this.type = type;
        this.offset = offset;
        this.circle = circle;
    }

    public GeCollisionData(GeCollisionType type, float offsetX, float offsetY, GeCollisionRect rect)
        : this(type, new Vector2(offsetX, offsetY), rect)
    {
    }

    public GeCollisionData(GeCollisionType type, float offsetX, float offsetY, GeCollisionCircle circle)
        : this(type, new Vector2(offsetX, offsetY), circle)
    {
    }

    public GeCollisionData(GeCollisionType type, GeCollisionRect rect) : this(type, Vec2f.Zero, rect)
    {
    }

    public GeCollisionData(GeCollisionType type, GeCollisionCircle circle) : this(type, Vec2f.Zero, circle)
    {
    }
}
