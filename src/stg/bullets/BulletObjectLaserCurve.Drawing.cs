/*
 * Draws a curved laser from its nodes, of which index 0 is the head, either as one picture per
 * node or as a connected band. For the band, DrawConnection lays the head cap, a quad between each
 * two neighbouring nodes, and the tail cap. One quad array and one v value are handed from step to
 * step, the near edge of a quad becoming the far edge of the next, so the order from head to tail
 * must be kept.
 */
using Quorvane.Framework;

namespace Quorvane.Stg;

/// <summary>
/// The band is a strip of quads along the nodes, with a cap of half the object's height at either end. The picture's
/// upper edge lies at the head.
/// </summary>
public partial class BulletObjectLaserCurve
{
    private const int kFarLeft = 0;
    private const int kFarRight = 1;
    private const int kNearRight = 2;
    private const int kNearLeft = 3;

    public override void ApplyDrawing()
    {
    }

    public override void DrawBackGlow()
    {
    }

    public override void Draw()
    {
        if (m_node_use == 0 || !HasAttr(Attribute.kDrawTexture)) return;
        PresetTexture(Blend);
        if (m_laser_type == BulletObjectLaserCurveType.kBeads) DrawBeads(m_draw_entity!);
        else DrawConnection(m_color, m_size);
    }

    /// <summary>Also for subclasses that lay a second, wider or darker band under the first.</summary>
    protected void DrawConnection(Color4f color, Vector2 size)
    {
        // A shared work array that holds the last edge between the steps, so nothing called in
        // between may write to it. At least one node is needed: the fade divides by m_node_use,
        // and the tail reads the last node.
        Vector2[] quad = VclVec2fWork.Array4;
        Vector2 half = size / 2f;
        float length = half.Y;
        float v = m_draw_entity!.m_uv1.Y;
        BeginHead(quad, half);
        DrawQuad(quad, color, color.a, length, ref v);
        VcgDraw.ForceAppend = true;

        // With a FadeRate of 1 and five nodes each step takes 0.2, so alpha runs from 1 at the
        // head to 0.2 at the last node, and the tail cap keeps that.
        float fade = FadeRate / m_node_use;
        for (int i = 1; i < m_node_use; i++)
        {
            length += m_node_buf[i - 1].m_dist;
            NextQuad(quad, half.X, i);
            float near_alpha = MathF.Max(color.a - fade, 0f);
            DrawQuad(quad, color, near_alpha, length, ref v);
            color.a = near_alpha;
        }
        NextTail(quad, half.Y);
        DrawQuad(quad, color, color.a, length + half.Y, ref v);
    }

    /// <summary>The same picture at every node, whatever the laser looks like otherwise.</summary>
    protected void DrawAsBeads(StgDrawEntity bead)
    {
        PresetTexture(Blend);
        // Set after PresetTexture, so that the bead's picture is the one in use.
        VcgDraw.Texture = bead.m_texture_index;
        DrawBeads(bead);
    }

    private void DrawBeads(StgDrawEntity bead)
    {
        uint color = m_color.ToU32();
        Vector2 scale = m_size / bead.m_size;
        for (int i = 0; i < m_node_use; i++)
        {
            bead.Draw(m_node_buf[i].m_pos, m_pos.z, scale, m_node_buf[i].m_rotation, color);
            VcgDraw.ForceAppend = true;
        }
    }

    private void BeginHead(Vector2[] quad, Vector2 half)
    {
        SetNearEdge(quad, half.X, 0);
        Vector2 ahead = GetAhead(0) * half.Y;
        quad[kFarLeft] = quad[kNearLeft] + ahead;
        quad[kFarRight] = quad[kNearRight] + ahead;
    }

    private void NextQuad(Vector2[] quad, float halfWidth, int index)
    {
        // The old near edge has to be copied before it is overwritten. Sharing it keeps the band
        // closed where it bends.
        quad[kFarLeft] = quad[kNearLeft];
        quad[kFarRight] = quad[kNearRight];
        SetNearEdge(quad, halfWidth, index);
    }

    private void NextTail(Vector2[] quad, float halfHeight)
    {
        Vector2 ahead = GetAhead(m_node_use - 1) * halfHeight;
        quad[kFarLeft] = quad[kNearLeft];
        quad[kFarRight] = quad[kNearRight];
        // The near edge still lies on the last node; moving it back by half the height makes the
        // cap behind it.
        quad[kNearLeft] -= ahead;
        quad[kNearRight] -= ahead;
    }

    private void SetNearEdge(Vector2[] quad, float halfWidth, int index)
    {
        // (cos, sin) points across the node's direction. At angle 0 with a half width of 8, a node
        // at (50, 60) has its edge from (42, 60) to (58, 60).
        Vector2 side = VclMath.CosSin(m_node_buf[index].m_rotation) * halfWidth;
        quad[kNearLeft] = m_node_buf[index].m_pos - side;
        quad[kNearRight] = m_node_buf[index].m_pos + side;
    }

    private Vector2 GetAhead(int index) => RotationToVec(m_node_buf[index].m_rotation, 1f);

    /// <summary>Fading bands need a colour for either edge and so the stream that has them.</summary>
    private void DrawQuad(Vector2[] quad, Color4f color, float near_alpha, float length, ref float v)
    {
        var uv1 = new Vector2(m_draw_entity!.m_uv1.X, v);
        // length reaches from the tip of the head cap to this quad's near edge. With half a height
        // of 8 and three nodes 10 apart it is 8, 18, 28 and 36; for a total of 36 the last quad
        // ends exactly on the picture's lower edge.
        v = VclMath.Lerpf(m_draw_entity.m_uv1.Y, m_draw_entity.m_uv2.Y, length / m_total_len);
        var uv2 = new Vector2(m_draw_entity.m_uv2.X, v);
        if (FadeRate == 0f)
        {
            VcgDrawUtil.DrawRectVertex2dRectTex1(quad, m_pos.z, color.ToU32(), uv1, uv2);
            return;
        }
        // The far colour is packed before alpha changes to that of the near edge.
        uint far = color.ToU32();
        color.a = near_alpha;
        VcgDrawUtil.DrawRectVertex2dTex1Color2(quad, m_pos.z, far, color.ToU32(), uv1, uv2);
    }
}
