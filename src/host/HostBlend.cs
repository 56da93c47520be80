namespace Quorvane.Host;

/// <summary>
/// How drawn colours meet those already there. Colour and alpha have factors of their own;
/// <see cref="IsSubtracting"/> takes the drawn colour off, alpha always adds.
/// </summary>
public readonly record struct HostBlend(
    HostBlendFactor Source, HostBlendFactor Target, HostBlendFactor SourceAlpha, HostBlendFactor TargetAlpha,
    bool IsSubtracting = false);
