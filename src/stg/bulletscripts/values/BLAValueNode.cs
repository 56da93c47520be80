using System.Runtime.InteropServices;

namespace Quorvane.Stg;

/// <summary>A number, a name or an operator. What the type doesn't speak of is not there: the fields share their place.</summary>
[StructLayout(LayoutKind.Explicit)]
public struct BLAValueNode
{
    [FieldOffset(0)] public NodeType type;
    [FieldOffset(4)] public float number;
    [FieldOffset(4)] public char operator_ch;
    [FieldOffset(4)] public uint var_id;

    public static BLAValueNode Number(float number) => new() { type = NodeType.kNumber, number = number };

    public static BLAValueNode Operator(char ch) => new() { type = NodeType.kOperator, operator_ch = ch };

    public static BLAValueNode Variable(NodeType type, int id) => new() { type = type, var_id = (uint)id };
}
