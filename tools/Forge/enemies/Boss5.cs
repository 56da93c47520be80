namespace Quorvane.Forge;

/// <summary>The heart of the last boss, in a broken ring.</summary>
internal static class Boss5
{
    public static readonly Craft Core = new Craft("kBoss05ReCore", 90, 90, 58, 1.5f, Side.Air)
        .Arc(12, 33, 44, -24, 52).Around(3).Arc(6, 21, 29, 5, 55).Arc(6, 21, 29, 65, 115).Arc(6, 21, 29, 125, 175).Arc(6, 21, 29, 185, 235).Arc(6, 21, 29, 245, 295).Arc(6, 21, 29, 305, 355)
        .Gon(12, 17).LineGon(12, 12).Lamp(0, 0, 7);
}
