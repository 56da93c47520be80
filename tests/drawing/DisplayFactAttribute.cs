namespace Quorvane.Tests.Drawing;

/// <summary>A test that needs a window. The test script brings a display where there is none.</summary>
public sealed class DisplayFactAttribute : FactAttribute
{
    public DisplayFactAttribute() => Skip = Display.WhyNot;
}
