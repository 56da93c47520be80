using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Playtest;
using Quorvane.Tests.Stg;
using Quorvane.Ui;

namespace Quorvane.Tests.Menu;

/// <summary>
/// Visits a screen and every window that its buttons lead to, touching whatever button it sees, and tells what is wrong with
/// the texts. It knows no screen by name, so that new ones are walked, too.
/// </summary>
internal sealed class ScreenWalk(int scene, ApLanguageType language)
{
    private const int kSettleFrames = 12; // in which nothing moves
    private const int kFirstSettleFrames = 60; // some screens take a breath before they begin
    private const int kSettleFramesMax = 150;
    private const int kTouchFrames = 3;
    private const int kDeepest = 5;
    private const float kNarrowest = 0.7f; // that letters can be read at
    private const int kLoadFrames = 1200;

    private const float kFace = 0.7f; // of a button's size, without its edges

    private static readonly Rect4f s_screen = new(0, 0, SysScreen.kAppViewSize.X, SysScreen.kAppViewSize.Y);

    private readonly PlayerHands m_hands = new();
    private readonly HashSet<(string Label, Vector2 Pos)> m_touched = [];
    private readonly List<SeenText> m_texts = [];
    private readonly List<SysUIButton> m_buttons = [];
    private readonly List<Rect4f> m_panels = [];

    private readonly record struct SeenText(string Text, Rect4f Rect);

    public SortedSet<string> Faults { get; } = [];

    /// <summary>How many views were looked at.</summary>
    public int Views { get; private set; }

    public void Run()
    {
        (Action mask, SysUIDelegate.DrawPanel panel) = (SysUIDelegate.DrawMask, SysUIDelegate.DrawPolyBase);
        GeTextWatch.Seen = (text, rect) =>
        {
            if (!rect.IsApartFrom(s_screen)) m_texts.Add(new SeenText(text, rect)); // others wait outside to slide in
        };
        SysUIButton.Seen = m_buttons.Add;
        SysUIDelegate.DrawMask = () =>
        {
            Cover(s_screen);
            mask();
        };
        SysUIDelegate.DrawPolyBase = (center, size, color, frame0, frame1, isBackground) =>
        {
            Cover(Rect4f.MakeFromCenter(center, size));
            m_panels.Add(Rect4f.MakeFromCenter(center, size));
            panel(center, size, color, frame0, frame1, isBackground);
        };
        try
        {
            new MenuSubject(scene, new PlaytestOptions { Subject = "", Argument = "", Language = language }).Start();
            Enter(); // the title greets whoever has just started the game
            var paths = new Queue<Vector2[]>([[]]);
            while (paths.TryDequeue(out Vector2[]? path)) Follow(path, paths);
        }
        finally
        {
            GeTextWatch.Seen = null;
            SysUIButton.Seen = null;
            (SysUIDelegate.DrawMask, SysUIDelegate.DrawPolyBase) = (mask, panel);
        }
    }

    private void Follow(Vector2[] path, Queue<Vector2[]> paths)
    {
        Enter();
        IVcgScene? screen = VcgSceneMng.Scene;
        foreach (Vector2 place in path) Touch(place);
        if (VcgSceneMng.Scene != screen) return; // that one is walked by itself
        Look(path);
        if (path.Length == kDeepest) return;
        foreach (SysUIButton button in m_buttons)
        {
            Vector2 place = button.Pos;
            if (button.EnableEvent && m_touched.Add((button.GetLabel().ToString(), place))) paths.Enqueue([.. path, place]);
        }
    }

    private void Enter()
    {
        VcgSceneMng.JumpTo(scene);
        if (scene == MenuRoad.kGame)
        {
            ApMain.Instance.StartStage = ApStage.kFirst_Chapter01;
            for (int i = 0; GmMain.Instance is not { } play || !play.IsStart(); i++)
            {
                Assert.True(i < kLoadFrames, "The play never starts.");
                RunFrame();
            }
            GmMain.Instance.RequestPause();
        }
        Settle(kFirstSettleFrames);
    }

