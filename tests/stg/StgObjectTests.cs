/*
 * Checks the life of a StgObject: how it dies, follows its parent, takes damage, moves, leaves the
 * area and is given back. Requests and marks such as Suicide or a hit take effect in the next
 * Update, so the tests call Update between cause and check. Settle is used where an object must be
 * past its appearing. Objects are counted by references, and the tests within
 * PoolLedger.AssertFullAfter must release them all before they return.
 */
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.House;
using Attribute = Quorvane.Stg.StgObject.Attribute;
using State = Quorvane.Stg.StgObject.State;

namespace Quorvane.Tests.Stg;

public class StgObjectTests
{
    [Fact]
    public void DeathHasItsOrderOfCauses()
    {
        // A maximum of -1 stands for an object without life points: its life of 0 doesn't kill it.
        Dummy immortal = Dummy.Make().WithLife(0, -1);
        immortal.Update(1f);
        Assert.True(immortal.IsAlive);

        Dummy broken = Dummy.Make().WithLife(0, 10);
        broken.TimeMax = 1;
        broken.Suicide();
        broken.Update(1f);
        // Life, time and suicide all ask for the end in the same update, and life comes first.
        Assert.Equal(State.kDeadByLife, broken.LifeState);

        Dummy old = Dummy.Make();
        old.TimeMax = 30;
        // With a maximum of 30 the object lives through 29 updates and dies in the 30th.
        for (int i = 0; i < 29; i++) old.Update(1f);
        Assert.True(old.IsAlive);
        old.Update(1f);
        Assert.Equal(State.kDeadByTime, old.LifeState);
        Assert.Equal(StgObjBehaviorStateType.kDead, old.Behavior!.State);

        Dummy leaving = Dummy.Make();
        leaving.Behavior!.ChangeState(StgObjBehaviorStateType.kDisappear);
        leaving.Suicide();
        // The request falls into the disappearing state and is used up by this update.
        leaving.Update(1f);
        leaving.Behavior.ChangeState(StgObjBehaviorStateType.kNormal);
        leaving.Update(1f);
        Assert.True(leaving.IsAlive); // the request was dropped, not kept for later
    }

    [Theory]
    [InlineData(Attribute.kParentSyncDead, "dead", State.kDeadBySync)]
    [InlineData(Attribute.kRootSyncDead, "dead", State.kDeadBySync)]
    [InlineData(Attribute.kParentSyncDeadDisappear, "dead", State.kDisappear)]
    [InlineData(Attribute.kRootSyncDeadDisappear, "dead", State.kDisappear)]
    [InlineData(Attribute.kRootSyncDead | Attribute.kParentSyncDisappear, "dead, leaving", State.kDisappear)]
    [InlineData(Attribute.kParentSyncRemoveDisappear, "removing", State.kDisappear)]
    [InlineData(Attribute.kParentSyncRemoveDisappear, "left", State.kDisappear)]
    [InlineData(Attribute.kParentSyncDead, "left", State.kNormal)]
    [InlineData(Attribute.kParentSyncRemoveDisappear | Attribute.kParentSyncDisappear, "", State.kNormal)]
    public void AChildFollowsItsParentOut(Attribute attr, string fate, State expected)
    {
        // The parent has no parent of its own, so it is also the child's root and serves both
        // kinds of attributes.
        Dummy parent = Dummy.Make().Settle();
        Dummy child = new();
        child.CreateAsChild(parent, Point3f.Zero);
        child.Attr |= attr;
        if (fate.Contains("dead"))
        {
            // The parent must be updated before its child, or the child would still find it alive.
            parent.Suicide();
            parent.Update(1f);
        }
        if (fate.Contains("leaving")) parent.Behavior!.ChangeState(StgObjBehaviorStateType.kDisappear);
        if (fate.Contains("removing")) parent.RequestRemove();
        if (fate.Contains("left")) child.UnassignParentReference();
        child.Update(1f);
        // If the parent is both dead and leaving, disappearing wins over death. Losing the parent
        // counts as a removal, so it moves only a child with kParentSyncRemoveDisappear.
        Assert.Equal(expected, child.LifeState);
    }

