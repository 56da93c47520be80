/*
 * Indices 74 to 80, with kNum one past the last.
 */
namespace Quorvane.App;

public enum CmnEmyBltResourceType
{
    kBlts = 74,
    kBeamCore = 75,
    kBeamCoreChain = 76,
    kBeamBase = 77,
    kBeamRoot = 78,
    kBeamHead = 79,
    kBeamOver = 80,
    kNum = 81,
}
