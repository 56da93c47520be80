/*
 * Builds the looks of the second pre-chapter as with-copies, each from one above it, which has to
 * stay above because static initializers run in textual order. Some leave a colour out on purpose
 * of the chain: it then comes from the look that was copied.
 */
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The light over the outskirts of the working town: each stage begins in the dark and ends where lamps burn.</summary>
internal static class PreChapter2Moods
{
    /// <summary>
    /// Lines is not listed, so it stays that of Chapters[1].
    /// </summary>
    public static readonly StageLook Canal = Chapters[1] with
    {
        Top = Rgb(0x0A2830), Bottom = Rgb(0x0C1834), Light = Rgb(0x38A098), Floor = Rgb(0x145450, 0.6f),
    };

    public static readonly StageLook LitCanal = Canal with
    {
        Top = Rgb(0x104838), Bottom = Rgb(0x0C2034), Light = Rgb(0x70D8A8), Floor = Rgb(0x20705C, 0.5f),
        Lines = Rgb(0xA8FFD0, 0.45f),
    };

    public static readonly StageLook Scrapyard = Canal with
    {
        Top = Rgb(0x142840), Bottom = Rgb(0x0A1830), Light = Rgb(0x5490B0), Floor = Rgb(0x1C4460, 0.65f),
        Lines = Rgb(0x98C8E8, 0.4f),
    };

    /// <summary>Everything falls past a tower that glows.</summary>
    public static readonly StageLook TowerLight = Scrapyard with
    {
        Top = Rgb(0x2C5838), Bottom = Rgb(0x103438), Light = Rgb(0xA0E890), Floor = Rgb(0x307050, 0.6f),
        Lines = Rgb(0xE0FFA8, 0.45f),
    };

    public static readonly StageLook DarkSquare = Canal with
    {
        Top = Rgb(0x08202C), Bottom = Rgb(0x081428), Light = Rgb(0x308078), Floor = Rgb(0x0C3C44, 0.75f),
        Lines = Rgb(0x60C0B0, 0.3f),
    };

    /// <summary>
    /// Copies LitCanal and not DarkSquare. Floor is not listed and remains 0x20705C at 0.5, so a
    /// new floor for LitCanal also changes the square.
    /// </summary>
    public static readonly StageLook LitSquare = LitCanal with
    {
        Top = Rgb(0x283C4C), Bottom = Rgb(0x0C2034), Light = Rgb(0x80C8B0), Lines = Rgb(0xC0FFE0, 0.55f),
    };
}
