/*
 * Gives the object's poly sprite its position, colours and glow, and sets its dots flying when the
 * object bursts. SetupPolySpriteSpread writes a velocity into each dot once; after that
 * UpdatePolySprite, called at the end of each movement, lets the sprite advance them.
 * ApplyPolySprite copies the look, which depends on damage, death, the kSpread flag and the
 * behaviour's state.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

public abstract partial class StgObject
{
    private const float kAppearGlow = 0.1f;
    private const float kDamageGlow = 0.2f;
    private const float kSpreadGlow = 0.8f;
    private const float kDeadGlow = 0.05f;
    private const float kTextureGlow = 0.15f;
    private const float kDamageTextureGlow = 0.05f;

    /// <summary>Bursts the object into its dots.</summary>
    public void SetupPolySpriteSpread(StgPolySpriteSpreadType type)
    {
        // Colour and flag are set even without a sprite, so the object counts as spread either
        // way. The glow methods below read the flag.
        m_color = m_spread_color;
        m_attr |= Attribute.kSpread;
        GePolySprite? sprite = m_draw_entity?.m_poly_sprite;
        if (sprite == null) return;
        Span<GePolySpritePixelRuntime> dots = sprite.GetRuntimeData().AsSpan(0, sprite.GetPixelCnt());
        for (int i = 0; i < dots.Length; i++)
        {
            // Has to look at m_vel before the next line replaces it. In a second burst this sets
            // the rate to 0 for the dots that the first one set moving.
            if (!dots[i].m_vel.IsZero()) dots[i].m_alpha_rate = 0f; // knocked loose before
            // Types without a pattern give null, and the dot keeps the velocity it had.
            dots[i].m_vel = CalcSpreadVelocity(type, dots[i].m_pos, i % 2 == 0) ?? dots[i].m_vel;
        }
    }

    /// <summary>
    /// Split types move the two halves along the axis on which they are told apart, so they part;
    /// tear types move them along the other axis, so they slide past each other. A Rev type swaps
    /// the signs, which drives split halves through each other. Even and odd dots get different
    /// speeds in kRandom and kOut, which makes two layers.
    /// </summary>
    private static Vector2? CalcSpreadVelocity(StgPolySpriteSpreadType type, Vector2 pos, bool isEven) => type switch
    {
        StgPolySpriteSpreadType.kRandom => RandomVector(isEven ? 5f : 2.5f),
        StgPolySpriteSpreadType.kOut =>
            pos * (isEven ? VclRandom.RandfBound(0.05f, 0.1f) : VclRandom.RandfBound(0.01f, 0.075f)),
        StgPolySpriteSpreadType.kOutY =>
            pos * VclRandom.RandfBound(0.05f, 0.1f) - new Vector2(0f, VclRandom.RandfBound(1f, 1.5f)),
        StgPolySpriteSpreadType.kSplitHorizontal => new Vector2(0f, RandomAway(pos.Y > 0f)),
        StgPolySpriteSpreadType.kSplitHorizontalRev => new Vector2(0f, RandomAway(pos.Y <= 0f)),
        StgPolySpriteSpreadType.kSplitVertical => new Vector2(RandomAway(pos.X > 0f), 0f),
        StgPolySpriteSpreadType.kSplitVerticalRev => new Vector2(RandomAway(pos.X <= 0f), 0f),
        StgPolySpriteSpreadType.kTearVertical => new Vector2(0f, RandomAway(pos.X > 0f)),
        StgPolySpriteSpreadType.kTearVerticalRev => new Vector2(0f, RandomAway(pos.X <= 0f)),
        StgPolySpriteSpreadType.kTearHorizontal => new Vector2(RandomAway(pos.Y > 0f), 0f),
        StgPolySpriteSpreadType.kTearHorizontalRev => new Vector2(RandomAway(pos.Y <= 0f), 0f),
        StgPolySpriteSpreadType.kQuarter => new Vector2(CalcQuarterSpeed(pos.X), CalcQuarterSpeed(pos.Y)),
        _ => null,
    };

    private static Vector2 RandomVector(float range)
    {
        float x = VclRandom.RandfBound(-range, range);
        return new Vector2(x, VclRandom.RandfBound(-range, range));
    }

    private static float RandomAway(bool isPositive) =>
        isPositive ? VclRandom.RandfBound(2f, 8f) : VclRandom.RandfBound(-2f, -8f);

    /// <summary>The nearer to the middle, the faster, within bounds.</summary>
    private static float CalcQuarterSpeed(float distance) => PushAway(16f / PushAway(distance, 8f), 1.5f);

    /// <summary>
    /// Keeps the sign and raises the size to at least least; 0 counts as positive. For
    /// CalcQuarterSpeed this rules out a division by zero and bounds the speed: distance 0 or 4
    /// gives 16 / 8 = 2, distance -10 gives -1.6, and distance 20 gives 0.8, raised to 1.5.
    /// </summary>
    private static float PushAway(float value, float least) =>
        value >= 0f ? MathF.Max(value, least) : MathF.Min(value, -least);

    private void UpdatePolySprite(float e)
    {
        GePolySprite? sprite = m_draw_entity?.m_poly_sprite;
        if (sprite == null) return;
        // CalcDrawPos has just run in Update, so the sprite advances from this frame's position.
        sprite.Pos = m_draw_pos;
        sprite.Update(e, m_is_update_poly_sprite_dot);
    }

    private void ApplyPolySprite(GePolySprite sprite)
    {
        // Damage colours take precedence over those for dying or appearing. Update clears the flag
        // whenever it runs, so they last only while hits renew it.
        bool isHit = HasAttr(Attribute.kDamageColor);
        sprite.Offset = m_offset;
        sprite.Rotation = m_rotation;
        sprite.Color = m_draw_color;
        sprite.GlowColor = isHit ? CalcDamageGlowColor() : new Color4f(s_glow_color, s_glow_color.a * CalcGlowRate());
        sprite.GlowBlend = VcgBlendMode.kAdd;
        sprite.TextureColor = isHit ? DamageSubColor : m_sub_color;
        sprite.TextureGlowColor = new Color4f(s_tex_glow_color, isHit ? kDamageTextureGlow : CalcTextureGlow());
        sprite.TextureScale = m_scale;
    }

    private Color4f CalcDamageGlowColor()
    {
        var glow = new Color4f(
            s_glow_color.r + DamageColor.r * kStgObjGlowAlphaNormal,
            s_glow_color.g + DamageColor.g * kStgObjGlowAlphaNormal,
            s_glow_color.b + DamageColor.b * kStgObjGlowAlphaNormal,
            s_glow_color.a * kDamageGlow);
        // The sums of two colours can leave the valid range.
        glow.Clamp();
        return glow;
    }

    private float CalcGlowRate()
    {
        // Death is tested first, so the behaviour's state matters only for the living. kSpread
        // changes nothing before the object is dead.
        if (IsDead) return HasAttr(Attribute.kSpread) ? kSpreadGlow : kDeadGlow;
        return m_behavior is { State: StgObjBehaviorStateType.kAppear } ? kAppearGlow : kStgObjGlowAlphaNormal;
    }

    private float CalcTextureGlow() => IsDead && !HasAttr(Attribute.kSpread) ? 0f : kTextureGlow;
}
