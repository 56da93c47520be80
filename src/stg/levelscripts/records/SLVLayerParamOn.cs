/*
 * Marks, a bit each, which values of a layer record apply; the axes of a vector have bits of their
 * own, so kSpeedX | kOffsetY (0x10200) takes one axis of each.
 */
namespace Quorvane.Stg;

[Flags]
public enum SLVLayerParamOn : uint
{
    kEnable = 1,
    kBlend = 2,
    kColorType0 = 4,
    kColorType1 = 8,
    kColor0 = 0x10,
    kColor1 = 0x20,
    kTexture = 0x40,
    kScrollTypeX = 0x80,
    kScrollTypeY = 0x100,
    kSpeedX = 0x200,
    kSpeedY = 0x400,
    kConstantSpeedX = 0x800,
    kConstantSpeedY = 0x1000,
    kAmplitudeX = 0x2000,
    kAmplitudeY = 0x4000,
    kOffsetX = 0x8000,
    kOffsetY = 0x10000,
    kBiasU = 0x20000,
    kBiasV = 0x40000,
    kRotZ = 0x80000,
}
