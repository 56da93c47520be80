using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The light over the first chapter's blocks, from the first night to the storm over the gunship.</summary>
internal static class Chapter1Moods
{
    public static readonly StageLook Night = Chapters[0];

    public static readonly StageLook Deep = Night with
    {
        Top = Rgb(0x101C4C), Bottom = Rgb(0x052430), Light = Rgb(0x3C98C8), Floor = Rgb(0x124C74, 0.75f),
    };

    /// <summary>The roofs of the first flight, once the ship is close to them.</summary>
    public static readonly StageLook Roofs = Night with
    {
        Top = Rgb(0x143C68), Bottom = Rgb(0x0A3C48), Light = Rgb(0x78E0E8), Floor = Rgb(0x1C7088, 0.6f),
        Lines = Rgb(0xB0FFF4, 0.5f),
    };

    public static readonly StageLook Dusk = Night with
    {
        Top = Rgb(0x38204C), Bottom = Rgb(0x0A2038), Light = Rgb(0x6C84D0), Floor = Rgb(0x2C3C78, 0.7f),
        Lines = Rgb(0xB0B4FF, 0.4f),
    };

    /// <summary>What paper lanterns leave of the night.</summary>
    public static readonly StageLook Lanterns = Night with
    {
        Top = Rgb(0x1C1840), Bottom = Rgb(0x0C1428), Light = Rgb(0xB04C40), Floor = Rgb(0x34203C, 0.7f),
        Lines = Rgb(0xFFB090, 0.35f),
    };

    /// <summary>All of them lit.</summary>
    public static readonly StageLook Festival = Lanterns with
    {
        Top = Rgb(0x381C38), Light = Rgb(0xD86848), Lines = Rgb(0xFFC088, 0.45f),
    };

    public static readonly StageLook Harbour = Night with
    {
        Top = Rgb(0x14323C), Bottom = Rgb(0x082030), Light = Rgb(0x48A8A8), Floor = Rgb(0x14545C, 0.75f),
        Lines = Rgb(0x8CE8D8, 0.4f),
    };

    public static readonly StageLook Storm = Night with
    {
        Top = Rgb(0x401C38), Bottom = Rgb(0x0C1830), Light = Rgb(0x9070A8), Floor = Rgb(0x3C2C58, 0.75f),
        Lines = Rgb(0xF0A0C0, 0.4f),
    };

    public static readonly StageLook Street = Night with
    {
        Top = Rgb(0x141C58), Bottom = Rgb(0x041C28), Light = Rgb(0x4090D8), Floor = Rgb(0x103C64, 0.6f),
    };

    /// <summary>Below the roofs, where only the lamps shine.</summary>
    public static readonly StageLook Lamps = Street with
    {
        Top = Rgb(0x2C1440), Bottom = Rgb(0x0C1428), Light = Rgb(0xB87898), Floor = Rgb(0x34204C, 0.6f),
        Lines = Rgb(0xFFB8A0, 0.4f),
    };

    /// <summary>Embers before the fight. The boss turns all colours round, and then it is a street of ice.</summary>
    public static readonly StageLook Embers = Street with
    {
        Top = Rgb(0x3C1820), Bottom = Rgb(0x1C0C10), Light = Rgb(0xC06848), Floor = Rgb(0x401C1C, 0.6f),
        Lines = Rgb(0xFFA070, 0.4f),
    };

    /// <summary>A field of concrete and moonlight.</summary>
    public static readonly StageLook Silos = Street with
    {
        Top = Rgb(0x1C2850), Bottom = Rgb(0x081820), Light = Rgb(0x7CA0C8), Floor = Rgb(0x1C3454, 0.8f),
        Lines = Rgb(0x90C8FF, 0.35f),
    };

    /// <summary>The same field once its lines burn.</summary>
    public static readonly StageLook Furnace = Silos with
    {
        Top = Rgb(0x3C1424), Bottom = Rgb(0x180C18), Light = Rgb(0xB06070), Floor = Rgb(0x3C1828, 0.75f),
        Lines = Rgb(0xFF5838, 0.55f),
    };

    /// <summary>A floor of clear glass over the deep.</summary>
    public static readonly StageLook Glass = Street with
    {
        Top = Rgb(0x0C2C48), Bottom = Rgb(0x04141C), Light = Rgb(0x58C0C8), Floor = Rgb(0x0C3444, 0.3f),
        Lines = Rgb(0x90F0F8, 0.3f),
    };

    /// <summary>The first light is broken in it.</summary>
    public static readonly StageLook Cracked = Glass with
    {
        Top = Rgb(0x14284C), Bottom = Rgb(0x0C1C30), Light = Rgb(0x8098E0), Lines = Rgb(0xB8C8FF, 0.45f),
    };

    /// <summary>And what lies below shines up.</summary>
    public static readonly StageLook Deepest = Glass with
    {
        Top = Rgb(0x2C1848), Bottom = Rgb(0x0C2838), Light = Rgb(0xB080D8), Floor = Rgb(0x241444, 0.25f),
        Lines = Rgb(0xF0B8FF, 0.45f),
    };

    /// <summary>Over the roofs again, and the moon is out.</summary>
    public static readonly StageLook Moon = Night with
    {
        Top = Rgb(0x2C3468), Bottom = Rgb(0x0C1C34), Light = Rgb(0x90A8E0), Floor = Rgb(0x283C70, 0.7f),
        Lines = Rgb(0xC0D0FF, 0.35f),
    };

    /// <summary>Sodium lamps over stacked goods.</summary>
    public static readonly StageLook Yards = Street with
    {
        Top = Rgb(0x342C28), Bottom = Rgb(0x0C1820), Light = Rgb(0xB08C58), Floor = Rgb(0x2C2830, 0.65f),
        Lines = Rgb(0xFFD08C, 0.35f),
    };

    /// <summary>The lamps are out, and the lines of the ground show where it will break.</summary>
    public static readonly StageLook Fault = Street with
    {
        Top = Rgb(0x0C1424), Bottom = Rgb(0x100818), Light = Rgb(0x485878), Floor = Rgb(0x180C28, 0.6f),
        Lines = Rgb(0xD070FF, 0.5f), Place = new Vector2(0f, 10f),
    };

    public static readonly StageLook Crater = Street with
    {
        Top = Rgb(0x4C1C30), Bottom = Rgb(0x180820), Light = Rgb(0xC06884), Floor = Rgb(0x3C1030, 0.5f),
        Lines = Rgb(0xFF88A8, 0.45f), Place = new Vector2(0f, 10f),
    };
}
