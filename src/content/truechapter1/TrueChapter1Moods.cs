using Quorvane.Game;
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>One morning over the roofs of the first chapter, from the hour before the sun to the wind that it wakes.</summary>
internal static class TrueChapter1Moods
{
    public static readonly StageLook Morning = TrueChapters[0] with { Place = Vector2.Zero };

    /// <summary>The first minute of the sun, which has coloured the water before the roofs.</summary>
    public static readonly StageLook FirstLight = Morning with
    {
        Top = Rgb(0x743C28), Bottom = Rgb(0x2C1C24), Light = Rgb(0xD89868), Floor = Rgb(0x543020, 0.88f),
        Lines = Rgb(0xFFD0A0, 0.3f), Place = new Vector2(0f, -9f),
    };

    /// <summary>The sun over the highest roofs; the water has taken the others.</summary>
    public static readonly StageLook Sunrise = Morning with { Floor = Rgb(0x603C20, 0.88f), Place = FirstLight.Place };

    /// <summary>Smoke of lanterns that burned all night.</summary>
    public static readonly StageLook Smoke = Morning with
    {
        Top = Rgb(0x74382C), Bottom = Rgb(0x141C38), Light = Rgb(0xF0A470), Floor = Rgb(0x3C2428, 0.85f),
        Lines = Rgb(0xFFB8B0, 0.3f), Place = new Vector2(0f, 8f),
    };

    public static readonly StageLook Clear = Morning with { Place = Smoke.Place };

    /// <summary>Dust in the air, and the sun behind it.</summary>
    public static readonly StageLook Dust = Morning with
    {
        Top = Rgb(0x80481C), Bottom = Rgb(0x14302C), Light = Rgb(0xF8AC60), Floor = Rgb(0x183830, 0.85f),
        Lines = Rgb(0xFFE8A0, 0.3f), Place = new Vector2(0f, 0f),
    };

    /// <summary>The still air in the middle of a storm.</summary>
    public static readonly StageLook Eye = Morning with
    {
        Top = Rgb(0x704428), Bottom = Rgb(0x06283C), Light = Rgb(0xFFC090), Floor = Rgb(0x0C3C54, 0.85f),
        Lines = Rgb(0xC8F0FF, 0.35f), Place = new Vector2(0f, 0f),
    };

    /// <summary>Open water, and the sun low over it.</summary>
    public static readonly StageLook Glitter = Morning with
    {
        Top = Rgb(0x6C5038), Bottom = Rgb(0x042C44), Light = Rgb(0xF0B080), Floor = Rgb(0x084460, 0.95f),
        Lines = Rgb(0xFFE4C0, 0.4f), Place = new Vector2(0f, 0f),
    };

    /// <summary>The same water once the sun has reached it.</summary>
    public static readonly StageLook Harbour = Glitter with
    {
        Top = Rgb(0x784C28), Bottom = Rgb(0x0C4850), Light = Rgb(0xF8B468), Floor = Rgb(0x0C5C68, 0.92f),
        Lines = Rgb(0xFFF0B8, 0.5f), Place = new Vector2(19.2f, 0f),
    };

    /// <summary>A thunderhead stands before the sun.</summary>
    public static readonly StageLook Thunder = Morning with
    {
        Top = Rgb(0x6C402C), Bottom = Rgb(0x241C24), Light = Rgb(0xD89868), Floor = Rgb(0x48302C, 0.88f),
        Lines = Rgb(0xFFD8B0, 0.3f), Place = new Vector2(0f, 0f),
    };

    /// <summary>The sun under the cloud's edge.</summary>
    public static readonly StageLook Gold = Morning with
    {
        Top = Rgb(0x8C4810), Bottom = Rgb(0x201C30), Light = Sun(0xFFA848), Floor = Rgb(0x281C38, 0.88f),
        Lines = Rgb(0xFFD080, 0.4f), Place = new Vector2(0f, -8.2f),
    };

    /// <summary>What was the street is a row of houses, with a way on either side.</summary>
    public static readonly StageLook Houses = Morning with { Light = Rgb(0xE09C60), Place = new Vector2(25f, 0f) };

    /// <summary>Pale walls, and a shadow behind each.</summary>
    public static readonly StageLook Noonward = Morning with
    {
        Top = Rgb(0x785030), Bottom = Rgb(0x0C2C40), Light = Rgb(0xE8AC70), Floor = Rgb(0x103448, 0.85f),
        Lines = Rgb(0xFFF0D8, 0.35f), Place = new Vector2(25f, 5f),
    };

