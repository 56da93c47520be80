namespace Quorvane.Content;

/// <summary>The ways past the belt that the stages of the third chapter take.</summary>
internal static class Chapter3Views
{
    public static readonly BeltView Over = new(new Point3f(0f, 69f, -20f), new Point3f(0f, 0f, 30f), Turn: 45f);
    public static readonly BeltView Along = new(new Point3f(0f, 40f, -44f), new Point3f(0f, 4f, 40f), Turn: 20f);

    /// <summary>Between its two edges, as in a canal.</summary>
    public static readonly BeltView Through = new(new Point3f(0f, 69f, -20f), new Point3f(0f, 0f, 30f), Turn: 0f);

    /// <summary>So low that the hexagons rise on both sides.</summary>
    public static readonly BeltView Low = new(new Point3f(0f, 30f, -40f), new Point3f(0f, 4f, 40f), Turn: 0f);

    /// <summary>Banked, and the belt falls away to the left.</summary>
    public static readonly BeltView Beside = new(new Point3f(30f, 60f, -40f), new Point3f(-10f, 0f, 40f), Turn: 45f);
}
