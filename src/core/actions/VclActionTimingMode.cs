/*
 * Names the easing curves for timing; the default value is kLinear.
 */
namespace Quorvane.Core;

public enum VclActionTimingMode
{
    kLinear = 0,
    kEaseIn = 1,
    kEaseOut = 2,
    kEaseInEaseOut = 3,
}
