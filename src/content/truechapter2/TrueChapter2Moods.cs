using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>
/// One noon in the working town: pale, yellow and green, and no corner of it is dark any more. The places are those of the
/// second chapter, flooded, dried up or moved.
/// </summary>
internal static class TrueChapter2Moods
{
    public const float kDrained = 19f; // so high the ground lies then

    private static readonly Vector2 s_flooded = new(0f, 2f); // the roofs lie below the water, edges stand out
    private static readonly Vector2 s_drained = new(0f, kDrained);
    private static readonly Vector2 s_moved = new(20f, 12f); // what was a way is a block

    public static readonly StageLook Noon = TrueChapters[1] with { Light = Pale(0xE4EC94) };

    /// <summary>Water that stands behind closed gates.</summary>
    public static readonly StageLook Sluice = Noon with
    {
        Top = Rgb(0x98B064), Floor = Rgb(0x48602C, 0.9f), Lines = Rgb(0xE8FCB8, 0.35f), Place = s_flooded,
    };

    /// <summary>The same water on its way back, with the sun in it.</summary>
    public static readonly StageLook Upstream = Noon with
    {
        Top = Rgb(0xB0AC5C), Light = Pale(0xE8E890), Floor = Rgb(0x4C5420, 0.9f), Lines = Rgb(0xFFF8B0, 0.45f),
    };

    public static readonly StageLook Pavement = Noon with { FloorTexture = Chapter2Ground.kTiles, Floor = Rgb(0x4C5C28, 0.92f) };

    /// <summary>Brass, when the bell rings.</summary>
    public static readonly StageLook Bell = Pavement with
    {
        Top = Rgb(0xB0A854), Light = Pale(0xF0E488), Floor = Rgb(0x585820, 0.92f), Lines = Rgb(0xFFF0A0, 0.45f),
    };

    public static readonly StageLook Harbour = Noon with
    {
        Top = Rgb(0x9CB068), Floor = Rgb(0x4C6430, 0.9f), Lines = Rgb(0xECFCC0, 0.35f), Place = s_flooded,
    };

    public static readonly StageLook Quay = Noon with { Top = Rgb(0xACAC5C), Floor = Rgb(0x4C5020, 0.9f) };

    public static readonly StageLook Kerb = Noon with { Place = s_moved };

    /// <summary>Dust that the tanks leave.</summary>
    public static readonly StageLook Dust = Kerb with
    {
        Top = Rgb(0xB0AC74), Light = Pale(0xDCEC9C), Floor = Rgb(0x4C4C28, 0.9f), Lines = Rgb(0xFFF8C8, 0.4f),
    };

    /// <summary>In the shadow of the gate.</summary>
    public static readonly StageLook Gatehouse = Noon with
    {
        Top = Rgb(0x849458), Light = Pale(0xB0BC78), Floor = Rgb(0x40501F, 0.9f), Lines = Rgb(0xE8F0A8, 0.3f),
    };

    /// <summary>It stands open, and the light falls in.</summary>
    public static readonly StageLook Opened = Noon with
    {
        Top = Rgb(0xB4B05C), Light = Pale(0xECF098), Lines = Rgb(0xFFFFB8, 0.45f),
    };

    public static readonly StageLook Square = Noon with { Place = s_drained };

    /// <summary>What was water is clay.</summary>
    public static readonly StageLook Clay = Square with
    {
        Top = Rgb(0xACAC68), Light = Pale(0xDCF09C), Floor = Rgb(0x504C28, 0.92f), Lines = Rgb(0xFFF4B8, 0.4f),
    };

    public static readonly StageLook Roofs = Noon with { Top = Rgb(0xA4B068), Lines = Rgb(0xFFFFC0, 0.4f) };

    /// <summary>A street that the sun does not reach.</summary>
    public static readonly StageLook Alley = Noon with
    {
        Top = Rgb(0x6C7C44), Bottom = Rgb(0x242C14), Light = Pale(0x8C9460), Floor = Rgb(0x38441C, 0.9f),
        Lines = Rgb(0xD8E49C, 0.35f),
    };

    /// <summary>White heat, seen from where it is cool.</summary>
    public static readonly StageLook Shade = Noon with
    {
        Top = Rgb(0x98A05C), Light = Pale(0xC4C888), Floor = Rgb(0x48542A, 0.9f), Place = s_moved,
    };

    public static readonly StageLook Glare = Shade with
    {
        Top = Rgb(0xB4B07C), Light = Pale(0xF0F0B8), Floor = Rgb(0x4C4C2C, 0.9f), Lines = Rgb(0xFFFFE0, 0.45f),
    };

    public static readonly StageLook Slag = Noon with
    {
        Top = Rgb(0x98A054), Light = Pale(0xD0F090), Floor = Rgb(0x3C4420, 0.92f), Lines = Rgb(0xFFF098, 0.4f), Place = s_drained,
    };

    /// <summary>The metal is grey, and the halls are pale with steam.</summary>
    public static readonly StageLook Cooled = Slag with
    {
        Top = Rgb(0xA0A87C), Light = Pale(0xD4DCA8), Floor = Rgb(0x3C4830, 0.9f), Lines = Rgb(0xECF0C8, 0.35f),
    };

    public static readonly StageLook WhiteHot = Slag with
    {
        Top = Rgb(0xB0AC80), Light = Pale(0xECECC0), Floor = Rgb(0x484C28, 0.9f), Lines = Rgb(0xFFFFE0, 0.4f),
    };

    /// <summary>The dock is under water, and the ship is out.</summary>
    public static readonly StageLook Launch = Noon with { Floor = Rgb(0x4C6430, 0.9f), Place = s_flooded };

    /// <summary>Nowhere is more light than here.</summary>
    private static Color4f Pale(int rgb)
    {
        const float strength = 1.2f;
        Color4f sun = Sun(rgb);
        return new Color4f(strength * sun.r, strength * sun.g, strength * sun.b, 1f);
    }
}
