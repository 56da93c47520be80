/*
 * Packs a camera's id into the low byte, beneath bits for the values to move: 0x302 is id 2 with
 * eye and look-at.
 */
namespace Quorvane.Stg;

[Flags]
public enum SLVCameraFlag : uint
{
    kID_0 = 0,
    kID_1 = 1,
    kID_2 = 2,
    kID_3 = 3,
    kID_Mask = 0xff,
    kEye = 0x100,
    kLookAt = 0x200,
    kRoll = 0x400,
}
