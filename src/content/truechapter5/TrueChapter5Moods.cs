using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>Red noon: the sun stands over the stairs and doesn't move. Only the way to it does.</summary>
internal static class TrueChapter5Moods
{
    public static readonly StageLook Noon = TrueChapters[4];

    /// <summary>In the shadow of the stair itself: cold stone, and the heat only at its edges.</summary>
    public static readonly StageLook Shade = Noon with
    {
        Top = Rgb(0x381830), Bottom = Rgb(0x060C20), Light = Rgb(0xB07C88), Floor = Rgb(0x101434, 0.85f),
        Lines = Rgb(0xFF9068, 0.5f),
    };

    /// <summary>The lake has the colour of the sky, and the stones in it are black.</summary>
    public static readonly StageLook Lake = Noon with
    {
        Place = new Vector2(0f, 4.5f), // half of it has dried up
        Top = Rgb(0x601C20), Bottom = Rgb(0x082430), Light = Rgb(0xFFA070), Floor = Rgb(0x106070, 0.8f),
        Lines = Rgb(0xFFB8A0, 0.45f),
    };

    /// <summary>One blow, and it is clear to the ground.</summary>
    public static readonly StageLook Blood = Lake with
    {
        Top = Rgb(0x8C2010), Bottom = Rgb(0x28081C), Light = Rgb(0xFF7C50), Floor = Rgb(0x901C1C, 0.8f),
        Lines = Rgb(0xFFA080, 0.6f),
    };

    /// <summary>Brass and soot: four towers that have looked into the sun for too long.</summary>
    public static readonly StageLook Towers = Noon with
    {
        Top = Rgb(0x6C3410), Bottom = Rgb(0x140814), Light = Rgb(0xFFB468), Floor = Rgb(0x241024, 0.88f),
        Lines = Rgb(0xFFD090, 0.35f),
    };

    /// <summary>High over the stairs the sky is nearly black, and the sun white.</summary>
    public static readonly StageLook Heights = Noon with
    {
        Top = Rgb(0x2C0C1C), Bottom = Rgb(0x060818), Light = Rgb(0xFFC8A8), Floor = Rgb(0x100C24, 0.88f),
        Lines = Rgb(0xFFE0C8, 0.35f),
    };
}
