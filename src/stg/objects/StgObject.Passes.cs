/*
 * Draws one object in up to five passes, with m_attr choosing between its texture and its poly
 * sprite. Each preparation looks only at the kind of drawing, so even a hidden object can set the
 * state for its list, while the drawing methods go through IsDrawn and skip hidden ones. The
 * matching preparation has to come before the draws, which rely on the state it leaves in VcgDraw
 * or the sprite.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>
/// The passes in the order in which they are drawn. A preparation sets the state that all objects of a list share; the
/// drawer asks one object after the other for it until one returns true.
/// </summary>
public abstract partial class StgObject
{
    protected const float kFaintestColor = 0.001f;

    /// <summary>
    /// The texture is added to what lies below. The base class draws nothing in this pass; a class
    /// with a back glow overrides DrawBackGlow.
    /// </summary>
    public virtual bool PresetDrawBackGlow()
    {
        if (!HasAttr(Attribute.kDrawSprite2d | Attribute.kDrawTexture)) return false;
        PresetTexture(VcgBlendMode.kAdd);
        return true;
    }

    public virtual void DrawBackGlow()
    {
    }

    public virtual bool PresetDrawLayer1()
    {
        if (!HasAttr(Attribute.kDrawPolySprite)) return false;
        m_draw_entity!.m_poly_sprite!.PresetDraw();
        return true;
    }

    public virtual void DrawLayer1()
    {
        if (IsDrawn(Attribute.kDrawPolySprite)) m_draw_entity!.m_poly_sprite!.Draw();
    }

    public virtual bool PresetDraw()
    {
        if (HasAttr(Attribute.kDrawTexture))
        {
            PresetTexture(VcgBlendMode.kNormal);
            return true;
        }
        if (!HasAttr(Attribute.kDrawPolySpriteTexture)) return false;
        m_draw_entity!.m_poly_sprite!.PresetDrawTexture();
        return true;
    }

    public virtual void Draw()
    {
        if (IsDrawn(Attribute.kDrawTexture))
        {
            // Leaves before ForceAppend is set, so an object too faint to see doesn't open a draw
            // for others to join.
            if (m_draw_color.a <= kFaintestColor) return;
            m_draw_entity!.Draw(m_draw_pos, m_scale, m_rotation, m_draw_color.ToU32());
            VcgDraw.ForceAppend = true; // the rest of the list joins this draw
        }
        else if (IsDrawn(Attribute.kDrawPolySpriteTexture))
        {
            m_draw_entity!.m_poly_sprite!.DrawTexture();
        }
    }

    public virtual bool PresetDrawFrontGlow()
    {
        if (!HasAttr(Attribute.kDrawPolySpriteTexture)) return false;
        m_draw_entity!.m_poly_sprite!.PresetDrawTextureFrontGlow();
        return true;
    }

    public virtual void DrawFrontGlow()
    {
        if (IsDrawn(Attribute.kDrawPolySpriteTexture)) m_draw_entity!.m_poly_sprite!.DrawTextureFrontGlow();
    }

    public virtual bool PresetDrawFrontGlowLayer1()
    {
        if (!HasAttr(Attribute.kDrawPolySprite)) return false;
        m_draw_entity!.m_poly_sprite!.PresetDrawFrontGlow();
        return true;
    }

    public virtual void DrawFrontGlowLayer1()
    {
        if (IsDrawn(Attribute.kDrawPolySprite)) m_draw_entity!.m_poly_sprite!.DrawFrontGlow();
    }

    /// <summary>
    /// One comparison for two conditions: the mask keeps both bits, and the result equals kind only
    /// when kind is set and kNotDraw is not.
    /// </summary>
    private bool IsDrawn(Attribute kind) => (m_attr & (kind | Attribute.kNotDraw)) == kind;

    protected void PresetTexture(VcgBlendMode blend)
    {
        // Keeps the first object of this list from joining a draw made with the previous program,
        // texture or blend.
        VcgDraw.ForceAppend = false;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Texture = m_draw_entity?.m_texture_index ?? 0;
        VcgDraw.Blend = blend;
    }
}
