/*
 * Bits of a notification; kKILL also makes the step set RequestKill.
 */
namespace Quorvane.Stg;

[Flags]
public enum BLA_ACTION_NOTIFY_FLAG : uint
{
    kKILL = 1,
    kSYSTEM_MASK = 0xff,
}