    [Fact]
    public void DamageGoesToWhoeverTakesIt()
    {
        Dummy body = Dummy.Make().WithLife(10, 10);
        Dummy part = Dummy.Make().WithLife(5, 5);
        // Damage returns the object that was hit, or null if nothing was: for zero, negative
        // amounts and invincible objects.
        Assert.Null(body.Damage(0));
        Assert.Null(body.Damage(-5));
        body.IsInvincible = true;
        Assert.Null(body.Damage(3));
        body.IsInvincible = false;

        part.DamageObject = body;
        part.Attr |= Attribute.kAttackedByBomb;
        // The part passes the hit on, so the body loses the 3 points (10 - 3 = 7) and also
        // receives the mark of the bomb.
        Assert.Same(body, part.Damage(3));
        Assert.Equal(7, body.Life);
        Assert.True(body.HasAttr(Attribute.kAttackedByBomb));
        part.Update(1f);
        body.Update(1f);
        Assert.True(part.HasAttr(Attribute.kDamageColor)); // both flash, for this frame
        Assert.True(body.HasAttr(Attribute.kDamageColor));
        body.Update(1f);
        Assert.False(body.HasAttr(Attribute.kDamageColor));

        // A body without life left takes no more hits: the part reports null and no mark is set.
        body.WithLife(0, 10);
        Assert.Null(part.Damage(3));
        Assert.False(body.HasAttr(Attribute.kDamaged));
    }

    [Fact]
    public void ObjectsMoveTurnAndFollow()
    {
        Dummy ship = Dummy.Make(x: 100, y: 50);
        ship.SetVelAndAcc(0f, 2f, 0f, 1f);
        ship.Attr |= Attribute.kRotateDir;
        ship.Update(1f);
        // One update adds velocity and half the acceleration: 50 + 2 + 1 / 2 = 52.5.
        Assert.Equal(new Vector2(100f, 52.5f), ship.GetGlobalPos2f());
        // Flying towards greater y is a half turn, so 0 points to smaller y.
        Assert.Equal(VclMath.kAngle180, ship.Rotation);
        ship.Acc = Vec2f.Zero;
        ship.Update(1f);
        ship.Rotation = 5;
        ship.Update(1f);
        Assert.Equal(5, ship.Rotation); // set by hand, and the flight doesn't change

        Dummy top = Dummy.Make();
        (top.Rotation, top.RotationVel) = (65000, 1000);
        top.Update(1f);
        // A full turn has 65536 steps: 65000 + 1000 - 65536 = 464.
        Assert.Equal(464, top.Rotation);

        top.RotationVel = 0;
        top.Rotation = VclMath.kAngle90;
        top.Scale = new Vector2(2f, 1f);
        Dummy arm = new();
        arm.CreateAsChild(top, new Point3f(10, 5, 1));
        arm.Attr |= Attribute.kParentSyncMove;
        arm.CalcGlobalPos();
        // The offset (10, 5) is first scaled to (20, 5) and then turned by a quarter to (-5, 20).
        // Without the rotation it stays (20, 5), as checked below; z is neither scaled nor turned.
        Assert.Equal(new Point3f(-5, 20, 1), arm.GetGlobalPos());
        arm.Attr |= Attribute.kSyncMoveWithoutRot;
        arm.CalcGlobalPos();
        Assert.Equal(new Point3f(20, 5, 1), arm.GetGlobalPos());
    }

