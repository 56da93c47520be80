/*
 * Lets the player choose between AP for watching a video and a smaller amount at once. A small
 * state machine drives it: m_phase_req is the phase wanted, m_phase the one in force, and
 * ApplyPhase rebuilds the page where the new phase needs it. Buttons and DidFinish, the callback
 * for the end of a video, request phases, and Update applies what is pending. Both ways of earning
 * go through Earn, which stores RewardAp and lets Update close the window after a wait.
 */
using Quorvane.App;
using Quorvane.Audio;
using Quorvane.Framework;
using Quorvane.Ui;

namespace Quorvane.Menu;

/// <summary>
/// Offers AP for a reward video, and a tenth of it without one. Where there are no videos only the latter is offered. The owner
/// pays what was earned once the window has closed.
/// </summary>
public sealed class MnAdsVideoDialog : SysUIDialog, SysAdsVideoDelegate
{
    private const float kNoVideoRate = 0.1f;
    private const float kRewardWait = 20;
    private const float kHigher = 46; // than other dialogs: the offers stand below the text
    private const float kTitleHigher = 20;
    private const float kButtonY = -93;
    private const float kTwoButtonsX = 40;
    private const float kRewardBelow = 32; // its button

    private static readonly Vector2 kRewardFontSize = new(6.3030305f, 8);

    private readonly GeFont m_font;
    private readonly string m_title;
    private readonly string m_text;
    private readonly int m_ap;
    /// <summary>
    /// Zero means that the offer without a video isn't made.
    /// </summary>
    private readonly int m_nv_ap;
    private readonly List<_Offer> m_offers = [];
    private float m_wait;
    private _Phase m_phase_req = _Phase.kConfirmWatchVideo;
    /// <summary>
    /// No real phase: it differs from the one requested, so the constructor's ApplyPhase builds the
    /// first page.
    /// </summary>
    private _Phase m_phase = _Phase.kNum;

    /// <summary>Without a text of the owner's the window has one.</summary>
    public MnAdsVideoDialog(GeFontUnicode uni_font, GeFont font, int ap, bool show_no_video, string? title, string? text)
        : base(uni_font, CmnAppearance.kDialogCenter)
    {
        m_font = font;
        m_title = title ?? "";
        m_text = text ?? GetText("AdsVideo_Text");
        m_ap = ap;
        // A tenth, rounded down but at least 1: 55 AP give 5, and 5 AP give 1.
        if (show_no_video) m_nv_ap = Math.Max((int)(ap * kNoVideoRate), 1);
        IsDrawMask = IsDrawAndClearFont = true;
        // Registers the window for DidFinish, so it has to happen before a video is shown;
        // TearDown takes it back.
        SysAdsVideo.DelegateObject = this;
        ApplyPhase();
        Open(is_se: true);
    }

    private enum _Phase
    {
        kConfirmWatchVideo,
        kUnavailable,
        kDisagree,
        kWatchingVideo,
        kVideoSkipped,
        kVideoDone,
        kPostVideoDone,
        kNum,
    }

    /// <summary>What was earned, once the window has closed.</summary>
    public int RewardAp { get; private set; }

    public override bool Update(float elapsed)
    {
        if (m_phase == _Phase.kVideoDone)
        {
            m_wait -= elapsed;
            // False comes back during the wait although Close hasn't been called yet, so an owner
            // can't take it as the sign of a closed window. base.Update is skipped meanwhile.
            if (m_wait > 0) return false; // the player finds back from the video
            // Leaving kVideoDone keeps this branch from running again, so Close isn't repeated on
            // later updates.
            SetPhase(_Phase.kPostVideoDone);
            Close();
        }
        bool isOpen = base.Update(elapsed);
        // After a skipped video the offers are asked for again, but not before base.Update reports
        // true.
        if (isOpen && m_phase == _Phase.kVideoSkipped) m_phase_req = _Phase.kConfirmWatchVideo;
        // Some pushes merely leave their wish in m_phase_req; it takes effect here, once
        // base.Update is done.
        ApplyPhase();
        return isOpen;
    }

    public override void Draw()
    {
        base.Draw();
        if (m_offers.Count == 0) return;
        // The rewards are clipped to the window, and the scissor is switched off afterwards so
        // that later drawing isn't cut.
        ApplyWindowScissor();
        m_font.Size = kRewardFontSize;
        foreach (_Offer offer in m_offers)
        {
            CmnAppearance.DrawString(
                m_font, offer.Button.Pos + new Vector2(0, kRewardBelow), offer.Reward, CmnAppearance.kFontEmphasisColor,
                CmnAppearance.kFontEmphasisColorShadow);
        }
        m_font.DrawAndClear(VcgBlendMode.kNormal);
        VcgDraw.SetScissor(false);
    }

    public override void TearDown()
    {
        base.TearDown();
        SysAdsVideo.DelegateObject = null;
        // Ends the silence that PushVideo began for the video.
        VcgSoundMng.SetMasterVol(1);
    }

