/*
 * Plays a dialog and the system alert by keys, frame by frame. The constructor builds a dialog
 * with three buttons: the OK button at index 0 and two added ones, which write their index into
 * m_pushed. The OK button writes nothing there and shows itself by starting to close the dialog.
 * Only the first test calls Open; in the others the dialog takes keys from its first Update. The
 * alert test samples its own input and leaves the dialog alone.
 */
using Quorvane.Framework;
using Quorvane.Tests.House;
using Quorvane.Tests.Stg;
using Quorvane.Ui;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.Tests.Ui;

[Collection(SharedState.kName)]
public class DialogTests : WidgetRoom
{
    private readonly SysUIDialog m_dialog;
    private readonly List<int> m_pushed = [];

    public DialogTests()
    {
        m_dialog = new SysUIDialog(null, new Point3f(160, 244, 0));
        m_dialog.SetPageSpec(new Vector2(200, 100), "title", "text");
        for (int i = 1; i < 3; i++)
        {
            // Each handler needs its own copy; with the loop variable, both would add 3.
            int index = i;
            var button = new SysUIButton("");
            button.SetEventPush(_ => m_pushed.Add(index));
            m_dialog.AddButton(button, new Vector2(50 * i, -29));
        }
    }

    [Fact]
    public void ADialogTakesInputOnlyWhileItStandsOpen()
    {
        m_dialog.Open(is_se: true);
        // Update returns whether the dialog takes input, and opening uses up the first two frames.
        Assert.Equal([false, false, true, true], UpdateFor(4));
        Assert.Equal(new Vector2(200, 100), m_dialog.GetWindowSize());

        Press(Button.kA);
        Assert.False(m_dialog.Update(1)); // the OK button closes it
        LetGo();
        Assert.False(m_dialog.IsClose);
        UpdateFor(5);
        Assert.False(m_dialog.IsClose);
        // Called one frame before the closing ends: if it started over, the single Update below
        // could not finish it.
        m_dialog.Close(); // doesn't begin anew
        UpdateFor(1);
        Assert.True(m_dialog.IsClose);
    }

    [Theory]
    [InlineData(false, Button.kDirRight, 1)]
    [InlineData(true, Button.kDirDown, 1)]
    [InlineData(true, Button.kDirRight, 0)]
    [InlineData(false, Button.kDirDown, 0)]
    public void DirectionKeysMoveAlongTheButtons(bool isVertical, Button key, int selected)
    {
        // The offsets become -129, -79 and -29, so the buttons stand in a column with the OK
        // button on top.
        for (int i = 0; i < 3 && isVertical; i++) m_dialog.SetButtonOffsetPos(i, new Vector2(0, 50 * i - 129));
        PressAndUpdate(key);
        PressAndUpdate(Button.kA);
        // With 0 still selected, A pushes the OK button: nothing is noted, and the closing dialog
        // ignores the second A too.
        Assert.Equal(selected == 0 ? [] : [selected], m_pushed);
        // Five presses are more than the way to the end. Going round three buttons from 1 would
        // land on 0, as 1 + 5 = 6, and the OK button would add nothing.
        for (int i = 0; i < 5 && selected > 0; i++) PressAndUpdate(key); // stops at the last one
        PressAndUpdate(Button.kA);
        Assert.Equal(selected == 0 ? [] : [selected, 2], m_pushed);
    }

    /// <summary>
    /// Indices run from 0 to 2, so 3 names no button and the key does nothing.
    /// </summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(3, null)]
    public void TheCancelKeyPushesItsButton(int index, int? pushed)
    {
        m_dialog.SetCancelButtonIndex(index);
        PressAndUpdate(Button.kB);
        Assert.Equal(pushed is { } button ? [button] : [], m_pushed);
        // With -1 the cancel key falls to the OK button, which is seen only by the closing that
        // begins.
        m_dialog.SetCancelButtonIndex(-1);
        PressAndUpdate(Button.kPause);
        Assert.True(m_dialog.IsAnimation()); // the OK button
    }

    [Fact]
    public void TheInfoKeyTurnsThePage()
    {
        m_dialog.SetInfoPageSpec(new Vector2(250, 150), "info", "more");
        PressAndUpdate(Button.kY);
        Assert.True(m_dialog.IsInfo);
        // IsInfo turns at once, but the window needs some frames to reach its new size.
        UpdateFor(8);
        Assert.Equal(new Vector2(250, 150), m_dialog.GetWindowSize());
        PressAndUpdate(Button.kY);
        UpdateFor(8);
        Assert.Equal(new Vector2(200, 100), m_dialog.GetWindowSize());
    }

    [Fact]
    public void NoKeyReachesWhatLiesBelowAMessage()
    {
        var hands = new PlayerHands();
        SysUISystemAlert.ShowAlert("title", "text");
        ShowFrame();
        ShowFrame(Button.kDirDown);
        Assert.False(VcgGameController.GetPriorInput().IsPress(Button.kDirDown));
        // The alerts wait in a static queue, so the test empties it whole and leaves none to the
        // next test.
        for (int left = SysUISystemAlert.Count; left > 0; left--) // others may have come before
        {
            ShowFrame(); // opens it
            ShowFrame();
            ShowFrame(Button.kA);
            Assert.Equal(left - 1, SysUISystemAlert.Count);
        }

        // Keys are held for this one frame only, and are sampled before the alert's Update so that
        // it sees them.
        void ShowFrame(params Button[] keys)
        {
            hands.Buttons.Clear();
            hands.Buttons.UnionWith(keys);
            hands.Sample();
            SysUISystemAlert.Update();
        }
    }

    private void PressAndUpdate(Button key)
    {
        // The key is let go after the Update, so the next call is a new press and not a held key.
        Press(key);
        m_dialog.Update(1);
        LetGo();
    }

    /// <summary>
    /// The list is built at once, so the updates run even where the result is dropped; a bare
    /// Select would run none.
    /// </summary>
    private List<bool> UpdateFor(int frames) => [.. Enumerable.Range(0, frames).Select(_ => m_dialog.Update(1))];
}
