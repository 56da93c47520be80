/*
 * Follows bullets, straight lasers and curved lasers frame by frame, from their creation to their
 * removal. Objects are made by Fire and MakeLaser or by hand, and each test calls Update itself,
 * so it knows the exact frame of every change. Where an owner is involved, it is updated before
 * its laser, which reads the owner's place and life. Angles start upward and y grows downward, so
 * kAngle180 flies toward larger y.
 */
using Quorvane.Content;
using Quorvane.Framework;
using Quorvane.Stg;
using Quorvane.Tests.House;

namespace Quorvane.Tests.Stg;

public class BulletObjectTests
{
    private static readonly Vector2 s_fast = new(1000f, 1000f);

    /// <summary>
    /// Runs before each test, since xUnit makes a new object for each: bullets with steps take
    /// their emitters from this pool.
    /// </summary>
    public BulletObjectTests()
    {
        BulletObjectBase.SetupSystem(new VclObjectNormalPool<BulletEmitterBLA>(4));
        StgEngine.OnStartGame();
    }

    [Fact]
    public void ABulletSteersAndEndsItselfByItsOwnSteps()
    {
        PoolLedger.AssertFullAfter(() =>
        {
            BulletObjectNormal bullet = Fire(flight => flight.Turn(90f, over: 2f).Speed(5f).Wait(3f).Vanish());
            bullet.Attr |= StgObject.Attribute.kRotateDir;
            bullet.Update(1f);
            // Half of the 90 degree turn is done after one of its two frames: 180 + 45 = 225. The
            // speed step waits for the turn, so the length is still 2.
            Assert.Equal(225f, VclMath.Ang2Deg(bullet.Rotation), 1);
            Assert.Equal(2f, bullet.Vel.Length(), 3);
            bullet.Update(1f);
            // Now the bullet heads for 270 degrees, to the left, and has taken the new speed at
            // once.
            AssertNear(new Vector2(-5f, 0f), bullet.Vel);

            for (int i = 0; i < 4; i++) bullet.Update(1f);
            Assert.True(bullet.IsAlive);
            bullet.Update(1f); // asked to end in the last one
            Assert.True(bullet.IsDead);
            // A dead bullet fades before it may be removed, and TearDown comes only after that.
            for (int i = 0; i < 12; i++) bullet.Update(1f);
            Assert.True(bullet.IsRemoving);
            Assert.True(bullet.TearDown());
        });
    }

    [Fact]
    public void AShotThatBecomesAnItemStandsStillUntilItVanishes()
    {
        BulletObjectNormal bullet = Fire(flight => flight.Speed(9f, over: 9f));
        bullet.Update(1f);
        bullet.ToWaitChangeItem();
        Vector2 pos = bullet.GetGlobalPos2f();
        Assert.False(bullet.Update(1f));
        Assert.Equal((pos, true), (bullet.GetGlobalPos2f(), bullet.IsHarmless));
        // The offset (3, 4) is exactly 5 long, equal to the radius.
        Assert.True(bullet.IsHitCircle(pos + new Vector2(3f, 4f), 5f)); // the border is inside
        // The rectangle is given by its centre and full size, so its edge at 5 - 10 / 2 = 0 just
        // touches the bullet; 0.1 further it misses.
        Assert.True(bullet.IsHitRect(pos + new Vector2(5f, 0f), new Vector2(10f, 2f)));
        Assert.False(bullet.IsHitRect(pos + new Vector2(5.1f, 0f), new Vector2(10f, 2f)));

        bullet.Vanish();
        bullet.Update(1f);
        Assert.True(bullet.IsDead);
    }

    [Fact]
    public void ALaserWarnsHurtsAndFades()
    {
        BulletObjectLaser laser = MakeLaser(null, speed: 0f);
        laser.SetDelay(3f);
        laser.SetLifeSpan(5f);
        // A delay of 3 covers four updates, because the hit begins only in the one after it has
        // run out.
        Assert.Equal([true, true, true, true, false, false, false, false, false, false], Enumerable.Range(0, 10).Select(_ =>
        {
            laser.Update(1f);
            return laser.IsInvalidHit();
        }));
        laser.Update(1f); // a frame more than its life span
        Assert.Equal(StgObjBehaviorStateType.kDisappear, laser.Behavior!.State);
        for (int i = 0; i < 4; i++) laser.Update(1f);
        Assert.True(laser.IsRemoving);
    }

