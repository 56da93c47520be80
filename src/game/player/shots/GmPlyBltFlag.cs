/*
 * Bits for creating a shot; an exploding hyper shot passes kHyper on.
 */
namespace Quorvane.Game;

[Flags]
public enum GmPlyBltFlag : uint
{
    kHyper = 1,
}
