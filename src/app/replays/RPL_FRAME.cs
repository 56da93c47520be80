using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>The player's input in one frame. A frame without a record had no movement and the flags of the last one.</summary>
[StructLayout(LayoutKind.Explicit, Size = kSize)]
public struct RPL_FRAME
{
    public const int kSize = 12;

    /// <summary>The low 16 bits of the frame number.</summary>
    [FieldOffset(0)] public ushort frame;

    /// <summary><see cref="Stg.RPL_FRAME_FLAG"/> bits.</summary>
    [FieldOffset(2)] public ushort flag;

    // In 1/1024 units, so that recording and playback read the same value.
    [FieldOffset(4)] public int move_x;
    [FieldOffset(8)] public int move_y;
}
