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

    /// <summary>Only the machines glow here.</summary>
    public static readonly StageLook Town = Chapters[4] with
    {
        Top = Rgb(0x08201C), Bottom = Rgb(0x140808), Light = Rgb(0x4C8C74), Floor = Rgb(0x0C2420, 0.75f),
        Lines = Rgb(0xFF7038, 0.6f),
    };

    /// <summary>Their ovens are open.</summary>
    public static readonly StageLook TownOnFire = Town with
    {
        Top = Rgb(0x482010), Bottom = Rgb(0x081814), Light = Rgb(0x6C8C4C), Floor = Rgb(0x3C1C10, 0.75f),
        Lines = Rgb(0xFFC060, 0.7f),
    };

    /// <summary>The rings of the belt, which fall instead of flying.</summary>
    public static readonly StageLook Belt = Chapters[4] with
    {
        Top = Rgb(0x2C1440), Bottom = Rgb(0x180818), Light = Rgb(0xB08CF0), Floor = Rgb(0x2C1840, 0.6f),
        Lines = Rgb(0xFF90A0, 0.4f),
    };

    public static readonly StageLook BeltOnFire = Belt with
    {
        Top = Rgb(0x601C30), Bottom = Rgb(0x100818), Light = Rgb(0xE07070), Floor = Rgb(0x4C1828, 0.6f),
        Lines = Rgb(0xFFB080, 0.6f),
    };

    /// <summary>Wide and blue once more, but the horizon is a line of fire.</summary>
    public static readonly StageLook Plain = Chapters[4] with
    {
        Top = Rgb(0x883818), Bottom = Rgb(0x0C1838), Light = Rgb(0x6C88C0), Floor = Rgb(0x1C3464, 0.75f),
        Lines = Rgb(0xB0C8FF, 0.45f),
    };

    /// <summary>It has come closer.</summary>
    public static readonly StageLook PlainOnFire = Plain with
    {
        Top = Rgb(0x9C4014), Bottom = Rgb(0x28102C), Light = Rgb(0xD08870), Floor = Rgb(0x482438, 0.75f),
        Lines = Rgb(0xFFC070, 0.6f),
    };
}
