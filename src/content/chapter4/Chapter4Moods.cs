using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The weather over the plain: it comes from the horizon, and can be seen long before it arrives.</summary>
internal static class Chapter4Moods
{
    public static readonly StageLook Clear = Chapters[3] with
    {
        Place = null, // the land stays where a stage has put it
        Top = Rgb(0x386898), Light = Rgb(0x98CCFF), Floor = Rgb(0x2C5888, 0.6f),
    };

    /// <summary>The last light lies along the ground.</summary>
    public static readonly StageLook Evening = Clear with
    {
        Top = Rgb(0x8C5870), Bottom = Rgb(0x141634), Light = Rgb(0xE8A8B0), Floor = Rgb(0x443C80, 0.6f),
        Lines = Rgb(0xFFD0D8, 0.4f),
    };

    /// <summary>Under a cloud.</summary>
    public static readonly StageLook Shade = Clear with
    {
        Top = Rgb(0x283C60), Bottom = Rgb(0x080C1C), Light = Rgb(0x4C6C98), Floor = Rgb(0x142C50, 0.7f),
        Lines = Rgb(0x88B0E0, 0.3f),
    };

    /// <summary>Grass that bends, and the sky swept clean.</summary>
    public static readonly StageLook Wind = Clear with
    {
        Top = Rgb(0x2C8084), Bottom = Rgb(0x081C2C), Light = Rgb(0x78E4D4), Floor = Rgb(0x14646C, 0.6f),
        Lines = Rgb(0xB8F4F4, 0.45f),
    };

    /// <summary>Smoke over half the land, and fire below it.</summary>
    public static readonly StageLook Smoke = Clear with
    {
        Top = Rgb(0x70483C), Bottom = Rgb(0x14141C), Light = Rgb(0xD09878), Floor = Rgb(0x483838, 0.7f),
        Lines = Rgb(0xFFC0A0, 0.35f),
    };

    /// <summary>Before the sun. It only gets brighter from here on.</summary>
    public static readonly StageLook Dawn = Clear with
    {
        Top = Rgb(0x2C4878), Bottom = Rgb(0x0C1430), Light = Rgb(0x80ACE8), Floor = Rgb(0x20406C, 0.6f),
    };

    public static readonly StageLook Morning = Clear with
    {
        Top = Rgb(0x3C78B4), Bottom = Rgb(0x0C2048), Light = Rgb(0x88C4FF), Floor = Rgb(0x143C70, 0.75f),
    };

    public static readonly StageLook Day = Clear with
    {
        Top = Rgb(0x5CA0D8), Bottom = Rgb(0x14345C), Light = Rgb(0xA8E0FF), Floor = Rgb(0x2C78B4, 0.6f),
    };

    /// <summary>The hour before it breaks.</summary>
    public static readonly StageLook Thunder = Clear with
    {
        Top = Rgb(0x34408C), Bottom = Rgb(0x080C24), Light = Rgb(0x8C98F0), Floor = Rgb(0x141C54, 0.75f),
        Lines = Rgb(0xC0B8FF, 0.4f),
    };

    /// <summary>When it breaks.</summary>
    public static readonly StageLook Storm = Thunder with
    {
        Top = Rgb(0x583860), Bottom = Rgb(0x100C24), Light = Rgb(0xA080D0), Floor = Rgb(0x342450, 0.65f),
        Lines = Rgb(0xF0B8FF, 0.4f),
    };

    public static readonly StageLook Rain = Clear with
    {
        Top = Rgb(0x34585C), Bottom = Rgb(0x081820), Light = Rgb(0x68A0A0), Floor = Rgb(0x1C4450, 0.65f),
        Lines = Rgb(0x98D8D8, 0.35f),
    };

    /// <summary>Walls on all sides, and lamps on them.</summary>
    public static readonly StageLook Fortress = Clear with
    {
        Top = Rgb(0x3C4470), Bottom = Rgb(0x0C1024), Light = Rgb(0x8C98D0), Floor = Rgb(0x283460, 0.65f),
        Lines = Rgb(0xC8D4FF, 0.35f),
    };

    /// <summary>The grass burns. It is only light, and harms nobody.</summary>
    public static readonly StageLook Fire = Clear with
    {
        Top = Rgb(0x70302C), Bottom = Rgb(0x180C1C), Light = Rgb(0xE08060), Floor = Rgb(0x4C2430, 0.65f),
        Lines = Rgb(0xFFB080, 0.45f),
    };
}
