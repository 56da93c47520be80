namespace Quorvane.Forge;

/// <summary>What the tutorial lets the player shoot at.</summary>
internal static class Targets
{
    public static readonly Craft Practice = new Craft("kTutorial", 110, 110, 7, 0.5f, Side.Air)
        .Arc(12, 36, 53, 5, 85).Around(4).Gon(12, 29).Line(0, -53, 0, -14).Line(0, 14, 0, 53).Line(14, 0, 53, 0).LineGon(12, 14).Lamp(0, 0, 6);
}
