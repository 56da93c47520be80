/*
 * Tests the delegate through which bullet scripts put shots, lasers, beams and enemies into the
 * world. One test runs a whole script through a pooled emitter and counts what appears; the others
 * call the delegate directly, to see when a shot near the ship is harmless and what a fired enemy
 * takes over from its owner.
 */
using Quorvane.App;
using Quorvane.Content;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;
using static Quorvane.Content.BulletWords;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmBulletEmitterDelegateTests(PlayRoom room)
{
    [DisplayFact]
    public void AnEnemysScriptFillsTheWorld() => room.Play(world =>
    {
        GmEnemy owner = world.CreateEnemy(GmEnemyType.kA00, new Vector2(160f, 100f));
        Fire(owner, s => s
            .Fire(At(180f), 2f)
            .Fire(At(180f), 2f, shot => shot.Turn(90f, over: 9f))
            .Laser(At(180f), 20f, 300f, warning: 30f, life: 60f)
            .CurvedLaser(At(180f), 2f, 8f, nodes: 10)
            .Beam(At(180f), 40f, 500f, ready: 45f, warning: 30f, life: 60f)
            .Enemy(GmEnemyType.kA01, At(90f), 3f));
        // The plain and the turning shot make two bullets, and the owner counts as an enemy beside
        // the one it fired.
        Assert.Equal((2, 1, 1, 1, 2),
            (world.EnemyBullets.Count, world.EnemyLasers.Count, world.EnemyCurvedLasers.Count, world.EnemyBeams.Count,
             world.Enemies.Count));
    });

    /// <summary>What flies past, or from further off, is dangerous as ever.</summary>
    [DisplayTheory]
    [InlineData(0f, -40f, 2f, 180, false)]
    [InlineData(0f, -40f, 2f, 0, true)]
    [InlineData(0f, -40f, 2f, 130, true)]
    [InlineData(0f, -40f, 0.5f, 180, false)]
    [InlineData(0f, -60f, 0.5f, 180, true)]
    [InlineData(20f, 0f, 2f, 90, false)]
    [InlineData(0f, -80f, 2f, 180, true)]
    [InlineData(0f, -120f, 8f, 180, true)]
    [InlineData(5f, 5f, 1f, 90, false)]
    public void NoShotComesFromNowhere(float x, float y, float speed, int degrees, bool isDangerous) => room.Play(world =>
    {
        // The offset is taken from the ship, with y growing downwards, and 180 degrees flies down.
        // Distance decides, not flight time: from 40 above, a shot at speed 0.5 needs 80 frames
        // and is harmless, while one from 120 above at speed 8 needs 15 and is dangerous. At 20 or
        // less even a shot that flies away is harmless.
        Vector2 muzzle = StgKit.GetPlayerUnhittingPos2f() + new Vector2(x, y);
        StgObject shot = GmBulletEmitterDelegate.Instance.CreateBullet(
            null, world.CreateEnemy(GmEnemyType.kA00, muzzle), muzzle, speed, VclMath.Deg2Ang(degrees), false, 0, 0, null);
        Assert.Equal(isDangerous, !shot.IsHarmless);
    });

    [DisplayTheory]
    [InlineData(GmEmyCreateSpecFlag.kCreateBombItem, GmEmyCreateSpecFlag.kDrawingPriorityToOverPlayer3)]
    [InlineData((GmEmyCreateSpecFlag)0, (GmEmyCreateSpecFlag)0)]
    public void AFiredEnemyFliesOffAndInheritsOnlyItsLayer(GmEmyCreateSpecFlag flag, GmEmyCreateSpecFlag expected) =>
        room.Play(world =>
        {
            GmEnemy owner = world.CreateEnemy(new GMS_ENEMY_CREATE_SPEC { m_type = GmEnemyType.kA00, m_flag = flag });
            var enemy = (GmEnemy)GmBulletEmitterDelegate.Instance.CreateEnemy(
                null, owner, new Vector2(100f, 50f), 3f, VclMath.kAngle90, (int)GmEnemyType.kA01, 0, null);
            Assert.Equal((GmEnemyType.kA01, expected), (enemy.GetEnemyType(), enemy.m_create_spec.m_flag));
            // An angle of 90 degrees points right, so the whole speed of 3 is found in X.
            Assert.Equal((new Vector2(100f, 50f), 3f), (enemy.GetGlobalPos2f(), enemy.Vel.X));
        });

    private static void Fire(GmEnemy owner, Action<BulletScript> write)
    {
        BulletEmitterBLA emitter = CmnPool.EmitterBlaPool.GetObj();
        emitter.Create(owner, BulletScript.Make(write), GmBulletEmitterDelegate.Instance);
        emitter.Start();
        // One frame is enough for all orders of the script, as none of them waits. What was fired
        // stays in the world after the emitter is torn down.
        emitter.Update(1f);
        emitter.TearDown();
    }
}
