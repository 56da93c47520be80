/*
 * Drives a push button and a toggle through frames of touch, and checks when and how often they
 * tell a push. Place sets the widget up, centred at x 100 and 100 wide. A test then calls Touch
 * before each Update, because Update acts on the input sampled last. The handler from Place counts
 * into m_pushes, which begins at 0 for each case since xUnit makes a new instance for it. The test
 * of the look needs no frames: it fills and compares fields by reflection.
 */
using System.Reflection;
using Quorvane.Tests.House;
using Quorvane.Ui;

namespace Quorvane.Tests.Ui;

[Collection(SharedState.kName)]
public class ButtonTests : WidgetRoom
{
    private int m_pushes;

    /// <summary>
    /// The margin of 30 doesn't count in full on each side: letting go at 160 still pushes but 170
    /// doesn't, though 150 + 30 would reach 180.
    /// </summary>
    [Theory]
    [InlineData(1, new float[] { 140, 140 })] // the button reaches from 50 to 150
    [InlineData(1, new float[] { 140, 160 })] // the finger may let go a little outside
    [InlineData(0, new float[] { 140, 170 })]
    [InlineData(0, new float[] { 160, 140 })] // but must begin on it
    [InlineData(0, new float[] { 140, 170, 140 })] // and never leave it
    public void APushBeginsOnTheButtonAndEndsNearIt(int pushes, float[] way)
    {
        SysUIButton button = Place(new SysUIButton(""));
        foreach (float x in way)
        {
            Touch(x);
            button.Update(1);
        }
        Touch(null);
        button.Update(1);
        Assert.Equal(0, m_pushes); // told in the next frame
        Assert.Equal(pushes == 1, button.IsPush);
        // One frame would be enough for the push to arrive; the others would show a push told
        // twice.
        for (int frame = 0; frame < 3; frame++)
        {
            Touch(null);
            button.Update(1);
        }
        Assert.Equal(pushes, m_pushes);
    }

    [Fact]
    public void AToggleFlipsOnceAndTellsItsNewState()
    {
        var toggle = (SysUIToggleButton)Place(new SysUIToggleButton(""));
        List<bool> told = [];
        // The handler reads IsOn itself, so the list shows that the flip comes before the telling.
        toggle.SetEventPush(_ => told.Add(toggle.IsOn));
        Touch(100);
        toggle.Update(1);
        Touch(null);
        toggle.Update(1);
        for (int i = 0; i < 3; i++) toggle.Update(0); // the screen stands still while the push waits
        toggle.Update(1);
        SysGameControllerUtil.ExecSelected(toggle);
        Assert.Equal([true, false], told);

        // A disabled toggle must not tell a selection by key either, so the count stays at 2.
        toggle.EnableEvent = false;
        SysGameControllerUtil.ExecSelected(toggle);
        Assert.Equal(2, told.Count);
    }

    [Fact]
    public void ALookIsCopiedWhole()
    {
        var from = new SysUIButtonAppearance();
        FieldInfo[] fields = typeof(SysUIButtonAppearance).GetFields();
        foreach (FieldInfo field in fields)
        {
            // Each value must differ from the default, or a forgotten field would pass; a bool is
            // therefore inverted. A field of a type not named here keeps its default and proves
            // nothing, so a new type needs its own line.
            if (field.FieldType == typeof(bool)) field.SetValue(from, !(bool)field.GetValue(from)!);
            if (field.FieldType == typeof(float)) field.SetValue(from, 7f);
            if (field.FieldType == typeof(Vector2)) field.SetValue(from, new Vector2(7, 8));
            if (field.FieldType == typeof(Color4f)) field.SetValue(from, new Color4f(0.7f, 0.8f));
        }
        var to = new SysUIButtonAppearance();
        to.SetAppearance(from);
        Assert.All(fields, field => Assert.Equal(field.GetValue(from), field.GetValue(to)));
    }

    private SysUIButton Place(SysUIButton button)
    {
        button.Size = new Vector2(100, 50);
        button.TouchMargin = new Vector2(30, 30);
        button.Pos = new Point3f(100, 100, 0);
        button.SetEventPush(_ => m_pushes++);
        return button;
    }
}
