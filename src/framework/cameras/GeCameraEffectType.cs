/*
 * Names the camera effects; the values index the strength table in GeCamera.
 */
namespace Quorvane.Framework;

public enum GeCameraEffectType
{
    kNone = 0,
    kRandomShakeL = 1,
    kRandomShakeM = 2,
    kRandomShakeS = 3,
    kSpringShakeLL = 4,
    kSpringShakeL = 5,
    kSpringShakeM = 6,
    kSpringShakeS = 7,
}
