using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The belt under a white sun, from the minute before it rises to the shade of great hulls.</summary>
internal static class TrueChapter3Moods
{
    public static readonly StageLook White = TrueChapters[2] with { Floor = Rgb(0x081838, 0.95f) };

    /// <summary>Bare silver: nothing under the violet arms of the axle has their colour.</summary>
    public static readonly StageLook Silver = White with
    {
        Top = Rgb(0x606C60), Bottom = Rgb(0x0C1814), Light = Sun(0xD0DCC8), Floor = Rgb(0x14241C, 0.95f),
        Lines = Rgb(0xF0FFF0, 0.3f),
    };

    /// <summary>The belt stands still and waits for the light.</summary>
    public static readonly StageLook BeforeLight = Silver with
    {
        Top = Rgb(0x343C38), Light = Sun(0x98A098), Floor = Rgb(0x101C18, 0.95f),
    };

    /// <summary>Frost on the lanes.</summary>
    public static readonly StageLook Frost = White with
    {
        Top = Rgb(0x2C5078), Bottom = Rgb(0x081C34), Light = Rgb(0xD0F0FF), Floor = Rgb(0x062038, 0.95f),
        Lines = Rgb(0xD8F4FF, 0.35f),
    };

    /// <summary>The sun stands behind the belt, and its edges glow.</summary>
    public static readonly StageLook Halo = White with
    {
        Top = Rgb(0x70405C), Bottom = Rgb(0x141834), Light = Rgb(0xFFD0DC), Floor = Rgb(0x1A1034, 0.95f),
        Lines = Rgb(0xFFE0EC, 0.35f),
    };

    /// <summary>In the open, with the sun ahead.</summary>
    public static readonly StageLook Sunlit = White with
    {
        Top = Rgb(0xFFE8D0), Bottom = Rgb(0xB08090), Light = Rgb(0xFFF0E0), Floor = Rgb(0x8C7088, 0.95f),
        Lines = Rgb(0xFFFFF0, 0.5f),
    };

    /// <summary>Heated metal by day.</summary>
    public static readonly StageLook Brass = White with
    {
        Top = Rgb(0x6C5034), Bottom = Rgb(0x141C30), Light = Rgb(0xFFE4B0), Floor = Rgb(0x141628, 0.95f),
        Lines = Rgb(0xFFF0CC, 0.35f),
    };

    /// <summary>Under something that covers the sun.</summary>
    public static readonly StageLook Shade = White with
    {
        Top = Rgb(0x1C2048), Bottom = Rgb(0x061020), Light = Sun(0xA0A8E0), Floor = Rgb(0x08102C, 0.95f),
        Lines = Rgb(0xC0C8FF, 0.3f),
    };

    /// <summary>Not even the edges of the belt are left.</summary>
    public static readonly StageLook Dark = Shade with
    {
        Top = Rgb(0x06040C), Bottom = Rgb(0x04060C), Light = Rgb(0x100C18), Lines = Rgb(0x806898, 0.2f),
    };

    /// <summary>The heart of the belt glows through its floor.</summary>
    public static readonly StageLook Ember = Dark with
    {
        Top = Rgb(0x3C0C10), Bottom = Rgb(0x0C0408), Light = Rgb(0x803028), Floor = Rgb(0x10060A, 0.95f), Lines = Rgb(0xFF8060, 0.3f),
    };
}
