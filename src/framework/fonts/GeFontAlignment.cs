/*
 * Tells whether a queued line begins at, centres on or ends at its position.
 */
namespace Quorvane.Framework;

internal enum GeFontAlignment : byte
{
    kLeft,
    kCenter,
    kRight,
}
