/*
 * Tearing the list down sends its particles back to their pool and releases their parents.
 */
namespace Quorvane.Game;

/// <summary>The world's list of particles.</summary>
public sealed class GmParticleFlipArray(int capacity) : VclFlipArray<GmParticle>(capacity)
{
    public override void TearDown()
    {
        for (int i = 0; i < Count; i++) Item(i).TearDown();
    }
}
