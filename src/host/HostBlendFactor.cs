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
