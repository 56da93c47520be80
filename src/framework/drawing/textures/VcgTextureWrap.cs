/*
 * Names wrapping for each texture axis; a new entry starts at kRepeat.
 */
namespace Quorvane.Framework;

public enum VcgTextureWrap
{
    kRepeat = 0,
    kClamp = 1,
    kMirror = 2,
}
