/*
 * Checks the specials of the ship: their gauges, the decoy, the barrier and the homing laser, and
 * then all weapons together. Most tests start one special, advance the world by a known number of
 * frames and compare what is left. The last two share UseEverything, which runs through the ships
 * one after another; one compares the outcome of two fights, the other counts the memory
 * allocated.
 */
using Quorvane.App;
using Quorvane.Game;
using Quorvane.Stg;
using Quorvane.Tests.Drawing;

namespace Quorvane.Tests.Game;

[Collection(PlayRoom.kName)]
public class GmPlySpecialTests(PlayRoom room)
{
    /// <summary>
    /// The cool time counts down: 0 means ready, and a use sets it to the maximum of 1200. The test
    /// leads it from 0 to 1200, down by one frame's gauge speed, holds it there, then drives it to
    /// 1200 and back to 0.
    /// </summary>
    [DisplayFact]
    public void AGaugeEmptiesWithAUseAndFillsAgain() => room.Play(world =>
    {
        GmPlayer player = world.Player;
        const GmPlySpecialType type = GmPlySpecialType.kHomingLaser;
        Assert.Equal(0f, player.GetSpCoolTime(type)); // ready from the start
        player.UseSpecial(type);
        float max = player.GetSpCoolTimeMax(type);
        Assert.Equal(1200f, max);
        Assert.Equal(max, player.GetSpCoolTime(type));
        world.Step();
        Assert.Equal(max - player.PlyParam.m_sp_homing_laser_gauge_speed, player.GetSpCoolTime(type), 0.01f);

        // With recovery switched off, neither the passing frames nor gauge that is added may
        // change the value.
        player.SetSpRecoverFlagAll(false);
        float held = player.GetSpCoolTime(type);
        player.AddSpGauge(type, 100f, affectLvUp: false);
        world.Step(10);
        Assert.Equal(held, player.GetSpCoolTime(type));
        // Taking gauge away still works while recovery is off, and 5000 is far more than there is:
        // the cool time stops at its maximum.
        player.DecSpGauge(type, 5000f);
        Assert.Equal(max, player.GetSpCoolTime(type));
        player.ResetCoolTime(type);
        player.UseSpecial(type, isAutoBomb: true); // costs nothing
        Assert.Equal(0f, player.GetSpCoolTime(type));
    });

    [DisplayFact]
    public void EnemiesAimAtTheDecoyUntilItHasVanished() => room.Play(world =>
    {
        GmPlayer player = world.Player;
        var place = new Vector2(220f, 380f);
        player.SetLocalPos2f(place);
        // The global position must follow the local one before the decoy is placed, because the
        // decoy is expected exactly there.
        player.CalcGlobalPos();
        player.PlaceSpDecoy(50f);
        world.Step(); // the ship is back where it was steered to
        Assert.NotEqual(place, player.GetGlobalPos2f());
        Assert.Equal(place, player.GetTargetedPos());
        // This makes 88 frames since the decoy was placed, just short of the 90 it lasts; the six
        // further ones bring it to 94, past the end.
        world.Step(87); // 50 and the 40 in which it vanishes
        Assert.True(player.IsDecoy);
        world.Step(6);
        Assert.False(player.IsDecoy);
    });

    /// <summary>It wears down with what it cancels: 0.4 frames for each shot.</summary>
    [DisplayTheory]
    [InlineData(0, 270)]
    [InlineData(100, 230)]
    public void ABarrageShortensTheBarrier(int shots, int frames) => room.Play(world =>
    {
        world.Step();
        GmPlyBarrier barrier = world.Player.GetSpBarrier();
        world.Player.StartSpBarrier(300f, 30f, 60f);
        // The shots are created at the barrier's own position, so that it can cancel all of them.
        for (int i = 0; i < shots; i++)
            world.CreateEnemyBullet(null, barrier.Pos, 0f, 0, canDestroyed: false, appearance: 0, attr: 0, isSimple: true);
        int count = 0;
        // From 300 down to 30 takes 270 updates of one frame. A hundred shots cost 100 × 0.4 = 40
        // frames, which leaves 230. Only the barrier is updated, so the world adds nothing to the
        // count.
        for (; barrier.GetTimeLeft() > 30f; count++) barrier.Update(1f);
        Assert.Equal(frames, count);
        for (; barrier.IsActive; count++) barrier.Update(1f);
        // The last 30 frames run out and about 10 more pass until the barrier is inactive, hence
        // the tolerance of 2.
        Assert.Equal(frames + 30 + 10, count, 2f);
    });

