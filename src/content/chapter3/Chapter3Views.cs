namespace Quorvane.Content;

/// <summary>The ways past the belt that the stages of the third chapter take.</summary>
internal static class Chapter3Views
{
    public static readonly BeltView Over = new(new Point3f(0f, 76f, -12f), new Point3f(0f, 0f, 30f));
    public static readonly BeltView Along = new(new Point3f(0f, 60f, -34f), new Point3f(0f, 0f, 32f));

    /// <summary>Between its two edges, as in a canal.</summary>
    public static readonly BeltView Through = new(new Point3f(0f, 69f, -20f), new Point3f(0f, 0f, 30f));

    /// <summary>So low that what stands on it rises on both sides.</summary>
    public static readonly BeltView Low = new(new Point3f(0f, 50f, -40f), new Point3f(0f, 0f, 34f));

    /// <summary>Away from it, with much sky ahead.</summary>
    public static readonly BeltView Away = new(new Point3f(0f, 44f, -44f), new Point3f(0f, 16f, 34f));

    /// <summary>Banked, and the belt falls away to the left.</summary>
    public static readonly BeltView Beside = new(new Point3f(8f, 72f, -18f), new Point3f(-2f, 0f, 30f));
}
