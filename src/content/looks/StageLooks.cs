namespace Quorvane.Content;

/// <summary>The places of the game, by chapter.</summary>
public static class StageLooks
{
    private static readonly Vector2 s_town = new(0f, 12f); // the valley of the first chapter, filled to narrow streets
    private static readonly Vector2 s_decks = new(0f, 6f); // half of them stand out of the glass

    public static readonly StageLook[] Chapters =
    [
        new() // night over blocks in glass
        {
            Top = Rgb(0x201C52), Bottom = Rgb(0x062836), Light = Rgb(0x48B8D8), Floor = Rgb(0x18607C, 0.7f),
            Lines = Rgb(0x6EDCF0, 0.4f),
        },
        new() // a denser town in green light
        {
            Top = Rgb(0x0C3438), Bottom = Rgb(0x101A3E), Light = Rgb(0x50C8B4), Floor = Rgb(0x1E6C68, 0.5f), Place = s_town,
            Lines = Rgb(0x84F0CC, 0.4f),
        },
        new() // a belt of hexagons
        {
            Top = Rgb(0x341646), Bottom = Rgb(0x0A2036), Light = Rgb(0xA888F0), Floor = Rgb(0x4A3A88, 0.5f),
            Lines = Rgb(0xD4A8FF, 0.4f),
        },
        new() // a wide plain
        {
            Top = Rgb(0x1A3660), Bottom = Rgb(0x0E1226), Light = Rgb(0x88C0FF), Floor = Rgb(0x24487C, 0.6f), Place = s_decks,
            Lines = Rgb(0xB0DCFF, 0.4f),
        },
        new() // stairs in the last light
        {
            Top = Rgb(0x302A30), Bottom = Rgb(0x081228), Light = Rgb(0xE8B494), Floor = Rgb(0x2C3460, 0.7f),
            Lines = Rgb(0xFFDCA8, 0.4f),
        },
    ];

    private static readonly Vector2 s_sun = new(48f, 100f); // from the upper left; what looks at the viewer lies in the shade

    /// <summary>The same places as they really are: under a sun, warm above a cold floor.</summary>
    public static readonly StageLook[] TrueChapters =
    [
        new()
        {
            Top = Rgb(0x783E22), Bottom = Rgb(0x06283C), Light = Sun(0xFFB070), LightDir = s_sun, Floor = Rgb(0x0A3448, 0.88f),
            Lines = Rgb(0xFFD6A0, 0.3f), Place = new Vector2(0f, 5f),
        },
        new()
        {
            Top = Rgb(0xA8B060), Bottom = Rgb(0x303C18), Light = Sun(0xE0EC90), LightDir = s_sun, Floor = Rgb(0x3C4C20, 0.9f),
            Lines = Rgb(0xFCFFB8, 0.3f), Place = s_town,
        },
        new()
        {
            Top = Rgb(0x483880), Bottom = Rgb(0x081C34), Light = Sun(0xC0B4F8), LightDir = s_sun, Floor = Rgb(0x10284C, 0.88f),
            Lines = Rgb(0xECE0FF, 0.3f),
        },
        new()
        {
            Top = Rgb(0x5C6C78), Bottom = Rgb(0x0A1830), Light = Sun(0xC8DCE8), LightDir = s_sun, Floor = Rgb(0x142C48, 0.88f),
            Lines = Rgb(0xFFFFFF, 0.3f), Place = s_decks,
        },
        new()
        {
            Top = Rgb(0x782414), Bottom = Rgb(0x0C0C20), Light = Sun(0xFF8858), LightDir = s_sun, Floor = Rgb(0x181430, 0.88f),
            Lines = Rgb(0xFFC0A0, 0.3f),
        },
    ];

    /// <summary>Brighter than white could be, for the faces are of a dim grey.</summary>
    internal static Color4f Sun(int rgb)
    {
        const float strength = 1.35f;
        Color4f color = Rgb(rgb);
        return new Color4f(color.r * strength, color.g * strength, color.b * strength, 1f);
    }

    internal static Color4f Rgb(int rgb, float alpha = 1f) =>
        new(Color4f.FromBytes(rgb >> 16, rgb >> 8 & 0xFF, rgb & 0xFF, 0xFF), alpha);
}
