/*
 * Walks through the privacy window by keys and checks which answers count as consent, then checks
 * that answers in an older form of the preferences file are understood. Run taps at most one key
 * and updates the window for some frames. Consent and the video service are static, so the window
 * test sets them before it opens the window and resets them at the end.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Host;
using Quorvane.Menu;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.Game;
using Quorvane.Tests.Stg;
using Quorvane.Ui;
using Button = Quorvane.Framework.VcgGameControllerInput.Button;

namespace Quorvane.Tests.Menu;

[Collection(PlayRoom.kName)]
public sealed class MnPrivacyPolicyTests(PlayRoom room)
{
    private const int kAnimationFrames = 15;

    /// <summary>Whoever reads on without choosing has not agreed, and without videos nobody is asked.</summary>
    [DisplayTheory]
    [InlineData(false, true, "AA", false, true)]
    [InlineData(true, true, "ABA", false, true)] // back leads on, too
    [InlineData(true, true, "ARBA", true, true)]
    [InlineData(true, false, "ARBA", true, false)] // a page asks for a restart
    [InlineData(true, false, "ABA", false, true)]
    public void OnlyAChoiceIsConsent(bool hasVideos, bool isOnBoot, string keys, bool isConsent, bool isClosed) => room.Run(() =>
    {
        // A service that is never ready is enough for the question to be asked.
        HostVideos.Service = hasVideos ? new NoVideos() : null;
        SysAdsVideo.Setup(false);
        // Starts from no consent, so that a true at the end can only come from the keys.
        SysAdsVideo.SaveAdEnabledConsent(false);
        var hands = new PlayerHands();
        var window = new MnPrivacyPolicy(isOnBoot, CmnResource.Instance.CreateSysFontUnicode(16));
        try
        {
            // Without a key, just to let the window open.
            Run(window, hands, null);
            // Every letter but A and B means right. ARBA and ABA differ only in that step, and
            // only the first gives consent.
            foreach (char key in keys) Run(window, hands, key switch { 'A' => Button.kA, 'B' => Button.kB, _ => Button.kDirRight });
            Assert.Equal(isClosed, window.IsClose);
            Assert.Equal(isConsent, SysAdsVideo.GetAdEnabledConsent());
            // Holds in each case, even where the window stays open or consent was refused.
            Assert.False(MnPrivacyPolicy.IsNeedShowOnBoot());
        }
        finally
        {
            window.TearDown();
            HostVideos.Service = null;
            SysAdsVideo.Setup(false);
            SysAdsVideo.SaveAdEnabledConsent(false);
        }
    });

    [DisplayFact]
    public void AnswersOfEarlyVersionsStillCount() => room.Run(() =>
    {
        string file = Path.Combine(VclFile.GetDocumentPath(), "preferences.txt");
        byte[]? before = VclFile.ReadFile(file);
        try
        {
            File.WriteAllText(file, "com.plovex.Zel9q2.PrivacyPolicyShowed=1\ncom.plovex.Zel9q2.AdEnabled=1\n");
            // The file was written behind the back of SysPreference, which has to read it again.
            SysPreference.Load();
            Assert.False(MnPrivacyPolicy.IsNeedShowOnBoot());
            Assert.True(SysAdsVideo.GetAdEnabledConsent());

            // The new answer must outlast a reload; if the old line still won, consent would be
            // true again.
            SysAdsVideo.SaveAdEnabledConsent(false);
            SysPreference.Load();
            Assert.False(MnPrivacyPolicy.IsNeedShowOnBoot());
            Assert.False(SysAdsVideo.GetAdEnabledConsent());
        }
        finally
        {
            // If there was no file, an empty one takes its place, and loading it drops the answers
            // from memory.
            File.WriteAllBytes(file, before ?? []);
            SysPreference.Load();
        }
    });

    private static void Run(SysUIDialog window, PlayerHands hands, Button? key)
    {
        if (key != null) hands.Buttons.Add(key.Value);
        for (int i = 0; i < kAnimationFrames; i++)
        {
            hands.Sample();
            // The key is down for the first sample only, so it counts as one tap and not as held
            // for all 15 frames.
            hands.Buttons.Clear();
            GeCoroutine.RunPreMainLoop();
            window.Update(1);
        }
    }

    private sealed class NoVideos : IHostVideos
    {
        public bool IsReady => false;

        public void Show(Action<bool> onEnd) => onEnd(false);
    }
}
