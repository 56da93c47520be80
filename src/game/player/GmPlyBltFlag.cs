/*
 * Marks a player's shot with bits that can be combined.
 */
namespace Quorvane.Game.Player;

[Flags]
public enum GmPlyBltFlag : uint
{
    kHyper = 1,
}