    [Fact]
    public void ASignOnlyWarns()
    {
        BulletObjectLaser laser = MakeLaser(null, speed: 0f);
        laser.SetDelay(30f);
        // With the sign flag the laser goes from its warning to its end without a frame that
        // hurts, which the loop checks each time.
        laser.SetSignFlag(true);
        int frames = 0;
        while (!laser.IsRemoving)
        {
            laser.Update(1f);
            frames++;
            Assert.True(laser.IsInvalidHit() || laser.IsHarmless);
        }
        // The delay of 30 takes 31 updates, one more than its number, as in the test above.
        Assert.Equal(31 + 1 + 16, frames);
    }

    [Fact]
    public void ALaserLeavesItsOwnerWhenItIsFullyGrown()
    {
        Dummy owner = Dummy.Make(x: 100f, y: 100f);
        owner.Rotation = VclMath.kAngle90;
        BulletObjectLaser laser = MakeLaser(owner, speed: 4f, growth: new Vector2(0f, 10f), pos: new Vector2(0f, -10f));
        // The offset turns with the owner: (0, -10) turned by 90 degrees is (10, 0), added to
        // (100, 100).
        Assert.Equal(new Vector2(110f, 100f), laser.GetGlobalPos2f());
        owner.SetLocalPos2f(200f, 100f);
        owner.Update(1f);
        for (int i = 0; i < 3; i++) laser.Update(1f); // 30 long at 10 a frame
        // While it grows, the laser goes along with its owner, from 110 to 210.
        Assert.Equal(new Vector2(210f, 100f), laser.GetGlobalPos2f());
        Assert.Equal(30f, laser.Size.Y);
        owner.SetLocalPos2f(0f, 0f);
        owner.Update(1f);
        laser.Update(1f);
        // The owner has jumped away, but the laser now moves by itself, 4 units down, in its own
        // direction and not the owner's.
        AssertNear(new Vector2(210f, 104f), laser.GetGlobalPos2f());
        Assert.Null(laser.ParentObj);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)] // outlives the death, not the removal
    public void ALaserKnowsWhenToGoWithItsOwner(bool isSyncVanish, bool goesWithDeath)
    {
        Dummy owner = Dummy.Make().WithLife(1f, 1f).Settle();
        BulletObjectLaser laser = MakeLaser(owner, speed: 0f);
        // The two flags are set against each other, so each row tests one of them alone.
        laser.IsSyncVanish = isSyncVanish;
        laser.IsSyncRemoveExceptDead = !isSyncVanish;
        laser.Update(1f);
        Assert.Equal(StgObjBehaviorStateType.kNormal, laser.Behavior!.State);
        owner.Damage(1f);
        owner.Update(1f);
        laser.Update(1f);
        Assert.Equal(goesWithDeath, laser.Behavior.State == StgObjBehaviorStateType.kDisappear);
        // The reference is dropped in both cases, so a laser that lives on does not hold a dead
        // owner.
        Assert.Null(laser.Owner);
    }

    [Fact]
    public void ALongLaserIsFoundAlongItsLength()
    {
        BulletObjectLaser laser = MakeLaser(null, speed: 0f, length: 100f); // hits for 70 units, downward from (0, 0)
        for (int i = 0; i < 2; i++) laser.Update(1f);
        // The circle has a radius of 5. At 70 it still touches the part that hits, while at 100 it
        // lies on the drawn end, which does not hurt.
        Assert.Equal([true, true, true, false], new[] { 0f, 35f, 70f, 100f }.Select(y => laser.IsHitCircle(new Vector2(0f, y), 5f)));
        AssertNear(new Vector2(0f, 0.575f * 70f), laser.GetCollisionBasePos());
        // The rectangle covers the whole drawn length of 100, not just the 70 that hit.
        Assert.Equal(new Rect4f(-5f, 0f, 10f, 100f), laser.Rect);
    }

    [Theory]
    [InlineData(false, 0.5f, new[] { 8f, 4f, 0f })] // 2.5 frames: a node each whole one, and the head waits too
    [InlineData(true, 1f, new[] { 20f, 16f, 12f, 8f })]
    public void ACurvedLaserFollowsItsHead(bool isSmooth, float elapsed, float[] expected)
    {
        var laser = new BulletObjectLaserCurve();
        laser.Create(
            null, Point3f.Zero, 4f, VclMath.kAngle180, new Vector2(8f, 8f), 4, 0, BulletObjectLaserCurveType.kConnection, isSmooth);
        // Five updates of 0.5 make 2.5 frames, so the head has moved twice and is at 8. Five whole
        // ones bring it to 20, where only the newest four nodes are kept.
        for (int i = 0; i < 5; i++) laser.Update(elapsed);
        Assert.Equal(4u, laser.GetNodeMax());
        float[] nodes = [.. Enumerable.Range(0, (int)laser.GetNodeCount()).Select(i => laser.GetNodePos((uint)i).Y)];
        Assert.Equal(expected, nodes);

        var shape = new GeCollisionData();
        laser.GetCollision(0, shape);
        Assert.Equal(new Vector2(2f, 4f), shape.rect!.size);
        // A piece lies between two nodes 4 apart, so its middle is 2 behind the head.
        AssertNear(new Vector2(0f, expected[0] - 2f), laser.GetCollisionBasePos(0));
        // Without nodes there is nothing to hit, however large the circle.
        laser.VanishNodeAll();
        Assert.False(laser.IsHitCircle(Vector2.Zero, 1000f));
    }

    [Fact]
    public void NeighboursThatFlickerHurtInTurns()
    {
        // Two lasers made one after the other take opposite turns, so in each frame exactly one of
        // them is harmless.
        BulletObjectLaser[] lasers = [MakeLaser(null, 0f), MakeLaser(null, 0f)];
        foreach (BulletObjectLaser laser in lasers) ((BulletObjectLaserBehavior)laser.Behavior!).IsFlipHitting = true;
        for (int i = 0; i < 4; i++)
        {
            foreach (BulletObjectLaser laser in lasers) laser.Update(1f);
            Assert.NotEqual(lasers[0].IsHarmless, lasers[1].IsHarmless);
        }
        // Ending in the middle of the flicker must not leave the blend mode changed.
        lasers[0].Behavior!.ChangeState(StgObjBehaviorStateType.kDead);
        Assert.Equal(VcgBlendMode.kNormal, lasers[0].Blend);
    }

    /// <summary>A bullet that flies down 2 units a frame and runs these steps.</summary>
    private static BulletObjectNormal Fire(Action<BulletScript> flight)
    {
        BLA_HEAD script = BulletScript.Make(s => s.Fire(BulletWords.Aim(), 2f, flight));
        var gunner = new Gunner(script);
        var bullet = new BulletObjectNormal();
        // The bullet is made by hand and given only the actions of the first fire entry; the
        // gunner lends its engine and is torn down before the bullet flies.
        bullet.Create(null, Point3f.Zero, 2f, VclMath.kAngle180, false, 0);
        bullet.RunBLAAction(script.fire[0].actions, gunner.Engine, gunner);
        gunner.TearDown();
        return bullet;
    }

    private static BulletObjectLaser MakeLaser(
        StgObject? owner, float speed, float length = 30f, Vector2? growth = null, Vector2 pos = default)
    {
        var laser = new BulletObjectLaser();
        var size = new Vector2(10f, length);
        // Without a growth the laser starts at full size. With one it starts at length 0, so that
        // its growing can be watched.
        Vector2 first = growth == null ? size : new Vector2(10f, 0f);
        laser.Create(owner, new Point3f(pos, 0f), speed, VclMath.kAngle180, first, size, growth ?? s_fast, 0);
        return laser;
    }

    /// <summary>
    /// Directions are worked out from angles, so positions are compared within 0.01 and not
    /// exactly.
    /// </summary>
    private static void AssertNear(Vector2 expected, Vector2 actual) =>
        Assert.True(Vec2f.CalcDist(expected, actual) < 0.01f, $"{actual} instead of {expected}");
}
