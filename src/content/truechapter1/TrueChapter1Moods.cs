using Quorvane.Game;
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>One morning over the roofs of the first chapter, from the hour before the sun to the wind that it wakes.</summary>
internal static class TrueChapter1Moods
{
    public static readonly StageLook Morning = TrueChapters[0];

    /// <summary>The last minute of the night: the roofs have edges, but no colour yet.</summary>
    public static readonly StageLook FirstLight = Morning with
    {
        Top = Rgb(0x3C2440), Bottom = Rgb(0x061C34), Light = Rgb(0x8C7C9C), Floor = Rgb(0x0A2848, 0.88f),
        Lines = Rgb(0xB0B0E0, 0.3f),
    };

    /// <summary>Smoke of lanterns that burned all night.</summary>
    public static readonly StageLook Smoke = Morning with
    {
        Top = Rgb(0x6C3038), Bottom = Rgb(0x141C38), Light = Rgb(0xF09890), Floor = Rgb(0x201C40, 0.85f),
        Lines = Rgb(0xFFB8B0, 0.3f),
    };

    /// <summary>Dust in the air, and the sun behind it.</summary>
    public static readonly StageLook Dust = Morning with
    {
        Top = Rgb(0x805420), Bottom = Rgb(0x14302C), Light = Rgb(0xF8C878), Floor = Rgb(0x183830, 0.85f),
        Lines = Rgb(0xFFE8A0, 0.3f),
    };

    /// <summary>The still air in the middle of a storm.</summary>
    public static readonly StageLook Eye = Morning with
    {
        Top = Rgb(0x345468), Bottom = Rgb(0x06283C), Light = Rgb(0xFFD8B0), Floor = Rgb(0x0C3C54, 0.85f),
        Lines = Rgb(0xC8F0FF, 0.35f),
    };
}
