/*
 * Makes the buttons of the levelling screen and keeps what depends on the chosen ship. MakeButtons
 * fills m_selectable from top to bottom, and m_select_y is the cursor's place in that list.
 * Pushing a category opens its window, while the arrows call ChangeShip, which moves m_ply_type on
 * to an unlocked ship. FindNew then works out again which categories carry a mark for new items,
 * using the same GetLvUpTypes that gives the order of items. The ship must be set before
 * MakeButtons runs, because that ends with FindNew.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

// The categories below each other, and below them the ship that the first three are about.
public sealed partial class MnLevelUp
{
    /// <summary>
    /// Category values from 0 to 4 serve as indices for the buttons and the marks, and numbers are
    /// cast back to categories.
    /// </summary>
    private const int kCategoryNum = 5;
    private const float kFirstButtonY = 120;
    private const float kButtonStep = 64;
    private const float kArrowX = 50; // from the ship

    private static readonly Vector2 kShipPos = new(160, 458);
    private static readonly Color4f kKeyColor = new(1, 0.9695251f, 0.8915094f);
    private static readonly Color4f kKeyColorShadow = new(0.2075472f, 0.0499288f, 0.06569062f, 0.5f);

    /// <summary>In the order in which the window lists them.</summary>
    private static readonly GmPlySpecialType[] kSpDispOrder =
    [
        GmPlySpecialType.kHyper, GmPlySpecialType.kBarrier, GmPlySpecialType.kHomingLaser, GmPlySpecialType.kBlade,
        GmPlySpecialType.kTime, GmPlySpecialType.kDecoy,
    ];

    private readonly SysUIButton[] m_button_lvup = new SysUIButton[kCategoryNum];
    /// <summary>
    /// Sorted by value and not by display order, because DrawShip takes the icon at
    /// (int)m_ply_type. This holds as long as the list has all types from 0 on without gaps.
    /// </summary>
    private readonly VcgSubImage?[] m_icon_img =
        [.. MnCommon.kPlayerTypeDispOrder.Order().Select(static type => CmnAppearance.GetPlayerTypeIconImage(type, is_white: true))];

    private readonly bool[] m_is_new = new bool[kCategoryNum]; // has items that the player never looked at
    private readonly List<SysUIButton> m_selectable = [];
    private SysUIButton m_button_back = null!;
    private SysUIButton m_button_ply_type = null!; // can't be pushed: the cursor stands on it to change the ship
    private SysUIButton m_button_pc_type_left = null!;
    private SysUIButton m_button_pc_type_right = null!;
    private int m_select_y;

    /// <summary>The items of a category in the order in which they are shown, whether they can be displayed or not.</summary>
    public static IEnumerable<CmnLvUpType> GetLvUpTypes(CmnLvUpCategory category, ApPlayerType ship)
    {
        if (category == CmnLvUpCategory.kSp)
        {
            // The ship plays no part here, so a fixed one is passed. Each special's items are
            // consecutive values: a head of 40 with 3 items would give 40, 41 and 42.
            return kSpDispOrder.SelectMany(static special => Enumerable.Range(
                (int)CmnLvUpTypeFunc.GetSpHead(special),
                CmnLvUpTypeFunc.GetItemNumInCategory(CmnLvUpCategory.kSp, ApPlayerType.kLaser, special)))
                .Select(static type => (CmnLvUpType)type);
        }
        // Nothing improves options that the ship doesn't have yet.
        bool isFirstOnly = category == CmnLvUpCategory.kOption && !CmnLvUp.Instance.HasOption(ship);
        int num = isFirstOnly ? 1 : CmnLvUpTypeFunc.GetItemNumInCategory(category, ship, GmPlySpecialType.kNum);
        // Evaluated lazily: the types are worked out while the caller loops, not when this method
        // returns.
        return Enumerable.Range(0, num).Select(i => CmnLvUpTypeFunc.GetType(category, ship, i));
    }

    /// <summary>
    /// To be called once per scene, as it appends to m_selectable.
    /// </summary>
    private void MakeButtons()
    {
        for (int i = 0; i < kCategoryNum; i++) m_button_lvup[i] = MakeCategoryButton((CmnLvUpCategory)i);
        m_button_ply_type = new SysUIButton("") { Pos = new Point3f(kShipPos, 0), Size = new Vector2(90, 56), EnableEvent = false };
        m_button_pc_type_left = MakeArrow("left", -1);
        m_button_pc_type_right = MakeArrow("right", 1);
        m_button_back = CmnAppearance.ButtonForBack(colored: false);
        m_button_back.SetEventPush(_ => PushBack());

        // The categories must come first: DrawTask compares their index directly with m_select_y.
        m_selectable.AddRange(m_button_lvup);
        // With one ship there is nothing to change, so the cursor has 6 places instead of 7.
        if (CmnLvUp.Instance.IsUnlockedMultiPlayerType()) m_selectable.Add(m_button_ply_type);
        m_selectable.Add(m_button_back);
        FindNew();
    }

    /// <summary>
    /// The label is fixed here. If an unlock changes it later, CloseWindow starts the scene anew
    /// instead of touching the button.
    /// </summary>
    private SysUIButton MakeCategoryButton(CmnLvUpCategory category)
    {
        var button = new SysUIButton(GetLabel(category), m_unicode_font);
        if (!ApMain.Instance.IsJapanese)
        {
            button.FontSize = CmnAppearance.kButtonFontSize;
            button.SetFont(m_font);
        }
        button.Pos = new Point3f(
            CmnAppearance.kBasicButtonX, kFirstButtonY + (int)category * kButtonStep, CmnAppearance.kMnZOrder_Button);
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            OpenWindow(category, is_directly: false);
        });
        return button;
    }

    /// <summary>
    /// A locked category keeps its button, which still opens the window, and the window gets the
    /// same question marks as its title.
    /// </summary>
    private string GetLabel(CmnLvUpCategory category)
    {
        const string kUnknown = "? ? ? ?";
        bool isUnknown = (category == CmnLvUpCategory.kOption && !m_is_unlock_option)
            || (category == CmnLvUpCategory.kSp && !m_is_unlock_sp);
        return isUnknown ? kUnknown : CmnLvUpTypeFunc.GetCategoryName(category);
    }

    private SysUIButton MakeArrow(string side, int by)
    {
        // The direction also gives the side: -1 puts the arrow at x 160 - 50 = 110, 1 at 210.
        // DrawArrow sets x again in every frame.
        var button = new SysUIButton("")
        {
            Pos = new Point3f(kShipPos + new Vector2(by * kArrowX, 0), 0),
            Size = new Vector2(50),
            TextureFrame = CmnAppearance.GetImage($"ui_button_{side}_frame.png"),
            TextureBaseScale = new Vector2(0.5f),
            TextureFrameScale = new Vector2(0.5f),
            LineColor = kKeyColor,
            BaseColorTop = kKeyColorShadow,
        };
        button.TextureBase = button.TextureBasePushing = CmnAppearance.GetImage($"ui_button_{side}_base.png");
        button.SetEventPush(_ => ChangeShip(by));
        return button;
    }

    /// <summary>To the next ship that the player has.</summary>
    private void ChangeShip(int by)
    {
        ApPlayerType[] ships = MnCommon.kPlayerTypeDispOrder;
        // A ship that isn't in the list gives -1 and is treated as the first.
        int index = Math.Max(Array.IndexOf(ships, m_ply_type), 0);
        // As many steps as there are ships lead back to the start, so the loop ends even if no
        // other ship is unlocked.
        for (int i = 0; i < ships.Length; i++)
        {
            // Adding the length keeps the index from going negative: with 3 ships, left from 0
            // gives (0 - 1 + 3) % 3 = 2.
            index = (index + by + ships.Length) % ships.Length;
            m_ply_type = ships[index];
            if (CmnLvUp.Instance.IsUnlockedPlayerType(m_ply_type)) break;
        }
        // Some categories have other items for another ship, so the old marks no longer hold.
        FindNew();
        CmnSound.PlaySe(CmnSeType.kSysOk);
        // Stops the blinking of the arrows in DrawArrow.
        ApMain.Instance.SetOthersSaveFlag(ApOthersSaveFlag.kSelectedPlyTypeOnLevelUp, isOn: true);
    }

    private void FindNew()
    {
        for (int i = 0; i < kCategoryNum; i++) m_is_new[i] = IsContainsNew((CmnLvUpCategory)i);
    }

    private bool IsContainsNew(CmnLvUpCategory category)
    {
        foreach (CmnLvUpType type in GetLvUpTypes(category, m_ply_type))
        {
            CmnLvUpItem item = CmnLvUp.Instance.ItemFor(type);
            // An item that can't be displayed yet or is secret must not raise the mark, as the
            // player would search for it in vain.
            if (ApMain.Instance.IsDispNewInLvUpType(type) && item.CanDisplay() && !item.IsSecret()) return true;
        }
        return false;
    }
}
