/*
 * Plays short scenes in a world from the play room to check what hits what: shots and homing
 * lasers against enemies, the search for the nearest enemy, and bombs and waves that turn bullets
 * into items. Place builds an enemy that can be hit at once, and Hit runs a single update in
 * nearly frozen time. The other scenes advance the world themselves, because their results depend
 * on the number of frames.
 */
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmHitTests(PlayRoom room)
{
    private static readonly Vector2 s_pos = new(160f, 100f);

    [DisplayTheory]
    [InlineData(10f, 6f, 10f)] // the first enemy survives and takes the shot
    [InlineData(3f, -1f, 6f)] // the first one dies of it, and the shot goes on
    public void AShotEndsAtTheFirstEnemyThatSurvivesIt(float firstLife, float firstLeft, float secondLeft) => room.Play(world =>
    {
        // Both enemies stand on the same spot, so the order in which they were placed decides who
        // is hit first.
        GmEnemy first = Place(world, s_pos, firstLife);
        GmEnemy second = Place(world, s_pos, 10f);
        GmPlyBlt shot = world.CreatePlayerBullet(world.Player, s_pos, 0f, 0, GmPlyBltType.kWide);
        // With 4 points of attack, a life of 10 falls to 6 and stops the shot; a life of 3 falls
        // to -1, and the second enemy goes from 10 to 6.
        shot.Attack = 4f;
        shot.HittingCol = first.HittingCol;
        shot.Behavior?.ChangeState(StgObjBehaviorStateType.kNormal);
        Hit(world);
        Assert.Equal(firstLeft, first.Life);
        Assert.Equal(secondLeft, second.Life);
    });

    [DisplayFact]
    public void HomingLasersShareTheEnemies() => room.Play(world =>
    {
        // The lasers start at y = 300, so this enemy is 200 away and the other 260. Damage is
        // reserved when a laser is made, which is why no step is needed between the shots.
        GmEnemy near = Place(world, s_pos, 10f);
        GmEnemy far = Place(world, s_pos + new Vector2(0f, -60f), 10f);
        Fire(4f);
        Fire(4f);
        Assert.Equal((8f, 0f), (near.ReserveDamage, far.ReserveDamage));
        Fire(4f); // two points are left, and worth another laser
        // The near enemy now has 12 reserved against a life of 10, so this laser goes to the far
        // one.
        Fire(10f);
        Assert.Equal((12f, 10f), (near.ReserveDamage, far.ReserveDamage));
        Fire(1f); // none needs it; it follows the last
        Assert.Equal(11f, far.ReserveDamage);

        void Fire(float attack) => world.CreatePlyHomingLaser(
            world.Player, new Point3f(160f, 300f, 0f), 0, withVfx: false, isBomb: false, attack);
    });

    [DisplayFact]
    public void TheNearestEnemyIsTheFirstOfEquals() => room.Play(world =>
    {
        GmEnemy left = Place(world, s_pos - new Vector2(20f, 0f), 10f);
        GmEnemy right = Place(world, s_pos + new Vector2(20f, 0f), 10f);
        // Both are 20 away, so the tie goes to the one created first.
        Assert.Same(left, world.FindNearestEnemy(s_pos, world.GetFindNearestEnemyCondition()));
        left.IsInvincible = true;
        Assert.Same(right, world.FindNearestEnemy(s_pos, world.GetFindNearestEnemyCondition()));
    });

    /// <summary>Bullets just fired are still at the muzzle; their items aren't.</summary>
    [DisplayTheory]
    [InlineData(4f, 60f)]
    [InlineData(6f, 42f)]
    public void ABombLeavesItemsWhereYoungBulletsAreBound(float speed, float lead) => room.Play(world =>
    {
        world.Step(); // items learn whom to fly to
        world.CreateEnemyBullet(null, s_pos, speed, VclMath.kAngle180, canDestroyed: false, 0, 0, isSimple: false);
        // A radius of 0 takes nothing, even from a bullet on the very spot.
        Assert.Equal(0, world.ShotRemover.RemoveByBomb(s_pos, 0f, 0));
        Assert.Equal(1, world.ShotRemover.RemoveByBomb(s_pos, 10f, (int)GmStatsBulletCancelType.kBarrier));
        Assert.Equal(0, world.ShotRemover.RemoveByBomb(s_pos, 10f, 0)); // it is gone already
        Assert.Equal(1, GmStats.Instance.GetBulletCancelCountByBarrier());
        world.UpdateSpeed(1f);
        Assert.Equal(1, world.GetItemNum());
        // The item lies ahead of the bullet by a multiple of its speed: 15 times 4 is 60, and 7
        // times 6 is 42.
        Assert.Equal(s_pos.Y + lead, world.Items[0].GetGlobalPos2f().Y, 2);
    });

    [DisplayFact]
    public void ShotsBecomeItemsInAWaveThatEndsAfter30Frames() => room.Play(world =>
    {
        world.Player.GoToDisappear(withCamera: false);
        world.CreateEnemyBullet(null, new Vector2(160f, 230f), 0f, 0, false, 0, 0, isSimple: false);
        world.CreateEnemyBullet(null, new Vector2(10f, 560f), 0f, 0, false, 0, 0, isSimple: false);
        world.Step();
        world.ShotWave.Start(null, isAll: true, userData: 0);
        // The checks fall after 9, 13 and 30 frames. The bullets have no speed, so only the wave
        // can change the count between them.
        world.Step(9);
        Assert.Equal(0, GmStats.Instance.GetBulletCancelCountAll());
        world.Step(4);
        Assert.Equal(1, GmStats.Instance.GetBulletCancelCountAll()); // the near one
        world.Step(17);
        Assert.Equal(2, GmStats.Instance.GetBulletCancelCountAll());
    });

    private static GmEnemy Place(GmWorld world, Vector2 pos, float life)
    {
        GmEnemy enemy = world.CreateEnemy(GmEnemyType.kDummy, pos);
        enemy.ReviveWithLife(life, life);
        enemy.UnhittingCol = new GeCollisionData(GeCollisionType.kRect, new GeCollisionRect(new Vector2(20f, 20f)));
        // Both collisions share one object, so a later change to it would reach both.
        enemy.HittingCol = enemy.UnhittingCol;
        enemy.Behavior!.ChangeState(StgObjBehaviorStateType.kNormal);
        return enemy;
    }

    /// <summary>One collision pass, before anything could move.</summary>
    private static void Hit(GmWorld world)
    {
        // At a rate of 0.001 a whole frame brings almost no game time, so the objects still
        // overlap as they were placed when the update tests them.
        world.Speed.SetTimeRate(0.001f, 2f, player: true);
        world.Update(1f, isGameEnd: false);
    }
}
