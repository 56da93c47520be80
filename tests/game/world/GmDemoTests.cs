/*
 * Checks the scenes that interrupt play: a death, a boss's end, stage events and inverted colours.
 * They run through the single GmDemo instance, which takes the controls away or hides parts of the
 * world for a while. The tests start one scene, cut it short with another or step to its end, and
 * look at whether the game is playable and what the world draws.
 */
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmDemoTests(PlayRoom room)
{
    [DisplayTheory]
    [InlineData(false, 60)]
    [InlineData(true, 20)]
    public void ADeathHoldsTimeAndTheControls(bool isQuick, int frames) => room.Play(world =>
    {
        GmDemo.Instance.IsQuickOnPlayerDead = isQuick;
        GmDemo.Instance.PlayerDead();
        int held = 0;
        // Counts the frames until the controls return; the scene must be over at that same frame.
        for (; !GmMain.Instance.IsPlayable(); held++) world.Step();
        Assert.Equal(frames, held);
        Assert.False(GmDemo.Instance.IsPlaying());
    });

    /// <summary>Else the ship would stay dead to its player for the rest of the stage.</summary>
    [DisplayFact]
    public void AnEventThatCutsADeathShortGivesTheControlsBack() => room.Play(world =>
    {
        GmDemo.Instance.PlayerDead();
        GmDemo.Instance.NotifyEvent(GmDemoEventType.kStage510Begin);
        // No frame is stepped in this test: controls are given back or taken within the call
        // itself.
        Assert.True(GmMain.Instance.IsPlayable());
        GmDemo.Instance.NotifyEvent(GmDemoEventType.kPreBoss05ReBegin);
        Assert.False(GmMain.Instance.IsPlayable());
        GmDemo.Instance.BossDestroyed(Vec2f.Zero);
        Assert.True(GmMain.Instance.IsPlayable());
    });

    /// <summary>Else a boss's items, or a white screen, would wait for a scene that never ends.</summary>
    [DisplayFact]
    public void ASceneThatIsCutShortLeavesTheWorldAsItWas() => room.Play(world =>
    {
        GmDemo.Instance.BossDestroyed(StgEnvironment.WorldCenter);
        GmDemo.Instance.NotifyEvent(GmDemoEventType.kBoss05ReDestroyed);
        // The flags are back at once, without a step, so the second notice has undone what the
        // first scene hid.
        Assert.Equal(GmWorldDrawFlag.kDefault, world.DrawFlag);
        GmDemo.Instance.NotifyEvent(GmDemoEventType.kStage506Begin);
        Assert.True(world.DrawFlag.HasFlag(GmWorldDrawFlag.kMask));
        GmDemo.Instance.PlayerDead();
        Assert.Equal(GmWorldDrawFlag.kDefault, world.DrawFlag);
    });

    [DisplayFact]
    public void OneSceneAtATime() => room.Play(world =>
    {
        GmDemo.Instance.BossDestroyed(StgEnvironment.WorldCenter);
        // The explosion is asked for while the other scene runs and must not replace it: items
        // stay hidden through frame 130 and return with the 131st, when nothing is playing any
        // more.
        GmDemo.Instance.BossExplosion(StgEnvironment.WorldCenter);
        world.Step(130);
        Assert.Equal((GmWorldDrawFlag)0, world.DrawFlag & GmWorldDrawFlag.kItem); // the boss's own scene still runs
        world.Step();
        Assert.NotEqual((GmWorldDrawFlag)0, world.DrawFlag & GmWorldDrawFlag.kItem);
        Assert.False(GmDemo.Instance.IsPlaying());
    });

    [DisplayFact]
    public void InvertedColoursEndWithTheSecondCircle() => room.Play(world =>
    {
        GmDemo demo = GmDemo.Instance;
        // An end without a beginning must do nothing, not even create a circle.
        demo.EndReverseBlend(world.Player, withHexMask: false);
        Assert.Equal(0, world.GetVfxNum()); // there was no first one
        demo.BeginReverseBlend(StgEnvironment.WorldCenter);
        Assert.True(demo.IsReverseBlend());
        demo.EndReverseBlend(world.Player, withHexMask: false);
        Assert.False(demo.IsReverseBlend());
        // The inversion is over as soon as the end is called, but the circles need up to 101
        // frames to vanish.
        world.Step(101);
        Assert.Equal(0, world.GetVfxNum());
    });
}
