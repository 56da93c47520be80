using Quorvane.Game;
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The light on the belt: violet dark, and what burns in it.</summary>
internal static class Chapter3Moods
{
    private static readonly Vector2 s_lamp = new(50f, 40f); // walls that look at the viewer are lit, too

    public static readonly StageLook Belt = Chapters[2] with
    {
        Light = Sun(0xA888F0), LightDir = s_lamp, Floor = Rgb(0x120A2C, 0.95f),
    };

    /// <summary>Redder, and turning the other way.</summary>
    public static readonly StageLook Rose = Belt with
    {
        Top = Rgb(0x4A143C), Bottom = Rgb(0x180C30), Light = Sun(0xE078B8), Floor = Rgb(0x1E0820, 0.95f),
        Lines = Rgb(0xFFA8DC, 0.4f),
    };

    /// <summary>Cold and clear, for what flies in lanes.</summary>
    public static readonly StageLook Indigo = Belt with
    {
        Top = Rgb(0x1C1A5C), Bottom = Rgb(0x081830), Light = Sun(0x7888F0), Floor = Rgb(0x0A1030, 0.95f),
        Lines = Rgb(0xA8B8FF, 0.4f),
    };

    /// <summary>The inside of a lamp that is switched off.</summary>
    public static readonly StageLook Deep = Belt with
    {
        Top = Rgb(0x200C38), Bottom = Rgb(0x06101C), Light = Sun(0xA484F0), Floor = Rgb(0x0A0618, 0.95f),
        Lines = Rgb(0xB088F0, 0.35f),
    };

    /// <summary>Between walls, where metal glows.</summary>
    public static readonly StageLook Forge = Belt with
    {
        Top = Rgb(0x44182C), Bottom = Rgb(0x100C24), Light = Sun(0xE09080), Floor = Rgb(0x1A0A1C, 0.95f),
        Lines = Rgb(0xFFB8A0, 0.4f),
    };

    /// <summary>A cage of pale wires.</summary>
    public static readonly StageLook Wires = Belt with
    {
        Kinds = GmStageDrawTypeFlag.kCube3D | GmStageDrawTypeFlag.kTubeLine3D,
        Top = Rgb(0x2C3C64), Bottom = Rgb(0x100C28), Light = Sun(0xA0B0E0), Floor = Rgb(0x0C1228, 0.95f),
        Lines = Rgb(0xE0E8FF, 0.45f),
    };

    /// <summary>What the forge has made is still hot.</summary>
    public static readonly StageLook Copper = Belt with
    {
        Top = Rgb(0x582818), Bottom = Rgb(0x180C2C), Light = Sun(0xD89070), Floor = Rgb(0x1C0E18, 0.95f),
        Lines = Rgb(0xFFD090, 0.4f),
    };

    /// <summary>Cold air comes through where the ring is broken.</summary>
    public static readonly StageLook Draught = Belt with
    {
        Top = Rgb(0x0C3C50), Bottom = Rgb(0x100C30), Light = Sun(0x68A8C4), Floor = Rgb(0x061828, 0.95f),
        Lines = Rgb(0xA8F0F0, 0.35f),
    };

    /// <summary>The lamps of the belt burn low, and its edges show.</summary>
    public static readonly StageLook Black = Belt with
    {
        Top = Rgb(0x140A24), Bottom = Rgb(0x04060C), Light = Sun(0x8468BC), Floor = Rgb(0x06040C, 0.95f),
        Lines = Rgb(0xC8A0FF, 0.45f),
    };

    /// <summary>Nothing is left but the way, and what lies on it.</summary>
    public static readonly StageLook Unlit = Black with
    {
        Top = Rgb(0x06040C), Light = Rgb(0x100C18), Lines = Rgb(0x806898, 0.2f),
    };
}
