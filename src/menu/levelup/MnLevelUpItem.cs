/*
 * Shows one row of the levelling window: label, level and price, with a button to raise the item
 * and, where an explanation exists, a second one to read it. Place turns the list's offset into
 * the row's position and alpha, and from the alpha and the item's state decides whether the
 * buttons react. Draw and DrawNewMark use what Place left behind, so Place has to run again after
 * a scroll or a change of level. Pushes go to the two callbacks given to the constructor; the row
 * itself raises nothing.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>A row of the levelling window: what an item is called, how far it is, and what the next level costs.</summary>
internal sealed class MnLevelUpItem
{
    private const float kX = 160;
    /// <summary>
    /// Place makes alpha (1 - t)², so a row can be pushed up to about 3 beyond the clear zone,
    /// keeps its texts up to about 9, and is at its dimmest from 12.5 on.
    /// </summary>
    private const float kDimmest = 0.25f;
    private const float kPushable = 0.75f; // from this alpha on
    private const float kCutOff = 0.4f; // the list's end goes through the texts

    private static readonly Color4f kMaxLvColor = CmnAppearance.kMaxLvColor;
    private static readonly Color4f kMaxLvColorShadow = CmnAppearance.kMaxLvColorShadow;

    private readonly GeFontUnicode m_unicode_font;
    private readonly CmnLvUpItem m_item;
    private readonly string[] m_label;
    private readonly VclString m_str_work = new(16);
    private float m_alpha = 1;

    public MnLevelUpItem(
        GeFontUnicode font, CmnLvUpType type, float y, Action<MnLevelUpItem> advance, Action<MnLevelUpItem> explain)
    {
        m_unicode_font = font;
        m_item = CmnLvUp.Instance.ItemFor(type);
        m_label = m_item.GetLabel().SplitByNewLine();
        Y = y;
        ButtonAdvance = new SysUIButton("", font)
        {
            Size = new Vector2(62, 20), HitSize = new Vector2(68, 34), FontSize = new Vector2(0, 17),
            TextureBase = null, TextureBasePushing = null, TextureFrame = null,
            LeftLine = true, RightLine = true, TopLine = true, BottomLine = true,
        };
        ButtonAdvance.SetEventPush(_ => advance(this));
        // Without an info label ButtonInfo stays null, so its users must check for that; in
        // return, the explain callback may count on a label being there.
        if (m_item.GetInfoLabel() != null)
        {
            ButtonInfo = CmnAppearance.ButtonForInfo();
            ButtonInfo.SetEventPush(_ =>
            {
                CmnSound.PlaySe(CmnSeType.kSysOk);
                explain(this);
            });
        }
        // Comes last since it positions both buttons and asks the item whether it can advance.
        Place(0);
    }

    public CmnLvUpType Type => m_item.Type;

    public CmnLvUpItem Item => m_item;

    /// <summary>In the list, before it is moved.</summary>
    public float Y { get; }

    /// <summary>Stands above the row.</summary>
    public string? GroupLabel { get; init; }

    public SysUIButton ButtonAdvance { get; }

    public SysUIButton? ButtonInfo { get; }

    public bool IsPushing => ButtonAdvance.IsPushing || ButtonInfo is { IsPushing: true };

    /// <summary>There is no further level. A ship's licence is worth nothing to who has the ship.</summary>
    public bool IsUnlockedAlready => CmnLvUp.GetUnlockPlayerType(Type) is var ship and >= 0
        ? CmnLvUp.Instance.IsUnlockedPlayerType(ship)
        : m_item.IsMaxLv();

    private float ShownY { get; set; }

    /// <summary>Rows fade towards both ends of the list, and can't be pushed there.</summary>
    public void Place(float offset)
    {
        const float kClear = 200; // from the middle
        const float kFade = 25;
        ShownY = Y + offset;
        // A row 205 from the middle is 5 outside, so t = 0.2 and alpha = 1 - 0.2 * 1.8 = 0.64: its
        // texts are drawn, but it can't be pushed. At 210 alpha is 0.36, and just the base and its
        // frame are left.
        float outside = MathF.Max(MathF.Abs(ShownY - SysScreen.kAppViewCenter.Y) - kClear, 0);
        float t = MathF.Min(outside, kFade) / kFade;
        m_alpha = Math.Clamp(1 - t * (2 - t), kDimmest, 1);

        bool canPush = m_alpha >= kPushable;
        ButtonAdvance.Pos = new Point3f(kX + 100, ShownY, 0);
        // The item is asked at this moment, so spent AP or a gained level takes effect on the
        // button with the next Place.
        ButtonAdvance.EnableEvent = canPush && m_item.CanAdvance() && !IsUnlockedAlready;
        if (ButtonInfo == null) return;
        ButtonInfo.Pos = new Point3f(kX - 131, ShownY - 12, 0);
        ButtonInfo.EnableEvent = canPush;
    }

    public void Update(float elapsed)
    {
        ButtonAdvance.Update(elapsed);
        ButtonInfo?.Update(elapsed);
    }

    public void Draw()
    {
        bool isMax = IsUnlockedAlready;
        Color4f color = Fade(isMax ? kMaxLvColor : CmnAppearance.kFontColor);
        Color4f shadow = Fade(isMax ? kMaxLvColorShadow : CmnAppearance.kFontColorShadow);
        Color4f frame = new(1f, 0.25f * m_alpha);
        CmnAppearance.DrawPolyBase(
            new Point3f(kX, ShownY, 0), new Vector2(268, 36), new Color4f(1f, 0.08f * m_alpha), frame, frame, is_bg: false);
        if (m_alpha <= kCutOff) return;
        DrawName(color, shadow);
        // A level number would say nothing for an item of a single level, and would give a secret
        // one away.
        if (m_item.GetMaxLv() > 1 && !m_item.IsSecret())
        {
            m_unicode_font.SetHeight(17, -0.5f);
            CmnAppearance.DrawString(
                m_unicode_font, new Vector2(kX + 47, ShownY), m_str_work.Set("Lv.").Append(m_item.GetLv()), color, shadow);
        }
        DrawAdvance(isMax);
        if (ButtonInfo != null) DrawInfo(ButtonInfo);
    }

    /// <summary>Over the texts of the row.</summary>
    public void DrawNewMark()
    {
        if (m_item.IsSecret() || !ApMain.Instance.IsDispNewInLvUpType(Type)) return;
        Vector2 pos = GroupLabel == null ? new Vector2(kX - 105, ShownY - 18) : new Vector2(kX - 115, ShownY - 39);
        CmnAppearance.DrawNewMark(font: null, pos, is_background: false);
    }

    private void DrawName(Color4f color, Color4f shadow)
    {
        const float kLineStep = 15;
        m_unicode_font.SetHeight(m_label.Length > 1 ? 16 : 17, 0);
        // Centres the lines on the row: two lines stand 7.5 above and 7.5 below the middle.
        float y = ShownY - (m_label.Length - 1) * kLineStep / 2;
        foreach (string line in m_label)
        {
            CmnAppearance.DrawStringLeft(m_unicode_font, new Vector2(kX - 114, y), line, color, shadow);
            y += kLineStep;
        }
        if (GroupLabel == null) return;
        m_unicode_font.SetHeight(16, 0);
        CmnAppearance.DrawStringLeft(
            m_unicode_font, new Vector2(kX - 125, ShownY - 27), GroupLabel, Fade(CmnAppearance.kTermColor),
            Fade(CmnAppearance.kTermColorShadow));
    }

    private void DrawAdvance(bool isMax)
    {
        // The first match wins: a secret item shows no price even if it is locked, and a finished
        // one shows MAX in place of a cost. Otherwise a required 30 gives "30 AP".
        if (m_item.IsSecret()) m_str_work.Set("？？？");
        else if (isMax) m_str_work.Set("MAX");
        else if (m_item.IsLocked()) m_str_work.Set("Locked");
        else m_str_work.Set(m_item.GetRequiredAp()).Append(" AP");
        ButtonAdvance.SetLabel(m_str_work);

        // For a ship isMax comes from its being unlocked, not from the item's level, so CanAdvance
        // doesn't replace it.
        bool canAdvance = !isMax && m_item.CanAdvance();
        ButtonAdvance.FontColor = Fade(canAdvance ? CmnAppearance.kDecisionButtonFontColor : CmnAppearance.kTermColor);
        ButtonAdvance.FontColorShadow = Fade(canAdvance ? CmnAppearance.kDecisionButtonFontColorShadow : Color4f.Black);
        ButtonAdvance.BaseColorTop = canAdvance ? Fade(CmnAppearance.kDecisionButtonBaseColor) : Color4f.BlackA0;
        ButtonAdvance.BaseColorBtm = ButtonAdvance.BaseColorTop;
        ButtonAdvance.LineColor = canAdvance ? Fade(CmnAppearance.kDecisionButtonLineColor) : Color4f.BlackA0;
        ButtonAdvance.Draw();
    }

    private void DrawInfo(SysUIButton button)
    {
        button.BaseColorTop = Fade(CmnAppearance.kMnBackButtonColor);
        button.LineColor = Fade(CmnAppearance.kFontColor);
        CmnAppearance.DrawButtonWithGlow(button);
    }

    /// <summary>
    /// Scales the colour's own alpha instead of replacing it: 0.8 in a row at 0.5 becomes 0.4.
    /// </summary>
    private Color4f Fade(Color4f color) => new(color, color.a * m_alpha);
}
