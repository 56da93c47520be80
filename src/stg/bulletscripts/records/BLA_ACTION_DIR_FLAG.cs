/*
 * Lets an aiming turn end before its duration, once on target.
 */
namespace Quorvane.Stg;

[Flags]
public enum BLA_ACTION_DIR_FLAG : uint
{
    kAimEndAtTo = 1,
}
