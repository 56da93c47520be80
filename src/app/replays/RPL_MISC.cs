using System.Runtime.InteropServices;

namespace Quorvane.App;

/// <summary>What else the playback of a stage needs.</summary>
[StructLayout(LayoutKind.Explicit, Size = 128)]
public struct RPL_MISC
{
    /// <summary>When the music rises, in frames times 1024.</summary>
    [FieldOffset(0)] public int change_pitch_frame;
}
