/*
 * Checks the state machine that carries an object from appearing to its removal. Most tests drive
 * a StgObjBehavior through ChangeState and updates, either by itself or through the Dummy that
 * owns it. Hasty and Torn override set-ups and updates to show the order of the states and the
 * limit on actions. Where PoolLedger wraps a test, the object must be torn down inside it, since
 * objects not given back make it fail.
 */
using Quorvane.Stg;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Stg;

public class StgObjBehaviorTests
{
    [Fact]
    public void AnObjectFadesInLivesAndFadesOut() => PoolLedger.AssertFullAfter(() =>
    {
        Dummy dummy = Dummy.Make();
        StgObjBehavior behavior = dummy.Behavior!;
        dummy.Update(1f);
        Assert.Equal(StgObjBehaviorStateType.kAppear, behavior.State);
        Assert.Equal(1f / 12f, dummy.Alpha, 5);
        for (int i = 0; i < 11; i++) dummy.Update(1f);
        // The twelfth update reaches full alpha, but the state changes only in the thirteenth.
        Assert.Equal((1f, StgObjBehaviorStateType.kAppear), (dummy.Alpha, behavior.State));
        dummy.Update(1f);
        Assert.Equal(StgObjBehaviorStateType.kNormal, behavior.State);

        dummy.Alpha = 0.8f;
        dummy.SetVelAndAcc(1f, 1f, 1f, 1f);
        behavior.ChangeState(StgObjBehaviorStateType.kDead);
        for (int i = 0; i < 3; i++) dummy.Update(1f);
        // The fade starts from the present alpha and takes 12 updates: after 3 of them 0.8 * 9 /
        // 12 = 0.6 is left.
        Assert.Equal(0.6f, dummy.Alpha, 5);
        // Dying has also stopped the movement that was set just before.
        Assert.Equal(Vec2f.Zero, dummy.Vel);
        for (int i = 0; i < 8; i++) Assert.True(dummy.Update(1f));
        Assert.False(dummy.Update(1f));
        Assert.Equal((0f, StgObjBehaviorStateType.kWaitRemove), (dummy.Alpha, behavior.State));
        Assert.True(dummy.IsRemoving);
        dummy.TearDown();
    });

    /// <summary>States that end at once are all run through in one update; set-ups still see the state before.</summary>
    [Fact]
    public void StatesFollowEachOtherWithinOneUpdate()
    {
        var log = new Hasty(Dummy.Make());
        log.Update(1f);
        // One update passes through three states, and each set-up still reads a state time of 0:
        // nothing of the elapsed time has been added yet.
        Assert.Equal("WaitAppear>Appear(0) Appear>Normal(0) Normal>Disappear(0)", string.Join(' ', log.Steps));
        Assert.Equal(StgObjBehaviorStateType.kWaitRemove, log.State);
    }

    [Fact]
    public void MomentsAreMetOnce()
    {
        var behavior = new StgObjBehavior(Dummy.Make());
        behavior.ChangeState(StgObjBehaviorStateType.kNormal);
        var met = new List<string>();
        for (int i = 0; i < 41; i++)
        {
            behavior.Update(i == 0 ? 0f : 1.5f);
            if (behavior.IsBetweenTime(0f)) met.Add("start");
            if (behavior.IsBetweenTime(30f)) met.Add($"30@{behavior.StateTime}");
            if (behavior.IsBetweenMultipleTime(20)) met.Add($"20s@{behavior.StateTime}");
        }
        // A moment is met when the time passes or reaches it: 20 lies between 19.5 and 21, and 30
        // is hit exactly. The start isn't counted, so a moment of 0 is never met, not even in the
        // update without time.
        Assert.Equal(["20s@21", "30@30", "20s@40.5", "20s@60"], met);
        Assert.Equal(40u, behavior.StateCount); // an update without time doesn't count
    }

    [Fact]
    public void AStateActionEndsWithItsState() => PoolLedger.AssertFullAfter(() =>
    {
        Dummy dummy = Dummy.Make();
        StgObjBehavior behavior = dummy.Behavior!;
        behavior.ChangeState(StgObjBehaviorStateType.kNormal);
        behavior.RunAction(dummy.ActionMoveTo(9f, 9f, 9f));
        behavior.RunAction(dummy.ActionMoveTo(3f, 3f, 3f));
        dummy.Update(1f);
        // Each of the two moves goes one unit a frame, 9 / 9 or 3 / 3, so one update leads to (1,
        // 1).
        Assert.Equal(Vec2f.One, dummy.GetGlobalPos2f());
        // Changing to the state it is in already counts as a change too and ends the action.
        behavior.ChangeState(StgObjBehaviorStateType.kNormal);
        Assert.True(dummy.IsEndAction());
        dummy.TearDown();
    });

    /// <summary>The second would replace the first unseen, and what that was to do would never happen.</summary>
    [Fact]
    public void ASetUpMayRunOneActionOnly()
    {
        Dummy dummy = Dummy.Make();
        var behavior = new Torn(dummy);
        // ChangeState runs the set-up at once, so the exception of the second RunAction comes out
        // here.
        Assert.Throws<InvalidOperationException>(() => behavior.ChangeState(StgObjBehaviorStateType.kNormal));
        dummy.TearDown();
    }

    private sealed class Torn(StgObject obj) : StgObjBehavior(obj)
    {
        protected override void SetupNormal()
        {
            RunAction(m_obj.ActionMoveTo(9f, 9f, 9f));
            RunAction(m_obj.ActionMoveTo(3f, 3f, 3f));
        }
    }

    private sealed class Hasty(StgObject obj) : StgObjBehavior(obj)
    {
        public List<string> Steps { get; } = [];

        protected override void SetupAppear() => Note("Appear");

        protected override bool UpdateAppear(float elapsed) => true;

        protected override void SetupNormal() => Note("Normal");

        protected override bool UpdateNormal(float elapsed) => true;

        protected override void SetupDisappear() => Note("Disappear");

        protected override bool UpdateDisappear(float elapsed) => true;

        /// <summary>
        /// Cuts the leading k from the name of the state. State is still the old one here, which
        /// gives the left side of the arrow.
        /// </summary>
        private void Note(string next) => Steps.Add($"{State.ToString()[1..]}>{next}({StateTime})");
    }
}
