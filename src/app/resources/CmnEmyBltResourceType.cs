/*
 * Numbers the enemy shots: up to kBlts by shape and colour, then the beam parts.
 */
namespace Quorvane.App;

public enum CmnEmyBltResourceType
{
    kBeamCore = 75,
    kBeamCoreChain = 76,
    kBeamBase = 77,
    kBeamRoot = 78,
    kBeamHead = 79,
    kBeamOver = 80,
    kNum = 81,
    kBlts = 74,
}