    public void DidFinish(bool isCompleted)
    {
        if (isCompleted) Earn(m_ap, kRewardWait);
        else SetPhase(_Phase.kVideoSkipped);
    }

    private static string GetText(string key) => CmnLocalization.GetStringMenu(key);

    // Phases

    private void SetPhase(_Phase phase)
    {
        m_phase_req = phase;
        ApplyPhase();
    }

    private void ApplyPhase()
    {
        // Asking for the phase in force does nothing, so Update can call this without rebuilding
        // the page each time.
        if (m_phase == m_phase_req) return;
        m_phase = m_phase_req;
        // The phases of watching and finishing leave the page as it is.
        switch (m_phase)
        {
            case _Phase.kConfirmWatchVideo: SetupOffers(); break;
            case _Phase.kUnavailable: SetupMessage("AdsVideo_Text_Unavailable"); break;
            case _Phase.kDisagree: SetupMessage("AdsVideo_Text_Disagree"); break;
        }
    }

    private void SetupOffers()
    {
        // With a title the window grows by 46 + 20 = 66, without one by 46.
        float higher = kHigher + (m_title.Length > 0 ? kTitleHigher : 0);
        SetPageSpec(CmnAppearance.kDialogSize + new Vector2(0, higher), m_title, m_text);
        AlignTop = true;
        SetupWayOut("Cmn_Cancel", () => Close());
        bool isVideo = SysAdsVideo.IsSupported;
        // Two offers stand at -40 and 40; a lone one stands in the middle.
        float x = isVideo && m_nv_ap > 0 ? kTwoButtonsX : 0;
        if (m_nv_ap > 0) AddOffer("ui_button_gift_ap_frame_nv.png", -x, m_nv_ap, () => Earn(m_nv_ap, wait: 0));
        if (isVideo) AddOffer("ui_button_gift_ap_frame.png", x, m_ap, PushVideo);
        Reopen();
        // Reached when there are neither videos nor an amount without one. The phase stays
        // kConfirmWatchVideo, though the page is now a message.
        if (m_offers.Count == 0) SetupMessage("AdsVideo_Text_Unavailable");
    }

    private void SetupMessage(string key)
    {
        // The buttons leave the window and the list together, since Draw writes a reward below
        // each entry of the list.
        foreach (_Offer offer in m_offers) RemoveButton(offer.Button);
        m_offers.Clear();
        MnCommon.SetDialogPage(this, "", GetText(key));
        AlignTop = false;
        // Where videos are supported, OK leads back to the offers. Without them the message
        // appears because there was nothing to offer, so OK closes the window.
        bool isBack = SysAdsVideo.IsSupported;
        SetupWayOut("Cmn_OK", () =>
        {
            if (isBack) m_phase_req = _Phase.kConfirmWatchVideo;
            else Close();
        });
        Reopen();
    }

    private void SetupWayOut(string label, Action push)
    {
        GetButton(0).SetLabel(GetText(label));
        GetButton(0).SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            push();
        });
        SetSelectedButtonIndex(0);
    }

    private void AddOffer(string picture, float x, int ap, Action push)
    {
        var button = new SysUIButton("")
        {
            Size = new Vector2(50), TextureBase = CmnAppearance.GetImage("ui_button_icon_base.png"),
            TextureFrame = CmnAppearance.GetImage(picture), TextureBaseScale = new Vector2(0.35f),
            TextureFrameScale = new Vector2(0.35f), BaseColorTop = new Color4f(0f, 0.5f), LineColor = Color4f.White,
        };
        // The same picture while pushed, so the base keeps its look.
        button.TextureBasePushing = button.TextureBase;
        button.SetEventPush(_ =>
        {
            CmnSound.PlaySe(CmnSeType.kSysOk);
            push();
        });
        AddButton(button, new Vector2(x, kButtonY));
        m_offers.Add(new _Offer(button, $"+{ap} AP"));
    }

    private void PushVideo()
    {
        if (!SysAdsVideo.EnableVideoAd)
        {
            // Just a request; the ApplyPhase in Update swaps the page later.
            m_phase_req = _Phase.kDisagree;
            return;
        }
        GeCoroutine.RunOnMainThread(() =>
        {
            if (!SysAdsVideo.CanShow())
            {
                SetPhase(_Phase.kUnavailable);
                return;
            }
            // Phase and volume are set before Show, so that a DidFinish coming from within Show
            // isn't overwritten by kWatchingVideo.
            SetPhase(_Phase.kWatchingVideo);
            VcgSoundMng.SetMasterVol(0);
            SysAdsVideo.Show();
        });
    }

    private void Earn(int ap, float wait)
    {
        // Amount and wait are stored before the phase changes, as Update counts the wait down once
        // it sees kVideoDone. With a wait of 0 the next Update closes the window.
        RewardAp = ap;
        m_wait = wait;
        SetPhase(_Phase.kVideoDone);
    }

    private sealed record _Offer(SysUIButton Button, string Reward);
}
