using Quorvane.Host;

namespace Quorvane.Framework;

/// <summary>
/// The blend modes as factors. With colour s and alpha a drawn over d:
/// normal sa + d(1-a), add d + sa, multiply d(sa + 1-a), both subtractive ones d - sa,
/// reverse sa(1-d) + d(1-sa), screen sa + d(1-sa), premultiplied s + d(1-a), veil as normal but without coverage.
/// Alpha columns: in a target cleared to transparent, covering modes leave coverage behind and light leaves
/// none, so the target can be laid over a picture as premultiplied colour.
/// </summary>
internal static class VcgBlendTable
{
    private const HostBlendFactor kZero = HostBlendFactor.kZero;
    private const HostBlendFactor kOne = HostBlendFactor.kOne;
    private const HostBlendFactor kAlphaLeft = HostBlendFactor.kSourceAlphaLeft;

    private static readonly HostBlend s_subtract = new(kOne, kOne, kZero, kOne, IsSubtracting: true);
    private static readonly HostBlend s_cover = new(kOne, kAlphaLeft, kOne, kAlphaLeft);

    private static readonly HostBlend[] s_blends =
    [
        /* kNone */ new(kOne, kZero, kOne, kZero),
        /* kNormal */ s_cover,
        /* kAdd */ new(kOne, kOne, kZero, kOne),
        /* kMul */ new(HostBlendFactor.kTargetColor, kAlphaLeft, kZero, kOne),
        /* kSub */ s_subtract,
        /* kSub2 */ s_subtract,
        /* kReverse */ new(HostBlendFactor.kTargetColorLeft, HostBlendFactor.kSourceColorLeft, kZero, kOne),
        /* kScreen */ new(kOne, HostBlendFactor.kSourceColorLeft, kZero, kOne),
        /* kPremultipliedAlpha */ s_cover,
        /* kVeil */ new(kOne, kAlphaLeft, kZero, kOne),
    ];

    /// <summary>A mode that doesn't exist counts as normal: level scripts store it as a byte.</summary>
    public static ref readonly HostBlend Get(VcgBlendMode mode, out bool isPremultiplying)
    {
        if ((uint)mode >= (uint)s_blends.Length) mode = VcgBlendMode.kNormal;
        isPremultiplying = mode is not (VcgBlendMode.kNone or VcgBlendMode.kPremultipliedAlpha);
        return ref s_blends[(int)mode];
    }
}
