using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Upright boxes that a bomb hits with; some of them together stand for a circle.</summary>
internal sealed class GmPlyBombShapes(int count)
{
    private const float kLeast = 1f;

    public GeCollisionSet Set { get; } = new(MakeBoxes(count));

    public void SetBox(int index, Vector2 size, Vector2 offset = default)
    {
        GeCollisionData box = Set.cols[index];
        box.rect!.size = Vector2.Max(size, Vec2f.New(kLeast));
        box.offset = offset;
    }

    /// <summary>Three boxes from an index on.</summary>
    public void SetCircle(int index, float radius)
    {
        SetBox(index, new Vector2(1.5f, 1.5f) * radius);
        SetBox(index + 1, new Vector2(0.9f, 1.9f) * radius);
        SetBox(index + 2, new Vector2(1.9f, 0.9f) * radius);
    }

    private static GeCollisionData[] MakeBoxes(int count)
    {
        var boxes = new GeCollisionData[count];
        for (int i = 0; i < count; i++) boxes[i] = new GeCollisionData(GeCollisionType.kRect, new GeCollisionRect(kLeast, kLeast, 0));
        return boxes;
    }
}
