namespace Quorvane.Host;

/// <summary>One value of a vertex: the shader's location, the number of floats (or four bytes), the place in bytes.</summary>
public readonly record struct HostVertexAttribute(int Location, int Count, int Offset, bool IsBytes = false);
