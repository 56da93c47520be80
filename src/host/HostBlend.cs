namespace Quorvane.Host;

/// <summary>The factors by which a blend weighs the drawn and the present colour; values of OpenGL.</summary>
public enum HostBlendFactor
{
    kZero = 0,
    kOne = 1,
    kSourceColorLeft = 0x0301,
    kSourceAlphaLeft = 0x0303,
    kTargetColor = 0x0306,
    kTargetColorLeft = 0x0307,
}

/// <summary>
/// How drawn colours meet those already there. Colour and alpha have factors of their own;
/// <see cref="IsSubtracting"/> takes the drawn colour off, alpha always adds.
/// </summary>
public readonly record struct HostBlend(
    HostBlendFactor Source, HostBlendFactor Target, HostBlendFactor SourceAlpha, HostBlendFactor TargetAlpha,
    bool IsSubtracting = false);
