/*
 * Selects by bits what is drawn of the world; kDefault leaves out kEmyHit and kMask.
 */
namespace Quorvane.Game;

[Flags]
public enum GmWorldDrawFlag : uint
{
    kZero = 0,
    kPlayer = 1,
    kEnemy = 2,
    kItem = 4,
    kPlyBlt = 8,
    kEmyBlt = 0x10,
    kVfx = 0x20,
    kParticle = 0x40,
    kStage = 0x80,
    kDefault = 0xff,
    kEmyHit = 0x100,
    kMask = 0x200,
    kAll = 0xffff,
}