    private void Touch(Vector2 place)
    {
        m_hands.Pointer = place * VcgMain.GetScreenSize() / SysScreen.kAppViewSize;
        m_hands.Left = true;
        RunFrames(kTouchFrames);
        m_hands.Left = false;
        Settle(kSettleFrames);
    }

    /// <summary>Lets windows open and buttons slide in.</summary>
    private void Settle(int frames)
    {
        int still = 0;
        for (int i = 0; i < kSettleFramesMax && still < frames; i++)
        {
            SeenText[] before = [.. m_texts];
            RunFrame();
            still = m_texts.Count > 0 && m_texts.SequenceEqual(before) ? still + 1 : 0;
        }
    }

    private void RunFrames(int count)
    {
        for (int i = 0; i < count; i++) RunFrame();
    }

    private void RunFrame()
    {
        m_texts.Clear();
        m_buttons.Clear();
        m_panels.Clear();
        m_hands.Sample();
        MenuRoad.RunFrame(isShown: false);
    }

    /// <summary>What lies under a panel is neither read nor touched.</summary>
    private void Cover(Rect4f panel)
    {
        m_texts.RemoveAll(text => !text.Rect.IsApartFrom(panel));
        m_buttons.RemoveAll(button => !Rect4f.MakeFromCenter(button.Pos, button.Size).IsApartFrom(panel));
    }

    // Faults

    private void Look(Vector2[] path)
    {
        Views++;
        string view = $"scene {scene}{string.Concat(path.Select(place => $" > {place.X:0},{place.Y:0}"))}";
        foreach (SysUIButton button in m_buttons)
            if (button.LabelSqueeze < kNarrowest) Faults.Add($"{view}: '{button.GetLabel()}' is pressed together");
        for (int i = 0; i < m_texts.Count; i++)
        {
            SeenText text = m_texts[i];
            if (text.Text == CmnLocalization.kMissing) Faults.Add($"{view}: a text is missing");
            if (IsCut(text.Rect)) Faults.Add($"{view}: '{text.Text}' is cut off");
            if (m_buttons.Find(button => IsOn(text, button)) is { } hidden)
                Faults.Add($"{view}: '{text.Text}' lies on the button '{hidden.GetLabel()}' at {hidden.Pos.P2f}");
            for (int other = 0; other < i; other++)
                if (IsOnTop(m_texts[other], text)) Faults.Add($"{view}: '{text.Text}' lies on '{m_texts[other].Text}'");
        }
    }

    private bool IsCut(Rect4f text) =>
        !IsInside(text, s_screen) || m_panels.Exists(panel => !panel.IsApartFrom(Shrink(text)) && !IsInside(text, panel));

    private static bool IsInside(Rect4f text, Rect4f room) => text.x >= room.x && text.x + text.w <= room.x + room.w;

    /// <summary>A button's own label, what a screen writes into its middle, and the text of a check box belong to it.</summary>
    private static bool IsOn(SeenText text, SysUIButton button)
    {
        Rect4f face = Rect4f.MakeFromCenter(button.Pos, button.Size * kFace);
        return button is not SysUIToggleButton && Math.Abs(text.Rect.GetCenter().X - button.Pos.x) > 1
            && !face.IsApartFrom(Shrink(text.Rect));
    }

    /// <summary>The shadow of a text is the same text, and figures that stand alone have wider cells than they need.</summary>
    private static bool IsOnTop(SeenText below, SeenText above) =>
        below.Text != above.Text && (below.Text.Length > 1 || above.Text.Length > 1) && !HasGap(below) && !HasGap(above)
        && !Shrink(below.Rect).IsApartFrom(Shrink(above.Rect));

    /// <summary>For another text.</summary>
    private static bool HasGap(SeenText text) => text.Text.Contains("  ", StringComparison.Ordinal);

    /// <summary>To the letters themselves.</summary>
    private static Rect4f Shrink(Rect4f rect) =>
        Rect4f.MakeFromCenter(rect.GetCenter(), new Vector2(Math.Max(rect.w - 2, 0), rect.h * 0.5f));
}
