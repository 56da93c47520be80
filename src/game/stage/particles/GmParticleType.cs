/*
 * Particle shapes, whose numbers GmParticle casts straight to CmnParticleResourceType, so both
 * must agree.
 */
namespace Quorvane.Game;

public enum GmParticleType
{
    kLine = 0,
    kSphere = 1,
    kTriangle = 2,
    kRectangle = 3,
    kNum = 4,
}
