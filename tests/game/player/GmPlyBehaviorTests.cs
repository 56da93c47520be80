/*
 * Plays key input into the ship frame by frame and checks what its behavior makes of it: bombs,
 * specials, changes of type, leaving the field and calling items. Hold keeps a set of flags down
 * for a number of frames, Release lets go for a frame, and Step only lets time pass. The results
 * are read from the ship and from the shared GmStats. Timing is the point here, so the frame
 * counts sit right at the limits.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using static Quorvane.Stg.RPL_FRAME_FLAG;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmPlyBehaviorTests(PlayRoom room)
{
    /// <summary>
    /// These flags tell how the bomb and the specials are controlled; they are no keys. They stay
    /// set on release too, while kKey_Ex3 is the press itself.
    /// </summary>
    private const RPL_FRAME_FLAG kBombButton = kBombControlType_Button | kSPControlType_BombButton;

    /// <summary>
    /// The decision falls on release: up to 20 frames held make a bomb, from 21 on none.
    /// </summary>
    [DisplayTheory]
    [InlineData(20, 1)]
    [InlineData(21, 0)] // the player was about to choose a special
    public void AShortHoldOfTheBombButtonIsABomb(int frames, int bombs) => room.Play(world =>
    {
        world.Hold(kBombButton | kKey_Ex3, frames);
        Assert.Equal(MathF.Min(frames, 21f), world.Player.GetSpLvUpTime());
        world.Release(kBombButton);
        Assert.Equal(bombs, GmStats.Instance.GetUseBombCount());
        Assert.Equal(0f, world.Player.GetSpLvUpTime());
    });

    [DisplayFact]
    public void AfterASpecialOutOfAHoldTheFingerMustLeaveFirst() => room.Play(world =>
    {
        world.Hold(kBombButton | kKey_Ex3, 5);
        // The extra key fires the special out of the running hold and clears its time. The frames
        // held after it count for nothing, and neither does the release; only a fresh press starts
        // the time again.
        world.Hold(kBombButton | kKey_Ex3 | kKey_Ex1); // swiped
        world.Hold(kBombButton | kKey_Ex3, 3);
        Assert.Equal(0f, world.Player.GetSpLvUpTime());
        world.Release(kBombButton);
        Assert.Equal(0, GmStats.Instance.GetUseBombCount());
        world.Hold(kBombButton | kKey_Ex3, 3);
        Assert.Equal(3f, world.Player.GetSpLvUpTime());
    });

    [DisplayFact]
    public void TheShipChangesItsTypeAtMostEveryTenFrames() => room.Play(
        world =>
        {
            GmPlayer player = world.Player;
            world.Hold(kKey_Ex0);
            Assert.Equal(ApPlayerType.kSearch, player.PlyType);
            world.Release();
            // Only two frames after the first change, so the press is lost. It isn't kept for
            // later either: after ten empty frames it takes a new press.
            world.Hold(kKey_Ex0);
            Assert.Equal(ApPlayerType.kSearch, player.PlyType);
            world.Hold(0, 10);
            world.Hold(kKey_Ex0);
            Assert.Equal(ApPlayerType.kLaser, player.PlyType);
            player.ChangePlyType(ApPlayerType.kLaser); // it is one already
            // The refused press and the change to the same type leave the count at the two real
            // changes.
            Assert.Equal(2, GmStats.Instance.GetSwitchPlyTypeCount());
        },
        spec => spec.m_player_type[1] = ApPlayerType.kSearch);

    [DisplayFact]
    public void WithoutASecondShipNothingChanges() => room.Play(world =>
    {
        world.Hold(kKey_Ex0);
        Assert.Equal((ApPlayerType.kLaser, 0), (world.Player.PlyType, GmStats.Instance.GetSwitchPlyTypeCount()));
    });

    [DisplayFact]
    public void AShipThatIsSentAwayWhileItAppearsLeavesAsSoonAsItCan() => room.Play(world =>
    {
        StgObjBehavior behavior = world.Player.Behavior!;
        behavior.ChangeState(StgObjBehaviorStateType.kAppear);
        // The request is remembered rather than carried out, because the ship is still appearing;
        // the state follows within the next 18 frames.
        world.Player.GoToDisappear(withCamera: false);
        Assert.Equal(StgObjBehaviorStateType.kAppear, behavior.State);
        world.Step(18);
        Assert.Equal(StgObjBehaviorStateType.kDisappear, behavior.State);
        world.Step(200);
        // Y grows downwards, so the ship has left through the bottom edge.
        Assert.True(world.Player.GetGlobalPos2f().Y > StgEnvironment.WorldSizeH);
        Assert.Equal(StgObjBehaviorStateType.kDisappear, behavior.State); // until the play calls it back
    });

    [DisplayFact]
    public void LettingGoCallsItemsAndFeedsTheSpecials() => room.Play(world =>
    {
        const float begin = 20f;
        world.Player.PlyParam.m_item_auto_collect_begin_frame[0] = begin;
        world.Hold(kKey_Shot);
        // 19 frames without the shot key are one short of the limit, and the next one starts the
        // charge.
        world.Hold(0, (int)begin - 1);
        Assert.False(world.Player.IsCharge);
        world.Hold(0);
        Assert.True(world.Player.IsCharge);
        // Pressing again ends the stretch, and the statistics then hold its 20 frames and one
        // collection.
        world.Hold(kKey_Shot);
        Assert.False(world.Player.IsCharge);
        Assert.Equal(begin, GmStats.Instance.GetNoControlFrame());
        Assert.Equal(1, GmStats.Instance.GetAutoCollectItemCount());
    });
}
