/*
 * Tests the life and death of a boss in general, with a small TestBoss standing in for
 * kBoss01Core, whose grades add nothing to the base behaviour. Fight sets up the trial with its
 * list of lives before it creates the core, then steps twice and runs the test inside the play.
 * The trial is disposed when the play's callback ends. The tests cover the passage from life to
 * life, the end by Suicide and the return of pooled objects.
 */
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmBossTests(PlayRoom room)
{
    private const GmEnemyType kCore = GmEnemyType.kBoss01Core;
    private const int kExplosionFrames = 480;

    [DisplayFact]
    public void EachLifeIsAGradeAndTheLastOneEndsTheFight() => Fight(lives: 2, (world, boss) =>
    {
        boss.SetInvincibleAll(false);
        boss.Damage(boss.LifeMax);
        // One more life is left, so the stage must not yet take the boss for destroyed.
        Assert.False(GmMain.Instance.IsBossDestroyed());
        world.Step(3);
        Assert.Equal((1, 1, true), (boss.Grade, boss.Rest, boss.IsAlive));
        Assert.Equal(20f, boss.Life); // of the second life

        boss.SetInvincibleAll(false);
        boss.Damage(boss.LifeMax);
        Assert.True(GmMain.Instance.IsBossDestroyed());
        world.Step(kExplosionFrames / 2);
        Assert.False(boss.IsRemoving);
        // The boss must outlast the first 240 steps and then has up to 1920 more to go; the limit
        // keeps a boss that stays from looping for ever.
        for (int i = 0; i < 4 * kExplosionFrames && !boss.IsRemoving; i++) world.Step(); // it ends in slow motion
        Assert.True(boss.IsRemoving);
    });

    /// <summary>Its time was over: the boss is gone for the stage, but nobody destroyed an enemy.</summary>
    [DisplayFact]
    public void ABossThatEndsItselfIsDestroyedAsABoss() => Fight(lives: 1, (world, boss) =>
    {
        boss.Suicide();
        boss.Suicide(); // reported once
        world.Step();
        Assert.True(GmMain.Instance.IsBossDestroyed());
        Assert.Equal(0, GmStats.Instance.GetDestructionCount());
        Assert.Equal(1, GmStats.Instance.GetBossSuicideCount());
    });

    /// <summary>
    /// The ledger wraps the whole play, so the pools are compared only after Fight has returned.
    /// </summary>
    [DisplayFact]
    public void BossAndPartsLetGoOfEachOther() => PoolLedger.AssertFullAfter(() => Fight(lives: 1, (world, boss) =>
    {
        Assert.Equal(boss.GetPartsCount(), Enumerable.Range(0, boss.GetPartsCount()).Count(i => boss.GetParts(i) != null));
        boss.ShowCoreWithVFX(is_vfx: true, is_begin_reverse_blend: false);
        world.Step(10);
    }));

    private void Fight(int lives, Action<GmWorld, GmBoss> test) => room.Play(world =>
    {
        // The first life is 10 and each later one 20, so two lives give [10, 20].
        using var trial = new BossOnTrial(kCore, () => new TestBoss(), [10, .. Enumerable.Repeat(20, lives - 1)]);
        var boss = (GmBoss)world.CreateEnemy(kCore, Vec2f.Zero);
        world.Step(2);
        test(world, boss);
    });

    private sealed class TestBoss : GmBoss
    {
        public override int GetPartsCount() => 3;

        protected override void SetupParts()
        {
            // The parts stand 48 apart, at x 0, 48 and 96, with the boss as their owner. Each slot
            // must be filled, as a test counts those that are not null.
            for (int i = 0; i < GetPartsCount(); i++)
                AssignParts(GmWorld.Instance.CreateEnemy(GmEnemyType.kBoss01Ball, new Point3f(i * 48f, 0f, 0f), this), i);
        }

        protected override StgObjBehavior CreateBehavior() => new TestGrade(this);
    }

    private sealed class TestGrade(StgObject obj) : GmBossBehavior(obj);
}
