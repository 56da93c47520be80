using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>Draws the particles of a play.</summary>
public static class GmParticleRenderer
{
    public static void Draw(VclBuffer<GmParticle> buf, VcgBlendMode blend)
    {
    }
}
