/*
 * Sets shader and texture once, from the first particle, and draws the whole list with them.
 */
using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>Draws the particles of a play at once.</summary>
public static class GmParticleRenderer
{
    public static void Draw(VclBuffer<GmParticle> buf, VcgBlendMode blend)
    {
        // The setup below needs a first particle.
        if (buf.Count == 0) return;
        buf[0].PresetDraw();
        // Must follow PresetDraw, which sets a blend of its own.
        VcgDraw.Blend = blend;
        for (int i = 0; i < buf.Count; i++)
        {
            if (!buf[i].IsRemoving) buf[i].Draw();
        }
    }
}
