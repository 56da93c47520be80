/*
 * Chooses the table that all engines share over the engine's own.
 */
namespace Quorvane.Stg;

[Flags]
public enum BLA_ACTION_ASSIGN_FLAG : uint
{
    kGLOBAL = 1,
}
