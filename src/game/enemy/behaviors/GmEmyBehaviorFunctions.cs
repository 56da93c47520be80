/*
 * Brings enemies in by growing and recoloring them, and takes them out by fading or by bursting
 * into dots. The appear methods put the enemy into its starting look at once and return a tween
 * group that the caller must run; the appear update then keeps the dots in step until that action
 * ends. The updates for the end work from the behavior's state time and return true when they are
 * done.
 */
using Quorvane.Stg;

namespace Quorvane.Game;

/// <summary>Steps that many kinds of enemies share: how they appear, move, aim and end.</summary>
public static partial class GmEmyBehaviorFunctions
{
    // How an enemy appears. The caller runs the action, usually through a timeline.

    public static VclAction GetScaleAndColorActionInAppear(
        GmEnemy enemy, float scale_from, float scale_to, Color4f color_from, Color4f color_to, Color4f sub_color_from,
        Color4f sub_color_to, float duration) => GetScaleAndColorActionInAppear(
        enemy, scale_from, Vec2f.New(scale_to), color_from, color_to, sub_color_from, sub_color_to, duration);

    /// <summary>
    /// ScaleOrigin gets the final scale at once, while Scale only grows toward it; the burst at the
    /// end shrinks from ScaleOrigin.
    /// </summary>
    public static VclAction GetScaleAndColorActionInAppear(
        GmEnemy enemy, float scale_from, Vector2 scale_to, Color4f color_from, Color4f color_to, Color4f sub_color_from,
        Color4f sub_color_to, float duration)
    {
        enemy.Scale = Vec2f.New(scale_from);
        enemy.ScaleOrigin = scale_to;
        // Without this the dots would keep their former size until the first update.
        ScalePolySprite(enemy, scale_from);
        enemy.Color = color_from;
        enemy.SubColor = sub_color_from;
        return VclAction.Group(
            EaseIn(enemy.ActionScaleTo(scale_to, duration)),
            EaseIn(enemy.ActionColorTo(color_to, duration)),
            EaseIn(enemy.ActionSubColorTo(sub_color_to, duration)));
    }

    public static VclAction GetScaleAndToColorActionInAppear(
        GmEnemy enemy, float scale_from, float scale_to, Color4f color_to, Color4f sub_color_to, float duration) =>
        GetScaleAndColorActionInAppear(
            enemy, scale_from, scale_to, Color4f.Yellow, color_to, Color4f.Yellow, sub_color_to, duration);

    public static VclAction GetScaleAndDefaultColorActionInAppear(
        GmEnemy enemy, float scale_from, float scale_to, float duration) => GetScaleAndToColorActionInAppear(
        enemy, scale_from, scale_to, GmEmySpecDef.kGmEmyBaseColor, GmEmySpecDef.kGmEmySubColor, duration);

    /// <summary>Lets the dots grow with the enemy until its appearance is over.</summary>
    public static bool UpdateAppearSetPolySpriteScaleAndWaitEndAction(GmEnemy enemy, float elapsed)
    {
        // The dots have a single scale, so the enemy's X stands for both axes.
        ScalePolySprite(enemy, enemy.Scale.X);
        return enemy.Behavior!.IsEndAction();
    }

    /// <summary>
    /// Works from the entity's unscaled size, so repeated calls don't add up: a size of 10 gives 5
    /// at scale 0.5, then 10 at scale 1.
    /// </summary>
    public static void ScalePolySprite(GmEnemy enemy, float scale)
    {
        if (enemy.DrawEntity is not { m_poly_sprite: { } dots } entity) return;
        float size = entity.m_poly_sprite_rect_size * scale;
        dots.ScaleGrid(scale);
        dots.SetRectSize(size);
        enemy.PolySpriteRectSize = size;
    }

    // How it ends

    public static bool UpdateDeadPatternAlpha(GmEnemy enemy, float elapsed)
    {
        const float fadeFrames = 10f;
        // Half faded at state time 5; at 10 it reaches 0 and the update reports the end.
        float alpha = 1f - enemy.Behavior!.StateTime / fadeFrames;
        enemy.Alpha = enemy.SubAlpha = MathF.Max(alpha, 0f);
        return alpha <= 0f;
    }

    /// <summary>Bursts into its dots.</summary>
    public static bool UpdateDeadPatternPolySpriteSpread(GmEnemy enemy, float elapsed)
    {
        const float shrinkFrames = 15f;
        const float endFrame = 30f;
        StgObjBehavior behavior = enemy.Behavior!;
        if (enemy.DrawEntity?.m_poly_sprite == null || behavior.StateTime >= endFrame) return true;
        // Shrinks to nothing by state time 15, then waits until 30 while the pieces fly.
        enemy.Scale = enemy.ScaleOrigin * (1f - MathF.Min(behavior.StateTime / shrinkFrames, 1f));
        // What follows must happen once; the other updates only shrink the enemy.
        if (behavior.StateCount != 1) return false;
        enemy.SetupPolySpriteSpread(kSpreadTypeTable[VclRandom.RandiUniform(kSpreadTypeTable.Length)]);
        // Must precede the particles: CreateDot takes its size from PolySpriteRectSize, which this
        // enlarges.
        CoolDots(enemy, shrinkFrames);
        GmVfxHelper.CreateBurst(enemy.GetGlobalPos2f(), enemy.SpreadColor);
        if (HasManyParticles) CreateParticleExplosionSmall(enemy);
        return false;
    }

    /// <summary>They leave larger and pale, like sparks.</summary>
    private static void CoolDots(GmEnemy enemy, float frames)
    {
        const float growth = 1.7f;
        // Multiplies the current size, so a second call would enlarge the dots again.
        enemy.PolySpriteRectSize *= growth;
        Color4f cold = enemy.SpreadColor;
        // Three quarters of the way to white, from where the action returns to the spread color.
        enemy.Color = Color4f.Lerp(cold, Color4f.White, 0.75f);
        enemy.RunAction(enemy.ActionColorTo(cold, frames));
    }

    private static VclAction EaseIn(VclAction tween)
    {
        tween.TimingMode = VclActionTimingMode.kEaseIn;
        return tween;
    }
}
