namespace Quorvane.Framework;

/// <summary>Bits of a render target's depth buffer.</summary>
public enum VcgRenderTextureDepth
{
    kZero = 0,
    k24 = 24,
}
