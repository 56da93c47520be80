/*
 * Builds the looks that the three stages of the first pre-chapter write and accent. Each is a
 * with-copy of an earlier one, so a member it does not list comes down from Chapters[0] by way of
 * ClearNight, Yards or Haze. Static initializers run from top to bottom, so a look must stay below
 * the one that it copies, or it would copy a field that is not yet set.
 */
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The light over the training grounds. Each stage ends in another than it began in.</summary>
internal static class PreChapter1Moods
{
    public static readonly StageLook ClearNight = Chapters[0] with
    {
        Top = Rgb(0x141C50), Bottom = Rgb(0x082438), Light = Rgb(0x4890D0), Floor = Rgb(0x144878, 0.75f),
        Lines = Rgb(0x88C4F8, 0.4f),
    };

    public static readonly StageLook FirstLight = ClearNight with
    {
        Top = Rgb(0x843860), Bottom = Rgb(0x1C3060), Light = Rgb(0xD890D8), Floor = Rgb(0x4C4898, 0.7f),
        Lines = Rgb(0xFFC8D8, 0.45f),
    };

    /// <summary>
    /// A branch from ClearNight, not from FirstLight: a change to FirstLight does not reach the
    /// second stage.
    /// </summary>
    public static readonly StageLook Yards = ClearNight with
    {
        Top = Rgb(0x103444), Bottom = Rgb(0x08202C), Light = Rgb(0x40A0A0), Floor = Rgb(0x104C54, 0.75f),
        Lines = Rgb(0x80E8D0, 0.4f),
    };

    public static readonly StageLook LitYards = Yards with
    {
        Top = Rgb(0x2C2C68), Bottom = Rgb(0x0C2848), Light = Rgb(0x8098F0), Floor = Rgb(0x2C4890, 0.7f),
        Lines = Rgb(0xC8E0FF, 0.45f),
    };

    public static readonly StageLook Haze = ClearNight with
    {
        Top = Rgb(0x2C1C50), Bottom = Rgb(0x0C1C38), Light = Rgb(0x7880C8), Floor = Rgb(0x2C3870, 0.7f),
        Lines = Rgb(0xB4A8FF, 0.4f),
    };

    /// <summary>The lamps go out before the heavy one comes.</summary>
    public static readonly StageLook DarkYard = Haze with
    {
        Top = Rgb(0x140C28), Bottom = Rgb(0x060C1C), Light = Rgb(0x383C68), Floor = Rgb(0x141830, 0.8f),
        Lines = Rgb(0x6C6498, 0.25f),
    };

    /// <summary>
    /// Copies Haze, though it follows DarkYard in play.
    /// </summary>
    public static readonly StageLook Embers = Haze with
    {
        Top = Rgb(0x441C34), Bottom = Rgb(0x101834), Light = Rgb(0xA07498), Floor = Rgb(0x3C2C58, 0.75f),
        Lines = Rgb(0xF8A8B8, 0.4f),
    };
}
