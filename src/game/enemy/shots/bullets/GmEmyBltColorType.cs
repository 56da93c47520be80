/*
 * Indexes the colour tables of GmEmyBlt, and kNum spaces the shapes in GetResourceType: a kCyan kV
 * is 1 + 2 * 5 = 11.
 */
namespace Quorvane.Game;

public enum GmEmyBltColorType
{
    kMagenta = 0,
    kCyan = 1,
    kBlackRed = 2,
    kBlackGreen = 3,
    kPurple = 4,
    kNum = 5,
}
