/*
 * Checks the life of items: the points and gauge they bring, the figures that show the points, and
 * how items move and vanish. Tests about taking an item call its contact method directly, so that
 * no flight to the ship is needed; those about movement step the world and follow the item's
 * position.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmItemTests(PlayRoom room)
{
    [DisplayTheory]
    [InlineData(GmItemType.kScore_00, 1f, 50)]
    [InlineData(GmItemType.kScore_00, 0.5f, 25)]
    [InlineData(GmItemType.kScore_01, 1f, 250)]
    [InlineData(GmItemType.kBomb, 1f, 0)]
    public void ATakenItemBringsItsPointsAndIsGoneSoon(GmItemType type, float rate, int points) => room.Play(world =>
    {
        // The rate is static and not part of an item, so every row sets it, also those that want
        // 1. Half of the 50 points of kScore_00 makes 25.
        GmItem.ScoreRate = rate;
        GmItem item = world.CreateItem(type, new Vector2(160f, 100f), isGround: false);
        world.Step();
        // The score is read after the first step, so the difference holds nothing but the contact.
        ulong before = GmStats.Instance.GetScore();
        item.ContactedWithPlayer(world.Player);
        Assert.Equal((ulong)points, GmStats.Instance.GetScore() - before);
        world.Step(10);
        Assert.Equal(0, world.GetItemNum());
    });

    /// <summary>Figures for each would bury the ship; among silhouettes they would look like shots.</summary>
    [DisplayTheory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void ManyItemsShareOneFigure(bool isOnlyShadow, int figures) => room.Play(world =>
    {
        // The quality is set here because the number of effects can depend on it.
        ApMain.Instance.GraphicsQuality = ApGraphicsQuality.kHigh;
        world.ApplyOnlyShadow(isOnlyShadow);
        for (int i = 0; i < 40; i++)
            world.CreateItem(GmItemType.kScore_00, new Vector2(160f, 100f), isGround: false).ContactedWithPlayer(world.Player);
        world.Step(5);
        Assert.Equal(figures, world.GetVfxNum());
    });

    /// <summary>A ship that was hit shrinks away, but the points that it took before can still be read.</summary>
    [DisplayTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void PointsStandBesideTheShip(bool isHit) => room.Play(world =>
    {
        world.Step();
        if (isHit) world.Player.Suicide();
        world.Step(20);
        // Confirms the precondition: after 20 frames a ship that was hit has shrunk to nothing,
        // and any other has not.
        Assert.Equal(isHit, world.Player.Scale == Vector2.Zero);
        GmVfx figure = GmItemScores.Show(world.Player);
        world.Step(3);
        Vector2 way = figure.GetGlobalPos2f() - world.Player.GetGlobalPos2f();
        // Either side of the ship will do, more than 40 and less than 60 away, at nearly the same
        // height.
        Assert.True(MathF.Abs(way.X) is > 40f and < 60f && MathF.Abs(way.Y) < 20f, $"{way}");
    });

    [DisplayTheory]
    [InlineData(GmItemType.kScore_01, 5f, 7.5f)]
    [InlineData(GmItemType.kSpMax, 0f, 0f)]
    public void OnlyPointsCanBecomeABonusForSpecials(GmItemType type, float normal, float bonus) => room.Play(world =>
    {
        GmItem item = world.CreateItem(type, new Vector2(160f, 100f), isGround: false);
        Assert.Equal(normal, item.GetSpGauge());
        // The conversion goes through all items of the world. Points rise by half, from 5 to 7.5,
        // while kSpMax stays at 0 and is not marked as a bonus.
        world.ItemToSpGaugeBonusAll();
        Assert.Equal(bonus, item.GetSpGauge());
        Assert.Equal(type == GmItemType.kScore_01, item.IsSpGaugeBonus);
    });

    [DisplayFact]
    public void WhatFliesUpOverTheEdgeComesBack() => room.Play(world =>
    {
        GmItem item = world.CreateItem(GmItemType.kBomb, new Vector2(160f, -60f), isGround: false);
        float highest = 0f;
        int frames = 0;
        // At least two frames are stepped, then as many as it takes to come back below the upper
        // edge at 0.
        for (; item.GetGlobalPos2f().Y < 0f || frames < 2; frames++)
        {
            world.Step();
            // Y grows downward, so the highest place is the smallest value.
            highest = MathF.Min(highest, item.GetGlobalPos2f().Y);
            Assert.Equal(1, world.GetItemNum());
        }
        Assert.True(highest < GmWorldDefinition.kAliveAreaL.y);
        world.Step(300);
        Assert.Equal(0, world.GetItemNum()); // below, nothing keeps it
    });

    [DisplayFact]
    public void ACalledItemWaitsAndThenFliesToTheShip() => room.Play(world =>
    {
        // The distances below need the centre of this collision; one that is already there is
        // kept.
        world.Player.UnhittingCol ??= new GeCollisionData(GeCollisionType.kCircle, new GeCollisionCircle(3f));
        GmItem item = world.CreateItem(GmItemType.kScore_00, new Vector2(20f, 40f), isGround: true);
        world.Step();
        world.AutoCollectItemAll();
        world.Step(30);
        Assert.Equal(StgObjBehaviorStateType.kAutoCollectNormal, item.Behavior!.State);
        float distance = Vec2f.CalcDist(item.GetGlobalPos2f(), world.Player.GetUnhittingCenter());
        world.Step(10);
        // The distance was taken after 30 frames, when the item was already called in. More than
        // 30 in 10 frames means over 3 a frame on average.
        Assert.True(Vec2f.CalcDist(item.GetGlobalPos2f(), world.Player.GetUnhittingCenter()) < distance - 30f);
    });
}
