/*
 * Orders the graphics levels so that a higher number means higher quality.
 */
namespace Quorvane.App;

public enum ApGraphicsQuality
{
    kLowest = 0,
    kLow = 1,
    kMedium = 2,
    kHigh = 3,
    kHighest = 4,
}
