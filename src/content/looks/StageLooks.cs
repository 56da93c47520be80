namespace Quorvane.Content;

/// <summary>The places of the game, by chapter.</summary>
public static class StageLooks
{
    public static readonly StageLook[] Chapters =
    [
        new() // night over blocks in glass
        {
            Top = Rgb(0x201C52), Bottom = Rgb(0x062836), Light = Rgb(0x48B8D8), Floor = Rgb(0x18607C, 0.7f),
            Lines = Rgb(0x6EDCF0, 0.4f),
        },
        new() // a denser town in green light
        {
            Top = Rgb(0x0C3438), Bottom = Rgb(0x101A3E), Light = Rgb(0x50C8B4), Floor = Rgb(0x1E6C68, 0.5f),
            Lines = Rgb(0x84F0CC, 0.4f),
        },
        new() // a belt of hexagons
        {
            Top = Rgb(0x341646), Bottom = Rgb(0x0A2036), Light = Rgb(0xA888F0), Floor = Rgb(0x4A3A88, 0.5f),
            Lines = Rgb(0xD4A8FF, 0.4f),
        },
        new() // a wide plain
        {
            Top = Rgb(0x1A3660), Bottom = Rgb(0x0E1226), Light = Rgb(0x88C0FF), Floor = Rgb(0x34609C, 0.5f),
            Lines = Rgb(0xB0DCFF, 0.4f),
        },
        new() // stairs in the last light
        {
            Top = Rgb(0x302A30), Bottom = Rgb(0x081228), Light = Rgb(0xE8B494), Floor = Rgb(0x2C3460, 0.7f),
            Lines = Rgb(0xFFDCA8, 0.4f),
        },
    ];

    private static readonly Vector2 s_sun = new(58f, 70f); // low, from the upper left

    /// <summary>The same places as they really are: under a sun.</summary>
    public static readonly StageLook[] TrueChapters =
    [
        new()
        {
            Top = Rgb(0x783E22), Bottom = Rgb(0x06283C), Light = Rgb(0xFFB070), LightDir = s_sun,
            Floor = Rgb(0x12506C, 0.7f), Lines = Rgb(0xFFD6A0, 0.4f),
        },
        new()
        {
            Top = Rgb(0x5C5C1C), Bottom = Rgb(0x082C2C), Light = Rgb(0xF4E070), LightDir = s_sun,
            Floor = Rgb(0x12504C, 0.7f), Lines = Rgb(0xF8F4A8, 0.4f),
        },
        new()
        {
            Top = Rgb(0x483880), Bottom = Rgb(0x081C34), Light = Rgb(0xC0B4F8), LightDir = s_sun,
            Floor = Rgb(0x1C3C6C, 0.7f), Lines = Rgb(0xECE0FF, 0.4f),
        },
        new()
        {
            Top = Rgb(0x5C6C78), Bottom = Rgb(0x0A1830), Light = Rgb(0xC8DCE8), LightDir = s_sun,
            Floor = Rgb(0x2C4C68, 0.7f), Lines = Rgb(0xFFFFFF, 0.4f),
        },
        new()
        {
            Top = Rgb(0x782414), Bottom = Rgb(0x0C0C20), Light = Rgb(0xFF8858), LightDir = s_sun,
            Floor = Rgb(0x3C2840, 0.7f), Lines = Rgb(0xFFC0A0, 0.4f),
        },
    ];

    internal static Color4f Rgb(int rgb, float alpha = 1f) =>
        new(Color4f.FromBytes(rgb >> 16, rgb >> 8 & 0xFF, rgb & 0xFF, 0xFF), alpha);
}
