/*
 * Supplies the entrance, the fall and the clamp that the balls have in common; callers choose the
 * scales, the duration and the bounds.
 */
using Quorvane.Stg;
using static Quorvane.Game.GmEmyBehaviorFunctions;

namespace Quorvane.Game;

/// <summary>What the balls of the last boss share.</summary>
internal static class GmEmySpec_Boss05ReBall
{
    private static readonly Color4f kBaseColor = new(1f, 1f, 0.8f, 0.8f);

    /// <summary>Fades in while it shrinks to its size.</summary>
    public static void Condense(GmEnemy enemy, float scaleFrom, float scaleTo, float frames)
    {
        enemy.SpreadColor = Color4f.Red;
        enemy.Attr |= StgObject.Attribute.kNotOutOfRange;
        Timeline.Of(enemy)
            .Then(GetScaleAndColorActionInAppear(
                enemy, scaleFrom, scaleTo, new Color4f(kBaseColor, 0f), kBaseColor, Color4f.WhiteA0, Color4f.White, frames))
            .Run();
    }

    public static void Fall(GmEnemy enemy)
    {
        enemy.PauseBltEmitter = true;
        FallAside(enemy, 8, 0.005f, 0.007f);
    }

    /// <summary>
    /// A coordinate within the bounds, edges included, comes back unchanged. Boss05ReBall00 relies
    /// on this: it compares the result with the old position and reverses the velocity on the axis
    /// that differs.
    /// </summary>
    public static Vector2 Confine(Vector2 pos, in Rect4f bounds) => new(
        VclMath.Clamp(pos.X, bounds.x, bounds.x + bounds.w), VclMath.Clamp(pos.Y, bounds.y, bounds.y + bounds.h));
}
