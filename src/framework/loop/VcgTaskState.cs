/*
 * Any set bit makes VcgTaskList skip the task; kDead also removes it after the run.
 */
namespace Quorvane.Framework;

[Flags]
public enum VcgTaskState : uint
{
    kDead = 1,
    kPause = 2,
}