    /// <summary>A field of concrete, pale before the day begins.</summary>
    public static readonly StageLook Chalk = Morning with
    {
        Top = Rgb(0x5C4030), Bottom = Rgb(0x102830), Light = Rgb(0xF0AC80), Floor = Rgb(0x1C3840, 0.88f),
        Lines = Rgb(0xFFF0D0, 0.3f), Place = new Vector2(0f, 8f),
    };

    /// <summary>The same field with the sun in its lids.</summary>
    public static readonly StageLook Clay = Chalk with
    {
        Top = Rgb(0x80381C), Bottom = Rgb(0x241824), Light = Sun(0xF88850), Floor = Rgb(0x301C2C, 0.88f),
        Lines = Rgb(0xFFA878, 0.45f), Place = new Vector2(0f, 8f),
    };

    /// <summary>A floor of clear glass with the light of the sky in it.</summary>
    public static readonly StageLook Panes = Morning with
    {
        Top = Rgb(0x6C4830), Bottom = Rgb(0x042838), Light = Rgb(0xF8B078), Floor = Rgb(0x0C4450, 0.55f),
        Lines = Rgb(0xE8FFF4, 0.4f), Place = new Vector2(0f, -8.5f),
    };

    /// <summary>And once the sun breaks in it.</summary>
    public static readonly StageLook Prism = Panes with
    {
        Top = Rgb(0x7C4434), Bottom = Rgb(0x241C2C), Light = Sun(0xF8A880), Floor = Rgb(0x4C2C34, 0.6f),
        Lines = Rgb(0xFFD0E0, 0.5f), Place = new Vector2(0f, -8.5f),
    };

    /// <summary>The crater, into which the sun does not reach yet.</summary>
    public static readonly StageLook Pit = Morning with
    {
        Top = Rgb(0x50241C), Bottom = Rgb(0x140C1C), Light = Rgb(0xD88860), Floor = Rgb(0x201424, 0.85f),
        Lines = Rgb(0xFF9070, 0.45f), Place = new Vector2(0f, 10f),
    };

    public static readonly StageLook Stores = Morning with
    {
        Top = Rgb(0x7C5824), Bottom = Rgb(0x0C2C34), Light = Sun(0xF0B868), Floor = Rgb(0x143840, 0.88f),
        Lines = Rgb(0xFFE0A0, 0.35f), Place = new Vector2(0f, 0f),
    };

    /// <summary>The day is over, and the roofs are red.</summary>
    public static readonly StageLook Late = Morning with
    {
        Top = Rgb(0x702C30), Bottom = Rgb(0x201828), Light = Sun(0xE07868), Floor = Rgb(0x3C2030, 0.85f),
        Lines = Rgb(0xFFB0A8, 0.35f), Place = new Vector2(0f, -9.5f),
    };

    /// <summary>The last of the sun on the roofs, over the water of the very first night.</summary>
    public static readonly StageLook Home = Morning with
    {
        Top = Rgb(0x6C3028), Bottom = Rgb(0x0C2038), Light = Rgb(0xE08C58), Floor = Rgb(0x183448, 0.8f), Lines = Rgb(0x9CE8FF, 0.5f),
    };

    /// <summary>The boss turns all colours round, and then this is a white street with blue shadows.</summary>
    public static readonly StageLook Daylight = Morning with
    {
        Top = Rgb(0x503018), Bottom = Rgb(0x1C1408), Light = Rgb(0xC88048), Floor = Rgb(0x38240C, 0.85f),
        Lines = Rgb(0xC08850, 0.45f), Place = new Vector2(0f, 8f),
    };

    /// <summary>
    /// Something large flies past the sun: for a bar or more before this one its shadow lies over the roofs, and on the beat it
    /// is here.
    /// </summary>
    public static void PassBeforeSun(StageScore stage, int bar, StageLook look, int bars = 1)
    {
        const float shade = 0.3f;
        const ushort edgeFrames = 8; // the shadow's edge is hard
        stage.Bar(bar - bars);
        Shine(stage, look, shade, edgeFrames);
        stage.Bar(bar);
        Shine(stage, look, 1f, edgeFrames);
        look.Accent(stage);
    }

    private static void Shine(StageScore stage, StageLook look, float strength, ushort frames)
    {
        stage.Light(GmStage3dDrawType.kCubeArt, Dim(look.Light), over: frames);
        stage.Background(Dim(look.Top), Dim(look.Bottom), over: frames);

        Color4f Dim(Color4f color) => new(color.r * strength, color.g * strength, color.b * strength, color.a);
    }
}
