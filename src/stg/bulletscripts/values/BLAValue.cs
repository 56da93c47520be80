namespace Quorvane.Stg;

/// <summary>An expression in reverse-Polish order. It is worked out anew whenever the step that holds it starts.</summary>
public sealed class BLAValue(params BLAValueNode[] nodes)
{
    public readonly BLAValueNode[] nodes = nodes;

    public uint num => (uint)nodes.Length;
}
