/*
 * Walks through dialogs with the direction keys as a player would, and checks that no key leads
 * the wrong way and that all buttons can be reached. Starting at the button selected first, the
 * test tries the four keys from each button it finds and queues the new ones, as in a
 * breadth-first search. Positions are only known after a draw, and shared services set up for the
 * dialogs are cleared at the end.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Host;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;
using Quorvane.Tests.Stg;
using Quorvane.Ui;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class DialogCursorTests(PlayRoom room)
{
    /// <summary>
    /// Gives the dialog time to open before the first key is pressed.
    /// </summary>
    private const int kOpeningFrames = 60;

    /// <summary>
    /// Screen y grows downwards, so up is negative.
    /// </summary>
    private static readonly (Button Key, Vector2 Direction)[] s_keys =
    [
        (Button.kDirUp, -Vector2.UnitY), (Button.kDirDown, Vector2.UnitY),
        (Button.kDirLeft, -Vector2.UnitX), (Button.kDirRight, Vector2.UnitX),
    ];

    /// <summary>
    /// Holds functions rather than dialogs, because a dialog needs fonts that are made inside the
    /// test. A new entry becomes a test case by itself, as the theory takes its cases from the
    /// keys.
    /// </summary>
    private static readonly Dictionary<string, Func<GeFontUnicode, GeFont, SysUIDialog>> s_dialogs = new()
    {
        ["backup"] = static (font, _) => new MnBackupDialog(font),
        ["language"] = static (font, title) => new MnLanguageDialog(font, title),
        ["developer"] = static (font, title) => new MnDeveloperDialog(font, title),
        ["offers"] = static (font, title) => new MnAdsVideoDialog(font, title, ap: 100, show_no_video: true, null, null),
        ["question"] = static (font, _) => new MnNotice("", "?") { Accept = static () => { } }.Open(font),
        ["pages"] = static (font, _) => MakePages(font),
    };

    public static TheoryData<string> Dialogs => [.. s_dialogs.Keys];

    /// <summary>A key leads to a button that lies on its side, and some keys lead to every button.</summary>
    [DisplayTheory]
    [MemberData(nameof(Dialogs))]
    public void TheCursorGoesWhereTheKeyPoints(string name) => room.Run(() =>
    {
        // Set before the dialog is made, so that the developer dialog has several links to move
        // between.
        ApLinks.Developer = [.. Enumerable.Range(0, 4).Select(static i => new ApLink($"{i}", "", ""))];
        HostVideos.Service = new Videos();
        SysAdsVideo.Setup(true);
        SysUIDialog dialog = s_dialogs[name](CmnResource.Instance.CreateSysFontUnicode(64), CmnResource.Instance.CreateSysFont1(64));
        try
        {
            var hands = new PlayerHands();
            Update(dialog, hands, kOpeningFrames);
            dialog.Draw(); // places the buttons
            HashSet<int> reached = [Find(dialog)];
            var open = new Queue<int>(reached);
            while (open.TryDequeue(out int from))
            {
                foreach ((Button key, Vector2 direction) in s_keys)
                {
                    // The key before may have moved the cursor, so each key starts again from the
                    // same button.
                    dialog.SetSelectedButtonIndex(from);
                    hands.Buttons.Add(key);
                    // The key is down in the first frame and up in the second, so the next key
                    // counts as a new press.
                    Update(dialog, hands, frames: 2);
                    int to = Find(dialog);
                    Vector2 way = dialog.GetButton(to).Pos.P2f - dialog.GetButton(from).Pos.P2f;
                    // A key may leave the cursor where it is. Otherwise the way must have a part
                    // in its direction: for the right key a way of (80, -20) gives 80 and passes,
                    // while (0, 50) gives 0 and fails.
                    Assert.True(to == from || Vector2.Dot(way, direction) > 0, $"{key} leads from {from} to {to}.");
                    if (reached.Add(to)) open.Enqueue(to);
                }
            }
            Assert.Equal(dialog.GetButtonNum(), reached.Count);
        }
        finally
        {
            // Links and video service belong to the whole program and would otherwise reach later
            // tests.
            dialog.TearDown();
            ApLinks.Developer = [];
            HostVideos.Service = null;
            SysAdsVideo.Setup(false);
        }
    });

    private static SysUIDialog MakePages(GeFontUnicode font)
    {
        SysUIDialog dialog = MnCommon.MakeDialog(font, "", "");
        MnCommon.AddArrows(dialog, static _ => { });
        dialog.Open(is_se: false);
        return dialog;
    }

    /// <summary>
    /// Single also demands that exactly one button is selected, and throws otherwise.
    /// </summary>
    private static int Find(SysUIDialog dialog) =>
        Enumerable.Range(0, dialog.GetButtonNum()).Single(i => dialog.GetButton(i) == dialog.GetSelectedButton());

    private static void Update(SysUIDialog dialog, PlayerHands hands, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            hands.Sample();
            // Cleared once sampled, so a key is held for one frame only, however many follow.
            hands.Buttons.Clear();
            GeCoroutine.RunPreMainLoop();
            dialog.Update(1);
        }
    }

    /// <summary>
    /// Is ready at once and reports success without showing anything, so the dialog with offers can
    /// be opened without a real video service.
    /// </summary>
    private sealed class Videos : IHostVideos
    {
        public bool IsReady => true;

        public void Show(Action<bool> onEnd) => onEnd(true);
    }
}
