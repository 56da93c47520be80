/*
 * Sets up a panel of buttons and moves it. The owner adds icons and edge buttons, disables what
 * must not be pushed, and then runs the action from MakeEntry, which brings the parts in from
 * outside. Icons form the upper row, and SetupLowerRow keeps the lower one in step with the
 * buttons that exist. Folding is started by the fold button and run by the panel's own Update;
 * m_is_unfolded tells where the icons belong and whether they can be selected.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// The ways on from a screen: icons on a panel, which can be folded away to see what lies behind it, and the way back below
/// it, with room for one more button at each edge. The panel waits outside the screen until it is told to come in.
/// </summary>
public sealed partial class MnButtonPanel
{
    private const float kIconY = 389;
    private const float kIconZ = 30000;
    private const float kOutLeft = -160;
    /// <summary>
    /// Folded icons sink to this height and keep their x, so on unfolding they rise again.
    /// </summary>
    private const float kFoldedY = 588;

    private static readonly Vector2 kIconSize = new(46, 46);
    private static readonly Point3f kLeftPos = new(30, 478, 0);
    private static readonly Point3f kRightPos = new(290, 478, 0);
    private static readonly Point3f kFoldPos = new(307, 357, 30000);
    private static readonly Point3f kBasePos = new(160, 394, 0);
    private static readonly Color4f kDisabledLineColor = new(0.35f);

    /// <summary>Of the outer icons from the edges, by the number of icons.</summary>
    private static readonly float[] kMarginX = [160, 100, 76, 54];

    /// <summary>
    /// At most as many as kMarginX has entries, because CalcIconPos looks the margin up by their
    /// number.
    /// </summary>
    private readonly List<SysUIButton> m_icons = new(kMarginX.Length);
    /// <summary>
    /// Runs parallel to m_icons: the label at an index belongs to the icon there. Null draws
    /// nothing.
    /// </summary>
    private readonly List<VcgSubImage?> m_labels = new(kMarginX.Length);
    /// <summary>
    /// From left to right as on the screen, so that a step in the list is a step of the cursor.
    /// </summary>
    private readonly List<SysUIButton> m_lower = new(3);
    private readonly SysUIButton m_button_back = CmnAppearance.ButtonForBack(colored: false);
    private readonly SysUIButton m_button_fold;
    /// <summary>
    /// DrawBase takes just the height from it; how far the base reaches comes from m_base_rate.
    /// </summary>
    private readonly VclActionPoint3f m_base_pos = new(kBasePos.x - 340, kBasePos.y, 0);
    private readonly VclActionFloat m_base_rate = new();
    /// <summary>
    /// Null while there is no such button. Who sets this or the right one has to call
    /// SetupLowerRow, or the keys would not follow.
    /// </summary>
    private SysUIButton? m_button_left;
    private SysUIButton? m_button_right;
    private VclAction? m_fold_action;
    private bool m_is_unfolded = true;
    /// <summary>
    /// Counts within SelectedRow, so a change of row has to set it, too.
    /// </summary>
    private int m_select_x;
    private bool m_is_lower_selected;

    public MnButtonPanel(Action back)
    {
        m_button_back.SetEventPush(_ => back());
        m_button_back.Size = kIconSize;
        // Waits below its place until MakeEntry moves it up.
        m_button_back.Pos = m_button_back.Pos with { y = 618 };
        // Made here and not at the field, because it needs Fold, a method of the instance.
        m_button_fold = MakeFoldButton();
        SetupLowerRow();
    }

    /// <summary>The one at the right edge, if any.</summary>
    public SysUIButton? RightButton => m_button_right;

    private List<SysUIButton> SelectedRow => m_is_lower_selected ? m_lower : m_icons;

    // Set-up

    /// <summary>The label is a picture, too.</summary>
    public SysUIButton AddIcon(string frame, string label, Action push)
    {
        SysUIButton button = MakeIconButton(frame, push);
        m_icons.Add(button);
        m_labels.Add(CmnAppearance.GetImage($"ui_button_icon_label_{label}.png"));
        // They wait at one x outside. Where each belongs depends on the final number, so
        // MakeIconsMove works it out later; add icons before the entry is made.
        for (int i = 0; i < m_icons.Count; i++) m_icons[i].Pos = CalcIconPos(i) with { x = kOutLeft };
        return button;
    }

    public void AddLeftButton(string frame, Action push)
    {
        m_button_left = MakeIconButton(frame, push);
        m_button_left.Pos = kLeftPos with { x = -70 };
        m_button_left.BaseColorTop = new Color4f(0f, 0.5f);
        SetupLowerRow();
    }

    public void AddRightButton(string frame, Action push)
    {
        m_button_right = MakeIconButton(frame, push);
        m_button_right.Pos = kRightPos with { x = 390 };
        SetupLowerRow();
    }

    public void RemoveRightButton()
    {
        m_button_right = null;
        SetupLowerRow();
        // The row got shorter: a cursor at 2 of left, back and right would point beyond its end.
        SelectFirst();
    }

    public void Disable(params ReadOnlySpan<SysUIButton> buttons)
    {
        foreach (SysUIButton button in buttons)
        {
            button.EnableEvent = false;
            button.LineColor = kDisabledLineColor;
        }
        // The cursor may have stood on one of these.
        SelectFirst();
    }

    /// <summary>Nothing else leads on.</summary>
    public void LeaveOnly(SysUIButton icon)
    {
        // Disable selects anew after each call, so in the end the cursor is on the icon that is
        // left, if the panel is unfolded.
        foreach (SysUIButton other in m_icons) if (other != icon) Disable(other);
        Disable(m_button_back, m_button_fold);
        m_button_back.BaseColorTop = Color4f.Black;
        // After Disable, which would put its own line colour over this one.
        m_button_fold.LineColor = m_button_fold.BaseColorTop = Color4f.WhiteA0;
    }

    private static SysUIButton MakeIconButton(string frame, Action push)
    {
        var button = new SysUIButton("")
        {
            Size = kIconSize,
            TextureFrame = CmnAppearance.GetImage($"ui_button_icon_frame_{frame}.png"),
            TextureBaseScale = new Vector2(0.3f),
            TextureFrameScale = new Vector2(0.3f),
            BaseColorTop = new Color4f(0f, 0.125f),
            LineColor = CmnAppearance.kFontColor,
        };
        button.TextureBase = button.TextureBasePushing = CmnAppearance.GetImage("ui_button_icon_base.png");
        button.SetEventPush(_ => push());
        return button;
    }

    private SysUIButton MakeFoldButton()
    {
        // Made like an icon, then given its own pictures, scale and place.
        SysUIButton button = MakeIconButton("", Fold);
        button.Pos = kFoldPos with { x = kOutLeft };
        // Touches are taken within 38 by 38, although the button has the icons' size of 46.
        button.HitSize = new Vector2(38, 38);
        button.TextureBaseScale = button.TextureFrameScale = new Vector2(0.15f);
        button.TextureBase = button.TextureBasePushing = CmnAppearance.GetImage("ui_button_close_base_on.png");
        button.TextureFrame = CmnAppearance.GetImage("ui_button_close_frame.png");
        return button;
    }

    private void SetupLowerRow()
    {
        m_lower.Clear();
        if (m_button_left != null) m_lower.Add(m_button_left);
        m_lower.Add(m_button_back);
        if (m_button_right != null) m_lower.Add(m_button_right);
    }

    private void SelectFirst()
    {
        m_is_lower_selected = !m_is_unfolded;
        // FindIndex gives -1 if no button is enabled; 0 keeps the row's indexer working. With the
        // first two of three icons disabled, it is 2.
        m_select_x = Math.Max(SelectedRow.FindIndex(static button => button.EnableEvent), 0);
    }

    private Point3f CalcIconPos(int index)
    {
        // There must be at least one icon, or the index would be -1.
        float margin = kMarginX[m_icons.Count - 1];
        // The space between the margins is shared out among the gaps. In a view 320 wide, three
        // icons have a margin of 76 and an interval of (320 - 152) / 2 = 84, so they stand at 76,
        // 160 and 244. A single icon has no gap to divide by.
        float interval = m_icons.Count < 2 ? 0 : (SysScreen.kAppViewSize.X - 2 * margin) / (m_icons.Count - 1);
        return new Point3f(margin + interval * index, kIconY, kIconZ);
    }

    // Coming in, and folding away

    /// <summary>The button at the right edge comes first, so that it is seen.</summary>
    public VclAction MakeEntry()
    {
        // Done here because what was added and disabled is known by now.
        SelectFirst();
        // Null stands for a step that is left out. A right button moves for 10 frames, sounds
        // twice and holds the others back for 30 more; without it the panel starts at once. The
        // left button sets off 5 frames after the panel.
        return VclAction.Sequence(
            m_button_right == null ? null : VclAction.Sequence(
                m_button_right.ActionMoveTo(kRightPos, 10),
                PlaySeAction(CmnSeType.kHudResult), PlaySeAction(CmnSeType.kPlyShield), VclAction.Wait(30)),
            VclAction.Group(
                VclAction.ActionToPoint3f(m_base_pos, kBasePos, 7),
                VclAction.ActionToFloat(m_base_rate, 1, 7),
                VclAction.Sequence(
                    m_button_back.ActionMoveTo(CmnAppearance.kMnBackButtonPos, 9), PlaySeAction(CmnSeType.kHudResult)),
                MakeIconsMove(9),
                m_button_fold.ActionMoveTo(kFoldPos, 9),
                m_button_left == null ? null : VclAction.Sequence(
                    VclAction.Wait(5), m_button_left.ActionMoveTo(kLeftPos, 10), PlaySeAction(CmnSeType.kHudResult))));
    }

    public void TearDown() => VclAction.SafeClear(ref m_fold_action);

    private static VclAction PlaySeAction(CmnSeType type) => VclAction.ActionBlock(() => CmnSound.PlaySe(type));

    private VclAction MakeIconsMove(float frames)
    {
        VclBuffer<VclAction> moves = VclAction.GetBuffer();
        // The entry and the folding share this, so it goes by the state at the time of the call.
        for (int i = 0; i < m_icons.Count; i++)
            moves.Add(m_is_unfolded ? m_icons[i].ActionMoveTo(CalcIconPos(i), frames) : m_icons[i].ActionMoveToY(kFoldedY, frames));
        return VclAction.Group(moves);
    }

    private void Fold()
    {
        const float kFrames = 5;
        CmnSound.PlaySe(CmnSeType.kHudResult);
        // Turned over first: the picture, the targets and the cursor below go by the new state.
        m_is_unfolded = !m_is_unfolded;
        // The picture tells what the next push will do: "close" while the panel is unfolded,
        // "open" while it is folded.
        m_button_fold.TextureFrame = CmnAppearance.GetImage($"ui_button_{(m_is_unfolded ? "close" : "open")}_frame.png");
        // As long as this action is set, Update takes neither keys nor touches.
        VclAction.SafeAssign(ref m_fold_action, VclAction.Group(
            VclAction.ActionToPoint3f(m_base_pos, m_is_unfolded ? kBasePos : kBasePos with { y = 583 }, kFrames),
            m_button_fold.ActionMoveTo(m_is_unfolded ? kFoldPos : new Vector2(300, 546), kFrames),
            MakeIconsMove(kFrames)));
        // The cursor can't stay on icons that are gone, so it goes to the first button below.
        // Unfolding leaves it there, and up leads back to the icons.
        if (!m_is_unfolded && !m_is_lower_selected) (m_select_x, m_is_lower_selected) = (0, true);
    }
}
