/*
 * Slots cast to indices into VcgEvent's two touches; kNum lies past them.
 */
namespace Quorvane.Framework;

public enum VcgEventMouse
{
    kLeft = 0,
    kRight = 1,
    kNum = 2,
}
