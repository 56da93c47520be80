/*
 * Numbers three button orientations from 0, so kNum equals their count.
 */
namespace Quorvane.Ui;

public enum SysUIButtonOrientation
{
    kPortrait = 0,
    kLandscapeLeft = 1,
    kLandscapeRight = 2,
    kNum = 3,
}
