/*
 * Builds six looks by copying: Haze, Nest and Glass start from Chapters[2], while Risen, Flight
 * and WheelLight each start from one of those and change only what they name. A stage begins in
 * the first look of its pair and goes over to the second about halfway, when its camera moves.
 */
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The haze before the belt. Its hexagons lie under it and rise where the way gets narrow.</summary>
internal static class PreChapter3Moods
{
    private static readonly Vector2 s_sunk = new(0f, -14f);

    /// <summary>
    /// Static fields fill from top to bottom, so s_sunk has to stay above this one, and Haze above
    /// Risen.
    /// </summary>
    public static readonly StageLook Haze = Chapters[2] with
    {
        Top = Rgb(0x3C1C58), Bottom = Rgb(0x141C40), Light = Rgb(0x9878E0), Floor = Rgb(0x483484, 0.7f), Place = s_sunk,
    };

    public static readonly StageLook Risen = Haze with
    {
        Top = Rgb(0x50204C), Bottom = Rgb(0x0C2038), Light = Rgb(0xC898E8), Floor = Rgb(0x503878, 0.5f), Place = Vector2.Zero,
        Lines = Rgb(0xF0B8FF, 0.45f),
    };

    public static readonly StageLook Nest = Chapters[2] with
    {
        Top = Rgb(0x24205C), Bottom = Rgb(0x0A2440), Light = Rgb(0x8090F0), Floor = Rgb(0x2C3C88, 0.6f), Place = Vector2.Zero,
        Lines = Rgb(0xB0C0FF, 0.4f),
    };

    /// <summary>
    /// Bottom and Place aren't named, so they stay as Nest has them; a change there shows here too.
    /// </summary>
    public static readonly StageLook Flight = Nest with
    {
        Top = Rgb(0x502458), Light = Rgb(0xD0A0D8), Floor = Rgb(0x443470, 0.55f), Lines = Rgb(0xFFC0E8, 0.4f),
    };

    public static readonly StageLook Glass = Chapters[2] with
    {
        Top = Rgb(0x2C1450), Bottom = Rgb(0x08283C), Light = Rgb(0xB090FF), Floor = Rgb(0x204C80, 0.85f), Place = s_sunk,
        Lines = Rgb(0xA0E0FF, 0.5f),
    };

    public static readonly StageLook WheelLight = Glass with
    {
        Top = Rgb(0x503080), Bottom = Rgb(0x103C60), Light = Rgb(0xA8B0FF), Floor = Rgb(0x4878C0, 0.45f), Place = Vector2.Zero,
        Lines = Rgb(0xE8F0FF, 0.5f),
    };
}
