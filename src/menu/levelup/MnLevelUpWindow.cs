/*
 * Runs the levelling window for one category: it builds a row for each displayable item, scrolls
 * the rows, and sends pushes and keys on. The constructor makes the rows, sets the starting offset
 * from their number and then places them; MakeItems runs again when a raised level changes that
 * number. In Update an open dialog comes first and blocks the rest; otherwise the base, the keys,
 * the scroll and the rows follow. Draw clips the rows to the list area and draws the uppermost
 * dialog last.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// Lists the items of a category. Each can be explained, and raised by a level for its AP while there is one left; a ship can
/// be tried out. The owner sees where the player wants to go.
/// </summary>
public sealed partial class MnLevelUpWindow : SysUIDialog
{
    private const int kFontCapacity = 256;
    private const float kFirstItemY = 104;
    private const float kItemInterval = 50;
    private const float kGroupMargin = 30;
    private const float kItemDispAreaHeight = 420;

    private readonly GeFontUnicode m_unicode_font;
    private readonly CmnLvUpCategory m_category;
    private readonly ApPlayerType m_player_type;
    private readonly VcgSubImage? m_ply_type_icon;
    private readonly List<MnLevelUpItem> m_items = [];
    private readonly MnScroll m_scroll = new();
    private readonly Stack<SysUIDialog> m_dialogs = []; // the one on top reacts and is drawn
    private SysUIToggleButton? m_button_check;
    private float m_list_height;
    private int m_select; // an item, or the way back behind the last one

    /// <param name="is_directly">Comes up without being pushed for.</param>
    public MnLevelUpWindow(string title, CmnLvUpCategory category, ApPlayerType ply_type, bool is_directly)
        : base(CmnResource.Instance.CreateSysFontUnicode(kFontCapacity), SysScreen.kAppViewCenter)
    {
        m_unicode_font = GetFontUnicode()!;
        m_category = category;
        m_player_type = ply_type;
        // Relies on the order of the categories: those up to kBomb show the ship's icon; for the
        // others it stays null and Draw passes over it.
        if (category <= CmnLvUpCategory.kBomb) m_ply_type_icon = CmnAppearance.GetPlayerTypeIconImage(ply_type, is_white: true);
        MnNotice.SetLook(this);
        TitleFontHeight = CmnAppearance.kFontUnicodeTitleHeight;
        TitleFontColor = CmnAppearance.kFontTitleColor;
        TitleFontColorShadow = CmnAppearance.kFontTitleColorShadow;
        IsIgnoreGameController = IsDrawAndClearFont = true;
        SetPageSpec(CmnAppearance.kWindowSize, title, "");
        GetButton(0).SetAppearance(CmnAppearance.ButtonForBack(colored: false));
        GetButton(0).SetLabel("");

        MakeItems();
        m_scroll.MoveTo(category == CmnLvUpCategory.kSp ? -17 : m_items.Count < 9 ? 0 : -10);
        PlaceItems();
        if (m_items.Exists(static item => !item.IsUnlockedAlready)) m_button_check = MakeCheckBox();
        if (!is_directly) Open(is_se: true);
    }

    /// <summary>The tutorial that the player wants to go to.</summary>
    public ApStage? TutorialStage { get; private set; }

    /// <summary>The ship that the player wants to try out.</summary>
    public ApPlayerType? TestFlight { get; private set; }

    /// <summary>
    /// Nine rows without groups are 450 high and give 420 - 450 - 80 = -110; eight are 400 high,
    /// fit, and give 0.
    /// </summary>
    private float LowestOffset => m_list_height < kItemDispAreaHeight ? 0 : kItemDispAreaHeight - m_list_height - 80;

    /// <summary>
    /// With no rows m_select is 0 and equals the count, so this still finds the back button.
    /// </summary>
    private SysUIButton Selected => m_select < m_items.Count ? m_items[m_select].ButtonAdvance : GetButton(0);

    public override void TearDown()
    {
        base.TearDown();
        foreach (SysUIDialog dialog in m_dialogs) dialog.TearDown();
        foreach (MnLevelUpItem item in m_items) ApMain.Instance.SetDispNewInLvUpType(item.Type, isOn: false);
    }

    /// <summary>
    /// Fresh rows stand at offset 0 and the selection goes back to the first, so the caller has to
    /// run PlaceItems afterwards.
    /// </summary>
    private void MakeItems()
    {
        m_items.Clear();
        float y = kFirstItemY;
        foreach (CmnLvUpType type in MnLevelUp.GetLvUpTypes(m_category, m_player_type))
        {
            CmnLvUpItem item = CmnLvUp.Instance.ItemFor(type);
            if (!item.CanDisplay()) continue;
            string? group = GetGroupLabel(item);
            if (group != null) y += kGroupMargin;
            m_items.Add(new MnLevelUpItem(m_unicode_font, type, y, PushAdvance, OpenInfo) { GroupLabel = group });
            y += kItemInterval;
        }
        // Two rows with a group label over the first stand at 134 and 184, which leaves y at 234
        // and a height of 130.
        m_list_height = y - kFirstItemY;
        m_select = 0;
    }

    /// <summary>A special weapon's name stands above its first item.</summary>
    private string? GetGroupLabel(CmnLvUpItem item)
    {
        if (m_category != CmnLvUpCategory.kSp) return null;
        GmPlySpecialType special = CmnLvUpTypeFunc.GetRelatedSpType(item.Type);
        if (item.Type != CmnLvUpTypeFunc.GetSpHead(special)) return null;
        return item.IsSecret() ? "? ? ? ?" : ApDefinition.GetSpTypeName(special);
    }

    private SysUIToggleButton MakeCheckBox()
    {
        var box = new SysUIToggleButton("")
        {
            HitSize = new Vector2(48), TextureFrame = null, TextureBase = SysUIDelegate.CheckBoxSubImage,
            TextureBasePushing = SysUIDelegate.CheckBoxSubImage, BaseColorTop = CmnAppearance.kFontColor,
            TextureBaseScale = new Vector2(0.6f), TextureFrameScale = new Vector2(0.6f),
            BaseColorPushing = CmnAppearance.kButtonBaseColorPushing,
        };
        box.SetOnAppearance(box);
        box.OnAppearance.TextureFrame = SysUIDelegate.CheckMarkSubImage;
        box.OnAppearance.LineColor = CmnAppearance.kCheckMarkColor;
        // The flag is stored the other way round: while it is unset the box is on and PushAdvance
        // asks first.
        box.IsOn = !ApMain.Instance.IsOthersSaveFlag(ApOthersSaveFlag.kNotConfirmLvUp);
        box.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            ApMain.Instance.SetOthersSaveFlag(ApOthersSaveFlag.kNotConfirmLvUp, !box.IsOn);
        });
        return box;
    }

    // Keys and touches

    public override bool Update(float elapsed)
    {
        if (m_dialogs.TryPeek(out SysUIDialog? dialog))
        {
            dialog.Update(elapsed);
            if (dialog.IsClose) m_dialogs.Pop().TearDown();
            return false;
        }
        if (!base.Update(elapsed) || UpdateKeys()) return false;
        m_scroll.Update(elapsed, LowestOffset, GetButton(0).IsPushing || m_items.Exists(static item => item.IsPushing));
        // Comes before the rows' Update so that the buttons are tested where they stand in this
        // frame.
        PlaceItems();
        // Counts by index because a push can reach MakeItems and refill m_items in mid-loop, at
        // which a foreach would throw. It stops once a dialog is up, so that no further row reacts
        // in the same frame.
        for (int i = 0; i < m_items.Count && m_dialogs.Count == 0; i++) m_items[i].Update(elapsed);
        m_button_check?.Update(elapsed);
        return true;
    }

    private void PlaceItems()
    {
        foreach (MnLevelUpItem item in m_items) item.Place(m_scroll.Offset);
    }

    /// <summary>
    /// One key counts per frame, the first that matches. The info key explains the selected row, or
    /// switches the check box while the back button is selected; either target can be null.
    /// </summary>
    private bool UpdateKeys()
    {
        // One place more than there are rows, for the back button. With three rows, up from 0
        // gives (0 + 4 - 1) % 4 = 3, the back button, and down from there gives 0.
        int num = m_items.Count + 1;
        if (SysGameControllerUtil.IsKeyUp()) Select((m_select + num - 1) % num);
        else if (SysGameControllerUtil.IsKeyDown()) Select((m_select + 1) % num);
        else if (SysGameControllerUtil.IsKeyDecide()) PushSelected();
        else if (SysGameControllerUtil.IsKeyCancel() || SysGameControllerUtil.IsKeyPause())
            SysGameControllerUtil.ExecSelected(GetButton(0));
        else if (SysGameControllerUtil.IsKeyInfo())
            SysGameControllerUtil.ExecSelected(m_select < m_items.Count ? m_items[m_select].ButtonInfo : m_button_check);
        else return false;
        return true;
    }

    /// <summary>What can't be raised is explained instead.</summary>
    private void PushSelected()
    {
        // The back button has no row to explain, hence the test of the index before m_items is
        // read.
        bool isInfo = m_select < m_items.Count && !Selected.EnableEvent;
        SysGameControllerUtil.ExecSelected(isInfo ? m_items[m_select].ButtonInfo : Selected);
    }

    /// <summary>The list moves as far as it must to show the item.</summary>
    private void Select(int select)
    {
        const float kAbove = -180; // from the middle
        const float kBelow = 140;
        m_select = select;
        if (select == m_items.Count) return;
        float y = m_items[select].Y - GetCenter().y;
        // Keeps the row between 180 above and 140 below the middle, inside the 200 that Place
        // leaves unfaded. A row 250 below it allows -430 to -110, so an offset of 0 becomes -110;
        // one 100 below allows -280 to 40, and nothing moves.
        m_scroll.MoveTo(Math.Clamp(m_scroll.Offset, kAbove - y, kBelow - y));
        // Update ends after a key, so the rows have to be placed here for this frame.
        PlaceItems();
    }

    // Drawing

    public override void Draw()
    {
        base.Draw();
        float height = MathF.Min(GetWindowSize().Y, kItemDispAreaHeight);
        var list = Rect4f.MakeFromCenter(GetCenter(), new Vector2(SysScreen.kAppViewSize.X, height));
        SysScreen.SetScissorAppViewRect(list);
        foreach (MnLevelUpItem item in m_items) item.Draw();
        // The texts have to go out while the list's scissor is set, and before the marks, which
        // lie on top of them.
        m_unicode_font.DrawAndClear();
        foreach (MnLevelUpItem item in m_items) item.DrawNewMark();
        bool isCursor = m_dialogs.Count == 0 && VcgGameController.GetCount() > 0;
        if (isCursor && m_select < m_items.Count) SysGameControllerUtil.DrawSelected(Selected);

        ApplyWindowScissor();
        if (isCursor && m_select == m_items.Count) SysGameControllerUtil.DrawSelected(Selected);
        m_ply_type_icon?.Draw(
            new Vector2(285, GetCenter().y - GetWindowSize().Y / 2 + 31), 0.25f, 0, CmnAppearance.kFontColor);
        if (m_button_check != null) DrawCheckBox(m_button_check);
        // Lifted before the dialog is drawn, which would otherwise be clipped like the window.
        VcgDraw.SetScissor(false);
        if (m_dialogs.TryPeek(out SysUIDialog? dialog)) dialog.Draw();
    }

    private void DrawCheckBox(SysUIToggleButton box)
    {
        Vector2 corner = GetCenter() + new Vector2(-150, GetWindowSize().Y / 2);
        // Set anew in each Draw from the window's lower left corner, so Update works with the
        // position of the last Draw.
        box.Pos = new Point3f(corner + new Vector2(10, -10), 0);
        box.Draw();
        m_unicode_font.SetHeight(17, 0);
        CmnAppearance.Instance.DrawStringLeft(
            m_unicode_font, box.Pos + new Vector2(15, 0), CmnLocalization.GetStringMenu("LvUp_ShowConfirm?"));
        m_unicode_font.DrawAndClear();
    }
}
