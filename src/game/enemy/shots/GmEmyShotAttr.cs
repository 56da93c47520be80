using Quorvane.Framework;

namespace Quorvane.Game;

/// <summary>Reads the numbers within the attribute word of a shot.</summary>
internal static class GmEmyShotAttr
{
    private static readonly VcgBlendMode[] kBlendTable =
    [
        VcgBlendMode.kNormal, VcgBlendMode.kNormal, VcgBlendMode.kAdd, VcgBlendMode.kSub, VcgBlendMode.kSub2,
        VcgBlendMode.kReverse,
    ];

    public static bool Has(this GmBlaAttrFlag attr, GmBlaAttrFlag flag) => (attr & flag) != 0;

    /// <summary>Numbers that nobody has defined blend as usual.</summary>
    public static VcgBlendMode GetBlend(this GmBlaAttrFlag attr)
    {
        uint index = (uint)(attr & GmBlaAttrFlag.kLaserBlendMask) >> (int)GmBlaAttrFlag.kLaserBlendShift;
        return index < kBlendTable.Length ? kBlendTable[index] : VcgBlendMode.kNormal;
    }

    /// <summary>From -8 to 7.</summary>
    public static int GetLaserId(this GmBlaAttrFlag attr) => (int)attr >> (int)GmBlaAttrFlag.kLaserIdShift;

    /// <summary>Semitones; -1: one more than the last time.</summary>
    public static int GetTranspose(this GmBlaAttrFlag attr)
    {
        GmBlaAttrFlag transpose = attr & GmBlaAttrFlag.kSeTransposeMask;
        return transpose == GmBlaAttrFlag.kSeTransposeAuto ? -1 : (int)transpose >> (int)GmBlaAttrFlag.kSeTransposeShift;
    }
}