    [Fact]
    public void ActionsMoveTheObjectAndAreReleasedWhenTheyEnd() => PoolLedger.AssertFullAfter(() =>
    {
        Dummy dummy = Dummy.Make().Settle();
        dummy.RunAction(VclAction.Sequence(dummy.ActionMoveTo(10f, 20f, 2f), dummy.ActionSuicide()));
        dummy.RunAction(dummy.ActionMoveBy(0f, 4f, 4f));
        dummy.Update(1f);
        dummy.Update(1f);
        // The move to (10, 20) ends in the second update exactly at its target, whatever the other
        // move had added before. That one then adds its step of 4 / 4 = 1, which makes 21 and not
        // 22.
        Assert.Equal(new Vector2(10f, 21f), dummy.GetGlobalPos2f());
        // The second move takes four updates, so two are still to come, while the sequence goes on
        // to its suicide.
        Assert.False(dummy.IsEndAction());
        dummy.Update(1f);
        dummy.Update(1f);
        Assert.True(dummy.IsEndAction());
        Assert.Equal(State.kDeadBySuicide, dummy.LifeState);
        dummy.TearDown();
    });

    [Fact]
    public void OnlyWhatHasWhollyLeftTheAreaIsRemoved()
    {
        Dummy dummy = Dummy.Make(x: 100, y: 618.5f);
        dummy.Update(1f);
        dummy.SetLocalPos2f(100f, 700f);
        dummy.Update(1f);
        Assert.False(dummy.OutOfRangeRemove(GmWorldDefinition.kAliveArea)); // still appearing
        // From here on the object is past its appearing, and its place alone decides.
        dummy.Settle();
        dummy.SetLocalPos2f(100f, 618.5f); // touches the edge with its upper side
        dummy.Update(1f);
        Assert.False(dummy.OutOfRangeRemove(GmWorldDefinition.kAliveArea));
        dummy.SetLocalPos2f(100f, 619f);
        dummy.Update(1f);
        Assert.True(dummy.OutOfRangeRemove(GmWorldDefinition.kAliveArea));
        Assert.True(dummy.IsRemoved);
    }

    [Fact]
    public void ReferencesAreCounted() => PoolLedger.AssertFullAfter(() =>
    {
        var pool = new VclObjectSimplePool<Dummy>(4);
        Dummy parent = Dummy.Make(pool);
        Dummy child = pool.GetObj();
        child.CreateAsChild(parent, Point3f.Zero);
        child.AssignParent(parent); // again, while the list has let go of it
        // The child still holds its parent, so the parent only gives up its own reference and
        // stays in use.
        Assert.False(parent.TearDown());
        Assert.False(parent.IsRemoved);

        StgObject? held = null;
        StgObject.AssignStrongReference(ref held, child);
        Assert.False(child.TearDown());
        // Assigning the same object again must not release it in between, or this last reference
        // would send it back to the pool.
        StgObject.AssignStrongReference(ref held, child); // the holder has the only reference left
        Assert.False(child.IsRemoved);
        Assert.Equal(2, pool.UsedCount);

        StgObject.AssignStrongReference(ref held, null);
        Assert.True(child.IsRemoved);
        // With the child its reference to the parent goes too. Had the second AssignParent counted
        // once more, the parent would remain here.
        Assert.True(parent.IsRemoved);
        // Tearing down what is already gone changes nothing, so the count below stays at 0.
        Assert.False(parent.TearDown());
        Assert.Equal(0, pool.UsedCount);
    });

    [Fact]
    public void AForgottenObjectIsFoundEvenWhenItsPoolWasCleared()
    {
        var pool = new VclObjectSimplePool<Dummy>(1);
        // The object made here is never torn down, and the ledger must report it by throwing.
        Assert.ThrowsAny<Exception>(() => PoolLedger.AssertFullAfter(() => Dummy.Make(pool)));
        Assert.ThrowsAny<Exception>(() => PoolLedger.AssertFullAfter(() =>
        {
            var shortLived = new VclObjectSimplePool<Dummy>(1);
            Dummy.Make(shortLived);
            // Clearing empties the pool's own books, so the ledger can't rely on them alone to
            // find the object.
            shortLived.Clear();
        }));
    }
}
