/*
 * Draws enemy shots bucket by bucket, skipping those that are being removed or lie outside the
 * drawing area. The static method sets the state once for each bucket that isn't empty, and the
 * shots then draw themselves with it, pulsing by their age.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Stg;

namespace Quorvane.Game;

public abstract partial class GmEmyBlt
{
    private const float kLongestStreak = 1.8f; // of a shot that has just left: longer ones would look like one rope

    /// <summary>Draws the buckets from the lowest up, each with one state.</summary>
    public static void Draw(VclBuffer<GmEmyBlt>[] buffers)
    {
        Vector2 tl = GmWorld.Instance.DrawingAreaTL;
        Vector2 br = GmWorld.Instance.DrawingAreaBR;
        // One texture is set for all shots, so their pictures are expected to lie in that of
        // resource 0.
        uint texture = CmnDrawEntityBuf.GetDrawEntity((CmnEmyBltResourceType)0).m_texture_index;
        foreach (VclBuffer<GmEmyBlt> bullets in buffers)
        {
            int count = bullets.Count;
            if (count == 0) continue;
            VcgDraw.Program = VcgShaderProgram.kTexture0;
            VcgDraw.Texture = texture;
            VcgDraw.Blend = VcgBlendMode.kNormal;
            VcgDraw.ForceAppend = false;
            GmEmyBlt[] array = bullets.Array;
            for (int i = 0; i < count; i++)
            {
                GmEmyBlt bullet = array[i];
                if (bullet.m_is_removing || GmWorldDefinition.IsOutOfWorldRange(tl, br, bullet.m_rect)) continue;
                bullet.Draw();
            }
        }
    }

    /// <summary>Only a ring is left of a shot that can't hurt any more.</summary>
    public override void Draw()
    {
        if (HasAttr(Attribute.kNotDraw)) return;
        bool isOver = WaitChangeItem || IsDead || HasAttr(Attribute.kSuicide);
        StgDrawEntity entity = isOver ? s_over_draw_entity! : m_draw_entity!;
        GmEmyBltSpec spec = m_blt_spec;
        int phase = (int)(m_time * spec.PulseSpeed);
        float cos = VclMath.Cos(phase) * 0.5f + 0.5f;
        // Both waves run from 0 to 1. Stretched in turns, height follows the sine, a quarter turn
        // from the width; otherwise both swell together.
        float other = spec.IsStretchedInTurns ? VclMath.Sin(phase) * 0.5f + 0.5f : cos;
        float length = MathF.Min(m_scale.Y, kLongestStreak * ScaleOrigin.Y);
        // The pulse is a size, made into a scale by the inverse size: 4 more on a picture 40 wide
        // adds 0.1.
        var scale = new Vector2(
            m_scale.X + cos * spec.PulseWidth * entity.m_size_inv.X,
            length + other * spec.PulseHeight * entity.m_size_inv.Y);
        Color4f color = isOver ? new Color4f(m_change_item_color, m_color.a) : m_color;
        entity.Draw(m_pos, scale, m_rotation, color.ToU32());
        VcgDraw.ForceAppend = true;
    }
}
