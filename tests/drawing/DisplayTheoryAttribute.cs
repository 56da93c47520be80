/*
 * Skips a parameterised test, with the reason from Display, where no window can open.
 */
namespace Quorvane.Tests.Drawing;

public sealed class DisplayTheoryAttribute : TheoryAttribute
{
    public DisplayTheoryAttribute() => Skip = Display.WhyNot;
}
