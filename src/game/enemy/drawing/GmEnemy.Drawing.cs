/*
 * Draws one bucket of enemies per call. In each pass a preset method writes the shared VcgDraw
 * state, and its result tells the loop whether that state holds for the rest of the bucket (true)
 * or the next enemy must be asked again (false). DrawBody then looks at the program the preset
 * left behind: ordinary bodies are drawn at once, fading ones go to GmEnemyBodies with the colour
 * in s_body_fade_color.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Ui;

namespace Quorvane.Game;

/// <summary>
/// Dots, bodies and outlines, a bucket at a time. A body that flashes takes a colour of its own into the program, so
/// those are collected in <see cref="GmEnemyBodies"/> and drawn together.
/// </summary>
public partial class GmEnemy
{
    private static readonly Color4f kDamageFadeColor = new(1f, 0.24f, 0.05f, 0.78f);
    private static readonly Color4f kDamageFadeColorMono = new(0.4313726f, 0.4313726f, 0.4313726f, 1f);

    /// <summary>
    /// Handed from PresetFade to DrawBody; it belongs to the current enemy only while the program
    /// is kTexture0_Fade.
    /// </summary>
    private static Color4f s_body_fade_color;

    private StgDrawEntity? m_outline_draw_entity;

    /// <summary>Draws the body white.</summary>
    public void SetWhiteFade(bool flag) =>
        m_emy_attr = flag ? m_emy_attr | EmyAttr.kDrawWhiteFade : m_emy_attr & ~EmyAttr.kDrawWhiteFade;

    public static void DrawPolySprite(VclBuffer<GmEnemy> buf, int layer)
    {
        bool isPrepared = false;
        for (int i = 0; i < buf.Count; i++)
        {
            GmEnemy enemy = buf[i];
            if (enemy.IsRemoving || !enemy.m_is_update_poly_sprite_dot) continue;
            // Enemies that are skipped don't prepare anything, so the first one drawn does.
            if (!isPrepared) isPrepared = enemy.PresetDrawLayer1();
            enemy.DrawLayer1();
        }
    }

    /// <summary>The layers of a frame come in rising order.</summary>
    public static void DrawBody(VclBuffer<GmEnemy> buf, int layer)
    {
        bool isPrepared = false;
        int flashing = 0;
        for (int i = 0; i < buf.Count; i++)
        {
            GmEnemy enemy = buf[i];
            if (enemy.IsRemoving || enemy.m_draw_entity is not { m_texture: not null, m_poly_sprite: not null }) continue;
            if (!isPrepared) isPrepared = enemy.PresetDraw();
            // The program is the signal that PresetDraw chose a fade, so nothing may change it
            // between the two.
            if (VcgDraw.Program != VcgShaderProgram.kTexture0_Fade)
            {
                enemy.Draw();
            }
            else if (!enemy.HasAttr(Attribute.kNotDraw))
            {
                // This path bypasses Draw, hence the check of kNotDraw above.
                GmEnemyBodies.Add(enemy.m_draw_entity, s_body_fade_color);
                flashing++;
            }
        }
        // The count has to match the number of Add calls for this layer, or later layers would
        // start at the wrong body.
        GmEnemyBodies.EndLayer(layer, flashing);
    }

    public override bool PresetDrawLayer1()
    {
        if (!base.PresetDrawLayer1()) return false;
        if (IsDrawnMono) SysMonochromeController.Instance.Apply();
        return true;
    }

    /// <summary>With good graphics every enemy is asked, since any of them may flash.</summary>
    public override bool PresetDraw()
    {
        // Below high quality there is no flash, mono or white fade here, and one preset can serve
        // the whole bucket.
        if (ApMain.Instance.GraphicsQuality < ApGraphicsQuality.kHigh) return base.PresetDraw();
        // The order is the precedence: a hit shows over mono, and mono over the white fade.
        bool isHit = HasAttr(Attribute.kDamageColor);
        if (isHit)
        {
            PresetFade(IsDrawnMono ? kDamageFadeColorMono : kDamageFadeColor);
        }
        else if (IsDrawnMono)
        {
            PresetTexture(VcgBlendMode.kNormal);
            SysMonochromeController.Instance.Apply();
        }
        else if ((m_emy_attr & EmyAttr.kDrawWhiteFade) != 0)
        {
            PresetFade(Color4f.White);
        }
        else
        {
            // The result is dropped on purpose, because the next enemy may need another state.
            base.PresetDraw();
        }
        return false;
    }

    public bool PresetDrawOutline() => PresetDrawOutline(VcgBlendMode.kAdd);

    public bool PresetDrawOutlineInTheWorld() => PresetDrawOutline(VcgBlendMode.kNormal);

    public void DrawOutline(uint color)
    {
        m_outline_draw_entity?.Draw(m_draw_pos, m_scale, m_rotation, color);
        VcgDraw.ForceAppend = true; // all outlines share a texture
    }

    private bool PresetDrawOutline(VcgBlendMode blend)
    {
        // Without an outline the draw state stays untouched.
        if (m_outline_draw_entity == null) return false;
        VcgDraw.Blend = blend;
        VcgDraw.Program = VcgShaderProgram.kTexture0;
        VcgDraw.Texture = m_outline_draw_entity.m_texture_index;
        VcgDraw.ForceAppend = false;
        return true;
    }

    private static void PresetFade(Color4f color)
    {
        // Blend and texture aren't needed here, as GmEnemyBodies sets them when it draws.
        VcgDraw.Program = VcgShaderProgram.kTexture0_Fade;
        s_body_fade_color = color;
    }
}
