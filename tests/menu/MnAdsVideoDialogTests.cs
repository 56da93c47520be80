/*
 * Pushes one button of the dialog and checks what it pays: without a video service, with a video
 * seen to its end, and with one broken off. The service and SysAdsVideo.Setup are in place before
 * the dialog is made, and both are reset afterwards because they are static.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Host;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;
using Quorvane.Ui;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class MnAdsVideoDialogTests(PlayRoom room)
{
    private const int kFrames = 60;

    /// <summary>Buttons: 0 is the way out, then the offer without a video, then the video. -1: nothing is pushed.</summary>
    [DisplayTheory]
    [InlineData(null, 200, 1, 20)] // no service: only the offer without a video
    [InlineData(null, 5, 1, 1)]
    [InlineData(null, 37, 0, 0)]
    [InlineData(true, 200, 2, 200)]
    [InlineData(false, 200, 2, 0)] // not seen to its end
    public void OnlyWhatWasEarnedIsPaid(bool? isSeen, int ap, int button, int reward) => room.Run(() =>
    {
        HostVideos.Service = isSeen is { } seen ? new Videos(seen) : null;
        SysAdsVideo.Setup(isSeen != null);
        var dialog = new MnAdsVideoDialog(
            CmnResource.Instance.CreateSysFontUnicode(16), CmnResource.Instance.CreateSysFont1(16), ap, show_no_video: true, null, null);
        try
        {
            Run(dialog);
            // The video button, index 2, exists only with a service.
            Assert.Equal(isSeen == null ? 2 : 3, dialog.GetButtonNum());
            SysGameControllerUtil.ExecSelected(dialog.GetButton(button));
            Run(dialog);
            // Only a video that was broken off keeps the dialog open.
            Assert.Equal(isSeen != false, dialog.IsClose);
            // Without a video, an offer of 200 pays 20, and one of 5 still pays 1.
            Assert.Equal(reward, dialog.RewardAp);
        }
        finally
        {
            dialog.TearDown();
            HostVideos.Service = null;
            SysAdsVideo.Setup(false);
        }
    });

    private static void Run(SysUIDialog dialog)
    {
        for (int i = 0; i < kFrames; i++)
        {
            GeCoroutine.RunPreMainLoop();
            dialog.Update(1);
        }
    }

    private sealed class Videos(bool isSeen) : IHostVideos
    {
        public bool IsReady => true;

        /// <summary>
        /// Answers before it returns, so no frames are needed for the video itself.
        /// </summary>
        public void Show(Action<bool> onEnd) => onEnd(isSeen);
    }
}
