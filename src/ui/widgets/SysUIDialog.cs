using Quorvane.Framework;

namespace Quorvane.Ui;

/// <summary>
/// A window with a title, a text, buttons and perhaps a second page. Its owner updates and draws it once a frame, and
/// drops it once <see cref="IsClose"/> is set. A dialog is used once.
/// </summary>
public partial class SysUIDialog
{
    private const int kUsualButtons = 4;

    /// <summary>Places of buttons count from the middle of the window's lower edge.</summary>
    public static readonly Vector2 kDefaultButtonOffsetPos = new(0, -29);

    private readonly List<_ButtonInfo> m_buttons = new(kUsualButtons);
    private readonly Point3f m_window_center;
    private readonly VclActionVec2f m_window_size = new();
    private readonly Page m_page = new();
    private readonly Page m_info_page = new();
    private Page m_disp_page;
    private GeFontUnicode? m_unicode_font;
    private GeFont? m_font;
    private SysUIButton? m_button_info;
    private SysUIButton? m_selected_button;
    private VclAction? m_action;
    private bool m_is_closing;
    private int m_cancel_button_index;
    private int m_select;

    /// <summary>Begins with an OK button that closes the window, which is button 0 ever after.</summary>
    public SysUIDialog(GeFontUnicode? uni_font, Point3f center)
    {
        m_unicode_font = uni_font;
        m_window_center = center;
        m_disp_page = m_page;
        SysUIButton ok = SysUIDelegate.DialogOKButton(uni_font);
        ok.SetEventPush(_ => CloseWithSE());
        AddButton(ok, kDefaultButtonOffsetPos);
    }

    /// <summary>Returns whether the frame is used up. The number of the selected button may be changed.</summary>
    public delegate bool UpdateSelectButtonFunc(SysUIDialog dialog, ref int select);

    /// <summary>The window has gone.</summary>
    public bool IsClose;

    /// <summary>The window stands still and stays, while what it decided happens behind it.</summary>
    public bool IsQuit;

    /// <summary>The second page is shown.</summary>
    public bool IsInfo;

    /// <summary>Whether direction keys move the selection.</summary>
    public bool IsUpdateSelectedButtonAutomatically = true;
    public bool IsIgnoreGameController;

    public UpdateSelectButtonFunc? CustomUpdateSelectButton;

    /// <summary>Ends a dialog that there may be, and forgets it.</summary>
    public static void SafeTearDown<T>(ref T? dialog) where T : SysUIDialog
    {
        dialog?.TearDown();
        dialog = null;
    }

    public virtual void TearDown() => VclAction.SafeClear(ref m_action);

    public void Open(bool is_se)
    {
        if (is_se) SysUIDelegate.OpenSE();
        VclAction.SafeAssign(ref m_action, SysUIDelegate.DialogGetWindowOpenAction(m_window_size, false));
    }

    /// <summary>Shakes the window after its page or size has changed.</summary>
    public void Reopen() => VclAction.SafeAssign(ref m_action, SysUIDelegate.DialogGetWindowOpenAction(m_window_size, true));

    public void Close()
    {
        if (m_is_closing) return;
        VclAction.SafeAssign(ref m_action, SysUIDelegate.DialogGetWindowCloseAction(m_window_size));
        m_is_closing = true;
    }

    public void Quit() => IsClose = IsQuit = true;

    public bool IsAnimation() => m_action != null;

    public Point3f GetCenter() => m_window_center;

    public Vector2 GetSize() => m_page.Size;

    /// <summary>Changes while the window opens and closes.</summary>
    public Vector2 GetWindowSize() => m_window_size.V;

    // Pages

    public void SetPageSpec(Vector2 size, ReadOnlySpan<char> title, ReadOnlySpan<char> text)
    {
        m_page.Set(size, title, text);
        m_disp_page = m_page;
        m_window_size.V = size;
    }

    public void SetTitle(ReadOnlySpan<char> title)
    {
        m_page.SetTitle(title);
        m_disp_page = m_page;
    }

    public void SetText(ReadOnlySpan<char> text)
    {
        m_page.SetText(text);
        m_disp_page = m_page;
    }

    /// <summary>A second page, and the button that turns to it and back.</summary>
    public void SetInfoPageSpec(Vector2 size, ReadOnlySpan<char> title, ReadOnlySpan<char> text)
    {
        m_info_page.Set(size, title, text);
        m_button_info = new SysUIButton("")
        {
            Size = new Vector2(42, 42),
            TextureBase = SysUIDelegate.DialogInfoButtonBaseSubImage,
            TextureBasePushing = SysUIDelegate.DialogInfoButtonBaseSubImage,
            TextureFrame = SysUIDelegate.DialogInfoButtonFrameSubImage,
            TextureBaseScale = new Vector2(0.25f),
            TextureFrameScale = new Vector2(0.25f),
            BaseColorTop = Color4f.Cyan,
            BaseColorPushing = Color4f.Blue,
            LineColor = Color4f.FromBytes(228, 255, 255, 255),
        };
        m_button_info.SetEventPush(_ => TurnPage());
    }

    public void SetFont(GeFont? font) => m_font = font;

    public GeFontUnicode? GetFontUnicode() => m_unicode_font;

    public GeFont? GetFont() => m_font;

    // Buttons

    public void AddButton(SysUIButton button, Vector2 offset_pos) => m_buttons.Add(new _ButtonInfo(button, offset_pos));

    public void RemoveButton(SysUIButton button)
    {
        int index = m_buttons.FindIndex(info => info.Button == button);
        if (index >= 0) m_buttons.RemoveAt(index);
    }

    public SysUIButton GetButton(int index) => m_buttons[index].Button;

    public int GetButtonNum() => m_buttons.Count;

    /// <summary>The one under the cursor.</summary>
    public SysUIButton? GetSelectedButton() => m_selected_button;

    public void SetButtonOffsetPos(int index, Vector2 offset_pos) =>
        m_buttons[index] = m_buttons[index] with { OffsetPos = offset_pos };

    /// <summary>The button that the cancel key pushes. Below 0: the first; beyond the last: none.</summary>
    public void SetCancelButtonIndex(int index) => m_cancel_button_index = index;

    /// <summary>Below 0 selects none, beyond the last the first.</summary>
    public void SetSelectedButtonIndex(int index)
    {
        m_select = index < m_buttons.Count ? index : 0;
        m_selected_button = index < 0 ? null : m_buttons[m_select].Button;
    }

    protected void CloseWithSE()
    {
        SysUIDelegate.PlayOnSE();
        Close();
    }

    private void TurnPage()
    {
        SysUIDelegate.PlayOnSE();
        IsInfo = !IsInfo;
        m_disp_page = IsInfo ? m_info_page : m_page;
        m_window_size.V = m_disp_page.Size;
        Reopen();
    }

    private readonly record struct _ButtonInfo(SysUIButton Button, Vector2 OffsetPos);

    private sealed class Page
    {
        private const int kCapacity = 32;

        public readonly VclString Title = new(kCapacity);
        public readonly VclString Text = new(kCapacity);

        public Vector2 Size { get; private set; }

        public void Set(Vector2 size, ReadOnlySpan<char> title, ReadOnlySpan<char> text)
        {
            Size = size;
            SetTitle(title);
            SetText(text);
        }

        public void SetTitle(ReadOnlySpan<char> title)
        {
            Title.Clear();
            Title.Append(title);
        }

        public void SetText(ReadOnlySpan<char> text)
        {
            Text.Clear();
            Text.Append(text);
        }
    }
}
