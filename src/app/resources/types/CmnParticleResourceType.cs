/*
 * Indices 0 to 3 without a gap and without a kNum.
 */
namespace Quorvane.App;

public enum CmnParticleResourceType
{
    kLine = 0,
    kSphere = 1,
    kTriangle = 2,
    kRectangle = 3,
}
