/*
 * Holds the looks that the scripts of the second chapter put on a stage with Write, at once or
 * over some time, and stress with Accent. Nearly all go back to Town: a with expression copies a
 * finished look and replaces what it names, so whatever is left out comes from the look it was
 * copied from. Static fields are set from top to bottom, so a look must stand below the one it
 * copies; a change to Town, Signals, Square, Blackout or Foundry reaches their descendants too.
 */
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The light of the working town: green over the canals, and in each district what its machines give off.</summary>
internal static class Chapter2Moods
{
    /// <summary>
    /// Has to stay above Weir, Docks and Eruption, which read it while they are being set; further
    /// down it would still be zero for them, without any error.
    /// </summary>
    private static readonly Vector2 s_raised = new(0f, 18f); // walls where there were kerbs

    /// <summary>
    /// Counted from zero, so this is the second entry of Chapters.
    /// </summary>
    public static readonly StageLook Town = Chapters[1];

    public static readonly StageLook Canal = Town with
    {
        Top = Rgb(0x0A3C3C), Bottom = Rgb(0x062434), Light = Rgb(0x5CD0C0), Floor = Rgb(0x083440, 0.9f),
        Lines = Rgb(0x78E8D8, 0.4f),
    };

    /// <summary>Where the water falls, and is white with it.</summary>
    public static readonly StageLook Weir = Town with
    {
        Top = Rgb(0x1C4458), Bottom = Rgb(0x0A1C40), Light = Rgb(0x78B8E0), Floor = Rgb(0x103C60, 0.9f),
        Lines = Rgb(0xC0F0FF, 0.45f), Place = s_raised,
    };

    /// <summary>
    /// Besides the colours this one changes the floor's texture, and NightShift inherits it.
    /// </summary>
    public static readonly StageLook Signals = Town with
    {
        Top = Rgb(0x08301C), Bottom = Rgb(0x101830), Light = Rgb(0x58C880), Floor = Rgb(0x103020, 0.92f),
        FloorTexture = Chapter2Ground.kTiles, Lines = Rgb(0x70FF98, 0.35f),
    };

    /// <summary>
    /// Bottom and FloorTexture stay those of Signals, so the two can follow each other without a
    /// change of floor pattern.
    /// </summary>
    public static readonly StageLook NightShift = Signals with
    {
        Top = Rgb(0x34381C), Light = Rgb(0xA8B068), Floor = Rgb(0x28301C, 0.92f), Lines = Rgb(0xE8E890, 0.4f),
    };

    public static readonly StageLook Docks = Town with
    {
        Top = Rgb(0x3C3420), Bottom = Rgb(0x0C2434), Light = Rgb(0xB0A868), Floor = Rgb(0x182C30, 0.9f),
        Lines = Rgb(0xE8E090, 0.4f), Place = s_raised,
    };

    /// <summary>
    /// Names no Lines, so Town's remain, as they do in Gate.
    /// </summary>
    public static readonly StageLook Boulevard = Town with
    {
        Top = Rgb(0x104034), Bottom = Rgb(0x1C1C40), Light = Rgb(0x68C098), Floor = Rgb(0x142C38, 0.9f),
    };

    public static readonly StageLook Crossing = Town with
    {
        Top = Rgb(0x442438), Bottom = Rgb(0x0C2830), Light = Rgb(0xB07890), Floor = Rgb(0x281C30, 0.9f),
        Lines = Rgb(0xFFB0B8, 0.4f),
    };

    public static readonly StageLook Gate = Town with
    {
        Top = Rgb(0x143C48), Bottom = Rgb(0x0C142C), Light = Rgb(0x88D8E8), Floor = Rgb(0x0C2C3C, 0.9f),
    };

    /// <summary>The lights of the town are out; only lines remember it.</summary>
    public static readonly StageLook Blackout = Town with
    {
        Top = Rgb(0x0C1418), Bottom = Rgb(0x04060C), Light = Rgb(0x284C54), Floor = Rgb(0x04100C, 0.9f),
        Lines = Rgb(0x58A890, 0.3f),
    };

    public static readonly StageLook Square = Town with
    {
        Top = Rgb(0x0C4438), Bottom = Rgb(0x0C2048), Light = Rgb(0x50D0A0), Floor = Rgb(0x0C3C50, 0.9f),
        Lines = Rgb(0xA0FFE0, 0.4f),
    };

    /// <summary>
    /// The same square with its walls raised: Place is replaced along with all five colours.
    /// </summary>
    public static readonly StageLook Eruption = Square with
    {
        Top = Rgb(0x482048), Bottom = Rgb(0x142044), Light = Rgb(0xA070C0), Floor = Rgb(0x482C68, 0.9f),
        Lines = Rgb(0xF0B0FF, 0.4f), Place = s_raised,
    };

    /// <summary>
    /// Top is lighter here than in the other looks of this class, and the lines are the faintest,
    /// at 0.2.
    /// </summary>
    public static readonly StageLook Fog = Town with
    {
        Top = Rgb(0x5C7C78), Bottom = Rgb(0x2C4C4C), Light = Rgb(0x90B8B0), Floor = Rgb(0x38585C, 0.9f),
        Lines = Rgb(0xC8E8D8, 0.2f),
    };

    public static readonly StageLook ClearNight = Town with
    {
        Top = Rgb(0x0C2450), Bottom = Rgb(0x08182C), Light = Rgb(0x58A0D0), Floor = Rgb(0x0C2848, 0.9f),
        Lines = Rgb(0xA0E0FF, 0.5f),
    };

    /// <summary>A town that hides, and lights that look for somebody in it.</summary>
    public static readonly StageLook Searched = Blackout with
    {
        Top = Rgb(0x102824), Light = Rgb(0x60B09C), Lines = Rgb(0x80F0B0, 0.35f),
    };

    /// <summary>
    /// Floor stays that of Blackout, while the red in Light climbs from 0x28 to 0xA8: the alarm is
    /// in the light and the lines, not on the ground.
    /// </summary>
    public static readonly StageLook Found = Blackout with
    {
        Top = Rgb(0x401420), Bottom = Rgb(0x100814), Light = Rgb(0xA85464), Lines = Rgb(0xFF8890, 0.4f),
    };

    /// <summary>
    /// The floor is brighter than the sky, red 0x70 against 0x3C, so the glow seems to come from
    /// below. Molten takes it up to 0x90.
    /// </summary>
    public static readonly StageLook Foundry = Town with
    {
        Top = Rgb(0x3C2C14), Bottom = Rgb(0x0C2428), Light = Rgb(0xC09050), Floor = Rgb(0x703410, 0.92f),
        Lines = Rgb(0xFFC880, 0.4f),
    };

    public static readonly StageLook Molten = Foundry with
    {
        Top = Rgb(0x501C10), Bottom = Rgb(0x200C10), Light = Rgb(0xD07048), Floor = Rgb(0x903C10, 0.92f),
        Lines = Rgb(0xFF9050, 0.5f),
    };

    /// <summary>The boss turns all colours round, and then it is a town of pale stone.</summary>
    public static readonly StageLook Shipyard = Town with
    {
        Top = Rgb(0x104440), Bottom = Rgb(0x1C1838), Light = Rgb(0x78D8B8), Floor = Rgb(0x0C3038, 0.9f),
        Lines = Rgb(0x90FFD0, 0.4f),
    };
}
