using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>One noon in the working town: no corner of it is dark any more, and each district has a sun of its own.</summary>
internal static class TrueChapter2Moods
{
    private static readonly Vector2 s_water = new(0f, 2f); // most of the town lies below it

    public static readonly StageLook Noon = TrueChapters[1];

    /// <summary>Water that stands behind closed gates.</summary>
    public static readonly StageLook Sluice = Noon with
    {
        Top = Rgb(0x3C5030), Bottom = Rgb(0x04283C), Light = Rgb(0x98C8A8), Floor = Rgb(0x0A4858, 0.9f),
        Lines = Rgb(0xC8F4D0, 0.35f), Place = s_water,
    };

    /// <summary>The same water on its way back, with the sun in it.</summary>
    public static readonly StageLook Upstream = Noon with
    {
        Top = Rgb(0x705420), Bottom = Rgb(0x0C3038), Light = Rgb(0xF8C068), Floor = Rgb(0x1C4C40, 0.85f),
        Lines = Rgb(0xFFE8A0, 0.45f), Place = s_water,
    };

    public static readonly StageLook Pavement = Noon with
    {
        Top = Rgb(0x48541C), Bottom = Rgb(0x102430), Light = Rgb(0xB8D880), Floor = Rgb(0x203C24, 0.8f),
    };

    /// <summary>Brass, when the bell rings.</summary>
    public static readonly StageLook Bell = Noon with
    {
        Top = Rgb(0x784818), Bottom = Rgb(0x201C28), Light = Rgb(0xF0A850), Floor = Rgb(0x402C18, 0.8f),
        Lines = Rgb(0xFFD890, 0.45f),
    };

    public static readonly StageLook Harbour = Noon with
    {
        Top = Rgb(0x285458), Bottom = Rgb(0x0C2038), Light = Rgb(0x90C8C0), Floor = Rgb(0x103C58, 0.85f),
        Lines = Rgb(0xD0F8F0, 0.35f),
    };

    public static readonly StageLook Quay = Noon with
    {
        Top = Rgb(0x64501C), Bottom = Rgb(0x142028), Floor = Rgb(0x38381C, 0.85f),
    };

    public static readonly StageLook Kerb = Noon with
    {
        Top = Rgb(0x50481C), Bottom = Rgb(0x0C2830), Floor = Rgb(0x183034, 0.75f),
    };

    /// <summary>Dust that the tanks leave.</summary>
    public static readonly StageLook Dust = Noon with
    {
        Top = Rgb(0x6C3C20), Bottom = Rgb(0x241C28), Light = Rgb(0xF8B070), Floor = Rgb(0x382420, 0.75f),
        Lines = Rgb(0xFFC898, 0.4f),
    };

    /// <summary>In the shadow of the gate.</summary>
    public static readonly StageLook Gatehouse = Noon with
    {
        Top = Rgb(0x24302C), Bottom = Rgb(0x08141C), Light = Rgb(0x98A078), Floor = Rgb(0x0C2024, 0.88f),
        Lines = Rgb(0xD0D8A0, 0.3f),
    };

    /// <summary>It stands open, and the light falls in.</summary>
    public static readonly StageLook Opened = Noon with
    {
        Top = Rgb(0x807020), Bottom = Rgb(0x0C3034), Light = Rgb(0xFFD880), Lines = Rgb(0xFFF8B8, 0.45f),
    };

    public static readonly StageLook Square = Noon with
    {
        Top = Rgb(0x504C28), Bottom = Rgb(0x102C28), Floor = Rgb(0x1C3C34, 0.85f), Lines = Rgb(0xE8F0B0, 0.4f),
    };

    /// <summary>What was water is clay.</summary>
    public static readonly StageLook Clay = Noon with
    {
        Top = Rgb(0x643020), Bottom = Rgb(0x201828), Light = Rgb(0xE8A068), Floor = Rgb(0x44241C, 0.85f),
        Lines = Rgb(0xFFB888, 0.4f),
    };

    public static readonly StageLook Roofs = Noon with
    {
        Top = Rgb(0x787028), Bottom = Rgb(0x183430), Floor = Rgb(0x182830, 0.8f),
    };

    /// <summary>A street that the sun does not reach.</summary>
    public static readonly StageLook Alley = Noon with
    {
        Top = Rgb(0x182C38), Bottom = Rgb(0x080C18), Light = Rgb(0x7890A0), Floor = Rgb(0x0C1824, 0.88f),
        Lines = Rgb(0xA0D0E0, 0.35f),
    };

    /// <summary>White heat, seen from where it is cool.</summary>
    public static readonly StageLook Shade = Noon with
    {
        Top = Rgb(0x303C28), Bottom = Rgb(0x081820), Light = Rgb(0xB8C088), Floor = Rgb(0x0C2420, 0.88f),
    };

    public static readonly StageLook Glare = Noon with
    {
        Top = Rgb(0x7C5C2C), Bottom = Rgb(0x28201C), Light = Rgb(0xFFE0A0), Floor = Rgb(0x40301C, 0.85f),
        Lines = Rgb(0xFFF0C0, 0.45f),
    };

    public static readonly StageLook Slag = Noon with
    {
        Top = Rgb(0x5C2C14), Bottom = Rgb(0x181820), Light = Rgb(0xE89860), Floor = Rgb(0x38201C, 0.85f),
        Lines = Rgb(0xFFA868, 0.4f),
    };

    /// <summary>The metal is grey, and the halls are blue with steam.</summary>
    public static readonly StageLook Cooled = Noon with
    {
        Top = Rgb(0x34484C), Bottom = Rgb(0x0C1828), Light = Rgb(0xB0C8C8), Floor = Rgb(0x1C3440, 0.85f),
        Lines = Rgb(0xC8ECF0, 0.35f),
    };

    public static readonly StageLook WhiteHot = Noon with
    {
        Top = Rgb(0x3C2834), Bottom = Rgb(0x100C18), Light = Rgb(0xC8A0A0), Floor = Rgb(0x281824, 0.88f),
        Lines = Rgb(0xFFC8C0, 0.35f),
    };
}
