/*
 * Follows guns from the moment their carrier brings them until it is destroyed or ends itself. The
 * tests create only the carrier and find its guns among the enemies of the world with Guns, which
 * must be called anew after stepping because it returns a snapshot. Most of them check a count or
 * a state shortly before and after a change, so the numbers of frames mark its limits.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

/// <summary>Guns that ride on ships and aircraft, and their carriers.</summary>
[Collection(PlayRoom.kName)]
public class GunCarrierTests(PlayRoom room)
{
    /// <summary>In the order in which they are built, which the order of their first shots follows.</summary>
    [DisplayFact]
    public void ABattleshipPointsItsGunsToAllSides() => room.Play(world =>
    {
        Create(world, GmEnemyType.kGD00, new GmEnemyCreateSpecWork(90f, 1f));
        world.Step();
        GmEnemy[] guns = Guns(world);
        // Normalizing comes first, so that a gun to the left reads 270 and not -90. The division
        // turns angle units into degrees, and rounding removes the small rest: 16384 / 182.04 is
        // 90.002.
        Assert.Equal([90, 180, 180, 180, 0, 0, 0, 270], guns.Select(gun => (int)MathF.Round(VclMath.AngleNormalize(gun.Rotation) / 182.04f)));
        // The firing order differs from the building order: the second gun has 5 and the fourth
        // has 1, while the first and the seventh share 0.
        Assert.Equal([0f, 5f, 3f, 1f, 4f, 2f, 0f, 6f], guns.Select(gun => gun.m_create_spec.m_work0));
    });

    /// <summary>Small guns fade with their carrier; large ones fall off and explode by themselves.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kGD00, 8, 60)]
    [InlineData(GmEnemyType.kM00, 2, 60)]
    [InlineData(GmEnemyType.kM02, 2, 100)]
    public void GunsGoWithTheirCarrier(GmEnemyType kind, int fading, int frames) => room.Play(world =>
    {
        GmEnemy carrier = Create(world, kind);
        world.Step(250);
        // Counted before the kill, so that the row only has to say how many guns fade, not how
        // many there are.
        int all = Guns(world).Length;
        carrier.Damage(carrier.Life);
        world.Step(frames);
        Assert.Equal(all - fading, Guns(world).Length);
        // Guns that are left have been cut loose and no longer move with the wreck.
        Assert.All(Guns(world), gun => Assert.False(gun.HasAttr(StgObject.Attribute.kParentSyncMove)));
    });

    [DisplayTheory]
    [InlineData(GmEnemyType.kM02, ApDifficulty.kHard, 4)]
    [InlineData(GmEnemyType.kM02, ApDifficulty.kVeryHard, 6)]
    [InlineData(GmEnemyType.kM03, ApDifficulty.kNovice, 6)]
    public void AGreatCarrierBringsItsGunsBeforeItFights(GmEnemyType kind, ApDifficulty difficulty, int guns) => room.Play(
        world =>
        {
            Create(world, kind);
            // The guns come between frames 175 and 190, all of them within these 15 frames.
            world.Step(175);
            Assert.Empty(Guns(world));
            world.Step(15);
            Assert.Equal(guns, Guns(world).Length);
        },
        spec => spec.m_difficulty = difficulty);

    /// <summary>It would fire while it slides in.</summary>
    [DisplayFact]
    public void AGunWaitsUntilItsCarrierHasArrived() => room.Play(world =>
    {
        // Starts beyond the left edge, so that it has a way to go before its normal state.
        GmEnemy carrier = Create(world, GmEnemyType.kM01, x: -200f);
        world.Step(110);
        Assert.All(Guns(world), gun => Assert.Equal(StgObjBehaviorStateType.kAppear, gun.Behavior!.State));
        // The carrier arrives between frames 110 and 125, and its guns must have changed state
        // with it by then.
        world.Step(15);
        Assert.Equal(StgObjBehaviorStateType.kNormal, carrier.Behavior!.State);
        Assert.All(Guns(world), gun => Assert.Equal(StgObjBehaviorStateType.kNormal, gun.Behavior!.State));
    });

    /// <summary>Their figures are written to fill the time until then.</summary>
    [DisplayTheory]
    [InlineData(GmEnemyType.kM02, ApDifficulty.kNovice, 2160f)]
    [InlineData(GmEnemyType.kM02, ApDifficulty.kVeryHard, 2160f)]
    [InlineData(GmEnemyType.kM03, ApDifficulty.kNovice, 3720f)]
    [InlineData(GmEnemyType.kM03, ApDifficulty.kVeryHard, 3720f)]
    public void AGreatCarrierEndsItselfWhenItsListIsThrough(GmEnemyType kind, ApDifficulty difficulty, float frame) => room.Play(
        world =>
        {
            GmEnemy carrier = Create(world, kind);
            float last = 0f;
            // The limit ends the loop for a carrier that never dies; the comparison below then
            // fails instead of the test hanging.
            while (!carrier.IsDead && last < 5000f)
            {
                carrier.Update(1f);
                // Taken in the normal state only, so that last keeps the final time of the fight
                // when the carrier goes on to another state.
                if (carrier.Behavior!.State == StgObjBehaviorStateType.kNormal) last = carrier.Behavior.StateTime;
            }
            Assert.Equal(frame, last);
        },
        spec => spec.m_difficulty = difficulty);

    /// <summary>
    /// Picks guns by a range of the enum, so the gun kinds must stay together between these two.
    /// Guns being removed are left out, and the order of the world's list is kept, on which the
    /// test of the battleship relies.
    /// </summary>
    private static GmEnemy[] Guns(GmWorld world) => Enumerable.Range(0, world.Enemies.Count)
        .Select(i => world.Enemies[i])
        .Where(enemy => enemy.GetEnemyType() is >= GmEnemyType.kGG00 and <= GmEnemyType.kGH02 && !enemy.IsRemoving)
        .ToArray();

    private static GmEnemy Create(GmWorld world, GmEnemyType kind, GmEnemyCreateSpecWork orders = default, float x = 160f) =>
        world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = kind, m_pos = new Vector2(x, 150f), m_work = orders });
}
