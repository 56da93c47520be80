/*
 * Packs a light's id into the low byte, beneath bits for colour and direction: 0x301 is id 1 with
 * both.
 */
namespace Quorvane.Stg;

[Flags]
public enum SLVLightFlag : uint
{
    kID_0 = 0,
    kID_1 = 1,
    kID_2 = 2,
    kID_3 = 3,
    kID_Mask = 0xff,
    kColor = 0x100,
    kDir = 0x200,
}
