/*
 * Lists the entries of ApLinks.Developer as icon buttons in two columns, with a caption under
 * each. The constructor builds and opens the dialog; Draw adds the captions. Button 0 is cancel,
 * so link i sits at button i + 1, and both loops must go through the links in the same order.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>Leads to the pages of those who make the game.</summary>
public sealed class MnDeveloperDialog : SysUIDialog
{
    private const float kTaller = 90; // than other dialogs
    private const float kIconSize = 32;
    private const float kCaptionBelow = 24; // its icon
    private const float kColumnX = 40;
    private const float kFirstRowY = -140;
    private const float kRowStep = 70;

    private static readonly Vector2 kCaptionSize = new(5.5151515f, 7);

    private readonly GeFont m_font;

    public MnDeveloperDialog(GeFontUnicode unicode_font, GeFont font) : base(unicode_font, CmnAppearance.kDialogCenter)
    {
        m_font = font;
        MnTitle.SetLook(this, font);
        SetPageSpec(CmnAppearance.kDialogSize + new Vector2(0, kTaller), CmnLocalization.GetStringMenu("Title_Developer"), "");
        GetButton(0).SetLabel(CmnLocalization.GetStringMenu("Cmn_Cancel"));
        for (int i = 0; i < ApLinks.Developer.Length; i++)
        {
            // Even links go left and odd ones right; whole division starts a row after two. From
            // the usual button place, link 0 lies at (-40, -140), link 1 at (40, -140) and link 2
            // at (-40, -70).
            Vector2 pos = kDefaultButtonOffsetPos + new Vector2(i % 2 == 0 ? -kColumnX : kColumnX, kFirstRowY + i / 2 * kRowStep);
            AddButton(MakeLink(ApLinks.Developer[i]), pos);
        }
        // At least one link must exist; the title adds the button that leads here only then.
        SetSelectedButtonIndex(1); // the first link
        Open(is_se: true);
    }

    public override void Draw()
    {
        base.Draw();
        if (IsClose) return;
        ApplyWindowScissor();
        m_font.Size = kCaptionSize;
        for (int i = 0; i < ApLinks.Developer.Length; i++)
        {
            CmnAppearance.DrawString(
                m_font, GetButton(i + 1).Pos + new Vector2(0, kCaptionBelow), ApLinks.Developer[i].Caption,
                CmnAppearance.kTermColor, CmnAppearance.kTermColorShadow);
        }
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        VcgDraw.SetScissor(false);
    }

    private static SysUIButton MakeLink(ApLink link)
    {
        var button = new SysUIButton("")
        {
            Size = new Vector2(kIconSize), HitSize = new Vector2(42), TextureBase = null, TextureBasePushing = null,
            TextureFrame = CmnAppearance.GetImage(link.Icon), LineColor = Color4f.White,
        };
        // Fits the picture to 32: a source 64 wide gets 0.5. Without a picture the scale stays as
        // it is.
        if (button.TextureFrame is { } icon) button.TextureFrameScale = new Vector2(kIconSize) / icon.SourceSize;
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            GeCoroutine.RunOnMainThread(() => VclAppSpec.OpenURL(link.Page));
        });
        return button;
    }
}
