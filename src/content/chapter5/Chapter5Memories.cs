using Quorvane.Game;
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The old places as the last journey finds them: each in its own colour, and all of them burning.</summary>
internal static class Chapter5Memories
{
    /// <summary>Blue blocks, lit from below by what burns between them.</summary>
    public static readonly StageLook Street = Chapters[4] with
    {
        Top = Rgb(0x201C52), Bottom = Rgb(0x30100C), Light = Rgb(0x7888C8), Floor = Rgb(0x6C2C18, 0.7f),
        Lines = Rgb(0xFF9050, 0.5f),
    };

    /// <summary>The fire has reached the roofs.</summary>
    public static readonly StageLook StreetOnFire = Street with
    {
        Top = Rgb(0x642018), Bottom = Rgb(0x140C24), Light = Rgb(0xE07850), Floor = Rgb(0x401828, 0.7f),
        Lines = Rgb(0xFFB060, 0.65f),
    };
}
