using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The light over the plain: the sun stands behind a white sky, and what the air holds gives each hour its colour.</summary>
internal static class TrueChapter4Moods
{
    public static readonly StageLook WhiteSky = TrueChapters[3] with { Place = null }; // the land stays where a stage has put it

    /// <summary>The sun has just come up: long shadows run ahead of whatever flies.</summary>
    public static readonly StageLook Sunrise = WhiteSky with
    {
        Top = Rgb(0x805C5C), Bottom = Rgb(0x10203C), Light = Sun(0xFFC8A8), Floor = Rgb(0x1C3050, 0.85f),
        Lines = Rgb(0xFFE0C8, 0.35f),
    };

    /// <summary>Green wind out of the grass.</summary>
    public static readonly StageLook Wind = WhiteSky with
    {
        Top = Rgb(0x507468), Bottom = Rgb(0x0A2430), Light = Sun(0xC8F0D8), Floor = Rgb(0x143C48, 0.85f),
        Lines = Rgb(0xD8FFE8, 0.35f),
    };

    /// <summary>Dust of a fort that falls.</summary>
    public static readonly StageLook Dust = WhiteSky with
    {
        Top = Rgb(0x746450), Bottom = Rgb(0x141C2C), Light = Sun(0xF0D0A0), Floor = Rgb(0x2C3444, 0.85f),
        Lines = Rgb(0xFFE8C0, 0.35f),
    };

    /// <summary>Sky and land have one colour.</summary>
    public static readonly StageLook NoHorizon = WhiteSky with
    {
        Top = Rgb(0x3C6890), Bottom = Rgb(0x284C78), Light = Sun(0xA8D0FF), Floor = Rgb(0x2C5484, 0.9f),
        Lines = Rgb(0xE8F4FF, 0.3f),
    };

    /// <summary>The same, an hour later.</summary>
    public static readonly StageLook Glare = NoHorizon with
    {
        Top = Rgb(0x6090B0), Bottom = Rgb(0x346088), Light = Sun(0xD0ECFF), Floor = Rgb(0x3C6C98, 0.9f),
    };

    /// <summary>Before a storm: the sky is like steel.</summary>
    public static readonly StageLook Steel = WhiteSky with
    {
        Top = Rgb(0x4C5C80), Bottom = Rgb(0x101834), Light = Sun(0xC8D4F8), Floor = Rgb(0x202C50, 0.85f),
        Lines = Rgb(0xE0E8FF, 0.35f),
    };

    /// <summary>And it has come.</summary>
    public static readonly StageLook Storm = WhiteSky with
    {
        Top = Rgb(0x544870), Bottom = Rgb(0x100E28), Light = Sun(0xC0B0E8), Floor = Rgb(0x241C48, 0.85f),
        Lines = Rgb(0xE8D8FF, 0.4f),
    };

    /// <summary>Nothing to be seen but what is near.</summary>
    public static readonly StageLook Mist = WhiteSky with
    {
        Top = Rgb(0x5C7078), Bottom = Rgb(0x283C48), Light = Sun(0x88A4AC), Floor = Rgb(0x38505C, 0.95f),
        Lines = Rgb(0xD0E8F0, 0.25f),
    };

    /// <summary>Above the mist there was a morning all the time.</summary>
    public static readonly StageLook AboveMist = WhiteSky with
    {
        Top = Rgb(0x38649C), Bottom = Rgb(0x0C1C40), Light = Sun(0xFFF0D8), Floor = Rgb(0x1C3868, 0.85f),
        Lines = Rgb(0xF0F8FF, 0.4f),
    };

    /// <summary>Ripe fields below the mills.</summary>
    public static readonly StageLook Harvest = WhiteSky with
    {
        Top = Rgb(0x8C6C30), Bottom = Rgb(0x102434), Light = Sun(0xFFD070), Floor = Rgb(0x20384C, 0.85f),
        Lines = Rgb(0xFFF0B0, 0.35f),
    };

    /// <summary>Copper: what a fortress is made of, and how it glows inside.</summary>
    public static readonly StageLook Copper = WhiteSky with
    {
        Top = Rgb(0x784434), Bottom = Rgb(0x101428), Light = Sun(0xFFA880), Floor = Rgb(0x2C2440, 0.85f),
        Lines = Rgb(0xFFD0B8, 0.4f),
    };
}
