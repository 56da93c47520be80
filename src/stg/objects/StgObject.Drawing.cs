/*
 * Keeps an object's colours and works out where and in which colour it is drawn.
 * SetDrawingDefaults puts the fields to their starting values and SetupDrawing then takes over
 * what the draw entity has, so they must run in that order. Each frame ApplyDrawing picks the
 * colour, has CalcDrawPos fix the place if no update did so before, and passes both on to a poly
 * sprite if there is one. The static colours are shared by all objects.
 */
namespace Quorvane.Stg;

public abstract partial class StgObject
{
    public const float kStgObjGlowAlphaNormal = 0.25f;

    private static Color4f s_glow_color = Color4f.Red;
    private static Color4f s_tex_glow_color = Color4f.Green;
    private static Color4f s_damage_color = Color4f.Red;
    private static Color4f s_damage_sub_color = Color4f.Red;

    /// <summary>The colours of a hit.</summary>
    public Color4f DamageColor;
    public Color4f DamageSubColor;

    /// <summary>Where the object is drawn, from where it is.</summary>
    public Vector2 OffsetPos;

    protected Color4f m_color;
    protected Color4f m_sub_color;
    protected Color4f m_spread_color;
    protected Color4f m_draw_color;
    protected Point3f m_draw_pos;
    /// <summary>
    /// Comes from the draw entity; CalcDrawPos adds OffsetPos and not this.
    /// </summary>
    protected Vector2 m_offset;
    protected float m_poly_sprite_rect_size;
    protected bool m_is_update_poly_sprite_dot = true;

    /// <summary>
    /// True from the moment m_draw_pos is fixed until the drawing has used it.
    /// </summary>
    private bool m_is_calc_draw_pos;

    public StgDrawEntity? DrawEntity => m_draw_entity;

    public float PolySpriteRectSize
    {
        get => m_poly_sprite_rect_size;
        set => m_poly_sprite_rect_size = value;
    }

    public Color4f Color
    {
        get => m_color;
        set => m_color = value;
    }

    public Color4f SubColor
    {
        get => m_sub_color;
        set => m_sub_color = value;
    }

    public float Alpha
    {
        get => m_color.a;
        set => m_color.a = value;
    }

    public float SubAlpha
    {
        get => m_sub_color.a;
        set => m_sub_color.a = value;
    }

    /// <summary>
    /// A value set from outside lasts only until ApplyDrawing picks the colour again.
    /// </summary>
    public Color4f DrawColor
    {
        get => m_draw_color;
        set => m_draw_color = value;
    }

    public Color4f SpreadColor
    {
        get => m_spread_color;
        set => m_spread_color = value;
    }

    /// <summary>
    /// Puts the shared colours back to the values they start with, undoing what a stage has set.
    /// </summary>
    public static void SetupStgObjectSystem()
    {
        SetDefaultParam(Color4f.Red, Color4f.Red);
        SetCommonParam(Color4f.Red, Color4f.Green);
    }

    /// <summary>The colours of a hit for objects that come from now on.</summary>
    public static void SetDefaultParam(Color4f damageColor, Color4f damageSubColor)
    {
        s_damage_color = damageColor;
        s_damage_sub_color = damageSubColor;
    }

    /// <summary>The glow of all objects, which follows the stage's colours.</summary>
    public static void SetCommonParam(Color4f glowColor, Color4f texGlowColor)
    {
        s_glow_color = glowColor;
        s_tex_glow_color = texGlowColor;
    }

    /// <summary>Fixes place and colours of this frame's drawing.</summary>
    public virtual void ApplyDrawing()
    {
        // During a hit the flash replaces the whole colour, alpha included, and m_color stays
        // untouched for the frames after.
        m_draw_color = HasAttr(Attribute.kDamageColor) ? DamageColor : m_color;
        CalcDrawPos();
        // Comes after colour and place, which have to be settled for this frame first.
        if (m_draw_entity?.m_poly_sprite != null) ApplyPolySprite(m_draw_entity.m_poly_sprite);
        // Opens the next frame: if this stayed true, CalcDrawPos would return early and the object
        // would be drawn at its old place.
        m_is_calc_draw_pos = false;
    }

    private void SetupDrawing(Point3f pos)
    {
        // Without an entity the defaults stay and no drawing attribute is set.
        if (m_draw_entity == null) return;
        m_offset = m_draw_entity.m_offset;
        // Index 0 stands for no texture.
        bool isTextured = m_draw_entity.m_texture_index != 0;
        // Without a poly sprite the texture is drawn alone, and with neither there is nothing to
        // mark.
        if (m_draw_entity.m_poly_sprite == null)
        {
            if (isTextured) m_attr |= Attribute.kDrawTexture;
            return;
        }
        // Starts the sprite at the object's own position, so nothing of an earlier place remains
        // in it.
        m_draw_entity.m_poly_sprite.ResetWithPos(pos);
        m_poly_sprite_rect_size = m_draw_entity.m_poly_sprite_rect_size;
        // Only adds bits, so the object's other attributes survive; a textured sprite gets both.
        m_attr |= isTextured ? Attribute.kDrawPolySprite | Attribute.kDrawPolySpriteTexture : Attribute.kDrawPolySprite;
    }

    /// <summary>Once a frame: by the first update after the last drawing, or else by the drawing itself.</summary>
    private void CalcDrawPos()
    {
        // The first call in a frame wins: a move after it shows in the next frame.
        if (m_is_calc_draw_pos) return;
        // The offset shifts only x and y: (10, 20, 5) with an offset of (2, -3) is drawn at (12,
        // 17, 5).
        m_draw_pos = new Point3f(m_pos.x + OffsetPos.X, m_pos.y + OffsetPos.Y, m_pos.z);
        m_is_calc_draw_pos = true;
    }

    /// <summary>
    /// Would wipe m_offset and the sprite's size if it ran after SetupDrawing.
    /// </summary>
    private void SetDrawingDefaults()
    {
        DamageColor = s_damage_color;
        DamageSubColor = s_damage_sub_color;
        OffsetPos = Vec2f.Zero;
        m_color = Color4f.White;
        m_sub_color = Color4f.White;
        m_spread_color = default;
        m_draw_color = default;
        m_draw_pos = Point3f.Zero;
        m_offset = Vec2f.Zero;
        m_poly_sprite_rect_size = 0f;
        // Makes the next CalcDrawPos work out the place afresh instead of keeping the zero set
        // above.
        m_is_calc_draw_pos = false;
    }
}