    /// <summary>Even a laser that grew on its way takes back just what it had reserved, so that no enemy stays spoken for.</summary>
    [DisplayTheory]
    [InlineData(StgObjBehaviorStateType.kNormal)]
    [InlineData(StgObjBehaviorStateType.kAppear)]
    public void AHomingLaserGivesBackWhatItReserved(StgObjBehaviorStateType state) => room.Play(world =>
    {
        GmEnemy enemy = world.CreateEnemy(GmEnemyType.kA02, new Vector2(160f, 100f));
        enemy.ReviveWithLife(1000f, 1000f);
        enemy.Speed = 0f; // stays as it is
        enemy.Behavior!.ChangeState(state);
        world.CreatePlyHomingLaser(world.Player, world.Player.GetGlobalPos(), 0, withVfx: false, isBomb: false, attack: 10f);
        // The damage is reserved as soon as the laser exists, before any step.
        Assert.Equal(10f, enemy.ReserveDamage);
        world.Step(26);
        // After 26 frames the laser has hit the normal enemy and released its 10. An enemy that is
        // still appearing keeps the reservation until the laser is gone, and loses no life.
        Assert.Equal(state == StgObjBehaviorStateType.kAppear ? 10f : 0f, enemy.ReserveDamage);
        world.Step(200);
        Assert.Equal(0f, enemy.ReserveDamage);
        Assert.Equal(state == StgObjBehaviorStateType.kAppear ? 1000f : 990f, enemy.Life);
    });

    /// <summary>Else a replay would go another way on another machine.</summary>
    [DisplayFact]
    public void GraphicsChangeNothingThatCounts()
    {
        Assert.Equal(Fight(ApGraphicsQuality.kLowest, seed: 1), Fight(ApGraphicsQuality.kHighest, seed: 2));

        (ulong Score, float Lives, int Items) Fight(ApGraphicsQuality quality, uint seed)
        {
            (ulong, float, int) result = default;
            room.Play(world =>
            {
                ApMain.Instance.GraphicsQuality = quality;
                // The two fights differ in this seed as well as in the quality, while GmRandom
                // starts from 7 in both. What counts must therefore not depend on VclRandom.
                VclRandom.SetSeed(seed);
                GmRandom.Reset(7);
                GmEnemy[] enemies = [.. Enumerable.Range(0, 8).Select(i => world.PlaceTarget(new Vector2(20f + i * 40f, 40f + i * 30f)))];
                for (int i = 0; i < 100; i++)
                    world.CreateEnemyBullet(
                        null, new Vector2(i * 3f, 60f), 0.2f, VclMath.kAngle180, canDestroyed: false, appearance: 0, attr: 0, isSimple: true);
                UseEverything(world);
                // The result leaves the lambda through the captured variable, as the room takes an
                // action that returns nothing.
                result = (GmStats.Instance.GetScore(), enemies.Sum(enemy => enemy.Life), GmStats.Instance.GetItemCountAll());
            });
            return result;
        }
    }

    [DisplayFact]
    public void WeaponsMakeNoGarbage() => room.Play(world =>
    {
        UseEverything(world); // warms up
        // The counter covers the current thread alone, so work on other threads does not disturb
        // the result.
        long before = GC.GetAllocatedBytesForCurrentThread();
        UseEverything(world);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    });

    private static void UseEverything(GmWorld world)
    {
        for (ApPlayerType type = 0; (int)type < GmPlyParam.kShipNum; type++)
        {
            world.Player.ChangePlyType(type);
            world.Player.OnUseBomb(0f);
            // Resetting the gauges lets each special start ready, also in a second call soon after
            // the first.
            world.Player.ResetCoolTimeAll();
            world.Player.UseSpecial((GmPlySpecialType)type);
            // 450 frames give the bomb and the special time to act before the next ship takes
            // over.
            world.Step(450);
        }
    }
}
