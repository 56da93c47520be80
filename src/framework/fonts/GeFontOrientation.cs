/*
 * Selects the turn that ToAngle adds to a text's own angle.
 */
namespace Quorvane.Framework;

public enum GeFontOrientation
{
    kPortrait = 0,
    kLandscapeLeft = 1,
    kLandscapeRight = 2,
}
