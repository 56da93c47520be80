/*
 * Runs three ways to get AP on the title. The buttons for sharing and for videos are made only
 * where there is something behind them; UpdateAds then keeps the video offer and its countdown up
 * to date. OpenBonus stores in m_obtain how the AP is to be taken, and UpdateWindow calls it once
 * the window has closed with a reward. The share bonus goes another way: its window collects the
 * AP itself.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

// AP for showing the game to others, for reward videos, and for the hours that were played.
public sealed partial class MnTitle
{
    /// <summary>
    /// 5999 seconds of 60 frames.
    /// </summary>
    private const int kWaitFramesMax = 359940; // 99 minutes and 59 seconds

    private static readonly Color4f kBonusDialogBaseColor = new(MnResultCmn.kBonusDialogBaseColor, 0.7f);
    private static readonly Color4f kStarsColor = Color4f.FromBytes(234, 255, 64, 255);

    private readonly VclString m_ads_str = new(16);
    private VcgTexture? m_ss_texture;
    private int m_share_ap;
    private string m_share_ap_str = "";
    private int m_ads_ap;

    /// <summary>Takes the AP that the open window of a bonus was worth.</summary>
    private Action<int>? m_obtain;

    // Showing the game

    /// <summary>There is something to show once a play has left a picture.</summary>
    private void MakeShareButton()
    {
        string path = MnCommon.GetShareScreenShotFilePath();
        if (VclFile.FileExistsAtPath(path)) m_ss_texture = VcgTexture.TextureFromFile(path);
        // Without a picture m_button_share stays null, which updating, drawing and the cursor
        // allow for.
        if (m_ss_texture == null) return;
        m_ss_texture.SetFilter(VcgTextureFilter.kLinear);
        m_ss_texture.SetWrap(VcgTextureWrap.kClamp);

        m_share_ap = ApMain.Instance.GetShareBonusApOnTitle();
        m_share_ap_str = $"+{m_share_ap} AP";
        m_button_share = new SysUIButton("")
        {
            Pos = new Point3f(280, 400, 0),
            Size = new Vector2(60),
            HitSize = new Vector2(68),
            BaseColorTop = Color4f.Black,
            TextureBaseScale = new Vector2(0.5f),
            TextureFrame = null,
        };
        m_button_share.TextureBase = m_button_share.TextureBasePushing = CmnAppearance.GetImage("mn_title_share_frame.png");
        SetPush(m_button_share, () =>
        {
            m_window = new MnShareDialog(m_font, m_ss_texture, m_share_ap);
            // The window has been given the number; from now on the caption is gone and opening it
            // again collects nothing.
            m_share_ap = 0;
        });
    }

    // Reward videos

    private void MakeAdsButton()
    {
        if (!SysAdsVideo.IsSupported || ApMain.Instance.GetPlayCount(ApStage.kFirst_Chapter01) == 0) return;
        // The offer is read at the push, not here, so the window gets the amount that UpdateAds
        // found last.
        m_button_ads = MakePictureButton("ui_button_icon_frame_bonus.png", new Vector2(46), 0.3f, () => OpenBonus(
            m_ads_ap, ApMain.Instance.ObtainAdsBonusApOnTitle, show_no_video: false, title: null, text: null));
        m_button_ads.Pos = new Point3f(40, 400, 0);
        m_button_ads.BaseColorTop = new Color4f(0f, 0.125f);
        UpdateAds(m_button_ads);
    }

    /// <summary>The caption is the offer, or the time until the next one.</summary>
    private void UpdateAds(SysUIButton button)
    {
        ulong wait = ApMain.Instance.GetAdsBonusApTimeOnTitle();
        button.EnableEvent = wait == 0;
        button.LineColor = wait == 0 ? CmnAppearance.kFontColor : new Color4f(0.4f);
        if (wait > 0)
        {
            // Cleared so that the offer is asked anew when the wait is over. A known offer is kept
            // and not asked for again. The wait is cut off before the cast, as a long one wouldn't
            // fit into an int.
            m_ads_ap = 0;
            GeNumericUtil.GetFrameToMinStr((int)Math.Min(wait, kWaitFramesMax), hasDecimals: false, m_ads_str);
        }
        else if (m_ads_ap == 0)
        {
            m_ads_ap = ApMain.Instance.GetAdsBonusApOnTitle();
            m_ads_str.Set('+').Append(m_ads_ap).Append(" AP");
        }
    }

    // Hours

    private void OfferPlayTimeBonus()
    {
        const int kStars = 5;
        int ap = ApMain.Instance.GetPlayTimeBonusAp();
        if (ap < 1) return;
        // One more than the count, at most 5: a count of 2 gives three full stars and two empty
        // ones.
        int stars = Math.Min(ApMain.Instance.GetPlayTimeBonusCount() + 1, kStars);
        MnAdsVideoDialog dialog = OpenBonus(
            ap, ApMain.Instance.ObtainPlayTimeBonus, show_no_video: true,
            new string('★', stars) + new string('☆', kStars - stars), CmnLocalization.GetStringMenu("Notice_PlayTimeBonus"));
        dialog.TitleFontColor = kStarsColor;
        CmnSound.PlaySe(CmnSeType.kPlyShield);
    }

    private MnAdsVideoDialog OpenBonus(int ap, Action<int> obtain, bool show_no_video, string? title, string? text)
    {
        var dialog = new MnAdsVideoDialog(m_unicode_font, m_font_narrow, ap, show_no_video, title, text)
        {
            BaseColor = kBonusDialogBaseColor,
            FrameColor0 = MnResultCmn.kBonusDialogFrameColor0,
            FrameColor1 = MnResultCmn.kBonusDialogFrameColor1,
        };
        // Must be set together with m_window: UpdateWindow calls it with the reward of the bonus
        // window that closed.
        m_obtain = obtain;
        m_window = dialog;
        return dialog;
    }
}
