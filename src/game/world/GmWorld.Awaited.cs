namespace Quorvane.Game;

// What the play asks of its world, until the parts that answer arrive. Delete each line with its arrival.
public sealed partial class GmWorld
{
    public bool IsShadow => false;

    public bool OnlyShadow => false;

    public Vector2 ShadowOffset => Vec2f.Zero;

    public Color4f ShadowClearColor { get; set; }

    public bool IsTheWorldEffect => false;

    public bool IsEndLevel() => false;

    public float GetGameSpeed() => 1f;
}
