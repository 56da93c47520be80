/*
 * Checks how stops, slow-downs, the time special and dense fire change the speed of the world.
 * UpdateSpeed advances only the speed, while Step runs a whole frame. Where the effect on objects
 * matters, the tests measure it by how much the Time of an item or the ship has grown.
 */
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmWorldSpeedTests(PlayRoom room)
{
    [DisplayFact]
    public void AStopOf30HoldsTheWorldFor29Frames() => room.Play(world =>
    {
        world.Speed.StopTime(30f);
        int stopped = 0;
        // Time runs down before it is looked at, so the 30th update already finds the stop over
        // and 29 are counted.
        for (int i = 0; i < 60; i++)
        {
            world.UpdateSpeed(1f);
            if (world.Speed.IsTimeStop()) stopped++;
        }
        Assert.Equal(29, stopped);
        world.Speed.SetTimeRate(0.5f, 0f, player: true); // over before a frame could see it
        world.UpdateSpeed(1f);
        Assert.Equal(1f, world.Speed.GetGameSpeed());
    });

    [DisplayTheory]
    [InlineData(false, 1f)]
    [InlineData(true, 0.25f)]
    public void ASlowDownMaySpareTheShip(bool isPlayerSlowed, float expected) => room.Play(world =>
    {
        // The last argument decides whether the ship is slowed as well. Over four steps the item
        // ages 4 × 0.25 = 1 in both rows, and the ship ages 4 or 1.
        world.Speed.SetTimeRate(0.25f, 50f, isPlayerSlowed);
        float shipTime = world.Player.Time;
        GmItem item = world.CreateItem(GmItemType.kScore_00, new Vector2(20f, 20f), isGround: false);
        world.Step(4);
        Assert.Equal(4f * expected, world.Player.Time - shipTime, 4);
        Assert.Equal(1f, item.Time, 4);
    });

    [DisplayFact]
    public void TheTimeSpecialEasesTheWorldToHalfItsSpeedAndBack() => room.Play(world =>
    {
        world.Player.GoToDisappear(withCamera: false); // it would collect the item
        GmItem item = world.CreateItem(GmItemType.kScore_00, new Vector2(20f, 20f), isGround: false);
        world.Speed.BeginTheWorld(20f);
        var speeds = new List<float>();
        // The growth of the item's age in one step is the speed of that frame, so the list is a
        // curve of the speed over 60 frames.
        for (int i = 0; i < 60; i++)
        {
            float before = item.Time;
            world.Step();
            speeds.Add(item.Time - before);
        }
        Assert.True(speeds[0] is > 0.9f and < 1f);
        // Frames 14 to 33 are the 20 frames asked for at half speed; the easing lies before and
        // after them.
        Assert.All(speeds[14..34], speed => Assert.Equal(0.5f, speed, 4));
        // The way back may begin one frame later, so either of two frames will do.
        Assert.True(speeds[34] is > 0.5f and < 0.6f || speeds[35] is > 0.5f and < 0.6f);
        Assert.Equal(1f, speeds[55], 4);
        Assert.False(world.Speed.IsTheWorld());
    });

    [DisplayFact]
    public void DenseFireSlowsThePlayUntil120FramesAfterIt() => room.Play(world =>
    {
        // 349 bullets count as 698, just below 700; the one fired after the check reaches it.
        for (int i = 0; i < 349; i++) Fire(world); // a bullet counts twice, and 700 is dense at this difficulty
        world.UpdateSpeed(1f);
        Assert.False(world.Speed.IsJamSlow());
        Fire(world);
        for (int i = 0; i < 10; i++) world.UpdateSpeed(1f);
        Assert.Equal(0.5f, world.Speed.GetGameSpeed(), 4);

        world.Speed.EnableJam = false; // what runs ends as if the fire had ended
        int left = 0;
        for (; world.Speed.IsJamSlow(); left++) world.UpdateSpeed(1f);
        // The loop counts the updates until the slow-down ends. That is 119, as the last of the
        // 120 frames is the one that finds it over.
        Assert.Equal(120, left + 1);
        // The speed eases back after the slow-down has ended, so it needs these further updates to
        // reach exactly 1.
        for (int i = 0; i < 34; i++) world.UpdateSpeed(1f);
        Assert.Equal(1f, world.Speed.GetGameSpeed());
    });

    private static void Fire(GmWorld world) =>
        world.CreateEnemyBullet(null, new Vector2(160f, 100f), 0f, 0, canDestroyed: false, 0, 0, isSimple: true);
}
