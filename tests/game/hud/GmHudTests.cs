/*
 * Checks the parts of the display over the play, some on their own and some through the whole
 * GmHud of a running game. Parts that need no world run in room.Run, the others in room.Play.
 * Screen size, pointer and controller are static state shared with other tests, so whoever changes
 * them sets them back or clears them at the end. Time is passed by hand as a number of frames,
 * which lets a test name the very frame in which something changes.
 */
using Quorvane.App;
using Quorvane.Framework;
using Quorvane.Game;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.House;
using Quorvane.Tests.Stg;
using Quorvane.Ui;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmHudTests(PlayRoom room)
{
    [DisplayTheory]
    [InlineData(1080, 2160, 1, 1.12676f)]
    [InlineData(1536, 2048, 1.33125f, 1)]
    [InlineData(640, 1136, 1, 1)]
    [InlineData(1080, 1920, 0.99844f, 1)] // hardly taller than the view
    public void TheHudCoversTheWholeScreen(float width, float height, float rateX, float rateY) => room.Run(() =>
    {
        Vector2 screen = VcgMain.GetScreenSize();
        VclDevice.SetScreenSize(width, height);
        Vector2 rate = GmHudLayout.GetFrontHudAspectScale();
        // Put back before the asserts, since a failing one would leave the changed size to the
        // tests that follow.
        VclDevice.SetScreenSize(screen.X, screen.Y);
        // The view is 1.775 times as high as wide, like 640 by 1136. A screen of 1080 by 2160 has
        // a ratio of 2, so Y grows by 2 / 1.775 = 1.12676. One of 1536 by 2048 is wider, so X
        // grows by 1.775 / 1.33333 = 1.33125. At 1080 by 1920 X shrinks a little instead of Y
        // growing.
        Assert.Equal(rateX, rate.X, 1e-4f);
        Assert.Equal(rateY, rate.Y, 1e-4f);
    });

    [DisplayFact]
    public void TheClockGrowsFaintWhileAShotIsUnderIt() => room.Play(world =>
    {
        var shade = new GmHudShade();
        world.CreateEnemyBullet(null, new Vector2(250f, 90f), 0f, 0, canDestroyed: false, 0, 0, isSimple: true);
        world.Step();
        // The shot at (250, 90) lies within 210 to 310 across and 72 to 110 down. The second area
        // ends at 110 across, so the clock is free and must come back to full strength.
        for (int i = 0; i < 30; i++) shade.Update(new Rect4f(210f, 72f, 100f, 38f));
        Assert.True(shade.Alpha < 0.5f);
        for (int i = 0; i < 30; i++) shade.Update(new Rect4f(10f, 72f, 100f, 38f));
        Assert.Equal(1f, shade.Alpha);
    });

    [DisplayTheory]
    [InlineData(100, 134, true)]
    [InlineData(100, 135, false)]
    [InlineData(200, 167, true)]
    [InlineData(25, 109, false)]
    public void AVirtualButtonIsPushedOnceByAFingerThatComesDownOnIt(int percent, float x, bool isPushed) => room.Run(() =>
    {
        var button = new GmHudButton("hud_pause.png", GmHud.kVirtualButtonCollisionSize, Vector2.One) { Enable = true, Pos = new Vector2(100) };
        // The reach grows with the size: between 34 and 35 at 100 percent, at least 67 at 200,
        // less than 9 at 25.
        button.SetScale(percent);
        var hands = new PlayerHands { Right = true, Pointer = new Vector2(x, 100) };
        Matrix4x4 toHud = Matrix4x4.Identity;
        hands.Sample();
        Assert.Equal(isPushed, button.IsPush(toHud, out VcgEventMouse slot));
        // Without a push the slot is kLeft, so it means something only when IsPush returns true.
        Assert.Equal(isPushed ? VcgEventMouse.kRight : VcgEventMouse.kLeft, slot);
        hands.Pointer = new Vector2(100);
        hands.Sample(); // slides onto it, or stays
        Assert.False(button.IsPush(toHud, out _));
        // The finger is still down and would be seen by the next test.
        VcgEvent.Clear();
    });

    [DisplayFact]
    public void LargeGainsOfTheMultiplierAreCountedUp() => room.Run(() =>
    {
        var multi = new GmHudScoreMulti();
        multi.Update(1, 100);
        multi.NotifyAnimation(add: 120, from: 100);
        // One percent is added per frame: 60 frames after 100 it shows 160, though the real value
        // is already 220.
        Assert.Equal("160.0%", UpdateFor(60, 220));
        multi.NotifyAnimation(add: 60, from: 220); // 60 of the first gain are still to come
        // The new gain joins what is left of the old one, 60 + 60, so the text needs 120 frames
        // more to reach 280 and doesn't jump in between.
        Assert.Equal("220.0%", UpdateFor(60, 280));
        Assert.Equal("280.0%", UpdateFor(60, 280));
        multi.NotifyAnimation(add: 9900, from: 280);
        Assert.Equal("9999.9%", UpdateFor(1, 9999.9f)); // the greatest value isn't counted up to
        multi.TearDown();

        string UpdateFor(int frames, float real)
        {
            for (int i = 0; i < frames; i++) multi.Update(1, real);
            return multi.Text.ToString();
        }
    });

    [DisplayFact]
    public void TheLifeOfTheEnemyHitLastIsShownForThreeSeconds() => room.Play(_ =>
    {
        var life = new GmHudEnemyLife();
        Dummy body = Dummy.Make().WithLife(40, 100);
        Dummy part = Dummy.Make().WithLife(5, 10);
        // Damage to the part goes to the body, so the gauge must show 40 of 100 and not the part's
        // own 5 of 10.
        part.DamageObject = body;
        life.SetTarget(part);
        life.Update(1);
        Assert.Equal(0.4f, life.Rate);
        // With the update above this makes 179 frames; the next is the 180th, three seconds at 60
        // frames each.
        for (int i = 0; i < 178; i++) life.Update(1);
        Assert.True(life.IsShown);
        life.Update(1);
        Assert.False(life.IsShown);

        life.SetTarget(body.WithLife(0, 100)); // it has just died
        Assert.True(life.IsShown);
        Assert.Equal(0, life.Rate);
        life.TearDown();
    });

    [DisplayFact]
    public void ThePlayCantBePausedOnceItIsLost() => room.Play(_ =>
    {
        // The transition is opened first, so that the end of the game is the one thing that
        // differs between the two asserts.
        SysTransition.Instance.StartFadeIn(Color4f.Black, 0);
        while (!SysTransition.Instance.IsOpened()) SysTransition.Instance.Update(1);
        GmHud hud = GmMain.Instance.GetHud();
        var hands = new PlayerHands();
        hands.Buttons.Add(VcgGameControllerInput.Button.kPause);
        hands.Sample();
        Assert.True(hud.IsPushPauseButton());
        // The hands aren't sampled again, so the same push is asked about a second time.
        hud.BeginGameOver(isNoWait: true);
        Assert.False(hud.IsPushPauseButton());
        VcgGameController.Clear();
    });

    /// <summary>Every banner and gauge at every graphics quality, several of them begun anew in the middle.</summary>
    [DisplayFact]
    public void EverythingItShowsIsGivenBack() => PoolLedger.AssertFullAfter(() => room.Play(_ =>
    {
        GmHud hud = GmMain.Instance.GetHud();
        GmMain.Instance.Start();
        // Counts through the enum by number, so its values must follow each other without a gap.
        for (var quality = ApGraphicsQuality.kLowest; quality <= ApGraphicsQuality.kHighest; quality++)
        {
            ApMain.Instance.GraphicsQuality = quality;
            hud.BeginStageStart(ApStage.kFirst_Chapter01 + 9, stayTime: 5);
            hud.BeginWarning(isSimple: quality == ApGraphicsQuality.kLow);
            hud.NotifyScoreMultiAnimation(100, 0);
            hud.BeginGameOver(isNoWait: false);
            // Twelve frames don't let everything run out, so the next round begins on top of what
            // is still showing.
            GmMain.Instance.RunFrames(12);
        }
    }));

    [DisplayFact]
    public void ShowingThePlayMakesNoGarbage() => room.Play(_ =>
    {
        GmHud hud = GmMain.Instance.GetHud();
        hud.SwitchButtonEnable(true);
        hud.BeginStageStart(ApStage.kFirst_Chapter01, stayTime: 1000);
        hud.BeginWarning(isSimple: false);
        Show(60); // buffers grow to their size
        // Only this thread is counted. The banner stays for 1000 frames, so it is drawn in both
        // runs of 60 and the second does the same work as the first.
        long before = GC.GetAllocatedBytesForCurrentThread();
        Show(60);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Show(int frames)
        {
            for (int i = 0; i < frames; i++)
            {
                hud.NotifyAddScoreMulti();
                hud.Update(1);
                hud.DrawBackground();
                hud.Draw(isShowPauseButton: true);
                hud.DrawSpLevelMeter();
                hud.DrawInWorldFront();
                VcgDraw.Flip();
            }
        }
    });
}
