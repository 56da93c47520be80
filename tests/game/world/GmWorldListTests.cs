/*
 * Checks how the world keeps its lists of items, effects and bullets: when a removed object really
 * leaves, how many effects may live, and whether the pools get back what was taken. Removal has
 * two stages, a mark on the object and a later sweep in Step, so most tests look at the state
 * before and after a step. The last test compares whole plays through the pool census.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmWorldListTests(PlayRoom room)
{
    private static readonly Vector2 s_middle = new(160f, 100f);

    [DisplayFact]
    public void WhatLeavesIsGivenBackAndTheRestKeepsItsOrder() => room.Play(world =>
    {
        GmItem[] items = [.. Enumerable.Range(0, 5).Select(_ => world.CreateItem(GmItemType.kScore_00, s_middle, false))];
        // This only marks the item; the step below takes it from the list. The two marked ones are
        // not neighbours, so a survivor lies between them.
        items[1].RequestRemove();
        items[3].RequestRemove();
        world.Step();
        Assert.Equal(3, world.GetItemNum());
        // The pool must agree with the list, or removed items would have left the world without
        // coming back for reuse.
        Assert.Equal(3, CmnPool.ItemPool.UsedCount);
        Assert.All(items, item => Assert.Equal(Array.IndexOf(items, item) is 1 or 3, item.IsRemoved));
    });

    [DisplayFact]
    public void NothingMovesOrLeavesWhileTimeStandsStill() => room.Play(world =>
    {
        GmItem item = world.CreateItem(GmItemType.kScore_00, s_middle, isGround: false);
        // A stop of 10 holds nine steps, so the request waits until the tenth.
        world.Speed.StopTime(10f);
        item.RequestRemove();
        world.Step(9);
        Assert.Equal(1, world.GetItemNum());
        world.Step();
        Assert.Equal(0, world.GetItemNum());
    });

    [DisplayTheory]
    [InlineData(ApGraphicsQuality.kLowest, 25)]
    [InlineData(ApGraphicsQuality.kHighest, 128)]
    public void TooManyEffectsLetTheOldestGoButNeverAPriorOne(ApGraphicsQuality quality, int limit) => room.Play(world =>
    {
        ApMain.Instance.GraphicsQuality = quality;
        GmVfx prior = world.CreateVfx(GmVfxType.kLineCircle, s_middle);
        // It is older than the effect called oldest, so going by age alone would pick it first.
        prior.IsPrior = true;
        GmVfx oldest = world.CreateVfx(GmVfxType.kLineCircle, s_middle);
        while (world.GetVfxNum() < limit) world.CreateVfx(GmVfxType.kLineCircle, s_middle);
        Assert.False(oldest.IsRemoving);
        // This is one above the limit. The oldest effect without priority is marked at once, but
        // it still counts until the step sweeps it out.
        GmVfx last = world.CreateVfx(GmVfxType.kLineCircle, s_middle);
        Assert.True(oldest.IsRemoving);
        Assert.False(prior.IsRemoving || last.IsRemoving);
        world.Step();
        Assert.Equal(limit, world.GetVfxNum());
    });

    /// <summary>Explosions are tested against enemies in another way than shots, so they need a list of their own.</summary>
    [DisplayFact]
    public void ExplosionsOfThePlayerStandApart() => room.Play(world =>
    {
        world.CreatePlayerBullet(world.Player, s_middle, 1f, 0, GmPlyBltType.kHomingBomb);
        world.CreatePlayerBullet(world.Player, s_middle, 1f, 0, GmPlyBltType.kExplosionBomb);
        // A bullet without an owner is listed with the player's bullets too, which makes two there
        // beside the one explosion.
        world.CreatePlayerBullet(null, s_middle, 1f, 0, GmPlyBltType.kWide);
        Assert.Equal((2, 1), (world.PlayerBullets.Count, world.PlayerExplosions.Count));
    });

    [DisplayFact]
    public void PlaysLeaveNothingBehind()
    {
        // The first play fills whatever lives on after a play, so that only growth in the next
        // five counts as a loss.
        PlayAMoment();
        Dictionary<Type, int> out0 = VclPoolCensus.CountOut();
        for (int i = 0; i < 5; i++) PlayAMoment();
        Dictionary<Type, int> out5 = VclPoolCensus.CountOut();
        // A type that was missing from the first count is taken as 0.
        Assert.DoesNotContain(out5, entry => entry.Value > out0.GetValueOrDefault(entry.Key));
    }

    /// <summary>
    /// Fills the world with things from several pools and leaves after 15 steps without any
    /// clean-up here, so what is still alive must go back when the play ends.
    /// </summary>
    private void PlayAMoment() => room.Play(world =>
    {
        for (int i = 0; i < 20; i++)
        {
            // Even numbers make simple bullets and odd ones full bullets, so both kinds are
            // covered.
            world.CreateEnemyBullet(null, s_middle, 1f, i * 999, false, 0, 0, isSimple: i % 2 == 0);
            world.CreateItem(GmItemType.kScore_00, s_middle, isGround: false);
            world.CreateVfx(GmVfxType.kLineCircle, Vec2f.Zero, world.Player);
            world.CreateParticleAdd(GmParticleType.kSphere, Vec2f.Zero, world.Player);
        }
        GmDemo.Instance.BeginReverseBlend(s_middle);
        world.ShotWave.Start(world.Player, isAll: true, userData: 1);
        world.Step(15);
    });
}
