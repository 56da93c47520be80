namespace Quorvane.Game;

/// <summary>The depths at which the kinds of objects lie, and how far outside the play-field they live on.</summary>
public static class GmWorldDefinition
{
    public const float kZOrder_PlayerBullet = 49000f;
    public const float kZOrder_Item = 8000f;
    public const float kZOrder_Enemy = 7000f;
    public const float kZOrder_Particle = 6500f;
    public const float kZOrder_Vfx = 6000f;
    public const float kZOrder_PlyOption = 5000f;
    public const float kZOrder_Player = 4000f;
    public const float kZOrder_EnemyBeam = 3000f;
    public const float kZOrder_EnemyLaser = 2800f;
    public const float kZOrder_EnemyLaserCurve = 2500f;
    public const float kZOrder_EnemyBullet = 2200f;
    public const float kZOrder_PlayerBomb = 2000f;
    public const float kZOrder_VfxFront = 1000f;

    public static readonly Rect4f kAliveArea = new(-50f, -100f, 420f, 718f);

    /// <summary>For shots of the player and items.</summary>
    public static readonly Rect4f kAliveAreaL = new(-100f, -100f, 520f, 718f);

    // Whether something lies wholly outside; what touches the edge is inside.

    public static bool IsOutOfWorldRange(Vector2 viewSize, Rect4f targetRect) =>
        targetRect.IsApartFrom(new Rect4f(0f, 0f, viewSize.X, viewSize.Y));

    public static bool IsOutOfWorldRange(Vector2 tl, Vector2 br, Rect4f targetRect) =>
        targetRect.y > br.Y || targetRect.y + targetRect.h < tl.Y ||
        targetRect.x + targetRect.w < tl.X || targetRect.x > br.X;

    public static bool IsOutOfWorldRange(Rect4f area, Vector2 targetPos) =>
        targetPos.Y > area.y + area.h || targetPos.Y < area.y || targetPos.X < area.x || targetPos.X > area.x + area.w;
}
