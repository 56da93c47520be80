namespace Quorvane.Host;

/// <summary>What a texture shows beyond its edges; values of OpenGL.</summary>
public enum HostTextureWrap
{
    kRepeat = 10497,
    kClamp = 33071,
    kMirror = 33648,
}
