/*
 * A single index, 0, and no kNum to count it.
 */
namespace Quorvane.App;

public enum CmnMenuResourceType
{
    kBackground = 0,
}
