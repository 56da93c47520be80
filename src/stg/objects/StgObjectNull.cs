using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>An object that can't be seen: something for others to hang on.</summary>
public class StgObjectNull : StgObject
{
    private const float kNodeSize = 10f;

    /// <summary>Marks its vulnerable point, for looking at a level's workings.</summary>
    public bool IsDrawNode { get; set; }

    public override void Draw()
    {
        base.Draw();
        if (IsDrawNode) DrawNode(GetUnhittingCenter());
    }

    public static void DrawNode(Vector2 center) =>
        VcgPrimitive.DrawRectangle2d(new Point3f(center, 0f), Vec2f.New(kNodeSize), 0, Color4f.Blue);

    protected override StgDrawEntity CreateDrawEntity() => new();
}
