using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The old places under the red sun. Each has kept its own colour only in the shade.</summary>
internal static class TrueChapter5Memories
{
    /// <summary>Blue shade between roofs that are too bright to look at.</summary>
    public static readonly StageLook Street = TrueChapters[4] with
    {
        Place = new Vector2(14f, 0f), // memory has moved it: half of the old way is built up
        Top = Rgb(0x7C3418), Bottom = Rgb(0x0A2850), Light = Rgb(0x8CA4E0), Floor = Rgb(0x104080, 0.8f),
        Lines = Rgb(0x90C8FF, 0.45f),
    };

    public static readonly StageLook StreetAtNoon = Street with
    {
        Top = Rgb(0x98280C), Bottom = Rgb(0x141840), Light = Rgb(0xD89098), Floor = Rgb(0x242C78, 0.8f),
        Lines = Rgb(0xFFB080, 0.6f),
    };

    /// <summary>Green glass, and rust on top of it.</summary>
    public static readonly StageLook Town = TrueChapters[4] with
    {
        Place = new Vector2(0f, -2f), // the water has come back
        Top = Rgb(0x5C4410), Bottom = Rgb(0x04302C), Light = Rgb(0x78C094), Floor = Rgb(0x085C48, 0.8f),
        Lines = Rgb(0x88F0C0, 0.45f),
    };

    public static readonly StageLook TownAtNoon = Town with
    {
        Top = Rgb(0x744010), Bottom = Rgb(0x082820), Light = Rgb(0xB8B860), Floor = Rgb(0x1C5830, 0.8f),
        Lines = Rgb(0xE8D070, 0.6f),
    };

    /// <summary>The rings of the belt, with the sun behind them.</summary>
    public static readonly StageLook Belt = TrueChapters[4] with
    {
        Top = Rgb(0x4C2464), Bottom = Rgb(0x0C0C28), Light = Rgb(0xB898E8), Floor = Rgb(0x201850, 0.6f),
        Lines = Rgb(0xD0B0FF, 0.45f),
    };

    public static readonly StageLook BeltAtNoon = Belt with
    {
        Top = Rgb(0x841C34), Bottom = Rgb(0x140820), Light = Rgb(0xF88870), Floor = Rgb(0x481430, 0.6f),
        Lines = Rgb(0xFFB0A0, 0.6f),
    };

    /// <summary>White sky, and no shade at all.</summary>
    public static readonly StageLook Plain = TrueChapters[4] with
    {
        Place = new Vector2(0f, -4f), // only the walls stand out of the water
        Top = Rgb(0x786058), Bottom = Rgb(0x0C1C40), Light = Rgb(0xD8C0B8), Floor = Rgb(0x183868, 0.8f),
        Lines = Rgb(0xE8F0FF, 0.4f),
    };

    public static readonly StageLook PlainAtNoon = Plain with
    {
        Top = Rgb(0x9C5034), Bottom = Rgb(0x182048), Light = Rgb(0xECB8A0), Floor = Rgb(0x284478, 0.8f),
        Lines = Rgb(0xFFC898, 0.6f),
    };
}
