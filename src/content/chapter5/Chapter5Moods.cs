using Quorvane.Game;
using static Quorvane.Content.StageLooks;

namespace Quorvane.Content;

/// <summary>The last light on the stairs: it sinks from stage to stage, and never comes back.</summary>
internal static class Chapter5Moods
{
    /// <summary>Warm stone, and the first cold in its joints.</summary>
    public static readonly StageLook Evening = Chapters[4] with
    {
        Top = Rgb(0x6C4030), Bottom = Rgb(0x101630), Light = Rgb(0xFFB484), Floor = Rgb(0x3C3450, 0.7f),
    };

    /// <summary>The sun stands behind the stair, and its steps are edges of light.</summary>
    public static readonly StageLook Backlight = Evening with
    {
        Top = Rgb(0x7C3424), Bottom = Rgb(0x140C20), Light = Rgb(0xD87048), Floor = Rgb(0x281C34, 0.75f),
        Lines = Rgb(0xFFB070, 0.6f),
    };

    /// <summary>Rose above, and below it water that is already blue.</summary>
    public static readonly StageLook Dusk = Evening with
    {
        Top = Rgb(0x583850), Bottom = Rgb(0x0C2038), Light = Rgb(0xD8A0A8), Floor = Rgb(0x2C6088, 0.8f),
        Lines = Rgb(0xFFD0C8, 0.35f),
    };

    /// <summary>The lake from below, where something is hot.</summary>
    public static readonly StageLook Boiling = Dusk with
    {
        Top = Rgb(0x6C2C3C), Bottom = Rgb(0x1C1430), Light = Rgb(0xE88070), Floor = Rgb(0x883848, 0.8f),
        Lines = Rgb(0xFF9C84, 0.55f),
    };

    /// <summary>What the day has left in the stones.</summary>
    public static readonly StageLook Embers = Evening with
    {
        Top = Rgb(0x481C1C), Bottom = Rgb(0x0C0C1C), Light = Rgb(0xB86450), Floor = Rgb(0x2C1C30, 0.75f),
        Lines = Rgb(0xFF8C58, 0.45f),
    };

    public static readonly StageLook Night = Evening with
    {
        Top = Rgb(0x181C3C), Bottom = Rgb(0x060A18), Light = Rgb(0x6078B0), Floor = Rgb(0x141C3C, 0.75f),
        Lines = Rgb(0xFFC890, 0.35f),
    };

    /// <summary>Nothing below but rings of light.</summary>
    public static readonly StageLook Fall = Night with
    {
        Kinds = GmStageDrawTypeFlag.kHexRing3D | GmStageDrawTypeFlag.kTubeLine3D, Top = Rgb(0x0C1434), Bottom = Rgb(0x100818),
        Light = Rgb(0x8C4C48), Floor = Rgb(0x100C24, 0.85f), Lines = Rgb(0xFF8040, 0.35f),
    };

    /// <summary>And then they burn.</summary>
    public static readonly StageLook Fire = Fall with
    {
        Top = Rgb(0x401410), Bottom = Rgb(0x140818), Light = Rgb(0xFF8048), Floor = Rgb(0x481408, 0.85f), Lines = Rgb(0xFFC070, 0.45f),
    };

    /// <summary>A light so low that of four towers it reaches only the one whose roof leans toward it.</summary>
    public static StageLook OnTower(this StageLook look, Tower tower)
    {
        const float low = 12f;
        const float brightest = 1.8f; // also at night
        Color4f light = look.Light;
        float strength = brightest / MathF.Max(light.r, MathF.Max(light.g, light.b));
        return look with
        {
            LightDir = new Vector2(low, (float)tower), Light = new Color4f(strength * light.r, strength * light.g, strength * light.b, 1f),
        };
    }

    /// <summary>No colour is left but that of the shots.</summary>
    public static readonly StageLook Minute = Night with
    {
        Top = Rgb(0x14141C), Bottom = Rgb(0x08080C), Light = Rgb(0x585868), Floor = Rgb(0x101018, 0.8f),
        Lines = Rgb(0xFFFFFF, 0.25f),
    };
}
