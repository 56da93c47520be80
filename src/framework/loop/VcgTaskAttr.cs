/*
 * Bits by which VcgTaskList spares kSystem tasks in KillAll and rests skipped kinds.
 */
namespace Quorvane.Framework;

[Flags]
public enum VcgTaskAttr : uint
{
    kSystem = 1,
    kUpdate = 2,
    kDraw = 4,
}
